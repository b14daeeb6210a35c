import { useRoute } from '@react-navigation/native';
import type { RouteName, RouteParams } from './RouteParams';

/** What the screen was opened with; `name` is the route it stands on. */
export function useRouteParams<Name extends RouteName>(name: Name): RouteParams[Name] {
  return useRoute().params as RouteParams[typeof name];
}
