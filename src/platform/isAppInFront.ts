import { AppState } from 'react-native';

/** False while another app, the system or, in the browser, another tab covers this one. */
export const isAppInFront = (): boolean =>
  !/background|inactive/.test(String(AppState.currentState));
