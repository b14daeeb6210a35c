import { version } from './appVersion.json';
import type * as phone from './deviceFacts';

const DEVICE_ID = '@deviceId';

let id = localStorage.getItem(DEVICE_ID);

function getDeviceId(): string {
  if (id) return id;
  // `crypto.randomUUID` is missing on a page opened over plain http from another machine.
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  id = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  try {
    localStorage.setItem(DEVICE_ID, id);
  } catch {
    // Full: it holds until the page closes.
  }
  return id;
}

export const deviceFacts: typeof phone.deviceFacts = {
  getDeviceId: async () => getDeviceId(),
  getWebUserAgent: async () => navigator.userAgent,
  locale: navigator.language.replace('-', '_'),
  appVersion: version,
};
