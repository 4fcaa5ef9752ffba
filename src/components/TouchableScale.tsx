import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '../platform/pressable';
import { usePressScale } from './usePressScale';

export type TouchableScaleProps = {
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
  'aria-pressed'?: boolean;
  children?: ReactNode;
};

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** Makes its content a button that shrinks under the finger. */
export function TouchableScale({ style, ...button }: TouchableScaleProps) {
  const scale = usePressScale(0.8);
  return (
    <AnimatedPressable
      isStill
      role="button"
      {...button}
      {...scale.handlers}
      style={[style, scale.style]}
    />
  );
}
