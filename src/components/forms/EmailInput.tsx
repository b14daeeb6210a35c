import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FormInput } from './FormInput';

/** An e-mail address as a field of a form; its rules are `emailRules`. */
export const EmailInput = <Values extends FieldValues>(
  props: ComponentProps<typeof FormInput<Values>>,
) => <FormInput keyboardType="email-address" autoCorrect={false} {...props} />;
