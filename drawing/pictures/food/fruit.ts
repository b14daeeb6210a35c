/*
 * Draws fresh and dried fruit as SVG strings, collected by name in one exported table. Shared
 * helpers give the common forms: a cut half, a bunch, a heap, a wrinkled dried fruit and a berry
 * of small beads, each coloured by its arguments. The entries place these with at, which moves,
 * scales and turns a finished piece, and add leaves, stalks and seams. Where two fruits share a
 * picture, the one behind is joined first, as later markup covers it.
 */
import { circle, path, stroke } from '../shapes';
import { icon } from './icon';
import { at, ball, type Drawings, ellipse, grain, leaf, scatter, shine } from './pieces';
import { blurred, solid } from '../lighting';

/**
 * Rises 15 from the given point and ends bend to the side; a negative bend leans to the left, so
 * the peach's stalk goes from 0, -26 to -4, -41.
 */
const stalk = (x: number, y: number, bend = 6) =>
  stroke(
    `M${x} ${y}C${x} ${y - 8} ${x + bend / 2} ${y - 12} ${x + bend} ${y - 15}`,
    3.2,
    '#7a5230',
  );

/** A round fruit cut through. */
const half = (rind: string, pith: string, inside: string, r = 38) =>
  solid(circle(0, 0, r, rind), { depth: 6, drop: 4 }) + circle(-1, -1, r * 0.9, pith) + inside;

/**
 * Each wedge spans about 37 degrees at its outer corners, so the default of ten, set 36 degrees
 * apart, just meet. Another count would need other factors than 0.28 and 0.84. The radius must be
 * positive, because the minus signs are written into the path. The centre at -1, -1 is that of the
 * pith in half.
 */
const segments = (flesh: string, r: number, count = 10) =>
  Array.from({ length: count }, (_, index) =>
    at(
      -1,
      -1,
      solid(path(`M0-4L${-r * 0.28}-${r * 0.84}Q0-${r * 1.04} ${r * 0.28}-${r * 0.84}Z`, flesh), {
        depth: 4,
        gloss: 0.3,
      }),
      1,
      (360 / count) * index,
    ),
  ).join('');

/**
 * Berries later in the list overlap earlier ones, so the places should run from back to front.
 */
const berries = (places: [number, number][], r: number, fill: string, shade: string) =>
  places.map(([x, y]) => ball(x, y, r, fill, shade)).join('');

/** A berry of many small ones, whose rows fill each other's gaps. */
export const drupelets = (fill: string, shade: string) => {
  // Neighbouring rows differ by one berry, which shifts them by half a step and lets each row fill
  // the gaps of the last. There are 29 beads in 7 rows.
  const small = [4, 5, 6, 5, 4, 3, 2].flatMap((count, row) =>
    Array.from({ length: count }, (_, index) => {
      // Centres the row on 0: four beads stand at -14.1, -4.7, 4.7 and 14.1.
      const x = (index - (count - 1) / 2) * 9.4;
      // The term with x squared lifts the ends of a row, by about 4.2 at x = 23.5, so the rows
      // bend round the berry. The darker, larger circle below each bead leaves a shadow at its
      // rim.
      return at(
        x,
        row * 8 - 19 - (x * x) / 130,
        circle(0, 0.7, 6.6, shade, 'opacity=".6"') +
          circle(0, 0, 5.8, fill) +
          ellipse(-1.6, -2.1, 1.9, 1.3, '#ffffff', -30).replace('/>', ' opacity=".5"/>'),
      );
    }),
  );
  // The body in the shade colour closes the chinks between the beads; without it the background
  // would show through.
  const body = path('M-16-22C-6-28 6-28 16-22C30-8 20 16 5 31Q0 34-5 31C-20 16-30-8-16-22Z', shade);
  return solid(body + small.join(''), { depth: 9, shade, gloss: 0.25 });
};

/**
 * Six leaves fan out from the top of a berry made by drupelets. They use the same coordinates, so
 * both must go into one at call to scale and turn together.
 */
