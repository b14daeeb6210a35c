/**
 * Signs in on one phone and opens every screen: `scripts/phones.mjs` runs it for each of the two. It
 * needs the phone's name and its bundle.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import type { RouteName } from '@/core/navigation/RouteParams';
import type { ReadyAccount } from '../../server/control/ControlClient';
import type { AccountDescription } from '../../server/core/AccountDescription';
import { demoPeople } from '../../server/features/account/demoPeople';
import { startDemoService } from '../../server/listen';
import { Faults } from './Faults';
import { findViewFaults } from './findViewFaults';
import type { View } from './native/DrawnViews';
import { Phone } from './Phone';
import { routeParameters, type Ask } from './routeParameters';

type State = NavigationState | PartialState<NavigationState>;

const [os, bundle] = process.argv.slice(2) as ['android' | 'ios', string];

const faults = new Faults(os, bundle);
// Only the app's own: what goes wrong in here ends the visit, see below.
process.on('uncaughtException', faults.add);
process.on('unhandledRejection', faults.add);

async function visitScreens(): Promise<void> {
  const service = await startDemoService({ control: true });
  const account = await service.control.account(somebodyWithEverything());
  faults.begin('start');
  const known = new WeakSet<View>();
  const phone = new Phone({
    os,
    bundle,
    serviceUrl: service.url,
    report: faults.add,
    onDraw: (views) => {
      for (const fault of findViewFaults(views, known)) faults.add(fault);
    },
  });
  await phone.settled();
  await signIn(phone, account);

  const { navigation } = phone;
  const ask = askAs(account, service.url);
  let visits = 0;
  let answers = 0;
  const visit = async (name: string, open: (parameters?: object) => void) => {
    faults.begin(name);
    const parameters = await routeParameters[name as RouteName]?.(ask);
    const before = navigation.getRootState();
    open(parameters);
    await phone.settled();
    if (navigation.getRootState() === before) faults.add("The screen doesn't open");
    visits += 1;

    await phone.goBack();
    for (; phone.dialogs.length > 0; answers += 1) await phone.answerDialog(/^Tak/);
    if (navigation.getCurrentRoute()?.name === name) faults.add("The screen doesn't close");
  };

  const { root, tabs } = routesOf(phone);
  for (const name of root.filter((route) => route !== 'App')) {
    await visit(name, (parameters) => navigation.navigate(name, parameters));
  }
  for (const tab of tabs) {
    const open = (target?: object) =>
      navigation.navigate('App', { screen: 'Main', params: { screen: tab, params: target } });
    faults.begin(tab);
    open();
    await phone.settled();
    const [, ...others] = routesOf(phone).tab; // the first one has just opened
    for (const name of others) {
      await visit(name, (parameters) => open({ screen: name, params: parameters }));
    }
  }
  faults.begin('all screens');
  if (answers === 0) faults.add('None asked before it closed, so no dialog was answered');
  console.log(`${os}: screens opened: ${visits}, dialogs answered: ${answers}`);
}

async function signIn(phone: Phone, { login, password }: ReadyAccount): Promise<void> {
  faults.begin('signing in');
  await phone.press('Masz już konto? Zaloguj się');
  await phone.type('Login lub adres e-mail', login);
  await phone.type('Hasło', password);
  await phone.press('Zaloguj się');
}

/** The routes of the root stack, the main tabs, and the stack of the tab in front. */
function routesOf(phone: Phone) {
  const navigators: State[] = [];
  let state: State | undefined = phone.navigation.getRootState();
  while (state) {
    navigators.push(state);
    state = state.routes[state.index ?? 0]?.state;
  }
  const [root, , tabs, tab] = navigators.map(({ routeNames = [] }) => routeNames);
  if (!root || !tabs || !tab) throw new Error('None of the main tabs is in front');
  return { root, tabs, tab };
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

void visitScreens()
  .catch(faults.add)
  .then(() => {
    faults.print();
    if (faults.count > 0) {
      console.error('Parameters that a screen lacks belong in tests/phones/routeParameters.ts.');
    }
    process.exit(faults.count > 0 ? 1 : 0);
  });
