/*
 * Closes a person's account once they have entered their password again. The reasons are noted and
 * the push id is dropped before the account itself is closed.
 */
import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { outdatePlan } from '../../core/outdatePlan';
import type { AccountStateOf } from './AccountState';

const Closing = v.object({
  reasons: v.array(v.string()),
  description: v.optional(v.string(), ''),
  password: v.string(),
});

export function registerClosing(service: DemoService, stateOf: AccountStateOf): void {
  service.api.post('/user/close', async (call) => {
    const { password, reasons, description } = await call.read(Closing);
    // A wrong password ends the call before state, partner or account are touched.
    if (!call.account.password.matches(password)) {
      return fail(errorCodes.refused, 'Podane hasło jest nieprawidłowe.');
    }
    const state = stateOf(call.account);
    state.closing = { reasons, description, at: service.clock.now().toISOString() };
    state.pushId = null;
    // The partner's plan is outdated as well, but only the caller's account is closed.
    if (call.account.partner) outdatePlan(call.account.partner);
    service.accounts.close(call.account);
  });
}
