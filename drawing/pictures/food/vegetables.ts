/*
 * Builds SVG markup for vegetables, mushrooms and herbs, as one map from a name to a function that
 * returns a string. Helpers above the map draw what several entries share, such as a rosette of
 * leaves, a tapering root or a sprig, and entries pass them outlines, colours and sizes. Painting
 * follows the order of the joined text, so back leaves and stalks come first and the parts that
 * hide their feet come later. Plants are mostly drawn upright and then moved, scaled and tilted as
 * a whole with at. A few entries reuse another picture through icon or recolour.
 */
import { circle, path, stroke } from '../shapes';
import { icon } from './icon';
import { solid } from '../lighting';
import { recolour } from './recolour';
import {
  at,
  ball,
  type Drawings,
  ellipse,
  grain,
  leaf,
  randomFrom,
  scatter,
  shine,
} from './pieces';

/**
 * The default of tuft, also used for the sprigs beside the new potatoes. Most other greens are
 * written out where they are used, so changing this one leaves them as they are.
 */
const GREEN = '#5fae3d';

/** A rosette of leaves seen from the side. */
const rosette = (fills: readonly string[], length: number, spread: number, count: number) =>
  Array.from({ length: count }, (_, index) => {
    // Spreads the leaves evenly from -1 to 1, so seven leaves give -1 for the first, 0 for the
    // fourth and 1 for the last. count must be at least 2, as a single leaf would divide zero by
    // zero.
    const place = (index / (count - 1)) * 2 - 1;
    // The outermost leaves are 18% shorter than the middle one. index is kept because the list is
    // sorted next, from the widest turn to the middle so that the upright leaf is painted in
    // front, and the fills should still alternate by place in the fan.
    return { turn: place * spread, size: length * (1 - Math.abs(place) * 0.18), index };
  })
    .sort((one, other) => Math.abs(other.turn) - Math.abs(one.turn))
    .map(({ turn, size, index }) => leaf(0, 34, size, turn, fills[index % fills.length]!))
    .join('');

/** A head of leaves laid over each other. */
const head = (outer: string, inner: string, vein: string) => {
  // One leaf with its veins. The veins are inside the placed group, so they scale and turn with
  // the leaf.
  const layer = (x: number, y: number, size: number, fill: string, turn: number) =>
    at(
      x,
      y,
      solid(path('M-34 8C-42-14-22-36 0-36C24-36 42-14 34 8C28 30-28 30-34 8Z', fill), {
        depth: 9,
        shade: '#1d5a2a',
      }) +
        stroke(
          'M0 26C-2 6-2-10 0-30M0 12C-10 2-18-6-24-8M0 4C10-6 16-12 22-14M0 18C-12 12-20 8-28 8M0 14C12 6 20 2 28 2',
          1.5,
          vein,
          'opacity=".6"',
        ),
      size,
      turn,
    );
  // The two outer leaves lean apart, and the inner one is painted last to cover where they meet.
  return (
    layer(-10, 6, 0.98, outer, -22) + layer(12, 7, 0.95, outer, 24) + layer(0, 2, 0.95, inner, 0)
  );
};

/** A root that tapers downwards, with leaves on top when they come with it. */
const root = (outline: string, fill: string, shade: string, extra = '') =>
  solid(path(outline, fill), { depth: 9, shade }) + extra;

/**
 * The line sags by 3 in its middle, which makes it seem to run round the front of the root. It is
 * 28 wide whatever the root's width at that height.
 */
const rings = (x: number, y: number, fill: string) =>
  stroke(
    `M${x - 14} ${y}C${x - 6} ${y + 4} ${x + 6} ${y + 4} ${x + 14} ${y}`,
    1.4,
    fill,
    'opacity=".45"',
  );

/**
 * Four leaves grow from one foot at 0, y, with no upright one between them. Callers put the tuft
 * before the root, so that the root's crown hides the foot.
 */
const tuft = (y: number, length: number, fill = GREEN) =>
  [-34, -12, 12, 34].map((turn) => leaf(0, y, length, turn, fill)).join('');

/**
 * piece gets a place and a turn and must return markup that is already placed there. It is called
 * nine times for each sprig: four pairs turned -48 and 48, and one upright at the tip. This lets
 * one stem carry leaves of quite different kinds.
 */
const herbSprig = (piece: (x: number, y: number, turn: number) => string, stem = '#5d9140') => {
  const sprig = (turn: number, size: number) => {
    // The pairs climb by 15, and the right leaf sits 6 above the left, so they alternate along the
    // stem: 14 and 8, then -1 and -7, up to -31 and -37.
    const leaves = [0, 1, 2, 3].flatMap((step) => [
      piece(-3, 14 - step * 15, -48),
      piece(3, 8 - step * 15, 48),
    ]);
    // The leaves are moved up by another 16, which brings the tip from -42 to -58, just past the
    // stem's end at -52. The stem comes first, so the leaves cover it.
    return at(
      0,
      34,
      stroke('M0 12C0-10 0-30 0-52', 2, stem) + at(0, -16, leaves.join('') + piece(0, -42, 0)),
      size,
      turn,
    );
  };
  // The middle sprig is larger and painted last, so it stands in front of the two that lean.
  return sprig(-26, 0.95) + sprig(24, 0.95) + sprig(0, 1.1);
};

