import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const listen = (lookAgain: () => void) => {
  const appState = AppState.addEventListener('change', lookAgain);
  return () => appState.remove();
};

/** False while another app, the system or, in the browser, another tab covers this one. */
export const isAppInFront = () => !/background|inactive/.test(String(AppState.currentState));

export const useIsAppInFront = (): boolean => useSyncExternalStore(listen, isAppInFront);
