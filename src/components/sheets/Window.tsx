import { useIsFocused } from '@react-navigation/native';
import type { ModalProps } from 'react-native';

import { Modal } from '../../platform/modal';
import { OverOfflineAlert } from '../OfflineAlert';

type WindowProps = Omit<ModalProps, 'visible' | 'animationType' | 'statusBarTranslucent'> & {
  isShown: boolean;
  comesBy?: 'fade' | 'slide';
};

/**
 * A window over the whole screen. It takes its time to come, but goes at once: while a window still
 * fades away, an iPhone opens no other one, and closes none below it.
 * When a tap on a notification leads to another page, it waits with its own until one is back.
 */
export function Window({ isShown, comesBy = 'fade', children, ...props }: WindowProps) {
  const isOpen = useIsFocused() && isShown;
  return (
    <Modal
      statusBarTranslucent
      animationType={isOpen ? comesBy : 'none'}
      visible={isOpen}
      {...props}
    >
      <OverOfflineAlert>{children}</OverOfflineAlert>
    </Modal>
  );
}
