import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** The colour of the ring around what the keyboard has reached. */
export const setFocusColor = (color: string) =>
  document.documentElement.style.setProperty('--focus', color);

// A ring around a whole page or window would say nothing.
const sheet = document.createElement('style');
sheet.textContent = '[role=region]:focus, [role=dialog]:focus { outline: none }';
document.head.append(sheet);

// Where something that has the focus goes away or is hidden, a browser begins again at the top of the
// document.

/** The last focus on each page. */
const lastOn = new WeakMap<Element, HTMLElement>();
/** A `PageFrame`. */
let findPage = (): HTMLElement | null => null;

document.addEventListener('focusin', ({ target }) => {
  const page = findPage();
  // A window gives it back by itself.
  if (page && !(target as Element).closest('[role=dialog]'))
    lastOn.set(page, target as HTMLElement);
});

/**
 * Takes the keyboard to each page that opens, and back to its place on the one before. The function returned
 * is for whoever opens or closes a page.
 */
export function keepFocus(pageInFront: () => string | undefined) {
  findPage = () => document.getElementById(pageInFront() ?? '');
  let last = findPage();
  return () => {
    const before = last;
    last = findPage();
    // The first page comes step by step, with all that lies around it. It takes the focus from nobody.
    const isStart = !before || (before.contains(last) && document.activeElement === document.body);
    if (before !== last && !isStart) catchFocus();
  };
}

/** If no visible element has the focus, apart from what is `leaving`, the page in front gets it. */
export function catchFocus(leaving?: Element | null) {
  const { activeElement } = document;
  const page = findPage();
  const isAround = activeElement?.contains(page);
  if (isReached(activeElement) && !isAround && !leaving?.contains(activeElement)) return;
  const last = page && lastOn.get(page);
  if (last && !raisesKeyboard(last)) {
    last.focus({ preventScroll: true });
    awaited.disconnect();
    awaited.observe(last);
  }
  if (document.activeElement !== last) page?.focus({ preventScroll: true });
}

/** It may have gone, but the rows of a list only come a moment after their page. */
const awaited = new ResizeObserver(([{ target }]) => {
  awaited.disconnect();
  if (document.activeElement === findPage()) (target as HTMLElement).focus({ preventScroll: true });
});

const isReached = (element: Element | null) =>
  element !== null &&
  element.getClientRects().length > 0 &&
  !element.closest('[aria-hidden=true], [inert]');

const raisesKeyboard = (element: Element) =>
  matchMedia('(pointer: coarse)').matches && element.matches('input, textarea');

/** Takes the keyboard to what has opened, and back when it closes. */
export function useFocusInside(view: RefObject<View | null>, isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    const before = document.activeElement as HTMLElement | null;
    const panel = view.current as unknown as HTMLElement | null;
    panel?.querySelector<HTMLElement>('button, a, [tabindex="0"]')?.focus();
    return () => {
      before?.focus();
      catchFocus(panel);
    };
  }, [view, isOpen]);
}
