/*
 * Builds SVG markup for breads, rolls and pastries, looked up by picture name. Shared builders
 * give the form, and the entries pass colours, toppings or fillings into them. The result is plain
 * string concatenation, so whatever is added later is painted over what came before, and anything
 * added outside solid gets no shading from it. Coordinates centre on the origin with y growing
 * downwards; in the compact path data a minus sign also separates two numbers, so "M-44 26C-50-2"
 * holds -44, 26, -50 and -2.
 */
import { circle, path, stroke } from '../shapes';
import { icon } from './icon';
import { solid } from '../lighting';
import { at, type Drawings, ellipse, grain, scatter } from './pieces';

/**
 * The shade under nearly all crusts here, so changing it shifts the whole set together. Crumb
 * surfaces use the lighter '#a8743a' instead, which sets the cut faces apart from the crust.
 */
const BAKED = '#7a3606';

/** A loaf with two slices cut off. */
const loaf = (crust: string, crumb: string, seeds = '') =>
  solid(
    path('M-44 26C-50-2-46-24-22-27C2-30 30-28 42-22C50-16 48 14 44 26C30 31-30 31-44 26Z', crust),
    { depth: 11, shade: BAKED, drop: 3 },
  ) +
  stroke(
    'M-30-20C-26-14-24-6-25 2M-14-23C-10-16-8-8-9 0M2-24C6-17 8-9 7-1',
    3,
    '#ffffff',
    'opacity=".28"',
  ) +
  seeds +
  [
    [22, 2],
    [34, 6],
  ]
    .map(([x, y]) =>
      at(
        x!,
        y!,
        solid(
          path(
            'M-16 24C-20 4-20-14-14-20C-6-26 10-26 15-18C20-10 18 8 16 24C8 28-8 28-16 24Z',
            crust,
          ),
          { depth: 3, shade: BAKED, drop: 3 },
        ) +
          solid(
            path(
              'M-12 21C-16 4-16-11-11-16C-5-21 8-21 12-14C16-7 14 7 12 21C6 24-6 24-12 21Z',
              crumb,
            ),
            { depth: 4, shade: '#a8743a' },
          ) +
          scatter([0, 2, 10, 18], 16, (px, py, _, random) =>
            ellipse(px, py, 1 + random(), 0.8, '#000000').replace('/>', ' opacity=".13"/>'),
          ),
      ),
    )
    .join('');

/**
 * The top is appended after the crust has been shaded, so a topping that needs depth must bring
 * its own, as slash does. Left empty, it gives a plain bun.
 */
const roll = (crust: string, top = '') =>
  solid(path('M-40 12C-44-14-20-28 0-28C20-28 44-14 40 12C36 26-36 26-40 12Z', crust), {
    depth: 12,
    shade: BAKED,
    drop: 4,
  }) + top;

/**
 * The four numbers go to scatter as the region to cover, so callers keep them inside the crust
 * they decorate. Pale, golden and dark seeds are mixed.
 */
const seedsOn = (x: number, y: number, rx: number, ry: number, count: number) =>
  scatter([x, y, rx, ry], count, grain(2.2, 1.3, ['#f4e3b5', '#e9d08e', '#5d4a3a'], '#8a5a2a'));

/**
 * A split in the crust that shows the crumb. The outline comes from the caller because it has to
 * follow the form of that particular roll.
 */
const slash = (d: string) => solid(path(d, '#f6dcae'), { depth: 2.5, shade: '#a8743a' });

/**
 * One golden base for the filled pastries. The filling goes on last and isn't clipped, so it must
 * itself stay within roughly 40 units to either side.
 */
const pastry = (filling: string) =>
  solid(
    path(
      'M-40 8C-42-16-20-28 0-28C20-28 42-16 40 8C38 28 18 34 0 34C-18 34-38 28-40 8Z',
      '#d98d35',
    ),
    { depth: 11, shade: BAKED, drop: 4 },
  ) + filling;

/**
 * Goes from the lowest round at y 16 up to the top one at y -5, so each covers the one beneath.
 * The spots come last and belong to the top round alone, which is why callers centre them near y
 * -6.
 */
const stack = (fill: string, shade: string, spots = '') =>
  [16, 9, 2, -5]
    .map((y) => solid(ellipse(0, y, 44, 22, fill), { depth: 4, shade, drop: 1.5 }))
    .join('') + spots;

/**
 * Three slabs, each shifted 12 units right and down from the last, with 5 by 3 holes apiece. The
 * holes are repeated inside each slab, so the next slab hides those it overlaps.
 */
const crispbread = (fill: string, hole: string) =>
  [0, 1, 2]
    .map((i) =>
      at(
        -12 + i * 12,
        -12 + i * 12,
        solid(path('M-30-15H30V15H-30Z', fill), { depth: 4, shade: BAKED, drop: 3 }) +
          [-20, -10, 0, 10, 20]
            .flatMap((x) => [-9, 0, 9].map((y) => circle(x, y, 1.7, hole)))
            .join(''),
        1,
        -8,
      ),
    )
    .join('');

/**
 * The values are functions, so nothing is drawn on import and each call builds its markup afresh.
 */
