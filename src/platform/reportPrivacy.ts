import type { Breadcrumb, ErrorEvent } from '@sentry/react-native';

/** What describes the device and the build; other contexts may hold the app's own data. */
const HARMLESS_CONTEXTS = ['app', 'device', 'os', 'runtime', 'react_native_context', 'trace'];

/** Addresses carry tokens and personal data behind the "?". */
const withoutQueries = (text: string): string =>
  text.replace(/(\/[^\s?#"'<>]*)[?#][^\s"'<>]*/g, '$1');

/** Of all that happened before a crash a report tells only which requests were sent. */
function beforeBreadcrumb({ category, data, ...rest }: Breadcrumb): Breadcrumb | null {
  if (category !== 'xhr' && category !== 'fetch') return null;
  return {
    category,
    type: rest.type,
    level: rest.level,
    timestamp: rest.timestamp,
    data: {
      method: data?.method,
      url: withoutQueries(String(data?.url)),
      status_code: data?.status_code,
    },
  };
}

function beforeSend(event: ErrorEvent): ErrorEvent {
  const { extra, request, user, message, logentry, ...report } = event;
  return {
    ...report,
    contexts: Object.fromEntries(
      Object.entries(report.contexts ?? {}).filter(([name]) => HARMLESS_CONTEXTS.includes(name)),
    ),
    exception: {
      values: report.exception?.values?.map((exception) => ({
        ...exception,
        value: withoutQueries(exception.value ?? ''),
      })),
    },
    // The phone's own half of the reporter adds some that never passed `beforeBreadcrumb`.
    breadcrumbs: report.breadcrumbs?.flatMap((breadcrumb) => beforeBreadcrumb(breadcrumb) ?? []),
  };
}

/**
 * Options that keep private data out of crash reports. A password can stand among the parameters of
 * a route, in the body of a request and in whatever was printed to the console, and the reporter
 * would attach an error thrown as a plain record with all its values.
 */
export const reportPrivacy = {
  beforeSend,
  beforeBreadcrumb,
  /** iOS notes requests by itself, with their queries, also for crashes outside the script. */
  enableNetworkBreadcrumbs: false,
};
