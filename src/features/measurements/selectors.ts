import { createSelector } from 'reselect';
import type { RootState } from '@/core/store/rootReducer';
import type { Measurement } from './store';

/** All measurements, the newest first; of one day's the one that came last. */
const getNewestFirst = createSelector(
  [({ measurements }: RootState) => measurements.items],
  (items) =>
    [...items]
      .reverse()
      .sort((one, other) => (one.date < other.date ? 1 : one.date > other.date ? -1 : 0)),
);

const getByType = createSelector([getNewestFirst], (items) => {
  const byType = new Map<string, Measurement[]>();
  for (const item of items) {
    const held = byType.get(item.type);
    if (held) held.push(item);
    else byType.set(item.type, [item]);
  }
  return byType;
});

const NONE: Measurement[] = [];

/** The measurements of one type, the newest first. */
export const getMeasurementsByType = (state: RootState, type: string): Measurement[] =>
  getByType(state).get(type) ?? NONE;

/** The newest value of each type that has one. */
export const getLatestMeasurements = createSelector(
  [getByType],
  (byType): Partial<Record<string, number>> =>
    Object.fromEntries([...byType].map(([type, [newest]]) => [type, newest!.value])),
);
