/**
 * Names calls in tests: "POST /user/login", "user/login" for any method, "GET /plan/training/*"
 * for all that begins so. Paths of the REST service go without its base, all others as they stand.
 */
export type CallPattern = string;

export function matchesCall(pattern: CallPattern, method: string, path: string): boolean {
  const [, wantedMethod, wantedPath = ''] = /^(?:([A-Z]+) )?\/?(.*)$/.exec(pattern) ?? [];
  if (wantedMethod && wantedMethod !== method) return false;
  const name = path.replace(/^\//, '');
  return wantedPath.endsWith('*')
    ? name.startsWith(wantedPath.slice(0, -1))
    : name === wantedPath.replace(/\/$/, '');
}

export function pathInLog(path: string): string {
  return path.replace(/^\/api\/v1(?=\/)/, '');
}
