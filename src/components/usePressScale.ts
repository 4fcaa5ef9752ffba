import { useState } from 'react';
import { Animated, Platform } from 'react-native';

import { isMotionReduced } from '../platform/motion';

/** Browsers have no second thread for animations, and say so in their console when asked. */
export const useNativeDriver = Platform.OS !== 'web';

/** Shrinks what is pressed while the finger is down. */
export function usePressScale(pressed: number) {
  const [scale] = useState(() => new Animated.Value(1));
  const springTo = (toValue: number) => () => {
    if (isMotionReduced()) return;
    Animated.spring(scale, { toValue, friction: 3, tension: 20, useNativeDriver }).start();
  };
  return {
    style: { transform: [{ scale }] },
    handlers: { onPressIn: springTo(pressed), onPressOut: springTo(1) },
  };
}
