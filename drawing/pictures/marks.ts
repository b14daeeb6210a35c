/*
 * Builds small one-colour icons as strings of SVG, from a few helpers that fix the colour and
 * leave just the geometry to the caller. Most marks are plain constants put together when the
 * module loads, so helpers and path data must stand above the marks that use them. Outlined and
 * filled versions share the same path data and therefore keep the same shape.
 */
import { circle, cutOut, group, path, rect, stroke } from './shapes';

/**
 * Single-colour marks on a 24 x 24 square. The app tints them, so only their outline counts;
 * black also lets a mark serve as the hole of another one.
 */
const ink = '#000';

export const line = (d: string, width = 1.8) => stroke(d, width, ink);
/**
 * With the even-odd rule, a contour inside another one becomes a hole, whichever way it is drawn.
 */
export const solid = (d: string) => path(d, ink, 'fill-rule="evenodd"');
export const dot = (x: number, y: number, r: number) => circle(x, y, r, ink);
/**
 * The stroke lies half on each side of the radius: r = 8 at the default width reaches 8.9.
 */
export const ring = (x: number, y: number, r: number, width = 1.8) =>
  circle(x, y, r, 'none', `stroke="${ink}" stroke-width="${width}"`);
export const box = (x: number, y: number, width: number, height: number, radius: number) =>
  rect(x, y, width, height, radius, ink);
export const frame = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  lineWidth = 1.8,
) => rect(x, y, width, height, radius, 'none', `stroke="${ink}" stroke-width="${lineWidth}"`);

/** Draws a mark smaller, with its own centre at (x, y). */
export const place = (mark: string, x: number, y: number, scale: number) =>
  group(`translate(${x - 12 * scale} ${y - 12 * scale}) scale(${scale})`, mark);

/**
 * Shared by the outlined and the filled apple, so an edit here changes both.
 */
const appleBody =
  'M12 8.3c-1.6-1.2-3.3-1.5-4.8-.9C5 8.3 3.9 10.4 3.9 13c0 4 2.6 7.7 5.1 7.7 1.2 0 1.9-.6 3-.6s1.8.6 3 .6c2.5 0 5.1-3.7 5.1-7.7 0-2.6-1.1-4.7-3.3-5.6-1.5-.6-3.2-.3-4.8.9z';
const appleLeaf = 'M12 6.6c-.1-2.3 1.2-3.9 3.5-4.2.1 2.3-1.2 3.9-3.5 4.2z';
/**
 * Position and size of the two plates, mirrored about x = 12: the left spans 5 to 8.6, the right
 * 15.4 to 19. The bar fills the space between.
 */
const plates = [
  [5, 6, 3.6, 12],
  [15.4, 6, 3.6, 12],
] as const;

export const apple = line(appleBody, 2) + solid(appleLeaf);
export const appleFilled = solid(appleBody) + line(appleBody, 1) + solid(appleLeaf);

const dumbbellBar = line('M8.6 12h6.8M2.2 9.8v4.4M21.8 9.8v4.4', 2);
export const dumbbell =
  dumbbellBar + plates.map(([x, y, width, height]) => frame(x, y, width, height, 1.4, 2)).join('');
/**
 * Each plate grows by 1 on every side to match the outer edge of the outlined one, whose stroke of
 * 2 reaches that far. The left goes from 5, 6, 3.6 × 12 to 4, 5, 5.6 × 14.
 */
export const dumbbellFilled =
  dumbbellBar +
  plates.map(([x, y, width, height]) => box(x - 1, y - 1, width + 2, height + 2, 2)).join('');

export const playTriangle = solid(
  'M10 8.7v6.6a.6.6 0 0 0 .9.5l5.5-3.3a.6.6 0 0 0 0-1L10.9 8.2a.6.6 0 0 0-.9.5z',
);

/** The sign for calories. */
export const flame = (color = ink) =>
  cutOut(
    path(
      'M12.6 1.8c.7 3.4-.8 5-2.6 6.9C7.9 10.9 5.5 12.9 5.5 16A6.4 6.4 0 0 0 12 22.3 6.4 6.4 0 0 0 18.5 16c0-2.5-1-4.6-2.1-6.1-.3 1.3-.9 2.2-1.9 2.8.5-4.2-.1-8.1-1.9-10.9z',
      color,
    ),
    solid('M12.2 13.6c.3 1.6-2.7 2.5-2.7 4.8a2.6 2.6 0 0 0 5.2 0c0-2-1.3-2.9-2.5-4.8z'),
  );
