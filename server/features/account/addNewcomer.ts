/*
 * Creates the account for a newcomer, refusing an e-mail that is already known. The login that
 * freeLogin gives for the name also becomes the partner tracking cookie.
 */
import type { Account } from '../../core/Account';
import type { Accounts } from '../../core/Accounts';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';

export function addNewcomer(
  accounts: Accounts,
  { name, email, password }: { name: string; email: string; password: string },
): Account {
  if (accounts.find(email)) return fail(errorCodes.accountExists, 'Konto już istnieje.');
  const login = accounts.freeLogin(name);
  return accounts.add({
    login,
    email,
    password,
    user: { partnerTotalBalance: 0, partner_tracking_cookie: login, personal: { name } },
  });
}
