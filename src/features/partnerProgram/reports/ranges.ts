import type { DayMarks } from '@/components/calendar/DayMark';
import { addDays, parseDate, today } from '@/core/dates/day';

/** Days "YYYY-MM-DD", both included. */
export type Range = { from: string; to: string };
export type RangeKey = 'today' | 'weekBefore' | 'month';

/** The preset ranges as of that day. Weeks begin on Monday. */
function getRanges(day: string): Record<RangeKey, Range> {
  const sinceMonday = (parseDate(day)!.getDay() + 6) % 7;
  const monday = addDays(day, -sinceMonday - 7);
  return {
    today: { from: day, to: day },
    weekBefore: { from: monday, to: addDays(monday, 6) },
    month: { from: `${day.slice(0, 8)}01`, to: day },
  };
}

export const getRange = (key: RangeKey): Range => getRanges(today())[key];

/** The first preset with these days; "" for any other range. */
export function getSelected({ from, to }: Range, current: string): RangeKey | '' {
  const ranges = Object.entries(getRanges(current)) as [RangeKey, Range][];
  return ranges.find(([, range]) => range.from === from && range.to === to)?.[0] ?? '';
}

/** A second press on the same day or a later one stretches the range; any other begins anew. */
export const withDay = ({ from, to }: Range, day: string): Range =>
  day < from || from !== to ? { from: day, to: day } : { from, to: day };

const INSIDE = '#16bbfb';
const EDGE = '#16a3fb';
const DOT = '#2D8DFD';

/** The range as a band over the calendar's days, and a dot for today. */
export function generateMarkers({ from, to }: Range, current: string): DayMarks {
  const marks: Record<string, DayMarks[string]> = {};
  for (let day = from; day <= to; day = addDays(day, 1)) {
    const starts = day === from;
    const ends = day === to;
    marks[day] = {
      band: { color: starts || ends ? EDGE : INSIDE, starts, ends },
      textColor: '#fff',
      label: 'wybrany zakres',
    };
  }
  const isInside = current in marks;
  marks[current] = {
    ...marks[current],
    textColor: isInside ? '#fff' : DOT,
    dots: [{ key: 'today', color: DOT }],
  };
  return marks;
}
