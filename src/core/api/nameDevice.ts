import type { AxiosHeaders } from 'axios';

/** Tells the service which device, system, language and app version asks. */
export function nameDevice(headers: AxiosHeaders, userAgent: string): void {
  if (userAgent) headers.set('User-Agent', userAgent);
}
