/*
 * Builds burgers, pizzas, sushi and other snacks as strings of SVG markup around the origin, and
 * gathers them by name in one exported table. SVG paints in the order of the markup, so the order
 * in which strings are joined is the stacking order: what lies below or behind comes first. The
 * larger helpers take the parts that vary, such as burger layers or a pizza topping, and draw the
 * rest themselves. Small toppings are built once, as the module loads, and then repeated by spots
 * or scatter. The table holds functions, so a whole picture is put together only when its entry is
 * called.
 */
import { circle, path, rect, stroke } from '../shapes';

import { solid } from '../lighting';
import { at, type Drawings, ellipse, grain, leaf, scatter } from './pieces';

/**
 * Serves as the shade for buns, pizza crust, kebab bread, fried rings, spring rolls and the bread
 * of the soup alike, so a change here shows in all of them.
 */
const BAKED = '#7a3606';

/**
 * One filling of a burger. The height counts towards the stack, while the hem of a wavy layer
 * hangs below it without being counted.
 */
interface Layer {
  fill: string;
  height: number;
  /** Ragged edges, as of a leaf of lettuce. */
  wavy?: boolean;
  /**
   * Half of the full width, since a layer runs from -width to width. Left out, it is 40, the same
   * as the straight edge of the bottom bun.
   */
  width?: number;
}

/**
 * At 44 this reaches past both buns, which are about 40 and 41 at their edges, so the leaf shows
 * at the sides; tomato and onion stay inside at 37.
 */
const salad: Layer = { fill: '#7fc242', height: 6, wavy: true, width: 44 };
const tomato: Layer = { fill: '#e2402c', height: 5, width: 37 };
const cheese: Layer = { fill: '#fbc02c', height: 5, wavy: true, width: 41 };
const beef: Layer = { fill: '#6b3a22', height: 11, width: 40 };
const bacon: Layer = { fill: '#c9503a', height: 5, wavy: true, width: 43 };
const crispyChicken: Layer = { fill: '#dc9434', height: 12, width: 42 };
const onion: Layer = { fill: '#f3e2ee', height: 3, width: 37 };
const veggie: Layer = { fill: '#a87a3a', height: 11, width: 40 };

/** A burger built up from below. */
const burger = (layers: Layer[], bun = '#e0983c') => {
  // An empty list gives 0, and the two halves of the bun then meet at y = 8.
  const height = layers.reduce((sum, layer) => sum + layer.height, 0);
  // The 8 centres the burger whatever its height. The top bun reaches 32 above the stack and the
  // curve of the lower bun is drawn towards 16 below it, so moving the stack down by half the
  // difference evens them out. A cheeseburger has 6 + 11 + 5 = 22, so it starts at 19.
  let y = height / 2 + 8;
  const drawn = layers.map(({ fill, height: h, wavy, width = 40 }) => {
    // Going up means a smaller y, and y is then the top edge of this layer. For the cheeseburger
    // it goes from 19 to 13, 2 and -3. The callback changes the shared y, so the layers must be
    // visited once and from the bottom.
    y -= h;
    // The wavy hem goes from right to left in steps of 24, so a width of 44 touches the layer's
    // lower edge at 28, 4 and -20 before it ends at -44. The last wave takes up what is left,
    // which means a wavy width has to stay above 32 or the outline would cross itself. The hem
    // hangs over the layer below because that one is painted earlier.
    const waves = wavy
      ? `M${-width} ${y}H${width}C${width + 2} ${y + h + 5} ${width - 12} ${y + h + 6} ${width - 16} ${y + h}C${width - 24} ${y + h + 6} ${width - 32} ${y + h + 6} ${width - 40} ${y + h}C${width - 48} ${y + h + 6} ${width - 58} ${y + h + 6} ${width - 64} ${y + h}C${width - 72} ${y + h + 6} ${-width - 2} ${y + h + 5} ${-width} ${y}Z`
      : `M${-width} ${y + h / 2}C${-width} ${y - 1} ${width} ${y - 1} ${width} ${y + h / 2}C${width} ${y + h + 1} ${-width} ${y + h + 1} ${-width} ${y + h / 2}Z`;
    // Thin layers get less depth: onion, 3 high, gets 1.5, while beef, 11 high, is held at 4.
    return solid(path(waves, fill), { depth: Math.min(4, h / 2), shade: '#3a1204' });
  });
  // Must be read after the map above has run, because only then has y climbed to the top of the
  // stack.
  const top = y;
  const bottom = height / 2 + 8;
  // The lower bun comes first, then the layers from below, then the top bun, which covers the
  // upper edge of the last layer, and the seeds over everything.
  return (
    solid(
      path(
        `M-40 ${bottom - 2}H40V${bottom + 6}C40 ${bottom + 16}-40 ${bottom + 16}-40 ${bottom + 6}Z`,
        bun,
      ),
      { depth: 5, shade: BAKED, drop: 4 },
    ) +
    drawn.join('') +
    solid(
      path(
        `M-41 ${top + 2}C-44 ${top - 22}-22 ${top - 32} 0 ${top - 32}C22 ${top - 32} 44 ${top - 22} 41 ${top + 2}C30 ${top + 5}-30 ${top + 5}-41 ${top + 2}Z`,
        bun,
      ),
      { depth: 9, shade: BAKED },
    ) +
    scatter([0, top - 17, 26, 9], 22, grain(2.1, 1.3, ['#fff3d0'], '#b8762a'))
  );
};

