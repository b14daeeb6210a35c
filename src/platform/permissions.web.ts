import type * as phone from './permissions';
import { browserPhone, phoneControls } from './phoneControls.web';
import { showAlert } from './showAlert';

export const permissions: typeof phone.permissions = {
  check: async (kind) => browserPhone.getPermission(kind),
  request: async (kind) => browserPhone.requestPermission(kind),
  checkNotifications: async () => browserPhone.getPermission('notifications'),

  /** A browser has no such page: it says so, or the press would seem lost. */
  async openSettings() {
    phoneControls.opened.push('app-settings:');
    showAlert('', 'Ustawienia aplikacji otwierają się na telefonie.');
  },
};