/**
 * Five pods lie across each other in the order of the list. The pale bumps get their opacity by a
 * text replacement of the tag's end, so this depends on ellipse returning a tag that closes with
 * "/>"; without that the bumps would be solid white.
 */
const beans = (fill: string, shade: string) =>
  [
    [-18, 10, -52],
    [-6, 4, -40],
    [8, 2, -30],
    [4, 14, -60],
    [20, 8, -44],
  ]
    .map(([x, y, turn]) =>
      at(
        x!,
        y!,
        solid(
          path('M-46 4C-30-6 28-8 46-2C50 0 50 4 45 5C26 6-26 6-42 10C-48 11-50 7-46 4Z', fill),
          { depth: 4, shade, drop: 2 },
        ) +
          [-26, -10, 6, 22]
            .map((bx) => ellipse(bx, 0, 5, 2.4, '#ffffff', -4).replace('/>', ' opacity=".18"/>'))
            .join(''),
        1,
        turn!,
      ),
    )
    .join('');

/**
 * Radii run from 8 up to 12. Each circle draws its radius first and its fill second from the same
 * random function, so swapping the two would change every head that uses this.
 */
const florets = (fills: readonly string[], shade: string) =>
  scatter(
    [0, -10, 36, 22],
    34,
    (x, y, _, random) =>
      solid(circle(x, y, 8 + random() * 4, fills[Math.floor(random() * fills.length)]!), {
        depth: 3.4,
        shade,
        gloss: 0.5,
      }),
    8,
  );

/**
 * The cap comes after the stem and hides its upper end, which starts at 2 while the cap's rim is
 * at 6.
 */
const mushroom = (cap: string, stem = '#f3e8da') =>
  solid(path('M-9 2C-8 16-12 26-8 32C-4 37 6 37 9 32C13 26 8 16 9 2Z', stem), {
    depth: 5,
    shade: '#7a5a40',
  }) +
  solid(path('M-32 6C-34-20-14-32 0-32C16-32 34-20 32 6C20 14-20 14-32 6Z', cap), {
    depth: 9,
    shade: '#7a5a40',
    drop: 2,
  });

/**
 * The folds use the shade of the edge at low opacity, so they suit any colour of pepper. The stalk
 * comes last because it has to cover the dip at the top, where the outline meets at -26.
 */
const pepper = (fill: string, shade: string) =>
  solid(
    path(
      'M-6-26C-30-36-42-18-38 6C-35 28-24 42-12 39C-6 42 6 42 12 39C24 42 35 28 38 6C42-18 30-36 6-26C2-24-2-24-6-26Z',
      fill,
    ),
    { depth: 10, shade },
  ) +
  stroke('M-12-24C-20-8-18 18-10 36M13-24C21-8 19 18 11 36', 2.4, shade, 'opacity=".3"') +
  shine(-26, -8, 8) +
  solid(path('M-10-25C-6-32-4-34-5-44L5-47C6-36 6-32 12-25C4-20-4-20-10-25Z', '#4f9a35'), {
    depth: 4,
    shade: '#0d4a22',
  });

/**
 * The eyes keep one fixed brown whatever the fill is, and they are placed before the scaling, so a
 * smaller potato has smaller eyes in the same spots.
 */
const potato = (x: number, y: number, size: number, fill = '#d9b273', turn = 0) =>
  at(
    x,
    y,
    solid(path('M-30 4C-32-16-12-24 6-22C26-20 34-6 30 8C26 22-26 24-30 4Z', fill), {
      depth: 9,
      shade: '#70451a',
      drop: 2,
    }) +
      [
        [-14, -6],
        [6, 2],
        [18, -8],
        [-4, 12],
      ]
        .map(([dx, dy]) => ellipse(dx!, dy!, 2.2, 1.2, '#a0743a'))
        .join(''),
    size,
    turn,
  );

/** A head of broccoli, or one floret of it. */
export const broccoli = () =>
  solid(path('M-8 8C-12 22-12 34-9 42C-5 46 5 46 9 42C12 34 12 22 8 8Z', '#a9cf7a'), {
    depth: 6,
    shade: '#2f5e1a',
  }) +
  solid(path('M-4 12C-14 14-22 10-26 4L-18-2L0 4L18-2L26 4C22 10 14 14 4 12Z', '#96c066'), {
    depth: 4,
    shade: '#2f5e1a',
  }) +
  florets(['#3f8f35', '#4a9e3e', '#37822f'], '#0c3a12') +
  scatter(
    [0, -14, 34, 18],
    150,
    (x, y, _, random) =>
      circle(x, y, 1.7 + random(), random() > 0.5 ? '#5fb04c' : '#2f7a2a', 'opacity=".7"'),
    10,
  );

/**
 * Five narrow leaves spread from one point at 0, -18 just inside the upper edge, from -80 to 80 in
 * steps of 40, and lie over the skin.
 */
const tomato = (fill: string, shade: string) =>
  solid(
    path('M-40 8C-42-18-22-26 0-22C22-26 42-18 40 8C38 32 18 38 0 38C-18 38-38 32-40 8Z', fill),
    {
      depth: 11,
      shade,
    },
  ) +
  shine(-22, -6, 8) +
  [-80, -40, 0, 40, 80].map((turn) => leaf(0, -18, 22, turn, '#4f9a35')).join('');

