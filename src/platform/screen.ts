import {
  Orientation,
  OrientationLock,
  addOrientationChangeListener,
  lockAsync,
} from 'expo-screen-orientation';
import { Platform } from 'react-native';

import { log } from './log';

export { useKeepAwake } from 'expo-keep-awake';

const locks = {
  PORTRAIT: OrientationLock.PORTRAIT_UP,
  LANDSCAPE: OrientationLock.LANDSCAPE_LEFT,
};

/** Turns the screen and keeps it so. Browsers refuse, which is no news. */
export const lockScreen = (to: keyof typeof locks) =>
  lockAsync(locks[to]).catch((failure) => {
    if (Platform.OS !== 'web') log('The screen does not turn:', failure);
  });

/** Tells at each turn whether the screen now lies on its side. */
export function onTurn(listener: (isLandscape: boolean) => void): () => void {
  const sides = [Orientation.LANDSCAPE_LEFT, Orientation.LANDSCAPE_RIGHT];
  const subscription = addOrientationChangeListener(({ orientationInfo }) =>
    listener(sides.includes(orientationInfo.orientation)),
  );
  return () => subscription.remove();
}
