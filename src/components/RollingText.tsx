import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeDriver } from '../platform/motion';
import { Text, type TextProps } from './Text';

/** In milliseconds. */
export const ROLL = 250;

type RollingTextProps = TextProps & {
  /** From below; otherwise from above. */
  rises: boolean;
  frameStyle?: StyleProp<ViewStyle>;
};

/** A text that rolls into its place, as a new number does. */
export function RollingText({ rises, frameStyle, ...text }: RollingTextProps) {
  const [way] = useState(() => new Animated.Value(rises ? 12 : -12));
  useEffect(() => {
    Animated.timing(way, { toValue: 0, duration: ROLL, useNativeDriver: hasNativeDriver }).start();
  }, [way]);
  const opacity = way.interpolate({ inputRange: [-12, 0, 12], outputRange: [0, 1, 0] });
  return (
    <Animated.View style={[frameStyle, { opacity, transform: [{ translateY: way }] }]}>
      <Text {...text} />
    </Animated.View>
  );
}
