/*
 * Runs the loading and the calculation of the intake targets against the app's real store, with
 * prepared answers in place of the service. Both actions write to the same userMacro state, so the
 * tests check how their results combine as well as how many requests go out.
 */
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import type { UserMacroItem } from '../records';
import { loadUserMacro } from '../store';
import { calculateUserMacro } from './calculateUserMacro';
import { getUserMacro } from './getUserMacro';
import { signedOut } from '@/core/store/rootReducer';

const LIST = '/user/macro/list';
const CALCULATE = '/user/macro/calc';

/**
 * Only the two fields the tests compare are filled in, hence the cast.
 */
const target = (date: string, energy: number) => ({ date, energy }) as UserMacroItem;
const userMacro = () => store.getState().dietLog.userMacro;
/**
 * setImmediate fires after the waiting promise callbacks have run, so work that nobody awaits can
 * get that far.
 */
const settled = () => new Promise((resolve) => setImmediate(resolve));

// The store is one object for the whole file, so what a test loaded would otherwise reach the
// next.
beforeEach(() => {
  store.dispatch(signedOut());
});

// Three calls, two of them at once, make one request. The calculation then merges by date: 1800
// becomes 1900, January stays at 2000 and March is added.
test('targets are loaded once; a new calculation changes those of its days', async () => {
  answer(LIST, { items: [target('2026-01-10', 2000), target('2026-02-01', 1800)] });
  await Promise.all([store.dispatch(getUserMacro()), store.dispatch(getUserMacro())]);
  await store.dispatch(getUserMacro());
  expect(requestsTo(LIST)).toHaveLength(1);

  answer(CALCULATE, { items: [target('2026-02-01', 1900), target('2026-03-01', 1700)] });
  await store.dispatch(calculateUserMacro());
  expect(userMacro()).toMatchObject({
    loaded: true,
    pending: false,
    items: [target('2026-01-10', 2000), target('2026-02-01', 1900), target('2026-03-01', 1700)],
  });
});

// The second call comes while the first is still held, and the state must end with its 2100, not
// the earlier 1900.
test('a change during a calculation is followed by another one, which counts', async () => {
  answer(CALCULATE, { items: [target('2026-02-01', 1900)] });
  const release = holdAnswers(CALCULATE);
  const first = store.dispatch(calculateUserMacro());
  await settled();
  answer(CALCULATE, { items: [target('2026-02-01', 2100)] });
  holdAnswers(CALCULATE)();
  const second = store.dispatch(calculateUserMacro());
  release();
  await Promise.all([first, second]);
  expect(userMacro()).toMatchObject({ pending: false, items: [target('2026-02-01', 2100)] });
});

// Loading does not await the calculation it starts, so the test lets it settle before counting.
// Its failure is swallowed and the empty list still counts as loaded.
test('without any target the service is asked to work them out, once', async () => {
  answer(LIST, {});
  loseConnection(CALCULATE);
  await store.dispatch(getUserMacro());
  await settled();
  expect(requestsTo(CALCULATE)).toHaveLength(1);
  expect(userMacro()).toMatchObject({ loaded: true, pending: false, items: [] });
});

test('failures keep the targets and may be tried again', async () => {
  loseConnection(LIST);
  loseConnection(CALCULATE);
  await expect(store.dispatch(getUserMacro())).rejects.toBe(CONNECTION_MESSAGE);
  expect(userMacro()).toMatchObject({ loaded: false, pending: false, items: [] });
  store.dispatch(loadUserMacro({ items: [target('2026-01-10', 2000)] }));
  await expect(store.dispatch(calculateUserMacro())).rejects.toBe(CONNECTION_MESSAGE);
  expect(userMacro()).toMatchObject({
    loaded: true,
    pending: false,
    items: [target('2026-01-10', 2000)],
  });
});
