import { createSelector } from 'reselect';
import { readDecimal } from '@/core/numbers/decimals';
import type { RootState } from '@/core/store/rootReducer';
import type { Measurement } from './store';

export type MeasuredValue = Measurement & { value: number };

/** All measurements as numbers, the newest first; of one day's the one that came last. */
const getNewestFirst = createSelector(
  [({ measurements }: RootState) => measurements.items],
  (items) =>
    items
      .map((item) => ({ ...item, value: readDecimal(String(item.value)) ?? NaN }))
      .filter(({ value }) => !Number.isNaN(value))
      .reverse()
      .sort((one, other) => (one.date < other.date ? 1 : one.date > other.date ? -1 : 0)),
);

const getByType = createSelector([getNewestFirst], (items) => {
  const byType = new Map<string, MeasuredValue[]>();
  for (const item of items) byType.set(item.type, [...(byType.get(item.type) ?? []), item]);
  return byType;
});

const NONE: MeasuredValue[] = [];

/** The measurements of one type, the newest first. */
export const getMeasurementsByType = (state: RootState, type: string): MeasuredValue[] =>
  getByType(state).get(type) ?? NONE;

/** The newest value of each type that has one. */
export const getLatestMeasurements = createSelector(
  [getByType],
  (byType): Partial<Record<string, number>> =>
    Object.fromEntries([...byType].map(([type, [newest]]) => [type, newest!.value])),
);
