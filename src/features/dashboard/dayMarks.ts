/*
 * Works out which coloured dots each day of the calendar gets. The first selector turns the diary,
 * water, steps and activities into lists of days that met their goal; the second inverts those
 * lists into one entry per day. Both are memoized, so the marks are rebuilt only when one of these
 * sources or the present day changes. The keys in `legend`, `dots` and `markedDays` have to match,
 * as they join the three.
 */
import { createSelector } from 'reselect';
import type { DayDot, DayMarks } from '@/components/calendar/DayMark';
import { today } from '@/core/dates/day';
import type { RootState } from '@/core/store/rootReducer';
import { getMealDayMarks } from '@/features/dietLog/selectors';
import { irrigationGoal } from '@/features/irrigation/amounts';
import { irrigationItems } from '@/features/irrigation/selectors';
import { stepsGoal, stepsItems } from '@/features/steps/selectors';
import { activityItems } from '@/features/activities/selectors';

/** What a day can have achieved, as the legend tells it; `playOnly` hides a row of it. */
export const legend: (DayDot & { playOnly: boolean })[] = [
  { key: 'irrigation', color: '#16bbfb', label: 'Wypito min. 2 l wody', playOnly: true },
  { key: 'steps', color: '#67cc0d', label: 'Wykonano min. 10 000 kroków', playOnly: true },
  { key: 'dietLog', color: '#f2620f', label: 'Uzupełniono dziennik dietetyczny', playOnly: false },
  {
    key: 'trainingLog',
    color: '#0078ff',
    label: 'Dodano minimum jedną aktywność',
    playOnly: true,
  },
];

/** A day's dots begin with the diary's. */
const dots = ['dietLog', 'irrigation', 'steps', 'trainingLog'].map((key) =>
  legend.find((row) => row.key === key)!,
);

/** Of the present month nothing is marked that is still to come. */
const isMarked = (day: string, now: string) => day <= now || day.slice(0, 7) !== now.slice(0, 7);

/**
 * Several activities on one day are reduced to a single date, since a repeated date would give the
 * day two equal dots. Reaching a goal exactly is enough, and an entry without `steps` counts as 0.
 */
const markedDays = createSelector(
  [getMealDayMarks, irrigationItems, stepsItems, activityItems],
  (dietLog, water, walked, activities): Record<string, string[]> => ({
    dietLog,
    irrigation: water.filter(({ value }) => value >= irrigationGoal).map(({ date }) => date),
    steps: walked.filter(({ steps = 0 }) => steps >= stepsGoal).map(({ date }) => date),
    trainingLog: [...new Set(activities.map(({ date }) => date))],
  }),
);

/**
 * The present day is an input, so the marks are renewed after midnight although the state is the
 * same. It is compared as text, so calls within one day reuse the result.
 */
export const getDayMarks = createSelector(
  [markedDays, (_state: RootState) => today()],
  (days, now): DayMarks => {
    const marks: Record<string, { dots: DayDot[] }> = {};
    // Going through the styles first gives the dots of each day the order of `dots`.
    for (const style of dots) {
      for (const day of days[style.key] ?? []) {
        // An entry is made just for a marked day. On 2026-05-04 the 5th gets none, while
        // 2026-06-01 does, because its month differs; plain text comparison suffices as the dates
        // are written year first.
        if (isMarked(day, now)) (marks[day] ??= { dots: [] }).dots.push(style);
      }
    }
    return marks;
  },
);
