import { daysBetween } from '@/core/dates/day';
import { daysUntil, MOST_DAYS } from '../generate/pickDay';

export type DayRange = { from: string; to: string };

/**
 * What a press on a day makes of the range: the first press begins it, one on a later day ends it,
 * the next begins anew. `isTooLong` says that it was cut to what a list may have.
 */
export function pickRange({ from, to }: DayRange, day: string): DayRange & { isTooLong: boolean } {
  if (day < from || from !== to) return { from: day, to: day, isTooLong: false };
  return {
    from,
    to: daysUntil(from, day).at(-1)!,
    isTooLong: daysBetween(from, day) >= MOST_DAYS,
  };
}
