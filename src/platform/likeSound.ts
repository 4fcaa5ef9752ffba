import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import { log } from './log';

/** Loads the sound of a like once, and gives what plays it. Music that is on goes on. */
export function loadLikeSound() {
  setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' }).catch(
    (failure) => log('Audio error:', failure),
  );
  const player = createAudioPlayer(require('../assets/audio/likeaudio.mp3'));
  return () => {
    player.seekTo(0).catch(() => {});
    player.play();
  };
}
