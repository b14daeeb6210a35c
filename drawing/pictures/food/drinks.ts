/*
 * Draws glasses, cups, mugs and stemmed glasses as SVG markup, and collects them in a table from
 * drink name to drawing function. Each vessel helper takes the colour of the liquid and an `extra`
 * string for garnish, and layers its parts from back to front. Garnish must therefore be given in
 * the vessel's own coordinates, where y grows downwards and x 0 is the middle. Steam is not part
 * of a vessel: hot drinks add it after the finished cup or mug.
 */
import { circle, path, rect, stroke } from '../shapes';
import { icon } from './icon';
import { blurred, solid } from '../lighting';
import { at, type Drawings, ellipse, grain, leaf, scatter } from './pieces';

const GLASS = '#4a6a8f';

/** A straight glass with something in it. */
const glass = (liquid: string, extra = '', fill = 34) =>
  path('M-22-42H22L17 42H-17Z', '#e3eef7', 'opacity=".75"') +
  solid(
    path(`M${-21 + (42 - fill) * 0.06} ${-fill + 4}H${21 - (42 - fill) * 0.06}L16 39H-16Z`, liquid),
    { depth: 6, shade: '#5a1a08' },
  ) +
  solid(ellipse(0, -fill + 4, 20.4, 4, liquid), { depth: 2, gloss: 0.9 }) +
  extra +
  stroke('M-22-42L-17 42H17L22-42', 2, '#b9cfe0') +
  ellipse(0, -42, 22, 4, '#cfe0ec').replace('/>', ' opacity=".6"/>') +
  stroke('M-15-28L-12 30', 3.4, '#ffffff', 'opacity=".55"');

/**
 * The wisps run from y -30 up to -50. Cups add them as they are, while mugs lift them by 4,
 * because a mug's rim lies at -20 and a cup's at -10 once its shift of 4 is counted.
 */
const steam = () =>
  blurred(
    stroke('M-10-30C-16-38-4-42-10-50M8-30C2-38 14-42 8-50', 4, '#b9c3d0', 'opacity=".7"'),
    1.6,
  );

/** A cup on its saucer, seen a little from above. */
const cup = (liquid: string, extra = '', body = '#fdfdfe', size = 1) =>
  at(
    0,
    4,
    solid(ellipse(0, 28, 46, 10, '#f3f6fa'), { depth: 4, shade: GLASS, drop: 4 }) +
      solid(`<path d="M28-4C46-10 48 16 24 16" fill="none" stroke="${body}" stroke-width="6"/>`, {
        depth: 3,
        shade: GLASS,
        reach: 70,
      }) +
      solid(path('M-32-14H32C32 12 20 28 0 28C-20 28-32 12-32-14Z', body), {
        depth: 8,
        shade: GLASS,
      }) +
      solid(ellipse(0, -14, 32, 10, body), { depth: 2, shade: GLASS }) +
      solid(ellipse(0, -13, 28, 7.8, liquid), { depth: 3, shade: '#1e0a04' }) +
      extra,
    size,
  );

/**
 * The handle comes first, and its ends at x 22 and 20 lie within the body, which reaches 28, so
 * the body hides where they join.
 */
const mug = (liquid: string, body: string, extra = '') =>
  solid(`<path d="M22-10C46-16 46 26 20 22" fill="none" stroke="${body}" stroke-width="7"/>`, {
    depth: 3,
    shade: '#3a1a3a',
    reach: 70,
  }) +
  solid(path('M-28-20H28V24C28 38-28 38-28 24Z', body), { depth: 8, shade: '#3a1a3a', drop: 4 }) +
  solid(ellipse(0, -20, 28, 8, '#f6f8fb'), { depth: 2, shade: GLASS }) +
  solid(ellipse(0, -19, 24.6, 6, liquid), { depth: 2.4, shade: '#1e0a04' }) +
  extra;

