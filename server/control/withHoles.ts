/**
 * An answer as the service may send it to somebody who has nothing yet: in place of what is empty in it,
 * at any depth, or of `all` its values stands `hole`.
 */
export type Holes = { of: 'empty' | 'all'; hole: null | '' | object };

export function withHoles(answer: unknown, { of, hole }: Holes): unknown {
  if (of === 'all') {
    return isRecord(answer)
      ? Object.fromEntries(Object.keys(answer).map((name) => [name, hole]))
      : hole;
  }
  return JSON.parse(JSON.stringify(answer), (_, value) => (isEmpty(value) ? hole : value));
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isEmpty = (value: unknown) =>
  value === '' || value === null || (typeof value === 'object' && Object.keys(value).length === 0);
