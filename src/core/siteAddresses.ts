import { parseUrl } from './parseUrl';
import { settings } from './settings';

/**
 * Content that ships with the app names the site's pictures and clips by the public address. This
 * gives an address, or a text with addresses in it, as they are reached from this build.
 */
export const siteAddresses = (text: string): string =>
  text
    .replaceAll(`${settings.publicSite}/`, `${settings.siteOrigin}/`)
    .replaceAll(`${settings.publicStatic}/`, `${settings.staticOrigin}/`);

/** Whether an address is on the maker's site or, by https, on a subdomain such as "www". */
export function isOwnSite(address: URL): boolean {
  const site = parseUrl(settings.siteOrigin);
  if (!site) return false;
  const isSubdomain =
    address.protocol === 'https:' &&
    !address.port &&
    address.hostname.endsWith(`.${site.hostname}`);
  return address.origin === site.origin || isSubdomain;
}
