import {
  useController,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
} from 'react-hook-form';
import type { FormOf } from './useAppForm';

/**
 * One field of a form, as the properties of its control. `touched` says that the error may show:
 * from the first attempt to submit on, or once the field has been left if its control reports that
 * through `onBlur`. While the form is sent, the field rests.
 */
export function useField<Values extends FieldValues, Name extends FieldPath<Values>>(
  form: FormOf<Values>,
  name: Name,
) {
  const { field, fieldState } = useController({ control: form.control, name });
  return {
    value: field.value,
    onChange: (value: FieldPathValue<Values, Name>) => form.change(name, value),
    onBlur: field.onBlur,
    error: fieldState.error?.message,
    touched: fieldState.isTouched || form.tried,
    disabled: form.submitting,
  };
}
