/*
 * Runs the challenge actions against the real store, with prepared answers in place of the
 * service. A prepared answer or a lost connection holds for its path until the next one replaces
 * it, so the order of the lines within a test matters. The tests look at both sides: what the
 * slice and its selectors hold afterwards, and which requests went out. Most of them deal with
 * lost answers, where a challenge must be neither started twice nor forgotten.
 */
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { signedOut } from '@/core/store/rootReducer';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { cancel, create, getAll } from './actions';
import type { ChallengeRecord } from './records';
import { getActiveItems, getFailedCount, getHistoryItems, getLastFinished } from './selectors';
import { addChallenge, loadData, setState, updateData } from './store';

/**
 * Reading the list (GET) and taking up a challenge (PUT) share this path, so one prepared answer
 * serves both.
 */
const PATH = '/challenges';

/**
 * The id becomes a digit of both dates, so a higher id is also a later challenge. This gives
 * proper dates for ids 1 to 9 only.
 */
const challenge = (id: number, more: Partial<ChallengeRecord> = {}): ChallengeRecord => ({
  id,
  challenge: 'no_sweets',
  days: 7,
  create_date: `2027-01-0${id} 10:00:00`,
  end_date: `2027-01-1${id} 10:00:00`,
  ...more,
});
/**
 * A function, so that each call reads the present state.
 */
const slice = () => store.getState().challenges;
const ids = (challenges: ChallengeRecord[]) => challenges.map(({ id }) => id);
const sent = (method: string) => requestsTo(PATH).filter((request) => request.method === method);
/**
 * Matches the type and days that `challenge()` gives by default, so those records count as the
 * challenge sent.
 */
const sweets = { challenge_type: 'no_sweets', challenge_days: 7 };

// The tests share one store; signing out empties the slice, so each begins with nothing loaded.
beforeEach(() => {
  store.dispatch(signedOut());
});

test('each answer changes the list as its call means it', () => {
  store.dispatch(
    loadData({
      challenges: [challenge(1), challenge(2)],
      all: [
        challenge(1),
        challenge(3, { state: 'success' }),
        challenge(4, { state: 'success' }),
        challenge(5, { state: 'failed' }),
      ],
      failure: { no_sweets: { 7: 2, 30: 1 } },
    }),
  );
  // Stored as 1, 2 and shown with the newest first.
  expect(ids(getActiveItems(store.getState()))).toEqual([2, 1]);
  expect(getLastFinished(store.getState())?.id).toBe(4);
  expect(ids(getHistoryItems(store.getState(), 'failure'))).toEqual([5]);
  // The counts of all lengths are added up: 2 + 1.
  expect(getFailedCount(store.getState())).toBe(3);

  store.dispatch(addChallenge({ challenge: challenge(6) }));
  store.dispatch(addChallenge({ challenge: challenge(6) })); // a load has brought it already
  expect(ids(slice().items)).toEqual([1, 2, 6]);

  // The answer's list replaces the old one, so 1 and 6 go, and it is stored in ascending order
  // although 7 came first.
  store.dispatch(updateData({ challenges: [challenge(7), challenge(2, { days: 30 })] }));
  expect(slice().items).toMatchObject([{ id: 2, days: 30 }, { id: 7 }]);
  expect(getFailedCount(store.getState())).toBe(3); // none were sent
  store.dispatch(updateData({ challenges: [challenge(7)], failure: { no_sweets: { 7: 4 } } }));
  expect(ids(slice().items)).toEqual([7]);
  expect(getFailedCount(store.getState())).toBe(4);

  // An empty answer still counts as loaded, and leaves no old entries behind.
  store.dispatch(loadData({}));
  expect(slice()).toMatchObject({ loaded: true, pending: false, syncId: '', items: [], all: [] });
});

test('a list with holes keeps what is whole of it, one missing in an answer is read anew', async () => {
  store.dispatch(
    loadData({
      challenges: [{ id: 1, days: '7' }, { id: 2 }, null],
      all: {},
      badges: [],
      failure: { no_sweets: { 7: '2', 30: '' } },
    } as never),
  );
  // Days sent as text become a number and missing dates become ""; the entry with only an id and
  // the null are dropped.
  expect(slice().items).toEqual([{ id: 1, days: 7, create_date: '', end_date: '' }]);
  // The text "2" counts as 2, the empty one as nothing.
  expect(getFailedCount(store.getState())).toBe(2);

  const given = challenge(1, { state: 'failed' });
  // This answer lacks `challenges`, so `cancel` can't update from it and reads the whole list
  // instead.
  answer('/challenges/1', { challenge: given, all: [given] });
  answer(PATH, { challenges: [challenge(3)], all: [challenge(1, { state: 'failed' })] });
  await store.dispatch(cancel(1));
  expect(ids(slice().items)).toEqual([3]);
  expect(ids(slice().all)).toEqual([1]);
});

