import { clientConnections } from '@/core/api/clientConnections';
import { attempt } from '@/core/attempt';
import { navigationRef } from '@/core/navigation/navigationRef';
import { settings } from '@/core/settings';
import { store } from '@/core/store/store';
import { tryToGiveUp } from '@/features/account/pushId';
import { backButton } from '@/platform/backButton';
import { crashReports } from '@/platform/crashReports';
import { installUrlParser } from '@/platform/installUrlParser';
import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';
import { secureStore } from '@/platform/secureStore';

const STOPWATCH_NOTIFICATION = 'training-log-stopwatch';

/** Everything the process needs before its first screen, in this order. */
export function startServices(): void {
  localNotifications.onBackgroundPress(async (notification) => {
    if (notification.data?.action === 'clear') {
      await localNotifications.cancel(STOPWATCH_NOTIFICATION);
    }
  });

  clientConnections.set({
    getIdentity: () => store.getState().auth,
    // What it misses, for want of its code say, the next answer tells again: this one is good all the same.
    checkHeaders: (headers, url) =>
      attempt(async () => {
        const { checkHeaders } = await import('@/app/checkHeaders');
        await store.dispatch(checkHeaders(headers, url));
      }),
  });
  // On Android the navigation kit does this by itself, in the browser it does not.
  backButton.onPress(() => {
    const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
    if (canGoBack) navigationRef.goBack();
    return canGoBack;
  });
  crashReports.start(settings.crashReportDsn);
  installUrlParser();

  // Messages that arrive in the background are shown by the system; pressing one opens the app. One for
  // somebody who has left says that the phone has a connection again.
  push.setBackgroundHandler(async () => {
    if (!(await secureStore.getToken())) await tryToGiveUp();
  });
}
