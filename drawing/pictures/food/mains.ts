/*
 * Draws cooked dishes and their garnishes as SVG strings centred on the origin. The small makers
 * return one piece each, and a dish joins them with sauce, piles and herbs in painting order, from
 * the plate upwards. Placing and turning happen outside a piece, so its own coordinates must stay
 * around zero or it would swing away when turned. Table entries are functions that build their
 * markup when called; the browned spots are the exception, made once at load and shared.
 */
import { circle, path, rect, stroke } from '../shapes';

import { solid } from '../lighting';
import { at, type Drawings, ellipse, grain, leaf, scatter } from './pieces';
import { broccoli } from './vegetables';
import { HERBS, mound, pile, sauce, sprinkle } from './plating';

/**
 * The shade for baked and fried surfaces. Crumbed pieces, slabs, discs, bread and chips share it,
 * so a change here shows in many dishes.
 */
const BAKED = '#7a3606';
/**
 * Also sprinkled as loose crumbs over some dumplings, which then match the crumbed coating.
 */
const CRUMBS = ['#e8ac4a', '#dc9a38', '#f3c46c', '#cc862a'];

/**
 * Nothing here clips the crumbs to the outline, so rx and ry have to be smaller than the shape.
 * The croquette is 42 wide and about 10 high on either side of its centre, and passes 36 and 8.
 */
const crumbed = (outline: string, count = 230, rx = 36, ry = 20) =>
  solid(path(outline, '#d9963a'), { depth: 7, shade: BAKED, drop: 5 }) +
  scatter([0, 0, rx, ry], count, grain(1.9, 1.4, CRUMBS, '#a8681e'));

/**
 * The seven pleats follow the curved lower edge: at x 0 a pleat runs from y 14 up to 9, at x 24
 * from 12.56 up to 7.56. Change the outline and the 0.06 slope has to change with it.
 */
const dumpling = (fill = '#f6e6c4', shade = '#8a6426') =>
  solid(path('M-30 12C-30-12-12-22 0-22C12-22 30-12 30 12C20 16-20 16-30 12Z', fill), {
    depth: 8,
    shade,
    drop: 3,
  }) +
  [-24, -16, -8, 0, 8, 16, 24]
    .map((x) =>
      stroke(`M${x} ${14 - Math.abs(x) * 0.06}V${9 - Math.abs(x) * 0.06}`, 2.4, '#d9bd86'),
    )
    .join('') +
  ellipse(-8, -12, 8, 3, '#ffffff', -14).replace('/>', ' opacity=".5"/>');

/**
 * Height and relief grow with the radius, so large and small balls look equally round. A radius of
 * 13 gives a height radius of 11.18 and a depth of 5.2; 18 gives 15.48 and 7.2.
 */
const round = (fill: string, shade: string, r = 13) =>
  solid(ellipse(0, 0, r, r * 0.86, fill), { depth: r * 0.4, shade, drop: 2.5 });

/**
 * The side colour fills the whole silhouette first, then the top covers its upper part. Both share
 * the back and outer corners, and the front corner drops from y 12 to 30, so the visible side is
 * 18 high. Extras use these same coordinates and are painted last.
 */
const slab = (top: string, side: string, extra = '') =>
  solid(path('M-40-6L8-24L42-8V10L-8 30L-40 12Z', side), { depth: 5, shade: BAKED, drop: 4 }) +
  solid(path('M-40-6L8-24L42-8L-8 12Z', top), { depth: 4, shade: BAKED }) +
  extra;

/**
 * The same ellipse is painted twice, the first 3 units lower, and the strip that remains visible
 * is the thickness of the pancake.
 */
const disc = (fill: string, extra = '', shade = BAKED) =>
  solid(ellipse(0, 3, 28, 18, fill), { depth: 4, shade, drop: 3 }) +
  solid(ellipse(0, 0, 28, 18, fill), { depth: 5, shade }) +
  extra;

/**
 * Computed once while the module loads, so all pancakes, crepes and the omelette carry the same
 * spots. The area of 22 by 13 stays inside the 28 by 18 disc. A spot is at least 2 wide, with up
 * to 3 more added at random.
 */
const browned = scatter([0, 0, 22, 13], 26, (x, y, t, r) =>
  ellipse(x, y, 2 + r() * 3, 1.6, '#a8621a', t).replace('/>', ' opacity=".45"/>'),
);

/** A slice of bread seen from above, with something on it. */
export const slice = (topping: string, crust = '#a8622a', crumb = '#e3bd86') =>
  solid(
    path('M-38 20C-42 2-46-14-34-21C-16-27 18-27 34-21C46-14 42 2 38 20C26 26-26 26-38 20Z', crust),
    { depth: 4, shade: BAKED, drop: 4 },
  ) +
  solid(
    path('M-34 17C-38 1-41-11-31-17C-14-22 15-22 31-17C41-11 38 1 34 17C23 22-23 22-34 17Z', crumb),
    { depth: 4, shade: '#8a5a26' },
  ) +
  topping;

/**
 * Each seed is drawn above the centre and then turned about it in steps of 72 degrees. It reaches
 * 4.4 + 2.6 = 7 units out, less than the flesh's smaller radius of 8.2, so it stays inside at any
 * angle.
 */
export const tomatoSlice = () =>
  solid(ellipse(0, 0, 13, 10, '#d8301f'), { depth: 2, drop: 1.6 }) +
  solid(ellipse(0, -0.4, 11, 8.2, '#f2624c'), { depth: 1.4 }) +
  [0, 72, 144, 216, 288].map((t) => at(0, 0, ellipse(0, -4.4, 2.2, 2.6, '#f9c08a'), 1, t)).join('');
/**
 * The same turning places six seeds at 60 degrees. They reach 5.6 units out, within the flesh's
 * 7.2.
 */
export const cucumberSlice = () =>
  solid(ellipse(0, 0, 11, 8.6, '#3d8a3c'), { depth: 1.6, shade: '#0d4a22', drop: 1.4 }) +
  ellipse(0, -0.3, 9.4, 7.2, '#dcefb6') +
  [0, 60, 120, 180, 240, 300]
    .map((t) => at(0, 0, ellipse(0, -3.6, 1, 2, '#a9cf7a'), 1, t))
    .join('');
