import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';
import type { CalendarSlot } from '../records';

/** The month of the day, from today on. Another month starts the terms anew, another day doesn't. */
export function getDisplayRange(
  day: string,
  today: string,
): { startDate: string; endDate: string } {
  const [year, month] = day.split('-').map(Number);
  const firstDay = `${day.slice(0, 7)}-01`;
  const lastDay = new Date(year!, month!, 0).getDate();
  return {
    startDate: firstDay > today ? firstDay : today,
    endDate: `${day.slice(0, 7)}-${lastDay}`,
  };
}

/** The days with a term, of one person if one is chosen. */
export const getAvailableDates = (
  terms: CalendarSlot[],
  person: RecordId | null,
  today: string,
): string[] => {
  const fits = ({ date, person_id }: CalendarSlot) =>
    date >= today && (person === null || isSameId(person_id, person));
  return [...new Set(terms.filter(fits).map(({ date }) => date))];
};

export type HoursGroup = { key: string; items: CalendarSlot[] };

/** A day's terms by who leads them. */
export function getHoursGroups(terms: CalendarSlot[], day: string): HoursGroup[] {
  const groups = new Map<string, CalendarSlot[]>();
  for (const term of terms) {
    if (term.date !== day) continue;
    const key = `${term.person_id}-${term.ability}`;
    groups.set(key, [...(groups.get(key) ?? []), term]);
  }
  return [...groups].map(([key, items]) => ({ key, items }));
}

/** Whether a term can be added: there is a limit, and nobody can be at two places at once. */
export const mayAddHour =
  ({ date, time }: CalendarSlot, limit: number) =>
  (chosen: CalendarSlot[]): boolean =>
    chosen.length < limit && !chosen.some((other) => other.date === date && other.time === time);
