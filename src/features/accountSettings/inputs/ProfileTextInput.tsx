/*
 * Draws a single line of text for a profile value, with its error below. The text belongs to the
 * form: it comes in as `value` and leaves through `onChange`. The only state held here is the
 * length limit, which starts at 24 and grows to fit a longer stored value.
 */
import { useState } from 'react';
import { View, type KeyboardTypeOptions } from 'react-native';
import { ErrorText } from '@/components/ErrorText';
import { TextInput } from '@/components/TextInput';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  /** What a screen reader calls the field. */
  name: string;
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  error?: string;
  disabled?: boolean;
};

/** One line of text, such as a name. */
export function ProfileTextInput({
  name,
  value,
  onChange,
  placeholder,
  keyboardType,
  error,
  disabled = false,
}: Props) {
  const styles = useStyles();
  // A longer one that is there already would be cut by the phone, and saved like that.
  const [maxLength, setMaxLength] = useState(24);
  // Set while rendering, so the new limit applies before the input is drawn with the old one. The
  // limit only grows, and the condition is false on the next pass, which ends the repetition. A
  // stored surname of 28 letters raises it from 24 to 28, and deleting letters doesn't lower it
  // again.
  if (value.length > maxLength) setMaxLength(value.length);
  return (
    <View style={styles.container}>
      <TextInput
        accessibilityLabel={name}
        value={value}
        onChangeText={onChange}
        placeholder={placeholder}
        placeholderTextColor={styles.placeholder.color}
        keyboardType={keyboardType}
        maxLength={maxLength}
        editable={!disabled}
        style={[
          styles.input,
          error !== undefined && styles.failedInput,
          disabled && styles.resting,
        ]}
      />
      {error !== undefined && <ErrorText text={error} style={styles.error} />}
    </View>
  );
}

/**
 * `placeholder` is no style of an element: only its colour is read, for `placeholderTextColor`.
 */
const useStyles = makeStyles((theme) => ({
  container: { paddingHorizontal: 25 },
  input: {
    height: 60,
    paddingVertical: 0,
    fontSize: 20,
    color: theme.inputColor,
    borderBottomWidth: 1,
    borderBottomColor: theme.inputBorder,
  },
  failedInput: { borderBottomColor: '#e00735' },
  resting: { color: theme.inputPlaceholder },
  placeholder: { color: theme.inputPlaceholder },
  error: { marginTop: 5, fontSize: 12, lineHeight: 16, color: theme.danger },
}));
