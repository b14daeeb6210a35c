/*
 * Builds dishes as strings of SVG by layering small pieces, where whatever comes later in a string
 * is painted over what came before. Piece functions are repeated by `handfulOf` and `pile`, and
 * the results are laid out by `plate` or `deepBowl`, which multiply positions and sizes of
 * servings by 1.2. Most entries of the record draw when called, but those made by `porridge`,
 * `creamBowl` and `glassOnPlate` get servings already drawn while the module loads, so the imports
 * they call must be ready by then. Scattered positions are seeded from count and width, so they
 * are the same on each call. The set of spooned recipes is kept by hand and not derived from the
 * drawings.
 */
import { path, rect, stroke } from '../shapes';
import { bowlDishes, plates, soups } from './dishes';
import { drinks } from './drinks';
import { shrimp } from './fish';
import { drupelets, fruit } from './fruit';
import { icon } from './icon';
import { blurred, solid } from '../lighting';
import {
  cucumberSlice,
  eggHalf,
  feta,
  greens,
  lemonSlice,
  mains,
  mushroomSlice,
  pepperStrip,
  radishSlice,
  slice,
  tomatoHalf,
  tomatoSlice,
} from './mains';
import { meat } from './meat';
import { at, type Drawing, ellipse, leaf, scatter } from './pieces';
import { broth, deepBowl, HERBS, pile, plate, type Serving, sprinkle, swirl } from './plating';
import { broccoli, vegetables } from './vegetables';

/**
 * The lookup happens at the call, and the assertion only quiets the compiler: a name that `mains`
 * lacks throws when the dish is drawn, not when the module loads.
 */
const main = (name: string) => mains[name]!();

/**
 * The topping is a finished string centred on the slice's own origin, so it moves, turns and
 * scales with the bread. Without one the slice is plain, as `breadAt` uses it.
 */
const toast = (topping = '') => slice(topping, '#8f5426', '#d9ac72');
const roll = () =>
  solid(path('M-26 8C-28-10-12-17 0-17C12-17 28-10 26 8C22 15-22 15-26 8Z', '#b87434'), {
    depth: 8,
    shade: '#4a1e04',
    drop: 3,
  }) + stroke('M-14-6C-6-11 6-11 14-6', 3, '#f3d8a8');

/**
 * Comes first in a toast's topping, because the pieces joined after it have to be painted over it.
 */
const spread = (colour: string, shade: string) =>
  solid(path('M-33 12C-35-10-14-15 2-15C20-16 34-9 32 9C20 19-20 19-33 12Z', colour), {
    depth: 4,
    shade,
    drop: 1.4,
  });

/**
 * Returns a function rather than a string so that it can stand in a list of pieces for `pile`. The
 * highlight gets its opacity by replacing the tag's end; with a string pattern only the first
 * match changes, which is enough because `ellipse` makes a single element.
 */
const berry =
  (fill: string, shade: string): Drawing =>
  () =>
    solid(ellipse(0, 0, 5.4, 5, fill), { depth: 2, shade, drop: 1.2 }) +
    ellipse(-1.6, -1.8, 1.4, 0.9, '#ffffff').replace('/>', ' opacity=".6"/>');
const blueberry = berry('#3f4f8f', '#0a0f2c');
/**
 * `at` is here only to shrink and tilt the cluster to the size of the other berries; the position
 * stays at the origin, since `pile` places each piece itself.
 */
const raspberry: Drawing = () => at(0, 0, drupelets('#e8325a', '#7a0026'), 0.3, 24);
const strawberryHalf: Drawing = () =>
  solid(path('M-8-6C-3-9 3-9 8-6C10 0 4 8 0 10C-4 8-10 0-8-6Z', '#e8344a'), {
    depth: 2.4,
    drop: 1.4,
  }) + path('M-4.6-4C-1.6-5.6 1.6-5.6 4.6-4C5.6 0 2.6 4.6 0 6C-2.6 4.6-5.6 0-4.6-4Z', '#fbb8b4');
const nut: Drawing = () =>
  solid(path('M-7-3C-3-7 6-6 7 0C6 6-6 6-7-3Z', '#b07a44'), {
    depth: 2,
    shade: '#4a2208',
    drop: 1.2,
  }) + stroke('M-4-1C-1-3 2-2 4 0', 1, '#7a4a20');
const raisin: Drawing = () =>
  solid(ellipse(0, 0, 5.6, 4.2, '#4a2418'), { depth: 1.8, shade: '#140402', drop: 1 });
const almond: Drawing = () =>
  solid(path('M-9 0C-6-6 2-6 9 0C2 6-6 6-9 0Z', '#b8763c'), {
    depth: 2.4,
    shade: '#421a04',
    drop: 1.2,
  });
/**
 * Same outline as `almond`, but paler and with less depth, so a change to one shape should be made
 * to the other as well.
 */
const almondFlake: Drawing = () =>
  solid(path('M-9 0C-6-6 2-6 9 0C2 6-6 6-9 0Z', '#f6e6c4'), {
    depth: 1.6,
    shade: '#a8743a',
    drop: 1,
  });
const bananaCoin: Drawing = () =>
  solid(ellipse(0, 0, 9, 7, '#fbeeb4'), { depth: 2.2, shade: '#a8862a', drop: 1.2 }) +
  ellipse(0, 0, 1.8, 1.2, '#c9a44a');
