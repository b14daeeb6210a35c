import {
  AuthorizationStatus,
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onNotificationOpenedApp,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { platformName } from './platformName';
import type { RemoteMessage } from './RemoteMessage';

/** Push messages from the maker's service. */
export const push = {
  async hasPermission(): Promise<boolean> {
    const status = await hasPermission(getMessaging());
    return status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
  },

  async requestPermission(): Promise<void> {
    await requestPermission(getMessaging());
  },

  /** The text under which the maker's service reaches this device. */
  getToken: (): Promise<string> => getToken(getMessaging()),

  /** Nothing reaches the device under that text any more; the next one is new. Needs a connection. */
  deleteToken: (): Promise<void> => deleteToken(getMessaging()),

  /** Messages that arrive while the app is in the foreground. */
  onMessage: (callback: (message: RemoteMessage) => void): (() => void) =>
    onMessage(getMessaging(), callback),

  /** Messages whose press brought the app back from the background. */
  onOpened: (callback: (message: RemoteMessage) => void): (() => void) =>
    onNotificationOpenedApp(getMessaging(), callback),

  /** The message whose press started the app; iOS tells `onOpened` of that one, too. */
  getInitialMessage: async (): Promise<RemoteMessage | null> =>
    platformName === 'ios' ? null : getInitialNotification(getMessaging()),

  /** Must be set while the app loads: the phone may start it for a message alone. */
  setBackgroundHandler: (handler: (message: RemoteMessage) => Promise<void>): void =>
    setBackgroundMessageHandler(getMessaging(), handler),
};
