import type { ViewStyle } from 'react-native';

/** A browser stops at the pages' edges, one page a swipe. */
export const snapping = {
  track: { scrollSnapType: 'x mandatory' } as ViewStyle,
  page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
};
