import { useEffect, type RefObject } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** The colour of the ring around what the keyboard has reached. Phones draw their own. */
export const setFocusColor = (_color: string) => {};

/** Phones do so themselves. The function returned is for whoever opens or closes a page. */
export const keepFocus = (_pageInFront: () => string | undefined) => () => {};

/** Takes a screen reader, and in a browser the keyboard, to what has opened, and back when it closes. */
export function useFocusInside(view: RefObject<View | null>, isOpen: boolean) {
  useEffect(() => {
    if (isOpen && view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, [view, isOpen]);
}
