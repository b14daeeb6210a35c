import { parseDate, toDay, today } from './day';

/**
 * The days that a summary of the day's month counts: all of them, in the current month those up to
 * today. `daysInRange` says how many, "01" to "31".
 */
export function dateRangeInMonth(day: string) {
  const date = parseDate(day) ?? new Date(NaN);
  const from = toDay(new Date(date.getFullYear(), date.getMonth(), 1));
  const end = toDay(new Date(date.getFullYear(), date.getMonth() + 1, 0));
  const now = today();
  const to = from <= now && now < end ? now : end;
  return { from, to, daysInRange: to.slice(-2) };
}
