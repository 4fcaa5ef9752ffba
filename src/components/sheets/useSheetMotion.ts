import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent } from 'react-native';

import type { DraggableProps } from '../../platform/drag';
import { hasNativeDriver, isMotionReduced } from '../../platform/motion';
import { Dimension } from '../../theme/designFrame';

/** A slow drag closes the sheet once it has gone further than this, in points. */
const FAR = 100;
/** A faster one closes it from anywhere, in points a millisecond. */
const FAST = 0.5;
/** Screens open the next window 300 ms after they have closed a sheet. */
const LEAVES_IN = 200;

const AT_REST = { x: 0, y: 0 };

/** Moves a sheet in and out, from its own height, and lets a finger take it at any time. */
export function useSheetMotion({
  isVisible,
  close,
  onGone,
}: {
  isVisible: boolean;
  close: () => void;
  onGone: () => void;
}) {
  const [height, setHeight] = useState(0);
  const [place] = useState(() => new Animated.ValueXY({ x: 0, y: Dimension.height }));
  const now = useRef(AT_REST);
  useEffect(() => {
    const id = place.addListener((moved) => void (now.current = moved));
    return () => place.removeListener(id);
  }, [place]);

  const thrown = useRef({ isAside: false, speed: 0 });
  const comeBack = () => {
    if (isMotionReduced()) return place.setValue(AT_REST);
    Animated.spring(place, {
      toValue: AT_REST,
      stiffness: 400,
      damping: 40,
      mass: 1,
      overshootClamping: true,
      useNativeDriver: hasNativeDriver,
    }).start();
  };
  const leave = () => {
    const { isAside, speed } = thrown.current;
    const wayOut = isAside ? Dimension.width : height;
    if (isMotionReduced() || height === 0) return onGone();
    Animated.timing(place, {
      toValue: isAside ? { x: -wayOut, y: 0 } : { x: 0, y: wayOut },
      duration: Math.min(LEAVES_IN, Math.max(100, wayOut / Math.max(speed, 0.001))),
      easing: Easing.out(Easing.quad),
      useNativeDriver: hasNativeDriver,
    }).start(({ finished }) => finished && onGone());
  };

  const isMeasured = height > 0;
  const move = useEffectEvent(() => {
    if (!isVisible) leave();
    else if (isMeasured) comeBack();
  });
  useEffect(() => {
    move();
    return () => place.stopAnimation();
  }, [isVisible, isMeasured, place]);

  const from = useRef(AT_REST);
  const follow = (direction: DraggableProps['direction']): DraggableProps => {
    const isAside = direction === 'left';
    return {
      direction,
      onStart() {
        if (!isVisible) return;
        place.stopAnimation();
        from.current = now.current;
      },
      onMove(way) {
        // The screen may let it go while a finger still holds it.
        if (!isVisible) return;
        const { x, y } = from.current;
        place.setValue(
          isAside ? { x: Math.min(0, x - way), y: 0 } : { x: 0, y: Math.max(0, y + way) },
        );
      },
      onEnd(way, speed) {
        if (!isVisible) return;
        // It comes back unless the screen lets it go.
        comeBack();
        if (speed <= FAST && (way <= FAR || speed < -FAST)) return;
        thrown.current = { isAside, speed };
        close();
      },
    };
  };

  return {
    follow,
    measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
      if (!isMeasured) place.setValue({ x: 0, y: layout.height });
      setHeight(layout.height);
    },
    transform: place.getTranslateTransform(),
    /** 1 while the sheet stands in its place, 0 when it is away. */
    shown: Animated.multiply(
      place.x.interpolate({ inputRange: [-Dimension.width, 0], outputRange: [0, 1] }),
      place.y.interpolate({
        inputRange: [0, height || Dimension.height],
        outputRange: [1, 0],
        extrapolate: 'clamp',
      }),
    ),
  };
}
