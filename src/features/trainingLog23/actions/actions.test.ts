/*
 * Runs the actions of the training log against the real store and key-value storage, while the
 * service's answers are set for each path by the testing helpers. Each test starts from a fresh
 * sign-in and then compares up to three places: the store, the text on the device and the requests
 * that went out. Many cases are about timing, so answers are held back, connections lost or timers
 * faked to bring two changes into a certain order. An answer has to be set before the action that
 * asks for it is dispatched.
 */
import { setAuthState } from '@/features/account/store';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { loadFromStorageTraining } from '../deviceStorage';
import type { Tl23Workout } from '../records';
import {
  tl23RemoveNote,
  tl23RemoveTemplate,
  tl23SaveNote,
  tl23SaveTemplate,
} from './templatesAndNotes';
import { tl23GetAll } from './tl23GetAll';
import { tl23UpdateSettings } from './tl23UpdateSettings';
import {
  tl23GiveUp,
  tl23RemoveWorkout,
  tl23RestoreWorkouts,
  tl23SaveCurrentWorkout,
  tl23SaveWorkout,
  tl23SentAs,
} from './workouts';
import { signedOut } from '@/core/store/rootReducer';

const DATA = 'training/diary/v2/data';
const SAVE = 'training/diary/v2/save';
const KEY = '@currentWorkout23';
const log = () => store.getState().trainingLog23;
/**
 * Reads the raw text past the store, so a test can tell a copy cleared on the device from one
 * cleared only in memory.
 */
const stored = () => keyValueStore.getText(KEY);

/**
 * With null it is a workout that the service has yet to number; with a number it is a correction
 * of that entry.
 */
const workout = (id: number | null, title = 'Nogi'): Tl23Workout => ({
  id,
  title,
  type: 'training',
  date: '2027-01-04',
  duration: '00:45:00',
  items: [],
});

beforeEach(async () => {
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ userEmail: 'marek@example.com' }));
  answer(DATA, { templates: null, items: [workout(5)], syncId: 'a' });
});

test('settings kept on the device overlay those of the app, an unreadable text counts as none', async () => {
  // The closing brace is missing. The text does say "lb", yet 'kg' is expected below: nothing is
  // picked out of a text that can't be parsed.
  await keyValueStore.setText('@trainingLog23Settings', '{"weightUnits":"lb"');
  await store.dispatch(tl23GetAll());
  expect(log()).toMatchObject({ status: 'loaded', settings: { weightUnits: 'kg' } });

  // Started together on purpose: if each wrote back the settings it had read at its start, the
  // later write would lose the other's change. Both values have to be in the final check.
  await Promise.all([
    store.dispatch(tl23UpdateSettings({ weightStep: 0.5 })),
    store.dispatch(tl23UpdateSettings({ weightUnits: 'lb' })),
  ]);
  store.dispatch(signedOut());
  // Changed before the log has loaded: the stored ones are not overwritten by defaults.
  await store.dispatch(tl23UpdateSettings({ autoBreak: true }));
  expect(log().settings).toEqual({
    weightUnits: 'lb',
    weightStep: 0.5,
    autoBreak: true,
    stopwatchNotifications: true,
  });
});

test('a workout saved during a load is in the log afterwards', async () => {
  const release = holdAnswers(DATA);
  const load = store.dispatch(tl23GetAll());
  // Lets the load get as far as its held request, so that the save really falls inside it.
  await settle();
  answer(SAVE, { training: workout(6) });
  await store.dispatch(tl23SaveWorkout(workout(null)));
  answer(DATA, { items: [workout(6), workout(5)] });
  release();
  await load;
  // Workout 6 comes both from the save and from the loaded list, and may appear only once.
  expect(log().trainingLogItems.map(({ id }) => id)).toEqual([6, 5]);
});

