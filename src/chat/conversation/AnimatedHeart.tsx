/*
 * One animated value, `way`, runs from 0 to 1 within `FLIGHT` and drives the fading and, unless
 * motion is reduced, the rise, sway, turn and size as well.
 */
import { useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { isMotionReduced } from '../../platform/motion';
import { colors } from '../../theme/colors';
import { aside, FLIGHT, HEIGHT, size, turn, type Course } from './flight';

/** Where it starts, counted from the lower right corner. */
export type HeartProps = { right: number; bottom: number };

/** A heart that rises and fades. For those whom moving things make dizzy it only fades. */
export function AnimatedHeart(place: HeartProps) {
  // Made in the state's initializer, so that a new render goes on with the same value and doesn't
  // start the flight again.
  const [way] = useState(() => new Animated.Value(0));
  useLayoutEffect(() => {
    Animated.timing(way, { toValue: 1, duration: FLIGHT, useNativeDriver: true }).start();
  }, [way]);

  const along = (course: Course) => ({
    inputRange: course.map(([part]) => part),
    outputRange: course.map(([, value]) => value),
  });
  // Shifting comes before turning: the other way round, the heart's tilt would bend its path. With
  // `way` at 0.5 it stands half of `HEIGHT` up.
  const flight = [
    { translateX: way.interpolate(along(aside)) },
    { translateY: Animated.multiply(way, -HEIGHT) },
    {
      rotate: way.interpolate({
        ...along(turn),
        outputRange: turn.map(([, value]) => `${value}deg`),
      }),
    },
    { scale: way.interpolate(along(size)) },
  ];
  return (
    <Animated.View
      style={[
        { position: 'absolute', ...place, opacity: Animated.subtract(1, way) },
        !isMotionReduced() && { transform: flight },
      ]}
    >
      <SvgImage icon="chatHeart" width={30} height={30} color={colors.primary} />
    </Animated.View>
  );
}
