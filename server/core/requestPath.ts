import { getPathNoStrict } from 'hono/utils/url';

/**
 * The app joins base and path as they stand, so "/api/v1//user/login" and "/api/v1/user/login"
 * must meet the same route.
 */
export function requestPath(request: Request): string {
  return getPathNoStrict(request).replace(/\/{2,}/g, '/');
}
