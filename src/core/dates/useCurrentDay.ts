import { useNavigation } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { today } from './day';

/**
 * Today, "YYYY-MM-DD", for a part of a screen that may stay open past midnight. It moves on once
 * somebody looks again: when the screen gets the focus, when the app comes back to the front and
 * whenever the part is drawn.
 */
export function useCurrentDay(): string {
  const navigation = useNavigation();
  return useSyncExternalStore((lookAgain) => {
    const stopFocus = navigation.addListener('focus', lookAgain);
    const appState = AppState.addEventListener('change', lookAgain);
    return () => {
      stopFocus();
      appState.remove();
    };
  }, today);
}
