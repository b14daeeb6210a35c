import { version } from './appVersion.json';
import type * as phone from './deviceFacts';

const DEVICE_ID = '@deviceId';

function getDeviceId(): string {
  const known = localStorage.getItem(DEVICE_ID);
  if (known) return known;
  // `crypto.randomUUID` is missing on a page opened over plain http from another machine.
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const created = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(DEVICE_ID, created);
  return created;
}

export const deviceFacts: typeof phone.deviceFacts = {
  getDeviceId: async () => getDeviceId(),
  getWebUserAgent: async () => navigator.userAgent,
  locale: navigator.language.replace('-', '_'),
  appVersion: version,
};
