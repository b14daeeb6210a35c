/*
 * Checks that the diary ends up with what the user logged, however answers are delayed, refused or
 * lost. The tests dispatch the thunks to the app's real store and then compare the entries held
 * there with the requests that were sent. What the service answers is set beforehand and holds for
 * reading and changing alike until it is set anew, so a test changes it at the moment when the
 * service would know more. Two means control the timing: held answers, and a wait until requests
 * have begun.
 */
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { analytics } from '@/platform/analytics';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import type { Product } from '@/features/products/records';
import type { DietLogAddition, DietLogEntryRequest, DietLogItem } from '../records';
import { loadData } from '../store';
import { addOnce, unseenAdditions } from './addOnce';
import { addProduct, removalOf, removeProduct } from './changeEntry';
import { getAll } from './getAll';
import { signedOut } from '@/core/store/rootReducer';

/**
 * Readings and changes share this path and differ by method: GET reads, PUT adds or sets an
 * amount, POST removes. Tests that count changes therefore filter by method.
 */
const DIARY = '/diet/diary';
const MONDAY = '2026-05-04';
const TUESDAY = '2026-05-05';

/**
 * Has a slot but no type, id or amount, so it takes part when a slot is replaced, but
 * `loggedAmount` doesn't count it. Tests about amounts spread `apple` over it.
 */
const entry = (title: string, date = MONDAY, meal_lp = 2) =>
  ({ title, date, meal_lp }) as DietLogItem;
const apple: DietLogAddition = {
  date: MONDAY,
  meal_lp: 2,
  id: 945,
  type: 'ingredient',
  value: 150,
  variant_id: 0,
  mode: 'add',
};
const newAmount = { ...apple, mode: 'set' } as const;
const lastAdded = [{ id: 945, value: 'Jabłko' } as Product];

const diary = () => store.getState().dietLog;
const titles = () => diary().items.map(({ title }) => title);
/**
 * A change reaches its request only after some promise steps. `setImmediate` comes after those, so
 * the request is out before the test alters the answers.
 */
const requestsBegun = () => new Promise((resolve) => setImmediate(resolve));

let logEvent: jest.SpyInstance;

beforeEach(() => {
  logEvent = jest.spyOn(analytics, 'logEvent').mockResolvedValue();
  store.dispatch(signedOut());
});

afterEach(() => jest.restoreAllMocks());

test('the diary is read once, again only by force, and never twice at once', async () => {
  answer(DIARY, { items: [entry('Kasza')], lastAdded, syncId: 's1', syncLastUpdate: 't1' });
  const reading = store.dispatch(getAll());
  await store.dispatch(getAll(true));
  // The forced reading has returned while the first is still under way: it sends nothing and
  // doesn't wait.
  expect(diary()).toMatchObject({ loaded: false, pending: true });
  await reading;
  await store.dispatch(getAll());
  expect(requestsTo(DIARY)).toHaveLength(1);
  expect(diary()).toMatchObject({
    loaded: true,
    pending: false,
    items: [entry('Kasza')],
    lastAdded,
    syncId: 's1',
    syncLastUpdate: 't1',
  });

  loseConnection(DIARY);
  await expect(store.dispatch(getAll(true))).rejects.toBe(CONNECTION_MESSAGE);
  // A failed reading keeps the entries but takes back `loaded`, so the next `getAll()` reads
  // again.
  expect(diary()).toMatchObject({ loaded: false, pending: false, items: [entry('Kasza')] });
});

test('an entry logged while the diary is being read is not lost', async () => {
  answer(DIARY, { items: [entry('Kasza', TUESDAY)] });
  const answerReading = holdAnswers(DIARY);
  const reading = store.dispatch(getAll());
  await requestsBegun();
  // Requests from here on are answered at once.
  holdAnswers(DIARY)();

  answer(DIARY, { items: [entry('Jabłko')] });
  await store.dispatch(addProduct(newAmount));
  answer(DIARY, { items: [entry('Kasza', TUESDAY), entry('Jabłko')] });
  answerReading();
  await reading;
  expect(titles()).toEqual(['Kasza', 'Jabłko']);
  expect(diary()).toMatchObject({ loaded: true, pending: false });
  // The first reading began before the apple was logged and may lack it, so a second one follows
  // the change.
  expect(requestsTo(DIARY).map(({ method }) => method)).toEqual(['GET', 'PUT', 'GET']);
});

