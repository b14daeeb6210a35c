/*
 * Turns a date into the day, month and year lists of a wheel and turns a pick in one of them back
 * into a date. Each list carries its texts, the index of the current part and a `choose` that
 * hands that one part to `change`. There the other two parts are kept from `value`, the day is
 * fitted to the month, and the result is held within the limits before `onChange` gets it.
 */
import { clamp } from 'date-fns/clamp';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { formatDay } from '@/core/dates/formatDay';
import { anyDay, type DateWheelProps } from './DateWheelProps';
import type { Column } from './WheelColumn';

const MONTHS = Array.from({ length: 12 }, (_, month) => formatDay(new Date(2000, month), 'MMMM'));

const count = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => String(first + index));

/** A date as three lists to choose from: day, month and year. */
export function dateColumns({
  value,
  earliest = anyDay.earliest,
  latest = anyDay.latest,
  onChange,
}: DateWheelProps): Column[] {
  const [year, month, day] = [value.getFullYear(), value.getMonth(), value.getDate()];
  // Widened to take in the value's own year, so its index is never negative: 1990 with limits from
  // 2000 gives 1990 and index 0.
  const firstYear = Math.min(year, earliest.getFullYear());
  const lastYear = Math.max(year, latest.getFullYear());

  const change = (changed: { year?: number; month?: number; day?: number }) => {
    // Starts on the 1st, since 31 April would roll over into May.
    const first = new Date(changed.year ?? year, changed.month ?? month);
    // The 31st becomes the last day of a shorter month.
    first.setDate(Math.min(changed.day ?? day, getDaysInMonth(first)));
    onChange(clamp(first, { start: earliest, end: latest }));
  };

  return [
    {
      label: 'Dzień',
      texts: count(1, getDaysInMonth(value)),
      index: day - 1,
      choose: (index) => change({ day: index + 1 }),
    },
    {
      label: 'Miesiąc',
      texts: MONTHS,
      index: month,
      choose: (index) => change({ month: index }),
    },
    {
      label: 'Rok',
      texts: count(firstYear, lastYear),
      index: year - firstYear,
      choose: (index) => change({ year: firstYear + index }),
    },
  ];
}
