import type { TextProps } from 'react-native';
import { Text } from './Text';

export type LiveTextProps = TextProps & { children: string };

/** A text that a screen reader says as soon as it appears or changes. */
export const LiveText = (props: LiveTextProps) => (
  <Text accessibilityLiveRegion="polite" {...props} />
);
