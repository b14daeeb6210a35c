/*
 * Builds food pictures as strings of SVG markup, one per named piece of meat. Helpers such as cut,
 * slice, sausage and roasted turn an outline and colours into a shaded body with markings; the
 * table at the end hands them their shapes and colours. Strings are joined with plus, and SVG
 * paints later markup over earlier, so the order of the terms decides what covers what. Pieces are
 * drawn around the origin and then moved, scaled and turned by at. The table holds functions, so
 * markup is put together when a picture is asked for.
 */
import { circle, path, stroke } from '../shapes';
import { solid } from '../lighting';
import { recolour } from './recolour';
import { at, type Drawings, ellipse, grain, leaf, scatter, shine } from './pieces';

/**
 * Shade that cut falls back on and that slice and cubes fix; cooked pieces such as the roasts pass
 * a brown of their own.
 */
const RED = '#5c0a1e';

/**
 * The extra markup is appended after solid, so it gets none of that shading and lies on top of the
 * body. Nothing here clips it, so markings must stay inside the outline by their own coordinates.
 */
const cut = (outline: string, fill: string, extra = '', shade = RED) =>
  solid(path(outline, fill), { depth: 8, shade, drop: 4 }) + extra;

/**
 * Shared by the chicken, grilled, smoked and duck breasts. The fat band of duck-breast repeats the
 * first curves of this outline, from -42 10 to 42 2, so a change here has to be made there too or
 * the fat will leave the edge.
 */
const breast =
  'M-42 10C-46-10-26-26-2-28C24-30 46-14 42 2C38 14 22 14 10 22C-2 30-16 32-28 28C-38 25-41 18-42 10Z';

const fibres = (colour: string) =>
  stroke(
    'M-30 4C-18-10 0-16 22-16M-26 16C-14 2 6-6 30-6M-12 24C-4 14 10 8 26 6',
    1.6,
    colour,
    'opacity=".5"',
  );

/**
 * Three parallel bars, each rising by the same slant from the lower right to the upper left. They
 * are placed to fit the breast outline, and being see-through they darken the fill instead of
 * hiding it.
 */
const marks = (colour = '#5a2a10') =>
  stroke('M-26-8L2 20M-14-17L16 13M0-22L28 5', 4, colour, 'opacity=".6"');

/** A slice: an edge of fat round the meat. */
const slice = (fill: string, edge: string, extra = '', rx = 27, ry = 21) =>
  solid(ellipse(0, 0, rx, ry, edge), { depth: 3, shade: RED, drop: 3 }) +
  solid(ellipse(0, 0, rx - 2.6, ry - 2.6, fill), { depth: 4, shade: RED, gloss: 0.3 }) +
  extra;

/**
 * Places the same string three times: left and turned back, centre, then right and turned forward.
 * The right copy is painted last and lies on top. Since the string is built once, scattered specks
 * are identical on all three slices.
 */
const fan = (one: string) => at(-22, -8, one, 1, -16) + at(0, 0, one) + at(22, 8, one, 1, 14);

/**
 * A slice of 24 by 20 instead of the default 27 by 21. The rim takes 2.6 off each radius, leaving
 * a face of 21.4 by 17.4, and the specks are given an area of 19 by 14 so that they keep off the
 * rim. With r between 0 and 1 a speck measures 1.2 to 3.2 by 1 to 2.
 */
const marbled = (fill: string, count: number, edge: string, speck = '#f7e3da') =>
  slice(
    fill,
    edge,
    scatter([0, 0, 19, 14], count, (x, y, turn, r) =>
      ellipse(x, y, 1.2 + r() * 2, 1 + r(), speck, turn),
    ),
    24,
    20,
  );

const sausage = (fill: string, shade: string, extra = '') =>
  solid(stroke('M-32 12C-18-12 18-12 32 12', 20, fill), { depth: 7, shade, drop: 4, reach: 60 }) +
  stroke('M-36 16L-41 21M36 16L41 21', 3.4, fill) +
  stroke('M-27 4C-12-11 12-11 25 2', 3, '#ffffff', 'opacity=".3"') +
  extra;

