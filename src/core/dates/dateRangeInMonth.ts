import { parseDate, toDay, today } from './day';

/** The days of a month that a summary looks at: from its first to today, or all of another month. */
export function dateRangeInMonth(date: string): { from: string; to: string; daysInRange: string } {
  const day = parseDate(date) ?? new Date(NaN);
  const from = toDay(new Date(day.getFullYear(), day.getMonth(), 1));
  const last = toDay(new Date(day.getFullYear(), day.getMonth() + 1, 0));
  const now = today();
  const to = from <= now && now < last ? now : last;
  return { from, to, daysInRange: to.slice(8) };
}
