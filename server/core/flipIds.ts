import * as v from 'valibot';

/** Ids come as numbers or as texts of digits. */
export const recordId = v.pipe(
  v.union([v.number(), v.pipe(v.string(), v.digits(), v.transform(Number))]),
  v.integer(),
  v.minValue(1),
);

/** The body of a call that marks things as favourites. */
export const MarkedIds = v.object({ items: v.array(recordId) });

/** What is in the list leaves it, what isn't is added at its end. */
export function flipIds(list: number[], ids: number[]): number[] {
  return ids.reduce(
    (held, id) => (held.includes(id) ? held.filter((other) => other !== id) : [...held, id]),
    list,
  );
}
