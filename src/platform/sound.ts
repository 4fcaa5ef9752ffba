import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import { log } from './log';

/** Loads a sound of the app's own once, and gives what plays it. Music that is on goes on. */
export function loadSound(sound: number) {
  setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' }).catch(
    (failure) => log('Audio error:', failure),
  );
  const player = createAudioPlayer(sound);
  return () => {
    player.seekTo(0).catch(() => {});
    player.play();
  };
}
