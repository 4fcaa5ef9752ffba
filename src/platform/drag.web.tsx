import { useEffect, useEffectEvent, useRef } from 'react';

import type { DraggableProps } from './drag';
import { browserStyles, lookOf, viewLook } from './element';

export { ScrollView as DraggableList } from 'react-native';

/** How far a finger or a mouse goes before it drags, in points. */
const SLACK = 6;
/** A finger that rests for so long before it is lifted has no speed any more, in milliseconds. */
const REST = 60;

/** Follows a finger or a mouse. A list inside scrolls first, and hands over a pull at its top. */
export function Draggable({
  direction,
  isEnabled = true,
  onStart,
  onMove,
  onEnd,
  style,
  children,
}: DraggableProps) {
  const frame = useRef<HTMLDivElement>(null);
  const start = useEffectEvent(() => onStart?.());
  const move = useEffectEvent(onMove);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (!isEnabled) return;
    const element = frame.current!;
    const isLeft = direction === 'left';
    let finger: { id: number; x: number; y: number; way: number; speed: number; at: number } | null;
    let isDragging = false;
    const letGo = () => {
      finger = null;
      isDragging = false;
    };

    const gone = new AbortController();
    const on = <Name extends keyof HTMLElementEventMap>(
      name: Name,
      listener: (event: HTMLElementEventMap[Name]) => void,
    ) => element.addEventListener(name, listener, { signal: gone.signal, passive: false });

    on('pointerdown', (event) => {
      if (isDragging) return;
      const touched = event.target as Element;
      const isTyping = event.pointerType === 'mouse' && touched.matches('input, textarea');
      if (isTyping || !(isLeft || isAtTop(touched, element))) return letGo();
      const { pointerId: id, clientX: x, clientY: y, timeStamp: at } = event;
      finger = { id, x, y, way: 0, speed: 0, at };
    });
    on('pointermove', ({ pointerId, clientX, clientY, buttons, timeStamp }) => {
      if (!finger || pointerId !== finger.id || !buttons) return;
      const right = clientX - finger.x;
      const down = clientY - finger.y;
      const [way, across] = isLeft ? [-right, down] : [down, right];
      if (!isDragging) {
        if (Math.max(Math.abs(way), Math.abs(across)) < SLACK) return;
        if (way < Math.abs(across)) return letGo();
        isDragging = true;
        // The click at the end goes to the frame then, and chooses nothing.
        element.setPointerCapture(pointerId);
        start();
      }
      const speed = (way - finger.way) / Math.max(1, timeStamp - finger.at);
      finger = { ...finger, way, speed: (finger.speed + speed) / 2, at: timeStamp };
      move(way);
    });
    on('pointerup', ({ pointerId, timeStamp }) => {
      if (pointerId !== finger?.id) return;
      if (isDragging) end(finger.way, timeStamp - finger.at < REST ? finger.speed : 0);
      letGo();
    });
    on('pointercancel', () => {
      if (isDragging) end(0, 0);
      letGo();
    });
    // The browser would scroll instead, and take the finger.
    on('touchmove', (event) => isDragging && event.preventDefault());
    return () => gone.abort();
  }, [direction, isEnabled]);

  return (
    <div ref={frame} {...lookOf(viewLook, styles.frame, style)}>
      {children}
    </div>
  );
}

// A mouse that selects text wouldn't drag.
const styles = browserStyles({ frame: { zIndex: 0, userSelect: 'none' } });

/** Whether no list between the two can be scrolled back any more. */
function isAtTop(touched: Element | null, frame: Element) {
  for (let one = touched; one && one !== frame; one = one.parentElement) {
    if (one.scrollTop > 0) return false;
  }
  return true;
}
