import type { Ref } from 'react';
import { TextInput as NativeTextInput, StyleSheet, type TextInputProps } from 'react-native';

/** React Native's text input in the app's font. */
export function TextInput({ style, ...props }: TextInputProps & { ref?: Ref<NativeTextInput> }) {
  return <NativeTextInput {...props} style={[styles.input, style]} />;
}

const styles = StyleSheet.create({
  input: {
    fontFamily: 'Source Sans Pro',
    fontWeight: 'normal',
    minWidth: 0, // else a browser gives it twenty letters' width
    // No focus ring in the browser: the caret shows where one types.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
