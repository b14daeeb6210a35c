import type { ReadyAccount } from '../../server/control/ControlClient';
import type { AccountDescription } from '../../server/core/AccountDescription';
import { demoPeople } from '../../server/features/account/demoPeople';
import { startDemoService } from '../../server/listen';
import type { Faults } from './Faults';
import { findViewFaults } from './findViewFaults';
import { Layout } from './layout/Layout';
import type { Screen } from './layout/Screen';
import type { View } from './native/DrawnViews';
import { Phone } from './Phone';
import type { Ask } from './routeParameters';

/** A phone on which somebody has just signed in, and the demo service that it talks to. */
export async function startSignedIn(screen: Screen, bundle: string, faults: Faults) {
  // Only the app's own: what goes wrong around it ends the run.
  process.on('uncaughtException', faults.add);
  process.on('unhandledRejection', faults.add);
  faults.begin('start');
  const service = await startDemoService({ control: true });
  const account = await service.control.account(somebodyWithEverything());

  const known = new WeakSet<View>();
  const phone = new Phone({
    layout: await Layout.create(screen),
    bundle,
    serviceUrl: service.url,
    records: { '@themeMode': screen.mode }, // else the app asks for it at some moment
    report: faults.add,
    onDraw: (views) => {
      for (const fault of findViewFaults(views, known)) faults.add(fault);
    },
  });
  await phone.settled();

  faults.begin('signing in');
  await phone.press('Masz już konto? Zaloguj się');
  await phone.type('Login lub adres e-mail', account.login);
  await phone.type('Hasło', account.password);
  await phone.press('Zaloguj się');
  return { phone, serviceUrl: service.url, ask: askAs(account, service.url) };
}

const askAs =
  ({ token }: ReadyAccount, serviceUrl: string): Ask =>
  async (path, body) => {
    const answer = await fetch(`${serviceUrl}/api/v1${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    return answer.json();
  };

/** The demo's best equipped customer, who here works in the studio as well. */
function somebodyWithEverything(): AccountDescription {
  const anna = demoPeople[0]!;
  return {
    ...anna,
    user: { ...anna.user, studio: { ...anna.user!.studio, employee: true } },
    state: { ...anna.state, studio: { client: 'regular', staffId: 2 } },
  };
}
