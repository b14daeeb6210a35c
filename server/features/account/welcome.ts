import type { Account } from '../../core/Account';
import type { Call } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import type { Auth } from '../../core/Tokens';
import type { User } from '../../core/User';
import type { AccountState } from './AccountState';

interface Device {
  firebaseId: string | null;
  deviceId: string;
  os?: string;
}

/** Signs a person in on a device; the rest of this request is about them. */
export function welcome(
  service: DemoService,
  call: Call,
  account: Account,
  state: AccountState,
  { firebaseId, deviceId, os = '' }: Device,
): { User: User; Auth: Auth } {
  call.context.set('account', account);
  Object.assign(state, { pushId: firebaseId, deviceId, os });
  return { User: service.userOf(account), Auth: service.tokens.issue(account) };
}
