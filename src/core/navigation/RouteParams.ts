/** Marks a route that holds a navigator of its own; it is opened with a `ScreenIn`. */
export interface Nested {
  holdsNavigator: true;
}

/**
 * Every route of the app with its parameters; `navigate` and the menus take no other. A feature adds
 * its own where it says what they show, in its routes.ts:
 *
 *     declare module '@/core/navigation/RouteParams' {
 *       interface RouteParams {
 *         DietPlanMeal: { id: RecordId };
 *       }
 *     }
 */
export interface RouteParams {
  App: Nested;
  Main: Nested;
  Dashboard: Nested;
  Diet: Nested;
  Training: Nested;
  TabMore: Nested;
  CompleteProfile: Nested;
}

export type RouteName = keyof RouteParams;

/** The routes that open without parameters. */
type PlainName = {
  [Name in RouteName]: RouteParams[Name] extends Nested
    ? Name
    : undefined extends RouteParams[Name]
      ? Name
      : never;
}[RouteName];

type ParamsFor<Name extends RouteName> = RouteParams[Name] extends Nested
  ? ScreenIn
  : RouteParams[Name];

/** What stands behind a route's name in a call: nothing, if the route can do without parameters. */
export type ParamsOf<Name extends RouteName> = Name extends PlainName
  ? [params?: ParamsFor<Name>]
  : [params: ParamsFor<Name>];

/** Which screen to open inside a navigator. */
export type ScreenIn = {
  [Name in RouteName]: Name extends PlainName
    ? { screen: Name; params?: ParamsFor<Name>; initial?: boolean }
    : { screen: Name; params: ParamsFor<Name>; initial?: boolean };
}[RouteName];

/** Where a menu row or a button leads. */
export type RouteTarget = {
  [Name in RouteName]: Name extends PlainName
    ? { routeName: Name; params?: ParamsFor<Name> }
    : { routeName: Name; params: ParamsFor<Name> };
}[RouteName];
