import { OrientationLock, lockAsync } from 'expo-screen-orientation';
import { Platform } from 'react-native';

import { log } from './log';

export { useKeepAwake } from 'expo-keep-awake';

const locks = {
  PORTRAIT: OrientationLock.PORTRAIT_UP,
  LANDSCAPE: OrientationLock.LANDSCAPE_LEFT,
  /** As its owner holds the phone. */
  ANY: OrientationLock.DEFAULT,
};

/** Turns the screen and keeps it so. Browsers refuse, which is no news. */
export const lockScreen = (to: keyof typeof locks) =>
  lockAsync(locks[to]).catch((failure) => {
    if (Platform.OS !== 'web') log('The screen does not turn:', failure);
  });
