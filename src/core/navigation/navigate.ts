import {
  CommonActions,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { askToLeave, leaveQuestions } from './leaveQuestions';
import { navigationRef } from './navigationRef';
import type { ParamsOf, RouteName, RouteTarget } from './RouteParams';

/**
 * The app's own ways of moving, for screens and for all other code. They differ from the kit's in
 * two points: a route that is already open is returned to instead of being stacked a second time,
 * and a route of a navigator that lies beneath is found as well. Before the container is ready they
 * do nothing.
 */

type State = NavigationState | PartialState<NavigationState>;
type Params = Record<string, unknown>;

const focusedRoute = (state: State) => state.routes[state.index ?? state.routes.length - 1];

/** The navigators from the outermost to the one of the focused screen. */
export function focusedNavigators(): State[] {
  const path: State[] = [];
  let state: State | undefined = navigationRef.getRootState();
  while (state) {
    path.push(state);
    state = focusedRoute(state)?.state;
  }
  return path;
}

/** All navigators open inside a state, the topmost first. */
const nestedNavigators = (state: State): State[] =>
  [...state.routes]
    .reverse()
    .flatMap((route) => (route.state ? [route.state, ...nestedNavigators(route.state)] : []));

/** The nearest navigator with a route of that name, seen from the focused screen. */
function navigatorOf(name: string, type?: 'stack'): string | undefined {
  if (!navigationRef.isReady()) return undefined;
  const outwards = focusedNavigators().reverse();
  const navigator = [...outwards, ...outwards.flatMap(nestedNavigators)].find(
    (state) => state.routeNames?.includes(name) && (!type || state.type === type),
  );
  if (__DEV__ && !navigator) console.warn(`No open navigator has a route "${name}"`);
  return navigator?.key;
}

const holds = (state: State | undefined, navigator: string): boolean =>
  state !== undefined &&
  (state.key === navigator || state.routes.some((route) => holds(route.state, navigator)));

/** The keys of all screens that lie over this navigator, the topmost first. */
function screensOver(navigator: string): (string | undefined)[] {
  const stack = focusedNavigators().find(
    (state) => state.key === navigator || !holds(focusedRoute(state)?.state, navigator),
  );
  if (!stack || stack.key === navigator || stack.type !== 'stack') return [];
  const place = stack.routes.findIndex((route) => holds(route.state, navigator));
  const keysIn = (routes: State['routes']): (string | undefined)[] =>
    routes.flatMap((route) => [route.key, ...keysIn(route.state?.routes ?? [])]);
  return keysIn(stack.routes.slice(place + 1)).reverse();
}

/** A nested target must return to an open route as well, at every level. */
function returning(params: Params | undefined): Params | undefined {
  if (typeof params?.screen !== 'string') return params;
  return { ...params, pop: true, params: returning(params.params as Params | undefined) };
}

/** Goes to the route: back to it with the new params when it is open, else a new one opens. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void {
  const target = navigatorOf(name);
  if (!target) return;
  const action = CommonActions.navigate(name, returning(params as Params), { pop: true });
  const go = () => navigationRef.dispatch({ ...action, target });
  // The kit would close them without asking.
  const question = screensOver(target)
    .map((key) => leaveQuestions.get(key!)?.())
    .find(Boolean);
  if (question) askToLeave(question, go);
  else go();
}

/** Opens the route on top, even when one of that name is open. */
export function push<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void {
  const target = navigatorOf(name, 'stack');
  if (target) navigationRef.dispatch({ ...StackActions.push(name, params), target });
}

/** Opens the route in place of the focused screen: the way back leads past that one. */
export function replace<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void {
  const target = navigatorOf(name, 'stack');
  if (target) navigationRef.dispatch({ ...StackActions.replace(name, params), target });
}

/** Follows a menu row or a button that knows its target. */
export function follow({ routeName, params }: RouteTarget): void {
  navigate(routeName, ...([params] as ParamsOf<typeof routeName>));
}

/** Closes `count` screens of the focused screen's stack. */
export function pop(count = 1): void {
  if (!navigationRef.isReady()) return;
  // A nested stack that shows its only screen has nothing to close: then its own route closes.
  const stack = focusedNavigators()
    .reverse()
    .find((state) => state.type === 'stack' && state.routes.length > 1);
  if (stack) navigationRef.dispatch({ ...StackActions.pop(count), target: stack.key });
}

/** Closes the focused screen. */
export function goBack(): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Closes all other screens of the route's navigator. Other navigators stay as they are. */
export function resetTo<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void {
  const target = navigatorOf(name);
  if (!target) return;
  navigationRef.dispatch({
    ...CommonActions.reset({ index: 0, routes: [{ name, params }] }),
    target,
  });
}
