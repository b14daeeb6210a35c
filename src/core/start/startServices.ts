import { checkHeaders } from '@/core/api/checkHeaders';
import { installInterceptors } from '@/core/api/client';
import { settings } from '@/core/settings';
import { store } from '@/core/store/store';
import { crashReports } from '@/platform/crashReports';
import { installUrlParser } from '@/platform/installUrlParser';
import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';

const STOPWATCH_NOTIFICATION = 'training-log-stopwatch';

/** Everything the process needs before its first screen, in this order. */
export function startServices(): void {
  localNotifications.onBackgroundPress(async (notification) => {
    if (notification.data?.action === 'clear') {
      await localNotifications.cancel(STOPWATCH_NOTIFICATION);
    }
  });

  installInterceptors({
    getIdentity: () => store.getState().auth,
    checkHeaders: (headers, url) => void store.dispatch(checkHeaders(headers, url)),
  });
  crashReports.start(settings.crashReportDsn);
  installUrlParser();

  // Messages that arrive in the background are shown by the system; pressing one opens the app.
  push.setBackgroundHandler(async () => undefined);
}