test('two entries logged quickly into one slot both stay, whichever answer is slow', async () => {
  answer(DIARY, { items: [entry('Jabłko')] });
  const release = holdAnswers(DIARY);
  const first = store.dispatch(addProduct(newAmount));
  await requestsBegun();
  holdAnswers(DIARY)();
  answer(DIARY, { items: [entry('Jabłko'), entry('Sok')] });
  // An answer replaces the whole slot. If the held one, with the apple alone, came in last, it
  // would drop the juice. `changeEntry` prevents that by taking changes in turn.
  const second = store.dispatch(addProduct({ ...newAmount, id: 12 }));
  await requestsBegun();
  release();
  await Promise.all([first, second]);
  expect(titles()).toEqual(['Jabłko', 'Sok']);
});

test('null for a list is an empty one: an accepted entry does not fail', async () => {
  store.dispatch(loadData({ items: [entry('Gruszka')], lastAdded }));
  answer(DIARY, { items: null, lastAdded: null, syncId: null });
  // With null for `items` the answer can't fill the slot, so `changeEntry` reads the diary, and
  // that answer has null as well.
  await store.dispatch(removeProduct(apple));
  expect(diary()).toMatchObject({ items: [], lastAdded: [], syncId: '' });
});

test.each([
  ['adding', addProduct, 'PUT', 1],
  ['removing', removeProduct, 'POST', 0],
])('%s replaces one slot of one day', async (_, change, method, events) => {
  // One shares only the day with the change and the other only the slot number, so both must stay.
  // The new entries come after them.
  const others = [entry('Kasza', MONDAY, 1), entry('Zupa', TUESDAY)];
  store.dispatch(loadData({ items: [entry('Gruszka'), ...others], lastAdded }));
  answer(DIARY, { items: [entry('Jabłko'), entry('Sok')], syncId: 's2' });
  // Routes bring the slot as a text.
  await store.dispatch(change({ ...newAmount, meal_lp: '2' as unknown as number }));

  expect(titles()).toEqual(['Kasza', 'Zupa', 'Jabłko', 'Sok']);
  expect(diary()).toMatchObject({ loaded: true, pending: false, lastAdded: [], syncId: 's2' });
  // The slot is compared as a number but sent as it came, here as a text.
  expect(requestsTo(DIARY)).toMatchObject([{ method, data: { ...newAmount, meal_lp: '2' } }]);
  expect(logEvent.mock.calls).toEqual(Array(events).fill(['diet_log_added']));
});

test.each([
  ['add', addProduct],
  ['remove', removeProduct],
])('a failure to %s leaves the entries as they are', async (_, change) => {
  store.dispatch(loadData({ items: [entry('Gruszka')], lastAdded }));
  const before = diary();
  answer(DIARY, { errno: 1, error: 'Podaj ilość.' });
  const changing = store.dispatch(change(newAmount));
  // Set before anything is awaited, so a screen can show it right after the press.
  expect(diary().pending).toBe(true);
  await expect(changing).rejects.toMatchObject({ error: 'Podaj ilość.' });
  // This includes `loaded`: a refusal is an answer, so what the slot holds is still known.
  expect(diary()).toEqual(before);
  expect(logEvent).not.toHaveBeenCalled();
});

test.each([
  ['no connection', () => loseConnection(DIARY)],
  ["a gateway's page", () => answer(DIARY, '<html>504</html>', { status: 504 })],
])(
  'after %s in place of an answer the diary has to be loaded anew: the change may be written',
  async (_, fail) => {
    store.dispatch(loadData({ items: [entry('Gruszka')] }));
    fail();
    await expect(store.dispatch(addProduct(newAmount))).rejects.toBeDefined();
    // The old entries stay on screen, and `loaded: false` has the diary read before it is relied
    // on.
    expect(diary()).toMatchObject({ loaded: false, pending: false, items: [entry('Gruszka')] });
  },
);

test('what was added without an answer counts once, also with another amount the next time', async () => {
  const logged = (value: number) => ({ ...entry('Jabłko'), ...apple, value });
  store.dispatch(loadData({ items: [logged(100)] as never }));
  loseConnection(DIARY);
  await expect(store.dispatch(addOnce('apple', apple))).rejects.toBe(CONNECTION_MESSAGE);
  // The second try looks into the diary before sending, and that reading fails too. So no second
  // PUT goes out.
  await expect(store.dispatch(addOnce('apple', apple))).rejects.toBe(CONNECTION_MESSAGE);
  answer(DIARY, { items: [logged(250)] }); // it was written
  // The slot held 100, so 250 in the diary proves that the 150 arrived. The amount wanted now is
  // 200: the slot is set back to 100, then 200 are added, which makes 300.
  await store.dispatch(addOnce('apple', { ...apple, value: 200 }));
  const changes = requestsTo(DIARY).filter(({ method }) => method === 'PUT');
  // The last one tells the service what to offer as "last added".
  expect(changes.map(({ data }) => data)).toMatchObject([
    { mode: 'add', value: 150 },
    { mode: 'set', value: 100 },
    { mode: 'add', value: 200 },
  ]);
});

