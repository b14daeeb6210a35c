import type { ComponentProps } from 'react';
import type { FieldPathByValue, FieldPathValue, FieldValues } from 'react-hook-form';
import { InputBasic } from '@/components/InputBasic';
import type { FormOf } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';

type Props<Values extends FieldValues> = Pick<
  ComponentProps<typeof InputBasic>,
  'ref' | 'label' | 'units' | 'maxLength' | 'keyboardType' | 'placeholder'
> & {
  form: FormOf<Values>;
  name: FieldPathByValue<Values, string>;
  /** What is wrong shows only from the first attempt to submit on. */
  late?: boolean;
};

/**
 * A number as a field of a form, kept as typed but for blanks ("1 80,5"). What is wrong with it shows
 * as soon as it is known.
 */
export function NumberInput<Values extends FieldValues>({
  form,
  name,
  late = false,
  ...input
}: Props<Values>) {
  const { value, onChange, error, touched, disabled } = useField(form, name);
  return (
    <InputBasic
      keyboardType="numeric"
      maxLength={9}
      selectTextOnFocus
      {...input}
      value={value}
      onChange={(text) => onChange(text.replace(/\s/g, '') as FieldPathValue<Values, typeof name>)}
      error={error}
      disabled={disabled}
      touched={touched || !late}
    />
  );
}