/**
 * The white flesh is 1.2 narrower at each side than the red disc, and that difference is the rim
 * of skin.
 */
export const radishSlice = () =>
  solid(ellipse(0, 0, 7.4, 6, '#e0325a'), { depth: 1, drop: 1 }) +
  ellipse(0, -0.3, 6.2, 4.9, '#fdf4f5');
/**
 * The yolk has relief of its own, so it bulges from the white, and it sits slightly off centre.
 */
export const eggHalf = () =>
  solid(ellipse(0, 0, 15, 11.5, '#fffdf8'), { depth: 3, shade: '#9c8f86', drop: 2.4 }) +
  solid(ellipse(1, -0.6, 7.6, 6.2, '#f9b41f'), { depth: 2.4, shade: '#a84a00' });
/**
 * Each wedge is turned first and flattened afterwards, because the squash is on the outer group.
 * The upright wedge reaches about 10.8 units; times 0.77 that is 8.3, inside the pale ellipse's
 * 9.2. Flattening before turning would leave the wedges uneven and push some over the rind.
 */
export const lemonSlice = () =>
  solid(ellipse(0, 0, 14, 11, '#f3c51e'), { depth: 1.8, drop: 2, shade: '#a87a00' }) +
  ellipse(0, -0.4, 12, 9.2, '#fffbe2') +
  Array.from({ length: 8 }, (_, i) =>
    at(
      0,
      -0.4,
      `<g transform="scale(1 .77)">${at(0, 0, path('M0-1.4L-3.6-9.6C-1.6-11.2 1.6-11.2 3.6-9.6Z', '#fbdf4a'), 1, i * 45)}</g>`,
    ),
  ).join('');
/**
 * Six leaves fan out from one point at y 16. The outer ones are a little shorter: 34 - 70 × 0.08 =
 * 28.4, against 32.88 for the two in the middle. The three greens repeat in turn.
 */
export const greens = () =>
  [-70, -40, -14, 14, 40, 70]
    .map((t, i) =>
      leaf(0, 16, 34 - Math.abs(t) * 0.08, t, ['#6fb444', '#8ccb4a', '#5fa83e'][i % 3]),
    )
    .join('');
/**
 * It takes no arguments, so a pile can be given the function itself, without a wrapper.
 */
export const potato = () =>
  solid(path('M-15 2C-16-9-5-13 4-12C14-10 18-1 14 6C8 13-13 13-15 2Z', '#f6da86'), {
    depth: 5,
    shade: '#a87a1a',
    drop: 2.4,
  });
/**
 * A stroke 4 wide on an unfilled ellipse makes the ring. The hole is about 3.4 by 2.4 and shows
 * whatever lies beneath.
 */
export const oliveRing = () =>
  solid(`<ellipse rx="5.4" ry="4.4" fill="none" stroke="#3c3546" stroke-width="4"/>`, {
    depth: 1.4,
    reach: 14,
    drop: 1,
  });
export const feta = () =>
  solid(path('M-9-5L2-9L9-5V4L-2 9L-9 4Z', '#ffffff'), { depth: 2.4, shade: COLD, drop: 2 });
/**
 * The feta maker above reads this only when it is called, after the module has loaded. Calling it
 * during loading, before this line has run, would throw.
 */
const COLD = '#5a6f96';
/**
 * Unfilled like the olive ring, with a thinner stroke, so most of what is underneath stays
 * visible.
 */
export const onionRing = () =>
  solid(`<ellipse rx="10" ry="7" fill="none" stroke="#a8508f" stroke-width="2"/>`, {
    depth: 1,
    reach: 16,
  });
/**
 * The colour is a parameter so that one pile can mix lighter and darker cubes, as the goulash
 * does.
 */
export const meatCube = (fill = '#8f4a26') =>
  solid(path('M-9-6L3-9L10-5L9 6L-4 9L-10 4Z', fill), { depth: 3.4, shade: '#2a0a02', drop: 2 });
/**
 * The browned patch is a half-transparent ellipse above the relief. Its opacity is spliced into
 * the tag, so ellipse must return one self-closing element.
 */
export const chickenPiece = () =>
  solid(path('M-12 1C-12-8 2-10 8-7C14-4 13 6 6 8C-2 10-11 9-12 1Z', '#ecc48a'), {
    depth: 3.6,
    shade: BAKED,
    drop: 2,
  }) + ellipse(-1, -2, 5, 2, '#c98a3c', -10).replace('/>', ' opacity=".5"/>');
export const carrotCoin = () =>
  solid(ellipse(0, 0, 6.6, 5, '#f28a24'), { depth: 1.8, shade: '#8a3400', drop: 1 }) +
  ellipse(0, 0, 2.6, 2, '#f9b062');
/**
 * The relief is applied to a thick curved stroke, so its width of 4.6 is the thickness of the
 * strip.
 */
export const pepperStrip = (fill = '#dd2a2a') =>
  solid(stroke('M-9 3C-5-5 5-5 9 2', 4.6, fill), { depth: 1.8, reach: 20, drop: 1.2 });
/**
 * Stem and cap are one closed outline, so no edge of relief shows where they meet.
 */
export const mushroomSlice = () =>
  solid(path('M-3 9V1C-12 1-10-9 0-9C10-9 12 1 3 1V9Z', '#e3cdb0'), {
    depth: 2,
    shade: '#5a3a1a',
    drop: 1.4,
  });
/**
 * Only the outer shape has relief; the two flat ellipses inside share an off-centre point and
 * suggest a cut face.
 */
export const tomatoHalf = () =>
  solid(ellipse(0, 0, 9.4, 8, '#e5372b'), { depth: 2.6, drop: 1.6 }) +
  ellipse(-1, -1, 5.4, 4.2, '#f6836e') +
  ellipse(-1, -1, 2, 3, '#fbd0a0');
