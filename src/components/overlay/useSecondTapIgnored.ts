import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect } from 'react';
import { ignoreSecondTap } from '@/platform/secondTap';

/** The second half of the double tap that opens or closes something presses nothing. */
export function useSecondTapIgnored(isOpen: boolean): void {
  useLayoutEffect(() => {
    if (!isOpen) return;
    ignoreSecondTap();
    return ignoreSecondTap;
  }, [isOpen]);
}

/**
 * The same where one tap changes what lies under the finger, such as a step of a choice. A screen that is
 * drawn ahead, behind the one in front, changes nothing there.
 */
export function useSecondTapIgnoredAfter(change: unknown): void {
  const navigation = use(NavigationContext); // none outside of screens
  useLayoutEffect(() => {
    if (navigation?.isFocused() ?? true) ignoreSecondTap();
  }, [navigation, change]);
}
