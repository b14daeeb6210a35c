/*
 * Builds SVG markup for sweets, cakes, ices and salty snacks, kept in two maps from a name to a
 * function that returns a string. The helpers above the maps draw the shapes that recur, such as a
 * slice of cake or a sundae, and the entries give them colours and toppings. Markup is joined in
 * painting order, so whatever is added later lies over what came before. Parts are drawn round an
 * origin of their own and then moved, scaled and tilted with at, so the coordinates in a topping
 * belong to the part it lies on.
 */
import { circle, path, rect, stroke } from '../shapes';
import { icon } from './icon';
import { solid } from '../lighting';
import { anyOf, at, ball, type Drawings, ellipse, grain, leaf, scatter, shine } from './pieces';

/**
 * One shade shared by the cakes, muffins, biscuits and wafers, so a change here alters them
 * together. It also shades the nuts in the chocolate and the stick of the ice lolly.
 */
const BAKED = '#7a3606';
const DARK = '#200804';

/** Layers of a cake's cut side, from below; each with its height. */
type Layers = [fill: string, height: number][];

/** A slice of cake that points towards us. */
const cakeSlice = (layers: Layers, top: string, onTop = '') => {
  // The bottom of the slice stays at 30 and the slice grows upwards, so the total height is needed
  // to find where the top goes. Layers of 8, 15 and 7 add up to 30 and put the top's left corner
  // at 0, while 18 and 5 leave it at 7.
  const height = layers.reduce((sum, [, h]) => sum + h, 0);
  let y = 30;
  const sides = layers
    .map(([fill, h]) => {
      // y moves up before the layer is drawn, so it is the layer's upper edge, and the layers must
      // be handled in order from below. Each face reaches 0.4 further down than its height, and
      // the next layer up overlaps the one beneath, which leaves no gap at the seam. The right
      // face is painted a second time in faint black to put it in shadow.
      y -= h;
      return (
        path(`M-42 ${y}L6 ${y + 10}V${y + h + 10.4}L-42 ${y + h + 0.4}Z`, fill) +
        path(`M6 ${y + 10}L42 ${y - 6}V${y + h - 5.6}L6 ${y + h + 10.4}Z`, fill) +
        path(
          `M6 ${y + 10}L42 ${y - 6}V${y + h - 5.6}L6 ${y + h + 10.4}Z`,
          '#000000',
          'opacity=".1"',
        )
      );
    })
    .join('');
  // The lid uses the same left, front and right corners as the uppermost layer, so its edges meet
  // the sides. onTop is placed at the middle of the lid, which is why toppings are scattered round
  // a point near 0, 0 whatever the height of the cake.
  const up = 30 - height;
  return at(
    0,
    2,
    solid(sides + path(`M-42 ${up}L6 ${up + 10}L42 ${up - 6}L-4 ${up - 14}Z`, top), {
      depth: 4,
      shade: BAKED,
      drop: 4,
    }) + at(0, up - 2, onTop),
  );
};

/**
 * The nine holes take the same colour as the shade of the edge, so passing DARK changes both. They
 * are added after the solid body and lie flat on it.
 */
const biscuit = (fill: string, shade = BAKED) =>
  solid(
    path(
      'M-26-17C-22-21-18-17-14-21C-10-17-6-21-2-17C2-21 6-17 10-21C14-17 18-21 22-17C28-15 24-10 28-6C24-2 28 2 24 6C28 10 26 15 22 17C18 21 14 17 10 21C6 17 2 21-2 17C-6 21-10 17-14 21C-18 17-22 21-26 17C-30 12-26 9-29 4C-26 0-30-4-27-8C-30-12-28-15-26-17Z',
      fill,
    ),
    { depth: 4, shade, drop: 3 },
  ) + [-14, 0, 14].flatMap((x) => [-8, 0, 8].map((y) => circle(x, y, 1.5, shade))).join('');