/**
 * Made for the `extra` of `cup`: at 26 wide against the liquid's 28, it leaves a thin dark edge
 * around the foam.
 */
const foam = (fill = '#fbf0de') =>
  solid(ellipse(0, -14, 26, 7, fill), { depth: 2.4, shade: '#a87a4a' }) +
  path('M0-9C-10-13-8-19-2-17C0-18 0-18 2-17C8-19 10-13 0-9Z', '#b87f46');

/**
 * `y` moves the whole shape. The base lies at `y + 8` and the top at about `y - 13`, so
 * `cream(-36)` runs from -28 to -49: from just under the liquid's surface at -30 to above the rim
 * at -42.
 */
const cream = (y: number) =>
  solid(
    path(
      `M-20 ${y + 8}C-26 ${y - 2}-14 ${y - 8}-10 ${y - 5}C-10 ${y - 16} 10 ${y - 16} 10 ${y - 5}C14 ${y - 8} 26 ${y - 2} 20 ${y + 8}Z`,
      '#fffdf8',
    ),
    { depth: 5, shade: '#b8a48a' },
  );

/**
 * Reaches from below the surface to above the rim. As part of `extra` it is drawn before the
 * glass's edges and highlight, which then pass over it.
 */
const straw = (colour: string) => solid(path('M6-14L16-52L21-50L11-13Z', colour), { depth: 2 });

const wine = (liquid: string, shade: string, extra = '') =>
  path('M-22-44H22C26-12 14 4 0 4C-14 4-26-12-22-44Z', '#e3eef7', 'opacity=".8"') +
  solid(path('M-22.6-22H22.6C20-6 11 1 0 1C-11 1-20-6-22.6-22Z', liquid), { depth: 5, shade }) +
  solid(ellipse(0, -22, 22.4, 4, liquid), { depth: 1.6, gloss: 0.9 }) +
  solid(path('M-2 3H2V34C4 38 18 38 18 42H-18C-18 38-4 38-2 34Z', '#dbe8f2'), {
    depth: 3,
    shade: GLASS,
  }) +
  stroke('M-16-38C-18-18-12-8-8-5', 3, '#ffffff', 'opacity=".7"') +
  extra;

/**
 * The liquid's sides stay just inside the glass: at y -12 the glass is about 18.7 wide to each
 * side and the liquid 18.4. Change both slopes together.
 */
const shot = (liquid: string, shade: string, extra = '') =>
  path('M-20-28H20L15 32H-15Z', '#e3eef7', 'opacity=".85"') +
  solid(path('M-18.4-12H18.4L15 26H-15Z', liquid), { depth: 5, shade }) +
  solid(path('M-15.4 26H15.4L15 33H-15Z', '#c9dbea'), { depth: 2, shade: GLASS, drop: 3 }) +
  stroke('M-13-22L-10 20', 3.2, '#ffffff', 'opacity=".7"') +
  extra;

/**
 * Every entry is a function, so icons are fetched only when a drink is drawn. In a `glass` the
 * liquid runs from y -30 down to 39, which is why sunken fruit sits at values such as 14 or 28.
 */
