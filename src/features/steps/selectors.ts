import { createSelector } from 'reselect';
import { dayOf, today } from '@/core/dates/day';
import type { RootState } from '@/core/store/rootReducer';
import { healthSource } from './healthSource';

export const stepsGoal = 10_000;

export const stepsItems = ({ steps }: RootState) => steps.days;

/** Of this phone's own source of steps. */
export const healthAccess = ({ steps }: RootState) => steps[healthSource.part];

/**
 * The last day that the service knows of; what was walked since has to be sent. Days ahead of today, as after a
 * flight to the west or from a phone with a wrong date, say nothing of those before.
 */
export function getLastKnownDay({ steps }: RootState): string | undefined {
  const highest = dayOf(steps.highestDate);
  if (highest <= today()) return highest || undefined;
  const past = steps.days.map(({ date }) => date).filter((date) => date <= today());
  return past.sort().at(-1);
}

/** What was walked on a day, 0 where nothing is known. */
export const getStepsByDate = createSelector(
  [stepsItems, (_state: RootState, date: string) => date],
  (days, date) => {
    const day = days.find((held) => held.date === date);
    return { date, steps: day?.steps ?? 0, distance: day?.distance ?? 0 };
  },
);
