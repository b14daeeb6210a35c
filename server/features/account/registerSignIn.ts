/*
 * Signs people in and out and keeps the push id of their device up to date. Sign-in checks the
 * account, then the password, then the status, and only an account with status ok goes on to
 * welcome, which stores the device and issues the token.
 */
import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import type { AccountStateOf } from './AccountState';
import { device } from './fields';
import { welcome } from './welcome';

const SignIn = v.object({
  ...device,
  login: v.string(),
  password: v.string(),
  os: v.optional(v.string()),
});

export function registerSignIn(service: DemoService, stateOf: AccountStateOf): void {
  service.openApi.post('/user/login', async (call) => {
    const { login, password, ...from } = await call.read(SignIn);
    const account = service.accounts.find(login);
    if (!account) return fail(errorCodes.noSuchAccount, 'Konto nie istnieje.');
    if (!account.password.matches(password)) {
      return fail(errorCodes.wrongSignIn, 'Błędne dane logowania.');
    }
    // Comes after the password check, so the status is told only to those who know the password.
    // The app gets no user and no token with it.
    if (account.signInStatus !== 'ok') return { status: account.signInStatus };
    return { status: 'ok', ...welcome(service, call, account, stateOf(account), from) };
  });

  service.api.post('/user/logout', ({ account, request }) => {
    service.tokens.revoke(request.header('Authorization'));
    // The next person on this phone must not read messages meant for this one.
    stateOf(account).pushId = null;
  });

  service.api.post('/user/profile/firebase', async (call) => {
    const { firebaseId } = await call.read(v.object({ firebaseId: device.firebaseId }));
    // A missing id arrives as null and clears the stored one.
    stateOf(call.account).pushId = firebaseId;
  });
}