test('a challenge is taken up once the list is there, and only once', async () => {
  loseConnection(PATH);
  await expect(store.dispatch(create(sweets, 'form'))).rejects.toBe(CONNECTION_MESSAGE);
  // The list could not be loaded first, so nothing was sent.
  expect(sent('PUT')).toEqual([]);

  // The service takes it, but the answer gets lost, and the list can't be read.
  store.dispatch(loadData({ challenges: [challenge(1)], all: [challenge(1)] }));
  await expect(store.dispatch(create(sweets, 'form'))).rejects.toBe(CONNECTION_MESSAGE);
  expect(slice().loaded).toBe(false);
  answer(PATH, { challenges: [challenge(1), challenge(2)], all: [challenge(1), challenge(2)] });
  // The same key tries again. Challenge 2 was not held before the first try and matches what was
  // sent, so it is taken as the result and no second PUT goes out. Challenge 1 matches too, but
  // was already there.
  await store.dispatch(create(sweets, 'form'));
  expect(sent('PUT')).toHaveLength(1);
  expect(ids(slice().items)).toEqual([1, 2]);

  // The next form is for another challenge.
  answer(PATH, { challenge: challenge(3) });
  // A new key means a new wish, so it is sent although the same kind is already running.
  await store.dispatch(create(sweets, 'next form'));
  expect(sent('PUT')).toHaveLength(2);
  expect(ids(slice().items)).toEqual([1, 2, 3]);
});

test('whoever chooses another length after a lost answer is told what has begun', async () => {
  store.dispatch(loadData({ challenges: [], all: [] }));
  loseConnection(PATH);
  await expect(store.dispatch(create(sweets, 'lost'))).rejects.toBe(CONNECTION_MESSAGE);
  answer(PATH, { challenges: [challenge(1)], all: [challenge(1)] });
  const longer = { ...sweets, challenge_days: 30 };
  // Given a text, `toMatch` looks for it anywhere in the message, which goes on after this
  // sentence.
  await expect(store.dispatch(create(longer, 'lost'))).rejects.toMatch(
    'Wyzwanie „Żadnych słodyczy” (7 dni) już trwa.',
  );
  // The longer challenge was never sent; the one that had begun is put on the list instead.
  expect(sent('PUT')).toHaveLength(1);
  expect(ids(slice().items)).toEqual([1]);
});

test('giving up waits for the start before it, and what was given up already counts as done', async () => {
  store.dispatch(loadData({ challenges: [challenge(1)], all: [challenge(1)] }));
  answer(PATH, { challenge: challenge(2) });
  // Holds back the answer to the start, which keeps its turn in the "challenges" queue occupied.
  const release = holdAnswers(PATH);
  const starting = store.dispatch(create(sweets, 'slow form'));
  answer('/challenges/1', { challenges: [challenge(2)], all: [challenge(1)] });
  const givingUp = store.dispatch(cancel(1));
  // Gives the second call every chance to send, so that the empty list below shows it is really
  // waiting.
  await settle();
  expect(requestsTo('/challenges/1')).toEqual([]);
  release();
  await Promise.all([starting, givingUp]);
  expect(ids(slice().items)).toEqual([2]);

  const refusal = { errno: 404, error: 'To wyzwanie jest już zakończone.' };
  answer('/challenges/2', refusal);
  answer(PATH, { all: [challenge(2, { state: 'failed' })] });
  // The refusal is swallowed because the list, read afterwards, shows the challenge as failed,
  // which is what the user wanted.
  await store.dispatch(cancel(2));
  expect(slice().items).toEqual([]);

  // It was won while the user thought about it.
  store.dispatch(setState({ items: [challenge(2)] }));
  answer(PATH, { all: [challenge(2, { state: 'success' })] });
  // Here the list says "success", so the refusal is passed on, but only after the fresh list has
  // been stored.
  await expect(store.dispatch(cancel(2))).rejects.toEqual(refusal);
  expect(getLastFinished(store.getState())?.id).toBe(2);

  // Neither the removal nor the list gets an answer: the list has to be loaded anew.
  loseConnection('/challenges/3');
  loseConnection(PATH);
  await expect(store.dispatch(cancel(3))).rejects.toBe(CONNECTION_MESSAGE);
  expect(slice().loaded).toBe(false);
});

test('one load serves all who ask, and a failed one is asked for again', async () => {
  loseConnection(PATH);
  await expect(store.dispatch(getAll())).rejects.toBe(CONNECTION_MESSAGE);
  answer(PATH, {});
  await Promise.all([store.dispatch(getAll()), store.dispatch(getAll())]);
  await store.dispatch(getAll());
  // One GET that failed and one shared by the two simultaneous calls; the last call finds the list
  // loaded and sends none.
  expect(sent('GET')).toHaveLength(2);
});