/** A pizza seen from above at a slant, with one slice pulled out. */
const pizza = (topping: string) =>
  `<g transform="scale(1 .82)">` +
  solid(circle(0, 0, 44, '#dc9a48'), { depth: 5, shade: BAKED, drop: 5 }) +
  solid(circle(0, 0, 37, '#d8452a'), { depth: 2 }) +
  solid(
    path(
      'M-35 0C-37-14-28-30-12-33C4-37 24-32 32-18C38-4 36 14 24 25C10 36-8 36-20 29C-31 22-34 12-35 0Z',
      '#fbd163',
    ),
    { depth: 5, shade: '#b85a0a' },
  ) +
  scatter([0, 0, 30, 30], 30, (x, y, t, r) =>
    ellipse(x, y, 2 + r() * 3, 2, r() > 0.5 ? '#e89a2c' : '#fff0b0', t).replace(
      '/>',
      ' opacity=".6"/>',
    ),
  ) +
  topping +
  [0, 60, 120]
    .map((turn) => at(0, 0, stroke('M-43 0H43', 1.2, '#a85a14', 'opacity=".55"'), 1, turn + 12))
    .join('') +
  '</g>';

/**
 * Puts the same piece at each point and turns it 50 degrees further every time, so that copies do
 * not look alike. The piece must be drawn around the origin, and the turning starts from 0 again
 * with each call.
 */
const spots = (points: [number, number][], one: string) =>
  points.map(([x, y], i) => at(x, y, one, 1, i * 50)).join('');
/**
 * No point here is also in BETWEEN, so two toppings can share a pizza without landing on the same
 * spot. All points in both lists lie less than 29 from the centre, which keeps pieces of about 7
 * within the sauce, whose radius is 37.
 */
const ROUND: [number, number][] = [
  [-18, -14],
  [8, -22],
  [22, -2],
  [-24, 8],
  [2, 4],
  [12, 20],
  [-10, 24],
];
/**
 * Fills the gaps left by ROUND. Some pizzas take a slice of it, so the order of the points decides
 * which ones they use.
 */
const BETWEEN: [number, number][] = [
  [-6, -10],
  [-14, 14],
  [16, 8],
  [20, -18],
  [-28, -4],
  [0, 28],
  [26, 12],
];

const salamiRound =
  solid(circle(0, 0, 6.6, '#c2322c'), { depth: 2 }) +
  circle(-2, -1, 0.9, '#f3b8a0') +
  circle(2, 2, 0.9, '#f3b8a0');
/**
 * The cap and stem are drawn around the origin, so the piece turns about its own middle when spots
 * or scatter places it.
 */
const mushroomSlice = solid(path('M-2 6V0C-8 0-7-7 0-7C7-7 8 0 2 0V6Z', '#efe0cc'), {
  depth: 1.6,
  shade: '#6b4a2a',
});
const hamPiece = solid(rect(-5, -4, 10, 8, 2, '#f3989a'), { depth: 1.8 });
const pineapplePiece = solid(path('M-6 4L0-6L6 4Z', '#fbe04a'), { depth: 1.8, shade: '#a87a00' });
/**
 * Written as raw markup because the ring has a stroke and no fill. A radius of 3.4 with a stroke
 * of 3 leaves a hole of radius 1.9 and an outer radius of 4.9.
 */
const olive = solid(`<circle r="3.4" fill="none" stroke="#3a3a44" stroke-width="3"/>`, {
  depth: 1.2,
  reach: 10,
});
const basilLeaf = leaf(0, 5, 12, 20, '#3f9a35');
const pepperStrip = stroke('M-6 2C-3-5 3-5 6 2', 3, '#4fa53a');
/**
 * One seed pocket is drawn 3 above the centre and turned by quarter turns, which gives four of
 * them in a cross.
 */
