import { addDays } from '@/core/dates/day';

/** So many days stand side by side. */
export const STRIP_DAYS = 5;

export const fiveDays = (first: string): string[] =>
  Array.from({ length: STRIP_DAYS }, (_, index) => addDays(first, index));