const sepals = [-82, -48, -16, 16, 48, 82]
  .map((turn) => leaf(0, -25, 19, turn, '#6dbb45'))
  .join('');

/**
 * The stem is painted first and mostly disappears behind the ten berries.
 */
const bunch = (fill: string, shade: string) =>
  stroke('M0-44C2-20-2 0 0 34', 2.6, '#7c9a4a') +
  berries(
    [
      [-11, -26],
      [11, -24],
      [-20, -12],
      [1, -12],
      [20, -8],
      [-13, 4],
      [8, 5],
      [-3, 18],
      [12, 20],
      [1, 33],
    ],
    10.5,
    fill,
    shade,
  );

/**
 * Three berries at the back, then four in front that overlap them. The blueberries entry repeats
 * some of these places for its crowns.
 */
const heapOf = (fill: string, shade: string, r = 15) =>
  berries(
    [
      [-24, -8],
      [2, -14],
      [26, -6],
      [-32, 14],
      [-8, 12],
      [16, 14],
      [34, 16],
    ],
    r,
    fill,
    shade,
  );

/**
 * Three copies of one shape, turned by different angles to look less alike. The crease is drawn
 * inside the turned group and follows its fruit.
 */
const wrinkled = (fill: string, shade: string, dark: string) =>
  (
    [
      [-20, -12, 12],
      [18, -14, -20],
      [-2, 14, 4],
    ] as const
  )
    .map(([x, y, turn]) =>
      at(
        x,
        y,
        solid(path('M-24 2C-26-14-8-20 6-18C22-16 28-4 24 6C20 18-22 18-24 2Z', fill), {
          depth: 7,
          shade,
          drop: 3,
        }) + stroke('M-14-2C-6-8 2-4 12-8M-12 6C-4 2 6 8 14 3', 1.6, dark, 'opacity=".55"'),
        1,
        turn,
      ),
    )
    .join('');

/**
 * The outline dips to y = -18 in the middle, and the stalk starts just below that, at -16, so it
 * seems to grow out of the hollow.
 */
const apple = (fill: string, blush: string, shade: string) =>
  solid(
    path(
      'M0-18C-14-30-40-24-40 4C-40 26-24 42-12 41C-6 40-4 38 0 38C4 38 6 40 12 41C24 42 40 26 40 4C40-24 14-30 0-18Z',
      fill,
    ),
    { depth: 12, shade },
  ) +
  blurred(ellipse(12, 6, 17, 20, blush, 14), 7) +
  shine(-22, -4, 8) +
  stroke('M0-16C0-26 3-32 8-36', 3.6, '#6b4526') +
  leaf(3, -26, 27, 58);