test('who tries again from another card adds it once, until the diary shows it', async () => {
  const logged = (value: number) => ({ items: [{ ...entry('Jabłko'), ...apple, value }] }) as never;
  const additions = () => requestsTo(DIARY).filter(({ method }) => method === 'PUT').length;
  // The lost request still counts as sent. Afterwards the diary answers as if the service had
  // written it.
  const loseAnswer = async (key: string) => {
    loseConnection(DIARY);
    await expect(store.dispatch(addOnce(key, apple))).rejects.toBe(CONNECTION_MESSAGE);
    answer(DIARY, logged(150)); // it was written
  };
  store.dispatch(loadData({ items: [] }));
  await loseAnswer('one card');
  // The store still shows an empty slot, so the new key gives way to the lost one. The diary then
  // has the 150 and nothing is sent.
  await store.dispatch(addOnce('the next one', apple));
  expect(additions()).toBe(1);

  store.dispatch(loadData({ items: [] }));
  await loseAnswer('one card');
  store.dispatch(loadData(logged(150)));
  await store.dispatch(addOnce('the next one', apple)); // a second helping
  // One PUT that got lost and one for the second helping: the store showed the 150 before the
  // press, so the new key stands.
  expect(additions()).toBe(3);

  store.dispatch(loadData({ items: [] }));
  await loseAnswer('a third card');
  const unseen = unseenAdditions(); // the next card opens, and has the diary read
  store.dispatch(loadData(logged(150)));
  // The store has the 150 by now, but this card opened earlier. Its `unseen` still names the lost
  // key, so the press means the same addition.
  await store.dispatch(addOnce('the next one', apple, unseen));
  expect(additions()).toBe(4);

  store.dispatch(loadData({ items: [] }));
  // Nothing is lost yet, so this map can't name the addition. `addOnce` finds it by asking
  // `unseenAdditions()` again at the press.
  const before = unseenAdditions(); // the next card opens while the first one still sends
  await loseAnswer('the first card');
  await store.dispatch(addOnce('the next one', apple, before));
  expect(additions()).toBe(5);
});

test('another unit whose answer gets lost as well leaves none of the tries in the diary', async () => {
  const logged = (variant_id: number, value: number) =>
    ({ ...entry('Jabłko'), ...apple, variant_id, value }) as never;
  const inPieces = { ...apple, variant_id: 7, value: 1 };
  const changes = () =>
    requestsTo(DIARY)
      .filter(({ method }) => method !== 'GET')
      .map(({ method, data }) => {
        const { variant_id, value } = data as DietLogEntryRequest;
        return [method, variant_id, value];
      });
  store.dispatch(loadData({ items: [] }));
  loseConnection(DIARY);
  await expect(store.dispatch(addOnce('unit', apple))).rejects.toBe(CONNECTION_MESSAGE);
  // The 150 g were written. Taking them back gets an answer, adding the piece doesn't.
  answer(DIARY, { items: [logged(0, 150)] });
  const sent = store.dispatch(addOnce('unit', inPieces));
  // Steps on by single promise jobs until the removal has been sent, so that the connection breaks
  // between it and the PUT that follows.
  while (changes().length < 2) await Promise.resolve();
  loseConnection(DIARY);
  await expect(sent).rejects.toBe(CONNECTION_MESSAGE);
  expect(changes().slice(1)).toEqual([
    ['POST', 0, 0],
    ['PUT', 7, 1],
  ]);

  answer(DIARY, { items: [logged(7, 1)] });
  await store.dispatch(addOnce('unit', inPieces));
  // The correction had no answer, so the 150 g are taken back once more; 0 removes all of them,
  // however often it is sent. The piece is found in the diary and isn't added again.
  expect(changes().slice(3)).toEqual([['POST', 0, 0]]);
});

test('who goes back before the answer and presses again logs it once', async () => {
  answer(DIARY, { items: [entry('Jabłko')] });
  const release = holdAnswers(DIARY);
  const first = store.dispatch(addOnce('one screen', apple));
  await requestsBegun();
  // A copy with equal values joins the press under way, because presses are compared by their JSON
  // text and not by key or object.
  const second = store.dispatch(addOnce('the next one', { ...apple }));
  release();
  await Promise.all([first, second]);
  expect(requestsTo(DIARY)).toHaveLength(1);
  await store.dispatch(addOnce('the next one', apple)); // a second helping
  expect(requestsTo(DIARY)).toHaveLength(2);
});