const tomatoRound =
  solid(circle(0, 0, 6.4, '#e2402c'), { depth: 2 }) +
  [0, 90, 180, 270].map((t) => at(0, 0, ellipse(0, -3, 1.4, 2, '#f9a08a'), 1, t)).join('');

/**
 * Both w and h are half sizes: rice(18, 10) makes a block of 36 by 20. The grains get a smaller
 * area, here 14 by 7, to keep them off the edge, so w must be above 4 and h above 3.
 */
const rice = (w: number, h: number) =>
  solid(rect(-w, -h, 2 * w, 2 * h, h * 0.8, '#fdfdfb'), { depth: 4, shade: '#8a93a5', drop: 3 }) +
  scatter(
    [0, 0, w - 4, h - 3],
    60,
    (x, y, t) => ellipse(x, y, 2.2, 1, '#ffffff', t) + ellipse(x, y + 0.8, 2.2, 0.5, '#dfe3ea', t),
  );

/**
 * Draws the side, then the slanted top face, the rice inset by 2, its grains and last the core,
 * which is drawn around its own origin and moved to the centre of the face at y = -4. With r = 17
 * the face is 17 by 10.54 and the rice 15 by 9.14. Only the width and the face follow r; the side
 * keeps its height. In the path the minus sign of -4 also separates it from the number before, so
 * a positive value there would need a space.
 */
const sushiRoll = (x: number, y: number, core: string, outer = '#25322c', r = 17) =>
  at(
    x,
    y,
    solid(path(`M${-r}-4V12C${-r} 22 ${r} 22 ${r} 12V-4Z`, outer), {
      depth: 4,
      shade: '#050a08',
      drop: 3,
    }) +
      solid(ellipse(0, -4, r, r * 0.62, outer), { depth: 2 }) +
      ellipse(0, -4, r - 2, r * 0.62 - 1.4, '#fdfdfb') +
      scatter([0, -4, r - 4, r * 0.5 - 2], 26, (px, py, t) =>
        ellipse(px, py, 1.7, 0.8, '#e6eaf0', t),
      ) +
      at(0, -4, core),
  );

/**
 * Flattened to 0.66 of its width, close to the 0.62 of the roll's face, so the filling seems to
 * lie in the same plane.
 */
const inner = (fill: string, size = 5) =>
  solid(ellipse(0, 0, size, size * 0.66, fill), { depth: 1.6 });

/**
 * The keys are the names by which the pictures are looked up. Where a layer needs another colour
 * or width, it is copied with a spread, which leaves the shared constant unchanged for the other
 * burgers.
 */
