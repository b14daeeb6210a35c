import { randomInt } from 'node:crypto';
import { subMinutes } from 'date-fns';
import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { PasswordHash } from '../../core/PasswordHash';
import type { AccountStateOf } from './AccountState';
import { password } from './fields';

const MINUTES_BETWEEN_CODES = 5;
const MINUTES_VALID = 15;
/** After so many wrong codes the right one is void as well: nobody gets in by trying them all. */
const MOST_MISSES = 5;

/** With an e-mail address it asks for a mail; with a code from a text message it sets a password. */
const Recovery = v.union([
  v.object({ phone: v.string(), smsToken: v.string(), password }),
  v.object({ email: v.string() }),
]);

export function registerPasswords(service: DemoService, stateOf: AccountStateOf): void {
  const { accounts, api, clock, openApi, tokens } = service;
  const minutesAgo = (minutes: number) => subMinutes(clock.now(), minutes).toISOString();

  api.post('/user/profile/password', async (call) => {
    const body = await call.read(v.object({ password, old_password: v.string() }));
    if (!call.account.password.matches(body.old_password)) {
      return fail(errorCodes.refused, 'Obecne hasło jest nieprawidłowe.');
    }
    call.account.password = new PasswordHash(body.password);
    // Whoever knew the old password is out, but not the phone that changed it.
    tokens.revokeAll(call.account, call.request.header('Authorization'));
  });

  openApi.post('/user/recovery/init', async (call) => {
    const { phone } = await call.read(v.object({ phone: v.string() }));
    const account = accounts.findByPhone(phone);
    if (!account) return fail(errorCodes.noSuchAccount, 'Konto nie istnieje.');
    const state = stateOf(account);
    if (state.recoveryCode && state.recoveryCode.sentAt > minutesAgo(MINUTES_BETWEEN_CODES)) {
      return { status: 'wait' };
    }
    state.recoveryCode = {
      number: (state.recoveryCode?.number ?? 0) + 1,
      code: String(randomInt(1e8)).padStart(8, '0'),
      sentAt: clock.now().toISOString(),
      used: false,
      misses: 0,
    };
    return { status: 'sms_send', sms_num: state.recoveryCode.number };
  });

  openApi.post('/user/recovery', async (call) => {
    const body = await call.read(Recovery);
    const account = 'email' in body ? accounts.find(body.email) : accounts.findByPhone(body.phone);
    if (!account) return fail(errorCodes.noSuchAccount, 'Konto nie istnieje.');
    const state = stateOf(account);
    if ('email' in body) {
      state.recoveryMails.push(clock.now().toISOString());
      return;
    }
    const { recoveryCode } = state;
    const isValid =
      recoveryCode &&
      !recoveryCode.used &&
      recoveryCode.misses < MOST_MISSES &&
      recoveryCode.sentAt > minutesAgo(MINUTES_VALID);
    if (!isValid || recoveryCode.code !== body.smsToken) {
      if (recoveryCode) recoveryCode.misses += 1;
      return fail(errorCodes.refused, 'Błędny kod autoryzacyjny.');
    }
    recoveryCode.used = true;
    account.password = new PasswordHash(body.password);
    // Whoever knew the old password is out, and gets no more messages.
    tokens.revokeAll(account);
    state.pushId = null;
  });
}
