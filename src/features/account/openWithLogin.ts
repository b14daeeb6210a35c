import { parseUrl } from '@/core/parseUrl';
import { isOwnSite } from '@/core/siteAddresses';
import { openAddress } from '@/platform/openAddress';
import { shopOneTimeTokenAuth } from './requests';

/** The address with what signs the user in there; as it was when the service gives nothing. */
export async function withOneTimeLogin(url: string): Promise<string> {
  try {
    const { params } = await shopOneTimeTokenAuth(url);
    if (!Array.isArray(params)) return url;
    const signedIn = new URL(url);
    for (const param of params) {
      if (typeof param?.key === 'string') signedIn.searchParams.set(param.key, param.value);
    }
    return signedIn.href;
  } catch {
    return url;
  }
}

/**
 * Opens an address outside the app, on the maker's own site with the user signed in. The one-time
 * login goes to no other site, and what is no web address is not opened at all.
 */
export async function openWithLogin(url: string): Promise<void> {
  const address = parseUrl(url);
  if (address?.protocol !== 'https:' && address?.protocol !== 'http:') return;
  await openAddress(isOwnSite(address) ? withOneTimeLogin(url) : url);
}
