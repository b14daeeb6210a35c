/*
 * Sets up the account feature: its state, two additions to the shared user, and the routes. All
 * route registrars but registerProfile get the same stateOf, so the push id stored at sign-in is
 * the one that logging out or closing the account clears.
 */
import { tryGetContext } from 'hono/context-storage';
import type { DemoService } from '../../core/DemoService';
import { newAccountState } from './AccountState';
import { registerClosing } from './registerClosing';
import { registerPasswords } from './registerPasswords';
import { registerProfile } from './registerProfile';
import { registerServiceActivation } from './registerServiceActivation';
import { registerSignIn } from './registerSignIn';
import { registerSignUp } from './registerSignUp';
import { registerUsage } from './registerUsage';

/** Everything between a person and their account. */
export function registerAccount(service: DemoService): void {
  const stateOf = service.keep('account', newAccountState);
  service.shareInUser((user, account) => {
    user.partnership = account.partner !== null;
    // The demo's people bring pictures that lie on this service, wherever it runs.
    const { user_avatar } = user.profile;
    const address = tryGetContext()?.req.url;
    // Outside a request there is no address to build on, so the picture keeps its path. An avatar
    // that already is a full address keeps its own host.
    if (user_avatar && address) user.profile.user_avatar = new URL(user_avatar, address).href;
  });
  registerSignIn(service, stateOf);
  registerSignUp(service, stateOf);
  registerServiceActivation(service, stateOf);
  registerProfile(service);
  registerPasswords(service, stateOf);
  registerClosing(service, stateOf);
  registerUsage(service, stateOf);
}
