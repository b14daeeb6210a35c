import { createSelector } from 'reselect';
import { today } from '@/core/dates/day';
import type { RootState } from '@/core/store/rootReducer';
import type { Measurement } from './store';

/** Of one day's the one that was saved last: a correction may stand beside what it corrects. */
const laterOf = (one: Measurement, other: Measurement) => Number(other.id) - Number(one.id) || 0;

/** All measurements, the newest first. */
const getNewestFirst = createSelector(
  [({ measurements }: RootState) => measurements.items],
  (items) =>
    [...items]
      .reverse()
      .sort((one, other) =>
        one.date === other.date ? laterOf(one, other) : one.date < other.date ? 1 : -1,
      ),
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

/** The one that holds today. A day ahead, as from a phone with a wrong date, must not hide what follows. */
export const currentOf = (newestFirst: Measurement[], day = today()): Measurement | undefined =>
  newestFirst.find(({ date }) => date <= day) ?? newestFirst[0];

/** The current value of each type that has one. */
export const getLatestMeasurements = createSelector(
  [getByType, () => today()],
  (byType, day): Partial<Record<string, number>> =>
    Object.fromEntries([...byType].map(([type, items]) => [type, currentOf(items, day)!.value])),
);
