import { useLayoutEffect } from 'react';
import { ignoreSecondTap } from '@/platform/secondTap';

/** The second half of the double tap that opens or closes something presses nothing. */
export function useSecondTapIgnored(isOpen: boolean): void {
  useLayoutEffect(() => {
    if (!isOpen) return;
    ignoreSecondTap();
    return ignoreSecondTap;
  }, [isOpen]);
}
