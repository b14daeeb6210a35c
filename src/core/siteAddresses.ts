import { settings } from './settings';

/**
 * Content that ships with the app names the site's pictures and clips by the public address. This
 * gives an address, or a text with addresses in it, as they are reached from this build.
 */
export const siteAddresses = (text: string): string =>
  text
    .replaceAll(`${settings.publicSite}/`, `${settings.siteOrigin}/`)
    .replaceAll(`${settings.publicStatic}/`, `${settings.staticOrigin}/`);
