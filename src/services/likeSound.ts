type Player = () => void;

let load: ((sound: number) => Player) | undefined;
let play: Player | undefined;

/**
 * Plays the sound of a like, which the first press fetches. It is silent until the rest of the app
 * has arrived with the player.
 */
export function audioButtonPress() {
  play ??= load?.(require('../assets/audio/likeaudio.mp3'));
  play?.();
}

export const offerLikeSound = (loader: typeof load) => void (load = loader);
