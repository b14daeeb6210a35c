/*
 * Runs the start of the app as the intro does: the user agent, then the sign-in of a stored token,
 * which goes on through restoreSignIn to the profile and from there to the app or the wizard. The
 * token is checked both in the state and in storage, as a start fills the first from the second.
 * Navigation is mocked, so its calls tell where a start has led.
 */
import { navigate } from '@/core/navigation/navigate';
import { redirectToMain } from '@/core/navigation/redirects';
import { store } from '@/core/store/store';
import { deviceFacts } from '@/platform/deviceFacts';
import { push } from '@/platform/push';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { getAuthToken, setAuthToken } from '../signInData';
import { authDefaults, setAuthState } from '../store';
import { refreshFcmToken } from './refreshFcmToken';
import { initAuth, initUserAgent } from './startUp';

jest.mock('@/core/navigation/navigate');
jest.mock('@/core/navigation/redirects');

const auth = () => store.getState().auth;

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(setAuthState(authDefaults));
  // restoreSignIn reports the push id after each loaded profile, so the tests that get that far
  // need an answer here.
  answer('/user/profile/firebase', {});
});

// Also puts back the replaced locale and version, which clearAllMocks in beforeEach would leave in
// place.
afterEach(() => jest.restoreAllMocks());

test('the user agent names device, system, language and version; the app starts without it too', async () => {
  const device = jest.spyOn(deviceFacts, 'getWebUserAgent').mockResolvedValue('Device/1');
  jest.replaceProperty(deviceFacts, 'locale', 'pl_PL');
  jest.replaceProperty(deviceFacts, 'appVersion', '1.0.0');
  await store.dispatch(initUserAgent());
  // The "A" is the first letter of the platform's name in upper case.
  expect(auth().userAgent).toBe('Device/1 A/pl_PL/1.0.0');
  device.mockRejectedValue(new Error('unknown'));
  // Has no expectation of its own: the test would fail if the rejection got through.
  await store.dispatch(initUserAgent());
});

test('without a stored token nothing is asked', async () => {
  await setAuthToken('');
  await store.dispatch(initAuth());
  expect(requestsTo()).toEqual([]);
  expect(redirectToMain).not.toHaveBeenCalled();
});

test('a stored token of a complete profile leads to the app', async () => {
  await setAuthToken('stored');
  answer('/user/profile', { User: { personal: {}, profile: { user_complete: 1 }, studio: {} } });
  await store.dispatch(initAuth());
  // restoreSignIn doesn't wait for the push id to be sent, so the request may still be on its way
  // when initAuth is done.
  await settle();
  expect(requestsTo('/user/profile/firebase')).toHaveLength(1);
  expect(requestsTo('/user/profile')[0]?.headers.Authorization).toBe('Bearer stored');
  expect(redirectToMain).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});

test('an incomplete profile leads to the wizard, whose steps are there when it opens', async () => {
  await setAuthToken('stored');
  const profile = { user_complete: 0, user_goal: 'lose_weight', user_activity: 0 };
  const User = { gender: 'male', birthday: '1990-05-01', personal: {}, profile, studio: {} };
  answer('/user/profile', { User });
  let steps: string[] = [];
  // The steps are read at the moment of navigation; read after the start, they would not show that
  // they were there in time.
  jest.mocked(navigate).mockImplementation(() => {
    steps = store.getState().completeProfile.fields;
  });
  await store.dispatch(initAuth());
  expect(navigate).toHaveBeenCalledWith('CompleteProfile', { screen: 'CompleteProfile' });
  // Goal, gender and birthday are given and an activity of 0 adds no step, which leaves weight and
  // height.
  expect(steps).toEqual(['userWeight', 'userHeight']);
});

test('a profile that can not be loaded stops the start and keeps the token for the next one', async () => {
  await setAuthToken('stored');
  // A lost connection is no expired login, so restoreSignIn throws it on without clearing any
  // data.
  loseConnection('/user/profile');
  await expect(store.dispatch(initAuth())).rejects.toBeTruthy();
  expect(auth().token).toBe('stored');
  expect(await getAuthToken()).toBe('stored');
  expect(redirectToMain).not.toHaveBeenCalled();
});

test('a stored token that has expired is forgotten', async () => {
  await setAuthToken('expired');
  answer('/user/profile', { errno: 6401, error: '' });
  // The failure still reaches the caller after the data is cleared, so the start doesn't go on to
  // the app.
  await expect(store.dispatch(initAuth())).rejects.toMatchObject({ errno: 6401 });
  expect(auth().token).toBe('');
  expect(await getAuthToken()).toBeFalsy();
});

test('the service learns where push messages go, also that they go nowhere', async () => {
  const permission = jest.spyOn(push, 'hasPermission').mockResolvedValue(true);
  const token = jest.spyOn(push, 'getToken').mockResolvedValue('push');
  await store.dispatch(refreshFcmToken());
  token.mockRejectedValue(new Error('no service'));
  await store.dispatch(refreshFcmToken());
  permission.mockResolvedValue(false);
  await store.dispatch(refreshFcmToken());
  loseConnection('/user/profile/firebase');
  await store.dispatch(refreshFcmToken());
  // In order: a token, a token that could not be had, no permission, and no permission with the
  // connection lost. The last is sent all the same, and its failure stays inside the thunk.
  expect(requestsTo().map(({ data }) => data)).toEqual([
    { firebaseId: 'push' },
    { firebaseId: '' },
    { firebaseId: null },
    { firebaseId: null },
  ]);
});
