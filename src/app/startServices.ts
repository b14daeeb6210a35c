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
    // If the check fails, the answer is still good, and the next one brings the same headers.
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

  // The system shows messages that arrive in the background; pressing one opens the app. One for somebody who
  // has signed out shows that there is a connection again.
  push.setBackgroundHandler(async () => {
    if (!(await secureStore.getToken())) await tryToGiveUp();
  });
}
