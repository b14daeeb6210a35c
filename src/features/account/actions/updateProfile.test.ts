/*
 * Runs the thunks that change the profile against the real store, with prepared answers per path,
 * and checks what `auth` holds afterwards. The cases are answers that come in the wrong order, get
 * lost or announce news in a header. Each test first sets the sign-in state and the answers, then
 * dispatches, because a change compares `auth` before and after its request.
 */
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { loadKeychain, setKeychain } from '../signInData';
import { setAuthState } from '../store';
import { getProfile } from './getProfile';
import {
  updateLogin,
  updateProfile,
  updateProfileAvatar,
  updateProfileMarketing,
} from './updateProfile';

/**
 * The empty sub-records are needed: mapResToProfileState reads from `personal`, `profile` and
 * `studio` and throws where one is missing.
 */
const user = (name: string, marketingEmail: boolean) => ({
  User: { marketingEmail, personal: { name }, profile: {}, studio: {} },
});

test('an answer that comes late does not bring back what was changed meanwhile', async () => {
  store.dispatch(setAuthState({ token: 'token' }));
  answer('/user/profile/questionnaire', user('Ewa', false));
  answer('/user/profile/marketing', user('Ewa', true));
  answer('/user/profile', user('Ewa', true));
  // The held answer still says marketingEmail false. When it is released, `auth` is no longer the
  // object the rename began with, so the thunk marks the profile as outdated before it stores the
  // old value; the load below then brings true.
  const release = holdAnswers('/user/profile/questionnaire');
  const rename = store.dispatch(updateProfile({ name: 'Ewa' }));
  await store.dispatch(updateProfileMarketing({ email: true, phone: false }));
  release();
  await rename;
  await store.dispatch(getProfile()); // it is marked as outdated
  expect(store.getState().auth).toMatchObject({ userName: 'Ewa', marketingEmail: true });
});

test('a change whose answer got lost is no failure when the profile shows it', async () => {
  store.dispatch(setAuthState({ token: 'token', userName: 'Anna' }));
  loseConnection('/user/profile/questionnaire');
  loseConnection('/user/profile/marketing');
  answer('/user/profile', user('Ewa', true));
  await store.dispatch(updateProfile({ name: 'Ewa' }));
  expect(store.getState().auth.userName).toBe('Ewa');
  await store.dispatch(updateProfileMarketing({ email: true, phone: false }));
  // The loaded profile has no marketingPhone, and its default counts as not granted. So phone
  // false matched above, while phone true doesn't: one field that differs makes `find` return
  // undefined, and the lost connection reaches the caller.
  const consents = { email: true, phone: true };
  await expect(store.dispatch(updateProfileMarketing(consents))).rejects.toBe(CONNECTION_MESSAGE);
});

test('a picture whose answer got lost is sent once more, whatever address the old one has by now', async () => {
  store.dispatch(setAuthState({ token: 'token', userAvatar: 'ania.webp?signed=1' }));
  const withPicture = (user_avatar: string) => ({
    User: { ...user('Ania', true).User, profile: { user_avatar } },
  });
  // Only the query differs from the stored address, the picture is the same. Comparing addresses
  // would take the old picture for a new one.
  answer('/user/profile', withPicture('ania.webp?signed=2'));
  loseConnection('/user/profile/avatar');
  const changePicture = () => store.dispatch(updateProfileAvatar({ image: 'data:image/png,' }));
  // Without `fields`, `find` sends the picture again instead of loading the profile. Here the
  // second answer is lost too, so the change fails.
  await expect(changePicture()).rejects.toBe(CONNECTION_MESSAGE);

  const release = holdAnswers('/user/profile/avatar');
  const changed = changePicture();
  await settle();
  answer('/user/profile/avatar', withPicture('ewa.webp'));
  release();
  await changed;
  expect(store.getState().auth.userAvatar).toBe('ewa.webp');
});

test('a change that nobody knows the outcome of shows as soon as the profile can be read', async () => {
  store.dispatch(setAuthState({ token: 'token', userName: 'Anna' }));
  loseConnection('/user/profile/questionnaire');
  // With this load lost as well, `find` can't tell whether the name was changed. The change
  // rejects, and the profile has to count as outdated for getProfile to fetch "Ewa" below.
  loseConnection('/user/profile');
  await expect(store.dispatch(updateProfile({ name: 'Ewa' }))).rejects.toBe(CONNECTION_MESSAGE);
  answer('/user/profile', user('Ewa', true));
  await store.dispatch(getProfile());
  expect(store.getState().auth.userName).toBe('Ewa');
});

test('news that comes with the answer to a change reaches the profile', async () => {
  store.dispatch(setAuthState({ token: 'token', newMessage: false }));
  const headers = { 'x-user-new-message': '1' };
  // The body has no newMessage, which isYes reads as false. Only the header hints at the message,
  // and only a load of the profile brings true.
  answer('/user/profile/questionnaire', user('Ewa', false), { headers });
  answer('/user/profile', { User: { ...user('Ewa', false).User, newMessage: true } });
  await store.dispatch(updateProfile({ name: 'Ewa' }));
  await new Promise((resolve) => setTimeout(resolve, 10));
  await store.dispatch(getProfile());
  expect(store.getState().auth).toMatchObject({ userName: 'Ewa', newMessage: true });
});

test.each([
  ['ania', 'ewa'],
  ['ania@example.com', 'ania@example.com'],
])('after a change of the login, who signed in as "%s" is remembered as "%s"', async (was, is) => {
  // updateLogin compares in lower case: "ania" equals "Ania" and becomes "ewa", while the e-mail
  // address differs and stays. The password is kept in both cases.
  store.dispatch(setAuthState({ token: 'token', userDisplay: 'Ania' }));
  await setKeychain(was, 'malina1');
  answer('/user/profile/login', user('Ewa', false));
  await store.dispatch(updateLogin({ login: 'ewa' }));
  expect(await loadKeychain()).toEqual({ login: is, password: 'malina1' });
});
