/*
 * Builds the SVG markup for soups, plated dishes and bowls of food, as three tables that map a
 * dish name to a function returning its drawing. The small helpers mostly return functions
 * themselves, so the outer composition is put together when an entry is called. Arguments that are
 * already strings, such as servings and fillings, are built while the module loads, so the helpers
 * must be defined above the tables that use them. Drawings are plain strings joined with `+`, and
 * in SVG what comes later covers what came before, so the order of the parts is also their depth.
 */
import { path, stroke } from '../shapes';
import { fish, shrimp } from './fish';
import { icon } from './icon';
import { solid } from '../lighting';
import {
  bean,
  carrotCoin,
  chickenPiece,
  corn,
  cucumberSlice,
  eggHalf,
  feta,
  lemonSlice,
  mains,
  meatCube,
  mushroomSlice,
  oliveRing,
  onionRing,
  pea,
  pepperStrip,
  radishSlice,
  slice,
  tomatoHalf,
  tomatoSlice,
} from './mains';
import { meat } from './meat';
import { at, type Drawing, type Drawings, ellipse, leaf, scatter } from './pieces';
import { broccoli } from './vegetables';
import {
  broth,
  deepBowl,
  HERBS,
  mound,
  pile,
  plate,
  type Serving,
  sprinkle,
  swirl,
} from './plating';

/**
 * The `!` only satisfies the type checker: a name that `mains` lacks throws a TypeError at the
 * call. When that happens depends on the caller. Inside `dinner`, `alone` and the arrow functions
 * it is when the dish is drawn, but `filled(main('mash'), 1.66)` runs `main` while the module
 * loads, so a misspelt name there stops the whole import.
 */
const main = (name: string) => mains[name]!();

/** The usual plate: the main thing in front, two sides behind it. */
const dinner =
  (front: string, left: string, right: string, size = 0.96) =>
  () =>
    plate([
      [main(left), -34, -14, 0.78],
      [main(right), 36, -12, 0.74],
      [main(front), 0, 14, size],
    ]);

/**
 * Sets one drawing near the middle of the plate, larger than in `dinner`, where the front item
 * defaults to 0.96. Extra servings follow it in the list, so they need positions of their own away
 * from the centre: the tomato halves of the omelette sit at x 52 and 58.
 */
const alone =
  (name: string, size = 1.3, ...more: Serving[]) =>
  () =>
    plate([[main(name), 0, -2, size], ...more]);

/**
 * Two leaves joined into one string, so a single position and size moves both. It is built once on
 * import and the same serving is shared by every dish that names it; changing the position here
 * moves it on the lasagne and on the Greek fish alike.
 */
const sprig: Serving = [leaf(0, 0, 20, 60, '#3f9a35') + leaf(0, 0, 18, 10, '#4aa545'), 46, 18, 1];

/**
 * Shared by the fish plates and the aspic. Where a plate lists its servings itself, it stands
 * last, after the food it overlaps.
 */
const lemon: Serving = [lemonSlice(), 44, 16, 1];

/**
 * The topping is a finished string used on both slices, so the two carry identical food and differ
 * only in place and in the fifth element of the serving, -8 against 10. Toppings are therefore
 * drawn around the origin, and `slice` is called once for each half when the dish is drawn.
 */
const sandwich = (topping: string) => () =>
  plate([
    [slice(topping), -30, -10, 0.98, -8],
    [slice(topping), 32, 8, 0.98, 10],
  ]);

/**
 * A flat pile for sandwiches: `dome: 0` and the slight `turn` suit thin slices lying on bread, and
 * the 26 by 12 spread fits toppings such as the cheese, whose outline runs from -28 to 29. `count`
 * is the number of pieces, `size` their scale.
 */
const layer = (pieces: readonly Drawing[], count: number, size = 1) =>
  pile(count, pieces, { rx: 26, ry: 12, dome: 0, size, turn: 0.1 });

/** Pieces that swim in a soup. */
const soup =
  (
    colour: string,
    pieces: readonly Drawing[],
    count: number,
    top: readonly Serving[] = [],
    shade?: string,
  ) =>
  () =>
    deepBowl(
      broth(colour, shade) +
        scatter(
          [0, -2, 70, 31],
          count,
          (() => {
            // The counter lives in a function called on the spot, so every drawing of the soup
            // starts again at the first piece. Pieces are taken in turn, which makes repeating one
            // in the list the way to have more of it. With the six entries of `chicken-soup` and
            // 26 calls, noodles come 13 times, carrots 9 and chicken 4. The list must not be empty
            // when `count` is above 0, because `index % 0` is NaN and finds no function to call.
            let index = 0;
            // Pieces tilt by a sixth of the turn they are given, so a turn of 90 tilts a noodle by
            // 15. The herb flecks scattered after them get the full turn, and use it to pick a
            // colour too: 100 gives `100 % 3`, the second herb. That needs turns of zero or more,
            // since a negative remainder is no index. Coming later in the string, the flecks lie
            // over the pieces.
            return (x: number, y: number, turn: number) =>
              at(x, y, pieces[index++ % pieces.length]!(), 1, turn / 6);
          })(),
        ) +
        scatter([0, -2, 74, 34], 46, (x, y, t) =>
          ellipse(x, y, 2.2, 1.2, HERBS[Math.round(t) % 3]!, t),
        ),
      { servings: top },
    );

/**
 * A smooth soup: no floating pieces and no herb flecks, just a swirl over the broth and whatever
 * `top` adds. `line` is the colour of the swirl, and its near-white default needs a darker soup to
 * show. The pale vegetable cream therefore passes a golden one.
 */
