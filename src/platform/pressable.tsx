import { useRef, useState, type ReactNode, type RefObject } from 'react';
import {
  Pressable as SystemPressable,
  StyleSheet,
  type View,
  type GestureResponderEvent,
  type NativeTouchEvent,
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

/** For a finger to hit, in points. */
const FINGER = 44;

/** A button of any look. It answers at once, and is never too small for a finger. */
export function Pressable({ isStill = false, style, onPress, ...props }: PressableProps) {
  const [hitSlop, setHitSlop] = useState<Insets>();
  const button = useRef<View>(null);
  return (
    <SystemPressable
      {...props}
      ref={button}
      onPress={onPress && ((event) => isMeantFor(button, event?.nativeEvent) && onPress(event))}
      hitSlop={hitSlop}
      onLayout={({ nativeEvent }) => setHitSlop(missing(nativeEvent.layout))}
      style={isStill ? style : ({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

/** The second of two taps comes within so many milliseconds, */
const SECOND = 500;
/** and no farther away than half a finger, in points. */
const SAME_SPOT = FINGER / 2;

let last = { x: 0, y: 0, time: -Infinity, button: { current: null } as RefObject<View | null> };

/**
 * The second of two quick taps is meant for the button of the first. If that has gone, the one that has come
 * up in its place ignores it. Browsers have `press.ts` for it.
 */
function isMeantFor(button: RefObject<View | null>, place: Partial<NativeTouchEvent> = {}) {
  // A screen reader presses at no place.
  const { pageX: x = NaN, pageY: y = NaN } = place;
  const time = Date.now();
  const isSecond = time - last.time < SECOND && Math.hypot(x - last.x, y - last.y) < SAME_SPOT;
  const isMeant = !isSecond || last.button.current !== null;
  last = { x, y, time: isMeant ? time : -Infinity, button };
  return isMeant;
}

function missing({ width, height }: { width: number; height: number }): Insets | undefined {
  if (width >= FINGER && height >= FINGER) return undefined;
  const x = Math.max(0, (FINGER - width) / 2);
  const y = Math.max(0, (FINGER - height) / 2);
  return { left: x, right: x, top: y, bottom: y };
}

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
