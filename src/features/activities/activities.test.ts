/*
 * Checks the activities from the catalogue's arithmetic and search up to changes whose answers get
 * lost. The tests dispatch the real thunks to the app's store, while the answers are set by path:
 * 'activity' is the list, 'activity/' a new entry and 'activity/1' a change to entry 1. An answer
 * has to be set before the request that needs it, and the order of holding, settling and releasing
 * makes up the races.
 */
import { store } from '@/core/store/store';
import { signedOut } from '@/core/store/rootReducer';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import type { ActivityEntry, SentActivity } from './records';
import { loadData } from '@/features/trainingLog/store';
import { addActivity, getAll, removeActivity } from './actions';
import { calculateBurnedKcal } from './catalogue';
import {
  filterByQuery,
  getLastAddedActivities,
  getSimilarActivities,
  lastVersionActivities,
  nestedGroupActivities,
} from './selectors';

/**
 * The id is text on purpose of the type's looseness: elsewhere the same activity appears as the
 * number 24.
 */
const walk: SentActivity = {
  date: '2027-01-05',
  activity_id: '24',
  activity_title: '',
  duration: 45,
  burned_calories: 150,
};
/**
 * The id also sets the second of `created_at`, so among ids 0 to 9 a higher one is newer. `fields`
 * comes last and can override anything, the id included.
 */
const entry = (id: number, fields: Partial<ActivityEntry> = {}): ActivityEntry => ({
  ...walk,
  id,
  created_at: `2027-01-05 10:00:0${id % 10}`,
  ...fields,
});
const logged = () => store.getState().trainingLog.items.map(({ id }) => id);

// The store is shared by the whole file, so what one test logged must not reach the next.
beforeEach(() => store.dispatch(signedOut()));

test.each([
  [80, 200, 45, 150],
  [65, 550, 30, 223],
  [60, 200, 45, 113],
  [0, 200, 45, 0],
])('%d kg at %d kcal an hour for %d min burn %d', (weight, hkcal, minutes, kcal) => {
  // The third row pins down the rounding: 60 / 80 * 200 * 0.75 is 112.5, which has to become 113.
  expect(calculateBurnedKcal(weight, hkcal, minutes)).toBe(kcal);
});

test('the catalogue is offered in groups, without the activities of older versions', () => {
  // The catalogue has 101 items; ids 9, 10 and 17 are of older versions.
  expect(lastVersionActivities).toHaveLength(98);
  const titles = nestedGroupActivities.map(({ title }) => title);
  expect([titles[0], titles[1], titles.at(-1)]).toEqual(['Aerobic', 'Biegi', 'Trening siłowy']);
  expect(getSimilarActivities('24').map(({ title }) => title)).toEqual([
    'Nordic Walking',
    'Spacer',
    'Spacer po górach',
    'Szybki marsz',
  ]);
  const similar = getSimilarActivities(17);
  // 17 is of an older version, so it isn't offered beside the 21 others of its group, whereas 24
  // above is listed among its own.
  expect([similar.length, similar.some(({ id }) => id === 17)]).toEqual([21, false]);
  // Activity 9 has no group, hence nothing similar.
  expect(getSimilarActivities(9)).toEqual([]);
});

test.each([
  ['lyzwach', 3],
  [' kraulem  PŁYWANIE ', 2],
  ['8.6', 1],
  ['160+W', 1],
  [' ', 98],
  ['nic', 0],
])('"%s" finds %d activities', (query, amount) => {
  // Case, word order, surplus spaces and Polish letters don't matter: 'lyzwach' finds the three
  // titles with 'łyżwach'. A blank query leaves the list whole.
  expect(filterByQuery(lastVersionActivities, query)).toHaveLength(amount);
});

test('what was done lately: six activities, each at its latest use, none of the own ones', () => {
  const ids = [24, 5, 0, 24, 52, 98, 29, 14, 73, 9];
  // Age 0 is the newest, with id 9. Ids alternate between number and text, so the second 24, as
  // text, must count as the same activity.
  const items = ids.map((id, age) => entry(9 - age, { activity_id: age % 2 ? String(id) : id }));
  // Reversed, so that the result can't simply follow the order of the list.
  store.dispatch(loadData({ items: [...items].reverse() }));
  const last = getLastAddedActivities(store.getState()).map(({ id }) => id);
  expect(last).toEqual([24, 5, 98, 29, 14]); // 52 is no activity, and nothing takes its place
});