const cream =
  (colour: string, top: readonly Serving[], line = '#fffaf0') =>
  () =>
    deepBowl(broth(colour) + at(0, -2, swirl(line), 1.25), { servings: top });

/** A bowl filled with one thing, as salads, stews and spreads are. */
const filled =
  (content: string, size = 1.72) =>
  () =>
    deepBowl(ellipse(0, -6, 85, 43, '#e9edf3') + at(0, -10, content, size * 1.12), {});

/**
 * Differs from `soup` in heaping its pieces with `pile`, slightly domed and enlarged to 1.25,
 * instead of scattering them flat. The herbs go over the heap in an area of 64 by 26, just inside
 * the pile's 66 by 27, so they fall on food and not on the rim. `pieces` holds functions that run
 * when the dish is drawn, while `top` holds finished servings.
 */
const stew =
  (colour: string, pieces: readonly Drawing[], count: number, top: readonly Serving[] = []) =>
  () =>
    deepBowl(
      broth(colour) +
        pile(count, pieces, { rx: 66, ry: 27, dome: 9, size: 1.25, turn: 0.3 }) +
        at(0, -6, sprinkle(30, HERBS, 64, 26, 2.6)),
      { servings: top },
    );

/**
 * `fill` colours the outline; the ellipse itself stays unfilled so that the broth shows through
 * the middle. The stroke is centred on the outline, so a radius of 7 with a width of 2.4 gives a
 * ring reaching from 5.8 to 8.2 sideways. A wider stroke closes the hole as much as it grows the
 * ring.
 */
const ring = (fill: string) => () =>
  solid(`<ellipse rx="7" ry="5.4" fill="none" stroke="${fill}" stroke-width="2.4"/>`, {
    depth: 1,
    reach: 14,
  });
/**
 * An open curve 34 units wide, drawn as a bare stroke without the lighting of `solid`. In these
 * path strings a minus sign also separates numbers, so `C-8-8 0 8 8-2` holds three pairs; making a
 * coordinate positive means putting a space in place of its sign.
 */
const noodle = () => stroke('M-16 3C-8-8 0 8 8-2C12-6 16-2 18 2', 3, '#f6dc8c');
/**
 * The paler ellipse must come second or the darker one would hide it. It is moved up and left by
 * 1, which leaves an uneven edge: 2.4 units on the left and 4.4 on the right, 2 at the top and 4
 * at the bottom.
 */
const sausageCoin = () =>
  solid(ellipse(0, 0, 9, 7, '#b3542a'), { depth: 2.4, drop: 1.4 }) +
  ellipse(-1, -1, 5.6, 4, '#d98a6a');
/**
 * A closed half-moon whose two corners lie at y 5. The upper curve peaks at -3.25, although its
 * control points stand at -6, and the lower one sags to 6.5, so the piece is about 18 wide and 10
 * high.
 */
const dumplingEar = () =>
  solid(path('M-9 5C-9-6 9-6 9 5C4 7-4 7-9 5Z', '#f3e3c4'), {
    depth: 3,
    shade: '#7a4a3a',
    drop: 1.4,
  });
/**
 * Takes a colour and returns a drawing, so a list of pieces can hold `cube('#f6e08c')` directly.
 * The irregular outline spans -7 to 7 across and -6 to 6 down; the same shape serves for every
 * diced food here, and a change to it shows in all of them.
 */
const cube =
  (fill: string): Drawing =>
  () =>
    solid(path('M-6-4L3-6L7-2L5 5L-4 6L-7 2Z', fill), { depth: 2, drop: 1 });
/**
 * Works like `cube`, but gives a wavy strip 18 units long without depth or shadow. That keeps it
 * light enough to repeat dozens of times in one bowl.
 */
const shred =
  (fill: string): Drawing =>
  () =>
    stroke('M-9 2C-3-4 3 4 9-2', 3, fill);
/**
 * Calls `cube` as the module loads, so it has to stay below that definition: a `const` cannot be
 * read before its own line has run.
 */
const crouton = cube('#dfa24a');
/**
 * Flat and unlit, with the origin at its centre as in the other pieces, so that `pile` can place
 * it.
 */
const seed = () => ellipse(0, 0, 4.4, 2.8, '#6f8a3c');

const baconBit = cube('#b3402c');
/**
 * Gives three strips however many colours come in. Two colours yield first, second, first, and
 * colours after the third go unused; an empty list would leave the strips without a colour. In
 * `bigos` the three are spread among three other pieces, so half of the entries in that list are
 * strips.
 */
const shredded = (colours: readonly string[]) =>
  [0, 1, 2].map((i) => shred(colours[i % colours.length]!));

/**
 * Each grain is a pair of ellipses: a darker one 0.8 lower and slightly larger, then the light one
 * over it. Before turning, the lower edge of the dark one lies at 3.8 and that of the light one at
 * 2.8, so a thin shadow shows beneath. The colour comes from the grain's turn: 3.4 leaves 1.4 and
 * gives the lighter tone, 2.6 leaves 0.6 and gives the darker. Whole-number turns would leave 0 or
 * 1 and always give the darker one.
 */
const porridge = (colour: string, top: readonly Serving[]) => () =>
  deepBowl(
    broth(colour, '#a8803a') +
      scatter(
        [0, -4, 74, 34],
        230,
        (x, y, t) =>
          ellipse(x, y + 0.8, 4.6, 3, '#c9a86a', t) +
          ellipse(x, y, 4.4, 2.8, t % 2 > 1 ? '#f3e6c6' : '#e9d6aa', t),
      ),
    { servings: top },
  );

