import { createSelector } from 'reselect';
import { dateRangeInMonth } from '@/core/dates/dateRangeInMonth';
import type { RootState } from '@/core/store/rootReducer';
import { irrigationGoal } from './amounts';

export const irrigationItems = ({ irrigation }: RootState) => irrigation.days;

/** A day's total in millilitres. */
export const getAmountByDate = (state: RootState, date: string): number =>
  irrigationItems(state).find((day) => day.date === date)?.value ?? 0;

/** For the calendar: the month's average so far, and the days on which enough was drunk. */
export const getIrrigationMonth = createSelector(
  [
    irrigationItems,
    (_state: RootState, date: string) => dateRangeInMonth(date).from,
    (_state: RootState, date: string) => dateRangeInMonth(date).to,
  ],
  (days, from, to) => {
    const daysInRange = to.slice(8);
    const inRange = days.filter(({ date }) => from <= date && date <= to);
    const sum = inRange.reduce((total, { value }) => total + value, 0);
    return {
      average: Math.round(sum / Number(daysInRange)),
      goalMarkedDates: inRange
        .filter(({ value }) => value >= irrigationGoal)
        .map(({ date }) => date),
      daysInRange,
    };
  },
);
