import { formatDistance } from 'date-fns/formatDistance';
import { pl } from 'date-fns/locale/pl';
import { parseDate } from './day';

/** For one, and for more. The library's Polish has the wrong case here: "około 2 godziny". */
const AFTER_ABOUT: Record<string, [string, string]> = {
  aboutXHours: ['godziny', 'godzin'],
  aboutXMonths: ['miesiąca', 'miesięcy'],
  aboutXYears: ['roku', 'lat'],
};

const locale: typeof pl = {
  ...pl,
  formatDistance: (unit, count, options) => {
    const about = AFTER_ABOUT[unit];
    if (!about) return pl.formatDistance(unit, count, options);
    return `około ${count === 1 ? about[0] : `${count} ${about[1]}`} temu`;
  },
};

/**
 * "około 2 godzin temu"; "" for a text that is no date. The service's clock may run ahead of the
 * phone's, or stand in another time zone: such a time reads as now.
 */
export function timeSince(date: string | undefined): string {
  const time = parseDate(date);
  const now = new Date();
  return time ? formatDistance(time < now ? time : now, now, { addSuffix: true, locale }) : '';
}
