import type { RootState } from '@/core/store/rootReducer';

export const irrigationItems = ({ irrigation }: RootState) => irrigation.days;

/** A day's total in millilitres. */
export const getAmountByDate = (state: RootState, date: string): number =>
  irrigationItems(state).find((day) => day.date === date)?.value ?? 0;
