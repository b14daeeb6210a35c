import { useEffect, useEffectEvent } from 'react';
import { incomingLinks } from '@/platform/incomingLinks';

let isLaunchLinkNew = true;

/**
 * Hands over each link that leads into the app while its screen is there. The one that started the
 * app counts once in its life: whoever signs in after a sign-out doesn't get it again.
 */
export function useIncomingLinks(handle: (address: string) => void): void {
  const tell = useEffectEvent(handle);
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
