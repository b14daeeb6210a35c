/** Ids come as numbers and as texts; two that are missing are not the same. */
export const isSameId = (one: unknown, other: unknown): boolean =>
  one !== null && one !== undefined && String(one) === String(other);
