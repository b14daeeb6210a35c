import { addDays } from '@/core/dates/day';

export const MOST_DAYS = 14;

/** Every day from the one to the other, at most as many as a list may have. */
export function daysUntil(start: string, end: string): string[] {
  const days = [start];
  while (days.length < MOST_DAYS && days.at(-1)! < end) days.push(addDays(days.at(-1)!, 1));
  return days;
}

/**
 * What a press on a day makes of the picked ones: with one day picked, a later one fills all between
 * them; else the pressed day joins or leaves. `isTooLong` says that the list would have grown beyond
 * its limit.
 */
export function pickDay(picked: string[], day: string): { picked: string[]; isTooLong: boolean } {
  const [first] = picked;
  if (first !== undefined && picked.length === 1 && day > first) {
    const range = daysUntil(first, day);
    return { picked: range, isTooLong: range.at(-1)! < day };
  }
  if (picked.includes(day)) {
    return { picked: picked.filter((other) => other !== day), isTooLong: false };
  }
  if (picked.length >= MOST_DAYS) return { picked, isTooLong: true };
  return { picked: [...picked, day], isTooLong: false };
}
