import { addDays } from '@/core/dates/day';
import { isSameId } from '@/core/lists/isSameId';
import { fiveDays, STRIP_DAYS } from '../parts/fiveDays';
import type { CalendarSlot } from '../records';

/** So many classes go into one booking. */
export const MOST_CLASSES = 3;

/** So many days ahead classes are offered. */
const DAYS_AHEAD = 30;

/** Five days from `first` on, and the first days of those before and after, as far as one may go. */
export function getDisplayMode(first: string, today: string) {
  const dates = fiveDays(first);
  return {
    dates,
    previousDate: first > today ? addDays(first, -STRIP_DAYS) : undefined,
    nextDate: dates.at(-1)! < addDays(today, DAYS_AHEAD) ? addDays(first, STRIP_DAYS) : undefined,
  };
}

const isAnyGender = (gender?: string | null) => !gender || gender === 'unisex';
const isAnyLevel = (level?: string | null) => !level || level === '0' || level === 'default';

/** Whether audience or level narrow the list; the kind of class doesn't count. */
export const hasActiveFilters = (gender?: string | null, level?: string | null): boolean =>
  !isAnyGender(gender) || !isAnyLevel(level);

type Filters = { ability: string | null; abilityGender: string; abilityLevel: string };

export const getCalendarItems = (
  items: CalendarSlot[],
  { ability, abilityGender, abilityLevel }: Filters,
): CalendarSlot[] =>
  items.filter(
    (item) =>
      (ability === null || item.ability === ability) &&
      (isAnyGender(abilityGender) || item.gender === abilityGender) &&
      (isAnyLevel(abilityLevel) || isSameId(item.level, abilityLevel)),
  );

/** The days that can be chosen. */
export const getActiveDates = (items: CalendarSlot[], today: string): string[] => [
  ...new Set(items.map(({ date }) => date).filter((date) => date >= today)),
];
