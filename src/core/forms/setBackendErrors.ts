import type { FieldPath, FieldValues } from 'react-hook-form';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import type { AppForm } from './useAppForm';

/** Shows at a form's fields what the service had against them; the caller shows the failure itself. */
export function setBackendErrors<Values extends FieldValues>(
  form: Pick<AppForm<Values>, 'getValues' | 'setError'>,
  failure: unknown,
): void {
  const error = (failure as ApiErrorBody | null | undefined)?.error;
  if (typeof error !== 'object' || error === null || Array.isArray(error)) return;
  for (const [name, said] of Object.entries(error)) {
    if (!(name in form.getValues())) continue;
    const message = (Array.isArray(said) ? said[0] : said) || 'Błąd';
    form.setError(name as FieldPath<Values>, { message });
  }
}