/**
 * The skin is a stroke along the lower edge of the flesh: its curve is the last curve of the
 * filled path, run the other way. Move one and the other must follow, or the skin comes away from
 * the piece.
 */
const applePiece =
  (skin: string): Drawing =>
  () =>
    solid(path('M-9 5C-8-6 8-6 9 5C4 8-4 8-9 5Z', '#f9f0c2'), {
      depth: 2.2,
      shade: '#a8923a',
      drop: 1.2,
    }) + stroke('M-9 5C-4 8 4 8 9 5', 2.4, skin);
const chocolateBit: Drawing = () =>
  solid(path('M-5-3L4-4L5 3L-4 4Z', '#4a2616'), { depth: 1.4, shade: '#0e0302' });
const muesliBit: Drawing = () =>
  ellipse(0, 0.8, 4, 2.6, '#a87a3a') + ellipse(0, 0, 4, 2.6, '#e3b871');
/**
 * The paler path is the top face. It shares the corners (-9,-6), (4,-9) and (10,-4) with the body
 * and adds (-4,-1) inside it, which makes the flat outline read as a block.
 */
const tofuCube: Drawing = () =>
  solid(path('M-9-6L4-9L10-4L9 7L-5 9L-10 5Z', '#e3b06a'), {
    depth: 3,
    shade: '#6b3a0a',
    drop: 2,
  }) + path('M-9-6L4-9L10-4L-4-1Z', '#f6dca4');
const beetSlice: Drawing = () =>
  solid(ellipse(0, 0, 13, 9.6, '#8a1f46'), { depth: 3, shade: '#32031a', drop: 1.6 }) +
  `<ellipse rx="8" ry="5.8" fill="none" stroke="#b84a72" stroke-width="1.2"/>`;
const goatCheese: Drawing = () =>
  solid(ellipse(0, 0, 10, 8, '#fffdf8'), { depth: 3, shade: '#8f8a9a', drop: 2 });
const mozzarellaBit: Drawing = () =>
  solid(path('M-9 2C-9-7 2-9 7-5C12 0 8 7 0 7C-5 7-9 6-9 2Z', '#ffffff'), {
    depth: 3,
    shade: '#9aa0b0',
    drop: 1.6,
  });
/**
 * The sticks lie flat along x and are centred on the origin. A bundle keeps them nearly parallel
 * through a small `turn` in `pile`, and the serving's own turn then sets the direction of the
 * whole bundle.
 */
const carrotStick: Drawing = () =>
  solid(rect(-24, -3, 48, 6.4, 2, '#f28a24'), { depth: 2, shade: '#8a3400', drop: 1.4 });
/**
 * The strip of peel ends at 1.4 + 2.2 = 3.6, exactly where the body ends (-3.2 + 6.8), so the two
 * heights have to change together.
 */
const cucumberStick: Drawing = () =>
  solid(rect(-24, -3.2, 48, 6.8, 2, '#cfe6a0'), { depth: 2, shade: '#3d6a1a', drop: 1.4 }) +
  rect(-24, 1.4, 48, 2.2, 1, '#3d8a3c');
const pepperStick: Drawing = () =>
  solid(rect(-22, -3, 44, 6.4, 3, '#dd2a2a'), { depth: 2, drop: 1.4 });

/** Bread on its edge of the plate. */
const breadAt = (x: number, y: number, turn = 10): Serving => [toast(), x, y, 0.6, turn];

/**
 * The swirl belongs to the inside and is clipped to the bowl, while the servings are painted
 * afterwards and may rise above the rim. The bowl is put together anew at each call, but the
 * servings were made once by whoever called this.
 */
const creamBowl =
  (colour: string, servings: readonly Serving[], shade = '#8a9ab8') =>
  () =>
    deepBowl(broth(colour, shade) + at(-4, -2, swirl('#ffffff'), 1.6), { servings });

/** A small bowl to dip into. */
const dip = (fill: string, top: string) =>
  at(
    0,
    0,
    deepBowl(broth(fill) + at(0, -2, swirl('#fff6dc'), 1.4), { servings: [[top, 0, -8, 1.4]] }),
    0.36,
  );

/**
 * Each flake is a pair of ellipses, the darker one 0.8 lower as its underside. The colour follows
 * from the turn, so no further random number is drawn: with two colours a turn of 123.4 rounds to
 * 123, and 123 % 2 = 1 picks the second. `flake` needs at least one colour, or the index becomes
 * NaN. Count and width are fixed here, so all porridges share the same arrangement of flakes (seed
 * 220 + 760 = 980).
 */
const porridge = (colour: string, flake: readonly string[], servings: readonly Serving[]) => () =>
  deepBowl(
    broth(colour, '#a8803a') +
      scatter(
        [0, -4, 76, 35],
        220,
        (x, y, t) =>
          ellipse(x, y + 0.8, 4.4, 2.8, '#c9a86a', t) +
          ellipse(x, y, 4.2, 2.6, flake[Math.round(t) % flake.length]!, t),
      ),
    { servings },
  );