export const bean = (fill = '#8a2a26') =>
  solid(path('M-7 0C-7-6 6-6 7 0C7 5 2 3 0 5C-3 7-7 5-7 0Z', fill), {
    depth: 2,
    shade: '#1e0202',
    drop: 1,
  });
export const pea = () =>
  solid(circle(0, 0, 3.6, '#7fc23a'), { depth: 1.4, shade: '#2a5a0a', drop: 0.8 });
/**
 * The corner is at -3 and -2.6, half the width and height, which centres the kernel on the origin
 * so it turns in place.
 */
export const corn = () =>
  solid(rect(-3, -2.6, 6, 5.2, 2, '#fbd02c'), { depth: 1.3, shade: '#a87000' });

/** Thin noodles that were turned onto the plate with a fork, each seen apart from the next. */
const wholemealStrands = () =>
  solid(
    Array.from({ length: 46 }, (_, i) => {
      // The rings shrink from 44 by 24 to about 7 by 4, and the smaller ones are painted later, on
      // top. Stepping by 41 modulo 36 gives 36 different turns between -18 and 17 before one
      // repeats: the first is -18, the second -13. Nothing is random, so the result is the same
      // each time.
      const ring = `cx="${(i % 7) * 1.8 - 5}" cy="${(i % 5) * 1.8 - 3 - i * 0.05}" rx="${44 - i * 0.82}" ry="${24 - i * 0.44}" fill="none" transform="rotate(${((i * 41) % 36) - 18})"`;
      // The index runs from 0 to 3 for four colours, which is why the assertion holds. Dropping a
      // colour means changing the 4 as well.
      const colour = ['#d8ab72', '#c99a60', '#e3bd88', '#bd8c54'][i % 4]!;
      // Both ellipses use the same geometry. The dark one is 0.8 wider, so 0.4 shows on each side
      // of the coloured one and keeps crossing strands apart.
      return `<ellipse ${ring} stroke="#6b4420" stroke-width="2.7"/><ellipse ${ring} stroke="${colour}" stroke-width="1.9"/>`;
    }).join(''),
    { depth: 5, shade: '#6b4420', drop: 4, reach: 64, gloss: 0.3 },
  );

/**
 * Here the rings grow, from 9 by 5 to 42.75 by 23, and the first ten are raised by 6 to form a
 * hump. As they are unfilled, the large ones painted later leave the small ones visible. The
 * colours repeat in order, so the list must not be empty.
 */
const strands = (colours: readonly string[], shade: string) =>
  solid(
    Array.from(
      { length: 26 },
      (_, i) =>
        `<ellipse cx="${(i % 5) * 2 - 4}" cy="${(i % 4) * 2 - 3 - (i < 10 ? 6 : 0)}" rx="${9 + i * 1.35}" ry="${5 + i * 0.72}" fill="none" stroke="${colours[i % colours.length]}" stroke-width="3.3" transform="rotate(${((i * 37) % 50) - 25})"/>`,
    ).join(''),
    { depth: 3.4, shade, drop: 4, reach: 64 },
  );

/**
 * The first stroke is nearly transparent black and lies a unit lower, so it darkens whatever is
 * beneath as a shadow. The colour index is the random number times the list length, rounded down;
 * with four colours, 0.6 gives index 2. This needs a non-empty list and a random number below 1.
 */
const shreds = (colours: readonly string[], count = 90) =>
  scatter(
    [0, 6, 34, 14],
    count,
    (x, y, t, r) =>
      at(
        x,
        y,
        stroke('M-8 2C-3-3 3 3 8-2', 2.8, '#00000022') +
          stroke('M-8 1C-3-4 3 2 8-3', 2.5, colours[Math.floor(r() * colours.length)]!),
        1,
        t,
      ),
    14,
  );

/**
 * The random number picks the lump's colour: 0.5 gives the deep yellow, 0.2 the pale one. Mixing
 * the two stops overlapping lumps from merging into one surface.
 */
const scrambled = () =>
  scatter(
    [0, 6, 36, 15],
    26,
    (x, y, t, r) =>
      at(
        x,
        y,
        solid(
          path(
            'M-11 2C-12-7-2-10 4-8C12-8 13 4 7 8C0 11-10 10-11 2Z',
            r() > 0.4 ? '#fbd04a' : '#fde08a',
          ),
          { depth: 3, shade: '#b8780a', drop: 1.4 },
        ),
        1,
        t,
      ),
    12,
  );

