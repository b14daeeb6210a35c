import type { ImageKey } from '@/core/images';

/** What the app calls the phone's own record of steps, and where it keeps its access to it. */
export const healthSource: {
  part: 'googleFit' | 'appleHealth';
  storageKey: string;
  name: string;
  logo: ImageKey;
} = {
  part: 'googleFit',
  storageKey: '@googleFit',
  name: 'Google Fit',
  logo: 'googleFit',
};