export const drinks: Drawings = {
  'green-smoothie': () => glass('#7fb83a', leaf(14, -34, 26, 40, '#4f9a35')),
  'apple-compote': () =>
    glass('#f3d48a', at(-4, 14, icon('green-apple'), 0.26) + at(6, 28, icon('green-apple'), 0.22)),
  'strawberry-compote': () =>
    glass('#ee5a68', at(-5, 16, icon('strawberry'), 0.26) + at(7, 28, icon('strawberry'), 0.24)),
  lemonade: () =>
    glass(
      '#f9eda0',
      at(-4, 8, icon('lemon'), 0.3) + leaf(4, 30, 18, 30, '#4f9a35') + straw('#e8505a'),
    ),
  mojito: () =>
    glass(
      '#e2f0c4',
      at(-6, 14, icon('lime'), 0.3) +
        at(7, -8, icon('ice'), 0.24) +
        leaf(8, -36, 22, 30, '#4f9a35') +
        leaf(-6, -40, 20, -40, '#5fae3d') +
        straw('#e8505a'),
    ),
  // The order of the extras counts: cream, then the strawberry on it, then the straw in front.
  milkshake: () =>
    glass('#f9a9b8', cream(-36) + at(4, -44, icon('strawberry'), 0.3) + straw('#ffffff')),
  'chocolate-milkshake': () =>
    glass(
      '#a8704e',
      cream(-36) +
        scatter([0, -38, 12, 4], 10, grain(1.8, 1, ['#5a2e1a'], '#3a1a0a')) +
        straw('#ffffff'),
    ),
  'iced-coffee': () =>
    glass(
      '#b88252',
      cream(-36) + stroke('M-12-40C-4-36 4-44 12-39', 2, '#7a4a26') + straw('#3a2a24'),
    ),
  'latte-glass': () =>
    glass(
      '#e3c29a',
      path('M-20.4-12H20.4L19-2H-19Z', '#a8743e', 'opacity=".85"') +
        solid(path('M-21-34H21L20-18H-20Z', '#fffaf0'), { depth: 3, shade: '#a87a4a' }),
    ),
  coffee: () => cup('#3a1e12') + steam(),
  // The opacity is inserted by replacing the end of the ellipse's tag. The body colour repeats the
  // default only so that the size, 0.8, can follow it.
  espresso: () =>
    cup(
      '#2e150a',
      ellipse(0, -13, 20, 5, '#a86a34').replace('/>', ' opacity=".8"/>'),
      '#fdfdfe',
      0.8,
    ),
  latte: () => cup('#c99a6c') + steam(),
  cappuccino: () => cup('#a8703e', foam()),
  'cocoa-mug': () =>
    mug(
      '#7a4a2e',
      '#e0604a',
      [-8, 2, 10]
        .map((x) => solid(rect(x - 4, -23, 8, 6, 2, '#ffffff'), { depth: 1.6, shade: GLASS }))
        .join(''),
    ) + at(0, -4, steam()),
  tea: () =>
    mug('#b8561a', '#5f9fd0') +
    at(0, -4, steam()) +
    stroke('M12-16C20-8 14 4 18 10', 1.4, '#ffffff') +
    solid(rect(12, 8, 13, 14, 2, '#fbe08a'), { depth: 2 }),
  'lemon-tea': () =>
    mug(
      '#d9862a',
      '#f0b93a',
      at(8, -22, solid(circle(0, 0, 12, '#f6cf2e'), { depth: 2 }) + circle(0, 0, 9.8, '#fff3b4')),
    ) + at(-6, -4, steam()),
  'green-tea': () =>
    mug('#b5c25a', '#6fae5a', leaf(-4, -18, 14, 60, '#3f8a35')) + at(0, -4, steam()),
  'fruit-tea': () =>
    mug(
      '#c22a44',
      '#d9486a',
      at(-6, -20, icon('strawberry'), 0.2) + at(8, -20, icon('blueberries'), 0.18),
    ) + at(0, -4, steam()),
  'white-wine': () => wine('#f3dc86', '#a87a1a'),
  'mulled-wine': () =>
    mug(
      '#8a1230',
      '#f3ece4',
      at(8, -22, solid(circle(0, 0, 12, '#f08a1d'), { depth: 2 }) + circle(0, 0, 9.6, '#ffc46b')) +
        stroke('M-16-20L-6-34', 4, '#8a5226'),
    ) + at(-6, -4, steam()),
  cider: () =>
    glass(
      '#f0b440',
      scatter([0, 6, 14, 26], 26, (x, y) => circle(x, y, 1.2, '#ffffff')) +
        at(12, -34, icon('red-apple'), 0.3),
    ),
  vodka: () => shot('#dcecf6', GLASS),
  liqueur: () => shot('#d9b48a', '#6b3a14'),
};
