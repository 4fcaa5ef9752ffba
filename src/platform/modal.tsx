import { createContext, useContext, useEffect, useState } from 'react';
import { Modal as PlainModal, type ModalProps } from 'react-native';

/** Changes how many windows stand on the one around. */
const CountAbove = createContext<(change: (count: number) => number) => void>(() => {});

/**
 * A window over the page. A phone's back button asks the one in front to close. A video may have turned the
 * screen, and an iPhone ends the app for a window that is upright only. Nor does it close one below another:
 * that would stay, unseen, and take every touch. So a window waits for those above it.
 */
export function Modal({ visible = true, children, ...props }: ModalProps) {
  const [above, setAbove] = useState(0);
  const isOpen = visible || above > 0;
  const countBelow = useContext(CountAbove);
  useEffect(() => {
    if (!isOpen) return;
    countBelow((count) => count + 1);
    return () => countBelow((count) => count - 1);
  }, [isOpen, countBelow]);
  return (
    <PlainModal supportedOrientations={['portrait', 'landscape']} visible={isOpen} {...props}>
      <CountAbove value={setAbove}>{children}</CountAbove>
    </PlainModal>
  );
}
