import { useEffect, useEffectEvent } from 'react';
import { Modal as PlainModal, type ModalProps } from 'react-native';

import { onBackButton } from './backButton';

/** What lies over the page. The browser's back button asks the one in front to close. */
export function Modal({ visible = true, onRequestClose, ...props }: ModalProps) {
  const close = useEffectEvent(() => onRequestClose?.(undefined as never));
  useEffect(() => (visible ? onBackButton(() => close()) : undefined), [visible]);
  return <PlainModal {...props} visible={visible} onRequestClose={onRequestClose} />;
}
