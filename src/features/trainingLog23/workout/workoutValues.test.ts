/*
 * Follows a workout from the stored records into the form and on to what is sent. stateWith puts
 * records through wholeDiary into a real root state, the loaders make form values of it, and
 * prepareToSaveWorkout turns such values into what goes out. The later tests need no state: they
 * give the helpers for choosing, typing and stepping a single set plain values.
 */
import { rootReducer, type RootState } from '@/core/store/rootReducer';
import type { Tl23DiaryData, Tl23LiveSeries, Tl23Series } from '../records';
import { wholeDiary, wholeUnfinished } from '../wholeLog';
import { loadCurrentWorkout, loadFromTemplate, loadFromWorkouts } from './loadWorkout';
import { prepareToSaveWorkout } from './prepareToSaveWorkout';
import { readDraft, stepText, toDraft } from './series/seriesDraft';
import { findSeriesTarget } from './series/seriesTarget';
import { exerciseAt, type WorkoutValues } from './workoutForm';

const set = (fields: Partial<Tl23Series> = {}): Tl23Series => ({
  reps: 8,
  value: 60,
  type: 'weight',
  ...fields,
});

/** With plans and workouts as the service sends them. */
function stateWith({ templates, items, ...log }: Record<string, unknown>): RootState {
  const empty = rootReducer(undefined, { type: '', data: undefined });
  // Only templates and items are made whole here; anything else goes into the slice as given, so a
  // test must prepare currentWorkout itself.
  const sent = wholeDiary({ templates, items } as Partial<Tl23DiaryData>);
  const records = { trainingLogTemplates: sent.templates, trainingLogItems: sent.items };
  return { ...empty, trainingLog23: { ...empty.trainingLog23, ...records, ...log } } as RootState;
}

const workout = (id: number, date: string, series: unknown, clientNote?: string) => ({
  id,
  type: 'training',
  title: 'Nogi',
  date,
  duration: '00:45:00',
  items: [{ type: 'circuit', items: [{ type: 'exercise', exerciseId: 7, series, clientNote }] }],
});

// Workout 12 is the newest but has no sets, so it gives the note 'Bloker' while the three sets
// come from 11; the set of 10 is passed over.
test('a template begins with the sets of the newest workout that has some, and the newest note', () => {
  const state = stateWith({
    templates: [
      {
        id: 3,
        title: 'Nogi',
        warmUp: { items: [] },
        items: [
          { type: 'exercise', exerciseId: 7, series: [set()] },
          { type: 'exercise', exerciseId: 8, series: [set()], clientNote: 'Z planu' },
        ],
      },
    ],
    items: [
      workout(12, '2027-01-03', [], 'Bloker'),
      workout(11, '2027-01-02', [
        set({ value: '40' as never, flag: 'warmUp' }),
        set({ flag: 'failure' }),
        set({ type: 'none', value: 5 }),
      ]),
      workout(10, '2027-01-01', [set({ reps: 1 })]),
    ],
  });
  const values = loadFromTemplate(state, '3')!; // ids come as texts, too
  expect(values).toMatchObject({ templateId: 3, warmUp: null, warmUpDone: null, date: null });
  const [known, unknown] = values.items;
  // The sets of 11 replace the single planned one, and their numbers move to the history fields.
  // The text '40' becomes the number 40, 'warmUp' stays but 'failure' is dropped, and a set of
  // type 'none' has no value to remember, so its 5 becomes null.
  expect(known).toMatchObject({
    clientNote: 'Bloker',
    series: [
      { reps: null, value: null, flag: 'warmUp', historyReps: 8, historyValue: 40 },
      { flag: null, historyValue: 60 },
      { type: 'none', historyType: 'none', historyValue: null },
    ],
  });
  // No workout holds exercise 8, so the template's own note and numbers stay.
  expect(unknown).toMatchObject({ clientNote: 'Z planu', series: [{ reps: 8, value: 60 }] });
  expect(loadFromTemplate(state, 4)).toBeNull();
});

test('a saved workout is sent as it came', () => {
  const state = stateWith({ items: [workout(10, '2027-01-01', [set()], 'Lekko')] });
  const sent = prepareToSaveWorkout(loadFromWorkouts(state, '10')!);
  expect(sent).toMatchObject({
    id: 10,
    date: '2027-01-01',
    duration: '00:45:00',
    cardioDone: null,
  });
  // The circuit is flattened, and group keeps the tie to it. A set without a flag is sent with
  // null, and an extra field such as an id would fail here.
  expect(sent.items).toEqual([
    expect.objectContaining({
      exerciseId: 7,
      group: 'circuit:0',
      clientNote: 'Lekko',
      series: [set({ flag: null })],
    }),
  ]);
});

// Half past midnight in a zone one hour ahead of UTC is written as 2027-01-03T23:30, so the day
// must be read in local time, not cut from the text. A text that is no date gives null.
test.each([
  ['2027-01-04', '2027-01-04'],
  [new Date(2027, 0, 4, 0, 30).toISOString(), '2027-01-04'], // by an earlier version
  ['kiedyś', null],
])('an unfinished workout that was kept with the day "%s" is of %s', (date, day) => {
  const start = '2027-01-04T10:00:00.000Z';
  const currentWorkout = wholeUnfinished({ items: [], dateTimeStart: start, date });
  expect(loadCurrentWorkout(stateWith({ currentWorkout }))).toMatchObject({
    dateTimeStart: new Date(start),
    date: day,
  });
});

