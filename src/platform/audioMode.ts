import { setAudioModeAsync } from 'expo-audio';

import { log } from './log';
import { isAudioFocusTaken } from './audioFocus';

let mode = Promise.resolve();

/**
 * A phone has one audio mode for all sounds, and each video changes it: so every player sets it first. Sounds
 * that a person has started are heard on a muted phone, too, and pause the music of other apps. The app's own
 * sounds do neither.
 */
export const setAudioMode = (isChosen: boolean) =>
  (mode = mode
    .then(() =>
      setAudioModeAsync({
        playsInSilentMode: isAudioFocusTaken(),
        interruptionMode: isChosen ? 'doNotMix' : 'mixWithOthers',
      }),
    )
    .catch((failure) => log('Audio error:', failure)));
