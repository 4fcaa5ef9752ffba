type Player = () => void;

let load: ((sound: number) => Player) | undefined;
let play: Player | undefined;

/** Plays the sound of a like. The first press loads it, silently if the player isn't there yet. */
export function audioButtonPress() {
  play ??= load?.(require('../assets/audio/likeaudio.mp3'));
  play?.();
}

export const offerLikeSound = (loader: typeof load) => void (load = loader);
