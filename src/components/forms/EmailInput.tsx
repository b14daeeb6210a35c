import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FormInput } from './FormInput';

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/**
 * An e-mail address as a field of a form. A phone's keyboard puts a blank behind an address that it
 * suggests, and nobody sees why the address is refused: blanks are left out.
 */
export const EmailInput = <Values extends FieldValues>(
  props: ComponentProps<typeof FormInput<Values>>,
) => (
  <FormInput keyboardType="email-address" autoCorrect={false} clean={withoutBlanks} {...props} />
);
