import type { ViewProps } from 'react-native';

/** Tells a screen reader that a button, tab or entry is the chosen one. */
export const chosenState = (isChosen: boolean | undefined, _role: string): ViewProps => ({
  'aria-selected': isChosen,
});