/**
 * The same markup is used three times, so grains or holes inside it are identical in the three
 * copies; only place and tilt differ. The lowest copy is painted last and lies in front.
 */
const trio = (one: string, size = 0.86) =>
  at(-20, -12, one, size, -14) + at(20, -8, one, size, 12) + at(-2, 14, one, size, 2);

/**
 * Twelve raised squares, four across and three down, stand on the bar. They are 20 apart and 16.8
 * wide, which leaves grooves of 3.2 between columns. extra is joined inside the tilted group, so
 * nuts or fruit turn with the bar and lie over the squares.
 */
const tablet = (fill: string, shade: string, extra = '') =>
  at(
    0,
    0,
    solid(rect(-40, -27, 80, 54, 4, fill), { depth: 4, shade, drop: 4 }) +
      [-30, -10, 10, 30]
        .flatMap((x) =>
          [-17, 0, 17].map((y) =>
            solid(rect(x - 8.4, y - 7, 16.8, 14, 2, fill), { depth: 2.6, shade }),
          ),
        )
        .join('') +
      extra,
    1,
    -12,
  );

/**
 * The coating is drawn whole, then the filling is painted over its right half with a wavy left
 * edge, so it looks bitten into. The highlight stays left of the bite, between -16 and -2.
 */
const coated = (x: number, y: number, inside: string, size = 1) =>
  at(
    x,
    y,
    solid(path('M-20-12C-20-15 20-15 20-12V11C20 14-20 14-20 11Z', '#5a2e1a'), {
      depth: 5,
      shade: DARK,
      drop: 3,
    }) +
      path('M2-13H20V13H6C10 8 0 4 6-2C10-6 0-8 2-13Z', inside) +
      stroke('M-16-8H-2', 2, '#ffffff', 'opacity=".35"'),
    size,
    -6,
  );

/**
 * The outline is closed and has no hole in it; the pale band and the glaze are added by the entry
 * that uses it.
 */
const doughRing = (fill: string) =>
  solid(path('M-40 10C-44-14-22-26 0-26C22-26 44-14 40 10C36 26-36 26-40 10Z', fill), {
    depth: 12,
    shade: BAKED,
    drop: 4,
  });

/**
 * x and y go straight into the path's numbers instead of through at. The scoop is 42 wide at its
 * foot, from x - 21 to x + 21, and its lower edge runs in waves just below y + 8.
 */
const scoop = (x: number, y: number, fill: string, shade: string) =>
  solid(
    path(
      `M${x - 21} ${y + 8}C${x - 25} ${y - 26} ${x + 25} ${y - 26} ${x + 21} ${y + 8}C${x + 18} ${y + 14} ${x + 12} ${y + 6} ${x + 7} ${y + 12}C${x} ${y + 6} ${x - 6} ${y + 14} ${x - 12} ${y + 8}C${x - 16} ${y + 13} ${x - 20} ${y + 12} ${x - 21} ${y + 8}Z`,
      fill,
    ),
    { depth: 7, shade },
  );

/**
 * fills are the left, right and upper scoop, in that order. The upper one is painted third so that
 * it rests on the other two, and the glass comes after them because its rim at 0 has to hide their
 * ragged lower edges.
 */
const sundae = (fills: [string, string, string], shade: string) =>
  scoop(-15, -8, fills[0], shade) +
  scoop(15, -8, fills[1], shade) +
  scoop(0, -24, fills[2], shade) +
  solid(path('M-40 0H40C38 20 20 28 5 29V38H20V42H-20V38H-5V29C-20 28-38 20-40 0Z', '#dceaf5'), {
    depth: 7,
    shade: '#4a6a8f',
    drop: 3,
  }) +
  stroke('M-32 6C-30 16-22 22-14 24', 3, '#ffffff', 'opacity=".8"');

