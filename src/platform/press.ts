import type { KeyboardEvent, MouseEvent } from 'react';

import type { PressableProps } from './pressable';

/** For the browser's halves of pressables and texts: which clicks are presses. */

/** A finger that goes further is on its way somewhere, in points. */
const STEADY = 8;
/** A finger that stays longer asks for something else, in milliseconds. */
const LONG = 500;

/** Where the finger or the mouse went down. Nowhere, once the press has done its work. */
let start: PointerEvent | undefined;
document.addEventListener('pointerdown', (event) => (start = event), true);

/** Where it was lifted. The click may say otherwise: browsers move a finger's to a small target nearby. */
let end: PointerEvent | undefined;
document.addEventListener('pointerup', (event) => (end = event), true);

const isSteady = ({ clientX, clientY }: { clientX: number; clientY: number }) =>
  start !== undefined && Math.hypot(clientX - start.clientX, clientY - start.clientY) < STEADY;

/** Browsers also report a click at the end of a drag. Of nested buttons the inner one is meant. */
export function press(event: MouseEvent, onPress?: ((event: any) => void) | null) {
  event.stopPropagation();
  const isByKey = event.detail === 0;
  if (isByKey || isSteady(end ?? event)) onPress?.(event);
}

/** A finger on a button means that button, not a smaller one that lies a little farther. */
function followFinger(event: globalThis.MouseEvent) {
  if (event.detail === 0 || end?.pointerType !== 'touch' || !isSteady(end)) return;
  const meant = document.elementFromPoint(end.clientX, end.clientY)?.closest('[data-press]');
  const moved = (event.target as Element).closest('[data-press]');
  if (!meant || meant === moved) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  (meant as HTMLElement).click();
}
document.addEventListener('click', followFinger, true);

export function pressByKey(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  if (target !== currentTarget || (key !== 'Enter' && key !== ' ')) return;
  // The blank would scroll the page.
  event.preventDefault();
  if (!repeat) currentTarget.click();
}

/** The second of two taps comes within so many milliseconds, */
const SECOND = 500;
/** and no farther away than half a finger, in points. */
const SAME_SPOT = 22;

const buttonAt = (element: Element | null) => element?.closest('[data-press], [tabindex], a');

/** The last tap, and what it was meant for. */
let last = { x: 0, y: 0, time: -Infinity, button: buttonAt(null) };

/**
 * The second of two quick taps is meant for the button of the first. Another one that has come up since then
 * ignores it. Two taps on one button are that button's own business.
 */
function forgetSecondTap(event: globalThis.MouseEvent) {
  const { detail, target, clientX: x, clientY: y, timeStamp: time } = event;
  const isByKey = detail === 0;
  // With a mouse nobody taps twice by mistake.
  if (isByKey || !isSteady(end ?? event) || start?.pointerType !== 'touch') return;
  const button = buttonAt(target as Element);
  const isSecond = time - last.time < SECOND && Math.hypot(x - last.x, y - last.y) < SAME_SPOT;
  if (
    isSecond &&
    button !== last.button &&
    last.button !== buttonAt(document.elementFromPoint(last.x, last.y))
  ) {
    last.time = time;
    event.preventDefault();
    event.stopPropagation();
  } else {
    last = { x, y, time, button };
  }
}
document.addEventListener('click', forgetSecondTap, true);
// After typing, the person has seen the new button.
document.addEventListener('input', () => (last.time = -Infinity), true);

type Hold = Pick<PressableProps, 'onLongPress' | 'delayLongPress' | 'onPressIn' | 'onPressOut'>;

/** Follows a finger that has just come down until it lifts, or moves on before it has held. */
export function hold({ onLongPress, delayLongPress = LONG, onPressIn, onPressOut }: Hold) {
  const finger = new AbortController();
  let hasHeld = false;
  const due = setTimeout(() => {
    if (!onLongPress) return;
    start = undefined;
    hasHeld = true;
    onLongPress();
  }, delayLongPress);
  const end = () => {
    clearTimeout(due);
    finger.abort();
    onPressOut?.();
  };
  const { signal } = finger;
  document.addEventListener('pointerup', end, { signal });
  document.addEventListener('pointercancel', end, { signal });
  document.addEventListener('pointermove', (event) => hasHeld || isSteady(event) || end(), {
    signal,
  });
  onPressIn?.();
}
