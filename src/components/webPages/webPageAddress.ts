import { parseUrl } from '@/core/parseUrl';
import { settings } from '@/core/settings';

/** The part of an address that tells one page from another. */
function withoutEnding(address: string): string {
  const url = parseUrl(address);
  if (!url) return address;
  url.hash = '';
  url.pathname = url.pathname.replace(/\/+$/, '');
  return url.href;
}

/** What the address of an embedded page says about it. */
export const webPageAddress = {
  /**
   * Only pages that nobody can read or change on their way are shown in the app, and the maker's
   * site as configured: in development it has no certificate.
   */
  isShown(address: string): boolean {
    const url = parseUrl(address);
    return (
      url?.protocol === 'https:' || (!!url && url.origin === parseUrl(settings.siteOrigin)?.origin)
    );
  },

  /** A fragment or a closing "/" makes no other page. */
  isSame: (one: string, other: string): boolean => withoutEnding(one) === withoutEnding(other),
};
