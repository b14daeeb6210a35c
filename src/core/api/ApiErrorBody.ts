/** What the service sends with a failure: also with status 200, then `errno` is not 0. */
export type ApiErrorBody = {
  errno?: number | string;
  error?: string | string[] | Record<string, string | string[]> | null;
};
