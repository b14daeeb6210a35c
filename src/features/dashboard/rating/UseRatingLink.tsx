import { redirectToRating } from '@/core/navigation/redirects';
import { useIncomingLinks } from '@/core/useIncomingLinks';

/** The dashboard is drawn first. */
const DELAY_MS = 300;

/** Opens the survey for whoever comes by one of its links. */
export function UseRatingLink() {
  useIncomingLinks(({ href }) => {
    if (/\/us\/|\/ocen-uslugi/.test(href)) setTimeout(redirectToRating, DELAY_MS);
  });
  return null;
}
