import type { ComponentProps } from 'react';
import type { FieldPathByValue, FieldPathValue, FieldValues } from 'react-hook-form';
import { InputBasic } from '@/components/InputBasic';
import type { AppForm } from '@/core/forms/useAppForm';
import { useField } from '@/core/forms/useField';

type Props<Values extends FieldValues> = Pick<
  ComponentProps<typeof InputBasic>,
  'ref' | 'label' | 'units' | 'maxLength' | 'keyboardType' | 'placeholder'
> & {
  form: Pick<AppForm<Values>, 'control' | 'check'>;
  name: FieldPathByValue<Values, string>;
};

/**
 * A number as a field of a form, kept as typed but for blanks ("1 80,5"). What is wrong with it shows
 * as soon as it is known.
 */
export function NumberInput<Values extends FieldValues>({ form, name, ...input }: Props<Values>) {
  const { value, onChange, error } = useField(form, name);
  return (
    <InputBasic
      keyboardType="numeric"
      maxLength={9}
      selectTextOnFocus
      {...input}
      value={value}
      onChange={(text) => onChange(text.replace(/\s/g, '') as FieldPathValue<Values, typeof name>)}
      error={error}
      touched
    />
  );
}
