/*
 * Runs `getProfile` on the app's own store with prepared answers: what a load replaces, when it
 * stores nothing, when it isn't sent, and when it is sent twice. The store outlives a single test,
 * so the token, agent and name are set again before each one.
 */
import { store } from '@/core/store/store';
import { deviceFacts } from '@/platform/deviceFacts';
import { answer, holdAnswers, requestsTo } from '@/testing/answerRequests';
import { profileOutdated, setAuthState } from '../store';
import { getProfile } from './getProfile';
import { updateProfile } from './updateProfile';

jest.mock('@/core/navigation/redirects');

/**
 * Has the three sub-records without which an answer is refused.
 */
const user = (personal: object) => ({ User: { personal, profile: {}, studio: {} } });
const auth = () => store.getState().auth;

beforeEach(() => {
  store.dispatch(setAuthState({ token: 'token', userAgent: 'agent', userName: 'Anna' }));
});

test('a profile load replaces the profile and leaves the login alone', async () => {
  jest.spyOn(deviceFacts, 'getDeviceId').mockResolvedValue('device');
  answer('/user/profile', user({ name: 'Ewa' }));
  await store.dispatch(getProfile(true));
  expect(auth()).toMatchObject({ userName: 'Ewa', token: 'token', userAgent: 'agent' });
  expect(requestsTo('/user/profile')[0]?.headers).toMatchObject({
    Authorization: 'Bearer token',
    'X-Vendor-Id': 'device',
  });
});

test('an answer without one of the sub-records is an error and stores nothing', async () => {
  answer('/user/profile', { User: { email: 'new@example.com', profile: {}, studio: {} } });
  const before = auth();
  await expect(store.dispatch(getProfile(true))).rejects.toBeTruthy();
  // `toBe` compares the object itself, so even an equal copy in the store would fail.
  expect(auth()).toBe(before);
});

test('without a signed-in user nothing is asked', async () => {
  store.dispatch(setAuthState({ token: '' }));
  await store.dispatch(getProfile(true));
  expect(requestsTo()).toEqual([]);
});

test.each([
  ['profile', () => updateProfile({ name: 'Ewa' })],
  ['weight, which the profile follows', profileOutdated],
])(
  'a load that began before a change of the %s may bring the old one, so it asks again',
  async (_, change) => {
    answer('/user/profile', user({ name: 'Anna' }));
    answer('/user/profile/questionnaire', user({ name: 'Ewa' }));
    // Holding the answer back makes sure that the change falls between the request and its answer.
    // The load then can't rely on what it gets and asks once more, which makes two requests.
    const release = holdAnswers('/user/profile');
    const load = store.dispatch(getProfile(true));
    await store.dispatch(change() as never);
    release();
    await load;
    expect(requestsTo('/user/profile')).toHaveLength(2);
  },
);
