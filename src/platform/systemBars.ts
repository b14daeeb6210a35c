import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';
import { platformName } from './platformName';

export const systemBars = {
  /** iOS draws no background behind the status bar. */
  setStatusBar(style: 'light-content' | 'dark-content', background?: string): void {
    StatusBar.setBarStyle(style, true);
    if (platformName === 'android' && background) StatusBar.setBackgroundColor(background, true);
  },

  /**
   * The app is drawn from edge to edge, behind the system's buttons, so the colour is already there;
   * only the buttons have to stand out from it.
   */
  setNavigationBar(_color: string, buttons: 'light' | 'dark'): void {
    NavigationBar.setStyle(buttons);
  },
};