/**
 * The red stroke repeats the first edge of the piece, from -7 -4 to 5 -6, so it looks like peel
 * left on one side. Change the outline and the stroke together. The serving is built once on
 * import and is listed between the rice and the brown sprinkles, which keeps it over the one and
 * under the other.
 */
const appleBits: Serving = [
  pile(
    9,
    [
      () =>
        solid(path('M-7-4L5-6L7 3L-5 5Z', '#f6ecb8'), { depth: 2, shade: '#8a7a2a', drop: 1 }) +
        stroke('M-7-4L5-6', 2, '#c9282c'),
    ],
    { rx: 20, ry: 9, dome: 5 },
  ),
  0,
  -10,
  1.4,
];

/**
 * The number after the pieces says how many float in the bowl. `beetroot-soup` has 0, which leaves
 * clear broth with herbs, while its list still holds an entry. Egg halves and dabs are servings,
 * so they are given positions of their own and do not take part in the cycle of pieces. Pieces
 * that need a colour are wrapped, as in `() => bean('#8a4a3a')`; `carrotCoin` and others are
 * passed bare because `soup` calls them without arguments. A serving may leave out its size, as
 * the white dab on the tomato soup does.
 */
export const soups: Drawings = {
  'chicken-soup': soup(
    '#f3cf6a',
    [noodle, carrotCoin, noodle, noodle, carrotCoin, chickenPiece],
    26,
  ),
  'tomato-soup': soup('#ee6a32', [noodle, noodle], 16, [
    [solid(ellipse(0, 0, 15, 8, '#fffaf0'), { depth: 3 }), 10, -8],
  ]),
  'rye-soup': soup(
    '#e6d6ac',
    [sausageCoin, sausageCoin, cube('#f6dc86')],
    13,
    [
      [eggHalf(), -16, -10, 1.5],
      [eggHalf(), 20, 2, 1.5],
    ],
    '#8a6a2a',
  ),
  'beetroot-soup': soup('#a8143a', [ring('#d8486a')], 0, [], '#3a0014'),
  'beetroot-soup-with-dumplings': soup('#a8143a', [dumplingEar], 11, [], '#3a0014'),
  'ukrainian-borscht': soup(
    '#c23a4a',
    [() => bean('#8a4a3a'), cube('#a8143a'), cube('#f3dc8c'), carrotCoin, shred('#d9505e')],
    30,
    [[eggHalf(), 4, -8, 1.5]],
    '#5a0a1e',
  ),
  'barley-soup': soup(
    '#ecd9a0',
    [cube('#f6e08c'), carrotCoin, () => ellipse(0, 0, 4, 3, '#fbf6e6'), mushroomSlice],
    34,
    [],
    '#8a6a2a',
  ),
  'cucumber-soup': soup(
    '#dfe0a0',
    [cube('#f6e08c'), shred('#8fae4a'), carrotCoin, shred('#a9c25a')],
    32,
    [],
    '#6a7a1e',
  ),
  'pea-soup': soup('#c9b04a', [pea, sausageCoin, carrotCoin, crouton], 28, [], '#5e4a06'),
  'cabbage-soup': soup(
    '#e0c98a',
    [shred('#f1ebc0'), shred('#e3d892'), carrotCoin, cube('#f3dc8c'), baconBit],
    36,
    [],
    '#7a5a1a',
  ),
  'tripe-soup': soup(
    '#dfa85a',
    [shred('#f3e6cc'), shred('#ead8b8'), carrotCoin, shred('#f6ecd8')],
    36,
    [],
    '#7a3c06',
  ),
  'vegetable-soup': soup(
    '#ecdca0',
    [pea, carrotCoin, cube('#f6e08c'), () => at(0, 0, broccoli(), 0.16), corn],
    34,
    [],
    '#8a6a2a',
  ),
  'bean-soup': soup(
    '#e0a868',
    [() => bean('#f6ecd6'), () => bean('#ecdcbc'), carrotCoin, sausageCoin, cube('#f3dc8c')],
    30,
    [],
    '#7a3c0e',
  ),
  'sorrel-soup': soup(
    '#a9b45a',
    [shred('#5f7a2a'), cube('#f3e08c'), shred('#6f8a34')],
    26,
    [
      [eggHalf(), -14, -8, 1.5],
      [eggHalf(), 22, 2, 1.5],
    ],
    '#3e4e0a',
  ),
  'cold-beet-soup': soup(
    '#f08ab0',
    [cucumberSlice, radishSlice, cube('#b8285a')],
    18,
    [[eggHalf(), 0, -6, 1.6]],
    '#8a2a54',
  ),
  'goulash-soup': soup(
    '#b84a1e',
    [() => meatCube(), pepperStrip, cube('#f3c86a'), () => meatCube('#7a3a1c')],
    26,
    [],
    '#4a1002',
  ),
  'mushroom-soup': soup(
    '#c9a878',
    [mushroomSlice, cube('#f6e2b0'), mushroomSlice, carrotCoin],
    24,
    [],
    '#5a3a14',
  ),
  'fish-soup': soup(
    '#f0b878',
    [
      () =>
        solid(path('M-11-5L8-8L12 5L-8 8Z', '#fdf6ec'), { depth: 3, drop: 1.6, shade: '#8a5a3a' }),
      carrotCoin,
      cube('#f6e08c'),
    ],
    22,
    [],
    '#8a4a14',
  ),
  'pumpkin-cream': cream('#f59a24', [[pile(13, [seed], { rx: 18, ry: 8, dome: 2 }), 0, -6, 1.1]]),
  'tomato-cream': cream('#e2502a', [
    [leaf(0, 0, 22, 30, '#3f9a35') + leaf(0, 0, 20, -40, '#4aa545'), 2, -2, 1.2],
  ]),
  'broccoli-cream': cream('#8fb84e', [[broccoli(), 0, -8, 0.4]]),
  'mushroom-cream': cream('#cdb494', [
    [pile(4, [mushroomSlice], { rx: 14, ry: 6, dome: 2, turn: 0.2 }), 0, -6, 1.5],
  ]),
  'white-vegetable-cream': cream(
    '#f3e9cc',
    [[pile(9, [crouton], { rx: 16, ry: 7, dome: 3 }), 0, -6, 1.3]],
    '#dfae4a',
  ),
  'clear-broth': soup('#f0d488', [ring('#f9e8b4')], 5, [], '#9c6a10'),
};

