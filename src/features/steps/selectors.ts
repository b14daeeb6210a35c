import { createSelector } from 'reselect';
import { dateRangeInMonth } from '@/core/dates/dateRangeInMonth';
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

/** For the calendar: the month's steps so far, and the days on which the goal was reached. */
export const getStepsMonth = createSelector(
  [
    stepsItems,
    (_state: RootState, date: string) => dateRangeInMonth(date).from,
    (_state: RootState, date: string) => dateRangeInMonth(date).to,
  ],
  (days, from, to) => {
    const daysInRange = to.slice(8);
    const inRange = days.filter(({ date }) => from <= date && date <= to);
    const sum = (field: 'steps' | 'distance') =>
      inRange.reduce((total, day) => total + (day[field] ?? 0), 0);
    return {
      averageSteps: Math.round(sum('steps') / Number(daysInRange)),
      totalDistance: sum('distance'),
      goalMarkedDates: inRange
        .filter(({ steps = 0 }) => steps >= stepsGoal)
        .map(({ date }) => date),
      daysInRange,
    };
  },
);
