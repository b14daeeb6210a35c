import { useEffect } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { announce } from './announce';
import { Text } from './Text';

/** What is wrong with an entry; a screen reader says it as soon as it appears. */
export function ErrorText({ text, style }: { text: string; style: StyleProp<TextStyle> }) {
  useEffect(() => announce(text), [text]);
  return (
    <Text accessibilityRole="alert" accessibilityLiveRegion="polite" style={style}>
      {text}
    </Text>
  );
}
