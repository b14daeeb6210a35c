import { useState, type ComponentType } from 'react';
import { reportPrivacy } from './reportPrivacy';

type Reporter = typeof import('@sentry/react-native');

let reporter: Reporter | undefined;

/** Reports crashes to the address given; without one it does nothing. */
export const crashReports = {
  start(dsn: string): void {
    if (!dsn) return;
    // Large, so it is loaded only when there is somebody to report to, yet before any screen.
    // eslint-disable-next-line @typescript-eslint/no-require-imports
    reporter = require('@sentry/react-native') as Reporter;
    reporter.init({ dsn, ...reportPrivacy });
  },

  /** A fault that the app has caught and lives on with. */
  report(error: unknown): void {
    reporter?.captureException(error);
  },

  /** Stands around the root component. */
  wrap: <Props extends Record<string, unknown>>(
    component: ComponentType<Props>,
  ): ComponentType<Props> =>
    function ReportedRoot(props: Props) {
      // Chosen when it is drawn: the root component is defined before the reporter has started.
      const [Root] = useState(() => (reporter ? reporter.wrap(component) : component));
      return <Root {...props} />;
    },
};
