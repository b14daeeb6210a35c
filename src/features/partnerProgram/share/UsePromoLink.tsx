import { attempt } from '@/core/attempt';
import { redirectToPurchase } from '@/core/navigation/redirects';
import { useIncomingLinks } from '@/core/useIncomingLinks';
import { savePromoData } from '@/features/orders/promoData';

const PLAN_PAGES = /\/kobieta|\/plany_treningowe/;
/** The screen that the link found needs a moment to settle. */
const BEFORE_LANDING_MS = 300;

/** A link to the site keeps who recommended the plans; one to the plans' pages opens the price list. */
async function checkLink({ href, searchParams }: URL): Promise<void> {
  const nick = searchParams.get('poleca');
  const campaign = searchParams.get('promo');
  // A phone whose storage is full still opens the page.
  if (nick || campaign) await attempt(() => savePromoData(nick, campaign));
  if (PLAN_PAGES.test(href)) setTimeout(redirectToPurchase, BEFORE_LANDING_MS);
}

/** Follows referral links while the first screen is there. It draws nothing. */
export function UsePromoLink() {
  useIncomingLinks((address) => {
    checkLink(address).catch(() => undefined);
  });
  return null;
}
