/*
 * Puts the service's complaints at the fields they name, provided that `error` is an object keyed
 * by field; other failures pass without effect.
 */
import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';

/** Shows at a form's fields what the service had against them. */
export function setBackendErrors<Values extends FieldValues>(
  form: Pick<UseFormReturn<Values>, 'getValues' | 'setError'>,
  failure: unknown,
): void {
  const error = (failure as ApiErrorBody | null | undefined)?.error;
  if (typeof error !== 'object' || error === null || Array.isArray(error)) return;
  for (const [name, said] of Object.entries(error)) {
    if (!(name in form.getValues())) continue;
    // The first of several messages counts: ['Zajęte', 'Za krótkie'] gives "Zajęte", an empty list
    // "Błąd".
    const message = (Array.isArray(said) ? said[0] : said) || 'Błąd';
    form.setError(name as FieldPath<Values>, { message });
  }
}
