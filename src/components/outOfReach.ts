import type { ViewProps } from 'react-native';

/** For a view that is covered or out of sight: nothing on it can be reached. */
export const outOfReach: ViewProps = { 'aria-hidden': true };
