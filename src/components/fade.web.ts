import type { ViewStyle } from 'react-native';

/** A browser knows the style by its proper name. */
export const fade = (from: string, to: string): ViewStyle =>
  ({ backgroundImage: `linear-gradient(${from}, ${to})` }) as ViewStyle;