// The list is what the diary holds after the refusal, and the last value tells whether the change
// resolves. Of 120 held, a removal is done when no entry is left, and a change when the amount is
// 150. With 90 neither is.
test.each([
  ['removal', removeProduct, [], true],
  ['removal', removeProduct, [{ ...apple, value: 90 }], false],
  ['change', addProduct, [{ ...apple, value: 150 }], true],
  ['change', addProduct, [{ ...apple, value: 90 }], false],
])('a refused %s counts as done where the diary says so: %#', async (_, change, items, isDone) => {
  store.dispatch(loadData({ items: [{ ...entry('Jabłko'), ...apple, value: 120 } as never] }));
  answer(DIARY, { errno: 1, error: 'Brak wpisu', items });
  const release = holdAnswers(DIARY);
  const changing = store.dispatch(change(newAmount)).then(
    () => true,
    () => false,
  );
  await requestsBegun();
  // The refusal was for the change. The reading that checks on it gets the plain diary.
  answer(DIARY, { items });
  release();
  expect(await changing).toBe(isDone);
});

test('where each helping is an entry of its own, a removal without an answer takes one of them', async () => {
  const soup = { ...apple, type: 'user_meal', value: 1 } as const;
  // The unit is 3 here and 0 in the request: for a meal `entriesOf` ignores it, so both helpings
  // match.
  const helping = (key: number) => ({ ...entry('Zupa'), ...soup, variant_id: 3, key }) as never;
  const removal = removalOf(soup);
  store.dispatch(loadData({ items: [helping(1), helping(2)] }));
  loseConnection(DIARY);
  await expect(store.dispatch(removeProduct(removal))).rejects.toBe(CONNECTION_MESSAGE);
  answer(DIARY, { items: [helping(2)] }); // it has arrived
  // Two helpings were held, so one may remain. The lost answer took `loaded` away, which makes
  // `removeProduct` read first. It finds one left and sends nothing.
  await store.dispatch(removeProduct(removal));
  expect(titles()).toEqual(['Zupa']);
  expect(requestsTo(DIARY).filter(({ method }) => method === 'POST')).toHaveLength(1);

  // And an addition counts by their sum.
  loseConnection(DIARY);
  await expect(store.dispatch(addOnce('soup', soup))).rejects.toBe(CONNECTION_MESSAGE);
  // One helping before and one added make 2, which the two entries of 1 give together.
  answer(DIARY, { items: [helping(2), helping(3)] });
  await store.dispatch(addOnce('soup', soup));
  expect(requestsTo(DIARY).filter(({ method }) => method === 'PUT')).toHaveLength(1);
});

test('a meal that is removed while another amount is being saved is gone whole', async () => {
  const soup = { ...apple, type: 'user_meal', value: 1 } as const;
  store.dispatch(loadData({ items: [soup as never] }));
  answer(DIARY, { items: [{ ...soup, value: 2 }] });
  const saving = store.dispatch(addProduct({ ...soup, value: 2, mode: 'set' }));
  const removing = store.dispatch(removeProduct(removalOf(soup)));
  await Promise.all([saving, removing]);
  // The removal was pressed at 1 and asks for -1. Its turn comes after the new amount is saved, so
  // it takes the 2 held by then.
  expect(requestsTo(DIARY)[1]).toMatchObject({ method: 'POST', data: { value: -2 } });
});

test('a meal that was added without an answer is taken back as the entry it became', async () => {
  const { variant_id: _, ...soup } = { ...apple, type: 'user_meal', value: 1 } as const;
  store.dispatch(loadData({ items: [] }));
  loseConnection(DIARY);
  await expect(store.dispatch(addOnce('meal', soup))).rejects.toBe(CONNECTION_MESSAGE);
  answer(DIARY, { items: [{ ...soup, variant_id: 3 }] });
  // Another slot is wanted now, so the meal has to leave the first one. The diary lists it under
  // unit 3, which the request never named, and the removal must carry that unit.
  await store.dispatch(addOnce('meal', { ...soup, meal_lp: 3 }));
  expect(requestsTo(DIARY).find(({ method }) => method === 'POST')!.data).toEqual({
    ...{ date: MONDAY, meal_lp: 2, id: 945, type: 'user_meal' },
    ...{ variant_id: 3, mode: 'set', value: -1 },
  });
});

test('a failure of the analytics service does not concern the diary', async () => {
  logEvent.mockRejectedValue(new Error('no analytics'));
  answer(DIARY, { items: [entry('Jabłko')] });
  // Resolves although the logging rejects, since `addProduct` neither waits for it nor passes its
  // failure on.
  await store.dispatch(addProduct(newAmount));
  expect(titles()).toEqual(['Jabłko']);
});
