import { focusedNavigators } from './navigate';
import { navigationRef } from './navigationRef';

/** Routes that are no screens but hold a navigator whose code loads when they open; so do all tabs. */
const LOADED_NAVIGATORS = ['Main'];

/** The name of the screen in front; undefined while the navigator that it stands in still loads. */
export function getFocusedScreen(): string | undefined {
  const name = navigationRef.getCurrentRoute()?.name;
  const isTab = focusedNavigators().at(-1)?.type === 'tab';
  return isTab || LOADED_NAVIGATORS.includes(name ?? '') ? undefined : name;
}