describe('the unfinished workout', () => {
  const unfinished = { key: 'a', title: 'Dzisiejszy', items: [] };

  test('survives the correction of an older one, and ends with its own', async () => {
    await store.dispatch(tl23SaveCurrentWorkout(unfinished));
    answer(SAVE, { training: workout(5) });
    // No key is given and the draft has no id, so nothing ties this correction to the unfinished
    // workout.
    await store.dispatch(tl23SaveWorkout(workout(5)));
    expect(log().currentWorkout).toMatchObject(unfinished);
    expect(await stored()).toContain('Dzisiejszy');

    answer(SAVE, {}); // accepted, but no workout in the answer: the log has to be read for it
    await store.dispatch(tl23SaveWorkout(workout(null), { key: 'a' }));
    expect(log()).toMatchObject({ currentWorkout: null, status: '' });
    expect(await stored()).toBeFalsy();

    await store.dispatch(tl23SaveCurrentWorkout(unfinished));
    answer('training/diary/v2/entry/9', { deletedId: 9 });
    await store.dispatch(tl23RemoveWorkout(9)); // an old one
    expect(log().currentWorkout).toMatchObject(unfinished);

    answer(SAVE, {});
    // The draft carries the id as the text '5' and the saved workout as the number 5. They have to
    // match as the same record, since no key is passed here.
    await store.dispatch(tl23SaveCurrentWorkout({ ...unfinished, id: '5' }));
    await store.dispatch(tl23SaveWorkout(workout(5)));
    expect(log().currentWorkout).toBeNull();
  });

  test('waits while another one takes its place, and comes back after that', async () => {
    const items = [{ type: 'exercise' as const, exerciseId: 1941, series: [{ reps: 8 } as never] }];
    await store.dispatch(tl23SaveCurrentWorkout({ key: 'b', title: 'Wczorajszy', items }));
    // This one has no exercises. It is saved after 'b' but must not wait in line, so that 'b' is
    // the next to come back once 'a' is done.
    await store.dispatch(tl23SaveCurrentWorkout({ key: 'c', title: 'Pusty', items: [] }));
    await store.dispatch(tl23SaveCurrentWorkout(unfinished));
    await settle();
    // Signing out and in again forces the restore to work from the device instead of from what the
    // store still held.
    store.dispatch(signedOut());
    store.dispatch(setAuthState({ userEmail: 'marek@example.com' }));
    await store.dispatch(tl23RestoreWorkouts());
    expect(log().currentWorkout).toMatchObject(unfinished);

    answer(SAVE, { training: workout(7) });
    await store.dispatch(tl23SaveWorkout(workout(null), { key: 'a' }));
    expect(log().currentWorkout).toMatchObject({ key: 'b', title: 'Wczorajszy' });
    await store.dispatch(tl23GiveUp(log().currentWorkout!));
    // The empty `corrections` and the null together show that 'c' was not kept anywhere.
    expect(log()).toMatchObject({ currentWorkout: null, corrections: [] });
  });

  test('is never taken for another one of that day', async () => {
    const squats = (reps: number) => [
      { type: 'exercise' as const, exerciseId: 1941, series: [{ reps, value: 60 } as never] },
    ];
    await store.dispatch(tl23GetAll());
    // Workout 6 shares the date, title and duration with the one sent below and differs only in
    // its series, 8 reps against 12. Those shared fields must not be enough to take it for the
    // lost try.
    answer(DATA, { items: [{ ...workout(6), items: squats(8) }, workout(5)] }); // its answer got lost
    answer(SAVE, { training: workout(7) });
    const evening = { ...workout(null), items: squats(12) };
    const lost = store.dispatch(tl23SentAs(evening));
    await store.dispatch(tl23SaveWorkout(evening, { key: 'evening', sent: [lost, lost] }));
    // The null id means that it was sent as a new workout and did not overwrite number 6.
    expect(requestsTo(SAVE)[0]!.data).toMatchObject({ id: null });

    // Corrected after its first try, which the service has in its own spelling.
    const longer = { ...evening, items: squats(13) };
    // Both versions are passed as tries, 12 reps and then 13. The log below holds the first one as
    // number 8, so the second has to go out as a correction of 8 instead of making another entry.
    const sent = [evening, longer].map((each) => store.dispatch(tl23SentAs(each)));
    answer(DATA, { items: [{ ...evening, id: 8, title: 'NOGI', duration: '0:45' }] });
    await store.dispatch(tl23SaveWorkout(longer, { key: 'longer', sent }));
    expect(requestsTo(SAVE).at(-1)!.data).toMatchObject({ id: 8 });
  });

  test('ends on a full phone too: its copy goes as soon as it can', async () => {
    await store.dispatch(tl23SaveCurrentWorkout(unfinished));
    await settle();
    answer(SAVE, { training: workout(7) });
    // From here every write to the device fails, while the service still answers. Saving must
    // succeed all the same.
    const write = jest.spyOn(keyValueStore, 'setText').mockRejectedValue(undefined);
    jest.useFakeTimers();
    await store.dispatch(tl23SaveWorkout(workout(null), { key: 'a' }));
    // The old copy survives these five seconds because no write can get through. Once the mock is
    // gone, ten more seconds have to be enough for a repeated attempt to clear it.
    await jest.advanceTimersByTimeAsync(5_000);
    write.mockRestore();
    expect(log().trainingLogItems).toHaveLength(1);
    expect(await stored()).toContain('Dzisiejszy');
    await jest.advanceTimersByTimeAsync(10_000);
    jest.useRealTimers();
    expect(await stored()).toBeFalsy();
  });

  test('of the app before this one waits as well, and is weighed in its owner’s unit', async () => {
    await keyValueStore.setText('@trainingLog23Settings', '{"weightUnits":"lb"}');
    const items = [{ type: 'exercise', exerciseId: 1941, series: [{ reps: 8, value: 60 }] }];
    // Written straight to storage with neither a key nor an owner, which the restore has to cope
    // with.
    await keyValueStore.setText(KEY, JSON.stringify({ title: 'Wczorajszy', items }));
    await store.dispatch(tl23RestoreWorkouts());
    // The log was never loaded in this test, so the unit has to come in with the restore itself.
    expect(log()).toMatchObject({
      currentWorkout: { title: 'Wczorajszy' },
      settings: { weightUnits: 'lb' },
    });
    await store.dispatch(tl23SaveCurrentWorkout(unfinished));
    await store.dispatch(tl23GiveUp(log().currentWorkout!));
    // The older workout had to step aside without a key to be known by, and still returns when the
    // newer one is given up.
    expect(log().currentWorkout).toMatchObject({ title: 'Wczorajszy' });
  });

  // The first three texts give nothing to restore: one is cut off, one is a list and one has no
  // items. In the last, four items shrink to two: null and {} go, the series "4" becomes an empty
  // list, and the null beside the 8 reps is dropped.
  test.each([
    ['{"title":"Nogi","items":[{"ty', null],
    ['[{}]', null],
    ['{"title":"Nogi"}', null],
    [
      '{"title":{},"warmUp":5,"items":[null,{},{"type":"exercise","series":"4"},{"type":"exercise","exerciseId":7,"series":[{"reps":8,"value":40},null]}]}',
      {
        title: undefined, // so it reads "Brak tytułu", as one that never had a title
        items: [
          { type: 'exercise', series: [] },
          { exerciseId: 7, series: [{ reps: 8, value: 40 }] },
        ],
      },
    ],
  ])('kept as %s loses only what is broken', async (text, expected) => {
    await keyValueStore.setText(KEY, text);
    await store.dispatch(tl23RestoreWorkouts());
    // `toMatchObject` can't take null as its expected value, hence the two branches.
    if (expected) expect(log().currentWorkout).toMatchObject(expected);
    else expect(log().currentWorkout).toBeNull();
  });

  test('is offered to its owner only, also after somebody else has trained', async () => {
    await store.dispatch(tl23SaveCurrentWorkout(unfinished));
    // The account changes without a sign-out in between, so the copy on the device is still
    // Marek's and has to be withheld from Ania.
    store.dispatch(setAuthState({ userEmail: 'ania@example.com' }));
    expect(await loadFromStorageTraining('ania@example.com')).toBeNull();
    await store.dispatch(tl23SaveCurrentWorkout({ title: 'Ani', items: [] }));
    // Saving Ania's workout must not overwrite Marek's: each address gets its own back.
    expect(await loadFromStorageTraining('marek@example.com')).toMatchObject(unfinished);
    expect(await loadFromStorageTraining('ania@example.com')).toMatchObject({ title: 'Ani' });

    // A text that names no owner is offered to whoever asks.
    await keyValueStore.setText(KEY, '{"title":"Bez właściciela","items":[]}');
    expect(await loadFromStorageTraining('ktos@example.com')).toMatchObject({
      title: 'Bez właściciela',
    });
  });
});

