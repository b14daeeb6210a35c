import { errorMessage, type Failure } from './errorMessage';

/** The text of an error banner or view; null when there is nothing to show. */
export function getErrorText(failure: unknown): string | null {
  return failure
    ? errorMessage((failure as Exclude<Failure, string | null | undefined>).error)
    : null;
}
