/*
 * Shows the error notice of the forms, either with its title alone or with a text taken from a
 * failed request.
 */
import { BaseNotify } from '@/components/alerts/BaseNotify';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { checkAuthError } from '@/core/errors/checkAuthError';

export const tellWrongForm = (errorMessage?: string | null) =>
  BaseNotify({
    title: 'Formularz zawiera błędy',
    duration: 3000,
    componentProps: { type: 'error', errorMessage },
  });

/** The service's own words. A failure without any is a lost connection. */
function detailOf(failure: unknown): string {
  // A list such as ["a", "b"] becomes two lines. An object keyed by field gives only its first
  // entry, and of a list there only the first message.
  const { error } = (failure ?? {}) as ApiErrorBody;
  if (Array.isArray(error)) return error.join('\n');
  if (typeof error === 'object' && error !== null) {
    const [first] = Object.values(error);
    return (Array.isArray(first) ? first[0] : first) ?? '';
  }
  return error ?? 'Błąd połączenia';
}

/**
 * A failure for which `checkAuthError` returns true gets no notice here.
 */
export function tellRefusal(failure: unknown): void {
  if (failure !== '' && !checkAuthError(failure)) tellWrongForm(detailOf(failure));
}
