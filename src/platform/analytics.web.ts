import type * as phone from './analytics';
import { phoneControls } from './phoneControls.web';

const { logged } = phoneControls;

/** The browser build reports to nobody; journeys read the list. */
export const analytics: typeof phone.analytics = {
  async logScreenView(name, className) {
    logged.push({ event: 'screen_view', screen_name: name, screen_class: className });
  },
  async setUserId(id) {
    logged.push({ event: 'set_user_id', id: id ?? '' });
  },
  async logEvent(name) {
    logged.push({ event: name });
  },
};
