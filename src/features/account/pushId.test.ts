import * as analytics from '@/core/analytics';
import { startServices } from '@/app/startServices';
import { store } from '@/core/store/store';
import { updateData } from '@/features/irrigation/store';
import { keyValueStore } from '@/platform/keyValueStore';
import { push } from '@/platform/push';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { clearAllData } from './actions/clearAllData';
import { refreshFcmToken } from './actions/refreshFcmToken';
import { logout } from './actions/logout';
import { SignIn } from './actions/signIn';
import { SignUp } from './actions/signUp';
import { initAuth } from './actions/startUp';
import { setAuthToken } from './signInData';
import { setAuthState } from './store';

jest.mock('@/core/navigation/redirects');

const accepted = {
  status: 'ok',
  User: { personal: {}, profile: { user_complete: 1 }, studio: {} },
  Auth: { access_token: 'token' },
};

/** The phone's push id as its maker's service would know it; without a connection it can't change. */
let number = 1;
let isOnline = true;
const deleteToken = jest.spyOn(push, 'deleteToken');
jest.spyOn(push, 'getToken').mockImplementation(async () => `id-${number}`);

beforeEach(() => {
  number = 1;
  isOnline = true;
  deleteToken.mockImplementation(async () => {
    // Thrown before the number goes up: the id stays, and so does the mark, which giveUp removes
    // only after a deletion that succeeded.
    if (!isOnline) throw new Error('SERVICE_NOT_AVAILABLE');
    number += 1;
  });
  answer('/user/login', accepted);
  answer('/user/register', accepted);
  answer('/user/logout', {});
});
// Fake timers left on could stall the waits of the next test.
afterEach(() => jest.useRealTimers());

const signIn = () => store.dispatch(SignIn({ login: 'ewa', password: 'pass' }));
const toldIds = (path = '/user/login') =>
  requestsTo(path).map(({ data }) => (data as { firebaseId: string }).firebaseId);

test('whoever signs in is reached under a new id, which another try after a refusal keeps', async () => {
  await signIn();
  await store.dispatch(logout());
  // A refusal is an answer, not a lost one, so withPushId leaves no new mark and the next try
  // still carries id-3.
  answer('/user/login', { errno: 1002 });
  await signIn().catch(() => undefined);
  answer('/user/login', accepted);
  await signIn();
  expect(toldIds()).toEqual(['id-2', 'id-3', 'id-3']);
});

test('a phone that can’t reach Google signs in all the same, and tells its id once it is there', async () => {
  jest.useFakeTimers();
  answer('/user/profile/firebase', {});
  // Never settles, so the sign-in has to get through without waiting for it.
  jest.spyOn(analytics, 'setUserId').mockReturnValue(new Promise(() => undefined));
  let reachGoogle = () => {};
  // This one deletion hangs until reachGoogle is called and then resolves without raising the
  // number, which is why the id told at the end is still id-1.
  deleteToken.mockReturnValueOnce(new Promise((resolve) => (reachGoogle = resolve)));
  const signedIn = signIn();
  await jest.advanceTimersByTimeAsync(8_000);
  await signedIn;
  expect(toldIds()).toEqual(['']);
  const refreshed = store.dispatch(refreshFcmToken()); // the first tab opens
  // Tries queue behind one another through `lastTry`, so awaiting the refresh before this call
  // could wait forever.
  reachGoogle();
  await refreshed;
  expect(toldIds('/user/profile/firebase')).toEqual(['id-1']);
});

test('without a connection the id goes as soon as there is one, with nobody’s help', async () => {
  jest.useFakeTimers();
  isOnline = false;
  loseConnection('/user/logout');
  await store.dispatch(logout());
  await store.dispatch(clearAllData());
  // The waits double from 4 seconds, so a loop tries at about 0, 4, 12, 28 and 60 seconds. Those
  // up to here fail offline; the one at 60 falls into the next minute and succeeds.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(number).toBe(1);
  isOnline = true;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(number).toBe(2);
  const tries = deleteToken.mock.calls.length;
  // Ten minutes are far more than the longest wait of 60 seconds, so a loop still running would
  // show.
  await jest.advanceTimersByTimeAsync(600_000);
  expect(deleteToken).toHaveBeenCalledTimes(tries);
});

test('after a restart it goes too, as it does when a message for its last user comes', async () => {
  const background = jest.spyOn(push, 'setBackgroundHandler');
  startServices();
  // The handler that startServices registered, taken from the spy so that the test can deliver
  // messages itself.
  const [receive] = background.mock.lastCall!;
  await keyValueStore.setText('@leftPushId', 'true');
  await setAuthToken('');
  await store.dispatch(initAuth());
  await settle();
  expect(number).toBe(2);

  await keyValueStore.setText('@leftPushId', 'true');
  await setAuthToken('token');
  await receive({});
  expect(number).toBe(2); // somebody is signed in: the next refresh sees to it
  await setAuthToken('');
  // The mark set before the last message still stands, so this one, with nobody signed in, deletes
  // the id and the number goes from 2 to 3.
  await receive({});
  expect(number).toBe(3);
});

test('another user gets a new id though the last one never signed out', async () => {
  // A start that waits for its connection: somebody else signs up.
  await setAuthToken('of Anna');
  store.dispatch(setAuthState({ token: 'of Anna' }));
  // Something from another feature's state, to show that the data of the last user goes as well.
  store.dispatch(updateData({ syncId: 'of Anna' }));
  await store.dispatch(
    SignUp({ newAccount: true, name: 'Ewa', email: 'e@e.pl', password: 'pass' }),
  );
  expect(toldIds('/user/register')).toEqual(['id-2']);
  expect(store.getState().irrigation.syncId).toBe('');

  // The service has signed Ewa in, but her answer got lost.
  loseConnection('/user/login');
  await signIn().catch(() => undefined);
  answer('/user/login', accepted);
  await signIn();
  // id-3 went out with the try whose answer was lost. After such a loss withPushId leaves the mark
  // again, so the next try carries id-4.
  expect(toldIds()).toEqual(['id-3', 'id-4']);
});
