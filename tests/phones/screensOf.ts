import type { NavigationState, PartialState } from '@react-navigation/native';
import type { Phone } from './Phone';

type State = NavigationState | PartialState<NavigationState>;
type Route = { name: string; state?: State };

interface Screen {
  name: string;
  /** The first screen of a main tab: it has no other before it. */
  isTab?: true;
  open: (parameters?: object) => void;
}

/** Every screen of the app, those inside another route behind it. */
export async function* screensOf(phone: Phone): AsyncGenerator<Screen> {
  const inner = new Map<string, string[]>();
  phone.navigation.addListener('state', () => {
    for (const { name, state } of routesInFront(phone)) {
      if (state?.routeNames) inner.set(name, state.routeNames);
    }
  });
  for await (const screen of outerScreens(phone)) {
    yield screen;
    const [, ...others] = (!screen.isTab && inner.get(screen.name)) || [];
    for (const name of others) {
      yield { name, open: (params) => screen.open({ screen: name, params }) };
    }
  }
}

/** Those over the main tabs, then tab by tab. */
async function* outerScreens(phone: Phone): AsyncGenerator<Screen> {
  const { navigation } = phone;
  const { root, tabs } = routesOf(phone);
  for (const name of root.filter((route) => route !== 'App')) {
    yield { name, open: (parameters) => navigation.navigate(name, parameters) };
  }
  for (const tab of tabs) {
    const open = (target?: object) =>
      navigation.navigate('App', { screen: 'Main', params: { screen: tab, params: target } });
    open();
    await phone.settled();
    const [first, ...others] = routesOf(phone).tab;
    yield { name: first!, isTab: true, open };
    for (const name of others) {
      yield { name, open: (parameters) => open({ screen: name, params: parameters }) };
    }
  }
}

/** The routes of the root stack, the main tabs, and the stack of the tab in front. */
function routesOf(phone: Phone) {
  const root = phone.navigation.getRootState()?.routeNames ?? [];
  const [, tabs, tab] = routesInFront(phone).map(({ state }) => state?.routeNames);
  if (!tabs || !tab) throw new Error('None of the main tabs is in front');
  return { root, tabs, tab };
}

/** From the root stack's to that of the screen. */
function routesInFront(phone: Phone): Route[] {
  const routes: Route[] = [];
  let state: State | undefined = phone.navigation.getRootState();
  while (state) {
    const route: Route = state.routes[state.index ?? 0]!;
    routes.push(route);
    state = route.state;
  }
  return routes;
}
