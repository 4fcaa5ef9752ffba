import { useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver, isMotionReduced } from '../platform/motion';

/** Shrinks a button while the finger is down. */
export function usePressScale(pressed: number) {
  const [scale] = useState(() => new Animated.Value(1));
  const springTo = (toValue: number) => () => {
    if (isMotionReduced()) return;
    Animated.spring(scale, {
      toValue,
      friction: 3,
      tension: 20,
      useNativeDriver: hasNativeDriver,
    }).start();
  };
  return {
    style: { transform: [{ scale }] },
    handlers: { onPressIn: springTo(pressed), onPressOut: springTo(1) },
  };
}
