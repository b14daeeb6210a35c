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
  onChangeText,
  ...props
}: Props) {
  const isForNumbers = NUMBER_KEYS.test(props.inputMode ?? props.keyboardType ?? '');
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
      onChangeText={isForNumbers ? (text) => onChangeText?.(inOurDigits(text)) : onChangeText}
      accessibilityHint={hint}
      aria-invalid={isWrong} // phones know no such thing, browsers no hint
      style={[styles.input, style]}
    />
  );
}

const NUMBER_KEYS = /^(numeric|decimal|tel|number-pad|decimal-pad|phone-pad)$/;

/** Keys for numbers write those of the phone's language: "٢٥٠" is 250. */
const inOurDigits = (text: string) =>
  text.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16)).replace('٫', ',');

const styles = StyleSheet.create({
  input: {
    fontFamily: 'Source Sans Pro',
    fontWeight: 'normal',
    padding: 0, // Android's theme has its own, which cuts a text in a low field
    minWidth: 0, // else a browser gives it twenty letters' width
    // No focus ring in the browser: the caret shows where one types.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
