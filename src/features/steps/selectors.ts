import { createSelector } from 'reselect';
import type { RootState } from '@/core/store/rootReducer';
import { healthSource } from './healthSource';

export const stepsGoal = 10_000;

export const stepsItems = ({ steps }: RootState) => steps.days;

/** Of this phone's own source of steps. */
export const healthAccess = ({ steps }: RootState) => steps[healthSource.part];

/** What was walked on a day, 0 where nothing is known. */
export const getStepsByDate = createSelector(
  [stepsItems, (_state: RootState, date: string) => date],
  (days, date) => {
    const day = days.find((held) => held.date === date);
    return { date, steps: day?.steps ?? 0, distance: day?.distance ?? 0 };
  },
);
