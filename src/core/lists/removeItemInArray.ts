/** A copy of the list without the item at `index`. */
export const removeItemInArray = <Item>(list: readonly Item[], index: number): Item[] =>
  list.filter((_, position) => position !== index);
