/*
 * Feeds the log answers that are incomplete, hold texts for figures or come late, and checks what
 * the store and its selectors make of them. An answer is set before the action that asks for it is
 * dispatched. The cases share one store, so each first loads or sets the entries it starts from.
 */
import { store } from '@/core/store/store';
import { answer, holdAnswers } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { tl23SaveNote } from './actions/templatesAndNotes';
import { tl23GetAll } from './actions/tl23GetAll';
import { tl23RemoveWorkout, tl23SaveWorkout } from './actions/workouts';
import type { Tl23Workout } from './records';
import { tl23ExercisesObjs, tl23ItemsObjs } from './selectors';
import { tl23SetState } from './store';

const DATA = 'training/diary/v2/data';
const SAVE = 'training/diary/v2/save';
const SQUAT = 1941;

/**
 * The cast lets through items of a shape the type forbids, and more comes last so that it can
 * replace the id.
 */
const workout = (items: unknown, more: object = {}) =>
  ({ id: 5, type: 'training', title: 'Nogi', date: '2027-01-04', items, ...more }) as Tl23Workout;
const squat = (...series: object[]) => [{ type: 'exercise', exerciseId: SQUAT, series }];

const log = () => store.getState().trainingLog23;
const ids = () => log().trainingLogItems.map(({ id }) => id);

// Each row holds what is sent and the ids that should be left. Entries of an unknown kind or
// without an id drop out, while a damaged workout stays, its lists made whole.
test.each([
  ['no lists at all', { templates: null, items: {} }, []],
  ['an entry of an unknown kind', { items: [{ id: 7, type: 'x' }, workout([])] }, [5]],
  ['an entry that can’t be opened', { items: [{ type: 'note' }, workout([])] }, [5]],
  ['a workout without anything', { items: [{ id: 5, type: 'training' }] }, [5]],
  ['no list of exercises', { items: [workout(null)] }, [5]],
  ['no list of sets', { items: [workout([{ exerciseId: SQUAT, series: {} }])] }, [5]],
  ['a group without members', { items: [workout([{ type: 'circuit', items: '' }])] }, [5]],
  ['a group without a name', { items: [workout([{ items: [null, ...squat()] }])] }, [5]],
  ['a note without a text', { items: [{ id: 6, type: 'note', date: null }] }, [6]],
])('%s', async (_, sent, known) => {
  answer(DATA, sent);
  await store.dispatch(tl23GetAll(true));
  expect(ids()).toEqual(known);
  expect(Object.keys(tl23ItemsObjs(store.getState()))).toEqual(known.map(String));
  // Two rows mention the squat and expect it to be known, though neither gives it a set.
  expect(Object.keys(tl23ExercisesObjs(store.getState()))).toEqual(
    JSON.stringify(sent).includes(String(SQUAT)) ? [String(SQUAT)] : [],
  );
});

test('figures sent as texts count as figures', async () => {
  // The second set has no type and counts as weight; the third has no reps and counts as one, so 9
  // + 17 + 1 = 27. The weight is 9 × 60 + 17 × 7.5 = 667.5, the comma read as a decimal point and
  // the timed set left out.
  const sets = [
    { reps: '9', value: '60', type: 'weight' },
    { reps: '17', value: '7,5' },
    { value: '45', type: 'time' },
  ];
  answer(DATA, { items: [workout([{ exerciseId: String(SQUAT), series: sets }])] });
  await store.dispatch(tl23GetAll(true));
  expect(tl23ItemsObjs(store.getState())[5]).toMatchObject({
    duration: '00:00:00',
    items: [{ exerciseId: SQUAT }],
    stats: { totalReps: 27, totalWeight: 667.5 },
  });
  expect(tl23ExercisesObjs(store.getState())[SQUAT]).toMatchObject({
    maxReps: { value: 17 },
    maxWeight: { value: 60 },
    maxDuration: { value: 45 },
  });
});

test('a change answered without its content hasn’t emptied it: the log is read anew', async () => {
  const saved = workout(squat({ reps: 9, value: 60, type: 'weight' }));
  const note = { id: 6, type: 'note', date: '2027-01-04', body: 'Lekko' } as const;
  store.dispatch(tl23SetState({ status: 'loaded', trainingLogItems: [saved, note] }));
  // With items null the answer has no content to store, so the workout stays as it was and the
  // status falls back from loaded.
  answer(SAVE, { training: { ...saved, items: null } });
  await store.dispatch(tl23SaveWorkout(saved));
  expect(log()).toMatchObject({ status: '', trainingLogItems: [saved, note] });

  // Loaded again, or the check after the note would pass on the status that the workout left.
  store.dispatch(tl23SetState({ status: 'loaded' }));
  answer('training/diary/v2/note', { note: { id: 6 } });
  await store.dispatch(tl23SaveNote(note));
  expect(log()).toMatchObject({ status: '', trainingLogItems: [saved, note] });
});

test('a new workout that is removed before its save is answered stays removed', async () => {
  store.dispatch(tl23SetState({ status: 'loaded', trainingLogItems: [] }));
  // Its list is empty but present, so the late answer counts as complete and could bring the
  // workout back.
  const made = workout([], { id: 8 });
  answer(SAVE, { training: made });
  const release = holdAnswers(SAVE);
  const save = store.dispatch(tl23SaveWorkout({ ...made, id: null }, { key: 'a' }));
  await settle();
  // Reading the log meanwhile brings in workout 8, so there is something to remove while the save
  // still waits.
  answer(DATA, { items: [made] });
  await store.dispatch(tl23GetAll(true));
  answer('training/diary/v2/entry/8', { deletedId: 8 });
  await store.dispatch(tl23RemoveWorkout(8));
  release();
  await save;
  expect(ids()).toEqual([]);
});
