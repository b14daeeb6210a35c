import { store } from '@/core/store/store';
import { authDefaults, setAuthState, setProfileState } from '@/features/account/store';
import { dietPlanSetState } from '@/features/diet/store';
import { setSocialState } from '@/features/social/store';
import { tl23SetState } from '@/features/trainingLog23/store';
import { answer } from '@/testing/answerRequests';
import { API } from '@/core/api/client';
import { signInNumber } from '@/core/api/signInNumber';

const packages = { diet: { syncObject: '7' }, training: { syncObject: 'training-1' } };
const upToDate = {
  'x-sync-user-diet': '7',
  'x-sync-user-training': 'training-1',
  'x-user-new-message': '0',
};

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

/** What the headers of an answer to the path set off. */
async function effectsOf(path: string, headers: Record<string, string>, auth = {}) {
  signInNumber.endSignIn(); // for each user, each value is news once
  store.dispatch(
    setAuthState({
      ...authDefaults,
      token: 'abc',
      services: [{ service_key: 'plan', service: { packages } }],
      ...auth,
    }),
  );
  store.dispatch(setProfileState({ loaded: true }));
  store.dispatch(dietPlanSetState({ loaded: true }));
  const before = store.getState();
  answer(path, {}, { headers: { ...upToDate, ...headers } });
  await API.get(path);
  await settle();
  const after = store.getState();
  return (['profile', 'diet', 'trainingLog', 'trainingLog23'] as const).filter(
    (slice) => after[slice] !== before[slice],
  );
}

const newDiet = { 'x-sync-user-diet': '8' };
const newTraining = { 'x-sync-user-training': 'training-2' };
const message = { 'x-user-new-message': '1' };
const numbered = { ...packages, diet: { syncObject: 7 } };

test.each([
  ['nothing new', '/notifications', {}, {}, []],
  ['a new diet', '/notifications', newDiet, {}, ['profile', 'diet']],
  ['a new diet, told by the plan itself', '/plan/diet/extended', newDiet, {}, []],
  ['a new diet, told by a shopping list', 'shopping/list/5', newDiet, {}, []],
  ['a new training', '/steps', newTraining, {}, ['profile', 'trainingLog', 'trainingLog23']],
  ['told by the classic log', '/training/diary/data', newTraining, {}, ['trainingLog23']],
  ['told by the workout log', 'training/diary/v2/data', newTraining, {}, ['trainingLog']],
  ['told by the profile', '/user/profile', newTraining, {}, ['trainingLog', 'trainingLog23']],
  ['a new message', '/steps', message, {}, ['profile']],
  ['a message already known', '/steps', message, { newMessage: true }, []],
  ['the message was read elsewhere', '/steps', {}, { newMessage: true }, ['profile']],
  ['an account without a plan', '/steps', { ...newDiet, ...newTraining }, { services: [] }, []],
  [
    'a value held as a number',
    '/steps',
    {},
    { services: [{ service_key: 'plan', service: { packages: numbered } }] },
    [],
  ],
])('%s', async (_, path, headers, auth, expected) => {
  expect(await effectsOf(path, headers, auth)).toEqual(expected);
});

test('a community answer marks the feed as seen, any other one as new', async () => {
  store.dispatch(setSocialState({ currentFeed: null, lastFeed: null }));
  await effectsOf('social/profile', { 'x-social-keep-up': 'a' }, { social: {} });
  expect(store.getState().social).toMatchObject({ currentFeed: 'a', lastFeed: 'a' });
  await effectsOf('/steps', { 'x-social-keep-up': 'b' }, { social: {} });
  expect(store.getState().social).toMatchObject({ currentFeed: 'b', lastFeed: 'a' });
  await effectsOf('/steps', { 'x-social-keep-up': 'c' }, { social: null });
  expect(store.getState().social.currentFeed).toBe('b');
});

test('the check is done before the caller gets its data, also for an error with status 200', async () => {
  await effectsOf('/steps', {});
  answer('/steps', { errno: 5 }, { headers: { ...upToDate, ...newDiet } });
  await API.get('/steps').catch(() => {
    expect(store.getState().diet.dietPlan.loaded).toBe(false);
  });
  expect.assertions(1);
});

test('a log that its user has just changed is outdated only once the change is stored, or it is read twice', async () => {
  await effectsOf('/steps', {});
  store.dispatch(tl23SetState({ status: 'loaded' }));
  answer('/steps', {}, { headers: { ...upToDate, ...newTraining } });
  await API.get('/steps');
  expect(store.getState().trainingLog23.status).toBe('loaded');
  await settle();
  expect(store.getState().trainingLog23.status).toBe('');
});
