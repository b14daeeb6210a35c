import { settings } from '@/core/settings';
import { openAddress } from '@/platform/openAddress';

/** The maker's contact page, outside the app. */
export const openContact = (): Promise<void> =>
  openAddress(`${settings.siteOrigin}/kontakt`).catch(() => undefined);
