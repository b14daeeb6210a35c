import type { ComponentProps } from 'react';
import type { FieldPathByValue, FieldPathValue, FieldValues } from 'react-hook-form';
import { InputBasic } from '@/components/InputBasic';
import type { FormOf } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';

type InputProps = Omit<
  ComponentProps<typeof InputBasic>,
  'value' | 'onChange' | 'onBlur' | 'error' | 'touched'
>;

type Props<Values extends FieldValues> = InputProps & {
  form: FormOf<Values>;
  name: FieldPathByValue<Values, string>;
  /** The error shows as soon as the field was left, too. */
  checksOnLeave?: boolean;
};

/** The basic input as a field of a form; its error shows from the first attempt to submit on. */
export function FormInput<Values extends FieldValues>({
  form,
  name,
  checksOnLeave = false,
  ...input
}: Props<Values>) {
  const { value, onChange, onBlur, error, touched, disabled } = useField(form, name);
  return (
    <InputBasic
      {...input}
      value={value}
      onChange={(text) => onChange(text as FieldPathValue<Values, typeof name>)}
      onBlur={checksOnLeave ? onBlur : undefined}
      error={error}
      disabled={disabled || input.disabled}
      touched={touched}
    />
  );
}
