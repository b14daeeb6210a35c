import { isSameId } from './isSameId';

/** The one item of this id: "5" and 5 are the same. */
export const findById = <Item extends { id?: unknown }>(
  items: readonly Item[],
  id: unknown,
): Item | undefined => items.find((item) => isSameId(item.id, id));
