import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { SecondTapShield } from '@/platform/secondTap';
import { AboveTabBar } from '../screen/AboveTabBar';
import { useSecondTapIgnored } from './useSecondTapIgnored';
import { WindowEdge } from './WindowEdge';

type Props = {
  isOpen: boolean;
  /** What a screen reader calls it. */
  label: string;
  /** Asked for by the system's back, Escape and VoiceOver's escape gesture. */
  onClose: () => void;
  children: ReactNode;
};

/** A window over the whole app, under the system's bars too: whatever lies over a screen uses it. */
export function AppWindow({ isOpen, label, onClose, children }: Props) {
  useSecondTapIgnored(isOpen);
  return (
    <Modal
      visible={isOpen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
      aria-label={label}
    >
      <WindowEdge onEscape={onClose}>
        <SecondTapShield>
          <AboveTabBar value={false}>{children}</AboveTabBar>
        </SecondTapShield>
      </WindowEdge>
    </Modal>
  );
}