/**
 * Gives back a string, not a `Drawing`, so it draws at once. The turn of 0.3 limits the pieces to
 * angles below 108 degrees. The count and `rx` also form the seed: 8 nuts at `rx` 16 start from 8
 * + 160 = 168, so changing either one rearranges the heap, while `ry` only stretches it.
 */
const handfulOf = (one: Drawing, count: number, rx = 24, ry = 9): string =>
  pile(count, [one], { rx, ry, dome: 3, turn: 0.3 });

/** A tall glass that stands on a little plate. */
const glassOnPlate = (drink: string, beside: Serving[]) => () =>
  plate([
    ...beside.map(([d, x, y, s = 1, t = 0]): Serving => [d, x, y, s, t]),
    [drink, 0, -25, 0.86],
  ]);

/**
 * The cut face sits at x = 30 and the filling is placed on its centre, so `filling` must be drawn
 * around its own origin. The brown flecks reach at most x = -8 + 26 = 18, plus 3.4 for their own
 * half width, which keeps them clear of the face that begins at 22.
 */
const wrapHalf = (filling: string) =>
  solid(path('M-40-14C-36-18 26-18 30-14V14C26 18-36 18-40 14Z', '#e9c68e'), {
    depth: 7,
    shade: '#7a4a1a',
    drop: 4,
  }) +
  scatter([-8, 0, 26, 12], 10, (x, y, t) =>
    ellipse(x, y, 3.4, 1.8, '#a8661c', t).replace('/>', ' opacity=".45"/>'),
  ) +
  solid(ellipse(30, 0, 8, 16, '#f6dfae'), { depth: 2 }) +
  at(30, 0, filling);

/**
 * Sized to fit the cut face of `wrapHalf`: 6 by 13 inside 8 by 16. The green base goes first, as
 * the other parts are stacked on it from top to bottom.
 */
const wrapFilling = (meatColour: string) =>
  solid(ellipse(0, 0, 6, 13, '#8fcb4a'), { depth: 1.6 }) +
  solid(ellipse(0, -5, 4, 5, meatColour), { depth: 1.4 }) +
  solid(ellipse(0, 4, 4, 4, '#e2402c'), { depth: 1.4 }) +
  ellipse(1, 9, 2.4, 2, '#fbd02c');

/**
 * The order of the layers is the order of filling: skin, stem, flesh, grains, pieces, herbs. The
 * grains are raised by up to 8 in the middle and not at all at the edge; halfway out the lift is 8
 * × (1 - 0.25) = 6. The 15 pieces run through a list of three, so there are five of each kind.
 */
const stuffedAubergine = () =>
  solid(
    path(
      'M-46 4C-44-14-18-19 6-18C30-18 46-10 46 0C46 12 28 20 4 20C-20 20-46 18-46 4Z',
      '#4a2a6a',
    ),
    { depth: 6, shade: '#12041e', drop: 4 },
  ) +
  solid(path('M44-4L56-10L58 4L46 6Z', '#6f9a3c'), { depth: 3 }) +
  solid(
    path('M-40 2C-38-12-16-15 6-14C26-14 40-8 40-1C40 8 26 13 4 13C-18 14-40 12-40 2Z', '#e3c48a'),
    { depth: 3 },
  ) +
  scatter(
    [0, -1, 36, 10],
    150,
    (x, y, t) =>
      ellipse(x, y + 0.7, 2.2, 1.8, '#a8823a', t) + ellipse(x, y, 2.1, 1.7, '#f3dc9a', t),
    8,
  ) +
  pile(15, [() => at(0, 0, tomatoHalf(), 0.6), () => at(0, 0, feta(), 0.8), nut], {
    rx: 32,
    ry: 7,
    dome: 9,
    turn: 0.2,
  }) +
  at(0, -5, sprinkle(22, HERBS, 34, 8, 1.7));

/** Cored, filled, and wrinkled from the oven, in the juice that ran out of it. */
const bakedApple = () =>
  solid(
    path(
      'M-50 30C-52 20-20 18 0 19C24 17 54 21 50 31C46 42 22 42 2 41C-24 43-48 40-50 30Z',
      '#c9761c',
    ),
    {
      depth: 4,
      shade: '#6b2a04',
      gloss: 0.9,
    },
  ) +
  solid(
    path(
      'M0-19C12-27 34-26 41-12C47 4 36 25 19 32C11 35 6 32 0 33C-6 32-11 35-19 32C-36 25-47 4-41-12C-34-26-12-27 0-19Z',
      '#b52a24',
    ),
    { depth: 12, shade: '#4a0606', drop: 4, gloss: 0.7 },
  ) +
  blurred(ellipse(-20, 3, 10, 12, '#ee8a3c', 18).replace('/>', ' opacity=".6"/>'), 5) +
  scatter([0, 10, 34, 17], 46, (x, y, t) =>
    ellipse(x, y, 1.1, 0.8, '#f7c98a', t).replace('/>', ' opacity=".7"/>'),
  ) +
  stroke(
    'M-35-2C-31 1-30 5-32 9M33 0C29 4 30 8 27 12M-9 19C-4 17 0 20 5 18',
    1.3,
    '#6b0f0c',
    'opacity=".5"',
  ) +
  solid(ellipse(0, -17, 22, 9.5, '#f6dc9c'), { depth: 3, shade: '#8a5010' }) +
  ellipse(0, -16.5, 16, 6.4, '#8a4a1c') +
  at(0, -20, pile(13, [nut, nut, raisin], { rx: 13, ry: 4, dome: 8, size: 0.8 })) +
  solid(
    path(
      'M-17-13C-18-4-19 4-16 6C-12 5-13-4-10-9C-4-7 4-7 8-9C8-2 9 12 12 12C16 11 14-4 17-13C8-7-8-7-17-13Z',
      '#e39a24',
    ),
    {
      depth: 2,
      shade: '#8a4a04',
      gloss: 0.9,
    },
  );