/**
 * The pleats lean inwards with the case: the one for 18 runs from 21.6 at the rim to 15.5 at the
 * foot, about the same narrowing as from 28 to 20. The top is drawn after the case so that it
 * bulges over the rim, and extra comes last, in the muffin's own coordinates, where the dome is
 * centred near -12.
 */
const muffin = (top: string, extra: string) =>
  solid(path('M-28 4H28L20 40H-20Z', '#c98a4e'), { depth: 5, shade: BAKED, drop: 3 }) +
  [-18, -9, 0, 9, 18]
    .map((x) => stroke(`M${x * 1.2} 6L${x * 0.86} 39`, 1.6, '#8f5a26', 'opacity=".6"'))
    .join('') +
  solid(path('M-36 6C-42-14-18-34 0-34C18-34 42-14 36 6C30 14-30 14-36 6Z', top), {
    depth: 10,
    shade: BAKED,
  }) +
  extra;

/**
 * The values are functions, so a drawing is built only when its entry is called.
 */
export const sweets: Drawings = {
  chocolate: () => tablet('#7a4426', DARK),
  'dark-chocolate': () => tablet('#4a2616', '#0e0302'),
  'white-chocolate': () => tablet('#f8ecd0', '#a88a52'),
  'nut-chocolate': () =>
    tablet(
      '#7a4426',
      DARK,
      scatter([0, 0, 34, 22], 15, (x, y) =>
        solid(circle(x, y, 4.6, '#d9a566'), { depth: 2, shade: BAKED, drop: 1 }),
      ),
    ),
  'strawberry-chocolate': () => tablet('#7a4426', DARK, at(24, 16, icon('strawberry'), 0.42, 14)),
  'marshmallow-bites': () =>
    coated(-20, -14, '#fffaf0', 0.95) +
    coated(22, -8, '#fffaf0', 0.95) +
    coated(0, 16, '#fffaf0', 1),
  // Each wafer is four strips, 5.4 high and 6 apart, where the odd ones are the dark filling.
  // Eleven faint lines from -32 to 32 cross them. The wafers step 6 to the right and 17 down, and
  // each later one overlaps the one before.
  wafers: () =>
    [0, 1, 2]
      .map((i) =>
        at(
          -6 + i * 6,
          -18 + i * 17,
          solid(
            [-9, -3, 3, 9]
              .map((y, j) => rect(-36, y - 3, 72, 5.4, 1, j % 2 ? '#6b3a20' : '#e3b06a'))
              .join(''),
            { depth: 3, shade: BAKED, drop: 3 },
          ) +
            Array.from({ length: 11 }, (_, k) =>
              stroke(`M${-32 + k * 6.4}-11V11`, 0.8, '#a86a2a', 'opacity=".35"'),
            ).join(''),
          1,
          -10,
        ),
      )
      .join(''),
  caramels: () =>
    trio(
      solid(rect(-17, -11, 34, 22, 4, '#c98a4a'), { depth: 5, shade: '#5a2604', drop: 3 }) +
        stroke('M-11-5H4', 2.4, '#ffffff', 'opacity=".45"'),
    ),
  // The colour is drawn with the random function that scatter hands to the callback. Only a fifth
  // of the turn is used, so the bears stay nearly upright, unlike the crisps, which take the whole
  // turn.
  jellies: () =>
    scatter(
      [0, 6, 34, 20],
      11,
      (x, y, turn, random) =>
        at(
          x,
          y,
          solid(
            path(
              'M-8 10C-12 4-9 0-8-3C-12-7-8-13-4-10C-2-12 2-12 4-10C8-13 12-7 8-3C9 0 12 4 8 10C4 13-4 13-8 10Z',
              anyOf(['#e8344e', '#f6a21c', '#5fb83a', '#f9d82c', '#f07a1c'], random),
            ),
            { depth: 4, shade: '#5a0a1e', gloss: 0.7, drop: 2 },
          ),
          1.15,
          turn / 5,
        ),
      8,
    ),
  // The block is first drawn as one outline, then its left face is painted over in a darker
  // colour. The lines that follow mark the layers on the right face and the top, so they must come
  // after both.
  halva: () =>
    solid(path('M-38-10L6-22L38-10V12L-6 28L-38 12Z', '#e3cf9f'), {
      depth: 5,
      shade: '#7a5e2a',
      drop: 4,
    }) +
    path('M-38-10L-6 4V28L-38 12Z', '#d3bc86') +
    stroke(
      'M-4 8L36-6M-4 15L36 0M-4 22L36 7M-20-14L14-2M-8-18L24-6',
      1.4,
      '#b89c62',
      'opacity=".7"',
    ),
  'sesame-snaps': () =>
    [0, 1]
      .map((i) =>
        at(
          -8 + i * 16,
          -10 + i * 18,
          solid(rect(-34, -14, 68, 28, 2, '#e3a83c'), { depth: 4, shade: BAKED, drop: 3 }) +
            scatter([0, 0, 31, 11], 190, grain(2.2, 1.3, ['#fbefcf', '#f3dfae'], '#b87a1a')),
          1,
          -10,
        ),
      )
      .join(''),
  // With no second argument the holes and the edge fall back to BAKED.
  biscuits: () => trio(biscuit('#ecbd72')),
  'chocolate-biscuits': () => trio(biscuit('#6b3a20', DARK)),
  'oat-cookie': () =>
    solid(circle(0, 0, 34, '#cf9a58'), { depth: 8, shade: BAKED, drop: 4 }) +
    scatter([0, 0, 30, 30], 60, grain(4.4, 2.6, ['#efd9ae', '#e3c48e'], '#a8743a')) +
    scatter([0, 0, 26, 26], 9, grain(3.6, 2.8, ['#5a2a2a'], '#1e0a0a')),
  'sandwich-cookie': () =>
    trio(
      solid(ellipse(0, 6, 22, 14, '#3a2018'), { depth: 3, shade: '#0a0302', drop: 3 }) +
        solid(ellipse(0, 2, 21, 13, '#fdf6e8'), { depth: 2 }) +
        solid(ellipse(0, -3, 22, 14, '#4a2a1e'), { depth: 4, shade: '#0a0302' }) +
        Array.from({ length: 10 }, (_, i) =>
          ellipse(Math.cos(i * 0.628) * 15, -3 + Math.sin(i * 0.628) * 9, 1.8, 1.2, '#6b4434'),
        ).join(''),
    ),
  'sponge-fingers': () =>
    [-1, 0, 1]
      .map((i) =>
        at(
          i * 3,
          i * 17,
          solid(rect(-38, -8, 76, 16, 8, '#f3cd84'), { depth: 5, shade: '#9c5e10', drop: 3 }) +
            scatter([0, -1, 34, 5], 46, (x, y) => circle(x, y, 0.9, '#ffffff')),
          1,
          -12,
        ),
      )
      .join(''),
  // The chocolate is 3 smaller all round than the sponge and sits 6 higher, so a rim of sponge
  // stays visible below it.
  jaffa: () =>
    trio(
      solid(ellipse(0, 5, 23, 14, '#f0c478'), { depth: 4, shade: BAKED, drop: 3 }) +
        solid(ellipse(0, -1, 20, 11, '#5a2e1a'), { depth: 4, shade: DARK }) +
        stroke('M-10-3L2 5M-3-6L9 2', 1.6, '#8a5236'),
    ),
  // The icing repeats the heart's outline about 8 further in, with its point at 24 where the heart
  // ends at 32. A change to one path needs the same change in the other.
  gingerbread: () =>
    solid(
      path('M0 32C-42 4-34-28-12-26C-4-25 0-18 0-14C0-18 4-25 12-26C34-28 42 4 0 32Z', '#b0692c'),
      { depth: 8, shade: '#4a1a02', drop: 4 },
    ) +
    stroke(
      'M0 24C-32 2-26-20-12-19C-5-18-1-10 0-5C1-10 5-18 12-19C26-20 32 2 0 24Z',
      2.6,
      '#fffaf0',
    ),
  'chocolate-gingerbread': () =>
    trio(
      solid(
        path('M0 22C-28 4-23-19-8-18C-3-17 0-12 0-9C0-12 3-17 8-18C23-19 28 4 0 22Z', '#5a2e1a'),
        { depth: 6, shade: DARK, drop: 3 },
      ) + stroke('M-12-9C-10-12-8-13-6-12', 2.4, '#ffffff', 'opacity=".5"'),
    ),
  // Each pastry is two ribbons, a lighter one crossing over the first to look twisted. The sugar
  // is scattered once, after the three are joined, so it falls across all of them and the gaps
  // between.
  faworki: () =>
    [-1, 0, 1]
      .map((i) =>
        at(
          i * 4,
          i * 15,
          solid(
            path(
              'M-40 4C-30-10-14-8-2 0C10 8 26 8 40-4L38 6C26 18 8 14-4 8C-14 2-28 2-38 12Z',
              '#eab55c',
            ),
            { depth: 4, shade: BAKED, drop: 3 },
          ) +
            solid(path('M-30-6C-14-12 10 14 30 10L26 16C8 18-12-2-30 2Z', '#f3c878'), {
              depth: 3,
              shade: BAKED,
            }),
          1,
          -10,
        ),
      )
      .join('') + scatter([0, 0, 36, 22], 60, (x, y) => circle(x, y, 0.9, '#ffffff')),
  // The pale band has to come between the dough and the glaze: it ends at the dough's sides at
  // ±39, and the glaze then covers the upper half without touching it. The last argument of each
  // orange bit comes from its own x, so 10 gives 40 and bits side by side lie differently.
  paczek: () =>
    doughRing('#b8692a') +
    path('M-39 3C-20 9 20 9 39 3C39 8 38 10 37 12C20 17-20 17-37 12C-38 9-39 7-39 3Z', '#f0c98a') +
    solid(
      path(
        'M-34-6C-32-22-14-27 0-27C14-27 32-22 34-6C28 0 24-6 18-2C10 4 6-6-2-2C-10 3-16-5-22-1C-28 2-32-2-34-6Z',
        '#fdf4ea',
      ),
      { depth: 4, shade: '#c9a68a', gloss: 0.9 },
    ) +
    scatter([0, -16, 20, 6], 9, (x, y) => ellipse(x, y, 2.4, 1.4, '#f09a2c', x * 4)),
  'apple-cake': () =>
    cakeSlice(
      [
        ['#d99a4a', 8],
        ['#f3d078', 15],
        ['#e0a656', 7],
      ],
      '#d9964a',
      scatter([-2, 2, 32, 6], 40, grain(3, 2.2, ['#f0c680', '#e3b060'], '#a8661c')) +
        scatter([0, 1, 30, 6], 20, (x, y) => circle(x, y, 1, '#ffffff')),
    ),
  // The layers add up to 31, which puts the lid's corner at -1. The brown grains are kept to the
  // middle of the lid.
  cheesecake: () =>
    cakeSlice(
      [
        ['#c9863c', 7],
        ['#fbe9b8', 24],
      ],
      '#e3a84e',
      scatter([0, 2, 20, 4], 8, grain(2.4, 1.8, ['#6b3a20'], '#2a1006')),
    ),
  'poppy-roll': () =>
    solid(ellipse(0, 2, 40, 27, '#c9822f'), { depth: 7, shade: BAKED, drop: 4 }) +
    solid(ellipse(0, 2, 34, 22, '#f3d6a0'), { depth: 3, shade: BAKED }) +
    [28, 19, 10]
      .map(
        (r) =>
          `<ellipse cx="${(28 - r) / 6}" cy="2" rx="${r}" ry="${r * 0.64}" fill="none" stroke="#2e2a34" stroke-width="6"/>`,
      )
      .join('') +
    scatter([0, 2, 28, 17], 50, (x, y) => circle(x, y, 0.8, '#7a7f95')),
  'cream-cake': () =>
    cakeSlice(
      [
        ['#d9a052', 7],
        ['#fff6dc', 18],
        ['#d9a052', 7],
      ],
      '#e0aa60',
      scatter([0, 2, 34, 6], 90, (x, y) => circle(x, y, 1.2, '#ffffff')),
    ),
  'cream-slice': () =>
    cakeSlice(
      [
        ['#c98a3a', 6],
        ['#fbe6a0', 13],
        ['#fffdf6', 10],
        ['#c98a3a', 5],
      ],
      '#dca258',
      scatter([0, 2, 34, 6], 90, (x, y) => circle(x, y, 1.2, '#ffffff')),
    ),
  'chocolate-cake': () =>
    cakeSlice(
      [
        ['#5a2e1a', 9],
        ['#c98a5e', 4],
        ['#5a2e1a', 9],
        ['#c98a5e', 4],
        ['#3e1e10', 5],
      ],
      '#4a2414',
      at(-2, -6, ball(0, 0, 7, '#c2182e', '#4a0010')),
    ),
  // The whole block is drawn dark, then a lighter top is painted over it, and what remains of the
  // dark shape becomes the two sides. The nuts and cracks belong to the top and follow it.
  brownie: () =>
    solid(path('M-38-2L2-18L38-4V16L-2 34L-38 18Z', '#4a2616'), {
      depth: 5,
      shade: '#0e0302',
      drop: 4,
    }) +
    path('M-38-2L2-18L38-4L-2 13Z', '#6b3c22') +
    scatter([0, -2, 26, 9], 12, grain(3.6, 2.4, ['#c98f58', '#dba66e'], '#3a1c0e')) +
    stroke('M-20-4L-6-8M6 4L20-3M-8 4L2 0', 1, '#8f5a38', 'opacity=".8"'),
  // Layers go from below, so the first is sponge and the last is cream, right under the
  // cocoa-coloured lid. The four eights give 32 and a corner at -2.
  tiramisu: () =>
    cakeSlice(
      [
        ['#c9965a', 8],
        ['#fff3d8', 8],
        ['#b87f44', 8],
        ['#fff3d8', 8],
      ],
      '#6b4024',
      scatter([0, 2, 34, 7], 200, (x, y) => circle(x, y, 0.9, '#4a2614')),
    ),
  'pound-cake': () =>
    cakeSlice(
      [
        ['#f3cf7e', 26],
        ['#c98434', 4],
      ],
      '#d6933e',
      scatter([0, 2, 32, 6], 50, (x, y) => circle(x, y, 1, '#ffffff')),
    ),
  'fruit-cake': () =>
    cakeSlice(
      [
        ['#f3cf8a', 18],
        ['#e3ae5a', 5],
      ],
      '#eabb6a',
      scatter([0, 1, 30, 6], 13, (x, y) =>
        solid(circle(x, y, 4, x > 0 ? '#7a2a5e' : '#e0344a'), { depth: 1.8 }),
      ) + scatter([0, 0, 32, 7], 26, grain(1.8, 1.4, ['#fbe6b6'], '#b87a2a')),
    ),
  'carrot-cake': () =>
    cakeSlice(
      [
        ['#c97a34', 12],
        ['#fffaf0', 4],
        ['#c97a34', 10],
        ['#fffaf0', 5],
      ],
      '#fffdf6',
      at(-4, -6, icon('carrot'), 0.26, 20),
    ),
  'chocolate-muffin': () =>
    muffin('#5a2e1a', scatter([0, -12, 26, 14], 14, grain(3.4, 2.6, ['#2e140a'], '#8a5a3e'))),
  'berry-muffin': () =>
    muffin(
      '#e8b862',
      scatter([0, -12, 26, 14], 11, (x, y) =>
        solid(circle(x, y, 4.6, '#3f3f86'), { depth: 2, shade: '#0a0a30' }),
      ),
    ),
  // Drawn level and tilted by -10 as a whole. The cream is a flat band across the pastry from 3 to
  // 8, and the chocolate is added after it so that its drips can hang over the pastry's upper
  // part.
  eclair: () =>
    at(
      0,
      0,
      solid(rect(-44, -8, 88, 24, 12, '#d9964a'), { depth: 7, shade: BAKED, drop: 4 }) +
        path('M-40 3H40V8H-40Z', '#fff6dc') +
        solid(
          path(
            'M-40-2C-42-18-24-18 0-18C24-18 42-18 40-2C30 2 24-3 14 0C4 4-6-3-16 1C-26 4-34 1-40-2Z',
            '#5a2e1a',
          ),
          { depth: 5, shade: DARK },
        ) +
        stroke('M-28-11C-10-14 8-13 20-12', 2.4, '#ffffff', 'opacity=".45"'),
      1,
      -10,
    ),
  'berry-waffle': () =>
    icon('waffle') +
    solid(
      path('M-22-4C-30-14-16-24-8-18C-4-28 12-26 12-18C24-20 28-8 20-2C14 6-14 6-22-4Z', '#fffdf8'),
      { depth: 5, shade: '#b8a89a' },
    ) +
    at(-4, -14, icon('strawberry'), 0.36) +
    at(14, -10, icon('blueberries'), 0.24),
  // The peak and the ruffles are one outline, so trio repeats a single shape with no toppings to
  // keep in place.
  meringue: () =>
    trio(
      solid(
        path(
          'M-20 14C-26 6-20 0-15 0C-18-6-10-10-7-9C-8-14-2-22 2-22C2-16 8-14 7-9C12-10 18-6 15 0C20 0 26 6 20 14C12 19-12 19-20 14Z',
          '#fdf8ee',
        ),
        { depth: 5, shade: '#b8a584', drop: 3 },
      ),
    ),
  // The streaks fan out like the sides of the jelly: for 17 the line starts at 11.9 near the top
  // and ends at 22.1 near the foot. The plate is drawn after the jelly so that it covers the
  // jelly's lower edge, which reaches 20 while the plate begins at 16.
  jelly: () =>
    solid(path('M-32 20C-30-2-26-18-18-24C-6-28 6-28 18-24C26-18 30-2 32 20Z', '#e8344e'), {
      depth: 8,
      shade: '#6f001c',
      gloss: 0.8,
      drop: 3,
    }) +
    [-16, -5, 6, 17]
      .map((x) =>
        stroke(
          `M${x * 0.7}-22C${x * 0.9}-6 ${x * 1.1} 6 ${x * 1.3} 18`,
          2,
          '#ffb0ba',
          'opacity=".45"',
        ),
      )
      .join('') +
    solid(ellipse(0, 24, 44, 8, '#eef3f9'), { depth: 3, shade: '#4a5f86', drop: 3 }) +
    shine(-14, -14, 7),
  'vanilla-ice-cream': () => sundae(['#fdf0cc', '#fbe8b8', '#fff5da'], '#a8834a'),
  'chocolate-ice-cream': () => sundae(['#7a4a2e', '#8a5636', '#6b3e24'], DARK),
  // Three close shades of one colour keep the scoops apart where they overlap.
  sorbet: () => sundae(['#f0506e', '#f4687f', '#ee4564'], '#7a0026'),
  'ice-lolly': () =>
    at(
      0,
      0,
      solid(rect(-5, 18, 10, 28, 5, '#e3bd86'), { depth: 3, shade: BAKED }) +
        solid(path('M-22 20V-22C-22-48 22-48 22-22V20C22 26-22 26-22 20Z', '#5a2e1a'), {
          depth: 8,
          shade: DARK,
          drop: 4,
        }) +
        solid(
          path('M22-26V-12C16-12 12-16 14-22C10-26 12-34 18-37C21-33 22-30 22-26Z', '#fff3d8'),
          { depth: 2 },
        ) +
        stroke('M-14 8V-22C-14-30-10-34-6-36', 3.4, '#ffffff', 'opacity=".4"') +
        scatter([0, -8, 14, 22], 14, grain(2.2, 1.6, ['#d9a566'], '#2a1006')),
      1,
      16,
    ),
  // The white band repeats the pack's left edge and width so that it fits its upper 15 of 44. Two
  // leaves share one foot and lean 30 each way, and the loose pieces come last to lie in front of
  // the pack.
  gum: () =>
    solid(rect(-34, -20, 68, 44, 8, '#3f9fd6'), { depth: 6, shade: '#0a2a5a', drop: 4 }) +
    solid(rect(-34, -20, 68, 15, 7, '#ffffff'), { depth: 3, shade: '#4a6a8f' }) +
    at(0, 10, leaf(0, 10, 22, -30, '#d6f0c2') + leaf(0, 10, 22, 30, '#d6f0c2')) +
    scatter([34, 26, 12, 6], 4, (x, y) =>
      solid(rect(x - 7, y - 4, 14, 8, 4, '#ffffff'), { depth: 3, shade: '#7a9ab8', drop: 2 }),
    ),
};

