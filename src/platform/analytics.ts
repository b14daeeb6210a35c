/*
 * Passes screen views, user ids and named events to Firebase; inside the methods the bare names
 * mean the imported functions, not the object's own.
 */
import { getAnalytics, logEvent, logScreenView, setUserId } from '@react-native-firebase/analytics';

export const analytics = {
  logScreenView: (name: string, className: string): Promise<void> =>
    logScreenView(getAnalytics(), { screen_name: name, screen_class: className }),

  /** Null: nobody is signed in. */
  setUserId: (id: string | null): Promise<void> => setUserId(getAnalytics(), id),

  async logEvent(name: string): Promise<void> {
    logEvent(getAnalytics(), name);
  },
};
