import { setAudioModeAsync } from 'expo-audio';

import { log } from './log';
import { isAudioFocusTaken } from './audioFocus';

let mode = Promise.resolve();

/**
 * A phone has one mode for all that plays, and each video changes it: whatever is to be heard asks for it
 * first. What a person has chosen to hear is heard on a silenced phone, too, and music waits for it.
 * Neither holds for the sounds that the app makes by itself, but they take it from nobody who speaks.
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
