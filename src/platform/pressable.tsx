import { useState, type ReactNode } from 'react';
import {
  Pressable as SystemPressable,
  StyleSheet,
  type GestureResponderEvent,
  type Insets,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

export type PressableProps = Pick<
  ViewProps,
  | 'role'
  | 'aria-label'
  | 'aria-hidden'
  | 'aria-busy'
  | 'aria-checked'
  | 'aria-expanded'
  | 'aria-selected'
  | 'tabIndex'
> & {
  'aria-pressed'?: boolean;
  onPress?: ((event: GestureResponderEvent) => void) | null;
  onLongPress?: () => void;
  /** How long a finger rests until it holds, in milliseconds; half a second unless told otherwise. */
  delayLongPress?: number;
  onPressIn?: () => void;
  onPressOut?: () => void;
  disabled?: boolean;
  /** Doesn't dim under the finger: a backdrop, a whole video, or what moves by itself. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What a finger needs, in points. */
const FINGER = 44;

/** Whatever can be pressed. It answers at once, and is never too small for a finger. */
export function Pressable({ isStill = false, style, ...props }: PressableProps) {
  const [hitSlop, setHitSlop] = useState<Insets>();
  return (
    <SystemPressable
      {...props}
      hitSlop={hitSlop}
      onLayout={({ nativeEvent }) => setHitSlop(missing(nativeEvent.layout))}
      style={isStill ? style : ({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

function missing({ width, height }: { width: number; height: number }): Insets | undefined {
  if (width >= FINGER && height >= FINGER) return undefined;
  const x = Math.max(0, (FINGER - width) / 2);
  const y = Math.max(0, (FINGER - height) / 2);
  return { left: x, right: x, top: y, bottom: y };
}

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
