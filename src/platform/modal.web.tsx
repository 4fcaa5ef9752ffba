import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { Modal as PlainModal, type ModalProps } from 'react-native';

import { onBackButton } from './backButton';
import { catchFocus } from './focus.web';

/** A window over the page. The browser's back button asks the one in front to close. */
export function Modal({ visible = true, onRequestClose, children, ...props }: ModalProps) {
  const close = useEffectEvent(() => onRequestClose?.(undefined as never));
  useEffect(() => (visible ? onBackButton(() => close()) : undefined), [visible]);
  useLayoutEffect(() => {
    if (visible) focusInPlace(document.activeElement as HTMLElement | null);
  }, [visible]);
  return (
    <PlainModal
      {...props}
      visible={visible}
      onRequestClose={onRequestClose}
      // The keyboard begins at the window itself. Whoever types as it comes must not press its first
      // button, and a phone's own keyboard would rise for a field.
      tabIndex={-1}
    >
      {children}
      <AtTheEnd />
    </PlainModal>
  );
}

/** The button that opened the window gets the focus back. It may have gone, or lie behind. */
function AtTheEnd() {
  useEffect(() => () => catchFocus(), []);
  return null;
}

/**
 * The keyboard returns to the button that has opened it, once, but nothing scrolls there: a list may
 * have used the button again for a row further on. Whoever types in a field by then stays in it.
 */
function focusInPlace(opener: HTMLElement | null) {
  if (!opener) return;
  opener.focus = () => {
    Reflect.deleteProperty(opener, 'focus');
    const isTyping = document.activeElement?.matches('input, textarea');
    if (!isTyping) opener.focus({ preventScroll: true });
  };
}
