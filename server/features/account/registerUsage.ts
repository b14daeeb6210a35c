/*
 * Records usage events and carries a signed-in person over to the web shop. The app asks for a
 * token, which is kept in the account's state, and the shop page finds the customer by that token
 * and uses it up.
 */
import { randomBytes } from 'node:crypto';
import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import { sitePage } from '../../core/sitePage';
import type { AccountStateOf } from './AccountState';
import { shop } from './shopPage';

const UsageEvent = v.object({ event_name: v.string(), event_data: v.optional(v.unknown(), '') });

/** Usage events, and the one-time sign-in that takes people on to the web shop. */
export function registerUsage(service: DemoService, stateOf: AccountStateOf): void {
  const { api, app, clock } = service;

  api.post('/user/event', async (call) => {
    const { event_name: name, event_data: data } = await call.read(UsageEvent);
    stateOf(call.account).events.push({ name, data, at: clock.now().toISOString() });
  });

  api.post('/shop/auth/one-time-token-query', async (call) => {
    const { url } = await call.read(v.object({ url: v.string() }));
    // Sixteen random bytes give 32 hexadecimal characters.
    const token = randomBytes(16).toString('hex');
    stateOf(call.account).shopTokens.push({ url, token });
    return { params: [{ key: 'token', value: token }] };
  });

  // A token signs in once: whoever opens the address again is a guest.
  app.get('/sklep', (context) => {
    const token = context.req.query('token');
    // Only open accounts are searched. Without a token in the address nothing matches, and the
    // visitor is a guest.
    const customer = service.accounts
      .open()
      .find((account) => stateOf(account).shopTokens.some((known) => known.token === token));
    if (customer) {
      const state = stateOf(customer);
      // Only the token just used goes; others issued to the same customer still work.
      state.shopTokens = state.shopTokens.filter((known) => known.token !== token);
    }
    return context.html(sitePage('Sklep', shop(customer?.user.personal.name)));
  });
}
