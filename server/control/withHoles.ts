/**
 * What to leave out of an answer, as the service may do for somebody who has nothing yet: `hole` takes the
 * place of every empty value in it, at any depth, or of `all` values.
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
