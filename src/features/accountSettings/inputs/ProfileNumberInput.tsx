/*
 * Draws a number in large digits, centred on a line together with its unit. The entry is two
 * layers: an invisible text holding the same characters sets the width, and the real input is
 * stretched over it. The value stays a string throughout and goes back through `onChange` as
 * typed; reading it as a number is left to the field's validation. An error colours the line and
 * appears below it.
 */
import { useRef } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type KeyboardTypeOptions,
  type TextInput as NativeTextInput,
} from 'react-native';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { makeStyles } from '@/core/theme/makeStyles';
import { Error } from './Error';

type Props = {
  /** What a screen reader calls the field. */
  name: string;
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  /**
   * When empty, neither the unit nor its part of the accessibility label appears; with "kg" the
   * label ends in ", kg".
   */
  units?: string;
  keyboardType?: KeyboardTypeOptions;
  /**
   * Undefined means no error; any text, even an empty one, turns the line red.
   */
  error?: string;
  disabled?: boolean;
};

/** A number in large digits with its unit; a press anywhere on it begins the entry. */
export function ProfileNumberInput({
  name,
  value,
  onChange,
  placeholder = '',
  units = '',
  keyboardType,
  error,
  disabled = false,
}: Props) {
  const styles = useStyles();
  // Lets a press beside the digits, on the unit or the blank part of the line, put the cursor into
  // the input.
  const input = useRef<NativeTextInput>(null);
  return (
    <View style={styles.container}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => input.current?.focus()}
        style={[styles.line, error !== undefined && styles.failedLine]}
      >
        <View style={styles.entry}>
          {/* An input has no width of its own: this text gives it the one of its digits. */}
          <Text aria-hidden numberOfLines={1} style={[styles.digits, styles.measure]}>
            {value || placeholder}
          </Text>
          <TextInput
            ref={input}
            accessibilityLabel={units === '' ? name : `${name}, ${units}`}
            value={value}
            onChangeText={onChange}
            placeholder={placeholder}
            placeholderTextColor="#d5d8e6"
            keyboardType={keyboardType}
            maxLength={24}
            editable={!disabled}
            style={[StyleSheet.absoluteFill, styles.digits, disabled && styles.resting]}
          />
        </View>
        {units !== '' && (
          <Text aria-hidden style={styles.units}>
            {units}
          </Text>
        )}
      </Pressable>
      <Error show={error !== undefined} text={error} />
    </View>
  );
}

/**
 * The hidden text and the input both take `digits`, so font size and padding agree; a change made
 * to only one of them would cut off or shift the number. `flexShrink` keeps a long entry within
 * the line.
 */
const useStyles = makeStyles((theme) => ({
  container: { paddingHorizontal: 25 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 100,
    borderBottomWidth: 1,
    borderBottomColor: theme.inputBorder,
  },
  failedLine: { borderBottomColor: '#e00735' },
  entry: { flexShrink: 1 },
  digits: {
    paddingHorizontal: 4,
    paddingVertical: 0,
    fontSize: 60,
    lineHeight: 76,
    color: theme.inputColor,
  },
  measure: { opacity: 0 },
  resting: { color: theme.inputPlaceholder },
  units: { marginLeft: 6, fontSize: 30, fontWeight: 'bold', color: '#63698e' },
}));
