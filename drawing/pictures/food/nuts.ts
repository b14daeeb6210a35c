/*
 * Draws piles of nuts and seeds as SVG strings. Larger kinds go through handful, which scatters a
 * count of pieces and asks a One for the look of each; kernel makes such a One from an outline and
 * a list of colours. Very small seeds go through tiny, which lays flat ellipses on a mound.
 * Colours are picked with the random function that scatter passes along, and the table stores the
 * resulting functions, to be run when a picture is needed.
 */
import { circle, path, stroke } from '../shapes';
import { solid } from '../lighting';
import { anyOf, at, type Drawings, ellipse, scatter } from './pieces';

/**
 * Draws one piece around the origin; handful then moves, scales and turns it. Varying choices
 * should come from the random function given, as anyOf does here.
 */
type One = (random: () => number) => string;

/** A handful of one kind. */
const handful =
  (count: number, one: One, size = 1) =>
  () =>
    scatter([0, 8, 36, 20], count, (x, y, turn, random) => at(x, y, one(random), size, turn), 12);

/**
 * Called twice: first with the looks, then by handful for each piece. Only the body colour varies,
 * since extra is a finished string by then and is repeated unchanged on every piece.
 */
const kernel =
  (outline: string, colours: readonly string[], shade: string, extra = ''): One =>
  (random) =>
    solid(path(outline, anyOf(colours, random)), { depth: 3.4, shade, drop: 2 }) + extra;

/**
 * Used for whole almonds and for flakes. The brown rim of the flakes runs about one unit inside
 * this outline, so it has to be redrawn if this changes.
 */
const ALMOND = 'M-14 0C-10-9 2-10 14 0C2 10-10 9-14 0Z';
const SEED = 'M-7 0C-4-5 2-4.4 7 0C2 4.4-4 5-7 0Z';

/**
 * Each seed is a dark ellipse shifted by 0.3 and 0.5 with a coloured one on top, which gives an
 * edge without calling solid per seed. The default 900 seeds make 1800 ellipses and 1400 make
 * 2800, so raising the count lengthens the markup quickly. The mound has the same dark colour, so
 * gaps between seeds look like shadow.
 */
const tiny =
  (rx: number, ry: number, colours: readonly string[], under: string, count = 900) =>
  () =>
    solid(ellipse(0, 12, 44, 20, under), { depth: 5, drop: 4 }) +
    scatter(
      [0, 8, 42, 18],
      count,
      (x, y, turn, random) =>
        ellipse(x + 0.3, y + 0.5, rx, ry, under, turn) +
        ellipse(x, y, rx, ry, anyOf(colours, random), turn),
      18,
    );

