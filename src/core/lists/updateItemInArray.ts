/** A copy of the list with `item` at `index`; an index equal to the length appends it. */
export const updateItemInArray = <Item>(
  list: readonly Item[],
  item: Item,
  index: number,
): Item[] => [...list.slice(0, index), item, ...list.slice(index + 1)];
