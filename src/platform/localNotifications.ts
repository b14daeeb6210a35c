import notifee, { EventType, type Event } from 'react-native-notify-kit';
import type { LocalNotification } from './LocalNotification';

/** iOS may tell of a pressed push message here too; `push` has told of it already. */
const pressed = ({ type, detail: { notification } }: Event): LocalNotification | undefined =>
  type === EventType.PRESS && !notification?.remote ? notification : undefined;

/**
 * Notifications that the app itself puts on the phone. Showing them (channels, a running clock,
 * exact alarms, buttons) belongs here as well, once a feature needs it.
 */
export const localNotifications = {
  /** Presses while the app is in the foreground. */
  onPress: (callback: (notification: LocalNotification) => void): (() => void) =>
    notifee.onForegroundEvent((event) => {
      const notification = pressed(event);
      if (notification) callback(notification);
    }),

  /** Must be set while the app loads: the phone may start it for a press alone. */
  onBackgroundPress: (handler: (notification: LocalNotification) => void | Promise<void>): void => {
    notifee.onBackgroundEvent(async (event) => {
      const notification = pressed(event);
      if (notification) await handler(notification);
    });
  },

  cancel: (id: string): Promise<void> => notifee.cancelNotification(id),

  /** Clears the system's notification list of everything the app has put there, pushes too. */
  removeDelivered: (): Promise<void> => notifee.cancelDisplayedNotifications(),

  /** On Android the runtime permission to post notifications. */
  async requestPermission(): Promise<void> {
    await notifee.requestPermission();
  },

  /** The number on the app's icon; Android has none. */
  setBadge: (count: number): Promise<void> => notifee.setBadgeCount(count),
};
