let play = () => {};

/** Plays the sound of a like. It is silent until the rest of the app has arrived with the player. */
export const audioButtonPress = () => play();

export const offerLikeSound = (player: () => void) => void (play = player);
