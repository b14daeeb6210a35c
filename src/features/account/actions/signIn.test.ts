/*
 * Drives the ways into an account, by sign-in, sign-up and service activation, through the real
 * store with prepared answers and mocked redirects. Each test then looks at what is left behind:
 * the auth state, the stored token, the remembered login and the redirect. These stores are shared
 * by all tests, so beforeEach puts them back to a signed-out state. Held answers let the last test
 * decide which of two overlapping requests finishes first.
 */
import { NativeModules } from 'react-native';
import * as analytics from '@/core/analytics';
import { redirectToMain, redirectToSignInComplete } from '@/core/navigation/redirects';
import { store } from '@/core/store/store';
import { updateData } from '@/features/irrigation/store';
import { localNotifications } from '@/platform/localNotifications';
import { secureStore } from '@/platform/secureStore';
import { answer, holdAnswers, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import {
  getAuthToken,
  loadKeychain,
  resetKeychain,
  setAuthToken,
  setKeychain,
} from '../signInData';
import { authDefaults, setAuthState } from '../store';
import { SignIn, SignInComplete } from './signIn';
import { SignUp } from './signUp';

jest.mock('@/core/navigation/redirects');

const accepted = {
  status: 'ok',
  User: { user_display: 'ewa', personal: {}, profile: { user_complete: 1 }, studio: {} },
  Auth: { access_token: 'token' },
};
/**
 * The password is the same in all three inputs, so a row that enters by e-mail only has to replace
 * the login.
 */
const data = { login: 'ewa', password: 'pass' };
const person = { newAccount: true, name: 'Ewa', email: 'ewa@example.com', password: 'pass' };
const activation = {
  service_login: 'sl',
  service_password: 'sp',
  register_name: 'Ewa',
  register_email: 'ewa@example.com',
  register_password: 'pass',
};

const setUserId = jest.spyOn(analytics, 'setUserId');

beforeEach(async () => {
  jest.clearAllMocks();
  // clearAllMocks forgets calls but keeps implementations, so the rejection set in a test below
  // would otherwise stay.
  setUserId.mockResolvedValue();
  // The leftover name shows whether a test replaced the auth state: it turns to "" after an entry
  // and stays Anna where nobody gets in.
  store.dispatch(setAuthState({ ...authDefaults, userName: 'Anna' }));
  await setAuthToken('');
  await resetKeychain();
});

test.each([
  ['sign-in', '/user/login', () => SignIn(data), data],
  ['sign-up', '/user/register', () => SignUp(person), { ...data, login: person.email }],
  [
    'a service on a new account',
    '/user/register/service',
    () => SignInComplete(activation),
    { ...data, login: person.email },
  ],
  [
    'a service on an account that exists',
    '/user/login/service',
    () => SignInComplete(activation, false),
    { ...data, login: person.email },
  ],
])('%s leads into an empty app and is remembered', async (_, path, action, remembered) => {
  // Both have come after Anna had left.
  store.dispatch(updateData({ syncId: 'of Anna' }));
  const removeMessages = jest.spyOn(localNotifications, 'removeAll');
  const clearCookies = (NativeModules.Networking.clearCookies = jest.fn());
  answer(path, accepted);
  await store.dispatch(action());
  expect(store.getState().irrigation.syncId).toBe('');
  expect(removeMessages).toHaveBeenCalled();
  expect(clearCookies).toHaveBeenCalled();
  expect(store.getState().auth).toMatchObject({ token: 'token', userName: '' });
  expect(await getAuthToken()).toBe('token');
  expect(await loadKeychain()).toEqual(remembered);
  // Comparing the whole list of calls also fails on a second report or on one with another id.
  expect(setUserId.mock.calls).toEqual([['ewa']]);
  expect(redirectToMain).toHaveBeenCalledTimes(1);
});

test.each([
  ['/user/login', () => SignIn(data)],
  ['/user/register', () => SignUp(person)],
])('%s: an accepted user gets in though nothing can be kept', async (path, action) => {
  // Restored at the end because clearAllMocks would leave both rejecting, and the next beforeEach
  // writes to the same store.
  const failing = [
    jest.spyOn(secureStore, 'setCredentials').mockRejectedValue(undefined),
    jest.spyOn(secureStore, 'setToken').mockRejectedValue(undefined),
  ];
  setUserId.mockRejectedValue(new Error('no analytics'));
  answer(path, accepted);
  await store.dispatch(action());
  expect(redirectToMain).toHaveBeenCalledTimes(1);
  failing.forEach((spy) => spy.mockRestore());
});

// This answer takes the branch that skips enterAccount: the login is remembered for the form, but
// token and name stay as they were.
test('a login of a service without an account opens the activation and stores no sign-in', async () => {
  answer('/user/login', { status: 'service_register_required' });
  await store.dispatch(SignIn(data));
  expect(redirectToSignInComplete).toHaveBeenCalledWith({
    service_login: 'ewa',
    service_password: 'pass',
  });
  expect(await loadKeychain()).toEqual(data);
  expect(store.getState().auth).toMatchObject({ token: '', userName: 'Anna' });
  expect(setUserId).not.toHaveBeenCalled();
});

// The first two bodies reach the switch in SignIn, which turns their status into a message. The
// one with errno fails before that and comes out unchanged. None of them gets as far as writing
// the keychain.
test.each([
  [
    { status: 'service_registered_login' },
    'Usługa aktywowana, proszę zalogować się na konto przypisane do tej usługi.',
  ],
  [{ status: 'closed' }, 'Błąd usługi autoryzacji.'],
  [
    { errno: 1002, error: 'x' },
    { errno: 1002, error: 'x' },
  ],
])('%j is refused', async (body, failure) => {
  answer('/user/login', body);
  await expect(store.dispatch(SignIn(data))).rejects.toEqual(failure);
  expect(await loadKeychain()).toEqual({ login: '', password: '' });
});

test('a refused sign-up forgets the remembered login, not the stored token', async () => {
  await setKeychain('anna', 'old');
  await setAuthToken('stored');
  // The token is in the state as well, so the missing Authorization header below shows that
  // sign-up goes out without it.
  store.dispatch(setAuthState({ token: 'stored' }));
  answer('/user/register', { errno: 1005 });
  await expect(store.dispatch(SignUp(person))).rejects.toEqual({ errno: 1005 });
  expect(await loadKeychain()).toEqual({ login: '', password: '' });
  expect(await getAuthToken()).toBe('stored');
  const [sent] = requestsTo('/user/register');
  expect(sent?.data).toMatchObject(person);
  expect(sent?.headers.Authorization).toBeUndefined();
});

// The rows swap the two requests, so that either kind is overtaken by the other. In the first row
// the keychain must end with the login of the sign-in, which also shows that the failing sign-up
// did not reset it.
test.each([
  ['sign-up', '/user/register', () => SignUp(person), '/user/login', () => SignIn(data), data],
  [
    'sign-in',
    '/user/login',
    () => SignIn(data),
    '/user/register',
    () => SignUp(person),
    { ...data, login: person.email },
  ],
])('a hanging %s, once left, lets nobody in: who asks last does', async (...row) => {
  const [, path, action, nextPath, nextAction, remembered] = row;
  answer(path, { ...accepted, Auth: { access_token: 'of the first' } });
  answer(nextPath, accepted);
  const releaseFirst = holdAnswers(path);
  const releaseNext = holdAnswers(nextPath);
  // Catching at once turns the rejection into a value to compare and keeps it from going unhandled
  // while the test awaits other things.
  const first = store.dispatch(action()).catch((failure: unknown) => failure);
  await settle(); // the request is out
  const next = store.dispatch(nextAction());
  await settle();
  // The second answer is still held, so a redirect at this point could only come from the first
  // request. Its failure is "", the sign that somebody else has taken over.
  releaseFirst();
  expect(await first).toBe('');
  expect(redirectToMain).not.toHaveBeenCalled();
  releaseNext();
  await next;
  expect(await loadKeychain()).toEqual(remembered);
  // The first answer carried 'of the first', so this token can only come from the second.
  expect(store.getState().auth.token).toBe('token');
});