/**
 * A key here need not match a name in `mains`: `cabbage-pasta` shows `pasta-squares`, and
 * `barbecue-ribs` the same ribs as `ribs` with fries. Some dishes are recoloured copies, made by
 * replacing hex colours in finished markup. If those colours change in `mains`, the replacement
 * finds nothing and the dish silently keeps the original look, so change both places together. The
 * two halves of `eggs-benedict` come from the signs -1 and 1, which put them at -32, -4 and 32, 4.
 */
export const plates: Drawings = {
  schnitzel: dinner('schnitzel', 'boiled-potatoes', 'white-slaw'),
  'minced-cutlet': dinner('minced-cutlet', 'mash', 'beet-salad'),
  'crumbed-chicken': dinner('crumbed-chicken', 'boiled-potatoes', 'carrot-salad'),
  'de-volaille': dinner('de-volaille', 'fries', 'coleslaw'),
  'grilled-chicken': dinner('grilled-chicken', 'rice', 'green-salad'),
  'roast-leg': () =>
    plate([
      [main('roast-potatoes'), -34, -12, 0.78],
      [main('green-salad'), 34, -12, 0.74],
      [icon('poultry-leg'), 2, 8, 0.74],
    ]),
  'cabbage-rolls': alone('cabbage-rolls', 1.42),
  'goulash-buckwheat': () =>
    plate([
      [main('buckwheat'), -28, -8, 0.96],
      [main('goulash'), 24, 8, 1.04],
      [pile(4, [cucumberSlice], { turn: 0.1, rx: 12, ry: 5 }), 52, -18, 0.9],
    ]),
  'roast-in-gravy': dinner('roast-in-gravy', 'silesian-dumplings', 'beet-salad', 1.04),
  'dill-meatballs': dinner('dill-meatballs', 'boiled-potatoes', 'mizeria', 1.02),
  'tomato-meatballs': dinner('tomato-meatballs', 'rice', 'steamed-broccoli', 1.02),
  ribs: dinner('ribs', 'roast-potatoes', 'coleslaw'),
  'beef-rolls': dinner('beef-rolls', 'silesian-dumplings', 'sauerkraut-salad', 1.02),
  'chicken-vegetables': () =>
    plate([
      [main('roast-vegetables'), 0, 0, 1.34],
      [pile(8, [chickenPiece], { rx: 26, ry: 10, dome: 6 }), 0, -4, 1.3],
    ]),
  'chicken-fricassee': () =>
    plate([
      [main('rice'), -30, -6, 0.96],
      [main('dill-meatballs').replace(/#b87c4e/g, '#f0d8a8'), 24, 8, 1],
    ]),
  // The sauce is the drawing of the tomato meatballs, shrunk to 0.62 so that the spaghetti at 1.34
  // stays visible around it. Redrawing those meatballs changes this dish as well.
  bolognese: () =>
    plate([
      [main('spaghetti'), 0, 2, 1.34],
      [main('tomato-meatballs'), 0, -6, 0.62],
      [leaf(0, 0, 20, 30, '#3f9a35'), 2, -14, 1],
    ]),
  // The scale of a serving multiplies the spread inside it. The bacon's 32 by 13 becomes 38.4 by
  // 15.6 at 1.2, and the sprinkles' 34 by 14 becomes 37.4 by 15.4 at 1.1, so both cover nearly the
  // same part of the pasta. Adjust them as a pair.
  carbonara: () =>
    plate([
      [main('spaghetti'), 0, 2, 1.34],
      [pile(12, [baconBit], { rx: 32, ry: 13 }), 0, -6, 1.2],
      [sprinkle(30, ['#fffdf2', '#f6e8bc'], 34, 14, 3), 0, -6, 1.1],
    ]),
  'spinach-pasta': () =>
    plate([
      [main('penne'), 0, 0, 1.36],
      [
        pile(12, [() => leaf(0, 6, 16, 0, '#2f7d36'), feta], { rx: 30, ry: 12, size: 0.9 }),
        0,
        -8,
        1.2,
      ],
    ]),
  'tuna-pasta': () =>
    plate([
      [main('penne'), 0, 0, 1.36],
      [
        pile(
          14,
          [
            tomatoHalf,
            () => solid(path('M-9-3L6-6L9 3L-6 6Z', '#d9a58a'), { depth: 2.4, drop: 1 }),
            oliveRing,
          ],
          { rx: 30, ry: 12 },
        ),
        0,
        -8,
        1.1,
      ],
    ]),
  gratin: alone('gratin', 1.4),
  lasagne: alone('lasagne', 1.36, sprig),
  'cabbage-pasta': alone('pasta-squares', 1.42),
  // The rice is made here with `mound` in its own three tones instead of reusing the plain rice
  // from `mains`. The vegetables come second so that they lie on the rice, and their pile is domed
  // by 12 where the flat pasta toppings set no dome. Peas stand twice in the list to outnumber the
  // carrot and the corn.
  risotto: () =>
    plate([
      [mound(3.4, 1.8, ['#f9e8b0', '#f3dc98', '#fdf3cf'], '#b8964a', 420), 0, 0, 1.36],
      [pile(18, [pea, carrotCoin, pea, corn], { rx: 32, ry: 12, dome: 12 }), 0, -8, 1.2],
    ]),
  'mushroom-risotto': () =>
    plate([
      [mound(3.4, 1.8, ['#f3e0b4', '#ead4a2', '#f9ecca'], '#a8864a', 420), 0, 0, 1.36],
      [pile(9, [mushroomSlice], { rx: 30, ry: 11, dome: 12, turn: 0.2 }), 0, -8, 1.3],
      [sprinkle(20, HERBS, 32, 13), 0, -10, 1.2],
    ]),
  'fried-fish': () =>
    plate([
      [main('boiled-potatoes'), -34, -14, 0.78],
      [main('sauerkraut-salad'), 36, -12, 0.74],
      [main('fried-fish'), 0, 12, 1],
      lemon,
    ]),
  'cod-vegetables': () =>
    plate([[main('roast-vegetables'), 0, -6, 1.26], [fish['white-fillet']!(), 0, 6, 0.94], lemon]),
  'baked-salmon': () =>
    plate([
      [main('green-salad'), -32, -12, 0.84],
      [main('rice'), 34, -10, 0.8],
      [fish['baked-salmon']!(), 0, 14, 0.92],
    ]),
  'greek-fish': alone('greek-fish', 1.4, sprig),
  'herring-salad': alone('herring-salad', 1.2),
  pierogi: alone('pierogi', 1.46),
  'sweet-pierogi': alone('sweet-pierogi', 1.46),
  'berry-pierogi': alone('berry-pierogi', 1.46),
  'lazy-dumplings': alone('lazy-dumplings', 1.44),
  kopytka: alone('kopytka', 1.44),
  'silesian-dumplings': alone('silesian-dumplings', 1.44),
  'big-dumplings': alone('big-dumplings', 1.4),
  'plum-dumplings': alone('plum-dumplings', 1.4),
  croquettes: alone('croquettes', 1.24),
  'potato-pancakes': alone('potato-pancakes', 1.3, [
    solid(ellipse(0, 0, 14, 9, '#fffdf6'), { depth: 3, drop: 1.4 }),
    0,
    -8,
    1.1,
  ]),
  'courgette-pancakes': alone('courgette-pancakes', 1.3, [
    solid(ellipse(0, 0, 14, 9, '#fffdf6'), { depth: 3, drop: 1.4 }) + sprinkle(8, HERBS, 9, 5, 1.2),
    0,
    -8,
    1.1,
  ]),
  crepe: alone('crepe', 1.16),
  'cheese-crepes': alone('cheese-crepes', 1.3),
  'jam-crepes': alone('jam-crepes', 1.24),
  racuchy: alone('racuchy', 1.3),
  omelette: alone('omelette', 1.3, [tomatoHalf(), 52, 10, 1.3], [tomatoHalf(), 58, -6, 1.1]),
  'scrambled-eggs': alone('scrambled-eggs', 1.3),
  'bacon-eggs': alone('bacon-eggs', 1.3),
  'apple-rice': () =>
    plate([
      [mound(3.2, 1.6, ['#fffefa', '#f9f0d8', '#ffffff'], '#c3b088', 420), 0, 0, 1.3],
      appleBits,
      [sprinkle(40, ['#a8622c', '#8a4a1c'], 34, 13, 1), 0, -12, 1.2],
    ]),
  'ham-sandwich': sandwich(
    at(0, 1, meat['ham-slices']!(), 0.62) +
      layer([cucumberSlice], 3, 0.9) +
      leaf(26, 12, 16, -40, '#5fae3d'),
  ),
  'cheese-sandwich': sandwich(
    solid(path('M-28-12L24-15L29 12L-24 15Z', '#fbd04a'), { depth: 3, drop: 2 }) +
      layer([tomatoSlice], 3, 0.95),
  ),
  'curd-sandwich': sandwich(
    solid(path('M-32 10C-34-10-14-14 2-14C20-15 33-8 31 8C20 18-20 18-32 10Z', '#fffdf8'), {
      depth: 4,
      drop: 1.6,
    }) +
      layer([radishSlice], 7, 1.2) +
      sprinkle(20, HERBS, 26, 11, 1.6),
  ),
  'egg-sandwich': sandwich(layer([eggHalf], 4, 0.9) + sprinkle(24, HERBS, 28, 12, 1.7)),
  'tuna-sandwich': sandwich(
    pile(22, [() => solid(path('M-8-3L6-6L8 3L-6 6Z', '#dfb094'), { depth: 2, drop: 0.8 }), corn], {
      rx: 27,
      ry: 12,
      dome: 3,
    }) + sprinkle(12, HERBS, 26, 11, 1.5),
  ),
  toast: alone('toast', 1.16, [tomatoSlice(), 54, 16, 1.2]),
  tartare: alone('tartare', 1.16),
  aspic: alone('aspic', 1.12, lemon),
  caprese: alone('caprese', 1.36),
  'kebab-plate': () =>
    plate([
      [main('fries'), -36, -10, 0.82],
      [main('coleslaw'), 38, -12, 0.74],
      [
        pile(
          15,
          [
            () =>
              solid(path('M-12-2C-5-6 6-5 12-1C6 5-6 5-12-2Z', '#9c5426'), {
                depth: 2.6,
                shade: '#3a1404',
                drop: 1.4,
              }),
          ],
          { rx: 28, ry: 11, turn: 0.2 },
        ),
        2,
        14,
        1.2,
      ],
      [stroke('M-26-4C-12 6 10-8 26 4', 5, '#fffdf6'), 2, 10, 1],
    ]),
  'pad-thai': () =>
    plate([
      [main('noodles'), 0, 2, 1.34],
      [
        pile(14, [chickenPiece, pepperStrip, pea, () => leaf(0, 4, 12, 0, '#5fae3d')], {
          rx: 32,
          ry: 12,
        }),
        0,
        -6,
        1.1,
      ],
      [at(0, 0, icon('lime'), 0.3), 58, 12, 1],
    ]),
  'sweet-sour-chicken': () =>
    plate([
      [main('rice'), -32, -6, 0.94],
      [
        main('goulash')
          .replace(/#8f3a18/g, '#e8762a')
          .replace(/#8f4a26|#7a3a1c/g, '#f0c27a'),
        24,
        8,
        1.06,
      ],
    ]),
  'battered-chicken': () =>
    plate([
      [main('rice'), -34, -10, 0.84],
      [main('white-slaw'), 36, -12, 0.74],
      [meat.nuggets!(), 0, 16, 0.9],
    ]),
  'hungarian-pancake': () =>
    plate([
      [main('crepe'), 0, 4, 1.2],
      [main('goulash'), 0, -2, 0.9],
      [solid(ellipse(0, 0, 12, 7, '#fffdf6'), { depth: 3 }), 0, -12, 1],
    ]),
  steak: dinner('steak', 'roast-potatoes', 'green-beans', 1),
  'barbecue-ribs': dinner('ribs', 'fries', 'coleslaw'),
  'fish-and-chips': () =>
    plate([
      [main('fries'), -26, -10, 1],
      [pile(16, [pea], { rx: 14, ry: 7, dome: 6 }), 46, -8, 1.2],
      [main('fried-fish'), 8, 14, 0.98],
      lemon,
    ]),
  'garlic-pasta': () =>
    plate([
      [main('spaghetti'), 0, 2, 1.36],
      [sprinkle(40, [...HERBS, '#d8301c'], 36, 15, 2.2), 0, -6, 1.2],
    ]),
  'shrimp-pasta': () =>
    plate([
      [main('spaghetti'), 0, 2, 1.36],
      [
        shrimp(-22, -6, 0.8, 0) +
          shrimp(4, -14, 0.8, 80) +
          shrimp(24, 0, 0.8, 200) +
          shrimp(-2, 8, 0.8, 140),
        0,
        0,
        1,
      ],
      [sprinkle(24, HERBS, 34, 14, 2), 0, -4, 1.1],
    ]),
  'eggs-benedict': () =>
    plate(
      [-1, 1].map((s): Serving => [
        solid(ellipse(0, 12, 26, 14, '#e0a456'), { depth: 4, drop: 3 }) +
          at(0, 6, meat['ham-slices']!(), 0.46) +
          solid(ellipse(0, -4, 21, 14, '#fffdf8'), { depth: 5, shade: '#9c8f86' }) +
          solid(
            path('M-20-8C-16-20 16-20 20-8C18 2 10-4 8 4C4-2-2 6-6-1C-12 4-18 0-20-8Z', '#fbd24a'),
            { depth: 4, gloss: 0.8, shade: '#a8720a' },
          ) +
          sprinkle(7, HERBS, 10, 4, 1.3),
        s * 32,
        s * 4,
        1,
      ]),
    ),
};

/**
 * Keys may repeat names from `mains` without drawing the same thing: `goulash` here is a stew
 * built from pieces, while `mash` wraps the drawing from `mains`. Entries made with `filled`
 * receive finished markup, so all their piles and sprinkles are computed on import; the pieces of
 * a `stew` are drawn only when the entry is called. Most of the mixed salads start from
 * `main('green-salad')`, so a change to that drawing shows beneath each of them.
 */
export const bowlDishes: Drawings = {
  bigos: stew(
    '#8f5426',
    [...shredded(['#b8904a', '#a87a3a', '#c9a45c']), () => meatCube(), sausageCoin, mushroomSlice],
    60,
  ),
  'baked-beans': stew(
    '#d8602a',
    [() => bean('#f3e0c0'), () => bean('#ecd4ae'), sausageCoin, () => bean('#f6e8cc')],
    44,
  ),
  goulash: stew('#9c3e1a', [() => meatCube(), () => meatCube('#7a3a1c'), () => pepperStrip()], 26),
  letcho: stew(
    '#e0562a',
    [
      () => pepperStrip(),
      () => pepperStrip('#f6b91e'),
      sausageCoin,
      () =>
        solid(ellipse(0, 0, 9, 7, '#3d8a3c'), { depth: 1.4 }) + ellipse(0, 0, 7.4, 5.6, '#f0e8a8'),
    ],
    34,
  ),
  'vegetable-letcho': stew(
    '#e0562a',
    [
      () => pepperStrip(),
      () => pepperStrip('#f6b91e'),
      () =>
        solid(ellipse(0, 0, 9, 7, '#3d8a3c'), { depth: 1.4 }) + ellipse(0, 0, 7.4, 5.6, '#f0e8a8'),
      () => pepperStrip('#4fa53a'),
    ],
    34,
  ),
  chili: stew(
    '#9c2e16',
    [
      () => bean('#6b1a16'),
      corn,
      () => meatCube('#7a3a1c'),
      () => bean('#7a221c'),
      () => pepperStrip(),
    ],
    50,
    [[solid(ellipse(0, 0, 15, 8, '#fffaf0'), { depth: 3 }), 0, -14]],
  ),
  // The pile is wrapped in a group to move and enlarge it. Replacing `/^/` matches the empty spot
  // at the start of the string and so puts the opening tag in front; the `'</g>'` added afterwards
  // closes it, and the two must stay together or the SVG is malformed. Scaled by 1.15, the
  // half-width of 34 becomes 39.1, so centred on 34 the chicken spans about -5 to 73 and leaves
  // the left side to the rice.
  curry: () =>
    deepBowl(
      broth('#f0a82c') +
        at(-36, -6, main('rice'), 1) +
        pile(14, [chickenPiece, () => pepperStrip(), pea], { rx: 34, ry: 20, dome: 5 }).replace(
          /^/,
          '<g transform="translate(34 -4) scale(1.15)">',
        ) +
        '</g>' +
        at(0, -6, sprinkle(24, HERBS, 64, 26, 2.6)),
    ),
  'butter-chicken': () =>
    deepBowl(
      broth('#ee7a2c') +
        at(-38, -6, main('rice'), 0.96) +
        `<g transform="translate(32 -4) scale(1.2)">${pile(11, [chickenPiece], { rx: 30, ry: 16, dome: 4 })}${swirl('#fff3dc')}</g>` +
        at(0, -6, sprinkle(18, HERBS, 64, 26, 2.6)),
    ),
  'chickpea-curry': stew(
    '#e8962c',
    [
      () => solid(ellipse(0, 0, 6.4, 5.8, '#f3d396'), { depth: 2, drop: 1 }),
      () => leaf(0, 5, 15, 0, '#2f7d36'),
      () => solid(ellipse(0, 0, 6.4, 5.8, '#ecc887'), { depth: 2, drop: 1 }),
      () => solid(ellipse(0, 0, 9, 7, '#f28a3a'), { depth: 3, drop: 1 }),
    ],
    50,
  ),
  // The layers go from the bottom up: sauce, vegetables, crumbs, eggs, herbs. Each egg is drawn
  // around the origin with its yolk after the white, and `at` then moves and enlarges both
  // together. The `join('')` matters, since adding an array to a string would put a comma between
  // the two eggs. This bowl also replaces the default colour through `bowl`.
  shakshuka: () =>
    deepBowl(
      broth('#d8421e') +
        pile(18, [() => pepperStrip(), onionRing, () => pepperStrip('#f6b91e')], {
          rx: 64,
          ry: 26,
          dome: 2,
        }) +
        pile(22, [feta], { rx: 68, ry: 29, dome: 2, size: 0.6 }) +
        [
          [-30, -8],
          [28, 5],
        ]
          .map(([x, y]) =>
            at(
              x!,
              y!,
              solid(path('M-24 2C-26-10-8-16 4-14C20-14 28-2 22 7C14 16-18 16-24 2Z', '#fffdf8'), {
                depth: 3,
              }) + solid(ellipse(0, -1, 9, 7, '#fbab1a'), { depth: 3, shade: '#b85400' }),
              1.05,
            ),
          )
          .join('') +
        sprinkle(40, HERBS, 70, 30, 2.6),
      { bowl: '#3a4254' },
    ),
  porridge: porridge('#f3e2ba', [[sprinkle(60, ['#a8622c', '#8a4a1c'], 34, 14, 1.2), 0, -8, 1.3]]),
  'banana-porridge': porridge('#f3e2ba', [
    [
      pile(
        7,
        [
          () =>
            solid(ellipse(0, 0, 10, 7.6, '#fbeeb4'), { depth: 2.4, shade: '#a8862a', drop: 1.4 }) +
            ellipse(0, 0, 2, 1.4, '#c9a44a'),
        ],
        { rx: 22, ry: 9, dome: 2, turn: 0 },
      ),
      -14,
      -6,
      1.3,
    ],
    [
      pile(
        8,
        [() => solid(path('M-6-3C-2-6 5-5 6 0C5 5-5 5-6-3Z', '#b07a44'), { depth: 1.8, drop: 1 })],
        { rx: 14, ry: 7 },
      ),
      36,
      -8,
      1.2,
    ],
  ]),
  // The surface stays smooth, with no grains as in `porridge`. The red patch is listed before the
  // strawberry, so the berry at y -14 rests on it.
  semolina: () =>
    deepBowl(broth('#fbf0cc', '#b8964a'), {
      servings: [
        [solid(ellipse(0, 0, 22, 10, '#d8304a'), { depth: 3, gloss: 0.8 }), 0, -8],
        [icon('strawberry'), 2, -14, 0.3],
      ],
    }),
  'egg-spread': filled(
    solid(ellipse(0, 2, 46, 22, '#fbe596'), { depth: 5, shade: '#a8822a' }) +
      pile(26, [cube('#fffdf6'), cube('#fbc83a')], { rx: 38, ry: 15, dome: 6 }) +
      sprinkle(34, HERBS, 38, 15, 1.7),
  ),
  'mackerel-spread': filled(
    solid(ellipse(0, 2, 46, 22, '#dcbf9c'), { depth: 5, shade: '#7a5426' }) +
      pile(26, [cube('#c99e72'), cube('#efdcc4')], { rx: 38, ry: 15, dome: 6 }) +
      sprinkle(34, HERBS, 38, 15, 1.7),
  ),
  mash: filled(main('mash'), 1.66),
  'herb-potatoes': filled(main('roast-potatoes'), 1.9),
  'vegetable-salad': filled(
    solid(ellipse(0, 4, 46, 20, '#f9eec4'), { depth: 4 }) +
      pile(80, [cube('#f3dc8c'), pea, cube('#f28a24'), cube('#fffdf6'), cube('#a9c25a')], {
        rx: 42,
        ry: 17,
        dome: 9,
        size: 0.82,
      }),
    1.8,
  ),
  'greek-salad': filled(
    main('green-salad') +
      pile(22, [tomatoHalf, cucumberSlice, feta, oliveRing, onionRing], {
        rx: 36,
        ry: 14,
        dome: 8,
        turn: 0.2,
      }),
    1.76,
  ),
  'tuna-salad': filled(
    main('green-salad') +
      pile(
        16,
        [
          tomatoHalf,
          () => solid(path('M-9-3L6-6L9 3L-6 6Z', '#dfb094'), { depth: 2.4, drop: 1 }),
          corn,
          cucumberSlice,
        ],
        { rx: 36, ry: 14, dome: 8, turn: 0.2 },
      ) +
      at(-12, -6, eggHalf()) +
      at(16, 2, eggHalf()),
    1.76,
  ),
  'chicken-salad': filled(
    main('green-salad') +
      pile(18, [chickenPiece, tomatoHalf, corn, cucumberSlice], {
        rx: 36,
        ry: 14,
        dome: 8,
        turn: 0.2,
      }),
    1.76,
  ),
  'caesar-salad': filled(
    main('green-salad') +
      pile(
        18,
        [
          chickenPiece,
          crouton,
          () => solid(path('M-9-3L8-5L10 2L-7 5Z', '#f9ecb8'), { depth: 1.6, drop: 1 }),
        ],
        { rx: 36, ry: 14, dome: 8, turn: 0.2 },
      ),
    1.76,
  ),
  mizeria: filled(main('mizeria'), 1.86),
  'carrot-salad': filled(main('carrot-salad'), 1.9),
  'white-slaw': filled(main('white-slaw'), 1.9),
  coleslaw: filled(main('coleslaw'), 1.9),
  'sauerkraut-salad': filled(main('sauerkraut-salad'), 1.9),
  'beet-salad': filled(main('beet-salad'), 1.9),
  'stewed-cabbage': filled(main('stewed-cabbage'), 1.9),
  // The noodles go in first and the toppings over them. The rings and corn use `dome: 0` to lie
  // level across the whole bowl, 60 by 26, instead of forming a heap. The dark sheet at the right
  // edge is added last, turned by 12, so nothing covers it.
  ramen: () =>
    deepBowl(
      broth('#d99a4a') +
        at(-10, 2, main('noodles'), 1.3) +
        at(-44, -14, meat['roast-slices']!(), 0.62) +
        at(8, -20, eggHalf(), 1.6) +
        at(46, -8, eggHalf(), 1.6) +
        pile(12, [ring('#5fae3d'), corn], { rx: 60, ry: 26, dome: 0 }) +
        at(58, -26, solid(path('M-12-16H12V14H-12Z', '#25322c'), { depth: 3 }), 1, 12),
      { bowl: '#2f3646' },
    ),
  // The noodles are the ones from `mains`, with three of their tones turned into a single pale
  // one. The `g` flag is needed to recolour every strand, and the pattern has to name the exact
  // colours used there. The meat goes over the noodles, and the rings and leaves come last, spread
  // flat over 62 by 26 so that they reach beyond the meat.
  pho: () =>
    deepBowl(
      broth('#e3b878') +
        at(-6, 2, main('rice').replace(/<ellipse/g, '<ellipse'), 0.01) +
        at(-4, 2, main('noodles').replace(/#f3d8a0|#e9c888|#f9e6bc/g, '#fbf6ea'), 1.36) +
        pile(
          8,
          [
            () =>
              solid(path('M-13-3C-5-8 8-7 13-1C6 7-8 7-13-3Z', '#b8705a'), {
                depth: 2.6,
                drop: 1.4,
              }),
          ],
          { rx: 40, ry: 16, turn: 0.3 },
        ) +
        pile(18, [ring('#5fae3d'), () => leaf(0, 5, 14, 0, '#3f9a35')], {
          rx: 62,
          ry: 26,
          dome: 0,
        }),
    ),
  // There is no broth: the rice, enlarged to 2.2, is the base that the toppings rest on. Each
  // topping is a small heap around the origin with its own `at`, so one can be moved without
  // touching the others. The orange cubes, for example, spread 20 to either side, which at 1.2
  // makes 24, so around -44 they cover about -68 to -20. The sprinkles come last to fall over all
  // of them.
  poke: () =>
    deepBowl(
      at(0, -2, main('rice'), 2.2) +
        at(
          -44,
          -10,
          pile(
            12,
            [
              () =>
                solid(path('M-7-5L5-7L8 4L-5 7Z', '#fb8452'), {
                  depth: 2.6,
                  shade: '#9c2a0a',
                  drop: 1.4,
                }),
            ],
            { rx: 20, ry: 13, dome: 4 },
          ),
          1.2,
        ) +
        at(0, -26, pile(7, [cucumberSlice], { rx: 20, ry: 7, turn: 0.1 }), 1.1) +
        at(44, -12, icon('avocado'), 0.5) +
        at(20, 14, pile(14, [shred('#f28a24')], { rx: 18, ry: 8 }), 1.1) +
        at(-16, 14, pile(12, [pea], { rx: 14, ry: 7, dome: 4 }), 1.2) +
        sprinkle(50, ['#fdf6e6', '#2e2a2a'], 60, 26, 2),
    ),
};
