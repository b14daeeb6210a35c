import { deviceFacts } from './deviceFacts';
import { browserPhone } from './phoneControls.web';
import type * as phone from './push';

export const push: typeof phone.push = {
  hasPermission: async () => browserPhone.getPermission('notifications') === 'granted',

  async requestPermission() {
    browserPhone.requestPermission('notifications');
  },

  getToken: async () => `browser-${await deviceFacts.getDeviceId()}`,
  onMessage: browserPhone.received.listen,
  onOpened: browserPhone.opened.listen,
  getInitialMessage: async () => browserPhone.takeStartMessage(),

  // Without the page no script runs, so nothing arrives in the background.
  setBackgroundHandler: () => undefined,
};
