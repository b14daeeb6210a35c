import { addDays, parseDate, toDay, today } from '@/core/dates/day';
import { healthData, type HealthRangeData, type HealthSample } from '@/platform/healthData';
import type { StepsDay } from './store';

/** The phone's samples by local day: first the days with steps, then those with a distance alone. */
function toDays({ steps, distance }: HealthRangeData): StepsDay[] {
  const days = new Map<string, StepsDay>();
  const add = (samples: HealthSample[], field: 'steps' | 'distance') => {
    for (const { value, startDate } of samples) {
      const date = toDay(startDate);
      const day = days.get(date) ?? { date };
      days.set(date, { ...day, [field]: (day[field] ?? 0) + Math.round(value) });
    }
  };
  add(steps, 'steps');
  add(distance, 'distance');
  return [...days.values()];
}

const readFrom = async (day: string) =>
  toDays(await healthData.read(parseDate(day)!, parseDate(addDays(today(), 1))!));

const A_YEAR = 365;

/** What was walked from that day on, or in the last year. */
export const getFromRangeService = (firstDay: string | undefined): Promise<StepsDay[]> =>
  readFrom(firstDay || addDays(today(), -A_YEAR));

export const getTodayService = (): Promise<StepsDay[]> => readFrom(today());
