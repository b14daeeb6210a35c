import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { onOnline } from '@/platform/onOnline';

const FIRST_WAIT_MS = 4_000;
const LONGEST_WAIT_MS = 60_000;

/**
 * Calls `ask` when the connection is back, as long as the app is in front, until the returned function is
 * called. Phones don't tell of that moment, so this also tries, more and more seldom.
 */
export function tryQuietly(ask: () => unknown): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let hasEnded = false;
  let isAsking = false;
  const askNow = async () => {
    if (isAsking || AppState.currentState === 'background') return;
    isAsking = true;
    await ask();
    isAsking = false;
  };
  const waitFor = (ms: number) => {
    timer = setTimeout(async () => {
      await askNow();
      if (!hasEnded) waitFor(Math.min(ms * 2, LONGEST_WAIT_MS));
    }, ms);
  };
  waitFor(FIRST_WAIT_MS);
  const stopListening = onOnline(() => void askNow());
  return () => {
    hasEnded = true;
    clearTimeout(timer);
    stopListening();
  };
}

/** The same while `isWaiting`, as long as somebody looks. For a failed request there is `useOnReconnect`. */
export function useQuietTries(isWaiting: boolean, ask: () => unknown): void {
  const navigation = use(NavigationContext); // none outside of screens
  const askIfSeen = useEffectEvent(async () => {
    if (navigation?.isFocused() ?? true) await ask();
  });
  useEffect(() => (isWaiting ? tryQuietly(() => askIfSeen()) : undefined), [isWaiting]);
}
