import type { KeyboardEvent, MouseEvent } from 'react';

import type { PressableProps } from './pressable';

/** What the browser's halves of pressables and texts share: which clicks are presses. */

/** A finger that goes further is on its way somewhere, in points. */
const STEADY = 8;
/** A finger that stays longer asks for something else, in milliseconds. */
const LONG = 500;

/** Where the finger or the mouse went down. Nowhere, once the press has done its work. */
let start: { clientX: number; clientY: number } | undefined;
document.addEventListener('pointerdown', (event) => (start = event), true);

const isSteady = ({ clientX, clientY }: { clientX: number; clientY: number }) =>
  start !== undefined && Math.hypot(clientX - start.clientX, clientY - start.clientY) < STEADY;

/** Browsers also report a click at the end of a drag. Of nested buttons the inner one is meant. */
export function press(event: MouseEvent, onPress?: ((event: any) => void) | null) {
  event.stopPropagation();
  const isByKey = event.detail === 0;
  if (isByKey || isSteady(event)) onPress?.(event);
}

export function pressByKey(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  if (target !== currentTarget || (key !== 'Enter' && key !== ' ')) return;
  // The blank would scroll the page.
  event.preventDefault();
  if (!repeat) currentTarget.click();
}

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
