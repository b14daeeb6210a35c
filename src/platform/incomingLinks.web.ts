import type * as phone from './incomingLinks';
import { browserPhone } from './phoneControls.web';
import { serviceOrigin } from './serviceOrigin';

/** A page opened by the address of a link, "/plany_treningowe?poleca=ania", counts as started by it, once. */
function takeAddress(): string | null {
  const { pathname, search } = window.location;
  if (pathname === '/') return null;
  window.history.replaceState(window.history.state, '', '/');
  return serviceOrigin + pathname + search;
}

/** A browser hands links to no page that is open: `window.tervantaPhone.links` does. */
export const incomingLinks: typeof phone.incomingLinks = {
  getLaunchLink: async () => browserPhone.launchLink ?? takeAddress(),
  onLink: browserPhone.linkOpened.listen,
};
