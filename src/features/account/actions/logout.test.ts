/*
 * Checks what a sign-out, an expired login and a closed account remove from the device, and what
 * has to outlive them. Each test fills a store of its own with `usedStore`, runs one of these ways
 * out and looks at what is left. Device storage and files don't belong to that store, so the token
 * and the remembered login are written again before each test. Held and lost answers put a wipe or
 * another user between a request and its answer.
 */
import { setUserId } from '@react-native-firebase/analytics';
import { File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { applyMiddleware, createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { redirectToDeleteInfo, redirectToLogin } from '@/core/navigation/redirects';
import { rootReducer, type RootState } from '@/core/store/rootReducer';
import type { AppDispatch } from '@/core/store/store';
import {
  loadFromStorageTraining,
  saveInStorageTraining,
} from '@/features/trainingLog23/deviceStorage';
import { keyValueStore } from '@/platform/keyValueStore';
import { localNotifications } from '@/platform/localNotifications';
import { secureStore } from '@/platform/secureStore';
import { workingCopies } from '@/platform/workingCopies';
import { answer, holdAnswers, loseConnection } from '@/testing/answerRequests';
import { getProfileAPI } from '../requests';
import { getAuthToken, loadKeychain, setAuthToken, setKeychain } from '../signInData';
import { setAuthState } from '../store';
import { deleteAccount } from './deleteAccount';
import { clearAllData } from './clearAllData';
import { logout } from './logout';
import { SignIn } from './signIn';

jest.mock('@/core/navigation/redirects');

/**
 * The initial state of all slices. `usedStore` takes the names from here, so a slice added to the
 * app is covered without a change to these tests.
 */
const fresh = rootReducer(undefined, { type: '' });
/**
 * `auth` stays although its token is emptied: `enterAccount` compares the `userEmail` in it with
 * that of whoever signs in next.
 */
const KEPT = ['auth', 'articles', 'legal', 'social'];

/** A store in which every slice holds something of the last user. */
const usedStore = () => {
  // Copies each slice, so neither the mark nor the token set below gets into `fresh`, which the
  // tests share.
  const slices = Object.entries(fresh).map(([name, slice]) => [name, { ...slice, used: true }]);
  const state = Object.fromEntries(slices) as RootState;
  state.auth.token = 'token';
  return createStore(rootReducer, state, applyMiddleware<AppDispatch, RootState>(thunk));
};

/**
 * A slice that was set back to its initial state has lost the mark `used`; those listed were left
 * alone.
 */
const usedSlices = (state: RootState) =>
  Object.entries(state).flatMap(([name, slice]) => ('used' in slice ? [name] : []));

const signIn = () => SignIn({ login: 'ewa', password: 'pass' });
const deletion = { reasons: ['other'], description: '', password: 'pass' };

const removeAll = jest.spyOn(localNotifications, 'removeAll');
/**
 * Without a replacement the spy still stores the token, so tests can read it back, and a single
 * write can be made to fail.
 */
const storeToken = jest.spyOn(secureStore, 'setToken');

beforeEach(async () => {
  jest.clearAllMocks();
  removeAll.mockResolvedValue();
  await setAuthToken('token');
  await setKeychain('ewa', 'pass');
});

test('the wipe leaves the remembered login and the slices that are nobody’s', async () => {
  const store = usedStore();
  await store.dispatch(clearAllData());
  expect(usedSlices(store.getState()).sort()).toEqual([...KEPT].sort());
  expect(await getAuthToken()).toBeFalsy();
  expect(store.getState().auth.token).toBe(''); // or the next sign-in would send it
  expect(await loadKeychain()).toEqual({ login: 'ewa', password: 'pass' });
  expect(removeAll).toHaveBeenCalledTimes(1);
  // The last call must have taken the user's id away from analytics, which null does.
  expect(jest.mocked(setUserId).mock.lastCall![1]).toBeNull();
});

// The columns are the test's name, the `email` in the sign-in answer, what happens after the wipe,
// and whether the unsent photo is still there at the end.
test.each([
  ['a sign-out takes them too', 'ewa', logout, false],
  ['the next user doesn’t get them', 'ola', signIn, false],
  ['their owner goes on with them', 'ewa', signIn, true],
])('photos not sent yet outlive an expired login: %s', async (_, email, next, isKept) => {
  const seen = jest.spyOn(Image, 'clearDiskCache');
  const photos = ['lost.jpeg', 'unsent.jpeg'].map((name) => {
    const photo = new File(Paths.cache, 'ImagePicker', name);
    photo.create({ intermediates: true, overwrite: true });
    return photo;
  });
  // Only the second photo is noted as a working copy. The wipe therefore discards 'lost.jpeg' and
  // keeps 'unsent.jpeg'.
  workingCopies.note(photos[1]!.uri);
  const areThere = () => photos.map(({ exists }) => exists);
  const store = usedStore();
  store.dispatch(setAuthState({ userEmail: 'ewa' }));
  await store.dispatch(clearAllData());
  expect(seen).toHaveBeenCalledTimes(1);
  expect(areThere()).toEqual([false, true]);
  const User = { email, personal: {}, profile: { user_complete: 1 }, studio: {} };
  answer('/user/login', { status: 'ok', User, Auth: {} });
  // The store still has `userEmail` 'ewa'. A sign-in as 'ola' differs from it, so `enterAccount`
  // discards the photo; a sign-in as 'ewa' matches and keeps it.
  await store.dispatch(next());
  expect(areThere()).toEqual([false, isKept]);
});

test('films that the phone has kept go with whoever has seen them', async () => {
  const film = new File(Paths.cache, 'ExpoVideoCache', 'film.exo');
  film.create({ intermediates: true });
  await usedStore().dispatch(clearAllData());
  expect(film.exists).toBe(false);
});

test('an answer that comes after the wipe reaches nobody', async () => {
  answer('/user/profile', { User: {} });
  const release = holdAnswers('/user/profile');
  const late = getProfileAPI();
  await new Promise(setImmediate); // the request is out
  // The request itself gets a proper answer; the wipe in between is what makes the call reject.
  await usedStore().dispatch(clearAllData());
  release();
  await expect(late).rejects.toBe('');
});

test('each step of the wipe runs though the others fail', async () => {
  const store = usedStore();
  // The token written before the test is already stored, so this failure hits the write of the
  // wipe. `attempt` keeps it, and the failing removal of notifications, from stopping the rest.
  storeToken.mockRejectedValueOnce(undefined);
  removeAll.mockRejectedValueOnce(new Error('no service'));
  await store.dispatch(clearAllData());
  expect(usedSlices(store.getState())).toHaveLength(KEPT.length);
  expect(removeAll).toHaveBeenCalled();
});

test('signing out works without a connection; the stored token goes before the redirect', async () => {
  const store = usedStore();
  loseConnection('/user/logout');
  // The checks run inside the redirect, since the order is the point: at the end of `logout` both
  // would hold even if the redirect had come first.
  jest.mocked(redirectToLogin).mockImplementationOnce(() => {
    expect(storeToken).toHaveBeenLastCalledWith('');
    expect(store.getState().auth.token).toBe('');
  });
  await store.dispatch(logout());
  // Also shows that the checks inside the mock have run.
  expect(redirectToLogin).toHaveBeenCalledTimes(1);
  expect(await getAuthToken()).toBeFalsy();
});

test('a late answer signs nobody else out', async () => {
  const store = usedStore();
  answer('/user/logout', {});
  const release = holdAnswers('/user/logout');
  const late = store.dispatch(logout());
  await store.dispatch(clearAllData()); // the login expired meanwhile
  store.dispatch(setAuthState({ token: 'of the next user' }));
  release();
  await late;
  expect(store.getState().auth.token).toBe('of the next user');
  // The screen belongs to the next user by now, so the late answer mustn't lead them to the
  // sign-in form.
  expect(redirectToLogin).not.toHaveBeenCalled();
});

test('a refused deletion changes nothing', async () => {
  const store = usedStore();
  const before = store.getState();
  answer('user/close', { errno: 1, error: 'Błędne hasło' });
  await expect(store.dispatch(deleteAccount(deletion))).rejects.toMatchObject({ errno: 1 });
  // The very same state object: no slice may have been replaced on the way to the refusal.
  expect(store.getState()).toBe(before);
  expect(await getAuthToken()).toBe('token');
  expect(redirectToDeleteInfo).not.toHaveBeenCalled();
});

test('an account whose closing was answered to nobody is closed once its login has expired', async () => {
  const store = usedStore();
  loseConnection('user/close');
  // The login still works, so nothing shows that the account is closed, and the deletion is
  // rejected.
  answer('/user/profile', { User: {} });
  await expect(store.dispatch(deleteAccount(deletion))).rejects.toBeTruthy();
  expect(redirectToDeleteInfo).not.toHaveBeenCalled();
  // Now the profile request fails with an expired login, which `closeAccount` turns into success.
  answer('/user/profile', { errno: 6401 });
  await store.dispatch(deleteAccount(deletion));
  expect(redirectToDeleteInfo).toHaveBeenCalledTimes(1);
});

test('a closed account is forgotten on this device, whatever fails', async () => {
  const store = usedStore();
  answer('user/close', {});
  store.dispatch(setAuthState({ userEmail: 'ewa@example.com' }));
  await saveInStorageTraining({ items: [], userEmail: 'ewa@example.com' }, 'ewa@example.com');
  // Device storage keys that say something about the user. Each is filled here and has to be empty
  // after the deletion.
  const naming = ['@googleFit', '@caloriesTableHistory', '@promoData'];
  for (const key of naming) await keyValueStore.setText(key, 'ewa@example.com');
  storeToken.mockRejectedValueOnce(undefined);
  removeAll.mockRejectedValueOnce(new Error('no service'));
  await store.dispatch(deleteAccount(deletion));
  expect(await Promise.all(naming.map(keyValueStore.getText))).toEqual([null, null, null]);
  expect(redirectToDeleteInfo).toHaveBeenCalledTimes(1);
  expect(store.getState().auth.token).toBe('');
  expect(usedSlices(store.getState())).toHaveLength(KEPT.length);
  // Here a deletion goes further than `clearAllData`, which leaves the remembered login:
  // `resetKeychain` empties it.
  expect(await loadKeychain()).toEqual({ login: '', password: '' });
  expect(await loadFromStorageTraining('ewa@example.com')).toBeNull();
});

// The columns are the test's name, the token in the store when the answer comes, and whether the
// user is still told of the deletion.
test.each([
  ['the sign-in form is open', '', true],
  ['somebody else has signed in', 'of the next user', false],
])('a deletion is answered when %s', async (_, token, isTold) => {
  const store = usedStore();
  answer('user/close', {});
  store.dispatch(setAuthState({ userEmail: 'ewa@example.com' }));
  await saveInStorageTraining({ items: [], userEmail: 'ewa@example.com' }, 'ewa@example.com');
  const release = holdAnswers('user/close');
  const late = store.dispatch(deleteAccount(deletion));
  // Ends the sign-in under which the deletion was sent, so in both rows the number has changed and
  // the token decides: an empty one means that nobody else is here.
  await store.dispatch(clearAllData()); // the closed account's login has expired
  store.dispatch(setAuthState({ token }));
  release();
  await late;
  expect(redirectToDeleteInfo).toHaveBeenCalledTimes(isTold ? 1 : 0);
  expect(store.getState().auth.token).toBe(token);
  // With somebody else signed in, `deleteAccount` forgets only what is kept under the closed
  // account's address, so the remembered login stays.
  expect((await loadKeychain()).login).toBe(isTold ? '' : 'ewa');
});
