/** Values at given scroll offsets: straight between them, the outer ones kept beyond. */
export type ScrollCourse = {
  /** Offsets in px, from the smallest on. */
  at: readonly number[];
  is: readonly number[];
};

/**
 * The offsets never falling. Measured ones may still stand in each other's way before the page is
 * laid out, and an animation would refuse them.
 */
export const risingOffsets = ({ at }: ScrollCourse): number[] =>
  at.map((_, i) => Math.max(...at.slice(0, i + 1)));
