import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { isAppInFront } from '@/platform/isAppInFront';

const listen = (lookAgain: () => void) => {
  const appState = AppState.addEventListener('change', lookAgain);
  return () => appState.remove();
};

/** Whether nothing covers the app: see `isAppInFront`. */
export const useIsAppInFront = (): boolean => useSyncExternalStore(listen, isAppInFront);
