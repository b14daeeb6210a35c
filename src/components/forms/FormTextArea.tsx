import type { Ref } from 'react';
import type { FieldPathByValue, FieldPathValue, FieldValues } from 'react-hook-form';
import type { TextInput as NativeTextInput, TextInputProps } from 'react-native';
import { GrowingInput } from '@/components/GrowingInput';
import { TextInput } from '@/components/TextInput';
import type { FormOf } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props<Values extends FieldValues> = Pick<
  TextInputProps,
  'placeholder' | 'returnKeyType' | 'style'
> & {
  ref?: Ref<NativeTextInput>;
  form: FormOf<Values>;
  name: FieldPathByValue<Values, string>;
  /** What a screen reader calls it. */
  label: string;
  maxLength?: number;
  /** It is as high as its text asks, between these two. Without them its `style` says how high. */
  heights?: { least: number; most: number };
};

/** The most letters that the service takes for a message, a post or a note. */
export const MOST_LETTERS = 8192;

/** A text of several lines as a field of a form; its border, if it has one, turns red when it is wrong. */
export function FormTextArea<Values extends FieldValues>({
  form,
  name,
  label,
  maxLength = MOST_LETTERS,
  heights,
  style,
  ...props
}: Props<Values>) {
  const styles = useStyles();
  const theme = useTheme();
  const { value, onChange, error, disabled } = useField(form, name);
  const isWrong = error !== undefined;
  const input = {
    ...props,
    accessibilityLabel: label,
    accessibilityHint: error,
    'aria-invalid': isWrong,
    value,
    onChangeText: (text: string) => onChange(text as FieldPathValue<Values, typeof name>),
    editable: !disabled,
    maxLength,
    placeholderTextColor: theme.inputPlaceholder,
    style: [styles.input, style, isWrong && styles.wrong],
  };
  return heights ? (
    <GrowingInput {...input} leastHeight={heights.least} mostHeight={heights.most} />
  ) : (
    <TextInput {...input} multiline textAlignVertical="top" />
  );
}

const useStyles = makeStyles((theme) => ({
  input: { color: theme.inputColor },
  wrong: { borderColor: '#e00735' },
}));
