import type { NavigationState, PartialState } from '@react-navigation/native';
import type { Phone } from './Phone';

type State = NavigationState | PartialState<NavigationState>;

interface Screen {
  name: string;
  /** The first screen of a main tab: it has no other before it. */
  isTab?: true;
  open: (parameters?: object) => void;
}

/** Every screen of the app: those over the main tabs, then tab by tab. */
export async function* screensOf(phone: Phone): AsyncGenerator<Screen> {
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