export const fastFood: Drawings = {
  // Layers are listed from the bottom up, so here the cheese lies on the beef.
  cheeseburger: () => burger([salad, beef, cheese]),
  'big-burger': () => burger([salad, beef, cheese, bacon, onion, beef, cheese, tomato]),
  'chicken-burger': () =>
    burger([salad, crispyChicken, { ...onion, fill: '#fdf6e6', wavy: true, width: 40 }, salad]),
  'veggie-burger': () => burger([salad, veggie, tomato, { ...salad, fill: '#a5d95f' }], '#b8742e'),
  'egg-muffin': () =>
    burger([cheese, { fill: '#fffdf6', height: 7, wavy: true, width: 43 }, bacon], '#ecc68a'),
  'onion-rings': () =>
    scatter(
      [0, 4, 32, 18],
      8,
      (x, y, t) =>
        at(
          x,
          y,
          solid(`<ellipse rx="15" ry="12" fill="none" stroke="#dd9432" stroke-width="8"/>`, {
            depth: 3,
            shade: BAKED,
            drop: 3,
            reach: 30,
          }) +
            Array.from({ length: 16 }, (_, i) =>
              circle(Math.cos(i * 0.39) * 15, Math.sin(i * 0.39) * 12, 1.4, '#f8d28a'),
            ).join(''),
          1,
          t / 9,
        ),
      6,
    ),
  // The back of the bread comes first, then salad, meat, tomato and sauce, and last the front
  // flap. The flap hides the lower part of the filling, which makes the bread look like a pocket.
  kebab: () =>
    solid(path('M-44 8C-46-16-24-26 0-26C24-26 46-16 44 8C40 30-40 30-44 8Z', '#e3ae5e'), {
      depth: 8,
      shade: BAKED,
      drop: 4,
    }) +
    solid(path('M-36-6C-30-28 30-28 36-6C20 2-20 2-36-6Z', '#8fcb4a'), { depth: 3 }) +
    scatter([0, -13, 28, 8], 20, (x, y, t) =>
      at(
        x,
        y,
        solid(path('M-8-2C-3-5 4-4 8-1C4 4-4 4-8-2Z', '#9c5426'), { depth: 2, shade: '#3a1404' }),
        1,
        t / 4,
      ),
    ) +
    spots(
      [
        [-20, -14],
        [6, -20],
        [22, -10],
      ],
      solid(ellipse(0, 0, 6, 4, '#e2402c'), { depth: 1.8 }),
    ) +
    stroke('M-26-8C-12-2 12-14 26-6', 3, '#fffdf6', 'opacity=".95"') +
    solid(path('M-44 6C-20 12 20 12 44 6C42 30-42 30-44 6Z', '#eab96c'), {
      depth: 6,
      shade: BAKED,
    }),
  // Everything is laid out level and the finished roll is tilted by -16 in one go, so new toppings
  // can be placed along a straight axis.
  zapiekanka: () =>
    at(
      0,
      0,
      solid(path('M-48 6C-50-12-26-17 0-17C26-17 50-12 48 6C44 19-44 19-48 6Z', '#dd9a42'), {
        depth: 5,
        shade: BAKED,
        drop: 4,
      }) +
        solid(path('M-43 2C-42-10-22-13 0-13C22-13 42-10 43 2C36 11-36 11-43 2Z', '#fbd163'), {
          depth: 4,
          shade: '#b85a0a',
        }) +
        scatter([0, -1, 36, 7], 13, (x, y, t) => at(x, y, mushroomSlice, 0.85, t / 3)) +
        stroke('M-36 4C-26-8-18 8-8-3C2-12 10 7 20-3C28-10 32 2 38-2', 2.8, '#d8301c') +
        scatter([0, 0, 36, 8], 20, (x, y) => circle(x, y, 0.9, '#4f9a35')),
      1,
      -16,
    ),
  'pizza-cheese': () => pizza(spots(BETWEEN.slice(0, 5), basilLeaf)),
  'pizza-salami': () => pizza(spots(ROUND, salamiRound)),
  'pizza-mushroom': () => pizza(spots(ROUND.slice(0, 6), hamPiece) + spots(BETWEEN, mushroomSlice)),
  'pizza-hawaii': () => pizza(spots(ROUND, hamPiece) + spots(BETWEEN, pineapplePiece)),
  'pizza-veggie': () =>
    pizza(
      spots(ROUND, tomatoRound) +
        spots(BETWEEN.slice(0, 4), pepperStrip) +
        spots(BETWEEN.slice(4), olive) +
        spots(
          [
            [-4, -28],
            [28, -8],
          ],
          olive,
        ),
    ),
  // The factor s puts one piece at -20, -8 and the other at 20, 8. The lower one is painted second
  // and so overlaps as the nearer one.
  nigiri: () =>
    [-1, 1]
      .map((s) =>
        at(
          s * 20,
          s * 8,
          rice(18, 10) +
            solid(path('M-20-4C-18-16 18-16 20-4C20 4 14 0 0 0C-14 0-20 4-20-4Z', '#fb7f4c'), {
              depth: 4,
              shade: '#9c2a0a',
            }) +
            [-10, 0, 10]
              .map((x) => stroke(`M${x - 3}-12C${x + 2}-8 ${x + 2}-4 ${x - 1}-1`, 1.8, '#ffd3b8'))
              .join(''),
          1,
          -8,
        ),
      )
      .join(''),
  maki: () =>
    sushiRoll(-22, -8, inner('#7fb83a')) +
    sushiRoll(18, -10, inner('#7fb83a')) +
    sushiRoll(-2, 14, inner('#7fb83a')),
  // The outer colour is repeated only because the radius comes after it in the parameters; 21
  // instead of 17 makes room for three fillings.
  futomaki: () => {
    const core =
      at(-4, -1, inner('#fb7f4c', 4.4)) +
      at(4, -1.4, inner('#7fb83a', 4)) +
      at(0, 3, inner('#fbe04a', 3.6));
    return sushiRoll(-22, -8, core, '#25322c', 21) + sushiRoll(21, 6, core, '#25322c', 21);
  },
  // The dark wrap is part of the core here and the light colour is on the outside. The roe is
  // scattered after the roll and outside its group, so its area has to be given from x and y
  // again.
  uramaki: () => {
    const one = (x: number, y: number) =>
      sushiRoll(
        x,
        y,
        solid(ellipse(0, 0, 8, 5, '#25322c'), { depth: 1.6 }) + inner('#fb7f4c', 4),
        '#f7b06a',
        18,
      ) + scatter([x, y + 8, 15, 6], 30, (px, py) => circle(px, py, 1.1, '#f2701c'));
    return one(-22, -10) + one(20, -10) + one(0, 14);
  },
  'spring-rolls': () =>
    [-1, 0, 1]
      .map((i) =>
        at(
          i * 5,
          i * 17,
          solid(rect(-36, -9, 72, 18, 8, '#e0a045'), { depth: 5, shade: BAKED, drop: 3 }) +
            stroke('M-16-9L-4 9M12-9L24 9', 1.4, '#a8601a', 'opacity=".6"') +
            scatter([0, 0, 32, 6], 26, grain(1.4, 0.9, ['#f8d28a', '#c27a24'], '#b8702a')),
          1,
          -12,
        ),
      )
      .join(''),
  // Each row is x, y and turn. The rows are plain number arrays, so the compiler does not check
  // that all three are there. The cheese is painted first and a little lower than the folded top,
  // which leaves a yellow rim showing.
  quesadilla: () =>
    [
      [-16, -8, -10],
      [16, 10, 8],
    ]
      .map(([x, y, t]) =>
        at(
          x!,
          y!,
          solid(
            path(
              'M-34 14C-26-14 0-26 30-24C36-22 36-18 34-14L-24 20C-30 22-35 20-34 14Z',
              '#fbbf3a',
            ),
            { depth: 3, shade: BAKED, drop: 4 },
          ) +
            solid(
              path(
                'M-34 8C-26-18 0-30 30-28C34-27 35-23 32-20L-26 14C-30 16-35 13-34 8Z',
                '#ecc88a',
              ),
              { depth: 5, shade: BAKED },
            ) +
            scatter([0, -10, 20, 10], 9, (px, py, r) =>
              ellipse(px, py, 4, 2.2, '#9c5a20', r).replace('/>', ' opacity=".5"/>'),
            ),
          1,
          t,
        ),
      )
      .join(''),
  'nachos-plate': () =>
    solid(ellipse(0, 12, 48, 24, '#fbfcfe'), { depth: 4, shade: '#4a5f86', drop: 4 }) +
    scatter(
      [0, 6, 36, 14],
      16,
      (x, y, t) =>
        at(
          x,
          y,
          solid(path('M0-13L13 9L-13 9Z', '#f2b53a'), { depth: 4, shade: '#8a4a04', drop: 2 }),
          1,
          t,
        ),
      12,
    ) +
    solid(path('M-22-4C-14-16 14-16 22-2C18 6 12-2 6 6C0 0-8 8-12 2C-18 6-24 2-22-4Z', '#fbc43a'), {
      depth: 3,
      shade: '#b8600a',
    }) +
    spots(
      [
        [-10, -6],
        [8, -8],
        [20, 8],
        [-24, 10],
      ],
      solid(circle(0, 0, 3.6, '#d8301c'), { depth: 1.4 }),
    ) +
    spots(
      [
        [0, -12],
        [14, 2],
        [-16, 4],
      ],
      solid(`<circle r="3" fill="none" stroke="#4fa53a" stroke-width="2.2"/>`, {
        depth: 1,
        reach: 10,
      }),
    ),
  'bread-soup': () =>
    solid(path('M-42-4C-46 24-26 38 0 38C26 38 46 24 42-4Z', '#a8622a'), {
      depth: 11,
      shade: '#3a1202',
      drop: 4,
    }) +
    solid(ellipse(0, -4, 42, 14, '#c98a4a'), { depth: 3, shade: BAKED }) +
    solid(ellipse(0, -3, 34, 10, '#e9dcb8'), { depth: 4, shade: '#8a6a2a' }) +
    at(
      -10,
      -6,
      solid(ellipse(0, 0, 9, 6, '#fffdf6'), { depth: 2, drop: 1 }) +
        solid(circle(0, 0, 3.8, '#f9b62c'), { depth: 1.4 }),
    ) +
    spots(
      [
        [10, -7],
        [16, -1],
        [2, 1],
      ],
      solid(ellipse(0, 0, 5, 3.6, '#b3542a'), { depth: 1.8 }),
    ) +
    scatter([0, -3, 28, 7], 26, (x, y) => circle(x, y, 0.9, '#4f8a35')),
};
