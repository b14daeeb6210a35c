import { createSelector } from 'reselect';
import type { RootState } from '@/core/store/rootReducer';
import { irrigationGoal } from './amounts';

export const irrigationItems = ({ irrigation }: RootState) => irrigation.days;

/** A day's total in millilitres. */
export const getAmountByDate = (state: RootState, date: string): number =>
  irrigationItems(state).find((day) => day.date === date)?.value ?? 0;
