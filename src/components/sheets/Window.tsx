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
 */
export const Window = ({ isShown, comesBy = 'fade', children, ...props }: WindowProps) => (
  <Modal
    statusBarTranslucent
    animationType={isShown ? comesBy : 'none'}
    visible={isShown}
    {...props}
  >
    <OverOfflineAlert>{children}</OverOfflineAlert>
  </Modal>
);
