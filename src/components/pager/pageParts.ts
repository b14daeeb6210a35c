import type { ViewProps } from 'react-native';

/** Phones page by the width of the view. */
export const snapping = { track: undefined, page: undefined };

/** For a page beside the shown one: nothing on it can be reached. */
export const outOfReach: ViewProps = { 'aria-hidden': true };
