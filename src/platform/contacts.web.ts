import type * as phone from './contacts';
import { browserPhone, phoneControls } from './phoneControls.web';

/** A browser knows nobody: this is the address book of `tervantaPhone`. */
export const contacts: typeof phone.contacts = {
  async readAll() {
    if (browserPhone.getPermission('contacts') !== 'granted') {
      throw new Error('The permission to read contacts is missing');
    }
    return phoneControls.contacts;
  },
};
