import { useRef, type FocusEvent, type KeyboardEvent, type ReactElement } from 'react';

const MESSAGE = '[role=article]';
const BUTTONS = '[tabindex="0"], input';

const sheet = document.createElement('style');
sheet.textContent = `
  ${MESSAGE}:focus-visible { outline: 2px solid var(--focus); outline-offset: -2px }
`;
document.head.append(sheet);

const all = (place: Element, what: string) => Array.from(place.querySelectorAll<HTMLElement>(what));

/**
 * A roving tabindex: the messages of a conversation are one stop of the Tab key, or it would take a press
 * for each of them to get to the text field. It stops at the newest, or where one was last; the arrow keys
 * lead to the others, and Tab to the buttons of the one that is reached.
 */
export function RovingFocus({ children }: { children: ReactElement }) {
  const last = useRef<HTMLElement>(null);
  const isLeaving = useRef(false);

  const enter = (message?: HTMLElement | null) => {
    if (!message) return;
    message.tabIndex = -1;
    message.focus();
  };

  const follow = ({ target, currentTarget: list }: FocusEvent<HTMLElement>) => {
    const isGate = target === list.firstElementChild || target === list.lastElementChild;
    if (!isGate) last.current = target.closest<HTMLElement>(MESSAGE) ?? last.current;
    else if (!isLeaving.current)
      enter(last.current?.isConnected ? last.current : all(list, MESSAGE)[0]);
  };

  const move = (event: KeyboardEvent<HTMLElement>) => {
    const { key, shiftKey, currentTarget: list } = event;
    const target = event.target as HTMLElement;
    const message = target.closest<HTMLElement>(MESSAGE) ?? last.current;
    // A window that a message has opened lies elsewhere.
    if (!message || !list.contains(target)) return;

    if (key === 'Tab') {
      const others = all(list, BUTTONS)
        .filter((button) => !button.closest(MESSAGE))
        .slice(1, -1);
      const stops = [message, ...all(message, BUTTONS), ...others];
      const next = stops[stops.indexOf(target) + (shiftKey ? -1 : 1)];
      if (next) {
        event.preventDefault();
        return next.focus();
      }
      // From there the browser goes on by itself.
      isLeaving.current = true;
      ((shiftKey ? list.firstElementChild : list.lastElementChild) as HTMLElement).focus();
      isLeaving.current = false;
    } else if ((key === 'ArrowUp' || key === 'ArrowDown') && !target.matches('input')) {
      const messages = all(list, MESSAGE);
      // The newest comes first.
      const next = messages[messages.indexOf(message) + (key === 'ArrowUp' ? 1 : -1)];
      if (next) event.preventDefault();
      enter(next);
    }
  };

  return (
    <div onFocus={follow} onKeyDown={move} style={{ display: 'contents' }}>
      <div tabIndex={0} />
      {children}
      <div tabIndex={0} />
    </div>
  );
}
