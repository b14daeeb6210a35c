import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { OuterOverlay, type useOverlay } from './useOverlay';

type Props = Pick<ReturnType<typeof useOverlay>, 'overlay' | 'onScreen'> & {
  /** What a screen reader calls it. */
  label: string;
  /** Asked for by the system's back and Escape. */
  onClose: () => void;
  children: ReactNode;
};

/** The window over the whole app in which an overlay draws itself, under the system's bars too. */
export function OverlayWindow({ overlay, onScreen, label, onClose, children }: Props) {
  return (
    <Modal
      visible={onScreen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
      aria-label={label}
    >
      <OuterOverlay value={overlay}>{children}</OuterOverlay>
    </Modal>
  );
}
