import { getAnalytics, logEvent, logScreenView, setUserId } from '@react-native-firebase/analytics';

export const analytics = {
  logScreenView: (name: string, className: string): Promise<void> =>
    logScreenView(getAnalytics(), { screen_name: name, screen_class: className }),

  setUserId: (id: string): Promise<void> => setUserId(getAnalytics(), id),

  async logEvent(name: string): Promise<void> {
    logEvent(getAnalytics(), name);
  },
};
