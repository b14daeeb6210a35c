/*
 * Registers a new person and signs them in with the same call. The body is split in two: name,
 * e-mail and password go to addNewcomer, which refuses a known e-mail, and the remaining device
 * fields go to welcome.
 */
import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import type { AccountStateOf } from './AccountState';
import { device, email, firstName, password } from './fields';
import { addNewcomer } from './addNewcomer';
import { welcome } from './welcome';

const SignUp = v.object({
  ...device,
  name: firstName,
  email,
  password,
  os: v.optional(v.string()),
});

export function registerSignUp(service: DemoService, stateOf: AccountStateOf): void {
  service.openApi.post('/user/register', async (call) => {
    const { name, email, password, ...from } = await call.read(SignUp);
    const account = addNewcomer(service.accounts, { name, email, password });
    return welcome(service, call, account, stateOf(account), from);
  });
}