export const bread: Drawings = {
  // The loaf varieties differ in crust and crumb colours. Seeds, where given, are painted before
  // the two cut slices, so the slices hide any that lie behind them.
  loaf: () => loaf('#c47a2e', '#f3d9ac'),
  'white-loaf': () => loaf('#dfa04c', '#fdf3dc'),
  'graham-loaf': () => loaf('#a8622a', '#d9ac72'),
  'rye-loaf': () => loaf('#6f3f1e', '#a97444'),
  'seed-loaf': () => loaf('#a8622a', '#dcb37c', seedsOn(-18, -14, 22, 9, 46)),
  // Each slab carries its own 60 grains and is finished before the next is laid over it. It has a
  // darker shade than BAKED, which would be lighter than this crumb.
  pumpernickel: () =>
    [0, 1, 2]
      .map((i) =>
        at(
          -14 + i * 14,
          -8 + i * 8,
          solid(path('M-26-20H26V20H-26Z', '#452816'), { depth: 5, shade: '#140802', drop: 3 }) +
            scatter([0, 0, 22, 16], 60, grain(1.8, 1.2, ['#8a6038', '#6b4526'], '#24120a')),
        ),
      )
      .join(''),
  crispbread: () => crispbread('#c08a4c', '#7a4d20'),
  'pale-crispbread': () => crispbread('#efd49c', '#b88a48'),
  'kaiser-roll': () =>
    roll(
      '#dd9a42',
      [-70, -35, 0, 35, 70]
        .map((turn) =>
          at(0, -6, stroke('M0 0C4-8 12-16 20-18', 3, '#f7dfb2', 'opacity=".85"'), 1, turn - 40),
        )
        .join('') + scatter([0, -12, 24, 9], 26, grain(1, 1, ['#4a3a34'], '#b87428')),
    ),
  'graham-roll': () => roll('#a5662e', slash('M-24-6C-12-18 12-18 24-6C12-2-12-2-24-6Z')),
  'seed-roll': () => roll('#b8732f', seedsOn(0, -8, 28, 12, 70)),
  bun: () => roll('#d98a32'),
  'long-roll': () =>
    at(
      0,
      0,
      solid(path('M-46 8C-48-10-24-18 0-18C24-18 48-10 46 8C42 20-42 20-46 8Z', '#dd9a42'), {
        depth: 9,
        shade: BAKED,
        drop: 4,
      }) + slash('M-30-6C-12-12 12-12 30-6C12-2-12-2-30-6Z'),
      1,
      -14,
    ),
  'garlic-baguette': () =>
    at(
      0,
      0,
      solid(path('M-48 6C-50-10-26-16 0-16C26-16 50-10 48 6C44 18-44 18-48 6Z', '#d6933e'), {
        depth: 8,
        shade: BAKED,
        drop: 4,
      }) +
        [-30, -15, 0, 15, 30]
          .map((x) =>
            at(
              x,
              -2,
              solid(path('M-3-13C4-10 6 8 2 15C-4 14-6-6-3-13Z', '#f5e3a0'), { depth: 2 }) +
                scatter([0, 0, 2.5, 10], 7, (px, py) => circle(px, py, 1, '#4f8a35')),
            ),
          )
          .join(''),
      1,
      -18,
    ),
  // The ellipse markup gets its opacity by replacing the closing "/>". Only the first match is
  // replaced, so this works as long as the string is one self-closing tag.
  ciabatta: () =>
    roll(
      '#d8a765',
      scatter([0, -4, 32, 16], 30, (x, y, _, random) =>
        ellipse(x, y, 2 + random() * 3, 1.4, '#fdf3dc').replace('/>', ' opacity=".75"/>'),
      ),
    ),
  // Five strands 16 units apart and 34 wide, so neighbours overlap. Even ones sit at y 4 and lean
  // by -34, odd ones at y -5 and lean by 34, which gives the plait; the seeds come last to lie
  // across all five.
  challah: () =>
    [-32, -16, 0, 16, 32]
      .map((x, i) =>
        at(
          x,
          i % 2 ? -5 : 4,
          solid(ellipse(0, 0, 17, 13, '#c9782a', i % 2 ? 34 : -34), {
            depth: 6,
            shade: BAKED,
            drop: 2,
          }),
        ),
      )
      .join('') + scatter([0, -4, 38, 8], 30, grain(1.1, 1.1, ['#f8e4b6'], '#8a4a10')),
  wraps: () =>
    stack(
      '#f3dcae',
      '#a8743a',
      scatter([0, -6, 34, 14], 16, (x, y, t) =>
        ellipse(x, y, 3.4, 2, '#b8823e', t).replace('/>', ' opacity=".6"/>'),
      ),
    ),
  'brown-wraps': () =>
    stack(
      '#cfa06a',
      '#6b3f16',
      scatter([0, -6, 34, 14], 16, (x, y, t) =>
        ellipse(x, y, 3.4, 2, '#7a4d20', t).replace('/>', ' opacity=".6"/>'),
      ),
    ),
  // Scorch marks vary in both radii, then the green flecks go over them. Both regions are smaller
  // than the bread, so they keep clear of its edge.
  naan: () =>
    solid(
      path(
        'M-40 18C-46-2-20-28 6-32C30-34 46-18 40 0C34 20 4 32-16 32C-28 32-36 28-40 18Z',
        '#efd09a',
      ),
      { depth: 8, shade: '#8a5016', drop: 4 },
    ) +
    scatter([0, 0, 30, 22], 18, (x, y, t, r) =>
      ellipse(x, y, 3 + r() * 4, 2 + r() * 2, '#a86526', t).replace('/>', ' opacity=".55"/>'),
    ) +
    scatter([0, 0, 28, 20], 12, (x, y) => circle(x, y, 1.1, '#4f8a35')),
  // A stroke 17 wide on radius 29 makes a ring from 20.5 to 37.5, and the 14 twist marks run
  // across about that width. The seeds follow a formula so that they stay off the hole: their
  // distance is 24 to 34. For i = 2 it is 24 + 14 % 11 = 27, at a turn of 94 degrees.
  obwarzanek: () =>
    solid(`<circle r="29" fill="none" stroke="#c8782c" stroke-width="17"/>`, {
      depth: 6,
      shade: BAKED,
      drop: 4,
    }) +
    Array.from({ length: 14 }, (_, i) =>
      at(0, 0, stroke('M-7-37C-2-32 2-26 6-21', 2, '#8f4a12', 'opacity=".6"'), 1, (360 / 14) * i),
    ).join('') +
    Array.from({ length: 60 }, (_, i) =>
      at(0, 0, ellipse(0, -24 - ((i * 7) % 11), 1.8, 1.1, '#f9ecc4'), 1, i * 47),
    ).join(''),
  'chocolate-croissant': () =>
    icon('croissant') +
    stroke('M-28 18C-20 0-8-8 6-14M-14 26C-8 10 4 0 18-4M-34 6C-30-8-18-18-6-24', 3.4, '#4a230f'),
  // Four slices 15 units apart, alternately at y -4 and 2. Each crumb is a smaller copy of the
  // crust's form, leaving a rim of crust around it.
  rusks: () =>
    [0, 1, 2, 3]
      .map((i) =>
        at(
          -24 + i * 15,
          -4 + (i % 2) * 6,
          solid(
            path(
              'M-12 26C-16 6-16-14-10-22C-4-28 8-28 12-20C16-12 14 8 12 26C6 29-6 29-12 26Z',
              '#d9933f',
            ),
            { depth: 3, shade: BAKED, drop: 3 },
          ) +
            solid(
              path(
                'M-9 22C-12 6-12-11-8-17C-3-22 6-22 9-16C12-9 11 7 9 22C4 25-4 25-9 22Z',
                '#f2cd88',
              ),
              { depth: 4, shade: '#a8743a' },
            ),
        ),
      )
      .join(''),
  // The colour index needs r() below 1: 0.5 gives floor(1.5) = 1, the middle colour, while 1 would
  // point past the array, which the "!" hides from the type checker.
  croutons: () =>
    scatter(
      [0, 4, 36, 22],
      20,
      (x, y, t, r) =>
        at(
          x,
          y,
          solid(path('M-7-7H7V7H-7Z', ['#e0a551', '#d6933e', '#ecbd6f'][Math.floor(r() * 3)]!), {
            depth: 3,
            shade: BAKED,
            drop: 2,
          }),
          1,
          t,
        ),
      10,
    ),
  'cheese-pastry': () =>
    pastry(
      solid(ellipse(0, 2, 24, 18, '#fdf0c0'), { depth: 5, shade: '#c9922a' }) +
        stroke(
          'M-30-14C-10-4 14 6 32 18M-34 4C-16 12 2 20 14 30M-10-26C8-16 26-6 38 4',
          2.2,
          '#ffffff',
          'opacity=".75"',
        ),
    ),
  'poppy-pastry': () =>
    pastry(
      [26, 17, 8]
        .map((r) =>
          solid(
            `<ellipse cy="2" rx="${r}" ry="${r * 0.78}" fill="none" stroke="#3a3038" stroke-width="4.4"/>`,
            { depth: 1.6 },
          ),
        )
        .join('') +
        stroke('M-30-14C-10-4 14 6 32 18M-34 4C-16 12 2 20 14 30', 2.2, '#ffffff', 'opacity=".75"'),
    ),
  'crumble-pastry': () =>
    pastry(
      scatter([0, 0, 30, 22], 60, (x, y, t, r) =>
        solid(ellipse(x, y, 3.4 + r() * 2, 3, '#f4d48c', t), { depth: 1.8, shade: '#a8641a' }),
      ),
    ),
  'berry-bun': () =>
    pastry(
      solid(ellipse(0, 2, 24, 17, '#4a2a6a'), { depth: 4 }) +
        scatter([0, 2, 20, 13], 20, (x, y) =>
          solid(circle(x, y, 4.6, '#3d3c80'), { depth: 1.8, shade: '#0a0a30' }),
        ) +
        scatter([0, -18, 28, 6], 20, (x, y) => circle(x, y, 1.8, '#f8e6b4')),
    ),
};
