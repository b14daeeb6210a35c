import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';
import { linesOf } from './linesOf';

/** Every text of the app stands in this: React Native's own, in the app's font. */
export function Text({ style, ...props }: TextProps) {
  return <NativeText {...props} numberOfLines={linesOf(props)} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: { fontFamily: 'Source Sans Pro', fontWeight: 'normal' },
});
