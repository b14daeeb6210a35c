import { getAnalytics, logEvent, setUserId } from '@react-native-firebase/analytics';

export const analytics = {
  async logScreenView(name: string, className: string): Promise<void> {
    logEvent(getAnalytics(), 'screen_view', { screen_name: name, screen_class: className });
  },

  setUserId: (id: string): Promise<void> => setUserId(getAnalytics(), id),

  async logEvent(name: string): Promise<void> {
    logEvent(getAnalytics(), name);
  },
};
