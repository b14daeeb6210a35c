import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { errorMessage, saidMessage, type Failure } from './errorMessage';

/** The text of an error banner or view; null when there is nothing to show. */
export function getErrorText(failure: unknown): string | null {
  return failure
    ? errorMessage((failure as Exclude<Failure, string | null | undefined>).error)
    : null;
}

/** Why it failed, where anybody said so; a screen has a text of its own for when nobody did. */
export const getSaidText = (failure: unknown): string | undefined =>
  typeof failure === 'string'
    ? failure || undefined
    : saidMessage((failure as { error?: ApiErrorBody['error'] } | null | undefined)?.error);
