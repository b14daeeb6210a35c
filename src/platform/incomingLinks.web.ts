import type * as phone from './incomingLinks';
import { browserPhone } from './phoneControls.web';

/** A browser hands links to no page: `window.tervantaPhone.links` does. */
export const incomingLinks: typeof phone.incomingLinks = {
  getLaunchLink: async () => browserPhone.launchLink,
  onLink: browserPhone.linkOpened.listen,
};
