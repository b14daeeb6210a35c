/*
 * Sends incomplete or oddly typed answers through the real store and checks that the log, its
 * totals and its records still come out usable. The later tests cover changes: an answer without
 * content, and a workout that is sent again after the connection was lost. The store is shared by
 * the tests, so each starts signed out with an empty log.
 */
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { Tl_getAll, Tl_saveNote, Tl_saveTraining, Tl_try } from './actions';
import type { TlSentTraining } from './records';
import { getAllMarkedDates, getTotalStats } from './selectors';
import { getTotalRecords } from './stats/exerciseRecords';

const DATA = 'training/diary/data';
const SAVE = 'training/diary/save';
const [SQUAT, PUSH_UP] = [1941, 1943];

/**
 * `more` is spread last, so it can replace any of the fields before it.
 */
const training = (exercisesList: unknown, more: object = {}) => ({
  id: 5,
  type: 'training',
  date: '2027-01-04',
  title: 'Nogi',
  exercisesList,
  ...more,
});
const log = () => store.getState().trainingLog;

beforeEach(() => {
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ userGender: 'female' }));
});

// Each row holds a name, the answer as sent, and the ids that must remain. An entry of an unknown
// kind is dropped, while a training or note that only lacks fields is kept.
test.each([
  ['no lists at all', { templates: null, items: {} }, []],
  ['an entry of an unknown kind', { items: [{ id: 7, type: 'x' }, training([])] }, [5]],
  ['a training without anything', { items: [{ id: 5, type: 'training' }] }, [5]],
  ['no list of exercises', { items: [training(null)] }, [5]],
  ['no list of series', { items: [training([{ id: SQUAT, series: null }, {}])] }, [5]],
  ['a note without a text', { items: [{ id: 6, type: 'note', date: null }] }, [6]],
])('%s', async (_, sent, known) => {
  answer(DATA, sent);
  await store.dispatch(Tl_getAll(true));
  expect(log().trainingLogItems.map(({ id }) => id)).toEqual(known);
  expect(getTotalStats(store.getState())).toMatchObject({ duration: 0, weight: 0 });
  expect(getTotalRecords(store.getState())).toHaveLength(5);
  expect(Object.values(getAllMarkedDates(store.getState()))).not.toContain(undefined);
});

test('figures sent as texts count as figures; a plan’s notes keep their places', async () => {
  const series = [
    { reps: '9', value: '60', units: 'kg' },
    { reps: '17', value: '' },
    { reps: '3', value: '7,5' },
  ];
  answer(DATA, {
    templates: [{ id: 1, exercises: ['1', '2'], notes: [null, 'Plecy proste'] }, { id: 2 }],
    items: [training([{ id: PUSH_UP, series }])],
  });
  await store.dispatch(Tl_getAll(true));
  // 9 × 60 + 17 × 0 + 3 × 7.5 = 562.5: the empty value counts as 0 and the comma is read as a
  // decimal point.
  expect(getTotalStats(store.getState())).toMatchObject({ weight: 562.5 });
  expect(getTotalRecords(store.getState())[0]).toMatchObject({ records: [{ reps: 17 }] });
  expect(log().trainingLogTemplates).toMatchObject([
    { exercises: ['1', '2'], notes: ['', 'Plecy proste'] },
    { exercises: [], notes: [] },
  ]);
});

test('a change answered without its content hasn’t emptied it: the log is read anew', async () => {
  answer(DATA, { items: [{ id: 6, type: 'note', date: '2027-01-04', body: 'Lekko' }] });
  await store.dispatch(Tl_getAll(true));
  // The answer has an id but no body, so the old text stays and the log is marked as not loaded.
  answer('training/diary/note', { note: { id: 6 } });
  await store.dispatch(Tl_saveNote({ id: 6, date: '2027-01-04', body: 'Ciężko' }, ''));
  expect(log()).toMatchObject({ trainingLogLoaded: false, trainingLogItems: [{ body: 'Lekko' }] });
});

test('a second, equal workout of the day is made although the first try got lost', async () => {
  const first = training([], { duration: '00:40:00', templateID: '' });
  answer(DATA, { items: [first] });
  await store.dispatch(Tl_getAll(true));
  // A new training is sent without a type and with an empty id.
  const { type: _, ...same } = { ...first, id: '' };
  const sent = same as TlSentTraining;
  const lost = store.dispatch(Tl_try(sent));
  // After a restart nothing but the tries is known.
  const finish = () => store.dispatch(Tl_saveTraining(sent, 'second', [lost, lost]));
  loseConnection(SAVE);
  await expect(finish()).rejects.toBeTruthy();
  answer(SAVE, { training: { ...first, id: 8 } });
  await finish();
  // Training 5 was in the log before the first try. Although its content is equal, it isn't taken
  // for the lost workout, so both requests carry an empty id and the new training 8 joins it.
  expect(requestsTo(SAVE).map(({ data }) => (data as TlSentTraining).id)).toEqual(['', '']);
  expect(log().trainingLogItems.map(({ id }) => id)).toEqual([8, 5]);
});
