import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import { log } from './log';

/** Music that is on goes on. */
function load(sound: number) {
  setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' }).catch(
    (failure) => log('Audio error:', failure),
  );
  const player = createAudioPlayer(sound);
  const play = () => {
    player.seekTo(0).catch(() => {});
    player.play();
  };
  return { player, play };
}

/** Loads a sound of the app's own once, and gives what plays it. */
export const loadSound = (sound: number) => load(sound).play;

/** For a sound that goes on until it is told to stop. */
export function loadLoop(sound: number) {
  const { player, play } = load(sound);
  player.loop = true;
  return { start: play, stop: () => player.pause() };
}
