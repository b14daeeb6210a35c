import { forgetPicturesAt } from '@/platform/forgetPictures';
import { siteAddresses } from './siteAddresses';

/** Pictures that are gone from the service leave the phone as well. Never fails. */
export const forgetRemovedPictures = (...addresses: (string | undefined)[]): Promise<void> =>
  forgetPicturesAt([
    ...new Set(addresses.flatMap((address) => (address ? [address, siteAddresses(address)] : []))),
  ]);
