/*
 * Pins down the arithmetic behind workout totals, estimated maxima and records, along with the
 * flattening of groups and the rest after a set. Small builders make sets, squats and workouts, so
 * that a test states little beyond the numbers it is about.
 */
import { calculateRm1, getExercisesStats, getWorkoutStats } from './exerciseStats';
import { flattenGroups } from './flattenGroups';
import type { Tl23ExerciseItem, Tl23Series, Tl23Workout } from './records';
import { getBreakDurationByReps } from './seriesTables';

const set = (reps: number, value: number | null, more: Partial<Tl23Series> = {}): Tl23Series => ({
  reps,
  value,
  type: 'weight',
  ...more,
});
const squat = (...series: Tl23Series[]): Tl23ExerciseItem => ({
  type: 'exercise',
  exerciseId: 1941,
  series,
});
const workout = (id: number, date: string, ...items: Tl23Workout['items']): Tl23Workout => ({
  id,
  date,
  items,
  type: 'training',
  title: '',
  duration: '00:30:00',
});

test('warm-ups and failures count for no totals', () => {
  const sets = [
    set(10, 20, { flag: 'warmUp' }),
    set(8, 60),
    set(6, 60, { flag: 'failure' }),
    set(8, 60),
  ];
  // Only the two sets of 8 count: 8 + 8 = 16 repetitions and 16 x 60 = 960 kilograms.
  expect(getWorkoutStats({ items: [squat(...sets)] })).toEqual({
    totalReps: 16,
    totalWeight: 960,
    total: 1,
    totalDone: 1,
  });
  const group = { type: 'circuit' as const, items: [squat(set(1, 45, { type: 'time' }))] };
  // The timed set adds its one repetition but no weight; the squat without sets raises the total
  // but not the done count.
  expect(getWorkoutStats({ items: [group, squat()] })).toEqual({
    totalReps: 1,
    totalWeight: 0,
    total: 2,
    totalDone: 1,
  });
});

// The estimate is 36 / (37 - reps) x 100, rounded: 5 gives 112.5 and so 113, 1 gives exactly 100,
// 8 gives 124.1 and so 124.
test.each([
  [5, 113],
  [1, 100],
  [8, 124],
])('%d repetitions with 100 kg estimate a maximum of %d kg', (reps, maximum) => {
  expect(calculateRm1(reps, 100)).toBe(maximum);
});

test('a record stays with the set that reached it first', () => {
  const newestFirst = [
    workout(3, '2027-01-05', squat(set(10, 100))),
    workout(2, '2027-01-04', squat(set(5, 90)), squat(set(5, 100))),
    workout(1, '2027-01-01', squat(set(3, 100, { flag: 'failure' }), set(12, 40))),
  ];
  const stats = getExercisesStats(newestFirst)[1941]!;
  expect(stats).toMatchObject({ total: 4, done: 4 });
  expect(stats.history.map(({ workoutId }) => workoutId)).toEqual([1, 2, 2, 3]);
  // The two squats of workout 2 are separate occurrences, so the second is entry 2 of the history.
  // Its 100 kg keep the record although workout 3 lifts as much later, and the failed 100 kg of
  // workout 1 don't count.
  const secondOfDay = { workoutId: 2, historyIndex: 2, seriesIndex: 0 };
  expect(stats.maxWeight).toMatchObject({ value: 100, ...secondOfDay });
  expect(stats.maxRm1).toMatchObject({ value: 113, ...secondOfDay });
  expect(stats.maxVolume).toMatchObject({ value: 1000, workoutId: 3 });
  expect(stats.maxReps).toMatchObject({ value: 12, workoutId: 1, seriesIndex: 1 });
  expect(stats.maxDuration).toBeUndefined();
});

test('groups are sent as their members, marked with type and place', () => {
  const circuit = { type: 'circuit' as const, items: [squat(), squat()] };
  expect(flattenGroups([squat(), circuit]).map(({ group }) => group)).toEqual([
    undefined,
    'circuit:1',
    'circuit:1',
  ]);
});

test('the rest after a set goes by its repetitions', () => {
  const seconds = [1, 4, 6, 8, 12, 13, NaN].map((reps) => getBreakDurationByReps(reps).seconds);
  expect(seconds).toEqual([120, 180, 150, 120, 90, 60, 60]);
});
