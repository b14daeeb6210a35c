import notifee, {
  AlarmType,
  AndroidImportance,
  AndroidNotificationSetting,
  AndroidVisibility,
  AuthorizationStatus,
  EventType,
  TriggerType,
  type Event,
  type Notification,
} from 'react-native-notify-kit';
import type { LocalNotification, NewNotification, NotificationChannel } from './LocalNotification';
import { platformName } from './platformName';

/** iOS may tell of a pressed push message here too; `push` has told of it already. */
const pressed = ({ type, detail: { notification } }: Event): LocalNotification | undefined =>
  type === EventType.PRESS && !notification?.remote ? notification : undefined;

const toNative = ({ channel, sound, ...notification }: NewNotification): Notification => ({
  ...notification,
  android: {
    channelId: channel,
    smallIcon: 'notification_icon', // app.config.ts makes it for the push messages
    pressAction: { id: 'default' }, // opens the app
  },
  ios: sound && { sound: `${sound}.wav` },
});

/** Notifications that the app itself puts on the phone. */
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

  /** Must be there before its first notification; iOS knows no channels. */
  async createChannel({ vibration, ...channel }: NotificationChannel): Promise<void> {
    await notifee.createChannel({
      ...channel,
      vibration: vibration !== undefined,
      vibrationPattern: vibration,
      importance: AndroidImportance.HIGH,
      visibility: AndroidVisibility.PUBLIC,
    });
  },

  /** Shows a clock that runs down to `end` (milliseconds since the epoch); iOS knows none. */
  async showCountdown(notification: NewNotification, end: number): Promise<void> {
    if (platformName === 'ios') return;
    const native = toNative(notification);
    await notifee.displayNotification({
      ...native,
      android: {
        ...native.android,
        showChronometer: true,
        chronometerDirection: 'down',
        timestamp: end,
        showTimestamp: true,
        autoCancel: false,
      },
    });
  },

  /** Rings at `time` (milliseconds since the epoch) to the second, also when the app is closed. */
  async setAlarm(notification: NewNotification, time: number): Promise<void> {
    await notifee.createTriggerNotification(toNative(notification), {
      type: TriggerType.TIMESTAMP,
      timestamp: time,
      alarmManager: { type: AlarmType.SET_ALARM_CLOCK },
    });
  },

  /** Takes back what is shown under this id and the alarm set under it. */
  cancel: (id: string): Promise<void> => notifee.cancelNotification(id),

  /** Takes back all that the app has put into the system's list, pushes too, and all alarms. */
  removeAll: (): Promise<void> => notifee.cancelAllNotifications(),

  /** What the user allows; a system that never asks about exact alarms allows them. */
  async getSettings(): Promise<{ notifications: boolean; exactAlarms: boolean }> {
    const { authorizationStatus, android } = await notifee.getNotificationSettings();
    return {
      notifications: authorizationStatus === AuthorizationStatus.AUTHORIZED,
      exactAlarms: android.alarm !== AndroidNotificationSetting.DISABLED,
    };
  },

  /** The system's page where the user allows exact alarms. */
  openAlarmSettings: (): Promise<void> => notifee.openAlarmPermissionSettings(),

  /** On Android the runtime permission to post notifications. */
  async requestPermission(): Promise<void> {
    await notifee.requestPermission();
  },

  /** The number at the app's icon; Android knows none. */
  setBadge: (count: number): Promise<void> => notifee.setBadgeCount(count),
};
