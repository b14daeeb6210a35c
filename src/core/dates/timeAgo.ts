import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { pl } from 'date-fns/locale/pl';
import { parseDate } from './day';

const MINUTE_MS = 60_000;

/**
 * How long ago "YYYY-MM-DD HH:mm:ss" was: "przed chwilą", "2 godziny temu". The service's clock may run
 * ahead of the phone's: such a time reads as now. A text that is no date gives "".
 */
export function timeAgo(time: string | null | undefined): string {
  const date = parseDate(time);
  if (!date) return '';
  const now = new Date();
  if (now.getTime() - date.getTime() < MINUTE_MS) return 'przed chwilą';
  return formatDistanceStrict(date, now, { addSuffix: true, locale: pl });
}
