import { startOfToday } from 'date-fns/startOfToday';
import { subYears } from 'date-fns/subYears';
import { toDay } from '@/core/dates/day';

/** Who may order, as of today. */
export function ageLimits() {
  const today = startOfToday();
  const adult = subYears(today, 18);
  return {
    /** Whoever was born later needs the parents' consent. */
    adultSince: toDay(adult),
    latest: subYears(today, 15),
    earliest: subYears(today, 99),
    /** What the wheel stands on before a birthday is known. */
    shownFirst: adult,
  };
}

export type AgeLimits = ReturnType<typeof ageLimits>;

/** Whether somebody born on that day is under age; a day that isn't known yet asks for nothing. */
export const needsConsent = (birthday: string, { adultSince }: AgeLimits): boolean =>
  birthday > adultSince;