/**
 * The tail starts at x = 38 and the body reaches 42, so the tail is drawn first and its root
 * disappears under the body. The scored lines, herbs and lemon have to follow the body to be seen
 * at all.
 */
const friedTrout = () =>
  solid(path('M38 0L54-13C52-4 52 5 54 14Z', '#b87a34'), { depth: 3, shade: '#4a2004' }) +
  solid(
    path(
      'M-50 2C-42-13-20-18 2-17C22-15 34-7 42-2V4C32 9 20 16 0 17C-22 18-42 14-50 2Z',
      '#cf9344',
    ),
    { depth: 8, shade: '#4a2004', drop: 5 },
  ) +
  stroke('M-22-11L-14 12M-8-14L0 14M8-13L15 11M22-9L27 7', 3, '#8a4e14', 'opacity=".6"') +
  sprinkle(24, [...HERBS, '#7a4010'], 32, 10, 1.6) +
  at(-6, -6, lemonSlice(), 0.8) +
  at(14, -5, lemonSlice(), 0.7);

/**
 * `(i % 2) * 8 - 4` gives -4, 4, -4, so the middle medallion sits lower than its neighbours. Each
 * one is a dark ellipse with a lighter one 2 higher, which leaves a rim below as its side. The
 * sauce comes after all three because it runs across them.
 */
const porkMedallions = () =>
  solid(ellipse(0, 6, 44, 20, '#ecc25c'), { depth: 5, shade: '#8a5a0a', gloss: 0.8 }) +
  [-22, 0, 22]
    .map((x, i) =>
      at(
        x,
        (i % 2) * 8 - 4,
        solid(ellipse(0, 2, 15, 11, '#8a5026'), { depth: 3, shade: '#2e0e02', drop: 2.4 }) +
          solid(ellipse(0, 0, 15, 11, '#c98f5e'), { depth: 4, shade: '#5a2408' }),
      ),
    )
    .join('') +
  solid(path('M-24-4C-12-14 12-12 24-4C14 4 6-2-2 6C-10 0-16 4-24-4Z', '#f3d070'), {
    depth: 2.4,
    gloss: 0.9,
  }) +
  sprinkle(12, ['#a8700a'], 26, 9, 1.4);

