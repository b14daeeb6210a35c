import { circle, group, path, rect, text } from './shapes';

/**
 * The brand mark on a 64 x 64 square: a sprout that is also a person with both arms up,
 * and the letter T.
 */
export function brandMark(color: string, leafColor = color) {
  const leaf = 'M31 37C31 23 21 15 5 15c0 15 10 24 26 22z';
  return (
    circle(32, 11, 7, color) +
    path(leaf, leafColor) +
    group('translate(64 0) scale(-1 1)', path(leaf, leafColor)) +
    rect(28, 33, 8, 27, 4, color)
  );
}

/** The mark on a filled tile of 64 x 64. */
export const brandTile = (background: string, radius = 15) =>
  rect(0, 0, 64, 64, radius, background) +
  group('translate(10 9) scale(.69)', brandMark('#fff', '#a9f0c4'));

/** The mark and the name in one line, 427 x 64. */
export const brandLine = (markColor: string, textColor: string) =>
  brandMark(markColor) +
  text('TERVANTA', 76, 55, 66, { anchor: 'start', color: textColor, spacing: 3 });