test('what is edited keeps its place, by its id as a text; without one nothing is removed', async () => {
  const plan = (id: number, title: string) => ({ id, title, type: 'custom' as const, items: [] });
  const plans = [plan(3, 'A'), plan(2, 'B'), plan(1, 'C')];
  answer(DATA, { templates: plans, items: [workout(6), workout(5), workout(4)] });
  await store.dispatch(tl23GetAll());
  const note = { id: '5', type: 'note', date: '2027-01-04', body: 'Lekko' } as const;
  answer('training/diary/v2/note', { note });
  await store.dispatch(tl23SaveNote(note));
  // The note's '5' takes the place of the entry with the number 5, in the middle. Had the ids been
  // compared strictly, it would have been added as a fourth entry.
  expect(log().trainingLogItems.map(({ id }) => id)).toEqual([6, '5', 4]);
  answer('training/diary/v2/template', { template: plan(2, 'D') });
  await store.dispatch(tl23SaveTemplate(plan(2, 'D')));
  expect(log().trainingLogTemplates.map(({ title }) => title)).toEqual(['A', 'D', 'C']);

  for (const remove of [tl23RemoveNote, tl23RemoveWorkout]) {
    await expect(store.dispatch(remove(null))).rejects.toBeDefined();
  }
  answer(DATA, { items: [{ ...workout(null), id: '5/6' }] });
  // The slash in the id has to be encoded, or it would split the path into one more segment and
  // name something else.
  loseConnection('training/diary/v2/entry/5%2F6');
  await expect(store.dispatch(tl23RemoveWorkout('5/6'))).rejects.toBeDefined();
  // One request in all: the two calls with null sent none, and the lost one was not repeated, as
  // the service's log still lists '5/6'.
  expect(requestsTo().filter(({ method }) => method === 'DELETE')).toHaveLength(1);
  expect(log().trainingLogItems).toHaveLength(3);
});

