import { checkAuthError } from '@/core/errors/checkAuthError';
import { getSaidText } from '@/core/errors/getErrorText';
import { BaseNotify } from './BaseNotify';

/** Tells a failure in a toast, for screens that show no dialog; `fallback` where it has no text. */
export function notifyFailure(failure: unknown, fallback: string): void {
  const title = getSaidText(failure) ?? fallback;
  BaseNotify({ title, duration: 5000, componentProps: { type: 'error' } });
  checkAuthError(failure);
}
