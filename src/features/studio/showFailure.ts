import { BaseNotify } from '@/components/alerts/BaseNotify';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { getErrorText } from '@/core/errors/getErrorText';

/** Says in a banner what went wrong, and leads to sign-in when the login expired. */
export function showFailure(failure: unknown, duration = 3000): void {
  const title = getErrorText(failure);
  if (title !== null) BaseNotify({ title, duration, componentProps: { type: 'error' } });
  checkAuthError(failure);
}
