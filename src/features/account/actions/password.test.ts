/*
 * Runs the password thunks through the real store against prepared answers, with navigation
 * mocked. The keychain and the doubt that sendPassword keeps after a lost answer outlive a test,
 * since beforeEach clears only mock calls. A test that loses an answer therefore finishes with an
 * accepted change or ends the sign-in; otherwise a later refusal would set off a second request.
 */
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { signInNumber } from '@/core/api/signInNumber';
import { navigate, pop } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { settle } from '@/testing/settle';
import { loadKeychain, resetKeychain, setKeychain } from '../signInData';
import { changePassword, recoveryAuth } from './password';

jest.mock('@/core/navigation/navigate');

const PATH = '/user/profile/password';
const change = { password: 'new', old_password: 'old' };

beforeEach(() => jest.clearAllMocks());

test('the remembered login gets the new password once the service has taken it', async () => {
  await setKeychain('ewa', 'old');
  answer(PATH, { errno: 1 });
  await expect(store.dispatch(changePassword(change))).rejects.toEqual({ errno: 1 });
  expect((await loadKeychain()).password).toBe('old');

  answer(PATH, {});
  await store.dispatch(changePassword(change));
  expect(await loadKeychain()).toEqual({ login: 'ewa', password: 'new' });
});

test('a change whose answer got lost is no wrong password the next time', async () => {
  // Two requests get lost here: the change itself, then at once the try that gives the new
  // password as the old one. The caller sees the first failure.
  loseConnection(PATH);
  await expect(store.dispatch(changePassword(change))).rejects.toBe(CONNECTION_MESSAGE);
  answer(PATH, { errno: 1 }); // the old password is none any more
  // Holding the request lets the refusal go to the first try and the acceptance to the one that
  // follows it.
  const release = holdAnswers(PATH);
  const again = store.dispatch(changePassword(change));
  await settle();
  answer(PATH, {});
  release();
  await again;
  expect(requestsTo(PATH).at(-1)!.data).toEqual({ password: 'new', old_password: 'new' });

  // The accepted try has cleared the doubt, so a refusal now costs one request, not two.
  const sent = requestsTo(PATH).length;
  answer(PATH, { errno: 1 });
  await expect(store.dispatch(changePassword(change))).rejects.toEqual({ errno: 1 });
  expect(requestsTo(PATH)).toHaveLength(sent + 1);
});

test('a lost answer says nothing of the next user’s password', async () => {
  loseConnection(PATH);
  await expect(store.dispatch(changePassword(change))).rejects.toBe(CONNECTION_MESSAGE);
  // The doubt is kept under the former sign-in number, which the current one no longer equals, so
  // no second try goes out.
  signInNumber.endSignIn();
  answer(PATH, { errno: 1 });
  const sent = requestsTo(PATH).length;
  await expect(store.dispatch(changePassword(change))).rejects.toEqual({ errno: 1 });
  expect(requestsTo(PATH)).toHaveLength(sent + 1);
});

test('who is not remembered stays so', async () => {
  await resetKeychain();
  answer(PATH, {});
  await store.dispatch(changePassword(change));
  expect(await loadKeychain()).toEqual({ login: '', password: '' });
});

test('a new code opens a fresh screen for it; a code too soon is refused', async () => {
  const screen = jest.spyOn(navigationRef, 'getCurrentRoute');
  screen.mockReturnValue({ key: 'reset', name: 'ResetPassword' });
  answer('/user/recovery/init', { status: 'sms_send', sms_num: 3 });
  await store.dispatch(recoveryAuth('600'));
  expect(pop).toHaveBeenCalledWith(1);
  expect(navigate).toHaveBeenCalledWith('Auth', {
    screen: 'ResetPassword',
    params: { phone: '600', sms_num: 3 },
  });

  answer('/user/recovery/init', { status: 'wait' });
  await expect(store.dispatch(recoveryAuth('600'))).rejects.toBe(
    'Musisz odczekać minimum 5 min na wysłanie kolejnego kodu.',
  );
  expect(navigate).toHaveBeenCalledTimes(1);

  answer('/user/recovery/init', { status: 'sms_send', sms_num: 4 });
  // The thunk reads the screen's key before its first await, so it holds 'reset' when the mock
  // turns to 'sign-in'.
  const late = store.dispatch(recoveryAuth('600'));
  screen.mockReturnValue({ key: 'sign-in', name: 'SignIn' });
  await late;
  expect(pop).toHaveBeenCalledTimes(1); // nothing closes under a user who has moved on
  expect(navigate).toHaveBeenCalledTimes(1);
});
