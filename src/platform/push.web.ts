/*
 * Plays the push service in a browser: permission and messages come from `browserPhone`, while the
 * token lives in `localStorage` and so outlasts a page load.
 */
import { deviceFacts } from './deviceFacts';
import { browserPhone } from './phoneControls.web';
import type * as phone from './push';

const PUSH_ID = '@pushId';

export const push: typeof phone.push = {
  hasPermission: async () => browserPhone.getPermission('notifications') === 'granted',

  async requestPermission() {
    browserPhone.requestPermission('notifications');
  },

  async getToken() {
    const known = localStorage.getItem(PUSH_ID);
    if (known) return known;
    // The time makes a token created after a deletion differ from the one before.
    const created = `browser-${await deviceFacts.getDeviceId()}-${Date.now()}`;
    localStorage.setItem(PUSH_ID, created);
    return created;
  },

  async deleteToken() {
    // Offline it fails before the stored token is touched, so the old one stays known.
    if (!navigator.onLine) throw new Error('No connection');
    localStorage.removeItem(PUSH_ID);
  },

  onMessage: browserPhone.received.listen,
  onOpened: browserPhone.opened.listen,
  // The message is handed out once; a second call gets null.
  getInitialMessage: async () => browserPhone.takeStartMessage(),

  // Without the page no script runs, so nothing arrives in the background.
  setBackgroundHandler: () => undefined,
};
