import { randomBytes } from 'node:crypto';
import * as v from 'valibot';
import type { DemoService } from '../../core/DemoService';
import type { AccountStateOf } from './AccountState';

const UsageEvent = v.object({ event_name: v.string(), event_data: v.optional(v.unknown(), '') });

/** Usage events, and the one-time sign-in that takes people on to the web shop. */
export function registerUsage(service: DemoService, stateOf: AccountStateOf): void {
  const { api, clock } = service;

  api.post('/user/event', async (call) => {
    const { event_name: name, event_data: data } = await call.read(UsageEvent);
    stateOf(call.account).events.push({ name, data, at: clock.now().toISOString() });
  });

  api.post('/shop/auth/one-time-token-query', async (call) => {
    const { url } = await call.read(v.object({ url: v.string() }));
    const token = randomBytes(16).toString('hex');
    stateOf(call.account).shopTokens.push({ url, token });
    return { params: [{ key: 'token', value: token }] };
  });
}
