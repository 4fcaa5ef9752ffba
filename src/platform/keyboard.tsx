import { useWindowDimensions, type ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView as ScrollingForm } from 'react-native-keyboard-controller';

/**
 * With the keyboard open, one sees the field one types in and what comes next: the field below, or
 * the button that ends the form. What scrolls is a `KeyboardAwareScrollView`. A button below it
 * stands in a `KeyboardStickyView`, and a page around a list in a `KeyboardAvoidingView`.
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
