import type { ReactNode } from 'react';
import { AppWindow } from './AppWindow';
import { OuterOverlay } from './OuterOverlay';
import type { useOverlay } from './useOverlay';

type Props = Pick<ReturnType<typeof useOverlay>, 'overlay' | 'onScreen'> & {
  /** What a screen reader calls it. */
  label: string;
  /** Asked for by the system's back and Escape. */
  onClose: () => void;
  children: ReactNode;
};

/** The window in which an overlay draws itself. */
export function OverlayWindow({ overlay, onScreen, label, onClose, children }: Props) {
  return (
    <AppWindow isOpen={onScreen} label={label} onClose={onClose}>
      <OuterOverlay value={overlay}>{children}</OuterOverlay>
    </AppWindow>
  );
}
