import { useEffect, useEffectEvent } from 'react';
import { incomingLinks } from '@/platform/incomingLinks';
import { parseUrl } from './parseUrl';
import { isOwnSite } from './siteAddresses';

let isLaunchLinkNew = true;

/**
 * Hands over each link of the maker's site that leads into the app while its screen is there; other apps
 * and sites may open the app, but not steer it. The link that started the app counts once in its life:
 * whoever signs in after a sign-out doesn't get it again.
 */
export function useIncomingLinks(handle: (address: URL) => void): void {
  const tell = useEffectEvent((text: string) => {
    const address = parseUrl(text);
    if (address && isOwnSite(address)) handle(address);
  });
  useEffect(() => {
    let isThere = true;
    if (isLaunchLinkNew) {
      incomingLinks.getLaunchLink().then(
        (address) => {
          if (address && isThere) tell(address);
        },
        () => undefined,
      );
    }
    const stopListening = incomingLinks.onLink((address) => tell(address));
    return () => {
      isThere = false;
      isLaunchLinkNew = false;
      stopListening();
    };
  }, []);
}
