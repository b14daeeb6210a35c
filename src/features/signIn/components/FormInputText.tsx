import { View, type KeyboardTypeOptions } from 'react-native';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  label: string;
  value: string;
  onChange: (text: string) => void;
  onBlur?: () => void;
  error?: string;
  /** The error may be shown. */
  touched?: boolean;
  secure?: boolean;
  keyboardType?: KeyboardTypeOptions;
  /** Shows "+48" before the text; the prefix is no part of the value. */
  phonePoland?: boolean;
  center?: boolean;
  autoFocus?: boolean;
  maxLength?: number;
  placeholder?: string;
};

/** The text field of the two screens that ask for a code from an SMS. */
export function FormInputText({
  label,
  value,
  onChange,
  onBlur,
  error,
  touched = false,
  secure = false,
  keyboardType = 'default',
  phonePoland = false,
  center = false,
  autoFocus = false,
  maxLength = 24,
  placeholder,
}: Props) {
  const styles = useStyles();
  const filled = value !== '';
  const failed = touched && error !== undefined;
  return (
    <View style={styles.container}>
      <View style={[styles.row, failed && styles.failedRow]}>
        {phonePoland && (
          <View style={styles.prefix}>
            <Text style={styles.prefixText}>+48</Text>
          </View>
        )}
        <View style={styles.field}>
          <Text
            aria-hidden
            numberOfLines={1}
            style={[styles.label, filled && styles.filledLabel, center && styles.centered]}
          >
            {label}
          </Text>
          <TextInput
            accessibilityLabel={label}
            value={value}
            onChangeText={onChange}
            onBlur={onBlur}
            secureTextEntry={secure}
            autoCapitalize={secure ? 'none' : 'sentences'}
            keyboardType={keyboardType}
            autoFocus={autoFocus}
            maxLength={maxLength}
            placeholder={placeholder}
            style={[styles.input, filled && styles.filledInput, center && styles.centered]}
          />
        </View>
      </View>
      {failed && (
        <Text accessibilityLiveRegion="polite" style={[styles.error, center && styles.centered]}>
          {error}
        </Text>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  container: { paddingHorizontal: 25, paddingBottom: 10 },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: '#E9EFF4' },
  failedRow: { borderBottomColor: '#e00735' },
  prefix: {
    alignSelf: 'center',
    paddingVertical: 5,
    paddingHorizontal: 15,
    borderRightWidth: 1,
    borderRightColor: '#E9EFF4',
  },
  prefixText: { fontSize: 14, color: theme.inputUnits },
  field: { flex: 1, height: 60, justifyContent: 'flex-end' },
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 15,
    fontSize: 16,
    lineHeight: 60,
    color: theme.inputPlaceholder,
    pointerEvents: 'none',
  },
  filledLabel: { top: 4, fontSize: 11, lineHeight: 15 },
  input: {
    height: 60,
    paddingVertical: 0,
    paddingHorizontal: 15,
    fontSize: 16,
    color: theme.inputColor,
    backgroundColor: 'transparent',
  },
  filledInput: { height: 45 },
  centered: { textAlign: 'center' },
  error: {
    paddingVertical: 5,
    paddingHorizontal: 15,
    fontSize: 12,
    lineHeight: 16,
    color: '#e00735',
  },
}));