export const nuts: Drawings = {
  // A whole shell on the left and an opened half on the right, painted second because the two
  // overlap. The kernel is two mirrored lobes in one path, with a narrow gap between them.
  walnuts: () =>
    at(
      -18,
      -4,
      solid(
        path(
          'M0-24C16-24 24-12 24 2C24 16 12 24 0 24C-12 24-24 16-24 2C-24-12-16-24 0-24Z',
          '#c08f58',
        ),
        { depth: 7, shade: '#4a2a0a', drop: 3 },
      ) +
        stroke(
          'M0-24C-4-8-4 8 0 24M-14-14C-8-8-12 0-16 4M-12 14C-8 8-14 4-8 0M12-16C8-8 14-4 12 4M14 12C8 10 12 4 8 0',
          2,
          '#8a5c2c',
          'opacity=".7"',
        ),
    ) +
    at(
      20,
      12,
      solid(ellipse(0, 0, 22, 19, '#b0804a'), { depth: 4, shade: '#4a2a0a', drop: 3 }) +
        solid(
          path(
            'M-2-13C-10-16-17-8-14-3C-19 2-14 11-8 10C-5 14-2 12-1 10ZM2-13C10-16 17-8 14-3C19 2 14 11 8 10C5 14 2 12 1 10Z',
            '#ecd0a0',
          ),
          { depth: 3.4, shade: '#7a4a1a' },
        ),
    ),
  hazelnuts: handful(
    9,
    (random) =>
      solid(
        path(
          'M0-13C9-12 13-4 12 3C11 11 5 13 0 13C-5 13-11 11-12 3C-13-4-9-12 0-13Z',
          anyOf(['#b8763a', '#a8662c'], random),
        ),
        { depth: 4, shade: '#421a04', drop: 2 },
      ) + solid(path('M-10 6C-6 2 6 2 10 6C7 14-7 14-10 6Z', '#e3c296'), { depth: 1.6 }),
  ),
  macadamia: handful(9, (random) =>
    solid(circle(0, 0, 11.5, anyOf(['#f6e7c6', '#efdcb2'], random)), {
      depth: 4,
      shade: '#8a6a34',
      drop: 2,
    }),
  ),
  cashews: handful(
    10,
    kernel(
      'M-13 4C-15-9 8-14 14-3C16 2 10 6 7 2C2-4-5-2-5 5C-5 10-12 10-13 4Z',
      ['#f3dcae', '#ecd19a', '#f8e7c4'],
      '#8a6026',
    ),
  ),
  pecans: handful(
    9,
    kernel(
      'M-17 0C-13-9 12-10 17 0C12 10-13 9-17 0Z',
      ['#9c5a2c', '#8a4c22'],
      '#32100a',
      stroke('M-14 0H14M-9-5C-3-3 3-3 9-5M-9 5C-3 3 3 3 9 5', 1.4, '#4e240c', 'opacity=".7"'),
    ),
    0.95,
  ),
  'brazil-nuts': handful(
    8,
    kernel(
      'M-18 3C-12-9 6-11 18-2C10 8-8 12-18 3Z',
      ['#ead6ae', '#f3e3c2'],
      '#6b4a1e',
      stroke('M-13 1C-3-5 6-6 14-2', 2.2, '#7a4a26', 'opacity=".7"'),
    ),
  ),
  pistachios: handful(
    12,
    kernel(
      'M-12 0C-8-9 6-9 12 0C6 9-8 9-12 0Z',
      ['#e9d8b4', '#e0cca2'],
      '#7a6234',
      solid(path('M-9 0C-4-4 5-4 10 0C5 4-4 4-9 0Z', '#9dbb4e'), { depth: 1.8, shade: '#3a5a0e' }),
    ),
  ),
  almonds: handful(
    12,
    kernel(
      ALMOND,
      ['#b8763c', '#a8682f', '#c2834a'],
      '#421a04',
      stroke('M-10 0C-2-3 5-2 11 0M-8 3C-2 2 4 3 8 2', 0.9, '#7a4416', 'opacity=".6"'),
    ),
  ),
  'almond-flakes': handful(
    26,
    kernel(
      ALMOND,
      ['#f8ecd2', '#f3e2bf', '#fdf6e6'],
      '#a8834a',
      path(
        'M-13 0C-10-8 2-9 13 0C2 9-10 8-13 0ZM-11 0C-8 7 2 7.6 11 0C2-7.6-8-7-11 0Z',
        '#a8682f',
        'fill-rule="evenodd"',
      ),
    ),
  ),
  'pine-nuts': handful(40, kernel(SEED, ['#f6e4bd', '#efd8a6'], '#9c7434')),
  'pumpkin-seeds': handful(
    34,
    kernel('M-9 0C-6-6 3-6 9 0C3 6-6 6-9 0Z', ['#7f9a4a', '#8fa95a', '#6f8a3c'], '#26380a'),
  ),
  'sunflower-seeds': handful(36, kernel(SEED, ['#d9cfba', '#cfc2a8', '#e6dece'], '#6a5f4a')),
  linseed: tiny(2.4, 1.4, ['#8f5426', '#a8662f', '#b87a3e'], '#4e2a0e'),
  sesame: tiny(2.2, 1.3, ['#f6ead0', '#efdfbc', '#fdf6e6'], '#b89c68'),
  'poppy-seeds': tiny(1.3, 1.2, ['#3f4456', '#565c70', '#2c3040'], '#14161f', 1400),
  'hemp-seeds': tiny(2.2, 1.9, ['#dfe0b4', '#c3cf8f', '#eceac8'], '#8a8f52'),
  chia: tiny(1.7, 1.3, ['#4a4446', '#6b6264', '#8f8886', '#2c2829'], '#1a1718', 1200),
};
