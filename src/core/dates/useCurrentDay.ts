import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { today } from './day';

/**
 * Today, "YYYY-MM-DD", for a part of a screen that may stay open past midnight. It moves on at
 * midnight, or, on a phone that slept then, once somebody looks again.
 */
export function useCurrentDay(): string {
  const navigation = use(NavigationContext); // none outside of screens
  return useSyncExternalStore((lookAgain) => {
    const stopFocus = navigation?.addListener('focus', lookAgain);
    const appState = AppState.addEventListener('change', lookAgain);
    let timer: ReturnType<typeof setTimeout>;
    const waitForMidnight = () => {
      const now = new Date();
      const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
      timer = setTimeout(() => {
        if (AppState.currentState !== 'background') lookAgain(); // in a pocket nothing is to be loaded
        waitForMidnight();
      }, midnight.getTime() - now.getTime());
    };
    waitForMidnight();
    return () => {
      clearTimeout(timer);
      stopFocus?.();
      appState.remove();
    };
  }, today);
}
