import { formatDistance } from 'date-fns/formatDistance';
import { pl } from 'date-fns/locale/pl';
import { parseDate } from './day';

/**
 * "około 2 godziny temu"; "" for a text that is no date. The service's clock may run ahead of the
 * phone's, or stand in another time zone: such a time reads as now.
 */
export function timeSince(date: string | undefined): string {
  const time = parseDate(date);
  const now = new Date();
  return time ? formatDistance(time < now ? time : now, now, { addSuffix: true, locale: pl }) : '';
}
