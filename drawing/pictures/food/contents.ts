/*
 * Builds SVG markup for ingredients, flavours and symbols, looked up by picture name. Some entries
 * are composed from shaded paths, balls and scattered pieces, while others hand back a ready icon,
 * sometimes one of a related thing. Pieces are joined as strings in painting order, so highlights,
 * lettering and leaves come after the body they lie on.
 */
import { circle, path, rect, stroke, text } from '../shapes';
import { icon } from './icon';
import { solid } from '../lighting';
import { at, ball, type Drawings, ellipse, leaf, scatter } from './pieces';

/** What labels show that is no food by itself. */
export const contents: Drawings = {
  // The same drop outline as water. White would vanish on a light ground, so the blue shade gives
  // it an edge, and the flat pale ellipse serves as the highlight.
  milk: () =>
    solid(
      path('M0-40C8-22 26-8 26 12C26 30 14 38 0 38C-14 38-26 30-26 12C-26-8-8-22 0-40Z', '#ffffff'),
      { depth: 8, shade: '#4a7fc2', drop: 3 },
    ) + ellipse(-9, 14, 5, 10, '#d6e6f7', 14),
  // The bowl ends at y 6 and the white swirl starts on that same line, dipping slightly below it,
  // so no gap shows between them. Move one and the other has to follow.
  yoghurt: () =>
    solid(path('M-40 6H40C38 30 22 38 0 38C-22 38-38 30-40 6Z', '#f6f8fc'), {
      depth: 6,
      shade: '#4a6a9a',
      drop: 3,
    }) +
    solid(
      path(
        'M-38 6C-40-8-22-8-16-8C-14-18-8-26 4-32C2-24 10-20 14-12C20-10 40-8 38 6C20 14-20 14-38 6Z',
        '#ffffff',
      ),
      { depth: 6, shade: '#7a93b8' },
    ) +
    leaf(18, -8, 20, 50, '#4f9a35'),
  cream: () =>
    solid(
      path(
        'M-36 26C-44 12-34 2-26 2C-30-10-18-18-12-16C-12-28-2-34 6-40C6-30 14-26 14-16C24-18 32-8 26 2C36 2 44 14 36 26C24 36-24 36-36 26Z',
        '#fffdf6',
      ),
      { depth: 8, shade: '#b89a6a', drop: 3 },
    ),
  cottage: () =>
    scatter([0, 6, 34, 22], 34, (x, y) => ball(x, y, 7, '#ffffff', '#6a86b0'), 14) +
    leaf(20, -4, 22, 40, '#5fae3d'),
  'cream-cheese': () =>
    solid(
      path(
        'M-42 12C-30-6-8 4 4-10C16-22 34-20 42-8C34 14 22 26-2 28C-22 30-38 26-42 12Z',
        '#fffdf6',
      ),
      { depth: 7, shade: '#8a9ab8', drop: 3 },
    ) + stroke('M-28 10C-14 4 0 10 14-2C22-8 30-10 34-8', 3, '#d3dcea'),
  // The four grooves fan out with the form: x = 20 starts at 14, bends through 20 and 23 and ends
  // at 24, while x = -20 mirrors it.
  ricotta: () =>
    solid(path('M-36 26C-34-6-20-22 0-22C20-22 34-6 36 26C20 34-20 34-36 26Z', '#fffefa'), {
      depth: 9,
      shade: '#8a9ab8',
      drop: 3,
    }) +
    [-20, -7, 7, 20]
      .map((x) => stroke(`M${x * 0.7}-16C${x} 0 ${x * 1.15} 14 ${x * 1.2} 26`, 2, '#dbe3ee'))
      .join(''),
  // Five petals, 72 degrees apart, each with its point at the origin of its own drawing. The
  // yellow ball goes on afterwards to cover the place where they meet, and the two pods last.
  vanilla: () =>
    [0, 72, 144, 216, 288]
      .map((t) =>
        at(
          0,
          -4,
          solid(path('M0 0C-14-12-12-34 0-40C12-34 14-12 0 0Z', '#fff6cf'), {
            depth: 5,
            shade: '#b88a1a',
          }),
          1,
          t,
        ),
      )
      .join('') +
    ball(0, -4, 8, '#f6b92c') +
    stroke('M14 40C10 24 18 16 26 8M20 42C18 28 26 20 34 14', 4, '#4a2a1a'),
  goat: () => icon('goat'),
  // The same bolt outline as energy; just the colours tell the two apart, so a change of form
  // belongs in both.
  sport: () =>
    solid(path('M10-44L-26 6H-4L-12 44L28-10H4Z', '#ffffff'), {
      depth: 5,
      shade: '#1a6ad6',
      drop: 3,
    }),
  energy: () =>
    solid(path('M10-44L-26 6H-4L-12 44L28-10H4Z', '#fbe03a'), {
      depth: 5,
      shade: '#a84a00',
      drop: 3,
    }),
  // The lettering stays outside solid and so remains flat and legible on the shaded disc.
  cola: () =>
    solid(circle(0, 0, 36, '#fffdf6'), { depth: 5 }) +
    text('COLA', 0, 10, 28, { color: '#b81424' }),
  water: () =>
    solid(
      path('M0-40C8-22 26-8 26 12C26 30 14 38 0 38C-14 38-26 30-26 12C-26-8-8-22 0-40Z', '#6fc4f2'),
      { depth: 8, shade: '#0a4a9a', gloss: 0.9 },
    ),
  // Shares its icon with fire, so the two look the same on a label.
  smoke: () => icon('fire'),
  fire: () => icon('fire'),
  sunflower: () => icon('sunflower'),
  // Nine flowers stand on an ellipse around (0, -10), 0.7 radians apart. The last is at 5.6, and a
  // tenth at 6.3 would nearly cover the first, since a full circle is 6.28. Each is turned 20
  // degrees further than the one before, so they don't look stamped. The stem is painted after
  // them.
  rapeseed: () =>
    Array.from({ length: 9 }, (_, i) =>
      at(
        Math.cos(i * 0.7) * 22,
        -10 + Math.sin(i * 0.7) * 18,
        [0, 90, 180, 270]
          .map((t) =>
            at(
              0,
              0,
              solid(ellipse(0, -6, 4.4, 7, '#fbd82c'), { depth: 2, shade: '#a87a00' }),
              1,
              t + i * 20,
            ),
          )
          .join('') + circle(0, 0, 2, '#8aa52c'),
      ),
    ).join('') +
    stroke('M0 12V44', 5, '#5fae3d') +
    leaf(0, 40, 26, 50),
  // Borrows the rice sheaf icon.
  wheat: () => icon('sheaf-of-rice'),
  caramel: () =>
    solid(rect(-30, -20, 60, 40, 8, '#d98f3c'), { depth: 8, shade: '#6b2e04', drop: 3 }) +
    stroke('M-18-9H10', 5, '#ffffff', 'opacity=".5"'),
  'mixed-nuts': () =>
    at(-18, -8, icon('peanuts'), 0.6) +
    at(18, -10, icon('chestnut'), 0.5) +
    at(
      4,
      20,
      solid(path('M-26 0C-18-16 6-18 26 0C6 18-18 16-26 0Z', '#b8763c'), {
        depth: 6,
        shade: '#421a04',
        drop: 3,
      }),
    ),
  // The sticks step down by 4 units from left to right, at y -4, 0 and 4, and share one tilt of
  // 20. The dark line down each is its rolled seam.
  cinnamon: () =>
    [-14, 0, 14]
      .map((x, i) =>
        at(
          x,
          i * 4 - 4,
          solid(rect(-6, -38, 12, 76, 5, '#a8622c'), { depth: 4, shade: '#3a1202', drop: 2 }) +
            stroke('M1-36V36', 2, '#5e2e10'),
          1,
          20,
        ),
      )
      .join(''),
  'cocoa-balls': () => scatter([0, 4, 32, 24], 11, (x, y) => ball(x, y, 11, '#7a4426', '#200804')),
  mustard: () => scatter([0, 4, 34, 24], 30, (x, y) => ball(x, y, 6, '#e3ae2c', '#7a4a04')),
  // Both leaves start at the root's crown, y -36, and lean 30 to either side. They come after the
  // root so that their bases cover its top edge.
  horseradish: () =>
    solid(path('M-12-40C0-44 10-42 14-36C16-10 10 20-4 44C-14 20-18-10-12-40Z', '#efe0bd'), {
      depth: 7,
      shade: '#7a5a2a',
      drop: 3,
    }) +
    leaf(0, -36, 22, -30) +
    leaf(4, -36, 22, 30),
  olives: () => icon('olive'),
  'black-olives': () =>
    at(-18, -8, icon('olive', 'black'), 0.6) +
    at(18, -4, icon('olive', 'black'), 0.56, 20) +
    at(-2, 18, icon('olive', 'black'), 0.6, -20),
  'sugar-cubes': () =>
    [
      [-16, 8],
      [16, 10],
      [0, -14],
    ]
      .map(([x, y]) =>
        at(
          x!,
          y!,
          solid(path('M-16-6L0-14L16-6V12L0 20L-16 12Z', '#ffffff'), {
            depth: 4,
            shade: '#5a86b8',
            drop: 2,
          }) + path('M-16-6L0 2L16-6M0 2V20', 'none', 'stroke="#c9d9ea" stroke-width="1.4"'),
        ),
      )
      .join(''),
  // The full outline is laid first, then the left and top faces over it; what remains uncovered is
  // the right face. The three share corners such as (-6, 4) and (-36, -10), so they have to be
  // moved together. The red label lies within the top face.
  yeast: () =>
    solid(path('M-36-10L8-24L38-10V12L-6 28L-36 14Z', '#ddcba8'), {
      depth: 5,
      shade: '#7a6440',
      drop: 4,
    }) +
    path('M-36-10L-6 4V28L-36 14Z', '#cdb98f') +
    solid(path('M-36-10L8-24L38-10L-6 4Z', '#e9dabb'), { depth: 3 }) +
    solid(path('M-22-6L-4-12L24 1L6 8Z', '#d8443a'), { depth: 2 }),
  'black-beans': () =>
    scatter([0, 4, 32, 22], 15, (x, y, t) =>
      at(
        x,
        y,
        solid(path('M-12 0C-12-10 10-10 12-1C13 8 3 5 0 8C-4 11-12 8-12 0Z', '#2e2a34'), {
          depth: 4,
          shade: '#050408',
          drop: 1.6,
        }),
        0.9,
        t,
      ),
    ),
  'red-beans': () => icon('beans'),
  capers: () => scatter([0, 4, 32, 22], 16, (x, y) => ball(x, y, 8, '#6f8a3c', '#26380a')),
  // Three slightly different browns keep the overlapping balls apart; the last is the one in
  // front.
  balls: () =>
    at(-18, 4, ball(0, 0, 18, '#9c5a34', '#3a1404')) +
    at(16, -6, ball(0, 0, 18, '#a8643c', '#3a1404')) +
    at(8, 22, ball(0, 0, 16, '#8f5030', '#3a1404')),
  'cabbage-roll': () =>
    solid(ellipse(0, 0, 38, 22, '#b8c973', -10), { depth: 8, shade: '#4a5e12', drop: 3 }) +
    stroke('M-26-6C-10-14 10-12 28-8M-28 6C-10-2 12 2 28 4', 2.4, '#eef3c8', 'opacity=".8"'),
};
