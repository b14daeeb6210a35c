import type { DayDot, DayMarks } from '@/components/calendar/DayMark';

const ownMeal: DayDot = { key: 'ownMeal', color: '#67cc0d', label: 'Twoje posiłki' };
const partnerMeal: DayDot = { key: 'partnerMeal', color: '#5763af', label: 'Posiłki partnera' };

/** The calendar's marks for the days with own meals and those with the partner's. */
export function planMarks(ownDays: readonly string[], partnerDays: readonly string[]): DayMarks {
  const marks: Record<string, { dots: DayDot[] }> = {};
  for (const day of ownDays) marks[day] = { dots: [ownMeal] };
  for (const day of partnerDays) marks[day] = { dots: [...(marks[day]?.dots ?? []), partnerMeal] };
  return marks;
}
