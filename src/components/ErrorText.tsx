import type { StyleProp, TextStyle } from 'react-native';
import { LiveText } from './LiveText';

/** What is wrong with an entry; a screen reader says it as soon as it appears. */
export const ErrorText = ({ text, style }: { text: string; style: StyleProp<TextStyle> }) => (
  <LiveText accessibilityRole="alert" style={style}>
    {text}
  </LiveText>
);
