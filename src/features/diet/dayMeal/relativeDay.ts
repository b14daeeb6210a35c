import { formatRelative } from 'date-fns/formatRelative';
import { pl } from 'date-fns/locale/pl';
import { parseDate } from '@/core/dates/day';

/** "Dzisiaj", "Wczoraj", "Ostatni wtorek"; further away than a week the date in digits. */
export function relativeDay(day: string): string {
  const date = parseDate(day);
  if (!date) return '';
  // The phrase goes on with the time: "dzisiaj o 00:00".
  const [phrase = ''] = formatRelative(date, new Date(), { locale: pl }).split(' o ');
  return phrase.charAt(0).toUpperCase() + phrase.slice(1);
}
