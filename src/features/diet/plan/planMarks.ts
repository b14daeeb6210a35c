import type { DayDot, DayMarks } from '@/components/calendar/DayMark';

const ownMeal: DayDot = { key: 'ownMeal', color: '#67cc0d', label: 'Twoje posiłki' };
const partnerMeal: DayDot = { key: 'partnerMeal', color: '#5763af', label: 'Posiłki partnera' };

/** Puts the dot on each of the days, beside the dots that they have. */
function addMarks(marks: DayMarks, dot: DayDot, dates: readonly string[]): DayMarks {
  const added = dates.map((date) => [date, { dots: [...(marks[date]?.dots ?? []), dot] }]);
  return { ...marks, ...Object.fromEntries(added) };
}

/** The calendar's marks for the days with own meals and those with the partner's. */
export const planMarks = (ownDays: readonly string[], partnerDays: readonly string[]): DayMarks =>
  addMarks(addMarks({}, ownMeal, ownDays), partnerMeal, partnerDays);
