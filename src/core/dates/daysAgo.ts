import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { pl } from 'date-fns/locale/pl';
import { parseDate, today } from './day';

/** How far a day lies from today: "dzień temu", "za 3 dni". */
export function daysAgo(day: string): string {
  const date = parseDate(day);
  return date
    ? formatDistanceStrict(date, parseDate(today())!, {
        addSuffix: true,
        locale: pl,
        ...(isNear(date) && { unit: 'day' }),
      })
    : '';
}

const MONTH_MS = 30 * 86_400_000;
/** Counted in days, or a day with a clock change would read "23 godziny temu". */
const isNear = (date: Date) => Math.abs(Date.now() - date.getTime()) < MONTH_MS;
