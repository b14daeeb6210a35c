/*
 * Builds SVG markup for cheeses, tofu and eggs, looked up by picture name. A few builders give the
 * recurring forms, and the entries supply colours and surface details. Those details are appended
 * after the form has been shaded, so they lie on top and must be placed to fit the face they
 * belong to. In block, the faces are drawn from half the width, half the depth and the height,
 * which lets the same builder also make the small crumbs beside a large piece.
 */
import { circle, path, stroke } from '../shapes';
import { solid } from '../lighting';
import { at, ball, type Drawings, ellipse, grain, leaf, scatter } from './pieces';

/** A block seen from above its corner. */
const block = (top: string, front: string, side: string, extra = '', [w, d, h] = [40, 20, 22]) =>
  solid(
    path(`M${-w} 0L0 ${-d}L${w} 0L0 ${d}Z`, top) +
      path(`M${-w} 0L0 ${d}V${d + h}L${-w} ${h}Z`, front) +
      path(`M${w} 0L0 ${d}V${d + h}L${w} ${h}Z`, side),
    { depth: 4, shade: '#6a5a3a', drop: 4 },
  ) + extra;

/**
 * Side wall, top disc, then the two faces of the cut, which meet in the upright edge from (0, -3)
 * to (0, 15). Their outer corners lie on the disc's front rim: at x = 26 that is -3 + 13.5 *
 * sqrt(1 - (26 / 42)²), about 7.6. Resizing the disc means working these out again. The left face
 * is partly transparent, so the rind tints it and the two faces differ.
 */
const wheel = (rind: string, inside: string, vein = '') =>
  solid(path('M-42-2C-42-18 42-18 42-2V16C42 32-42 32-42 16Z', rind), {
    depth: 6,
    shade: '#7a6a4a',
    drop: 4,
  }) +
  solid(ellipse(0, -3, 42, 13.5, rind), { depth: 4, shade: '#9c8a66' }) +
  path('M0-3L26 7.6V27L0 15Z', inside) +
  path('M0-3L-16 9.6V28L0 15Z', inside, 'opacity=".75"') +
  vein;

/**
 * Top and side have the same colour, so the thin white line along their common edge is what
 * separates them. The rind strip is laid over the right end, and extra comes last, over all of it.
 */
const wedge = (inside: string, rind: string, extra = '') =>
  solid(
    path('M-42 8L28-26C38-22 44-12 44 0L-42 8Z', inside) + path('M-42 8L44 0V24L-42 30Z', inside),
    { depth: 5, shade: '#8a5a0a', drop: 4 },
  ) +
  path('M28-26C38-22 44-12 44 0V24L41 24.4V0C40-12 36-20 25-24.6Z', rind) +
  stroke('M-42 8L44 0', 1.4, '#ffffff', 'opacity=".5"') +
  extra;

/**
 * Three sheets shifted by -10, 0 and 10 and turned by -8, -4 and 0. The holes are repeated on each
 * sheet, in that sheet's own coordinates, and upper sheets cover the lower ones.
 */
const slices = (fill: string, holes = '') =>
  [0, 1, 2]
    .map((i) =>
      at(
        -10 + i * 10,
        -10 + i * 10,
        solid(path('M-28-24H28V24H-28Z', fill), { depth: 3, shade: '#9c6a0a', drop: 3 }) + holes,
        1,
        -8 + i * 4,
      ),
    )
    .join('');

/**
 * Also the colour of the white in the halved egg, so both halves of the picture change together.
 */
const shell = '#fdfbf6';
/**
 * A whole egg on the left and a halved one in front of it on the right. The runny part sits inside
 * the halved egg's group, so its coordinates count from that egg's centre, like those of the yolk
 * at (0, 4), and it is painted over the yolk.
 */
const boiled = (yolk: string, runny = '') =>
  at(
    -17,
    -4,
    solid(
      path('M0-30C14-30 25-8 25 8C25 22 14 30 0 30C-14 30-25 22-25 8C-25-8-14-30 0-30Z', shell),
      { depth: 9, shade: '#9c8f86', drop: 3 },
    ),
  ) +
  at(
    20,
    6,
    solid(
      path('M0-28C13-28 23-8 23 7C23 20 13 27 0 27C-13 27-23 20-23 7C-23-8-13-28 0-28Z', shell),
      { depth: 5, shade: '#9c8f86', drop: 3 },
    ) +
      solid(circle(0, 4, 13, yolk), { depth: 4, shade: '#a84a00' }) +
      runny,
  );

/**
 * An uneven outline, about 80 units across, so that the fried egg doesn't look like a disc. The
 * yolk is placed separately, near the origin.
 */
const eggWhite =
  'M-38 4C-42-16-24-20-14-28C-2-36 16-30 24-22C36-16 44-2 38 12C34 26 18 26 6 31C-8 36-22 30-28 22C-34 18-37 12-38 4Z';

