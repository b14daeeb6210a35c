import type { ViewStyle } from 'react-native';

/** A browser stops at the pages' edges, one page a swipe. */
export const snapping = {
  track: { scrollSnapType: 'x mandatory' } as ViewStyle,
  page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
};

/** For a page beside the shown one: nothing on it can be reached, by the Tab key neither. */
export const outOfReach = { 'aria-hidden': true, inert: true };
