import type { ViewStyle } from 'react-native';

/** A background that goes from one colour at the top to another one below. */
export const fade = (from: string, to: string): ViewStyle => ({
  experimental_backgroundImage: `linear-gradient(${from}, ${to})`,
});
