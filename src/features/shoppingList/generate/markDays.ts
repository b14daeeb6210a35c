import type { DayMarks } from '@/components/calendar/DayMark';
import { addDays } from '@/core/dates/day';

const TODAY_DOT = '#2D8DFD';
const BAND = '#16bbfb';

/**
 * The picked days of a calendar: neighbours join to a band, whose ends may have a colour of their
 * own. Today has a dot, picked or not.
 */
export function markDays(picked: readonly string[], today: string, endColor = BAND): DayMarks {
  const marks: Record<string, NonNullable<DayMarks[string]>> = {
    [today]: { bold: true, dots: [{ key: 'today', color: TODAY_DOT }] },
  };
  for (const day of picked) {
    const starts = !picked.includes(addDays(day, -1));
    const ends = !picked.includes(addDays(day, 1));
    marks[day] = {
      ...marks[day],
      textColor: '#fff',
      bold: true,
      label: 'wybrany',
      band: { color: starts || ends ? endColor : BAND, starts, ends },
    };
  }
  return marks;
}