test('what is removed while a correction of it is on its way stays removed', async () => {
  const template = { id: 3, title: 'Plan A', type: 'custom' as const, items: [] };
  answer(DATA, { templates: [template], items: [workout(5)] });
  await store.dispatch(tl23GetAll());
  answer(SAVE, { training: workout(5) });
  answer('training/diary/v2/entry/5', { deletedId: 5 });
  answer('training/diary/v2/template', { template });
  answer('training/diary/v2/template/3', { deletedId: 3 });
  const releases = [SAVE, 'training/diary/v2/template'].map((path) => holdAnswers(path));
  const changes = [
    store.dispatch(tl23SaveWorkout(workout(5))),
    store.dispatch(tl23RemoveWorkout('5')),
    store.dispatch(tl23SaveTemplate(template)),
    store.dispatch(tl23RemoveTemplate(3)),
  ];
  // Only the corrections are held; the removals could be answered at once. Without the queue they
  // would finish first, and the late corrections would put both records back.
  await settle();
  releases.forEach((release) => release());
  await Promise.all(changes);
  expect(log()).toMatchObject({ trainingLogItems: [], trainingLogTemplates: [] });
});

test('a removal without an answer has the log read anew', async () => {
  await store.dispatch(tl23GetAll());
  loseConnection('training/diary/v2/entry/5');
  loseConnection(DATA); // so nobody knows what has become of it
  await expect(store.dispatch(tl23RemoveWorkout(5))).rejects.toBeDefined();
  answer(DATA, { templates: [], items: [] });
  // Called without the argument that forces a load. It reads the log again only because the lost
  // answer has set the status back to ''.
  await store.dispatch(tl23GetAll()); // as whoever looks next does
  expect(log().trainingLogItems).toEqual([]);
});

test('a refused removal counts as done when the entry is gone: an earlier answer got lost', async () => {
  await store.dispatch(tl23GetAll());
  answer('training/diary/v2/entry/5', { errno: 1, error: ['Nie ma już tego wpisu.'] });
  // The log still contains workout 5 at this point, so the refusal is real and reaches the caller
  // with its errno.
  await expect(store.dispatch(tl23RemoveWorkout(5))).rejects.toMatchObject({ errno: 1 });
  answer(DATA, { templates: [], items: [] });
  // The service refuses as before, but its log no longer has the entry. The same call now resolves
  // and the entry leaves the store.
  await store.dispatch(tl23RemoveWorkout(5));
  expect(log().trainingLogItems).toEqual([]);
});

test('a correction whose answer got lost counts as done once the log shows all of it', async () => {
  const exercise = { type: 'exercise' as const, exerciseId: 1941 };
  const set = (reps: number) => ({ reps, value: 60, type: 'weight' as const });
  const done = (reps: number) => ({
    ...workout(5),
    items: [{ ...exercise, series: [set(reps)] }],
  });
  // The log nests the exercise inside a circuit, while `save` sends it flat with the group
  // 'circuit:0'. The comparison has to see the two shapes as the same workout.
  answer(DATA, { items: [{ ...done(8), items: [{ type: 'circuit', items: done(8).items }] }] });
  await store.dispatch(tl23GetAll());
  loseConnection(SAVE);
  const save = (reps: number) =>
    store.dispatch(
      tl23SaveWorkout({
        ...done(reps),
        items: done(reps).items.map((each) => ({ ...each, group: 'circuit:0' })),
      }),
    );
  // The log shows 8 reps and 9 were sent, so the change can't be taken as done and the failure is
  // passed on.
  await expect(save(9)).rejects.toBeTruthy();
  // The connection for saving is still lost, but the log already shows 8 reps, so this one
  // resolves without an answer.
  await save(8);
});
