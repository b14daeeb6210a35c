import { clip, path, stroke } from '../shapes';
import { blurred, solid } from '../lighting';
import { at, type Drawing, ellipse, grain, scatter } from './pieces';

const COLD = '#4a5f86';

/** Something on a plate: a drawing, where it lies (the plate reaches from -100 to 100), size and turn. */
export type Serving = readonly [
  drawing: string,
  x: number,
  y: number,
  size?: number,
  turn?: number,
];

const serve = (servings: readonly Serving[], scale = 1) =>
  servings
    .map(([drawing, x, y, size = 0.6, turn = 0]) =>
      at(x * scale, y * scale, drawing, size * scale, turn),
    )
    .join('');

/** A plate seen from where one sits, with its servings from back to front. */
export const plate = (servings: readonly Serving[], rim = '#fdfdfe') =>
  blurred(ellipse(4, 16, 96, 58, '#3b2a20').replace('/>', ' opacity=".35"/>'), 6) +
  solid(ellipse(0, 4, 100, 63, rim), { depth: 4, shade: COLD }) +
  solid(ellipse(0, 0, 100, 63, rim), { depth: 5, shade: COLD }) +
  solid(ellipse(0, 1, 78, 47, '#f1f4f8'), { depth: 4, shade: '#7a8fb0', gloss: 0.2 }) +
  ellipse(0, 3, 74, 43, '#fafbfd') +
  serve(servings, 1.2);

interface BowlLook {
  bowl?: string;
  servings?: readonly Serving[];
}

/** A deep bowl full to below its rim, seen from above at a slant. */
export const deepBowl = (inside: string, { bowl = '#fdfdfe', servings = [] }: BowlLook = {}) =>
  blurred(ellipse(4, 38, 78, 34, '#3b2a20').replace('/>', ' opacity=".35"/>'), 6) +
  solid(path('M-94-8C-92 40-52 62 0 62C52 62 92 40 94-8Z', bowl), { depth: 16, shade: COLD }) +
  solid(ellipse(0, -8, 94, 50, bowl), { depth: 4, shade: COLD }) +
  solid(ellipse(0, -6, 85, 43, '#dfe5ee'), { depth: 4, shade: COLD }) +
  clip(`<ellipse cx="0" cy="-6" rx="85" ry="43"/>`, inside) +
  serve(servings, 1.2);

/** The surface of a soup, with a shine where the light falls. */
export const broth = (colour: string, shade = '#5a2a08') =>
  solid(ellipse(0, -2, 83, 41, colour), { depth: 8, shade, gloss: 0.5 }) +
  blurred(ellipse(-30, -22, 30, 7, '#ffffff', -8).replace('/>', ' opacity=".35"/>'), 4);

export const sauce = (colour: string, shade = '#5a1a08') =>
  solid(
    path('M-46 4C-50-16-26-26-4-24C16-30 44-20 46-2C50 16 26 24 8 22C-8 30-42 24-46 4Z', colour),
    { depth: 5, shade, gloss: 0.8 },
  );

export const swirl = (colour: string) =>
  stroke('M-26-2C-20-16 10-18 20-6C28 6 4 14-8 8C-16 2-4-6 4-2', 4.5, colour, 'opacity=".9"');

/** A mound of rice, groats or the like. */
export const mound = (
  rx: number,
  ry: number,
  colours: readonly string[],
  under: string,
  count = 460,
) =>
  solid(path('M-44 12C-40-14-18-24 0-24C18-24 40-14 44 12C34 24-34 24-44 12Z', under), {
    depth: 6,
    drop: 4,
  }) + scatter([0, 8, 43, 13], count, grain(rx, ry, colours, under), 28);

/** Pieces thrown together. */
export const pile = (
  count: number,
  pieces: readonly Drawing[],
  { rx = 34, ry = 16, dome = 12, size = 1, turn = 1 } = {},
) => {
  let index = 0;
  return scatter(
    [0, 6, rx, ry],
    count,
    (x, y, angle) => at(x, y, pieces[index++ % pieces.length]!(), size, angle * turn),
    dome,
  );
};

export const sprinkle = (count: number, colours: readonly string[], rx = 36, ry = 18, size = 2) =>
  scatter([0, 0, rx, ry], count, (x, y, turn, random) =>
    ellipse(
      x,
      y,
      size * (0.6 + random() * 0.7),
      size * 0.6,
      colours[Math.floor(random() * colours.length)]!,
      turn,
    ),
  );

export const HERBS = ['#3f8a35', '#5fae3d', '#2f7a2c'] as const;
