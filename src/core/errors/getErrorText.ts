import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { errorMessage, saidMessage, type Failure } from './errorMessage';

/** The text of an error banner or view; null when there is nothing to show. */
export function getErrorText(failure: unknown): string | null {
  return failure
    ? errorMessage((failure as Exclude<Failure, string | null | undefined>).error)
    : null;
}

/** The same without the general text for a refusal that says nothing: a screen has words of its own. */
export const getSaidText = (failure: unknown): string | undefined =>
  typeof failure === 'string'
    ? (getErrorText(failure) ?? undefined)
    : saidMessage((failure as { error?: ApiErrorBody['error'] } | null | undefined)?.error);
