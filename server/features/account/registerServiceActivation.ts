/*
 * Ties a service bought outside the app to an account, either a new one or one that exists. Both
 * routes first check the service's own login and password, then settle which account receives it,
 * move the services over and sign the person in. The bought login stays behind, emptied and marked
 * as used.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import type { AccountStateOf } from './AccountState';
import { addNewcomer } from './addNewcomer';
import { device, email, firstName, password } from './fields';
import { welcome } from './welcome';

const serviceSignIn = { service_login: v.string(), service_password: v.string() };

const NewAccount = v.object({
  ...device,
  ...serviceSignIn,
  register_name: firstName,
  register_email: email,
  register_password: password,
  register_os: v.optional(v.string()),
});

const KnownAccount = v.object({
  ...device,
  ...serviceSignIn,
  email: v.string(),
  password: v.string(),
  os: v.optional(v.string()),
});

/** A service bought outside the app has a login of its own until it is tied to an account. */
export function registerServiceActivation(service: DemoService, stateOf: AccountStateOf): void {
  const { accounts, openApi } = service;

  openApi.post('/user/register/service', async (call) => {
    const body = await call.read(NewAccount);
    // Checked before the newcomer is added, so wrong service details leave no half-made account
    // behind.
    const bought = findBoughtService(service, body.service_login, body.service_password);
    const account = addNewcomer(accounts, {
      name: body.register_name,
      email: body.register_email,
      password: body.register_password,
    });
    handOver(bought, account);
    return welcome(service, call, account, stateOf(account), { ...body, os: body.register_os });
  });

  openApi.post('/user/login/service', async (call) => {
    const body = await call.read(KnownAccount);
    const bought = findBoughtService(service, body.service_login, body.service_password);
    const account = accounts.find(body.email);
    if (!account) return fail(errorCodes.noSuchAccount, 'Konto nie istnieje.');
    // The receiving account must be an ordinary one; a bought service cannot be tied to another
    // bought service.
    if (account.signInStatus !== 'ok' || !account.password.matches(body.password)) {
      return fail(errorCodes.wrongSignIn, 'Błędne dane logowania.');
    }
    handOver(bought, account);
    return welcome(service, call, account, stateOf(account), body);
  });
}

function findBoughtService({ accounts }: DemoService, login: string, password: string): Account {
  const bought = accounts.find(login);
  // An unknown login, a wrong password and an ordinary account all get the same answer. The
  // callers use the result unchecked, so they rely on fail not returning.
  if (!bought?.password.matches(password) || bought.signInStatus === 'ok') {
    return fail(errorCodes.wrongSignIn, 'Błędne dane logowania.');
  }
  // Comes after the password check, so only those who know the password learn that the service is
  // already tied.
  if (bought.signInStatus === 'service_registered_login') {
    return fail(errorCodes.refused, 'Ta usługa jest już przypisana do innego konta.');
  }
  return bought;
}

function handOver(bought: Account, account: Account): void {
  // A bought entry replaces the account's own entry with the same key. An account with play and
  // movara that takes over movara ends up with its play and the bought movara.
  const taken = new Set(bought.user.services.map((entry) => entry.service_key));
  account.user.services = [
    ...account.user.services.filter((entry) => !taken.has(entry.service_key)),
    ...bought.user.services,
  ];
  bought.user.services = [];
  // This status makes findBoughtService refuse a second activation.
  bought.signInStatus = 'service_registered_login';
}
