import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';
import { platformName } from './platformName';

/**
 * The app is drawn from edge to edge, behind the system's bars, so their colours are already there;
 * only what stands on the bars has to differ from them.
 */
export const systemBars = {
  setStatusBar(style: 'light-content' | 'dark-content', _background?: string): void {
    StatusBar.setBarStyle(style, true);
  },

  /** For what fills the whole screen; iOS hides its bar by itself when the phone lies on its side. */
  showStatusBar(isShown: boolean): void {
    if (platformName === 'android') StatusBar.setHidden(!isShown, 'fade');
  },

  /** iOS has no such bar. */
  setNavigationBar(_color: string, buttons: 'light' | 'dark'): void {
    if (platformName === 'android') NavigationBar.setStyle(buttons);
  },
};
