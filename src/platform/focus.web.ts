import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** The colour of the ring around what the keyboard has reached. */
export const setFocusColor = (color: string) =>
  document.documentElement.style.setProperty('--focus', color);

/** Takes the keyboard to what has opened, and back when it closes. */
export function useFocusInside(view: RefObject<View | null>, isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    const before = document.activeElement as HTMLElement | null;
    const panel = view.current as unknown as HTMLElement | null;
    panel?.querySelector<HTMLElement>('button, a, [tabindex="0"]')?.focus();
    return () => before?.focus();
  }, [view, isOpen]);
}
