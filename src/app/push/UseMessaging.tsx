import { useEffect } from 'react';
import { AppState } from 'react-native';
import { store } from '@/core/store/store';
import { profileOutdated } from '@/features/account/store';
import { checkFeed } from '@/features/social/feedMarker';
import type { LocalNotification } from '@/platform/LocalNotification';
import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';
import type { RemoteMessage } from '@/platform/RemoteMessage';
import { secureStore } from '@/platform/secureStore';
import { showAlertByCategory } from './showAlertByCategory';

/** Takes in all that reaches the app from outside its screens; draws nothing itself. */
export function UseMessaging() {
  useEffect(() => {
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active') localNotifications.setBadge(0).catch(() => undefined);
    });
    // Android may report the message that has started the app in both ways.
    let opened: string | undefined;
    const showOpened = (message: RemoteMessage) => {
      if (opened !== undefined && message.messageId === opened) return;
      opened = message.messageId;
      handleDisplayNotification(message);
    };
    const stopListening = [
      localNotifications.onPress((notification) => {
        const action = notification.data?.action;
        // The workout stopwatch has these two; they are no messages.
        if (action !== 'clear' && action !== 'silent') {
          handleDisplayNotification(toRemoteMessage(notification));
        }
      }),
      push.onOpened(showOpened),
      push.onMessage((message) => handleDisplayNotification(message, true)),
      () => appState.remove(),
    ];

    push.getInitialMessage().then(
      (message) => {
        if (message) showOpened(message);
      },
      () => undefined,
    );

    return () => stopListening.forEach((stop) => stop());
  }, []);

  return null;
}

/** Without a user a message is for nobody, least of all for whoever signs in next. */
function handleDisplayNotification(message: RemoteMessage, inApp = false): void {
  if (store.getState().auth.token) return showMessage(message, inApp);
  // One that starts the app comes before the stored sign-in is restored.
  secureStore.getToken().then(
    (token) => token && showMessage(message, inApp),
    () => undefined,
  );
}

/** `inApp`: the message arrived while the app was in the foreground. */
function showMessage(message: RemoteMessage, inApp: boolean): void {
  const { force_update_profile: reload = false, social_keep_up: feed } = message.data ?? {};
  if (String(reload) === 'true') store.dispatch(profileOutdated());
  if (feed) store.dispatch(checkFeed(String(feed))).catch(() => undefined);
  showAlertByCategory(message, inApp);
}

const toRemoteMessage = ({ id, title, body, data, android }: LocalNotification): RemoteMessage => ({
  messageId: id,
  notification: { title, body },
  data,
  sentTime: android?.timestamp ?? Date.now(),
});
