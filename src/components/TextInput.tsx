import { useEffect, useEffectEvent, type Ref } from 'react';
import { TextInput as NativeTextInput, StyleSheet, type TextInputProps } from 'react-native';
import { announce } from './announce';

type Props = TextInputProps & {
  ref?: Ref<NativeTextInput>;
  /**
   * For a field that only turns red: a screen reader says it at once, with the `accessibilityHint` for what is
   * wrong. Where an `ErrorText` stands beside the field, that one speaks.
   */
  'aria-invalid'?: boolean;
};

/** React Native's text input in the app's font. */
export function TextInput({
  style,
  accessibilityHint,
  'aria-invalid': isWrong = false,
  ...props
}: Props) {
  const hint = accessibilityHint || (isWrong ? 'Nieprawidłowa wartość' : undefined);
  const tell = useEffectEvent((fault?: string) =>
    announce(`${props.accessibilityLabel}: ${fault}`),
  );
  useEffect(() => {
    if (isWrong) tell(hint);
  }, [isWrong, hint]);
  return (
    <NativeTextInput
      {...props}
      accessibilityHint={hint}
      aria-invalid={isWrong} // phones know no such thing, browsers no hint
      style={[styles.input, style]}
    />
  );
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