export const dairyAndEggs: Drawings = {
  // The grain region is 30 by 13 around the top face, whose half-axes are 40 and 20, so it keeps
  // mostly to the top and leaves the two walls smooth.
  curd: () =>
    block(
      '#fffefa',
      '#f2efe6',
      '#e6e2d6',
      scatter([0, 1, 30, 13], 50, grain(2, 1.2, ['#ffffff'], '#d3cdbb')),
    ),
  // The pores are centred at (-18, 22), on the left wall. The crumb is a second block with
  // half-width 11, half-depth 6 and height 9; passed as part of extra, it lies in front of the
  // large one.
  feta: () =>
    block(
      '#ffffff',
      '#eef1f2',
      '#dde3e6',
      scatter([-18, 22, 16, 10], 9, (x, y) => ellipse(x, y, 1.8, 1.2, '#b9c2c6')) +
        at(30, 34, block('#ffffff', '#eef1f2', '#dde3e6', '', [11, 6, 9])) +
        leaf(-4, 4, 24, 60, '#4f9a35'),
    ),
  // Three grill marks across the top, each starting 10 units further right than the last. The
  // opacity lets the cheese show through them.
  halloumi: () =>
    block(
      '#fdf3d6',
      '#f2e2b4',
      '#e6d29a',
      stroke('M-26-2L8-14M-16 4L18-9M-6 9L28-4', 3, '#b9782f', 'opacity=".75"'),
    ),
  // The crumb takes the same three colours in the same order, top, left wall and right wall, so it
  // appears lit from the same side.
  tofu: () =>
    block(
      '#fdf8ea',
      '#f3ead2',
      '#e7dbbd',
      at(28, 32, block('#fdf8ea', '#f3ead2', '#e7dbbd', '', [12, 6, 10])),
    ),
  'smoked-tofu': () =>
    block(
      '#c98a4a',
      '#b37436',
      '#9c6228',
      at(28, 32, block('#f6e8cc', '#ead6b0', '#b37436', '', [12, 6, 10])),
    ),
  tempeh: () =>
    block(
      '#ecdcbc',
      '#dcc79c',
      '#cdb586',
      scatter([0, 0, 32, 14], 46, grain(3.2, 2.4, ['#c9a566', '#b8914f'], '#8a6a34')),
    ),
  'goat-cheese': () =>
    [0, 1]
      .map((i) =>
        at(
          -16 + i * 30,
          -8 + i * 14,
          solid(path('M-24-2C-24-12 24-12 24-2V12C24 22-24 22-24 12Z', '#fbf8f0'), {
            depth: 5,
            shade: '#8f8a7a',
            drop: 3,
          }) + ellipse(0, -2, 22, 7, '#ffffff'),
        ),
      )
      .join('') + leaf(6, 26, 22, 70, '#5f9a4a'),
  // A whole ball with a cut half overlapping it. The faint grey ellipse inside the half marks the
  // cut face, and both leaves grow from one point, (-6, -26), leaning apart.
  mozzarella: () =>
    ball(-14, -4, 28, '#fdfdfb', '#8a9ab0') +
    at(
      20,
      14,
      solid(ellipse(0, 0, 24, 18, '#ffffff'), { depth: 4, shade: '#9aa8ba', drop: 3 }) +
        ellipse(0, -2, 17, 11, '#f3f5f7'),
    ) +
    leaf(-6, -26, 24, 40, '#3f9a3d') +
    leaf(-6, -26, 22, -34, '#4aa545'),
  'grated-cheese': () =>
    scatter(
      [0, 8, 38, 20],
      110,
      (x, y, turn) =>
        at(
          x,
          y,
          stroke('M-8 1C-3-2 3 2 8-1', 3.4, '#c9a03a') + stroke('M-8 0C-3-3 3 1 8-2', 3, '#fce9a4'),
          1,
          turn,
        ),
      14,
    ),
  edam: () => wedge('#fbd75e', '#d8342a'),
  cheddar: () => wedge('#f59b2c', '#c2660a'),
  // The grains are centred at y 14 so that they fall on the side wall, below the white edge line,
  // and not on the top.
  parmesan: () =>
    wedge('#f6e2a0', '#b8862f', scatter([0, 14, 32, 8], 40, grain(1.6, 1, ['#fff6d0'], '#cdb066'))),
  // Rind and inside are close in colour, so the cut shows mainly by the yellower tone; vein keeps
  // its empty default.
  camembert: () => wheel('#fbf8ee', '#fbe9a8'),
  'blue-cheese': () =>
    wedge(
      '#fbf3d6',
      '#e6dcba',
      scatter([2, 14, 34, 9], 30, (x, y, t, r) =>
        ellipse(x, y, 2 + r() * 3, 1.6, '#4a7a8f', t).replace('/>', ' opacity=".8"/>'),
      ) +
        scatter([10, -6, 20, 6], 12, (x, y, t) =>
          ellipse(x, y, 3, 1.4, '#5b8a9c', t).replace('/>', ' opacity=".8"/>'),
        ),
    ),
  'smoked-cheese': () =>
    at(
      0,
      0,
      solid(
        path(
          'M-46 0C-36-16-24-20 0-20C24-20 36-16 46 0C36 16 24 20 0 20C-24 20-36 16-46 0Z',
          '#d9933a',
        ),
        { depth: 9, shade: '#6b3404', drop: 4 },
      ) +
        [-24, -12, 0, 12, 24]
          .map((x) => path(`M${x - 5} 0L${x}-9L${x + 5} 0L${x} 9Z`, '#a8621a', 'opacity=".5"'))
          .join('') +
        stroke(
          'M-32-14C-10-18 10-18 32-14M-32 14C-10 18 10 18 32 14',
          1.6,
          '#a8621a',
          'opacity=".6"',
        ),
      1,
      -16,
    ),
  'cheese-slices': () =>
    slices(
      '#fcd85c',
      circle(-12, -8, 4, '#e9b92e') + circle(10, 6, 5, '#e9b92e') + circle(4, -14, 3, '#e9b92e'),
    ),
  'processed-cheese': () => slices('#fbb23a'),
  // Six portions, 60 degrees apart. Each spans about 2 * atan(20 / 38) = 55.5 degrees, which
  // leaves a narrow gap between neighbours, and starting at y -3 keeps the tips from touching. Two
  // greys alternate, which works around the full circle because six is even.
  triangles: () =>
    [0, 1, 2, 3, 4, 5]
      .map((i) =>
        at(
          0,
          0,
          solid(path('M0-3L-20-38C-8-44 8-44 20-38Z', i % 2 ? '#e9eef5' : '#d3dce8'), {
            depth: 4,
            shade: '#4a5f86',
            drop: 2,
          }) + solid(path('M-9-24H9V-32H-9Z', '#e2574c'), { depth: 1.5 }),
          1,
          i * 60 + 30,
        ),
      )
      .join(''),
  'boiled-egg': () => boiled('#f9b62c'),
  'soft-egg': () => boiled('#f98a1c', path('M6 12C10 20 8 26 12 28C18 24 16 14 12 8Z', '#f98a1c')),
  'fried-egg': () =>
    solid(path(eggWhite, '#fffdf8'), { depth: 5, shade: '#a8835a', drop: 4 }) +
    solid(circle(0, -1, 14, '#fbb21c'), { depth: 6, shade: '#b85400' }) +
    ellipse(-5, -6, 4, 2.4, '#fff3c4', -30),
  'egg-whites': () =>
    solid(ellipse(0, 0, 46, 26, '#d9e3ef'), { depth: 5, shade: '#4a5f86', drop: 4 }) +
    solid(
      path(
        'M-34 0C-30-14-12-17 4-16C24-16 36-8 34 3C30 14 8 17-8 15C-24 14-36 10-34 0Z',
        '#ffffff',
      ),
      { depth: 5, shade: '#aeb9c8' },
    ) +
    ellipse(-10, -6, 12, 3, '#ffffff'),
  // The zigzag along the upper edge is the broken shell. The yolk and its highlight come
  // afterwards, so they appear in front of that edge.
  yolk: () =>
    solid(
      path(
        'M-30 4L-24-8L-16 0L-8-10L0 0L9-9L17 1L25-7L30 4C30 26 16 34 0 34C-16 34-30 26-30 4Z',
        '#f3e0c8',
      ),
      { depth: 7, shade: '#8a6a4a', drop: 4 },
    ) +
    solid(ellipse(0, 2, 20, 15, '#fbab1a'), { depth: 6, shade: '#b85400' }) +
    ellipse(-7, -4, 5, 2.6, '#fff0bd', -20),
  'quail-eggs': () =>
    (
      [
        [-20, -6, -16],
        [18, -8, 14],
        [0, 14, 4],
      ] as const
    )
      .map(([x, y, t]) =>
        at(
          x,
          y,
          solid(
            path(
              'M0-22C11-22 18-6 18 5C18 16 10 21 0 21C-10 21-18 16-18 5C-18-6-11-22 0-22Z',
              '#efe6d2',
            ),
            { depth: 6, shade: '#7a6a52', drop: 3 },
          ) +
            scatter([0, 1, 13, 16], 16, (px, py, turn, r) =>
              ellipse(px, py, 1.4 + r() * 2.4, 1.2 + r(), '#5e4a3a', turn),
            ),
          1,
          t,
        ),
      )
      .join(''),
};
