/*
 * Lays out the fields of the product forms: a label, an input and the error below them.
 * `FormField` connects a name in the form to `FieldRow` and `InputBox`, while fields with other
 * controls use `FieldRow` around their own content. An error reaches both parts only after the
 * field was touched, so a fresh form shows no mistakes.
 */
import { useId, type ReactNode } from 'react';
import type { FieldPath, FieldValues } from 'react-hook-form';
import { View, type KeyboardTypeOptions } from 'react-native';
import { LiveText } from '@/components/LiveText';
import { Text } from '@/components/Text';
import { TextInput } from '@/components/TextInput';
import type { AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { makeStyles } from '@/core/theme/makeStyles';

/**
 * Colours the frame of a wrong input; the message under the row takes its colour from the theme.
 */
const ERROR_COLOR = '#e00735';

type RowProps = {
  label: string;
  required?: boolean;
  /** The label stands above the field instead of beside it. */
  stacked?: boolean;
  /** The field holds a short number and leaves the row to its label. */
  short?: boolean;
  error?: string;
  children: ReactNode;
};

/** A field of the product forms with its label and what is wrong with it. */
export function FieldRow({
  label,
  required = false,
  stacked = false,
  short = false,
  error,
  children,
}: RowProps) {
  const styles = useStyles();
  // Decides which side gets a fixed width. In a short row the field is 140 wide and the label
  // takes the rest; otherwise the label is 100 wide and the field takes the rest. A stacked row
  // uses neither.
  const [labelWidth, fieldWidth] = short
    ? [styles.rest, styles.number]
    : [styles.name, styles.rest];
  // The visible label is hidden from screen readers because the control inside is given the same
  // label to speak. The non-breaking space keeps the asterisk of a required field on the line of
  // the label's last word.
  return (
    <View>
      <View style={stacked ? styles.stacked : styles.row}>
        <Text aria-hidden style={[styles.label, !stacked && labelWidth]}>
          {required ? `${label}\u00a0*` : label}
        </Text>
        <View style={!stacked && fieldWidth}>{children}</View>
      </View>
      {error !== undefined && <LiveText style={styles.error}>{error}</LiveText>}
    </View>
  );
}

/**
 * Includes the row's own props, so `FormField` can spread one set of props into both the row and
 * the input.
 */
type InputProps = Omit<RowProps, 'children'> & {
  value: string;
  onChange: (text: string) => void;
  keyboardType?: KeyboardTypeOptions;
  units?: string;
  /** Everything but digits is dropped while typing. */
  digitsOnly?: boolean;
  placeholder?: string;
  maxLength?: number;
  disabled?: boolean;
};

/**
 * The omitted props come from the form through `useField`, so a caller can't set them against the
 * form's state.
 */
type FieldProps<Values extends FieldValues> = Omit<
  InputProps,
  'value' | 'onChange' | 'error' | 'disabled'
> & {
  form: AppForm<Values>;
  name: FieldPath<Values>;
};

/** A text or, with units, a number of the form. */
export function FormField<Values extends FieldValues>({
  form,
  name,
  ...props
}: FieldProps<Values>) {
  const { value, onChange, error, touched, disabled } = useField(form, name);
  const shownError = touched ? error : undefined;
  // `short` stands after the spread, so the units decide it: a field with "g" gets the narrow
  // input, one without units the wide one.
  return (
    <FieldRow {...props} short={props.units !== undefined} error={shownError}>
      <InputBox
        {...props}
        value={value}
        onChange={onChange as (text: string) => void}
        error={shownError}
        disabled={disabled}
        keyboardType={props.units ? 'decimal-pad' : 'default'}
      />
    </FieldRow>
  );
}

/** "52,5" is pasted from elsewhere, and means 52 rather than 525. */
const wholeNumberOf = (text: string) => text.replace(/[.,].*/, '').replace(/[^0-9]/g, '');

/** The framed input alone. */
export function InputBox({
  label,
  required,
  value,
  onChange,
  error,
  keyboardType,
  units,
  digitsOnly = false,
  placeholder,
  maxLength,
  disabled = false,
}: InputProps) {
  const styles = useStyles();
  const id = useId();
  // The spoken label joins whichever parts exist, as in "Tłuszcze, g, wymagane", since the units
  // and the asterisk are separate texts on screen. With `digitsOnly` the text is cleaned before
  // `onChange`, so typing "1a2" puts "12" into the form, and the number pad replaces any keyboard
  // the caller asked for.
  return (
    <View style={[styles.box, error !== undefined && { borderColor: ERROR_COLOR }]}>
      <TextInput
        nativeID={id}
        accessibilityLabel={[label, units, required && 'wymagane'].filter(Boolean).join(', ')}
        value={value}
        onChangeText={(text) => onChange(digitsOnly ? wholeNumberOf(text) : text)}
        keyboardType={digitsOnly ? 'number-pad' : keyboardType}
        placeholder={placeholder}
        placeholderTextColor={styles.units.color}
        maxLength={maxLength}
        editable={!disabled}
        style={styles.input}
      />
      {units !== undefined && <Text style={styles.units}>{units}</Text>}
    </View>
  );
}

/** A line between groups of fields, with what the next group is about. */
export function DividerLabel({ label, description }: { label?: string; description?: string }) {
  // The line is drawn even without texts, so it can also serve as a bare separator. A label is
  // announced as a header.
  const styles = useStyles();
  return (
    <View style={styles.divider}>
      <View style={styles.line} />
      {label !== undefined && (
        <Text accessibilityRole="header" style={styles.dividerLabel}>
          {label}
        </Text>
      )}
      {description !== undefined && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}

/**
 * `rest` serves two roles: the label of a short row and the field of any other row that isn't
 * stacked.
 */
const useStyles = makeStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  stacked: { gap: 6 },
  label: { fontSize: 16, color: theme.colorPrimary },
  name: { width: 100 },
  number: { width: 140 },
  rest: { flex: 1 },
  error: { marginTop: 4, fontSize: 13, textAlign: 'right', color: theme.danger },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderWidth: 1,
    borderColor: theme.inputBorder,
    borderRadius: 10,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: 12,
    fontSize: 16,
    color: theme.inputColor,
  },
  units: { paddingRight: 12, fontSize: 15, color: theme.inputPlaceholder },
  divider: { gap: 8, marginTop: 12 },
  line: { height: 1, backgroundColor: theme.formDividerLineColor },
  dividerLabel: { marginTop: 6, fontSize: 16, color: theme.formDividerColor },
  description: { fontSize: 13, lineHeight: 18, color: theme.formDividerDescriptionColor },
}));
