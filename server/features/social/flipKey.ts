/** A key in the list leaves it; any other is added at its end. */
export const flipKey = (list: string[], key: string): string[] =>
  list.includes(key) ? list.filter((other) => other !== key) : [...list, key];