/** The dishes of the plan as they are served, by the recipe's number. */
export const recipeDishes: Record<number, Drawing> = {
  101: porridge(
    '#f3e2ba',
    ['#f3e6c6', '#e9d6aa'],
    [
      [handfulOf(applePiece('#c9282c'), 9), -20, -12, 1.5],
      [handfulOf(nut, 8, 16, 7), 36, -4, 1.4],
      [sprinkle(50, ['#a8622c', '#8a4a1c'], 36, 14, 1), 0, -8, 1.4],
    ],
  ),
  // Servings are painted in list order, so they go from back to front: the bread first, then the
  // eggs over its edge, then the tomatoes by rising y. After the factor of 1.2 the bread lies at
  // (-55.2, -24) with a size of 0.792.
  102: () =>
    plate([
      [toast(), -46, -20, 0.66, -12],
      [main('scrambled-eggs'), 4, 4, 1.02],
      [tomatoSlice(), 50, -16, 1.1],
      [tomatoSlice(), 58, 0, 1.1],
      [tomatoSlice(), 50, 16, 1.1],
    ]),
  // The sign `s` places both slices: -1 gives (-31, -10) turned by -8, and 1 gives (31, 10) turned
  // by 8. The left one lies further back and so comes first. The `Serving` return type is needed,
  // as the literal would otherwise be inferred as a plain array of strings and numbers.
  103: () =>
    plate(
      [-1, 1].map((s): Serving => [
        toast(
          spread('#e3cbb0', '#7a5426') +
            pile(5, [cucumberSlice], { rx: 22, ry: 8, dome: 0, turn: 0.1 }) +
            sprinkle(16, HERBS, 24, 10, 1.5),
        ),
        s * 31,
        s * 10,
        1,
        s * 8,
      ]),
    ),
  104: () =>
    plate([
      [main('racuchy'), 0, 0, 1.24],
      [solid(ellipse(0, 0, 17, 10, '#fffefa'), { depth: 3, drop: 1.4 }), 0, -10, 1.1],
      [handfulOf(strawberryHalf, 8, 26, 9), 0, -10, 1.15],
    ]),
  105: bowlDishes.shakshuka!,
  106: porridge(
    '#f6dc8a',
    ['#fae8ac', '#f3d878'],
    [
      [handfulOf(applePiece('#a9c24a'), 9), -22, -12, 1.5],
      [handfulOf(almond, 7, 16, 7), 34, -4, 1.4],
      [sprinkle(50, ['#2c2829', '#6b6264'], 40, 15, 1.1), 0, -8, 1.4],
    ],
  ),
  // Within the topping the white must come before the yolk, and the pepper after both. The tomato
  // halves are added with `concat` after the mirrored slices, so they are painted over both of
  // them.
  107: () =>
    plate(
      [-1, 1]
        .map((s): Serving => [
          toast(
            spread('#a9c95a', '#3e5e0a') +
              at(-14, 2, greens(), 0.6) +
              solid(path('M-14-4C-14-16 14-16 16-3C16 8-14 9-14-4Z', '#fffdf8'), {
                depth: 4,
                shade: '#9c8f86',
                drop: 2,
              }) +
              solid(ellipse(3, -4, 6, 4.4, '#fbab1a'), { depth: 2 }) +
              sprinkle(8, ['#3a2a20'], 12, 5, 0.8),
          ),
          s * 31,
          s * 10,
          1,
          s * 8,
        ])
        .concat([
          [tomatoHalf(), 62, -16, 1.2],
          [tomatoHalf(), -60, 20, 1.2],
        ]),
    ),
  // `pile` goes round its list in drawing order, so seven pieces from two kinds make four leaves
  // and three cheeses. The leaf starts at y = 6 and grows 20 upwards, so that it turns near its
  // middle and not about its stalk.
  108: () =>
    plate([
      [main('omelette'), -4, 0, 1.14],
      [pile(7, [() => leaf(0, 6, 20, 0, '#2f7d36'), goatCheese], { rx: 28, ry: 8 }), -4, 4, 0.9],
      [pile(6, [pepperStick], { rx: 8, ry: 10, turn: 0.06 }), 56, -10, 0.7, -50],
      [roll(), -50, -22, 0.7],
    ]),
  // A whole bowl served on a plate, shrunk to 0.56 × 1.2 = 0.672. The pale ellipse has the same
  // centre and radii as the clip in `deepBowl`, so it covers the inside completely; the other
  // bowls without broth use the same numbers.
  109: () =>
    plate([
      breadAt(-50, -14, -14),
      breadAt(52, -12, 14),
      [deepBowl(ellipse(0, -6, 85, 43, '#e9edf3') + at(0, -12, mainsCurd(), 1.8)), 0, 10, 0.56],
    ]),
  110: creamBowl('#f6f1ea', [
    [handfulOf(blueberry, 19, 30, 11), 0, -12, 1.5],
    [sprinkle(60, ['#e3c48e', '#c9a86a', '#2c2829'], 40, 15, 1.4), 0, -4, 1.5],
  ]),
  201: glassOnPlate(drinks['green-smoothie']!(), [
    [icon('banana'), -48, 4, 0.6, -10],
    [handfulOf(() => leaf(0, 8, 22, 0, '#3b8f40'), 6, 14, 6), 48, 12, 1],
  ]),
  202: creamBowl('#fdfbf6', [
    [handfulOf(muesliBit, 34, 22, 10), -30, -10, 1.4],
    [handfulOf(raspberry, 11, 20, 9), 30, -8, 1.5],
  ]),
  203: () =>
    plate([
      [
        toast(
          spread('#e3c078', '#7a5416') +
            at(-10, 4, greens(), 0.7) +
            pile(7, [pepperStrip], { rx: 24, ry: 8, dome: 1, turn: 0.2 }),
        ),
        -16,
        0,
        1.16,
        -6,
      ],
      [pile(7, [pepperStick], { rx: 9, ry: 12, turn: 0.06 }), 56, 2, 0.8, -56],
    ]),
  // The wedges form an arc: y is 14 - |i - 3| × 5, which gives 14 for the middle one and -1 for
  // the outer two, and the turn of x × 0.7 leans them outwards from -35 to 35 degrees. The dip
  // comes last and is painted over any wedge it touches.
  204: () =>
    plate([
      ...[-50, -34, -18, 0, 18, 34, 50].map((x, i): Serving => [
        solid(path('M-20 10C-16-14 16-14 20 10C8 4-8 4-20 10Z', '#fbf3c8'), {
          depth: 3,
          shade: '#a8923a',
          drop: 2,
        }) + stroke('M-20 10C-16-14 16-14 20 10', 3, '#d22c30'),
        x,
        14 - Math.abs(i - 3) * 5,
        0.78,
        x * 0.7,
      ]),
      [dip('#c98f4c', handfulOf(nut, 4, 10, 4)), 0, -18, 1.12],
    ]),
  // The curds spread to 72 by 32 and are 6 by 5 each, so they reach 78 by 37 and stay inside the
  // bowl's 85 by 43.
  205: () =>
    deepBowl(
      ellipse(0, -6, 85, 43, '#f3f6fa') +
        scatter([0, -6, 72, 32], 110, (x, y) =>
          solid(ellipse(x, y, 6, 5, '#ffffff'), { depth: 2, shade: '#8a9ab8' }),
        ),
      {
        servings: [
          [handfulOf(tomatoHalf, 11, 28, 10), 0, -12, 1.5],
          [leaf(0, 0, 24, 30, '#3f9a35') + leaf(0, 0, 22, -40, '#4aa545'), 0, -12, 1],
        ],
      },
    ),
  // Forty pieces from four kinds give ten of each. The seeds come from a `sprinkle` with its own
  // fixed seed, so every green disc carries the same pattern, and only its turn differs.
  206: () =>
    deepBowl(
      ellipse(0, -6, 85, 43, '#e9edf3') +
        pile(
          40,
          [
            () =>
              solid(ellipse(0, 0, 11, 8.6, '#8cc63e'), { depth: 2, shade: '#3a5e0a', drop: 1.4 }) +
              ellipse(0, 0, 3, 2.4, '#f3f7d4') +
              sprinkle(9, ['#1e1e1e'], 5, 4, 0.8),
            () =>
              solid(path('M-10 4C-8-8 8-8 10 4C4 7-4 7-10 4Z', '#f9962a'), {
                depth: 2.4,
                drop: 1.4,
              }),
            berry('#7a3f8f', '#240a30'),
            berry('#a9c95a', '#3e5e0a'),
          ],
          { rx: 62, ry: 26, dome: 14, size: 1.25, turn: 0.2 },
        ),
      { servings: [[handfulOf(almondFlake, 8, 22, 8), 0, -20, 1.3]] },
    ),
  207: () =>
    plate([
      [wrapHalf(wrapFilling('#f3b8a8')), -16, -14, 1.1, -14],
      [wrapHalf(wrapFilling('#f3b8a8')), -8, 16, 1.1, -2],
    ]),
  // Three-part plates follow this scheme: two sides at the back near x = ±36 and y = -12, then the
  // main piece at y = 14. It has to come after the sides, because it overlaps their front edges.
  301: () =>
    plate([
      [main('bulgur'), -36, -12, 0.88],
      [main('roast-vegetables'), 34, -12, 0.92],
      [main('grilled-chicken'), 0, 14, 0.92],
      [dip('#fdfaf2', sprinkle(8, HERBS, 10, 4, 1.6)), 58, 16, 0.62],
    ]),
  302: () =>
    plate([
      [main('boiled-potatoes'), -36, -12, 0.84],
      [main('sauerkraut-salad'), 36, -12, 0.8],
      [cod(), 0, 14, 0.94],
    ]),
  // The meatballs are recoloured by replacing a colour in the finished SVG. This depends on the
  // exact text, letter case included: if the colour in `mains` changes, nothing matches and the
  // drawing keeps its own colours without an error.
  303: () =>
    plate([
      [main('brown-spaghetti'), 0, 2, 1.36],
      [main('tomato-meatballs').replace(/#9c5a34/g, '#b87850'), 0, -6, 0.68],
      [leaf(0, 0, 22, 40, '#3f9a35') + leaf(0, 0, 20, -30, '#4aa545'), 2, -14, 1],
    ]),
  304: plates['goulash-buckwheat']!,
  305: soups['pumpkin-cream']!,
  306: () =>
    plate([
      [main('lazy-dumplings'), -8, 0, 1.3],
      [handfulOf(strawberryHalf, 7, 14, 8), 52, 6, 1.15],
    ]),
  307: () =>
    plate([
      [main('millet'), -36, -12, 0.9],
      [main('steamed-broccoli'), 36, -12, 0.84],
      [salmon(), 0, 14, 0.94],
    ]),
  308: bowlDishes['vegetable-letcho']!,
  // Several shades are turned into one pale green, so the parts of the cabbage that had those
  // colours no longer differ from each other in fill.
  309: () =>
    plate([
      [main('boiled-potatoes'), -36, -12, 0.84],
      [
        main('stewed-cabbage').replace(/#d3b668|#c2a452|#e3cb86|#a87a2c/g, '#cfe0a0'),
        36,
        -12,
        0.84,
      ],
      [main('minced-cutlet'), -20, 14, 0.62],
      [main('minced-cutlet'), 20, 18, 0.62],
    ]),
  // Rice, heap and herbs are all part of the inside and not servings, so the bowl's clip cuts them
  // off at its edge and they look sunk into the broth. The herbs spread across both and therefore
  // come last.
  310: () =>
    deepBowl(
      broth('#e8902c') +
        at(-38, -8, main('rice'), 0.98) +
        `<g transform="translate(30 -2) scale(1.2)">${pile(26, [() => solid(ellipse(0, 0, 6.4, 5.8, '#f3d396'), { depth: 2, drop: 1 }), () => solid(path('M-8-6L5-8L9 4L-6 7Z', '#f28a3a'), { depth: 2.6, drop: 1.4 }), () => leaf(0, 5, 15, 0, '#2f7d36')], { rx: 34, ry: 18, dome: 4 })}</g>` +
        at(0, -6, sprinkle(18, HERBS, 64, 26, 2.6)),
    ),
  311: () =>
    plate([
      [main('boiled-potatoes'), -36, -12, 0.84],
      [main('green-beans'), 38, -12, 0.96],
      [porkMedallions(), 0, 14, 0.92],
    ]),
  312: soups['ukrainian-borscht']!,
  // The shrimp are joined into one serving at the origin with size 1, so the plate scales the
  // group as a whole and their distances from each other keep their proportion.
  313: () =>
    plate([
      [main('brown-spaghetti'), 0, 2, 1.36],
      [
        shrimp(-24, -8, 0.86, 0) +
          shrimp(4, -14, 0.86, 80) +
          shrimp(26, 0, 0.86, 200) +
          shrimp(-2, 8, 0.86, 140),
        0,
        0,
        1,
      ],
      [handfulOf(tomatoHalf, 5, 30, 12), 2, -2, 1],
      [sprinkle(24, HERBS, 34, 14, 2), 0, -4, 1.1],
    ]),
  314: () =>
    plate([
      [stuffedAubergine(), -6, -14, 1.1, -8],
      [stuffedAubergine(), 4, 18, 1.1, -8],
    ]),
  401: () =>
    plate([
      [bakedApple(), 0, -8, 1.24],
      [handfulOf(nut, 5, 10, 5), 50, 14, 1],
      [stroke('M-20 4L18-6M-18 10L20 0', 5, '#8a4a1c'), -50, 16, 0.9],
    ]),
  402: creamBowl('#fdfcf8', [
    [handfulOf(strawberryHalf, 13, 28, 10), -6, -12, 1.5],
    [handfulOf(chocolateBit, 13, 26, 9), 10, -6, 1.5],
  ]),
  // A turn of 0.05 lets the sticks differ by less than 18 degrees, and the serving then tilts the
  // whole bundle: -66 on the left, 66 on the right.
  403: () =>
    plate([
      [pile(8, [carrotStick], { rx: 6, ry: 12, turn: 0.05 }), -44, -4, 0.9, -66],
      [pile(8, [cucumberStick], { rx: 6, ry: 12, turn: 0.05 }), 44, -4, 0.9, 66],
      [pile(7, [pepperStick], { rx: 6, ry: 10, turn: 0.05 }), 0, 28, 0.9, 4],
      [dip('#e3c484', sprinkle(12, ['#c2421c', '#3f8a35'], 12, 5, 1.8)), 0, -12, 1.3],
    ]),
  // Built by hand because `creamBowl` always draws a white swirl, and this one needs a brown one.
  // Unlike there, the servings are drawn at each call.
  404: () =>
    deepBowl(broth('#7a4a2c', '#2a1006') + at(-4, -2, swirl('#a8704a'), 1.6), {
      servings: [
        [handfulOf(bananaCoin, 7, 22, 8), -4, -12, 1.4],
        [handfulOf(chocolateBit, 9, 20, 8), 20, -4, 1.3],
      ],
    }),
  405: () =>
    plate([
      [fruit.peach!(), -26, -10, 0.86],
      [fruit.peach!(), 16, -14, 0.78, 12],
      [handfulOf(almond, 13, 22, 8), 34, 16, 1.15],
    ]),
  // The turn also decides the colour. `t % 3` lies between 0 and 3, and above 1 the grain is dark,
  // which is about two in three: 100.5 leaves 1.5 and is dark, 99.4 leaves 0.4 and is light.
  406: () =>
    deepBowl(
      broth('#e9e2da', '#6b6264') +
        scatter([0, -4, 76, 35], 330, (x, y, t) =>
          ellipse(x, y, 2, 1.5, t % 3 > 1 ? '#4a4446' : '#8f8886', t),
        ),
      {
        servings: [
          [handfulOf(raspberry, 13, 30, 11), 0, -12, 1.5],
          [leaf(0, 0, 22, 30, '#4aa545'), 10, -14, 1],
        ],
      },
    ),
  407: glassOnPlate(drinks.milkshake!(), [
    [icon('strawberry'), -46, 8, 0.5, -16],
    [icon('strawberry'), 46, 10, 0.46, 14],
  ]),
  501: bowlDishes['greek-salad']!,
  502: () =>
    plate([
      [wrapHalf(wrapFilling('#e3b27a')), -16, -14, 1.1, -14],
      [wrapHalf(wrapFilling('#e3b27a')), -8, 16, 1.1, -2],
    ]),
  503: () =>
    deepBowl(broth('#e2502a') + at(0, -2, swirl('#f6a07a'), 1.25), {
      servings: [
        [handfulOf(mozzarellaBit, 6, 22, 8), 0, -10, 1.4],
        [leaf(0, 0, 22, 30, '#3f9a35') + leaf(0, 0, 20, -40, '#4aa545'), 2, -10, 1.2],
      ],
    }),
  // The salad is enlarged to fill the bowl and clipped at its edge. Meat, eggs and tomatoes are
  // servings instead, so they lie on top uncut.
  504: () =>
    deepBowl(
      ellipse(0, -6, 85, 43, '#e9edf3') +
        at(0, -10, main('green-salad'), 1.76) +
        at(-6, -4, main('green-beans'), 1.3),
      {
        servings: [
          [
            handfulOf(
              () => solid(path('M-9-3L6-6L9 3L-6 6Z', '#dfb094'), { depth: 2.4, drop: 1 }),
              11,
              24,
              9,
            ),
            -14,
            -14,
            1.4,
          ],
          [eggHalf(), 34, -18, 1.4],
          [eggHalf(), 44, 2, 1.4],
          [handfulOf(tomatoHalf, 5, 22, 8), -22, 6, 1.4],
        ],
      },
    ),
  505: () =>
    plate([
      [vegetables['baked-potatoes']!(), -24, 2, 0.94],
      [
        dip(
          '#fdfcf8',
          pile(5, [radishSlice], { rx: 12, ry: 4, dome: 0 }) + sprinkle(14, HERBS, 14, 6, 1.8),
        ),
        42,
        -2,
        1.2,
      ],
    ]),
  506: () =>
    plate([
      [main('courgette-pancakes'), -10, 0, 1.24],
      [dip('#fdfcf8', sprinkle(14, HERBS, 14, 6, 1.8)), 52, 10, 0.9],
    ]),
  // The pieces are scaled inside their own functions to match each other, as `pile` applies one
  // size to all. Twenty-four from four kinds give six of each, turned by less than 54 degrees.
  507: () =>
    plate([
      [main('brown-rice'), -34, -8, 0.96],
      [
        pile(
          24,
          [
            tofuCube,
            () => at(0, 0, broccoli(), 0.24),
            mushroomSlice,
            () => solid(ellipse(0, 0, 6.6, 5, '#f28a24'), { depth: 1.8, drop: 1 }),
          ],
          { rx: 32, ry: 14, dome: 9, turn: 0.15 },
        ),
        26,
        4,
        1.12,
      ],
      [sprinkle(20, ['#fdf6e6'], 26, 10, 1.4), 26, -4, 1],
    ]),
  508: () =>
    plate(
      [-1, 1].map((s): Serving => [
        toast(
          at(-14, 6, greens(), 0.6) +
            at(0, 0, meat['roast-slices']!(), 0.66) +
            at(-4, -2, solid(ellipse(0, 0, 7, 4.4, '#fbf6e2'), { depth: 2 })) +
            at(14, 6, cucumberSlice(), 0.9),
        ),
        s * 31,
        s * 10,
        1,
        s * 8,
      ]),
    ),
  // The salad's red is replaced by the fill of `beetSlice`, so both layers match. A kind listed
  // twice appears about twice as often: of 26 pieces, 11 are beet slices and the other three kinds
  // have 5 each.
  509: () =>
    deepBowl(
      ellipse(0, -6, 85, 43, '#e9edf3') +
        at(0, -8, main('green-salad').replace(/#e5372b/g, '#8a1f46'), 1.7) +
        pile(26, [beetSlice, goatCheese, () => leaf(0, 8, 24, 0, '#4f9a3d'), beetSlice, nut], {
          rx: 60,
          ry: 24,
          dome: 12,
          size: 1.3,
          turn: 0.2,
        }),
    ),
  510: () =>
    plate([
      [main('green-salad'), 36, -14, 0.84],
      [toast(), -40, -16, 0.62, -12],
      [friedTrout(), 0, 14, 1.02],
    ]),
};

/**
 * Spans 42 to each side of the origin; recipe 109 enlarges it by 1.8 to about 76, which fits the
 * bowl's inner radius of 85.
 */
function mainsCurd() {
  return (
    solid(path('M-42 10C-44-10-20-20 0-20C20-20 44-10 42 10C30 22-30 22-42 10Z', '#fffefa'), {
      depth: 6,
      shade: '#8a9ab8',
    }) +
    pile(13, [radishSlice], { rx: 30, ry: 10, dome: 8, turn: 0.1 }) +
    at(0, -6, sprinkle(44, HERBS, 34, 12, 1.9))
  );
}

/**
 * The stripes rely on SVG path syntax, where a minus sign also separates numbers: for x = 2 the
 * path starts `M0-14C8-5 7 4 -2 14`. The -14 and -5 follow a value with no space, so making either
 * positive would need a separator.
 */
function salmon() {
  return (
    solid(
      path(
        'M-42 8C-40-12-14-19 8-18C30-18 43-10 42 0C41 12 22 18 0 19C-22 20-43 20-42 8Z',
        '#e8825a',
      ),
      { depth: 6, shade: '#7a240a', drop: 5 },
    ) +
    [-26, -12, 2, 16, 30]
      .map((x) =>
        stroke(`M${x - 2}-14C${x + 6}-5 ${x + 5} 4 ${x - 4} 14`, 2, '#fbd0b4', 'opacity=".8"'),
      )
      .join('') +
    at(-10, -4, lemonSlice(), 0.9) +
    at(12, -5, lemonSlice(), 0.8) +
    sprinkle(22, HERBS, 32, 11, 1.7)
  );
}

/**
 * Shares its outline and stripes with `salmon` and differs in colours, lemon and herbs, so a
 * change to the shape of the fillet has to be made in both functions.
 */
function cod() {
  return (
    solid(
      path(
        'M-42 8C-40-12-14-19 8-18C30-18 43-10 42 0C41 12 22 18 0 19C-22 20-43 20-42 8Z',
        '#f6e6cc',
      ),
      { depth: 6, shade: '#8a5a26', drop: 5 },
    ) +
    [-26, -12, 2, 16, 30]
      .map((x) =>
        stroke(`M${x - 2}-14C${x + 6}-5 ${x + 5} 4 ${x - 4} 14`, 2, '#d9b88a', 'opacity=".8"'),
      )
      .join('') +
    at(-6, -4, lemonSlice(), 0.9) +
    sprinkle(30, HERBS, 32, 11, 1.8)
  );
}

/** Soups, porridges, yoghurts and what else is spooned up. */
export const spoonedRecipes: ReadonlySet<number> = new Set([
  101, 106, 110, 202, 206, 305, 308, 310, 312, 402, 404, 406, 503,
]);
