/*
 * Runs the measurement actions against the real store with prepared answers, and reads the results
 * back through the selectors. `answer` sets what the service says, and `holdAnswers` keeps a
 * request waiting until its release is called, which lets a test choose the order in which a load
 * and a save finish. The last test checks the form rules without the store.
 */
import * as v from 'valibot';
import { addDays, today } from '@/core/dates/day';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { setAuthState, setProfileState } from '@/features/account/store';
import { answer, holdAnswers, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { getAll, update } from './actions';
import { validators } from './measurementTypes';
import { getLatestMeasurements, getMeasurementsByType } from './selectors';

/**
 * One value comes as text and the other as a number; the selectors must give numbers for both.
 */
const march = { id: 1, date: '2026-03-01', type: 'weight', value: '100' };
const april = { id: 2, date: '2026-04-01', type: 'weight', value: 90.5 };

// The tests share one store, so each begins by signing out whoever the last one left, and then
// sets a token.
beforeEach(() => {
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ token: 'token' }));
});

test('a save is not lost to the history on its way, and one before the history leaves it to come', async () => {
  const arm = { date: '2026-05-01', type: 'arm', value: 31 };
  answer('/measurement', { items: [march, april] });
  const release = holdAnswers('/measurement');
  const loading = store.dispatch(getAll());
  await settle();
  holdAnswers('/measurement')();
  answer('/measurement', { items: [{ ...arm, id: 3 }] });
  // Awaited before `release`, so the save is done while the history asked for earlier is still on
  // its way.
  await store.dispatch(update([arm]));
  answer('/measurement', { items: [march, april, { ...arm, id: 3 }] });
  release();
  await loading;
  expect(getLatestMeasurements(store.getState())).toEqual({ weight: 90.5, arm: 31 });

  // Now the other order: a save into an empty store must not pass for the history. `getAll` still
  // has to fetch, and both weights arrive.
  store.dispatch(signedOut());
  await store.dispatch(update([{ date: '2026-05-01', type: 'arm', value: 31 }]));
  answer('/measurement', { items: [march, april] });
  await store.dispatch(getAll());
  expect(getMeasurementsByType(store.getState(), 'weight')).toHaveLength(2);
});

// The null, the item without a date and the value "x" drop out. Ids "10" and 2 share a day and are
// compared as numbers, so 10 goes first; compared as text, "2" would. The order of arrival can't
// explain the result either, since the list is reversed before sorting.
test('values are numbers, the newest first, and of one day’s the later one', async () => {
  answer('/measurement', {
    items: [
      null,
      { ...april, id: 3, date: null },
      { ...april, id: '10', value: '89,9' }, // the correction of the next one
      april,
      march,
      { ...april, id: 11, value: 'x' },
    ],
  });
  await store.dispatch(getAll());
  const values = getMeasurementsByType(store.getState(), 'weight').map(({ value }) => value);
  expect(values).toEqual([89.9, 90.5, 100]);
});

test('a day ahead doesn’t hide what is measured today, unless there is nothing else', async () => {
  // Far enough ahead to sort first, yet after today. With `march` beside it `currentOf` passes
  // over it and gives 100; alone it is the fallback and gives 60.
  const ahead = { ...march, id: 3, date: addDays(today(), 400), value: 60 };
  for (const [items, weight] of [
    [[march, ahead], 100],
    [[ahead], 60],
  ] as const) {
    answer('/measurement', { items });
    // The second round needs `true` to fetch again, as the first has already loaded a list.
    await store.dispatch(getAll(true));
    expect(getLatestMeasurements(store.getState())).toEqual({ weight });
  }
});

// The save gets a 502 with a page of HTML, so its outcome is unknown. The list prepared while it
// is held has today's 69.5 as a number, which must match the typed "69.5" for the save to resolve.
test('a value whose answer gets lost counts as saved where the history shows it', async () => {
  answer('/measurement', '<html>502</html>', { status: 502 });
  const release = holdAnswers('/measurement');
  const saving = store.dispatch(update([{ date: today(), type: 'weight', value: '69.5' }]));
  await settle();
  answer('/measurement', { items: [march, { date: today(), type: 'weight', value: 69.5 }] });
  release();
  await saving;
  expect(getLatestMeasurements(store.getState())).toEqual({ weight: 69.5 });
});

test('a save answered without its list keeps the others and reads them anew', async () => {
  answer('/measurement', { items: [march, april] });
  await store.dispatch(getAll());
  // An object where the list should be, so the answer doesn't tell what was saved.
  answer('/measurement', { items: {} });
  const release = holdAnswers('/measurement');
  const saving = store.dispatch(update([{ date: '2026-05-01', type: 'arm', value: 31 }]));
  await settle();
  answer('/measurement', { items: [march, { date: '2026-05-01', type: 'arm', value: '31' }] });
  release();
  await saving;
  // The new list has no `april`, so the weight goes back from 90.5 to 100. That shows the list was
  // read again and replaced, not merged with the old one.
  expect(getLatestMeasurements(store.getState())).toEqual({ weight: 100, arm: 31 });
});

test('a height in metres is saved in centimetres', async () => {
  answer('/measurement', { items: [{ ...march, type: 'height', value: 175 }] });
  await store.dispatch(
    update([
      { date: '2026-03-01', type: 'height', value: '1.75' },
      { date: '2026-03-01', type: 'arm', value: 2 },
    ]),
  );
  // Checks what was sent, not what came back. The height of 1.75 goes out as 175, while the arm's
  // 2 stays 2: only heights are converted.
  expect(requestsTo('/measurement')[0]!.data).toMatchObject({
    items: [{ value: 175 }, { value: 2 }],
  });
});

// A weight or height saved for today makes the profile out of date, so `loaded` must turn false.
// An arm doesn't affect it, nor does a weight from an earlier day.
test.each([
  ['weight', 0, false],
  ['height', 0, false],
  ['arm', 0, true],
  ['weight', 1, true],
] as const)(
  'after a %s of %i days ago the profile is up to date: %s',
  async (type, ago, isLatest) => {
    answer('/measurement', { items: [] });
    store.dispatch(setProfileState({ loaded: true }));
    // Anything but 0 stands for one fixed past date, not for a count of days.
    const date = ago === 0 ? today() : '2026-03-01';
    await store.dispatch(update([{ date, type, value: 80 }]));
    expect(store.getState().profile.loaded).toBe(isLatest);
  },
);

// A comma is accepted as the decimal sign. "0x10" must fail although JavaScript's own `Number`
// would read it as 16.
test.each([
  ['72,5', undefined],
  ['250', undefined],
  ['-4', undefined],
  ['250,01', 'Maksmylana dopuszczalna wartość to 250.'],
  ['1,2,3', 'Błędnie wypełnione pole.'],
  ['0x10', 'Błędnie wypełnione pole.'],
  ['', 'To Pole jest wymagane.'],
])('"%s" as a value: %s', (text, message) => {
  expect(v.safeParse(validators.default, text).issues?.[0].message).toBe(message);
  // The two validators differ in the empty text alone: required by one, accepted by the other.
  expect(v.safeParse(validators.defaultOptional, text).issues?.[0].message).toBe(
    text === '' ? undefined : message,
  );
});
