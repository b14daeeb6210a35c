import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';

/** Every text of the app stands in this: React Native's own, in the app's font. */
export function Text({ style, ...props }: TextProps) {
  return <NativeText {...props} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: { fontFamily: 'Source Sans Pro', fontWeight: 'normal' },
});
