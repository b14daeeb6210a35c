import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** One text, or the messages of single fields. */
export type FailureText = string | Record<string, string | string[]>;

export class Failure extends Error {
  constructor(
    readonly errno: number,
    readonly error: FailureText,
    readonly status: ContentfulStatusCode,
  ) {
    super(typeof error === 'string' ? error : Object.keys(error).join(', '));
  }
}

/** Ends the request with an error answer; most of them travel with status 200. */
export function fail(errno: number, error: FailureText, status: ContentfulStatusCode = 200): never {
  throw new Failure(errno, error, status);
}
