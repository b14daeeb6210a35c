import { redirectToReLogin } from '@/core/navigation/redirects';

const LOGIN_EXPIRED = '6401';

/** Leads to sign-in when the login expired, and says whether it did. */
export function checkAuthError(failure: unknown): boolean {
  const errno = (failure as { errno?: unknown } | null | undefined)?.errno;
  if (String(errno) !== LOGIN_EXPIRED) return false;
  redirectToReLogin();
  return true;
}
