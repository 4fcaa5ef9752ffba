/*
 * Once mounted, the heart gets one browser animation for fading and, unless motion is reduced,
 * three more for its path, turn and size, all equally long.
 */
import { useLayoutEffect, useRef } from 'react';

import { SvgImage } from '../../components/SvgImage';
import { isMotionReduced } from '../../platform/motion';
import { colors } from '../../theme/colors';
import type { HeartProps } from './AnimatedHeart';
import { aside, FLIGHT, HEIGHT, size, turn } from './flight';

/** The browser moves it by itself, whatever the app has to do meanwhile. */
export function AnimatedHeart(place: HeartProps) {
  const heart = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    // `forwards` keeps the last frame: without it, the heart would show again at its start until
    // it is taken away.
    const change = (frames: Keyframe[]) =>
      heart.current?.animate(frames, { duration: FLIGHT, easing: 'ease-in-out', fill: 'forwards' });
    change([{ opacity: 1 }, { opacity: 0 }]);
    if (isMotionReduced()) return;
    // `translate`, `rotate` and `scale` are properties of their own, so these animations add up.
    // If each set `transform`, the last would replace the others.
    change(aside.map(([offset, x]) => ({ offset, translate: `${x}px ${-offset * HEIGHT}px` })));
    change(turn.map(([offset, angle]) => ({ offset, rotate: `${angle}deg` })));
    change(size.map(([offset, scale]) => ({ offset, scale })));
  }, []);
  return (
    <div ref={heart} style={{ position: 'absolute', ...place }}>
      <SvgImage icon="chatHeart" width={30} height={30} color={colors.primary} />
    </div>
  );
}
