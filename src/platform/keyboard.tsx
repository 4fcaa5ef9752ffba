import { useWindowDimensions, type ScrollViewProps, type ViewProps } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView as ScrollingForm,
  useKeyboardState,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * With the keyboard open, one sees the field one types in and what comes next: the field below, or
 * the button that ends the form. What scrolls is a `KeyboardAwareScrollView`. A button below it
 * stands in a `KeyboardStickyView`. A list with a bar below it lies in a `PageAboveKeyboard`, and what
 * has no header above it in a `KeyboardAvoidingView`.
 */
export {
  KeyboardAvoidingView,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';

/** So much stays in sight below the field, in points. A small phone has less to give. */
const ROOM_BELOW = 230;

export function KeyboardAwareScrollView(props: ScrollViewProps) {
  const { height } = useWindowDimensions();
  return (
    <ScrollingForm
      bottomOffset={Math.min(ROOM_BELOW, 0.35 * height)}
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
}

export const useIsKeyboardOpen = () => useKeyboardState(({ isVisible }) => isVisible);

/** How much of the window the keyboard leaves, in points. */
export function useHeightAboveKeyboard() {
  const { height } = useWindowDimensions();
  return height - useKeyboardState((keyboard) => keyboard.height);
}

/** A page with a header. It ends with room for the lower edge of the phone, which the keyboard covers. */
export function PageAboveKeyboard(props: ViewProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      automaticOffset
      keyboardVerticalOffset={-bottom}
      {...props}
    />
  );
}
