import { format } from 'date-fns/format';
import { pl } from 'date-fns/locale/pl';
import { parseDate } from './day';

/**
 * A day or a date in Polish words, by date-fns patterns: "d MMMM" gives "5 czerwca" (genitive),
 * "LLLL yyyy" gives "czerwiec 2024", "EEEE" the week day. A text that is no date gives "".
 */
export function formatDay(day: string | Date, pattern: string): string {
  const date = typeof day === 'string' ? parseDate(day) : day;
  return date ? format(date, pattern, { locale: pl }) : '';
}

/** "poniedziałek, 04 stycznia 2027", also where a record came without a readable date. */
export const fullDay = (day: string): string =>
  formatDay(day, 'EEEE, dd MMMM yyyy') || 'Błędna data';

const WEEK_DAYS = ['ndz', 'pon', 'wt', 'śr', 'czw', 'pt', 'sob'] as const;

/** The day of the week in short, without a dot: "pon". */
export const shortWeekDay = (day: string): string => {
  const date = parseDate(day);
  return date ? WEEK_DAYS[date.getDay()]! : '';
};
