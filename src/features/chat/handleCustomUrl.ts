import { redirectToRating } from '@/core/navigation/redirects';
import { parseUrl } from '@/core/parseUrl';
import { settings } from '@/core/settings';
import { openAddress } from '@/platform/openAddress';

/** The survey's page on the maker's site, or on one sub-domain of it. */
function isSurvey(address: string): boolean {
  const domain = (parseUrl(settings.siteOrigin)?.host ?? '').replaceAll('.', '\\.');
  return new RegExp(`^https?://(\\w+\\.)?${domain}/(us/.+|ocen-uslugi/?)$`, 's').test(address);
}

/** Follows a link of a message: the app has the survey itself, anything else opens outside. */
export function handleCustomUrl(address: string): void {
  if (isSurvey(address)) redirectToRating();
  else openAddress(address).catch(() => undefined);
}
