import { Modal as PlainModal, type ModalProps } from 'react-native';

/**
 * What lies over the page. A phone's back button asks the one in front to close.
 * A video may have turned the screen, and an iPhone ends the app for a window that stands upright only.
 */
export const Modal = (props: ModalProps) => (
  <PlainModal supportedOrientations={['portrait', 'landscape']} {...props} />
);
