import type * as phone from './permissions';
import { browserPhone, phoneControls } from './phoneControls.web';

export const permissions: typeof phone.permissions = {
  check: async (kind) => browserPhone.getPermission(kind),
  request: async (kind) => browserPhone.requestPermission(kind),

  async openSettings() {
    phoneControls.opened.push('app-settings:');
  },
};
