import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const listen = (lookAgain: () => void) => {
  const appState = AppState.addEventListener('change', lookAgain);
  return () => appState.remove();
};
const isInFront = () => !/background|inactive/.test(String(AppState.currentState));

/** False while another app, the system or, in the browser, another tab covers this one. */
export const useIsAppInFront = (): boolean => useSyncExternalStore(listen, isInFront);
