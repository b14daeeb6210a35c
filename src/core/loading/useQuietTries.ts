import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { onOnline } from '@/platform/onOnline';

const FIRST_WAIT_MS = 4_000;
const LONGEST_WAIT_MS = 60_000;

/**
 * While `isWaiting`, calls `ask` when the connection is back, as long as somebody looks. Phones don't
 * tell of that moment, so this also tries, more and more seldom. For a failed request there is
 * `useOnReconnect`.
 */
export function useQuietTries(isWaiting: boolean, ask: () => unknown): void {
  const navigation = use(NavigationContext); // none outside of screens
  const askIfSeen = useEffectEvent(async () => {
    if (AppState.currentState !== 'background' && (navigation?.isFocused() ?? true)) await ask();
  });

  useEffect(() => {
    if (!isWaiting) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let hasEnded = false;
    let isAsking = false;
    const waitFor = (ms: number) => {
      timer = setTimeout(async () => {
        await askNow();
        if (!hasEnded) waitFor(Math.min(ms * 2, LONGEST_WAIT_MS));
      }, ms);
    };
    const askNow = async () => {
      if (isAsking) return;
      isAsking = true;
      await askIfSeen();
      isAsking = false;
    };
    waitFor(FIRST_WAIT_MS);
    const stopListening = onOnline(() => void askNow());
    return () => {
      hasEnded = true;
      clearTimeout(timer);
      stopListening();
    };
  }, [isWaiting]);
}
