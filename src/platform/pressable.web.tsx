/*
 * Renders a div that acts as a button, while `press.ts` decides which clicks count. Enter and the
 * blank go through `pressByKey`, which clicks the element, so keys and pointers both end in
 * `press`. Attributes carry the state to one style sheet, added to the page's head when the module
 * loads: `data-press` names the answer to a touch, and `data-hold` marks a long press.
 */
import type { MouseEvent } from 'react';

import { lookOf, viewLook } from './element';
import { hold, press, pressByKey } from './press';
import type { PressableProps } from './pressable';

/** One light element. How it answers to mouse, finger and keyboard stands in the style sheet below. */
export function Pressable({
  onPress,
  onLongPress,
  delayLongPress,
  onPressIn,
  onPressOut,
  disabled = false,
  isStill = false,
  answer = isStill ? 'none' : 'dim',
  tabIndex = 0,
  style,
  ...props
}: PressableProps & { answer?: 'dim' | 'spring' | 'none' }) {
  // Without one of these handlers no timer or document listeners are set up. A disabled button
  // still passes its clicks to `press`, which keeps them from a button around it.
  const isHeld = !disabled && (onLongPress || onPressIn || onPressOut);
  return (
    <div
      {...props}
      {...lookOf(viewLook, style)}
      data-press={disabled ? 'none' : answer}
      data-hold={onLongPress ? '' : undefined}
      aria-disabled={disabled || undefined}
      tabIndex={disabled ? -1 : tabIndex}
      onClick={(event: MouseEvent) => press(event, disabled ? undefined : onPress)}
      onKeyDown={pressByKey}
      onPointerDown={
        isHeld ? () => hold({ onLongPress, delayLongPress, onPressIn, onPressOut }) : undefined
      }
      // The browser's menu for a long press would end it.
      onContextMenu={onLongPress && ((event) => event.preventDefault())}
    />
  );
}

const sheet = document.createElement('style');
// The inset widens only what is too small: at a height of 30px, 15 - 22 gives -7px on both sides,
// so 44px in all; at 60px the minimum is 0. Through `:not(:has(...))` a button stays as it is
// while one inside it is pressed.
sheet.textContent = `
  [data-press] {
    cursor: pointer;
    touch-action: manipulation;
    user-select: none;
    -webkit-tap-highlight-color: transparent;
  }
  [data-press][aria-disabled] { cursor: default }
  /* An iPhone's browser would offer to save a picture. */
  [data-hold] { -webkit-touch-callout: none }
  [data-press]:focus-visible { outline: 2px solid var(--focus); outline-offset: 2px }

  /* As large as a finger needs. It lies behind whatever its neighbours show. */
  div[data-press]:not([data-press=word])::before {
    content: '';
    position: absolute;
    z-index: -1;
    inset: min(0px, 50% - 22px);
  }

  [data-press=dim], [data-press=word] { transition: opacity 0.15s }
  @media (hover: hover) {
    [data-press=dim]:hover:not(:has([data-press]:hover)), [data-press=word]:hover { opacity: 0.75 }
  }
  [data-press=dim]:active:not(:has([data-press]:active)), [data-press=word]:active {
    opacity: 0.5;
    transition: none;
  }

  @media (prefers-reduced-motion: no-preference) {
    [data-press=spring] > * { transition: scale 0.4s cubic-bezier(0.3, 2.5, 0.5, 1) }
    [data-press=spring]:active:not(:has([data-press]:active)) > * {
      scale: 0.8;
      transition: scale 0.1s;
    }
  }
`;
document.head.append(sheet);
