import { createSelector } from 'reselect';
import { findById } from '@/core/lists/findById';
import type { RootState } from '@/core/store/rootReducer';
import { getExercisesFromIDs } from '@/features/exercisesAtlas/atlas';
import type { TlSeries, TlTraining } from '../records';
import { getTrainings } from '../selectors';

/** A series with its day; without a `value` nothing was lifted yet. */
export type SeriesRecord = { reps?: number; value?: number; units?: string; date: string };

/** The exercises whose records are shown, and what counts: repetitions, or the heaviest weight. */
const recordsSchema = [
  { id: 1943, recordType: 'maxReps' },
  { id: 1832, recordType: 'maxReps' },
  { id: 1941, recordType: 'inSeriesWeight' },
  { id: 2034, recordType: 'inSeriesWeight' },
  { id: 1864, recordType: 'inSeriesWeight' },
] as const;

type DatedSeries = TlSeries & { date: string };

/** The last of the greatest ones: the trainings begin with the newest, so it is the oldest record. */
const best = (series: readonly DatedSeries[], field: 'reps' | 'value') =>
  series.reduce<DatedSeries | undefined>(
    (greatest, one) => (greatest && greatest[field] > one[field] ? greatest : one),
    undefined,
  );

/** `trainings` begin with the newest. */
export function getExerciseRecords(
  trainings: readonly TlTraining[],
  id: number,
  recordType: (typeof recordsSchema)[number]['recordType'],
): SeriesRecord[] {
  const all = trainings.flatMap(({ exercisesList, date }) =>
    (findById(exercisesList, id)?.series ?? []).map((one) => ({ ...one, date })),
  );
  if (recordType === 'maxReps') return [best(all, 'reps') ?? { date: '' }];
  return [1, 3, 5].map((reps) => {
    const candidates = all.filter((one) => one.reps === reps && one.units === 'kg');
    return best(candidates, 'value') ?? { reps, date: '' };
  });
}

/** None before the profile tells the user's gender. */
export const getTotalRecords = createSelector(
  [getTrainings, ({ auth }: RootState) => auth.userGender],
  (trainings, gender) =>
    gender === 'male' || gender === 'female'
      ? recordsSchema.flatMap(({ id, recordType }) =>
          getExercisesFromIDs([id]).map(({ title, image }) => ({
            id,
            title,
            image,
            recordType,
            records: getExerciseRecords(trainings, id, recordType),
          })),
        )
      : [],
);
