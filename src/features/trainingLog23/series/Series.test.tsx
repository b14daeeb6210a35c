/*
 * Renders `Series` against the app's real store and checks the record badges and the text of each
 * kind of set. The store is shared between the tests, so each one first dispatches the entries it
 * relies on.
 */
import { act, screen } from '@testing-library/react-native';
import { store } from '@/core/store/store';
import { renderInApp } from '@/testing/renderInApp';
import type { Tl23Series, Tl23Workout } from '../records';
import { defaultSettings, tl23SetState } from '../store';
import { Series } from './Series';

const SQUAT = 1941;

/**
 * Each table becomes an exercise item of its own, all with the same exercise id, and keeps its
 * array uncopied.
 */
const workout = (id: number, date: string, ...tables: Tl23Series[][]): Tl23Workout => ({
  id,
  date,
  title: 'Nogi',
  type: 'training',
  duration: '00:45:00',
  items: tables.map((series) => ({ type: 'exercise', exerciseId: SQUAT, series })),
});

const set = (reps: number, value: number, more: Partial<Tl23Series> = {}): Tl23Series => ({
  reps,
  value,
  type: 'weight',
  ...more,
});

test('a record shows at the very set that holds it, also when its exercise was done twice', () => {
  // Both tables have their only set at index 0 of workout 2, so just the identity of the array can
  // tell that 120 stands in `second`.
  const first = [set(5, 100)];
  const second = [set(5, 120)];
  store.dispatch(
    tl23SetState({
      trainingLogItems: [
        workout(2, '2027-01-04', first, second),
        workout(1, '2027-01-01', [set(5, 90)]),
      ],
    }),
  );
  const table = (series: Tl23Series[]) => (
    <Series series={series} exerciseId={SQUAT} workoutId={2} />
  );
  const { rerender } = renderInApp(table(first));
  expect(screen.queryByText('ciężar')).toBeNull();
  rerender(table(second));
  expect(screen.getByText('ciężar')).toBeTruthy();
  // What was done in one workout only has no records to beat.
  act(() => {
    store.dispatch(tl23SetState({ trainingLogItems: [workout(2, '2027-01-04', second)] }));
  });
  // The set on screen is still the heaviest; the badge goes because the exercise's history is down
  // to one entry.
  expect(screen.queryByText('ciężar')).toBeNull();
});

test('each kind of set, in the user’s unit', () => {
  store.dispatch(
    tl23SetState({ trainingLogItems: [], settings: { ...defaultSettings, weightUnits: 'lb' } }),
  );
  // Four texts end in "lb": the weights of the three weight sets and one estimate, as 9
  // repetitions are too many and a failed set gets none.
  const series = [
    set(5, 100),
    set(9, 100),
    set(5, 100, { flag: 'failure' }),
    set(1, 45, { type: 'time' }),
    set(12, 0, { type: 'none' }),
  ];
  renderInApp(<Series series={series} exerciseId={SQUAT} workoutId={2} />);
  // Only the first set tells something of the heaviest weight for one repetition.
  expect(screen.getAllByText(/\d lb$/)).toHaveLength(4);
  for (const text of ['248.6 lb', '9 × 220 lb', '1 × 45 sek.', '12 ×']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
});
