/*
 * Runs the diary's actions against the app's store with answers set by path, and checks through
 * state and selectors what incomplete or oddly typed answers leave behind. Each test sets its
 * answer before the dispatch that asks for it.
 */
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { answer, holdAnswers } from '@/testing/answerRequests';
import { addProduct, removeProduct } from './actions/changeEntry';
import { getAll } from './actions/getAll';
import { getUserMacro } from './actions/getUserMacro';
import { getMacroFromDate, getMealList, getStatsByDate } from './selectors';

const DIARY = '/diet/diary';
const date = '2026-05-04';
const ham = { key: 1, id: 7, date, meal_lp: 2, type: 'product', title: 'Szynka', value: 100 };
/**
 * Names the same thing in the same slot as `ham`, so a change sent with it concerns that entry.
 */
const slot = { date, meal_lp: 2, id: 7, type: 'product', value: 1 } as const;

beforeEach(() => {
  store.dispatch(signedOut());
});

test.each([
  ['figures as texts', { meal_lp: '2', calories: '120.5', proteins: '20' }, 620, 20],
  ['an empty figure', { calories: '', proteins: null }, 500, 0],
  ['no day', { date: null, calories: 120 }, 500, 0],
  ['no slot', { meal_lp: '', calories: 120 }, 500, 0],
])('an entry with %s leaves the day its sums', async (_, holes, total, proteins) => {
  // The second entry brings 500 by itself. With '120.5' in the first the total is 620, while a
  // first entry without a day or slot drops out and leaves 500.
  answer(DIARY, { items: [null, { ...ham, ...holes }, { ...ham, key: 2, calories: 500 }] });
  await store.dispatch(getAll());
  expect(getStatsByDate(store.getState(), date)).toMatchObject({ total, proteins, fats: 0 });
});

test.each([null, {}, ''])('%j for the lists is a diary without entries', async (none) => {
  answer(DIARY, { items: none, lastAdded: none });
  answer('/user/macro/list', { items: none });
  // The list brings no target, so the 2000 can come only from this answer.
  answer('/user/macro/calc', { items: [{ date, energy: '2000' }] });
  await store.dispatch(getAll());
  await store.dispatch(getUserMacro());
  await new Promise(setImmediate);
  expect(store.getState().dietLog).toMatchObject({ loaded: true, items: [], lastAdded: [] });
  expect(getMacroFromDate(store.getState(), date)).toMatchObject({ energy: 2000, fats: 0 });
});

test.each([addProduct, removeProduct])(
  'a change answered without its entries has not emptied the slot',
  async (change) => {
    answer(DIARY, { items: [ham] });
    await store.dispatch(getAll());
    answer(DIARY, { syncId: 's' });
    // Held back so that the answer to the next read can be set while the change still waits. Two
    // entries at the end show that this read took place.
    const release = holdAnswers(DIARY);
    const changing = store.dispatch(change({ ...slot, mode: 'set' }));
    await new Promise(setImmediate);
    answer(DIARY, { items: [ham, { ...ham, key: 2 }] }); // for the reading that follows
    release();
    await changing;
    expect(getMealList(store.getState(), date, 2)).toHaveLength(2);
  },
);
