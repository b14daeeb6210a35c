import { redirectToReLogin } from '@/core/navigation/redirects';

const LOGIN_EXPIRED = '6401';

export const isLoginExpired = (failure: unknown): boolean =>
  String((failure as { errno?: unknown } | null | undefined)?.errno) === LOGIN_EXPIRED;

/** Leads to sign-in when the login expired, and says whether it did. */
export function checkAuthError(failure: unknown): boolean {
  if (!isLoginExpired(failure)) return false;
  redirectToReLogin();
  return true;
}
