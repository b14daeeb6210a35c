import { addPad } from '@/core/dates/durationText';
import { parseDate, toDay } from '@/core/dates/day';

/** Months are counted through all years, so that they can be added and compared. */
export function monthOf(day: string): number {
  const date = parseDate(day) ?? new Date();
  return date.getFullYear() * 12 + date.getMonth();
}

export const firstDayOf = (month: number): string =>
  toDay(new Date(Math.floor(month / 12), month % 12, 1));

/** The month's days in weeks from Monday; null stands for days of its neighbours. */
export function weeksOf(month: number): (string | null)[][] {
  const year = Math.floor(month / 12);
  const days = new Date(year, (month % 12) + 1, 0).getDate();
  const prefix = firstDayOf(month).slice(0, -2);
  const before = daysBefore(month);
  return Array.from({ length: weekCount(month) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekDay) => {
      const number = week * 7 + weekDay - before + 1;
      return number >= 1 && number <= days ? prefix + addPad(number) : null;
    }),
  );
}

export function weekCount(month: number): number {
  const days = new Date(Math.floor(month / 12), (month % 12) + 1, 0).getDate();
  return Math.ceil((daysBefore(month) + days) / 7);
}

/** How many days of the first week belong to the month before. */
function daysBefore(month: number): number {
  return (new Date(Math.floor(month / 12), month % 12, 1).getDay() + 6) % 7;
}