test('a walk whose answer got lost is not logged twice, though another one reads the same', async () => {
  store.dispatch(loadData({ items: [entry(1)] }));
  loseConnection('activity/');
  answer('activity', { items: [entry(1)] });
  const add = (activity = walk) => store.dispatch(addActivity(activity, '', 'key'));
  // Its id was known before the sending, so it can't be the new one although every value matches.
  await expect(add()).rejects.toBeTruthy(); // the entry in the list is the first walk

  // It had arrived after all, and the service has words of its own for it.
  answer('activity', { items: [entry(2, { activity_title: 'Spacer' }), entry(1)] });
  answer('activity/2', { items: [entry(2, { duration: 60 }), entry(1)] });
  // The same key marks this as another try. It finds entry 2 and corrects that, which is why a
  // single request went to 'activity/'.
  await add({ ...walk, duration: 60 });
  expect(requestsTo('activity/')).toHaveLength(1);
  expect(store.getState().trainingLog.items[0]).toMatchObject({ id: 2, duration: 60 });

  loseConnection('activity/2');
  answer('activity', { items: [entry(2, { duration: 60 }), entry(1)] }); // this correction had not
  const shorter = { ...walk, duration: 30 };
  // The list still says 60 minutes where 30 were sent, so the change counts as not made and the
  // error is passed on.
  await expect(store.dispatch(addActivity(shorter, 2, ''))).rejects.toBeTruthy();
});

test('a list asked for before a change never replaces it', async () => {
  answer('activity', { items: [entry(1)] });
  const release = holdAnswers('activity');
  const load = store.dispatch(getAll());
  // Lets the request for the list get under way before the removal begins.
  await settle();
  answer('activity/1', { items: [] });
  const removal = store.dispatch(removeActivity(1));
  await removal;
  answer('activity', { items: [] });
  release();
  await load;
  expect(logged()).toEqual([]);
});

test('a list asked for before a change without an answer is asked for again', async () => {
  answer('activity', { items: [entry(1)] });
  const release = holdAnswers('activity');
  const load = store.dispatch(getAll());
  await settle();
  holdAnswers('activity')(); // later requests don't wait
  // With the list out of reach too, there is no telling whether the change was made, so the load
  // under way has to ask again.
  for (const path of ['activity/1', 'activity']) loseConnection(path);
  const longer = { ...walk, duration: 60 };
  await expect(store.dispatch(addActivity(longer, 1, ''))).rejects.toBeTruthy();
  answer('activity', { items: [entry(1, longer)] }); // it had arrived
  release();
  await load;
  expect(store.getState().trainingLog.items).toEqual([entry(1, longer)]);
});

test('a refused removal counts as done when the entry is gone', async () => {
  store.dispatch(loadData({ items: [entry(1)] }));
  answer('activity/1', { errno: 404, error: 'Nie ma już tej aktywności.' });
  answer('activity', { items: [entry(1)] });
  // The entry is still in the list, so the refusal stands; below, the same refusal meets a list
  // without it.
  await expect(store.dispatch(removeActivity(1))).rejects.toMatchObject({ errno: 404 });
  answer('activity', { items: [] });
  await store.dispatch(removeActivity(1));
  expect(logged()).toEqual([]);
});

test.each([
  ['no list', null, []],
  ['an entry without an id, and one without anything else', [{ duration: 45 }, { id: 2 }], [2]],
])('%s', async (_, items, known) => {
  answer('activity', { items });
  await store.dispatch(getAll(true));
  expect(logged()).toEqual(known);
  // For the first row the loop has nothing to check. In the second, entry 2 arrived with just an
  // id and has its other fields filled in.
  for (const each of store.getState().trainingLog.items) {
    expect(each).toMatchObject({ duration: 0, burned_calories: 0, activity_title: '' });
  }
});

test('a change answered without the list hasn’t emptied it: it is read anew', async () => {
  store.dispatch(loadData({ items: [entry(1)] }));
  answer('activity/', {});
  answer('activity', { items: [entry(2, { burned_calories: '150' as never }), entry(1)] });
  await store.dispatch(addActivity(walk, '', 'unanswered'));
  // The calories arrived as the text '150' and are expected as a number.
  expect(store.getState().trainingLog.items).toEqual([entry(2), entry(1)]);
});
