import { useEffect, useRef, useSyncExternalStore } from 'react';
import {
  ScrollView,
  useWindowDimensions,
  type ScrollViewProps,
  type ViewStyle,
} from 'react-native';

// With the keyboard the whole page becomes smaller.
export {
  View as KeyboardAvoidingView,
  View as KeyboardStickyView,
  View as PageAboveKeyboard,
} from 'react-native';
export { Fragment as KeyboardProvider } from 'react';

export const useHeightAboveKeyboard = () => useWindowDimensions().height;

/** Browsers don't tell, but a phone's shows it for whatever field has the focus. */
export const useIsKeyboardOpen = () => useSyncExternalStore(hearFocus, isTyping);

const isTyping = () =>
  matchMedia('(pointer: coarse)').matches &&
  Boolean(document.activeElement?.matches('input, textarea'));

function hearFocus(hear: () => void) {
  document.addEventListener('focusin', hear);
  document.addEventListener('focusout', hear);
  return () => {
    document.removeEventListener('focusin', hear);
    document.removeEventListener('focusout', hear);
  };
}

/** Browsers show the field that one enters, and with it what this leaves free around it: its label, too. */
const room = { scrollPaddingTop: 35, scrollPaddingBottom: 'min(230px, 50%)' } as ViewStyle;

export function KeyboardAwareScrollView({ style, ...props }: ScrollViewProps) {
  const view = useRef<any>(null);

  useEffect(() => {
    const form: HTMLElement = view.current.getScrollableNode();
    const observer = new ResizeObserver(() => {
      const { activeElement: field } = document;
      if (form.contains(field)) field?.scrollIntoView({ block: 'nearest' });
    });
    observer.observe(form);
    return () => observer.disconnect();
  }, []);

  return <ScrollView ref={view} style={[room, style]} {...props} />;
}
