import { durationText } from '@/core/dates/durationText';
import type { Tl23GroupType, Tl23Series, Tl23SeriesFlag, Tl23SeriesType } from './records';

/** Names, colours, units and durations of the log, for the running workout and every table of sets. */

export const seriesColor: Record<Tl23SeriesFlag, string> = {
  warmUp: '#ff9800',
  failure: '#e91e63',
};

export const groupColor: Record<Tl23GroupType | 'default', string> = {
  combined: '#4a0b9e',
  circuit: '#14dab9',
  default: '#000',
};

export const exerciseGroupsTitle: Record<Tl23GroupType | 'default', string> = {
  combined: 'Seria łączona',
  circuit: 'Obwód',
  default: 'Grupa ćwiczeń',
};

export const seriesValueType: Record<Tl23SeriesType, string> = {
  weight: 'Ciężar',
  time: 'Czas (sek.)',
  none: 'Brak wartości',
};

export const seriesUnits: Record<Tl23SeriesType, string> = {
  weight: 'kg',
  time: 'sek.',
  none: '-',
};

export const defaultSeriesValue = <Fields extends Partial<Tl23Series>>(fields: Fields) => ({
  type: 'weight' as Tl23SeriesType,
  historyReps: null,
  historyValue: null,
  historyType: null,
  ...fields,
});

const BREAKS = {
  120: '02:00',
  180: '03:00',
  150: '02:30',
  90: '01:30',
  60: '01:00',
} as const;

function breakSeconds(reps: number): keyof typeof BREAKS {
  if (reps === 1) return 120;
  if (reps < 5) return 180;
  if (reps <= 6) return 150;
  if (reps <= 8) return 120;
  return reps <= 12 ? 90 : 60;
}

/** The rest after a set of so many repetitions: the heavier the set, the longer. */
export function getBreakDurationByReps(reps: number) {
  const seconds = breakSeconds(reps);
  return { seconds, minutes: 0, placeholder: BREAKS[seconds] };
}

const SECONDS_A_DAY = 24 * 60 * 60;

/** The time from `start` to now, such as "01:05:09"; whole days are left out. */
export function durationStringFromDate(start: Date | string | null | undefined): string {
  const from = start === null || start === undefined ? NaN : new Date(start).getTime();
  const passed = Math.floor((Date.now() - from) / 1000);
  if (!(passed > 0)) return '00:00:00';
  return durationText(passed % SECONDS_A_DAY);
}
