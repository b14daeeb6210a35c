import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/**
 * Calls `onReturn` when somebody looks again: the screen gets the focus, or the app comes back to the
 * front while the screen has it. The first look at a screen may count too.
 */
export function useOnReturn(onReturn: () => void): void {
  const navigation = use(NavigationContext); // none outside of screens
  const look = useEffectEvent(onReturn);

  useEffect(() => {
    const stopFocus = navigation?.addListener('focus', () => look());
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active' && (navigation?.isFocused() ?? true)) look();
    });
    return () => {
      stopFocus?.();
      appState.remove();
    };
  }, [navigation]);
}
