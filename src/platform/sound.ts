import { createAudioPlayer } from 'expo-audio';

import { setAudioMode } from './audioMode';
import { log } from './log';

function load(sound: number) {
  // Or an iPhone would end the sound of a video together with this one.
  const player = createAudioPlayer(sound, { keepAudioSessionActive: true });
  let isWanted = false;
  const start = () => {
    isWanted = true;
    setAudioMode(false)
      .then(() => {
        if (!isWanted) return;
        player.seekTo(0).catch(() => {});
        player.play();
      })
      .catch((failure) => log('No sound:', failure));
  };
  const stop = () => {
    isWanted = false;
    player.pause();
  };
  return { player, start, stop };
}

/** Loads a sound of the app's own once, and gives what plays it. */
export const loadSound = (sound: number) => load(sound).start;

/** For a sound that goes on until it is told to stop. */
export function loadLoop(sound: number) {
  const { player, start, stop } = load(sound);
  player.loop = true;
  return { start, stop };
}
