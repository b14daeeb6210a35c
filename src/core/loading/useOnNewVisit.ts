import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useOnReturn } from './useOnReturn';
import { useReloadOnChange } from './useReloadOnChange';
import { currentVisit } from './visit';

const BETWEEN_LOOKS_MS = 600_000;

/**
 * Calls `read` once in each later visit, as soon as somebody looks at the screen. Who looks at it at midnight has
 * it read some minutes later, each phone after others, so that they don't all ask at once.
 */
export function useOnNewVisit(read: () => unknown): void {
  const navigation = use(NavigationContext); // none outside of screens
  const [seenIn, setSeenIn] = useState(currentVisit);
  useOnReturn(() => setSeenIn(currentVisit()));
  useEffect(() => {
    const timer = setInterval(() => {
      const isSeen = AppState.currentState !== 'background' && navigation?.isFocused() !== false;
      if (isSeen) setSeenIn(currentVisit());
    }, BETWEEN_LOOKS_MS);
    return () => clearInterval(timer);
  }, [navigation]);
  useReloadOnChange(seenIn, read);
}
