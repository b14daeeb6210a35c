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

/** The same where one tap changes what lies under the finger, such as a step of a choice. */
export function useSecondTapIgnoredAfter(change: unknown): void {
  useLayoutEffect(ignoreSecondTap, [change]);
}
