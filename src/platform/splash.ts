import { hide, setOptions } from 'expo-splash-screen';

export const splash = {
  /** Fades the splash screen out, which else vanishes at once when the first view appears. */
  hide(): void {
    setOptions({ fade: true });
    hide();
  },
};
