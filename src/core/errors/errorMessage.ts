import type { ApiErrorBody } from '@/core/api/ApiErrorBody';

const FALLBACK_TEXT = 'Przepraszamy wystąpił błąd systemu.';

/** What a caught failure is: nothing, a text, or something shaped like the service's error body. */
export type Failure = ApiErrorBody | string | null | undefined;

/** The first text in an error body: a text, the first of a list, or a form's first field message. */
export function saidMessage(error: ApiErrorBody['error']): string | undefined {
  if (typeof error === 'string') return error || undefined;
  if (typeof error !== 'object' || error === null) return undefined;
  const [first] = Object.values(error);
  return (Array.isArray(first) ? first[0] : first) || undefined;
}

export const errorMessage = (error: ApiErrorBody['error']): string =>
  saidMessage(error) ?? FALLBACK_TEXT;
