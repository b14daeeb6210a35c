import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';

/** Shows at a form's fields what the service had against them, and says whether there was anything. */
export function setBackendErrors<Values extends FieldValues>(
  form: Pick<UseFormReturn<Values>, 'getValues' | 'setError'>,
  failure: unknown,
): boolean {
  const error = (failure as ApiErrorBody | null | undefined)?.error;
  if (typeof error !== 'object' || error === null || Array.isArray(error)) return false;
  const refused = Object.entries(error).filter(([name]) => name in form.getValues());
  for (const [name, said] of refused) {
    const message = (Array.isArray(said) ? said[0] : said) || 'Błąd';
    form.setError(name as FieldPath<Values>, { message });
  }
  return refused.length > 0;
}