// Sets c and d lack reps or a value and are left out, while e stays, since 0 is a value. The 20 of
// a is sent as null because its type is 'none'; b has no type and goes as 'weight'.
test('only sets that were done are sent', () => {
  const series = [
    { id: 'a', reps: 8, value: 20, type: 'none' },
    { id: 'b', reps: 12, value: 40, historyReps: 3 },
    { id: 'c', reps: null, value: 50, type: 'weight' },
    { id: 'd', reps: 10, value: null, type: 'weight' },
    { id: 'e', reps: 1, value: 0, type: 'time', flag: 'failure' },
  ];
  const values = {
    title: null,
    date: '2024-03-05',
    dateTimeStart: null,
    duration: '45:00',
    warmUpDone: false,
    cardioDone: '',
    items: [{ type: 'other' }, { type: 'exercise', exerciseId: 1, series }],
  } as unknown as WorkoutValues;
  const sent = prepareToSaveWorkout(values);
  expect(sent).toMatchObject({
    id: null,
    title: 'Brak tytułu',
    date: '2024-03-05',
    duration: '00:00:00',
    warmUpDone: false,
    cardioDone: '',
  });
  expect(sent.items).toHaveLength(1);
  expect(sent.items[0]).toMatchObject({ exerciseId: 1 });
  expect((sent.items[0] as { series: unknown }).series).toEqual([
    { reps: 8, value: null, type: 'none', flag: null },
    { reps: 12, value: 40, type: 'weight', flag: null, historyReps: 3 },
    { reps: 1, value: 0, type: 'time', flag: 'failure' },
  ]);
  expect(exerciseAt(values, 'items[1]').series).toBe(series); // the form keeps its own
});

test('the form suggests the next planned set, then one more like the last', () => {
  const planned = (id: string): Tl23LiveSeries => ({
    id,
    reps: null,
    value: null,
    type: 'weight',
    historyReps: 6,
    historyValue: 70,
    historyType: 'weight',
  });
  const done: Tl23LiveSeries = { ...planned('a'), reps: 8, value: 80 };
  // Nothing is done yet, so the first planned set is filled, with its own history suggested.
  expect(findSeriesTarget([planned('a'), planned('b')], null)).toEqual({
    mode: 'fill',
    index: 0,
    suggested: { reps: 6, value: 70, type: 'weight' },
  });
  // The value follows the set just done, 80 and not the planned 70, while the reps stay at the
  // planned 6.
  expect(findSeriesTarget([done, planned('b')], null)).toMatchObject({
    index: 1,
    suggested: { reps: 6, value: 80 },
  });
  expect(findSeriesTarget([done, planned('b')], 'a')).toMatchObject({ mode: 'edit', index: 0 });
  // An id that no set has counts as no choice. With no planned set left, index 1 lies just past
  // the end and the suggestion copies the last set.
  expect(findSeriesTarget([done], 'gone')).toEqual({
    mode: 'add',
    index: 1,
    suggested: { reps: 8, value: 80, type: 'weight' },
  });
  expect(findSeriesTarget([], null).suggested).toEqual({ reps: null, value: null, type: 'weight' });
});

test('pounds are kept as kilograms, untouched ones to the last digit', () => {
  const stored = { reps: 8, value: 61.2345, type: 'weight' } as const;
  const draft = toDraft(stored, 'lb');
  expect(draft.value).toBe('134.72');
  // The stored 61.2345 times 2.2 is 134.7159, shown as 134.72. Turned back, that would give about
  // 61.236, so an untouched text must yield the stored number.
  expect(readDraft({ ...draft, reps: '9' }, stored, 'lb').series).toEqual({ ...stored, reps: 9 });
  expect(readDraft({ ...draft, value: '110' }, stored, 'lb').series?.value).toBeCloseTo(50);
});

// A comma works as the decimal sign, but two of them are an error. Type 'none' ignores its value
// text, even 'x'. Faults in both fields are told together, and then there is no series.
test.each([
  [{ reps: '8', value: '12,5', type: 'weight' }, { reps: 8, value: 12.5, type: 'weight' }, {}],
  [{ reps: '8', value: 'x', type: 'none' }, { reps: 8, value: null, type: 'none' }, {}],
  [{ reps: '1', value: '45', type: 'time' }, { reps: 1, value: 45, type: 'time' }, {}],
  [
    { reps: '1', value: '30,5', type: 'time' },
    undefined,
    { value: 'Liczba sekund musi być całkowita' },
  ],
  [
    { reps: '8,5', value: '1,2,5', type: 'weight' },
    undefined,
    { reps: 'Liczba powótrzeń musi być całkowita', value: 'Błędnie wypełnione pole.' },
  ],
  [
    { reps: '0', value: '', type: 'weight' },
    undefined,
    { reps: 'Wymagane minimum 1 powtórzenie', value: 'To Pole jest wymagane.' },
  ],
  [
    { reps: '', value: '-1', type: 'weight' },
    undefined,
    { reps: 'Liczba powtórzeń wymagana', value: 'Wartość musi być większa lub równa 0' },
  ],
] as const)('entered %j', (draft, series, errors) => {
  const read = readDraft(draft, { reps: null, value: null, type: 'weight' }, 'kg');
  expect(read.series).toEqual(series);
  expect(read.errors ?? {}).toEqual(errors);
});

test.each([
  ['82,5', 'up', 1, '83.5'],
  ['20', 'up', 0.25, '20.25'],
  ['20.1', 'down', 1, '19.1'],
  ['0.5', 'down', 1, '0'],
  ['', 'down', 1, '1'],
  ['9999.75', 'up', 0.25, '10000'],
  ['9999999', 'up', 1, undefined],
] as const)('%s goes %s by %d to %s', (text, direction, step, stepped) => {
  expect(stepText(text, direction, step, 6)).toBe(stepped);
});
