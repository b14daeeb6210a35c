import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether no other screen covers this one, and its tab is open. */
export function useIsScreenInFront(): boolean {
  const navigation = use(NavigationContext); // none outside of screens
  return useSyncExternalStore(
    (lookAgain) => {
      const stops = [
        navigation?.addListener('focus', lookAgain),
        navigation?.addListener('blur', lookAgain),
      ];
      return () => stops.forEach((stop) => stop?.());
    },
    () => navigation?.isFocused() ?? true,
  );
}