/**
 * These entries use the same helpers and shades as the sweets above, so a change to trio or BAKED
 * shows here too.
 */
export const snacks: Drawings = {
  'salt-sticks': () =>
    [-30, -18, -6, 6, 18, 30]
      .map((turn, i) =>
        at(
          0,
          34,
          solid(stroke('M0 0V-70', 5, '#b8662a'), {
            depth: 2.4,
            shade: BAKED,
            drop: 2,
            reach: 80,
          }) + scatter([0, -36, 1.6, 30], 14, (x, y) => circle(x, y, 1, '#ffffff')),
          1,
          turn * 0.8 + (i % 2) * 3,
        ),
      )
      .join(''),
  // Holes and salt are part of the one cracker that trio repeats, so all three carry the same
  // pattern.
  crackers: () =>
    trio(
      solid(rect(-20, -17, 40, 34, 4, '#ecbd6a'), { depth: 4, shade: BAKED, drop: 3 }) +
        [-10, 0, 10].flatMap((x) => [-8, 0, 8].map((y) => circle(x, y, 1.4, '#a8661c'))).join('') +
        scatter([0, 0, 16, 13], 16, (x, y) => circle(x, y, 0.9, '#ffffff')),
    ),
  // The highlight is inside the turned group, so it follows the curve of its crisp at whatever
  // angle that lands.
  crisps: () =>
    scatter(
      [0, 6, 34, 18],
      10,
      (x, y, turn) =>
        at(
          x,
          y,
          solid(path('M-17 2C-14-12 8-14 17-3C12 10-10 14-17 2Z', '#f6cf5c'), {
            depth: 4,
            shade: '#a8660a',
            drop: 2,
          }) + stroke('M-10 0C-3-5 5-5 11-2', 1.6, '#fff0b0', 'opacity=".8"'),
          1,
          turn,
        ),
      9,
    ),
  // The inner scatter names its point px and py because x and y already hold the place of the
  // whole chip. Its grains use the chip's own coordinates and turn with it.
  nachos: () =>
    scatter(
      [0, 6, 34, 18],
      10,
      (x, y, turn) =>
        at(
          x,
          y,
          solid(path('M0-15L15 11L-15 11Z', '#f2b53a'), { depth: 4, shade: '#8a4a04', drop: 2 }) +
            scatter([0, 3, 8, 6], 7, (px, py) => circle(px, py, 0.9, '#c97a10')),
          1,
          turn,
        ),
      9,
    ),
};
