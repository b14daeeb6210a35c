/*
 * These tests put workouts into the real store, open the exercise screen through navigation and
 * read what is drawn. They cover the sections and share buttons for exercises inside and outside
 * the atlas, the way from a failed load to the text for an empty log, and the place of a workout
 * without a date. The store is shared, so each test first sets the log it needs.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { push } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import { answer, loseConnection } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import type { Tl23Series } from '../records';
import { tl23AllItemsByDateIds } from '../selectors';
import { tl23SetState } from '../store';
import ExercisePreviewScreen from './ExercisePreviewScreen';

const [SQUAT, UNKNOWN] = [1941, 999999];
const set = (reps: number, value: number): Tl23Series => ({ reps, value, type: 'weight' });

/**
 * Both exercises get the same sets, so one log serves either row of the table below.
 */
const workout = (id: number, date: string, series: Tl23Series[]) => ({
  id,
  date,
  title: 'Nogi',
  type: 'training' as const,
  duration: '00:45:00',
  items: [SQUAT, UNKNOWN].map((exerciseId) => ({ type: 'exercise' as const, exerciseId, series })),
});

test.each([
  { id: SQUAT, cards: 2 }, // the last time it was planned, and not done
  { id: UNKNOWN, cards: 0 }, // the atlas has no name for the card
])('each record of exercise $id leads to its workout; $cards can be shared', async (exercise) => {
  // Workout 2 is the later one but has no sets, so it is the last training and sets no record.
  // Workout 1 holds both records, 90 as the weight and 10 as the repetitions, hence its date
  // appears twice.
  const trainingLogItems = [
    workout(2, '2027-01-04', []),
    workout(1, '2027-01-01', [set(10, 80), set(9, 90)]),
  ];
  store.dispatch(tl23SetState({ status: 'loaded', trainingLogItems }));
  openScreens({ Main: null, TrainingLog23ExercisePreview: ExercisePreviewScreen });
  act(() => push('TrainingLog23ExercisePreview', { id: exercise.id }));
  await settle();
  const titles = screen.getAllByRole('header').map(({ props }) => props.children);
  expect(titles).toEqual(['Ostatni trening', 'Najwyższe obciążenie', 'Najwięcej powtórzeń']);
  expect(screen.getAllByText(/2027$/).map(({ props }) => props.children)).toEqual([
    'poniedziałek, 04 stycznia 2027',
    'piątek, 01 stycznia 2027',
    'piątek, 01 stycznia 2027',
  ]);
  expect(screen.getAllByRole('button', { name: 'Zobacz trening' })).toHaveLength(3);
  expect(screen.queryAllByRole('button', { name: 'Udostępnij' })).toHaveLength(exercise.cards);
});

test('an exercise that was never done says what will stand there, once the log has loaded', async () => {
  // The empty status makes the screen load the log itself. That load has to fail first, since the
  // retry button is what the test presses once an answer is ready.
  store.dispatch(tl23SetState({ status: '', trainingLogItems: [] }));
  loseConnection('training/diary/v2/data');
  openScreens({ Main: null, TrainingLog23ExercisePreview: ExercisePreviewScreen });
  act(() => push('TrainingLog23ExercisePreview', { id: SQUAT }));
  await settle();
  answer('training/diary/v2/data', { items: [] });
  fireEvent.press(screen.getByRole('button', { name: 'Spróbuj ponownie' }));
  await settle();
  expect(screen.getByText(/^Tu pojawi się/)).toBeVisible();
});

test('a workout without a readable date counts, and stands before all others', async () => {
  // Workout 3 has the heaviest set, 200, so a record leads to it and shows "Błędna data". Workout
  // 4 must still be the last training: an undated workout may not pass for the latest.
  const trainingLogItems = [
    workout(2, '2027-01-04', [set(5, 60)]),
    workout(3, '', [set(5, 200)]),
    workout(1, '2027-01-01', [set(10, 80)]),
    workout(4, '2027-01-06', [set(5, 60)]),
  ];
  store.dispatch(tl23SetState({ status: 'loaded', trainingLogItems }));
  openScreens({ Main: null, TrainingLog23ExercisePreview: ExercisePreviewScreen });
  act(() => push('TrainingLog23ExercisePreview', { id: SQUAT }));
  await settle();
  const dates = screen.getAllByText(/2027$|^Błędna/).map(({ props }) => props.children);
  expect(dates.slice(0, 2)).toEqual(['środa, 06 stycznia 2027', 'Błędna data']);
  // The log's own list runs from the newest day to the oldest, with the undated workout at the
  // end.
  expect(tl23AllItemsByDateIds(store.getState()).map(({ data }) => data)).toEqual([
    [4],
    [2],
    [1],
    [3],
  ]);
});
