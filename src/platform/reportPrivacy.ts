import type { Breadcrumb, ErrorEvent } from '@sentry/react-native';

/** Addresses carry tokens and personal data after the "?". */
const withoutQueries = (text: string): string => text.replace(/[?#][^\s"'<>)]*/g, '');

/**
 * What may leave the phone in a crash report. A password can stand among the parameters of a route,
 * in the body of a request and in whatever was printed to the console, and an error thrown as a
 * plain record would be attached whole. So a report keeps only what is known to be harmless: the
 * error, its place in the code, the device, and which requests went before, without their data.
 */
export const reportPrivacy = {
  beforeSend({ extra, request, user, message, logentry, ...event }: ErrorEvent): ErrorEvent {
    const { state, ...contexts } = event.contexts ?? {};
    return {
      ...event,
      contexts,
      exception: {
        values: event.exception?.values?.map((exception) => ({
          ...exception,
          value: exception.value && withoutQueries(exception.value),
        })),
      },
    };
  },

  beforeBreadcrumb({ category, data, level, timestamp, type }: Breadcrumb): Breadcrumb | null {
    if (category !== 'xhr' && category !== 'fetch') return null;
    return {
      category,
      level,
      timestamp,
      type,
      data: {
        method: data?.method,
        url: withoutQueries(String(data?.url ?? '')),
        status_code: data?.status_code,
      },
    };
  },
};
