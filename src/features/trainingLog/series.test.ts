/*
 * Checks the pure helpers of the log with small hand-made records: reading and writing series,
 * totals, the clock, personal records, moving an exercise and count words. No store or service
 * takes part.
 */
import type { TlExercise, TlLiveExercise } from './records';
import { getExerciseRecords } from './stats/exerciseRecords';
import {
  durationStringFromDate,
  emptySeries,
  mapSeriesToString,
  prepareExercises,
  totalsOf,
  withPreviousSeries,
} from './series';
import { templateMoveExercise } from './template/planExercises';
import { translateExercisesNumber, translateNotesAmountLabel } from './words';

/**
 * The fields of the previous training stay empty unless a test sets them.
 */
const typed = (reps: string, value: string, units: 'kg' | 'sec.' | '-' = 'kg') => ({
  ...emptySeries,
  reps,
  value,
  units,
});

/**
 * Each test adds the id, date and exercises that a full training needs.
 */
const blank = { type: 'training' as const, templateID: '', title: 'Nogi', duration: '00:00:00' };

test('typed series are sent as numbers, those without repetitions stay behind', () => {
  // "22,5" is read with its comma as 22.5. The texts "", "0" and "abc" all read as 0 repetitions,
  // so those series drop out, yet the second exercise stays with an empty list. Ids keep their
  // type, 12 or "12".
  const exercises: TlLiveExercise[] = [
    {
      id: 12,
      series: [typed('10', '22,5'), typed('', '40'), typed('0', '40'), typed('8', '', '-')],
    },
    { id: '12', series: [typed('abc', '1')] },
  ];
  expect(prepareExercises(exercises)).toEqual([
    {
      id: 12,
      series: [
        { reps: 10, value: 22.5, units: 'kg' },
        { reps: 8, value: 0, units: '-' },
      ],
    },
    { id: '12', series: [] },
  ]);
  expect(mapSeriesToString([{ reps: 12, value: 0, units: '-' }])).toEqual([typed('12', '', '-')]);
});

test('the previous series stand beside those of the same position, and ask for as many', () => {
  // One typed series against two earlier ones gives max(1, 2) = 2 rows; the second is blank but
  // for its previous values.
  const [exercise] = withPreviousSeries(
    [{ id: 1, series: [typed('5', '60')] }],
    [[typed('8', '50'), typed('6', '55', 'sec.')]],
  );
  expect(exercise!.series).toEqual([
    { ...typed('5', '60'), pReps: '8', pValue: '50', pUnits: 'kg' },
    { ...emptySeries, pReps: '6', pValue: '55', pUnits: 'sec.' },
  ]);
});

test('totals count kilograms only, and whole durations only', () => {
  const series = (reps: number, value: number, units: 'kg' | 'sec.') => ({ reps, value, units });
  const training = (duration: string, exercisesList: TlExercise[]) => ({
    ...blank,
    id: 1,
    date: '2027-01-01',
    duration,
    exercisesList,
  });
  // 10 × 22.5 makes 225, and 0.1 + 0.2 adds 0.3 once rounded to hundredths; the 60 seconds add no
  // weight. "05:30" has two parts instead of three and counts as 0, which leaves 600 seconds.
  expect(
    totalsOf([
      training('00:10:00', [{ id: 1, series: [series(10, 22.5, 'kg'), series(1, 60, 'sec.')] }]),
      training('05:30', [
        { id: 1, series: [series(1, 0.1, 'kg'), series(1, 0.2, 'kg')] },
        { id: 2, series: [] },
      ]),
      { id: 1, type: 'note', date: '2027-01-01', body: 'Lekko' },
    ]),
  ).toEqual({ trainings: 2, notes: 1, duration: 600, weight: 225.3 });
});

// Hours run past 24 without turning into days, and 500 hours are cut to the limit of 359999
// seconds.
test.each([
  [3723, '01:02:03'],
  [25 * 3600, '25:00:00'],
  [500 * 3600, '99:59:59'],
])('a workout begun %d seconds ago lasts %s', (seconds, text) => {
  expect(durationStringFromDate(new Date(Date.now() - seconds * 1000))).toBe(text);
});

test('of equal records the oldest one counts', () => {
  // The list runs from the newest to the oldest, as the selectors give it. The id is a text here
  // and a number in the calls, so the two must compare as texts.
  const trainings = [
    { date: '2027-01-03', series: [{ reps: 3, value: 100, units: 'kg' as const }] },
    { date: '2027-01-01', series: [{ reps: 3, value: 100, units: 'kg' as const }] },
    { date: '2026-12-01', series: [{ reps: 20, value: 30, units: 'sec.' as const }] },
  ].map(({ date, series }, id) => ({
    ...blank,
    id,
    date,
    exercisesList: [{ id: '1941', series }],
  }));
  expect(getExerciseRecords(trainings, 1941, 'inSeriesWeight')).toMatchObject([
    { reps: 1, date: '' },
    { reps: 3, value: 100, date: '2027-01-01' },
    { reps: 5, date: '' },
  ]);
  // Repetitions count whatever the unit, so 20 timed ones beat 3 with 100 kg.
  expect(getExerciseRecords(trainings, 1941, 'maxReps')).toMatchObject([{ date: '2026-12-01' }]);
  expect(getExerciseRecords([], 1941, 'maxReps')).toEqual([{ date: '' }]);
});

// Only the first row is a real move; in the others one position lies outside the list, which must
// come back unchanged.
test.each([
  [1, 2, ['a', 'c', 'b']],
  [2, 3, ['a', 'b', 'c']],
  [3, 2, ['a', 'b', 'c']],
  [-1, 0, ['a', 'b', 'c']],
])('an exercise moved from %d to %d never leaves a gap', (from, to, moved) => {
  expect(templateMoveExercise(['a', 'b', 'c'], from, to)).toEqual(moved);
});

test('count words go by 2, 3 and 4 alone', () => {
  expect([1, 3, 5, 22, 0].map(translateExercisesNumber)).toEqual([
    '1 ćwiczenie',
    '3 ćwiczenia',
    '5 ćwiczeń',
    '22 ćwiczeń',
    '0 ćwiczeń',
  ]);
  expect(translateNotesAmountLabel(4)).toBe('notatki');
});
