import { focusedNavigators } from './navigate';
import { navigationRef } from './navigationRef';
import type { RouteName } from './RouteParams';

/** Routes that are no screens but hold a navigator whose code loads when they open; so do all tabs. */
const LOADED_NAVIGATORS: RouteName[] = [
  'Main',
  'AddChallenge',
  'AddMeal',
  'Articles',
  'Calculators',
  'ExercisesAtlas',
  'PurchasePlan',
  'TrainingLogModal',
];

/** The name of the screen in front; undefined while the navigator that it stands in still loads. */
export function getFocusedScreen(): string | undefined {
  const name = navigationRef.getCurrentRoute()?.name as RouteName | undefined;
  const isTab = focusedNavigators().at(-1)?.type === 'tab';
  return isTab || !name || LOADED_NAVIGATORS.includes(name) ? undefined : name;
}
