import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { isAppInFront } from '@/platform/isAppInFront';

/** Calls `lookAgain` when the app leaves the front or comes back, until the returned function is called. */
const onAppState = (lookAgain: () => void) => {
  const appState = AppState.addEventListener('change', lookAgain);
  return () => appState.remove();
};

/** Whether nothing covers the app: see `isAppInFront`. */
export const useIsAppInFront = (): boolean => useSyncExternalStore(onAppState, isAppInFront);
