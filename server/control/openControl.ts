/*
 * Adds the routes under /control/ to the service's own app, so that a test can steer it over HTTP.
 * They act directly on the service's accounts, clock and tokens, and on the rules and the log that
 * the caller hands in. Orders given here take effect through that shared state, and the deletion
 * of all orders sets it back between tests.
 */
import type { AccountDescription } from '../core/AccountDescription';
import type { DemoService } from '../core/DemoService';
import { errorCodes } from '../core/errorCodes';
import { fail } from '../core/fail';
import type { AccountReport } from './AccountReport';
import { matchesCall } from './callPattern';
import type { CallRules, RuleOrder } from './CallRules';
import { describePerson } from './describePerson';
import type { LoggedRequest } from './LoggedRequest';

/** The entry through which tests set the service up and look inside. `ControlClient` speaks to it. */
export function openControl(service: DemoService, rules: CallRules, log: LoggedRequest[]): void {
  const { app, accounts, clock, tokens } = service;

  app.delete('/control/orders', (context) => {
    rules.clear();
    accounts.closeAll(); // or an address that a journey signs up with is taken the next time
    clock.set(null);
    // Emptied in place, because the caller holds the same array; a new one would leave the old
    // entries with whoever writes to it.
    log.length = 0;
    return context.json({});
  });

  app.post('/control/account', async (context) => {
    const person = describePerson(await context.req.json<AccountDescription>());
    // The login and the e-mail may belong to two different accounts, and both must make room
    // before the new one is added.
    for (const name of [person.login, person.email]) {
      const earlier = accounts.find(name);
      if (earlier) accounts.close(earlier);
    }
    const account = accounts.add(person);
    const { login, email, password } = person;
    return context.json({ login, email, password, token: tokens.issue(account).access_token });
  });

  app.get('/control/account/:login', (context) => {
    const account = accounts.findEvenClosed(context.req.param('login'));
    if (!account) return fail(errorCodes.noSuchAccount, 'Nie ma takiego konta.', 404);
    const report: AccountReport = {
      closed: account.closed,
      user: service.userOf(account),
      state: service.keptState(account),
    };
    return context.json(report);
  });

  app.post('/control/rules', async (context) =>
    context.json({ id: rules.add(await context.req.json<RuleOrder>()) }),
  );

  // An unknown id is no error here: the answer is released: false with the usual status.
  app.post('/control/rules/:id/release', (context) =>
    context.json({ released: rules.release(context.req.param('id')) }),
  );

  app.put('/control/clock', async (context) => {
    const { time } = await context.req.json<{ time: string | null }>();
    const date = time === null ? null : new Date(time);
    // An unreadable text gives a Date whose time is NaN, and it is refused before it reaches the
    // clock. Null skips this test and goes on to set.
    if (date && Number.isNaN(date.getTime())) {
      return fail(errorCodes.invalidFields, { time: 'To nie jest data.' }, 400);
    }
    clock.set(date);
    return context.json({ now: clock.now().toISOString() });
  });

  app.get('/control/requests', (context) => {
    const call = context.req.query('call');
    // The pattern is compared with paths as they were logged, so REST calls are named without
    // their base.
    return context.json(
      call ? log.filter(({ method, path }) => matchesCall(call, method, path)) : log,
    );
  });

  app.delete('/control/requests', (context) => {
    log.length = 0;
    return context.json({});
  });
}
