import type * as phone from './crashReports';
import { reportPrivacy } from './reportPrivacy';

/** The reporter is large: the first screen comes before it. */
const START_DELAY = 5000;

async function load(dsn: string, missed: unknown[]): Promise<void> {
  const reporter = await import('@sentry/react-native');
  reporter.init({ dsn, ...reportPrivacy });
  missed.forEach((error) => reporter.captureException(error));
}

export const crashReports: typeof phone.crashReports = {
  start(dsn) {
    if (!dsn) return;
    const missed: unknown[] = [];
    const noteError = (event: ErrorEvent) => missed.push(event.error);
    const noteRejection = (event: PromiseRejectionEvent) => missed.push(event.reason);
    window.addEventListener('error', noteError);
    window.addEventListener('unhandledrejection', noteRejection);

    setTimeout(async () => {
      // Without the reporter's file (no connection) the app runs on without reports.
      await load(dsn, missed).catch(() => undefined);
      window.removeEventListener('error', noteError);
      window.removeEventListener('unhandledrejection', noteRejection);
    }, START_DELAY);
  },

  /** Told to the page, where the reporter finds it, and a journey too. */
  report: (error) => window.reportError(error),

  /** A browser hands errors of the root component to the page, where the reporter finds them. */
  wrap: (component) => component,
};
