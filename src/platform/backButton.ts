import { BackHandler } from 'react-native';

/** Android's back button, and the browser's. What lies over a screen is closed by it first. */
export const backButton = {
  /** The handler added last is asked first; one that returns true has done what there was to do. */
  onPress(handle: () => boolean): () => void {
    const listener = BackHandler.addEventListener('hardwareBackPress', handle);
    return () => listener.remove();
  },

  leaveApp: (): void => BackHandler.exitApp(),
};