/**
 * Stacks the sticks evenly about the centre. With five of width 8 the step is 8.16, giving offsets
 * of -16.32, -8.16, 0, 8.16 and 16.32; subtracting half of count minus one is what keeps the
 * bundle centred. Depth and gleam follow the width, so thin sticks don't look over-rounded.
 */
const sticks = (fill: string, shade: string, width: number, count: number) =>
  Array.from({ length: count }, (_, i) =>
    at(
      0,
      (i - (count - 1) / 2) * width * 1.02,
      solid(stroke('M-36 0C-14-3 14-3 36 0', width, fill), {
        depth: width * 0.4,
        shade,
        drop: 2.5,
        reach: 50,
      }) + stroke('M-30-2C-12-5 12-5 28-3', width * 0.14, '#ffffff', 'opacity=".4"'),
      1,
      -14,
    ),
  ).join('');

/**
 * Returns a function rather than a string, so the table stores its result directly. Each strand is
 * a wide dark stroke with a narrower coloured one on top, which leaves a dark edge between
 * neighbours. The colour index is the random number times the length, rounded down: with three
 * colours and 0.7 that is 2. An empty list would give undefined.
 */
const minced = (colours: readonly string[], under: string) => () =>
  solid(path('M-44 2C-40-8 40-8 44 2L38 26C34 31-34 31-38 26Z', '#e9edf2'), {
    depth: 5,
    shade: '#4a5f86',
    drop: 4,
  }) +
  scatter(
    [0, 0, 37, 9],
    90,
    (x, y, turn, r) =>
      at(
        x,
        y,
        stroke('M-7 2C-3-2 3 3 7-1', 5, under) +
          stroke('M-7 1C-3-3 3 2 7-2', 4, colours[Math.floor(r() * colours.length)]!),
        1,
        turn,
      ),
    17,
  );

/**
 * Nine copies of one outline. Only a sixth of the turn is used, so a turn of 90 becomes 15 and the
 * cubes stay roughly upright.
 */
const cubes = (fill: string, dark: string) =>
  scatter(
    [0, 6, 32, 18],
    9,
    (x, y, turn) =>
      at(
        x,
        y,
        solid(path('M-11-8L6-12L12-4L10 9L-7 12L-12 4Z', fill), { depth: 4, shade: RED, drop: 3 }) +
          stroke('M-7-4C-2-6 3-6 8-4M-6 3C0 1 4 1 9 3', 1.2, dark, 'opacity=".55"'),
        1.1,
        turn / 6,
      ),
    8,
  );

/**
 * Paints the body first, then a leg at each side, a shine and two leaves. The legs are mirror
 * images written out by hand, with x signs and turn reversed, so an edit to one must be repeated
 * in the other.
 */
const roasted = (fill: string, shade: string) =>
  solid(path('M-40 12C-46-10-22-30 4-28C30-26 46-8 40 12C34 28-34 30-40 12Z', fill), {
    depth: 11,
    shade,
    drop: 4,
  }) +
  at(
    -30,
    16,
    solid(path('M0 0C-14-12-26-4-24 6C-22 16-8 16 0 10Z', fill), { depth: 6, shade }) +
      stroke('M-24 4L-34-2', 5, '#f6ead8'),
    1,
    -6,
  ) +
  at(
    30,
    16,
    solid(path('M0 0C14-12 26-4 24 6C22 16 8 16 0 10Z', fill), { depth: 6, shade }) +
      stroke('M24 4L34-2', 5, '#f6ead8'),
    1,
    6,
  ) +
  shine(-16, -14, 9) +
  leaf(-40, 34, 22, 80, '#5f9a4a') +
  leaf(40, 34, 22, -80, '#5f9a4a');