/**
 * The values are functions that run only when called, which lets one entry call another through
 * this same map. broccoli is also exported on its own, and the entry is that same function.
 */
export const vegetables: Drawings = {
  broccoli,
  // The call reaches the helper above and not this entry, because a key in an object makes no
  // variable. The same holds for potato.
  tomato: () => tomato('#e23a28', '#7a0a0e'),
  'pink-tomato': () => tomato('#e0566a', '#7a0e2c'),
  // Drawn upright and then tilted by 24. The green cap follows the body so that its points hang
  // over the skin.
  eggplant: () =>
    at(
      0,
      2,
      solid(path('M-20-22C-44-6-48 30-18 40C12 48 40 22 32-8C28-22 12-30 2-32Z', '#4f2a6e'), {
        depth: 13,
        shade: '#100218',
        drop: 3,
      }) +
        stroke('M-32 2C-38 16-30 28-20 31', 5, '#b79ad0', 'opacity=".5"') +
        solid(
          path(
            'M-22-20C-14-26-12-34-6-36L0-50L9-48L6-34C14-32 24-26 32-12C20-18 16-10 8-18C4-10-4-18-8-12C-12-18-16-14-22-20Z',
            '#5f9a3a',
          ),
          { depth: 4, shade: '#16400e' },
        ),
      1,
      24,
    ),
  // The leaves come before the root, whose crown hides their feet at -28. Three rings at -14, 0
  // and 12 go in as the root's extra, so they are painted over the body.
  carrot: () =>
    at(
      2,
      10,
      [-30, -10, 10, 30].map((turn) => leaf(0, -28, 34, turn, '#5fae3d')).join('') +
        root(
          'M-15-28C-5-34 5-34 15-28C20-8 10 20 2 42C0 45-1 45-2 42C-10 20-20-8-15-28Z',
          '#f2862a',
          '#8f3200',
          rings(0, -14, '#b85408') + rings(0, 0, '#b85408') + rings(-1, 12, '#b85408'),
        ),
      1,
      26,
    ),
  // The slice is placed inside the tilted group, so it leans with the cucumber. Its seeds are one
  // ellipse set 5 above the centre and turned six times by 60 degrees, which closes the circle.
  cucumber: () =>
    at(
      0,
      0,
      solid(
        path(
          'M-48 4C-48-10-26-15 2-14C28-13 47-7 47 3C46 13 26 16 0 16C-26 17-48 16-48 4Z',
          '#4f9140',
        ),
        { depth: 9, shade: '#0a3a12', drop: 3 },
      ) +
        stroke('M-40 0C-14-6 16-6 40-1M-42 8C-14 6 16 7 40 6', 1.6, '#9ccb7a', 'opacity=".5"') +
        at(
          20,
          20,
          solid(`<ellipse rx="15" ry="12" fill="#3d8a3c"/>`, {
            depth: 2,
            shade: '#0d4a22',
            drop: 3,
          }) +
            ellipse(0, -0.4, 13, 10.2, '#dcefb6') +
            [0, 60, 120, 180, 240, 300]
              .map((t) => at(0, 0, ellipse(0, -5, 1.3, 2.8, '#a9cf7a'), 1, t))
              .join(''),
        ),
      1,
      -24,
    ),
  // The second potato is painted later and overlaps the first.
  potato: () => potato(-12, -10, 1, '#dcb878', 10) + potato(16, 14, 0.92, '#e3c289', -14),
  'cherry-tomatoes': () =>
    stroke('M-40-30C-14-34 14-34 40-26M-22-32V-18M6-33V-14M30-28V-8', 3, '#5d9140') +
    (
      [
        [-22, -2, 17],
        [8, 4, 18],
        [32, 10, 15],
        [-8, 26, 16],
        [22, 32, 13],
      ] as const
    )
      .map(
        ([x, y, r]) =>
          ball(x, y, r, '#e5372b', '#7a0612') +
          [-60, -20, 20, 60].map((t) => leaf(x, y - r + 2, 9, t, '#4f9a35')).join(''),
      )
      .join(''),
  // The dots are scattered in the gherkin's own coordinates, named px and py to keep them apart
  // from its place x and y.
  gherkins: () =>
    (
      [
        [-8, -14, -16],
        [6, 6, 8],
        [-6, 26, -6],
      ] as const
    )
      .map(([x, y, turn]) =>
        at(
          x,
          y,
          solid(
            path(
              'M-38 2C-36-11-14-13 4-12C26-11 40-6 38 3C36 12 14 13-6 12C-26 12-38 9-38 2Z',
              '#7c9c3a',
            ),
            { depth: 7, shade: '#24480e', drop: 3 },
          ) + scatter([0, 0, 32, 8], 18, (px, py) => circle(px, py, 1.3, '#c3d786')),
          1,
          turn,
        ),
      )
      .join(''),
  'bell-pepper': () => pepper('#4fa53a', '#0d4a22'),
  'red-pepper': () => pepper('#dd2a2a', '#6f0414'),
  'yellow-pepper': () => pepper('#f8c21c', '#9c5a00'),
  // Nine leaves over 68 each way stand 17 degrees apart, and the outermost are 64 long instead of
  // 78. The three greens repeat along the fan.
  lettuce: () => rosette(['#8ccb4a', '#a5d95f', '#79bb3c'], 78, 68, 9),
  // The first colour goes to the two leaves behind, the second to the front leaf and the third to
  // the veins of all three.
  iceberg: () => head('#a9d977', '#cdeaa2', '#f4ffe0'),
  // Only half the spread of the lettuce, with longer leaves, which gives a tall, closed head.
  romaine: () => rosette(['#5da53a', '#7cbf4a', '#b9dc82'], 84, 34, 7),
  'lambs-lettuce': () =>
    at(-18, 8, rosette(['#5fa83e', '#79bd4f'], 42, 84, 7), 0.9) +
    at(20, 2, rosette(['#69b045', '#4f9a35'], 42, 84, 7), 0.9),
  spinach: () => at(-6, 0, rosette(['#2f7d36', '#3b8f40', '#4aa04a'], 76, 60, 7)),
  // The lobed leaf is one symmetrical outline that starts at its foot, so turning it fans the
  // leaves out from 0, 40.
  arugula: () => {
    const one = (turn: number, size: number) =>
      at(
        0,
        40,
        solid(
          path(
            'M-2 0L-2-26C-12-22-16-30-8-36C-20-36-22-48-8-50C-18-58-12-78 0-84C12-78 18-58 8-50C22-48 20-36 8-36C16-30 12-22 2-26L2 0Z',
            '#4f9a3d',
          ),
          { depth: 6, shade: '#0d4a22' },
        ) + stroke('M0-4V-76', 1.6, '#b8de92', 'opacity=".8"'),
        size,
        turn,
      );
    // From the widest pair to the middle, so that the upright leaf, which is also the largest,
    // ends up in front.
    return one(-46, 0.9) + one(46, 0.9) + one(-22, 1) + one(22, 1) + one(0, 1.05);
  },
  kale: () => {
    const frill = (turn: number, size: number) => {
      // The seed comes from the turn, so the three leaves start from 52, 128 and 90 and their
      // frills differ.
      const random = randomFrom(turn + 90);
      // Twenty-six circles follow an arch from the right side over the top to the left. Dividing
      // by 25 puts one circle on each end. They start 20 from the middle and wander outwards by up
      // to a fifth.
      const edge = Array.from({ length: 26 }, (_, i) => {
        const t = (i / 25) * Math.PI;
        return circle(
          Math.cos(t) * 20 * (1 + random() * 0.2),
          -44 - Math.sin(t) * 34 + random() * 5,
          5.5 + random() * 2,
          i % 2 ? '#2f6f3a' : '#3d8446',
        );
      });
      // The blade is painted over the circles and hides their inner halves, so only a ruffled edge
      // shows. Both are inside one solid, which treats them as one shape.
      return at(
        0,
        42,
        solid(edge.join('') + ellipse(0, -46, 19, 32, '#34793f'), { depth: 4, shade: '#06301a' }) +
          stroke('M0 0V-70', 3, '#cfe5b4'),
        size,
        turn,
      );
    };
    return frill(-38, 0.9) + frill(38, 0.9) + frill(0, 1);
  },
  // The upright leaf is last in the list and so in front. The thick stalk lies under the blade,
  // and a thinner line repeats it on top as the midrib.
  chard: () =>
    [-34, 34, 0]
      .map((turn) =>
        at(
          0,
          44,
          stroke('M0 0C0-20 0-40 0-78', 5, '#c2264f') +
            at(0, -30, leaf(0, 0, 62, 0, '#3d8f40')) +
            stroke('M0-24C0-50 0-66 0-80', 2.6, '#d8496e'),
          1,
          turn,
        ),
      )
      .join(''),
  // The cabbages share one shape with the iceberg lettuce and differ only in their three colours,
  // so a change to head alters them all, the sprouts included.
  cabbage: () => head('#8dc069', '#b8dc8e', '#f1fbd9'),
  'red-cabbage': () => head('#7a3f86', '#96559f', '#ead3ee'),
  'savoy-cabbage': () => head('#3f8a44', '#62a852', '#cfe8b0'),
  'napa-cabbage': () =>
    [-26, 26, -13, 13, 0]
      .map((turn) =>
        at(
          0,
          44,
          solid(
            path(
              'M-10 0C-22-30-24-70 0-90C24-70 22-30 10 0Z',
              Math.abs(turn) > 20 ? '#9bcb62' : '#bfe08a',
            ),
            { depth: 8, shade: '#2f6a24' },
          ) + path('M-7 0C-6-30-2-60 0-76C2-60 6-30 7 0Z', '#fbfdf0', 'opacity=".95"'),
          1,
          turn,
        ),
      )
      .join(''),
  // Whole heads at 0.58 of their size; the upper one is painted last and covers the inner edges of
  // the lower two.
  sprouts: () =>
    (
      [
        [-22, 12],
        [22, 14],
        [0, -14],
      ] as const
    )
      .map(([x, y]) => at(x, y, head('#7fb450', '#a2cf6d', '#eaf7cd'), 0.58))
      .join(''),
  // The leaves lean 44 and 74 to each side and are drawn first, so the florets hide the gap in the
  // middle.
  cauliflower: () =>
    [-74, -44, 44, 74].map((turn) => leaf(0, 40, 62, turn, '#86b95a')).join('') +
    florets(['#fbf5e3', '#f4ead0', '#fffaf0'], '#a58a55'),
  'parsley-root': () =>
    at(
      0,
      8,
      tuft(-26, 30) +
        root(
          'M-16-24C-4-30 4-30 16-24C20-6 8 20 2 40C0 43-1 43-2 40C-8 20-20-6-16-24Z',
          '#f3e2bd',
          '#8a6530',
          rings(0, -12, '#b08d50') + rings(0, 0, '#b08d50') + rings(-1, 12, '#b08d50'),
        ),
      1,
      18,
    ),
  // The rough spots are passed as the root's extra, so they land on top of the body and not on the
  // leaves.
  celeriac: () =>
    tuft(-20, 28) +
    root(
      'M-34 6C-36-18-18-28 0-28C20-28 38-16 34 8C30 32 14 34 8 40C4 34-4 38-10 40C-16 32-32 28-34 6Z',
      '#d9c398',
      '#6f5226',
      scatter([0, 6, 26, 24], 22, grain(2.4, 1.4, ['#b79c68'], '#94794a')),
    ),
  // The turn comes from the stalk's place: 16 to the right leans 11.2 to the right, so the bunch
  // opens upwards. The leaves are drawn first because the stalk's end at -64 has to cover their
  // feet at -62.
  celery: () =>
    [-16, -6, 6, 16]
      .map((x, i) =>
        at(
          x,
          44,
          [-30, 0, 30].map((t) => leaf(0, -62, 22, t, '#6fb444')).join('') +
            solid(path('M-6 0C-7-30-6-50-4-64H4C6-50 7-30 6 0Z', i % 2 ? '#a8d672' : '#bfe08c'), {
              depth: 4,
              shade: '#3c7a22',
            }) +
            stroke('M0-4V-56', 1, '#ffffff', 'opacity=".5"'),
          1,
          x * 0.7,
        ),
      )
      .join(''),
  // Each stalk and its leaf are drawn upright together and then turned about 0, -16, inside the
  // top of the beet, which is painted over that point afterwards.
  beetroot: () =>
    [-30, 0, 30]
      .map((t) =>
        at(0, -16, stroke('M0 0V-20', 3, '#a8244a') + leaf(0, -12, 26, 0, '#3f8f3d'), 1, t),
      )
      .join('') +
    root(
      'M-32 4C-34-18-14-24 0-24C16-24 34-16 32 6C29 26 8 30 2 46C0 48-1 48-2 46C-8 30-29 26-32 4Z',
      '#8a1f46',
      '#32031a',
      rings(0, 12, '#d06a8c'),
    ) +
    shine(-16, -8, 7),
  // The white tip is passed as the root's extra. It ends in the same points at 34 as the red
  // outline, so a change to the lower part of one path must be made in both.
  radish: () =>
    (
      [
        [-18, 8, -14],
        [18, 10, 16],
      ] as const
    )
      .map(([x, y, turn]) =>
        at(
          x,
          y,
          tuft(-14, 36) +
            root(
              'M-20 2C-22-14-8-20 0-20C10-20 22-12 20 4C18 18 4 22 1 34H-1C-4 22-18 18-20 2Z',
              '#e0325a',
              '#7a0030',
              path('M-12 17C-4 23 4 23 12 17C8 22 3 25 1 34H-1C-3 25-8 22-12 17Z', '#fdeff2'),
            ) +
            shine(-8, -7, 5),
          1,
          turn,
        ),
      )
      .join(''),
  // The leaves are short and their feet lie at -34, level with the corners of the root's flat top.
  daikon: () =>
    at(
      0,
      4,
      tuft(-34, 22) +
        root(
          'M-14-34C-4-38 4-38 14-34C18-10 14 20 2 42C0 44-1 44-2 42C-14 20-18-10-14-34Z',
          '#fbfaf2',
          '#8f9c86',
          rings(0, -14, '#c9cfb8') + rings(0, 2, '#c9cfb8'),
        ),
      1,
      24,
    ),
  // The ball reaches up to -17 and is painted after the stalks, so it hides their feet at -10.
  kohlrabi: () =>
    [-50, -18, 18, 50]
      .map((t) =>
        at(0, -10, stroke('M0 0V-30', 3, '#8fbf62') + leaf(0, -20, 24, 0, '#4f9a3d'), 1, t),
      )
      .join('') + ball(0, 12, 29, '#a9d37c', '#3c7a22'),
  // The root is pale all over, and the purple crown is laid over its upper part. Both are 32 wide
  // to each side, so the crown's edge follows the root's.
  turnip: () =>
    tuft(-18, 28) +
    root(
      'M-32 2C-34-18-14-24 0-24C16-24 34-16 32 4C29 24 8 28 2 44H-2C-8 28-29 24-32 2Z',
      '#fbf4ec',
      '#8a6a72',
    ) +
    solid(path('M-32 0C-33-18-14-24 0-24C16-24 33-16 32 0C18 8-18 8-32 0Z', '#b3599a'), {
      depth: 6,
    }) +
    shine(-14, -10, 6),
  'new-potatoes': () =>
    potato(-18, -10, 0.72, '#e6c98d', 10) +
    potato(20, -8, 0.66, '#dcb977', -20) +
    potato(-4, 16, 0.8, '#ecd29b', -6) +
    stroke('M18 22C22 12 28 10 30 2M24 12C30 14 32 10 36 12', 1.6, GREEN),
  'baked-potatoes': () =>
    (
      [
        [-18, -8, 12],
        [20, -4, -18],
        [0, 18, 2],
      ] as const
    )
      .map(([x, y, t]) =>
        at(
          x,
          y,
          solid(path('M-26 4C-28-14-10-18 4-17C22-16 30-4 26 8C20 20-22 20-26 4Z', '#b9782f'), {
            depth: 7,
            shade: '#4a2406',
            drop: 3,
          }) +
            solid(path('M-20 3C-14-10 14-11 21 1C14 10-12 12-20 3Z', '#f6cf6a'), {
              depth: 4,
              shade: '#a8641a',
            }) +
            scatter([0, 0, 14, 5], 7, (px, py) => circle(px, py, 1, '#4f8a35')),
          1,
          t,
        ),
      )
      .join(''),
  'red-onion': () => icon('onion', 'plum'),
  // Both copies use the onion picture with the word rose, which is one of the names in the tints
  // of recolour. The smaller copy is painted second and lies in front.
  shallot: () =>
    at(-14, 2, icon('onion', 'rose'), 0.72, -14) + at(20, 10, icon('onion', 'rose'), 0.6, 18),
  'spring-onion': () =>
    (
      [
        [-14, -8],
        [0, 0],
        [14, 8],
      ] as const
    )
      .map(([x, turn]) =>
        at(
          x,
          10,
          stroke('M0 0C-1-20-6-40-10-54M0 0C0-20 1-40 2-58M0 0C2-20 8-36 13-48', 5, '#4f9a3d') +
            solid(path('M-4-6C-5 6-10 12-9 22C-8 31 8 31 9 22C10 12 5 6 4-6Z', '#fdfdf4'), {
              depth: 4,
              shade: '#7a9a5a',
            }) +
            stroke('M-3 29V36M0 30V38M3 29V36', 1, '#c9b98f'),
          1,
          turn,
        ),
      )
      .join(''),
  // The blades come first so that the white shaft hides their feet. A half-clear green shape with
  // the same upper edge as the shaft is then laid over it, which lets the green run down into the
  // white.
  leek: () =>
    at(
      0,
      6,
      [-26, 26, -12, 12]
        .map((t) =>
          at(
            0,
            -2,
            solid(path('M-6 0C-9-20-8-36 0-48C8-36 9-20 6 0Z', '#3f8a44'), {
              depth: 5,
              shade: '#06301a',
            }),
            1,
            t,
          ),
        )
        .join('') +
        solid(
          path('M-9-8C-8 12-10 26-9 38C-8 44 8 44 9 38C10 26 8 12 9-8C4-12-4-12-9-8Z', '#f6f9e8'),
          { depth: 5, shade: '#6a8a4a' },
        ) +
        path(
          'M-9-8C-8 0-9 6-9 12C-3 16 3 16 9 12C9 6 8 0 9-8C4-12-4-12-9-8Z',
          '#a9d37c',
          'opacity=".7"',
        ),
      1,
      22,
    ),
  // Drawn level and tilted by -28 as a whole, with the stalk end added last over the tip. The
  // marrow is made from this drawing, so changes here show there too.
  courgette: () =>
    at(
      0,
      0,
      solid(
        path(
          'M-46 6C-46-8-34-14-12-13C12-12 32-12 40-8C48-4 48 8 40 11C20 16-46 22-46 6Z',
          '#3d8440',
        ),
        { depth: 9, shade: '#052e16', drop: 3 },
      ) +
        stroke('M-40 0C-14-6 16-5 40-2M-42 8C-14 5 16 6 42 4', 1.8, '#8fc57a', 'opacity=".55"') +
        solid(path('M38-7L50-10L52 6L40 9Z', '#8fae5a'), { depth: 3 }),
      1,
      -28,
    ),
  // The lookup happens when the entry is called, after the map is complete. Every hex colour of
  // the courgette gets hue 72 and moves towards white: the skin, #3d8440, goes from a lightness of
  // 0.38 to 0.64, while white highlights stay white.
  marrow: () => recolour(vegetables.courgette!(), 'marrow'),
  // The ribs are painted from the outside in. Zero counts as false, so only the middle rib gets
  // the lighter orange.
  pumpkin: () =>
    [-26, 26, -13, 13, 0]
      .map((x) =>
        solid(ellipse(x, 8, 20, 30, x ? '#f08519' : '#f7962e'), { depth: 7, shade: '#8a3400' }),
      )
      .join('') +
    solid(path('M-6-20C-4-30-8-36-4-42L6-40C3-32 6-26 8-20Z', '#7c9140'), { depth: 3 }),
  'green-beans': () => beans('#5ca63d', '#0d4a22'),
  'wax-beans': () => beans('#f0d560', '#8a6a0a'),
  'broad-beans': () =>
    scatter(
      [0, 6, 34, 20],
      13,
      (x, y, turn) =>
        at(
          x,
          y,
          solid(path('M-12 0C-12-9 10-10 12-2C13 8 2 6 0 8C-4 12-12 8-12 0Z', '#a9c95e'), {
            depth: 4,
            shade: '#3c5e12',
            drop: 2,
          }) + stroke('M-6-7C-2-9 2-9 5-8', 2, '#3f5a1a'),
          1,
          turn % 60,
        ),
      8,
    ),
  // Each spear leans by 0.35 of its offset, 6.3 degrees for the outermost, so the tips spread a
  // little. The scales crowd together towards the tip, with gaps that shrink from 16 to 8. The
  // band is added after the spears, outside their groups, so that it runs straight across the
  // whole bunch.
  asparagus: () =>
    [-18, -9, 0, 9, 18]
      .map((x, i) =>
        at(
          x,
          44,
          solid(
            path('M-5 0V-62C-6-76-2-86 0-90C2-86 6-76 5-62V0Z', i % 2 ? '#6fae4a' : '#84bf5a'),
            { depth: 4, shade: '#1c5222' },
          ) +
            [-24, -40, -54, -64, -72]
              .map((y) => path(`M-4 ${y}L0 ${y - 9}L4 ${y}Z`, '#3f7f3f', 'opacity=".75"'))
              .join(''),
          1,
          x * 0.35,
        ),
      )
      .join('') +
    solid(path('M-26 8C-10 13 10 13 26 8V17C10 22-10 22-26 17Z', '#e2574c'), { depth: 3 }),
  'white-asparagus': () =>
    [-18, -9, 0, 9, 18]
      .map((x) =>
        at(
          x,
          44,
          solid(path('M-5 0V-62C-6-76-2-86 0-90C2-86 6-76 5-62V0Z', '#faf3df'), {
            depth: 4,
            shade: '#9c8a5a',
          }) +
            [-40, -58, -72]
              .map((y) => path(`M-4 ${y}L0 ${y - 9}L4 ${y}Z`, '#d9c7a0', 'opacity=".8"'))
              .join(''),
          1,
          x * 0.35,
        ),
      )
      .join('') +
    solid(path('M-26 8C-10 13 10 13 26 8V17C10 22-10 22-26 17Z', '#5f9fd6'), { depth: 3 }),
  // At the end of each stalk five thin sprigs turn about one point at -26. The bulb is drawn
  // afterwards and covers the stalks' feet.
  fennel: () =>
    [-24, 0, 24]
      .map((t) =>
        at(
          0,
          -6,
          stroke('M0 0V-30', 5, '#a9d37c') +
            [-40, -20, 0, 20, 40]
              .map((u) => at(0, -26, stroke('M0 0V-16', 1.4, '#6fae4a'), 1, u))
              .join(''),
          1,
          t,
        ),
      )
      .join('') +
    solid(path('M-30 20C-34-4-12-14 0-14C14-14 34-4 30 20C26 42-26 42-30 20Z', '#eef6dc'), {
      depth: 9,
      shade: '#6a9a4a',
    }) +
    stroke('M-8-10C-20 6-18 26-8 36M8-10C20 6 18 26 8 36', 1.8, '#a9c98a'),
  // The rows are painted from row 3, the lowest and widest with six leaves, up to row 0 with
  // three, so that each row overlaps the feet of the one before it.
  artichoke: () =>
    stroke('M0 30V46', 7, '#7fa052') +
    [3, 2, 1, 0]
      .flatMap((row) =>
        Array.from({ length: 3 + row }, (_, i) => {
          // Centres the row on zero: a row has 3 + row leaves, so its middle index is (2 + row) /
          // 2. Row 3 runs from -47.5 to 47.5 in steps of 19, and row 0 has -22, 0 and 22.
          const spread = (i - (2 + row) / 2) * (22 - row);
          // The foot rises by 7 with each row, from 34 to 13, and the leaves grow from 48 to 58
          // long. The outermost leaf of row 3 starts 26 to the side and leans about 40 degrees.
          return leaf(
            spread * 0.55,
            34 - (3 - row) * 7,
            54 - row * 2 + (row === 0 ? 4 : 0),
            spread * 0.85,
            ['#9cbf6a', '#86ad58', '#749c4c', '#86ad58'][row],
          );
        }),
      )
      .join(''),
  // A spread of only 14 over five leaves keeps each head closed and slim; the two heads lean
  // apart.
  chicory: () =>
    at(-14, 4, rosette(['#f4f6cf', '#e6eda0', '#f9f9e2'], 76, 14, 5), 1, -12) +
    at(18, 8, rosette(['#f4f6cf', '#e6eda0', '#f9f9e2'], 70, 14, 5), 0.9, 14),
  // The stalk is painted after the leaf so that its end at -66 covers the leaf's foot at -58.
  rhubarb: () =>
    [-14, 0, 14]
      .map((x) =>
        at(
          x,
          46,
          leaf(0, -58, 36, 0, '#5fa83e') +
            solid(path('M-6 0C-6-30-5-50-3-66H3C5-50 6-30 6 0Z', '#d1395c'), {
              depth: 4,
              shade: '#6a0428',
            }) +
            stroke('M-1-6V-58', 1, '#f3a6b6', 'opacity=".7"'),
          1,
          x * 1.1,
        ),
      )
      .join(''),
  // Three caps of slightly different cream, which keeps their edges visible where they overlap.
  champignons: () =>
    at(-18, -4, mushroom('#f6eee3'), 0.82, -12) +
    at(20, 0, mushroom('#efe4d5'), 0.74, 14) +
    at(0, 18, mushroom('#fbf5ec'), 0.72),
  'oyster-mushrooms': () =>
    (
      [
        [-16, -12, 1],
        [18, -8, 0.9],
        [-2, 12, 1.05],
      ] as const
    )
      .map(([x, y, s]) =>
        at(
          x,
          y,
          solid(
            path(
              'M-6 30C-4 16-10 10-28 4C-34-10-10-20 4-18C24-17 34-4 26 6C14 10 8 16 8 30Z',
              '#cfc3b4',
            ),
            { depth: 7, shade: '#5a4a3e', drop: 2 },
          ) +
            stroke(
              'M-2 26C-4 14-12 8-20 4M1 26C1 14 0 6 0 0M4 26C6 14 12 8 20 5',
              1,
              '#9c8d7c',
              'opacity=".6"',
            ),
          s,
        ),
      )
      .join(''),
  // Cap and stem are one outline here because they flow into each other, so mushroom does not fit.
  // In the list the turn stands before the size, while at takes the size first.
  chanterelles: () =>
    (
      [
        [-20, -4, -14, 0.9],
        [18, -8, 12, 0.95],
        [0, 14, 0, 0.8],
      ] as const
    )
      .map(([x, y, turn, s]) =>
        at(
          x,
          y,
          solid(
            path(
              'M-6 34C-5 16-14 4-26-8C-22-18-10-10-2-16C8-22 20-18 27-8C14 4 6 16 7 34C4 38-4 38-6 34Z',
              '#f2a52a',
            ),
            { depth: 7, shade: '#8f4a00', drop: 2 },
          ) +
            stroke(
              'M-2 28C-3 14-10 4-18-6M2 28C2 14 2 4 2-8M5 26C7 14 14 4 20-6',
              1.2,
              '#c97a10',
              'opacity=".7"',
            ),
          s,
          turn,
        ),
      )
      .join(''),
  'sprouted-seeds': () => {
    // Starts from a fixed number, and each sprout then takes two random values in turn, one for x
    // and one for its height. Adding another call in the loop would shift all the sprouts after
    // it.
    const random = randomFrom(5);
    return Array.from({ length: 22 }, (_, i) => {
      // Eleven places, 6.8 apart from -34 to 34, each pushed right by up to 3. Sprouts 11 to 21
      // use the same places again.
      const x = -34 + (i % 11) * 6.8 + random() * 3;
      // The second eleven stand 6 higher than the first.
      const y = 30 - Math.floor(i / 11) * 6;
      const top = -8 - random() * 22;
      // The stem ends at top, and both leaves start 2 below that, so no gap shows where they join.
      return (
        stroke(`M${x} ${y}C${x + 2} ${y - 14} ${x - 2} ${y - 22} ${x} ${top}`, 1.8, '#c3d596') +
        leaf(x, top + 2, 11, -48, '#6fb444') +
        leaf(x, top + 2, 11, 48, '#5fa83e')
      );
    }).join('');
  },
  // Each leaf is drawn round its own foot, so at has to put it in the place and turn that
  // herbSprig gives.
  parsley: () =>
    herbSprig((x, y, turn) =>
      at(
        x,
        y,
        solid(path('M0 4C-8 4-14-4-9-9C-14-16-5-20 0-15C5-20 14-16 9-9C14-4 8 4 0 4Z', '#3f9a3d'), {
          depth: 3,
          shade: '#06401a',
        }),
        1,
        turn,
      ),
    ),
  // Each piece is a fan of six branched threads from one point, 24 degrees apart, so the sprig has
  // no solid leaves at all.
  dill: () =>
    herbSprig((x, y, turn) =>
      at(
        x,
        y,
        [-60, -36, -12, 12, 36, 60]
          .map((t) => at(0, 0, stroke('M0 0L0-13M0-6L-4-11M0-6L4-11', 1.1, '#5da845'), 1, t))
          .join(''),
        1,
        turn,
      ),
    ),
  chives: () => {
    const random = randomFrom(9);
    return (
      Array.from({ length: 17 }, (_, i) => {
        // x runs from -24 to 24, but the foot uses only half of it, so the blades stand close
        // together below and spread above.
        const x = (i - 8) * 3;
        // The outer blades bend further outwards, from about -21 to 21, and the random part adds
        // up to 4 to the right.
        const bend = (i - 8) * 2.6 + random() * 4;
        return stroke(
          `M${x * 0.5} 44C${x * 0.6} 16 ${x + bend * 0.3} -14 ${x + bend} ${-44 + random() * 12}`,
          3.2,
          ['#4f9a3d', '#3f8a35', '#62ad49'][i % 3]!,
        );
      }).join('') +
      solid(path('M-14 12C-5 16 5 16 14 12V19C5 23-5 23-14 19Z', '#f0c94a'), { depth: 3 })
    );
  },
  // leaf takes its own place and turn, so at is not needed. The turn is widened from 48 to about
  // 55 degrees, and the foot is 4 lower than the point given.
  basil: () => herbSprig((x, y, turn) => leaf(x, y + 4, 25, turn * 1.15, '#4aa53d')),
};