export const fruit: Drawings = {
  'red-apple': () => apple('#d4232e', '#f0602e', '#5a0412'),
  'green-apple': () => apple('#8fc23a', '#c3dc5a', '#2f5e0a'),
  peach: () =>
    ball(0, 6, 36, '#f9a05a', '#a83410') +
    blurred(ellipse(10, 12, 13, 14, '#ee5a48', 20), 6) +
    stroke('M0-28C-14-10-14 16 0 38', 2, '#c9502a', 'opacity=".55"') +
    leaf(0, -27, 32, 56) +
    stalk(0, -26, -4),
  // The crowns stand on five of the seven places used by heapOf and must be moved along with them.
  blueberries: () =>
    heapOf('#4a5f9c', '#0f1838', 15) +
    [
      [-24, -8],
      [2, -14],
      [26, -6],
      [-8, 12],
      [16, 14],
    ]
      .map(([x, y]) =>
        solid(
          path(
            `M${x! - 4} ${y! - 3}L${x!} ${y! - 1}L${x! + 4} ${y! - 3}L${x! + 3} ${y! + 3}H${x! - 3}Z`,
            '#2c3a6a',
          ),
          { depth: 1 },
        ),
      )
      .join('') +
    leaf(-6, -22, 28, -50) +
    leaf(0, -24, 26, 40),
  // The whole fruit reuses the tangerine icon, shrunk to 0.74. In the cut one the flesh reaches
  // about 31 and the pith 32.4, which leaves a thin white rim.
  mandarin: () =>
    at(-12, -4, icon('tangerine'), 0.74) +
    at(22, 14, half('#f08a1d', '#ffe3b0', segments('#ff9d2e', 33), 36), 0.62),
  grapefruit: () => half('#f39a3c', '#ffe9cf', segments('#f0596b', 34), 42),
  // Segments of 30 in a fruit of 44 leave a broad ring of pith: the flesh ends near 28 and the
  // pith at 39.6.
  pomelo: () => half('#b9c94a', '#f7f6dc', segments('#f3e08e', 30), 44),
  papaya: () =>
    solid(path('M-44 12C-44-14-12-26 18-24C40-22 48-6 44 8C38 28-40 36-44 12Z', '#e8a23a'), {
      depth: 6,
      drop: 4,
    }) +
    solid(path('M-37 10C-36-10-10-19 17-18C36-16 41-5 38 6C32 21-34 28-37 10Z', '#fb7f46'), {
      depth: 5,
    }) +
    path('M-20 6C-16-6 0-10 16-8C26-7 28 0 25 4C18 13-18 16-20 6Z', '#d9532c') +
    scatter([3, 2, 18, 6], 26, grain(3, 2.6, ['#2f2a2a', '#453c3a'], '#1b1616')),
  'passion-fruit': () =>
    at(-16, -8, ball(0, 0, 27, '#6e3562', '#2a0f26')) +
    at(
      18,
      12,
      half(
        '#6e3562',
        '#f8e4d6',
        circle(-1, -1, 21, '#f2a929') +
          scatter([-1, -1, 17, 17], 22, grain(2.6, 3.6, ['#2b2320'], '#c97b10')),
        27,
      ),
    ),
  // The crown comes before the ball, whose top at y = -29 hides the crown's straight base at -24.
  pomegranate: () =>
    solid(path('M-10-38L-6-30L0-39L6-30L10-38L11-24H-11Z', '#c22a3c'), { depth: 3 }) +
    ball(0, 6, 35, '#d63a4a', '#6f0b22') +
    solid(path('M2-6C20-12 32 2 28 18C24 32 8 34 0 24C-6 14-8 0 2-6Z', '#fbe3c4'), { depth: 3 }) +
    scatter([13, 12, 12, 14], 24, grain(4, 4.6, ['#c0102f', '#d9274a', '#a80a28'], '#7a0019')),
  lychee: () =>
    ball(-17, -8, 23, '#d8475c', '#74102e') +
    scatter([-17, -8, 19, 19], 40, grain(1.6, 1.6, ['#ef7f8c'], '#a52a44')) +
    at(
      17,
      13,
      ball(0, 0, 23, '#fbf6f0', '#a08a94') +
        path('M-22 2C-20 26 20 26 22 2C12 10-12 10-22 2Z', '#d8475c'),
    ),
  persimmon: () =>
    ball(0, 6, 36, '#f27a1e', '#8a2a00') +
    [-120, -50, 50, 120].map((turn) => leaf(0, -18, 24, turn, '#7f9c3c')).join(''),
  // A whole fig behind and a cut one in front, where skin, pale rim, red flesh and seeds are laid
  // on one another from the outside in.
  fig: () =>
    at(
      -16,
      -2,
      solid(path('M0-38C6-26 28-10 27 10C26 34-26 34-27 10C-28-10-6-26 0-38Z', '#6a3d77'), {
        depth: 9,
        shade: '#200a2a',
      }),
    ) +
    at(
      19,
      8,
      solid(path('M0-32C6-22 24-8 23 8C22 28-22 28-23 8C-24-8-6-22 0-32Z', '#7d4a86'), {
        depth: 4,
        drop: 3,
      }) +
        path('M0-22C5-15 18-5 17 8C16 23-16 23-17 8C-18-5-5-15 0-22Z', '#f4dcc0') +
        ellipse(0, 8, 13, 12, '#c8394c') +
        scatter([0, 8, 10, 9], 34, grain(1.2, 1.2, ['#f7cf8a'], '#8e1e30')),
    ),
  // The berry behind is smaller and turned the other way, so the pair does not look like a copy.
  raspberry: () =>
    at(19, 4, drupelets('#ee4468', '#7a0026') + sepals, 0.84, 20) +
    at(-15, 4, drupelets('#e8325a', '#7a0026') + sepals, 1, -12),
  blackberry: () =>
    at(19, 4, drupelets('#513066', '#12051e') + sepals, 0.84, 20) +
    at(-15, 4, drupelets('#43285c', '#12051e') + sepals, 1, -12),
  bilberry: () => heapOf('#34406f', '#0a0f2c', 14) + leaf(-4, -16, 30, -38) + leaf(0, -18, 28, 30),
  blackcurrant: () => bunch('#3a2748', '#0e0414'),
  redcurrant: () => bunch('#e0223a', '#78000f'),
  gooseberry: () =>
    heapOf('#b6cf5c', '#4a6a12', 16) +
    stroke('M-34-20C-24-14-16-4-16 4M-8-28C4-22 14-14 12-2', 1.4, '#e8f2b4', 'opacity=".8"'),
  cranberry: () => heapOf('#c2203a', '#5c0014', 15),
  'sour-cherry': () =>
    stroke('M-17 10C-14-16 0-34 12-42M18 14C20-8 16-30 12-42', 3, '#5d8a35') +
    leaf(12, -40, 30, 75) +
    ball(-17, 16, 21, '#a3122c', '#3d0010') +
    ball(20, 20, 20, '#b3162f', '#3d0010'),
  apricot: () =>
    ball(-15, -2, 28, '#f9a23e', '#a8430a') +
    stroke('M-15-28C-24-14-24 8-15 24', 1.8, '#d9751d', 'opacity=".6"') +
    at(20, 14, half('#f6a84a', '#ffc46b', ball(-1, -1, 9, '#7a4a22'), 23)) +
    leaf(-14, -28, 26, 48),
  nectarine: () =>
    ball(0, 6, 36, '#e8513a', '#7a1418') +
    blurred(ellipse(10, 14, 16, 14, '#f9b04a', 30), 6) +
    stroke('M0-28C-14-10-14 16 0 38', 2, '#a52a20', 'opacity=".55"') +
    leaf(2, -26, 32, 52) +
    stalk(0, -26, 4),
  // The stone sits at -1, -1, the centre that half gives to the pith.
  plum: () =>
    ball(-16, 0, 28, '#6b3a96', '#22063f') +
    stroke('M-16-27C-27-12-27 10-16 27', 2, '#3f1a66', 'opacity=".6"') +
    stalk(-16, -26) +
    at(21, 13, half('#5d2f85', '#f5b94c', ball(-1, -1, 8, '#8a5526'), 23)),
  'white-grapes': () => icon('grapes', 'lime'),
  // Each crease is part of its raisin and turns with it.
  raisins: () =>
    scatter(
      [0, 8, 38, 22],
      34,
      (x, y, turn) =>
        at(
          x,
          y,
          solid(ellipse(0, 0, 9, 6.4, '#5e3423'), { depth: 2.6, shade: '#1c0a06' }) +
            stroke('M-5-1C-2-3 2 0 5-2', 1, '#a8745a', 'opacity=".7"'),
          1,
          turn,
        ),
      12,
    ),
  prunes: () => wrinkled('#3b2335', '#0c0209', '#8a6a80'),
  'dried-apricots': () => wrinkled('#ee8f2b', '#9c3f04', '#b85a0c'),
  dates: () => wrinkled('#8a4a26', '#36140a', '#caa07a'),
  'dried-figs': () => wrinkled('#c9a06c', '#6b4420', '#8f6a3c'),
};