const wing = (fill: string, shade: string, extra = '') =>
  at(
    0,
    0,
    solid(
      path(
        'M-34 18C-42 2-26-12-10-8C-4-22 14-28 28-18C38-12 42-2 34 2C22 4 16 4 8 10C0 24-26 30-34 18Z',
        fill,
      ),
      { depth: 8, shade, drop: 4 },
    ) + extra,
  );

const pinkHam = '#f3a8a4';

/**
 * Arrow functions delay the work until a picture is drawn. That also lets black-forest-ham call
 * cured-ham from this same table and recolour the result; rename that key in both places or the
 * call fails.
 */
export const meat: Drawings = {
  'chicken-breast': () => cut(breast, '#f7c3b8', fibres('#ffffff') + shine(-18, -6, 7)),
  'grilled-chicken': () => cut(breast, '#e3ad6c', marks(), '#6b3404'),
  'chicken-thigh': () =>
    cut(
      'M-36 12C-42-8-24-26-4-26C16-28 40-20 40 0C40 16 24 18 12 24C-4 32-30 28-36 12Z',
      '#eda79a',
      fibres('#fbe6de'),
    ),
  'duck-breast': () =>
    cut(
      breast,
      '#b8505a',
      path(
        'M-42 10C-46-10-26-26-2-28C24-30 46-14 42 2L38 4C40-10 22-24-2-22C-24-20-38-8-37 12Z',
        '#f6e3c4',
      ) + fibres('#e9a0a2'),
    ),
  // The last argument replaces the default shade, which is why the shines have to be given before
  // it.
  liver: () =>
    cut(
      'M-40 6C-42-16-18-26 2-22C24-26 44-12 40 6C36 22 18 14 4 22C-12 32-36 26-40 6Z',
      '#7d2a2a',
      shine(-14, -8, 10) + shine(20, -8, 6),
      '#2a0208',
    ),
  'roast-chicken': () => roasted('#d98a35', '#6b2c04'),
  'roast-duck': () => roasted('#a3551f', '#3a1202'),
  wings: () => at(-10, -8, wing('#f0bfae', RED), 0.85) + at(14, 14, wing('#eab4a2', RED), 0.85, 14),
  'crispy-wings': () => {
    // Scattered once and used in both wings, so they carry the same 70 grains; the second wing's
    // own turn changes how they lie.
    const crust = scatter(
      [0, -2, 26, 14],
      70,
      grain(2.4, 1.8, ['#f2c061', '#dd9a3a', '#c27a22'], '#8a4a0a'),
    );
    return (
      at(-10, -8, wing('#dd943a', '#6b2c04', crust), 0.85) +
      at(14, 14, wing('#d68a30', '#6b2c04', crust), 0.85, 14)
    );
  },
  'pork-chop': () =>
    cut(
      'M-40 4C-44-18-18-30 4-26C28-24 44-8 38 10C32 26 10 24-8 26C-28 28-38 18-40 4Z',
      '#f6e6d8',
      path(
        'M-34 4C-37-13-14-23 5-20C25-18 38-6 32 8C27 20 8 18-8 20C-25 22-32 15-34 4Z',
        '#ee9d94',
      ) + fibres('#fbd6cf'),
    ),
  'pork-neck': () =>
    cut(
      'M-42 4C-44-18-18-28 4-26C28-24 46-8 40 10C34 26 10 26-8 27C-28 28-40 18-42 4Z',
      '#e88f88',
      stroke(
        'M-30-8C-12-2-2-12 8-20M-34 8C-14 8 0 6 14 16M4-4C16-2 26-8 34-8M-8 20C0 14 6 10 8 2',
        4,
        '#fbeee4',
        'opacity=".9"',
      ),
    ),
  // The body and its fibres share one at, so both tilt by -14 together.
  tenderloin: () =>
    at(
      0,
      0,
      solid(
        path(
          'M-46 6C-44-10-20-17 4-15C28-14 46-6 47 2C46 10 26 14 2 16C-22 18-45 16-46 6Z',
          '#d97a78',
        ),
        { depth: 8, shade: RED, drop: 4 },
      ) + stroke('M-34 0C-12-8 12-8 36 0M-30 8C-8 2 14 2 34 6', 1.6, '#f6c6bf', 'opacity=".7"'),
      1,
      -14,
    ),
  'pork-cubes': () => cubes('#ea9a90', '#fbe0d8'),
  'beef-cubes': () => cubes('#b3323c', '#eaa0a0'),
  'fillet-steak': () =>
    solid(path('M-32-4C-34-26 34-26 32-4V14C32 32-32 32-32 14Z', '#8f2029'), {
      depth: 7,
      shade: '#2a0206',
      drop: 4,
    }) +
    solid(ellipse(0, -5, 32, 15, '#c2404a'), { depth: 5, shade: RED }) +
    stroke('M-18-8C-6-4 4-12 18-8M-10 2C0-2 8 4 16 0', 1.8, '#f0b3ae', 'opacity=".8"') +
    stroke('M-32 5C-20 14 20 14 32 5', 2, '#f3e8d4'),
  'lamb-chops': () =>
    [-1, 1]
      .map((s) =>
        at(
          s * 18,
          s * 4,
          stroke('M8-10L30-34', 6, '#f6ead8') +
            cut(
              'M-18 8C-22-8-8-18 6-16C20-14 24 2 16 12C8 22-14 22-18 8Z',
              '#f6e6d8',
              path('M-13 7C-16-5-5-12 6-11C17-9 19 2 12 9C6 16-10 17-13 7Z', '#c95058'),
            ),
          1,
          s * 10,
        ),
      )
      .join(''),
  // Each number is the x of one bone. For -34 the line starts at -34 -20, bows two units to the
  // right and ends at -34 25, where a knob centred at y 26 sticks out below the meat.
  ribs: () =>
    cut(
      'M-44-14C-20-22 20-22 44-14L42 20C18 26-18 26-42 20Z',
      '#c9605a',
      [-34, -20, -6, 8, 22, 35]
        .map(
          (x) =>
            stroke(`M${x}-20C${x + 2}-6 ${x + 2} 10 ${x} 25`, 6, '#f6e8d6') +
            circle(x, 26, 3.6, '#fdf6ea'),
        )
        .join(''),
    ),
  'mince-pork': minced(['#f09a92', '#f6b3aa', '#fbe6de'], '#a8424a'),
  'mince-poultry': minced(['#f8c9bd', '#f3b8aa', '#fdeae4'], '#b86a62'),
  'mince-beef': minced(['#c9323c', '#d94a50', '#f0a8a4'], '#6a0a18'),
  'ham-slices': () => fan(slice(pinkHam, '#fbeee4', ellipse(-5, -3, 8, 4, '#f9c9c4', 20))),
  'poultry-ham': () => fan(slice('#f8d3c4', '#ecb79c', ellipse(-5, -3, 8, 4, '#fce6dc', 20))),
  'loin-slices': () =>
    fan(slice('#e98c82', '#c96a3a', stroke('M-14-4C-4 0 4-8 14-4', 2, '#fbe0d6'))),
  'roast-slices': () =>
    fan(
      slice(
        '#f0cdb0',
        '#8f5424',
        stroke('M-14-2C-4-6 6 0 14-4M-10 6C0 3 6 7 11 4', 1.4, '#d6a47e'),
      ),
    ),
  'cured-ham': () =>
    [-20, 0, 20]
      .map((x, i) =>
        at(
          x,
          i * 7 - 7,
          solid(path('M-18-18C-8-26 14-22 18-10C24 6 10 22-6 20C-20 18-24-6-18-18Z', '#c23a48'), {
            depth: 4,
            shade: RED,
            drop: 3,
          }) +
            path('M-18-18C-8-26 14-22 18-10L14-9C10-18-6-20-14-14Z', '#fbeadf') +
            stroke('M-10-2C-2-8 6-2 12 0M-8 8C0 4 4 10 10 8', 1.4, '#f0a8ac', 'opacity=".8"'),
          1,
          i * 14,
        ),
      )
      .join(''),
  'black-forest-ham': () => recolour(meat['cured-ham']!(), 'dark'),
  'smoked-breast': () => cut(breast, '#dd9050', fibres('#f6cf9a') + shine(-18, -8, 7), '#5e2404'),
  salami: () => fan(marbled('#b3303c', 26, '#e6d6cc')),
  chorizo: () => fan(marbled('#d04a1e', 22, '#a82c0a')),
  'sausage-slices': () => fan(marbled('#c2606a', 22, '#7a3018')),
  brawn: () => fan(marbled('#c98a86', 12, '#e9d3c2', '#f8efe8')),
  // The call reaches the helper above, not this entry, because a property name creates no
  // variable.
  sausage: () => sausage('#b3542a', '#4a1404'),
  'dark-sausage': () => sausage('#8a3a20', '#2e0a02'),
  'white-sausage': () =>
    sausage(
      '#ead9c6',
      '#8a7058',
      scatter([0, -4, 26, 4], 14, (x, y) => circle(x, y, 0.9, '#8f9a5a')),
    ),
  'black-pudding': () =>
    sausage(
      '#4a2420',
      '#0e0202',
      scatter([0, -2, 26, 4], 20, grain(1.4, 1.1, ['#a88a78'], '#1e0a08')),
    ),
  // Five sticks of 8 stack to about 41 units and three of 13 to about 40, so the thin and thick
  // bundles come out the same size.
  kabanos: () => sticks('#a8432a', '#3e0c02', 8, 5),
  frankfurters: () => sticks('#d9765a', '#6b1f10', 13, 3),
  'plant-sausages': () => sticks('#d08a4a', '#6b3410', 13, 3),
  // The darker top face reuses three corners of the block, so both paths must change together.
  pate: () =>
    solid(path('M-38-8L30-16L40-6V18L-28 27L-38 16Z', '#b98a6a'), {
      depth: 5,
      shade: '#4a2410',
      drop: 4,
    }) +
    path('M-38-8L30-16L40-6L-28 3Z', '#8f5a34') +
    scatter([6, 10, 28, 7], 26, grain(1.6, 1.2, ['#dcb898', '#8a5a3a'], '#7a4a2c')),
  // The grains are scattered inside the callback, so each of the seven nuggets gets 26 of its own,
  // placed and turned with it.
  nuggets: () =>
    scatter(
      [0, 6, 32, 18],
      7,
      (x, y, turn) =>
        at(
          x,
          y,
          solid(path('M-15 3C-18-9-6-14 4-12C16-11 19 0 14 8C8 15-12 14-15 3Z', '#e3a043'), {
            depth: 5,
            shade: '#7a3c04',
            drop: 3,
          }) + scatter([0, 0, 11, 7], 26, grain(1.3, 1, ['#f6cd80', '#c9822a'], '#a8641a')),
          1,
          turn / 5,
        ),
      6,
    ),
  'fish-fingers': () =>
    [-1, 0, 1]
      .map((i) =>
        at(
          i * 4,
          i * 15,
          solid(path('M-36-7C-34-10 34-10 36-7V7C34 10-34 10-36 7Z', '#e8a84a'), {
            depth: 4,
            shade: '#7a3c04',
            drop: 3,
          }) + scatter([0, 0, 32, 6], 70, grain(1.3, 1, ['#f8d288', '#cc862c'], '#a8641a')),
          1,
          -12,
        ),
      )
      .join(''),
  // The top ellipse has the same half width of 38 as the body, and the grains use a smaller area
  // so that they stay within it.
  patty: () =>
    solid(path('M-38-2C-38-16 38-16 38-2V8C38 24-38 24-38 8Z', '#7a4428'), {
      depth: 8,
      shade: '#220a02',
      drop: 4,
    }) +
    solid(ellipse(0, -3, 38, 12, '#8f5434'), { depth: 4 }) +
    scatter([0, -3, 32, 9], 50, grain(2, 1.3, ['#a86a44', '#6b3a20'], '#4a2410')),
};
