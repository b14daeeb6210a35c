import {
  useController,
  useFormState,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
} from 'react-hook-form';
import type { AppForm } from './useAppForm';

/**
 * One field of a form, as the properties of its control. `touched` says that the error may show:
 * from the first attempt to submit on, or once the field has been left if its control reports that
 * through `onBlur`.
 */
export function useField<Values extends FieldValues, Name extends FieldPath<Values>>(
  form: Pick<AppForm<Values>, 'control' | 'check'>,
  name: Name,
) {
  const { field, fieldState } = useController({ control: form.control, name });
  const { isSubmitting, submitCount } = useFormState({ control: form.control });
  return {
    value: field.value,
    onChange: (value: FieldPathValue<Values, Name>) => {
      field.onChange(value);
      void form.check();
    },
    onBlur: field.onBlur,
    error: fieldState.error?.message,
    touched: fieldState.isTouched || isSubmitting || submitCount > 0,
  };
}