/** What lies on plates, each in the usual square from -50 to 50. */
export const mains: Drawings = {
  // This outline is large enough for the default crumb area. The chicken and fish below are
  // narrower or flatter and pass smaller areas.
  schnitzel: () =>
    crumbed('M-44 4C-48-12-30-26-8-24C12-30 40-22 45-4C50 14 28 26 6 24C-16 30-40 22-44 4Z'),
  'crumbed-chicken': () =>
    crumbed(
      'M-42 8C-46-10-26-25-2-25C24-28 46-14 42 2C38 16 22 14 10 21C-4 29-38 28-42 8Z',
      210,
      32,
      17,
    ),
  'fried-fish': () =>
    crumbed(
      'M-46 8C-42-10-18-20 8-19C32-18 48-10 46 0C44 12 24 18 0 20C-22 22-46 22-46 8Z',
      210,
      36,
      14,
    ),
  'minced-cutlet': () =>
    solid(
      path(
        'M-36 2C-36-16-14-22 2-21C20-20 37-12 36 3C34 20 12 23-4 22C-22 22-36 16-36 2Z',
        '#9c5a2c',
      ),
      { depth: 8, shade: '#3a1402', drop: 4 },
    ) + scatter([0, 0, 28, 14], 60, grain(2.2, 1.6, ['#b8743e', '#8a4a20', '#c98a4e'], '#6b3414')),
  'de-volaille': () =>
    at(
      0,
      0,
      crumbed(
        'M-44 2C-40-14-20-18 4-17C26-17 42-8 46 2C42 12 24 18 0 18C-22 18-42 12-44 2Z',
        190,
        36,
        12,
      ) +
        solid(ellipse(26, 2, 10, 11, '#f6e0c0'), { depth: 3 }) +
        solid(ellipse(27, 3, 5, 6, '#fbd84a'), { depth: 1.6 }) +
        sprinkle(5, HERBS, 3, 4, 1.4),
      1,
      -6,
    ),
  'cabbage-rolls': () =>
    sauce('#e0492c') +
    [-1, 1]
      .map((s) =>
        at(
          s * 17,
          s * 5 - 4,
          solid(path('M-24 0C-22-13 22-13 24 0C22 13-22 13-24 0Z', '#c3cf7c'), {
            depth: 6,
            shade: '#4a5e12',
            drop: 3,
          }) +
            stroke('M-17-4C-6-9 8-8 18-4M-18 4C-6-1 8 0 18 3', 1.8, '#eef3c8', 'opacity=".8"') +
            solid(path('M-12-10C-4-13 10-12 14-6C8 2 2-4-4 1C-10 3-16-4-12-10Z', '#e8553a'), {
              depth: 2,
              gloss: 0.8,
            }),
          1,
          -12,
        ),
      )
      .join('') +
    sprinkle(12, HERBS, 30, 14),
  // The sauce comes first and the herbs last, so the meat lies in one and under the other. The
  // makers with a colour parameter are wrapped in functions, so no argument given to a piece could
  // be taken for a colour.
  goulash: () =>
    sauce('#8f3a18') +
    pile(13, [() => meatCube(), () => meatCube('#7a3a1c'), () => pepperStrip()], {
      rx: 30,
      ry: 13,
      dome: 8,
    }) +
    sprinkle(14, HERBS, 30, 14),
  'roast-in-gravy': () =>
    sauce('#8a5026') +
    [-1, 0, 1]
      .map((i) =>
        at(
          i * 17,
          i * 5 - 4,
          solid(ellipse(0, 0, 21, 15, '#8f5424'), { depth: 3, shade: '#3a1402', drop: 3 }) +
            solid(ellipse(0, -0.6, 19, 13, '#e3bd9a'), { depth: 4, shade: '#8a4a20' }) +
            stroke('M-11-2C-3-5 5 0 12-3M-9 4C0 1 5 5 10 3', 1.2, '#c2906a'),
          1,
          -6,
        ),
      )
      .join('') +
    at(
      4,
      8,
      solid(path('M-26-2C-14-8 14-8 26 0C18 8-16 8-26-2Z', '#9c5a2a'), { depth: 2, gloss: 0.9 }),
    ),
  'dill-meatballs': () =>
    sauce('#f3ecd0', '#a89a5a') +
    pile(6, [() => round('#b87c4e', '#4a2206')], { rx: 26, ry: 12, dome: 6 }) +
    solid(path('M-14-8C-4-14 12-10 14-4C6 2-8 2-14-8Z', '#fbf6e2'), { depth: 2, gloss: 0.9 }) +
    sprinkle(34, HERBS, 36, 17, 1.6),
  'tomato-meatballs': () =>
    sauce('#d8402a') +
    pile(6, [() => round('#9c5a34', '#3a1404')], { rx: 26, ry: 12, dome: 6 }) +
    solid(path('M-14-8C-4-14 12-10 14-4C6 2-8 2-14-8Z', '#e8553a'), { depth: 2, gloss: 0.9 }) +
    sprinkle(16, HERBS, 32, 15),
  // One step moves a rib 20 across and 4 down and turns it by 6 degrees, which fans out the three.
  // The bone starts at y 16, inside the meat, and ends at 27, about 5 units beyond its lower edge,
  // so no gap can show between them.
  ribs: () =>
    [-1, 0, 1]
      .map((i) =>
        at(
          i * 20,
          i * 4,
          solid(path('M-13-18C-4-24 8-24 13-16L11 18C2 23-6 23-12 19Z', '#8f3214'), {
            depth: 5,
            shade: '#2a0602',
            gloss: 0.8,
            drop: 3,
          }) +
            stroke('M-1 16V27', 5, '#f6e8d6') +
            stroke('M-6-10V10', 2, '#e8904a', 'opacity=".6"'),
          1,
          i * 6,
        ),
      )
      .join(''),
  'beef-rolls': () =>
    sauce('#7a421e') +
    [-1, 1]
      .map((s) =>
        at(
          s * 16,
          s * 5 - 4,
          solid(rect(-24, -11, 48, 22, 10, '#7a3c1e'), { depth: 6, shade: '#220602', drop: 3 }) +
            solid(ellipse(22, 0, 5, 10, '#e3bd9a'), { depth: 2 }) +
            ellipse(22, 0, 2, 4, '#5f9a3a') +
            stroke('M-10-11V11M4-11V11', 1.4, '#e9d8b4'),
          1,
          -10,
        ),
      )
      .join(''),
  'grilled-chicken': () =>
    solid(
      path(
        'M-42 10C-46-10-26-25-2-26C24-28 46-14 42 2C38 14 22 14 10 21C-4 30-39 28-42 10Z',
        '#e3ad6c',
      ),
      { depth: 7, shade: BAKED, drop: 4 },
    ) +
    stroke('M-26-8L0 18M-14-17L14 11M0-21L26 3', 3.6, '#6b3410', 'opacity=".65"') +
    sprinkle(12, HERBS, 28, 13, 1.4),
  // The butter follows the grill marks so that it covers them. Its herbs are spread over only 5 by
  // 3 units, not across the whole steak.
  steak: () =>
    solid(
      path(
        'M-38 4C-42-16-18-27 4-25C28-24 44-8 38 9C31 25 8 24-8 25C-27 27-36 18-38 4Z',
        '#5e2c18',
      ),
      { depth: 7, shade: '#1a0402', drop: 4 },
    ) +
    stroke('M-26-6L-2 18M-13-16L14 10M2-20L28 4', 3.4, '#2e1008', 'opacity=".8"') +
    solid(path('M-8-10L6-13L12-6L-2-2Z', '#fbe28a'), { depth: 2, drop: 1.4 }) +
    sprinkle(7, HERBS, 5, 3, 1.2),
  'boiled-potatoes': () =>
    pile(8, [potato], { rx: 28, ry: 12, dome: 9, turn: 0.1, size: 1.05 }) +
    at(0, -6, sprinkle(34, HERBS, 28, 11, 1.7)),
  'roast-potatoes': () =>
    pile(
      11,
      [
        () =>
          solid(path('M-13 3C-13-8-3-12 5-10C14-8 15 2 10 7C3 12-12 11-13 3Z', '#e3a63e'), {
            depth: 4,
            shade: BAKED,
            drop: 2.4,
          }) + ellipse(2, -3, 6, 2.6, '#b8701c', 14).replace('/>', ' opacity=".5"/>'),
      ],
      { rx: 30, ry: 13, dome: 9, turn: 0.2 },
    ) + at(0, -6, sprinkle(26, HERBS, 30, 12, 1.6)),
  // A single outline with bumps along the top stands for the whole heap; the two strokes are the
  // ridges on its surface.
  mash: () =>
    solid(
      path(
        'M-42 10C-46-4-30-10-26-12C-20-24-4-22 0-24C12-26 24-18 26-12C40-10 46 0 42 10C32 24-32 24-42 10Z',
        '#fbe7a6',
      ),
      { depth: 7, shade: '#a8802a', drop: 4 },
    ) +
    stroke('M-24-4C-10-14 8-12 20-5M-28 6C-12-3 12-2 28 5', 2.4, '#e3c26a', 'opacity=".7"') +
    sprinkle(18, HERBS, 26, 12, 1.6),
  // Taking the turn modulo 110 and subtracting 55 keeps the chips lying roughly sideways: a turn
  // of 200 becomes 35. For turns from zero up, the result stays between -55 and 55, so no chip
  // stands upright.
  fries: () =>
    scatter(
      [0, 6, 30, 13],
      30,
      (x, y, t) =>
        at(
          x,
          y,
          solid(rect(-17, -3, 34, 6, 1.6, '#f9c847'), { depth: 1.8, shade: BAKED, drop: 1.6 }),
          1,
          (t % 110) - 55,
        ),
      14,
    ),
  // Thin grains cover little, and the smaller they are, the more of them a mound needs: 430 here,
  // 680 for couscous.
  rice: () => mound(3.2, 1.3, ['#fffefa', '#f7f3e8', '#ffffff'], '#c3bda8', 430),
  'brown-rice': () => mound(3.2, 1.4, ['#d9b98a', '#cba873', '#e6cca4'], '#8a6636', 430),
  // No count is given, so the mound's own default applies.
  buckwheat: () => mound(2.6, 2.2, ['#a5673c', '#8f542e', '#b97c4e'], '#4e2a14'),
  millet: () => mound(1.9, 1.8, ['#f6cf4e', '#f0c238', '#fadc74'], '#b3820e', 620),
  bulgur: () => mound(2.4, 1.8, ['#dba85a', '#cf9846', '#e7bd7a'], '#8a5a1e', 520),
  couscous: () => mound(1.7, 1.6, ['#f3dc9a', '#ecd088', '#f9e8b8'], '#b0904a', 680),
  // The noodles below use the same strands in other colours. Their layout is identical, since it
  // depends only on the index.
  spaghetti: () => strands(['#f9dc88', '#f3cd6a', '#fbe6a4'], '#9c6a10'),
  'brown-spaghetti': wholemealStrands,
  noodles: () => strands(['#f3d8a0', '#e9c888', '#f9e6bc'], '#9c7430'),
  // The cut end slants from x 12 to 16, and the mouth ellipse sits on its middle at 14. The brown
  // version repeats these shapes in other colours, so change both together.
  penne: () =>
    pile(
      20,
      [
        () =>
          solid(path('M-15-5L12-5L16 5L-11 5Z', '#f7d77e'), {
            depth: 2.6,
            shade: '#a86f10',
            drop: 1.6,
          }) + ellipse(14, 0, 1.8, 4.8, '#c08a24', -18),
      ],
      { rx: 32, ry: 14, dome: 13 },
    ),
  'brown-penne': () =>
    pile(
      20,
      [
        () =>
          solid(path('M-15-5L12-5L16 5L-11 5Z', '#c39458'), {
            depth: 2.6,
            shade: '#5e3812',
            drop: 1.6,
          }) + ellipse(14, 0, 1.8, 4.8, '#7a5020', -18),
      ],
      { rx: 32, ry: 14, dome: 13 },
    ),
  'pasta-squares': () =>
    pile(
      22,
      [
        () =>
          solid(path('M-9-7L8-9L10 6L-7 8Z', '#f6dc98'), {
            depth: 2.2,
            shade: '#a8802a',
            drop: 1.4,
          }),
        () =>
          solid(path('M-9-7L8-9L10 6L-7 8Z', '#ecd08a'), {
            depth: 2.2,
            shade: '#a8802a',
            drop: 1.4,
          }),
        () => stroke('M-9 2C-3-4 3 3 9-2', 5, '#c9b062'),
      ],
      { rx: 32, ry: 14, dome: 11 },
    ) +
    pile(8, [() => solid(ellipse(0, 0, 6.4, 5, '#b3542a'), { depth: 2, drop: 1 })], {
      rx: 26,
      ry: 11,
      dome: 12,
    }),
  // The bands follow the two side faces of the slab. Left and right bands meet at x -8 with equal
  // heights, 17 to 22 and 24 to 28, so a layer runs unbroken around the front corner. If the
  // slab's corners move, these have to move too. The cheese spots draw one random number for their
  // width and another for their colour.
  lasagne: () =>
    slab(
      '#fbc95a',
      '#e9b25a',
      path('M-40-1L-8 17V22L-40 4Z', '#b83a1e') +
        path('M42-3L-8 17V22L42 2Z', '#a83218') +
        path('M-40 6L-8 24V28L-40 10Z', '#f6dfae') +
        path('M42 4L-8 24V28L42 8Z', '#ecd09a') +
        at(
          0,
          -6,
          scatter([0, 0, 26, 8], 26, (x, y, t, r) =>
            ellipse(x, y, 3 + r() * 3, 1.8, r() > 0.5 ? '#d98a24' : '#fff0b8', t).replace(
              '/>',
              ' opacity=".7"/>',
            ),
          ),
        ) +
        at(-6, -8, leaf(0, 4, 15, 40, '#3f9a35') + leaf(0, 4, 13, -30, '#4aa545')),
    ),
  // The slices follow the slab's sides, low at the front corner and rising to both ends. For x 2
  // the height is 9 - 0.68 + 6 = 14.32, for x -28 it is 6.6 and for x 32 it is 4.12, each within
  // the visible side.
  gratin: () =>
    slab(
      '#f9c04e',
      '#efcf84',
      at(
        0,
        -6,
        scatter([0, 0, 28, 9], 34, (x, y, t, r) =>
          ellipse(x, y, 3 + r() * 3, 1.8, r() > 0.5 ? '#c97a1a' : '#fff0b8', t).replace(
            '/>',
            ' opacity=".65"/>',
          ),
        ),
      ) +
        [-28, -14, 2, 18, 32]
          .map((x) =>
            solid(ellipse(x, 9 + (x > 0 ? -x * 0.34 : x * 0.3) + 6, 4, 3, '#f7dc92'), {
              depth: 1.4,
            }),
          )
          .join(''),
    ),
  // A dumpling is 60 units wide, so 0.72 brings it to about 43 and seven can overlap on the plate.
  // The browned cubes are a second pile, painted afterwards and lifted by 3, so they rest on the
  // dumplings.
  pierogi: () =>
    pile(7, [() => dumpling()], { rx: 30, ry: 15, dome: 5, size: 0.72, turn: 0.06 }) +
    at(
      0,
      -3,
      pile(14, [() => solid(rect(-3, -2.4, 6, 4.8, 1.4, '#b8743a'), { depth: 1.2, drop: 0.6 })], {
        rx: 28,
        ry: 12,
        dome: 6,
      }),
    ),
  'sweet-pierogi': () =>
    pile(7, [() => dumpling()], { rx: 30, ry: 15, dome: 5, size: 0.72, turn: 0.06 }) +
    at(
      0,
      -6,
      solid(path('M-22-2C-16-12 14-12 22-2C14 4 8-2 0 4C-8-2-14 4-22-2Z', '#fffdf6'), {
        depth: 3,
        gloss: 0.8,
        shade: '#b8a584',
      }),
    ),
  'berry-pierogi': () =>
    pile(7, [() => dumpling('#efe0d6', '#5a3a6a')], {
      rx: 30,
      ry: 15,
      dome: 5,
      size: 0.72,
      turn: 0.06,
    }) +
    at(
      0,
      -6,
      solid(path('M-22-2C-16-12 14-12 22-2C14 4 8-2 0 4C-8-2-14 4-22-2Z', '#fffdf6'), {
        depth: 3,
        gloss: 0.8,
        shade: '#b8a584',
      }) +
        pile(
          9,
          [() => solid(circle(0, 0, 4, '#34406f'), { depth: 1.6, shade: '#0a0f2c', drop: 1 })],
          { rx: 20, ry: 7, dome: 2 },
        ),
    ),
  'lazy-dumplings': () =>
    pile(
      14,
      [
        () =>
          solid(path('M-12-6L8-9L13 5L-7 9Z', '#fbeec2'), {
            depth: 3.4,
            shade: '#a8863a',
            drop: 2,
          }),
      ],
      { rx: 32, ry: 14, dome: 8, turn: 0.3 },
    ) + at(0, -4, sprinkle(60, ['#a8622c', '#8a4a1c'], 30, 11, 0.9)),
  // Crumbs are sprinkled after the pile and moved up by 4, so they collect on the upper pieces and
  // less on the plate.
  kopytka: () =>
    pile(
      14,
      [
        () =>
          solid(path('M-13-5L7-9L14 4L-6 9Z', '#f3dca0'), {
            depth: 3.4,
            shade: '#9c7a2c',
            drop: 2,
          }),
      ],
      { rx: 32, ry: 14, dome: 8, turn: 0.3 },
    ) + at(0, -4, sprinkle(26, CRUMBS, 30, 11, 1.6)),
  'silesian-dumplings': () =>
    pile(
      9,
      [
        () =>
          round('#f7f0da', '#9c8f62', 12.5) +
          solid(ellipse(0, -2, 4.6, 3.2, '#d9cba0'), { depth: 1.4 }),
      ],
      { rx: 30, ry: 14, dome: 5, turn: 0 },
    ) +
    at(
      0,
      2,
      solid(path('M-20-4C-10-10 12-10 20-2C12 6-14 6-20-4Z', '#8a5026'), { depth: 2, gloss: 0.9 }),
    ),
  'big-dumplings': () =>
    pile(5, [() => round('#f3e9cc', '#9c8a52', 18)], { rx: 26, ry: 12, dome: 4, turn: 0 }) +
    at(
      0,
      -10,
      pile(16, [() => solid(rect(-3, -2.4, 6, 4.8, 1.4, '#b8743a'), { depth: 1.2, drop: 0.6 })], {
        rx: 24,
        ry: 10,
        dome: 2,
      }),
    ),
  'plum-dumplings': () =>
    pile(4, [() => round('#f7edd4', '#9c8a5a', 18)], { rx: 25, ry: 11, dome: 3, turn: 0 }) +
    at(
      24,
      10,
      round('#f7edd4', '#9c8a5a', 17) + solid(ellipse(0, -2, 9, 7, '#6b2a6a'), { depth: 2.4 }),
    ) +
    at(0, -8, sprinkle(50, CRUMBS, 26, 10, 1.3)),
  // The second croquette is lower and further right, so it lies in front of the first. Both are
  // tilted by the same -10 degrees to stay parallel.
  croquettes: () =>
    [-1, 1]
      .map((s) =>
        at(
          s * 10,
          s * 10,
          crumbed('M-42-2C-42-12 42-12 42-2V3C42 13-42 13-42 3Z', 150, 36, 8),
          1,
          -10,
        ),
      )
      .join(''),
  'potato-pancakes': () =>
    [
      [-20, -6],
      [18, -8],
      [0, 10],
    ]
      .map(([x, y]) =>
        at(
          x!,
          y!,
          disc(
            '#d9973a',
            browned +
              scatter([0, 0, 22, 13], 24, (px, py, t) =>
                at(px, py, stroke('M-5 0C-2-2 2 2 5 0', 1.4, '#f6d48a'), 1, t),
              ),
          ),
        ),
      )
      .join(''),
  'courgette-pancakes': () =>
    [
      [-20, -6],
      [18, -8],
      [0, 10],
    ]
      .map(([x, y]) =>
        at(x!, y!, disc('#dcae4c', browned + sprinkle(30, ['#5f9a3a', '#7fb64e'], 22, 13, 1.9))),
      )
      .join(''),
  // Each crepe lies 7 higher and 3 further right than the one before and is painted over it, which
  // leaves the lower edges showing. At 1.45 the disc's half-width grows from 28 to 40.6.
  crepe: () => [0, 1, 2].map((i) => at(i * 3, 8 - i * 7, disc('#f0c878', browned), 1.45)).join(''),
  'cheese-crepes': () =>
    [-1, 1]
      .map((s) =>
        at(
          s * 16,
          s * 6,
          solid(path('M-30 12L2-22L32 10C22 18-20 20-30 12Z', '#efc672'), {
            depth: 5,
            shade: BAKED,
            drop: 3,
          }) +
            stroke('M-18 11L4-12L22 9', 1.8, '#b8742a', 'opacity=".5"') +
            at(0, 6, browned, 0.6) +
            solid(path('M-28 13C-14 20 18 19 30 11C20 24-18 25-28 13Z', '#fffdf4'), { depth: 2 }),
        ),
      )
      .join('') + sprinkle(30, ['#ffffff'], 32, 14, 1.2),
  'jam-crepes': () =>
    [-1, 1]
      .map((s) =>
        at(
          s * 8,
          s * 10,
          solid(rect(-38, -10, 76, 20, 10, '#efc672'), { depth: 5, shade: BAKED, drop: 3 }) +
            solid(ellipse(36, 0, 5, 9, '#f9e0a6'), { depth: 2 }) +
            solid(ellipse(36, 0, 2.6, 5, '#c2182e'), { depth: 1 }) +
            stroke('M-24-9L-14 9M0-9L10 9', 3.4, '#d8304a', 'opacity=".85"'),
          1,
          -10,
        ),
      )
      .join(''),
  // The same three places as the other pancakes, with the front one last. The sugar is sprinkled
  // inside each group, so it moves with its pancake and is covered where the next one overlaps.
  racuchy: () =>
    [
      [-20, -6],
      [18, -8],
      [0, 10],
    ]
      .map(([x, y]) =>
        at(x!, y!, disc('#dd9f42', browned) + sprinkle(26, ['#ffffff'], 21, 12, 1.1)),
      )
      .join(''),
  // The paler fold runs along the lower edge of the main shape, using the same curve in the
  // opposite direction, so the two meet without a gap. Change a point on that edge in both paths.
  omelette: () =>
    solid(
      path(
        'M-44 10C-42-16-18-25 4-24C28-24 46-10 44 6C30 2 10 2-6 8C-20 12-34 14-44 10Z',
        '#f9c63e',
      ),
      { depth: 7, shade: '#a8660a', drop: 4 },
    ) +
    path(
      'M-44 10C-34 14-20 12-6 8C10 2 30 2 44 6C40 18 10 24-10 22C-26 21-40 17-44 10Z',
      '#fbd973',
    ) +
    at(-2, -10, browned, 1.1) +
    sprinkle(22, HERBS, 30, 12, 1.7),
  'scrambled-eggs': () => scrambled() + at(0, -4, sprinkle(36, HERBS, 32, 13, 1.6)),
  'bacon-eggs': () =>
    scrambled() +
    at(
      0,
      -4,
      pile(
        9,
        [
          () =>
            solid(path('M-8-4L7-6L9 3L-6 6Z', '#b3402c'), { depth: 1.8, drop: 1 }) +
            stroke('M-6-1L8-2', 2, '#f6d2ba'),
        ],
        { rx: 28, ry: 11, dome: 4 },
      ),
    ),
  // One outline is painted three times, at 0, -6 and -10: bread, cheese, bread. The grill marks
  // belong to the last group and rise with it.
  toast: () =>
    solid(path('M-36-14L28-26L36 12L-28 24Z', '#c9822c'), { depth: 4, shade: BAKED, drop: 4 }) +
    at(0, -6, solid(path('M-36-14L28-26L36 12L-28 24Z', '#fbc43a'), { depth: 2 })) +
    at(
      0,
      -10,
      solid(path('M-36-14L28-26L36 12L-28 24Z', '#dc9a42'), { depth: 6, shade: BAKED }) +
        stroke('M-24-8L20 14M-6-14L30 4M-30 6L4 20', 3, '#8a4a10', 'opacity=".55"'),
    ),
  // The meat is a drum whose upper face is centred on y -6, and the loose grains are centred there
  // too. The yolk goes on after them. Each side's garnish takes its colour from the sign of x:
  // green on the left, pale on the right.
  tartare: () =>
    solid(path('M-30-6C-30-18 30-18 30-6V8C30 22-30 22-30 8Z', '#b3202c'), { depth: 5, drop: 4 }) +
    scatter([0, -6, 27, 9], 90, grain(2.4, 1.8, ['#c9323c', '#d94a50', '#a81a26'], '#6a0a18')) +
    at(0, -10, solid(circle(0, 0, 8, '#fbb21c'), { depth: 3, shade: '#b85400', drop: 1.6 })) +
    [-36, 36]
      .map((x) =>
        at(
          x,
          12,
          pile(
            7,
            [() => solid(rect(-3, -3, 6, 6, 1, x < 0 ? '#7fa83a' : '#f6eef4'), { depth: 1.2 })],
            { rx: 8, ry: 4, dome: 3 },
          ),
        ),
      )
      .join(''),
  // The filling is painted after the jelly, since the jelly's fill is opaque and would hide it.
  // Peas are listed twice and so hold two of the four places among the pieces.
  aspic: () =>
    solid(
      path(
        'M-32 16C-32-4-28-18-22-22C-8-28 8-28 22-22C28-18 32-4 32 16C22 24-22 24-32 16Z',
        '#f0dca0',
      ),
      { depth: 7, shade: '#a8842a', gloss: 0.9, drop: 4 },
    ) +
    at(
      0,
      -2,
      pile(8, [carrotCoin, pea, chickenPiece, pea], { rx: 18, ry: 12, dome: 4, size: 0.8 }),
    ) +
    at(0, -16, eggHalf(), 0.7) +
    leaf(8, -12, 12, 60, '#3f9a35'),
  // Slices stand 12 apart from x -36 to 36 and are more than twice as wide, so each overlaps the
  // last. Even positions are tomato and odd ones white, which puts tomato at both ends. The sine
  // moves them by at most 2 up or down, so the row is uneven but the same each time.
  caprese: () =>
    Array.from({ length: 7 }, (_, i) =>
      at(
        -36 + i * 12,
        Math.sin(i) * 2,
        i % 2
          ? solid(ellipse(0, 0, 14, 12, '#fffefb'), { depth: 3.4, shade: '#8a9ab0', drop: 2 })
          : at(0, 0, tomatoSlice(), 1.15),
      ),
    ).join('') +
    [-24, 0, 24].map((x) => leaf(x, -6, 15, x + 20, '#3f9a35')).join('') +
    stroke('M-38 12C-20 18 16 18 38 10', 2, '#3a1c14', 'opacity=".8"'),
  'herring-salad': () =>
    [
      ['#8a1f46', 12],
      ['#f08a24', 5],
      ['#f6e08a', -2],
      ['#fffdf4', -9],
    ]
      .map(([fill, y]) =>
        solid(
          path(
            `M-34 ${Number(y)}C-34 ${Number(y) - 12} 34 ${Number(y) - 12} 34 ${Number(y)}V${Number(y) + 6}C34 ${Number(y) + 18}-34 ${Number(y) + 18}-34 ${Number(y) + 6}Z`,
            String(fill),
          ),
          { depth: 3, drop: 1 },
        ),
      )
      .join('') +
    at(0, -12, sprinkle(20, ['#fbc42c', '#f9d860'], 22, 5, 2)) +
    sprinkle(0, HERBS),
  'greek-fish': () =>
    solid(
      path(
        'M-42 8C-40-10-18-19 6-18C30-18 44-10 43 0C41 12 22 18 0 19C-22 20-43 20-42 8Z',
        '#fbf3ea',
      ),
      { depth: 5, drop: 4, shade: '#8a5a3a' },
    ) +
    shreds(['#f28a24', '#ee7a1c', '#e8502c', '#f9b062'], 80) +
    sprinkle(12, HERBS, 30, 12),
  'carrot-salad': () => shreds(['#f79532', '#f28a24', '#fbb062']),
  'white-slaw': () => shreds(['#e3ecb8', '#f1f5d6', '#cfdf9a', '#f28a24']),
  // One of the four colours is orange, so about a quarter of the shreds look like carrot.
  // Repeating an entry would raise its share.
  coleslaw: () => shreds(['#f6f6e6', '#fdfdf6', '#e3ecc8', '#f79a42']),
  'sauerkraut-salad': () => shreds(['#efe6ae', '#e3d892', '#f7f1cc', '#f28a24']),
  'beet-salad': () => shreds(['#8a1f46', '#a82a56', '#6f1436']),
  'stewed-cabbage': () =>
    shreds(['#d3b668', '#c2a452', '#e3cb86', '#a87a2c']) + sprinkle(10, HERBS, 28, 10),
  // The cream and its herbs form one group raised by 4 and painted over the cucumber, so the herbs
  // stay on the cream if it is moved.
  mizeria: () =>
    pile(17, [cucumberSlice], { rx: 32, ry: 13, dome: 9, turn: 0.08 }) +
    at(
      0,
      -4,
      solid(
        path('M-26 0C-22-12-4-8 4-13C16-14 28-6 26 2C16 8 8 0 0 7C-8 2-18 8-26 0Z', '#fffefa'),
        { depth: 3, gloss: 0.8, shade: '#a8b09a' },
      ) + sprinkle(20, HERBS, 24, 9, 1.5),
    ),
  'green-salad': () =>
    at(-16, 2, greens(), 0.9, -10) +
    at(16, 2, greens(), 0.9, 12) +
    at(0, 8, greens(), 0.9) +
    pile(6, [tomatoHalf, cucumberSlice], { rx: 26, ry: 10, dome: 5, turn: 0.1 }),
  'steamed-broccoli': () =>
    at(-20, -4, broccoli(), 0.5, -12) +
    at(20, -5, broccoli(), 0.48, 14) +
    at(0, 8, broccoli(), 0.54),
  'green-beans': () =>
    scatter(
      [0, 4, 22, 9],
      20,
      (x, y, t) =>
        at(
          x,
          y,
          solid(stroke('M-19 1C-8-3 8-3 19 1', 5, '#5ca63d'), {
            depth: 1.8,
            shade: '#0d4a22',
            drop: 1.4,
            reach: 30,
          }),
          1,
          (t % 50) - 25,
        ),
      9,
    ),
  'roast-vegetables': () =>
    pile(
      17,
      [
        () => pepperStrip('#dd2a2a'),
        () =>
          solid(ellipse(0, 0, 10, 7.6, '#3d8a3c'), { depth: 1.6, drop: 1.4 }) +
          ellipse(0, 0, 8, 6, '#f0e8a8') +
          ellipse(1, 0, 4, 2.4, '#c98a2c').replace('/>', ' opacity=".5"/>'),
        () => pepperStrip('#f6b91e'),
        carrotCoin,
      ],
      { rx: 31, ry: 13, dome: 9, turn: 0.4 },
    ) + sprinkle(14, HERBS, 28, 12, 1.4),
};
