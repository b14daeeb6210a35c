/*
 * Draws containers as SVG strings, with a picture of the food on the label. Each entry of the
 * table takes finished markup and a colour, paints the body, bands, label and cap from back to
 * front, and shrinks the content onto the label with at. As strings are joined in paint order,
 * moving a term can hide the label or uncover a neck. The helpers cover what several packs share:
 * printed clips a coloured band to the body, lid draws a round top, jar serves two entries.
 */
import { circle, clip, group, path, rect, stroke } from '../shapes';
import { solid } from '../lighting';
import { at, ellipse } from './pieces';

/**
 * What food is sold in. `content` is drawn in a square from -50 to 50 and goes on the label; the
 * colour is that of the brand, the variety or what shines through.
 */
export type Pack = (content: string, colour: string) => string;

/**
 * Bluish shade for white and metal parts; printed uses it unless told otherwise. Cream labels
 * mostly pass a warmer one.
 */
const COLD = '#4a5f86';

/**
 * The shape is markup for the clip, not path data, which is why printed wraps its outline in a
 * path tag. Bands can therefore run well past the pack, as the one for cup does down to y 60, and
 * still end at its edge.
 */
const wave = (d: string, colour: string, shape: string) => clip(shape, path(d, colour));

/** A shape of its own and a band of colour that keeps to it. */
const printed = (outline: string, body: string, band: string, colour: string, shade = COLD) =>
  solid(path(outline, body) + wave(band, colour, `<path d="${outline}"/>`), {
    depth: 8,
    shade,
    drop: 4,
  });

/**
 * The horizontal radius has to match the half width of what it closes: 30 for the jar's cap, 31
 * for the rim of the can, 19 for the top of the soda. A larger ry makes the top look more tilted
 * towards the viewer.
 */
const lid = (y: number, rx: number, fill: string, ry = 6) =>
  solid(ellipse(0, y, rx, ry, fill), { depth: 3, shade: COLD });

/**
 * The corners lie at y -42 and 43, the same heights at which bag lays its two pale seals, so move
 * them together.
 */
const bagOutline =
  'M-32-42C-20-45 20-45 32-42C29-30 35-14 34 4C34 22 30 34 33 43C20 46-20 46-33 43C-30 34-34 22-34 4C-35-14-29-30-32-42Z';

/**
 * Glass, gleam, label, content, cap, then the top of the cap. The cap must follow the glass: its
 * lower edge sags to about -23.5 in the middle and so covers the open neck line at -26.
 */
const jar = (inside: string, cap: string, label: string, content: string) =>
  solid(path('M-26-26C-34-22-34-14-34-6V30C-34 42 34 42 34 30V-6C34-14 34-22 26-26Z', inside), {
    depth: 9,
    shade: '#3a1a10',
    gloss: 0.8,
    drop: 4,
  }) +
  stroke('M-27-10V26', 4, '#ffffff', 'opacity=".5"') +
  solid(path('M-34-10C-12-4 12-4 34-10V27C12 34-12 34-34 27Z', label), {
    depth: 4,
    shade: '#8a7a5a',
  }) +
  at(0, 11, content, 0.36) +
  solid(path('M-30-40C-30-46 30-46 30-40V-28C30-22-30-22-30-28Z', cap), {
    depth: 5,
    shade: '#3a1a10',
  }) +
  lid(-41, 30, cap, 5);

/**
 * One y places both the content and the coloured band. With y 6 the band starts at 20 on the left
 * and ends at 18 on the right, so moving the label carries the wave along with it.
 */
const bottle = (
  outline: string,
  cap: string,
  body: string,
  colour: string,
  content: string,
  y: number,
  size = 0.4,
) =>
  printed(outline, body, `M-40 ${y + 14}C-20 ${y + 6} 10 ${y + 24} 40 ${y + 12}V60H-40Z`, colour) +
  solid(path(cap, colour), { depth: 4, shade: COLD }) +
  at(0, y, content, size);

/**
 * Content is 100 units wide, so the size given to at reads as a percentage: 0.46 makes a picture
 * 46 units across. The key type is a plain string, so an unknown name compiles and yields
 * undefined.
 */
export const packs: Record<string, Pack> = {
  // The white rim and the coloured foil come after the content. The content reaches up to y -25
  // and the rim down to -23, so the rim hides that small overlap. The foil is smaller and one unit
  // higher, leaving a white edge round it.
  cup: (content, colour) =>
    printed(
      'M-33-30H33L26 38C24 43-24 43-26 38Z',
      '#ffffff',
      'M-40 18C-16 8 10 30 40 14V60H-40Z',
      colour,
    ) +
    at(0, -2, content, 0.46) +
    solid(ellipse(0, -31, 37, 8, '#ffffff'), { depth: 2.6, shade: COLD }) +
    solid(ellipse(0, -32, 33, 6, colour), { depth: 2.4, shade: COLD, gloss: 0.8 }),
  'cup-noodles': (content, colour) =>
    printed(
      'M-34-32H34L24 40C22 44-22 44-24 40Z',
      '#fffdf6',
      'M-40 12C-16 2 10 24 40 8V60H-40Z',
      colour,
    ) +
    at(0, -6, content, 0.46) +
    solid(ellipse(0, -33, 37, 8, '#fffaf0'), { depth: 2.6 }) +
    solid(ellipse(0, -34, 32, 5.6, colour), { depth: 2 }),
  // The content appears twice, on the lid and on the front. The lid needs a transform of its own
  // because at takes a single size, while here the picture is squashed to 38 by 26 to lie flat on
  // the ellipse.
  tub: (content, colour) =>
    printed(
      'M-44-14H44L37 26C35 32-35 32-37 26Z',
      '#ffffff',
      'M-50 14C-20 6 14 24 50 10V60H-50Z',
      colour,
    ) +
    solid(ellipse(0, -15, 47, 13, '#ffffff'), { depth: 3, shade: COLD }) +
    solid(ellipse(0, -17, 43, 11, colour), { depth: 3, shade: COLD }) +
    `<g transform="translate(0 -18) scale(.38 .26)">${content}</g>` +
    at(0, 11, content, 0.26),
  // The front face runs from x -26 to 14 and the side from 14 to 28. The wave is clipped to the
  // front alone, and the side gets a separate, fainter band. The content sits at x -6, the middle
  // of the front, and its 38 units just fit the 40 available.
  carton: (content, colour) =>
    solid(
      path('M-26-24L-26 42H14L28 34V-28L16-24Z', '#ffffff') +
        path('M14-24L28-30V34L14 42Z', '#dbe3ee'),
      { depth: 5, shade: COLD, drop: 4 },
    ) +
    clip('<path d="M-26-24H14V42H-26Z"/>', path('M-30 20C-14 12 0 28 18 18V50H-30Z', colour)) +
    path('M14 20L28 13V34L14 42Z', colour, 'opacity=".8"') +
    solid(path('M-26-24L-18-42H10L14-24Z', colour) + path('M14-24L10-42L22-44L28-30Z', colour), {
      depth: 4,
      shade: COLD,
    }) +
    solid(path('M-18-47H11L10-41H-18Z', '#ffffff'), { depth: 1.6, shade: COLD }) +
    at(-6, -2, content, 0.38),
  // Calls the helper of the same name, not itself, as a property name creates no variable. Here
  // the body is white and the colour goes to the cap and the wave.
  bottle: (content, colour) =>
    bottle(
      'M-9-30C-9-20-22-18-22-4V34C-22 44 22 44 22 34V-4C22-18 9-20 9-30Z',
      'M-11-46H11V-30H-11Z',
      '#ffffff',
      colour,
      content,
      6,
      0.38,
    ),
  // Same body and cap paths as the bottle entry, with the colours swapped: the colour fills the
  // body and the cap is white.
  juice: (content, colour) =>
    solid(path('M-9-30C-9-20-22-18-22-4V34C-22 44 22 44 22 34V-4C22-18 9-20 9-30Z', colour), {
      depth: 8,
      shade: '#5a1a08',
      gloss: 0.8,
      drop: 4,
    }) +
    solid(path('M-11-46H11V-30H-11Z', '#ffffff'), { depth: 4, shade: COLD }) +
    solid(path('M-22-2C-8 2 8 2 22-2V26C8 30-8 30-22 26Z', '#fffdf8'), {
      depth: 3,
      shade: '#8a7a5a',
    }) +
    at(0, 13, content, 0.3),
  // The body keeps its fixed blue; colour goes only to the cap and the label. The gleam is painted
  // last, below the label.
  water: (content, colour) =>
    solid(
      path(
        'M-9-32C-9-24-20-18-20-6C-20 2-17 4-17 8C-17 12-20 14-20 20V36C-20 44 20 44 20 36V20C20 14 17 12 17 8C17 4 20 2 20-6C20-18 9-24 9-32Z',
        '#c9e6f6',
      ),
      { depth: 7, shade: '#2a6a9a', gloss: 0.95, drop: 4 },
    ) +
    solid(path('M-10-44H10V-32H-10Z', colour), { depth: 3, shade: COLD }) +
    solid(path('M-20-8C-8-4 8-4 20-8V12C8 16-8 16-20 12Z', colour), { depth: 3, shade: COLD }) +
    at(0, 4, content, 0.24) +
    stroke('M-13 20V34', 3, '#ffffff', 'opacity=".9"'),
  // Here the colour is what the jar holds and the cap is fixed; white-jar passes it as the cap
  // instead. Both reach the helper above, not these entries.
  jar: (content, colour) => jar(colour, '#f3c14a', '#fffdf6', content),
  'white-jar': (content, colour) => jar('#fbf8ee', colour, '#ffffff', content),
  // The two rims come from one template. For y -34 the upper edge starts at -37 at the sides and
  // sags to about -30 in the middle, with the band 4 units tall. The lid follows with the same
  // half width of 31. The ring is written out as a tag because it has an outline and no fill.
  can: (content, colour) =>
    solid(path('M-30-34V34C-30 43 30 43 30 34V-34Z', colour), {
      depth: 8,
      shade: '#2a1a1a',
      drop: 4,
    }) +
    solid(ellipse(0, 1, 23, 25, '#fffdf6'), { depth: 3, shade: '#8a7a5a' }) +
    at(0, 1, content, 0.4) +
    [-34, 35]
      .map((y) =>
        solid(
          path(
            `M-31 ${y - 3}C-31 ${y + 6} 31 ${y + 6} 31 ${y - 3}V${y + 1}C31 ${y + 10}-31 ${y + 10}-31 ${y + 1}Z`,
            '#d3dae4',
          ),
          { depth: 2, shade: COLD },
        ),
      )
      .join('') +
    lid(-36, 31, '#e3e8ef', 7.6) +
    ellipse(0, -36, 26, 5.6, '#c3ccd8') +
    `<ellipse cx="4" cy="-36" rx="7" ry="2.4" fill="none" stroke="#f6f8fb" stroke-width="1.8"/>`,
  // Two equal rectangles 8 units apart make the wall and the top. The coloured panel is inset by 5
  // at the sides and 4.5 above and below. The content is moved left to x -4, so it ends at 17 and
  // leaves room for the ring, which begins near 23.
  tin: (content, colour) =>
    solid(rect(-46, -16, 92, 50, 18, '#c3ccd8'), { depth: 5, shade: COLD, drop: 4 }) +
    solid(rect(-46, -24, 92, 50, 18, '#e3e8ef'), { depth: 4, shade: COLD }) +
    solid(rect(-41, -19.5, 82, 41, 14, colour), { depth: 4, shade: '#1a1a2a' }) +
    at(-4, 1, content, 0.42) +
    `<ellipse cx="31" cy="1" rx="6.5" ry="8" fill="none" stroke="#f3f6fa" stroke-width="3"/>`,
  // Also drawn for drinks-can, so a change here shows in both. The lid radius of 19 matches the
  // top corners of the body.
  soda: (content, colour) =>
    solid(path('M-19-38L-23-28V32L-18 41C-12 44 12 44 18 41L23 32V-28L19-38Z', colour), {
      depth: 7,
      shade: '#14060a',
      gloss: 0.8,
      drop: 4,
    }) +
    path('M-23 10C-8 0 8 18 23 4V12C8 26-8 8-23 18Z', '#ffffff', 'opacity=".85"') +
    at(0, -9, content, 0.36) +
    lid(-38, 19, '#e3e8ef', 4.6) +
    ellipse(0, -38, 15, 3, '#b9c3d0') +
    stroke('M-16-22V26', 3, '#ffffff', 'opacity=".45"'),
  // Each seal is a see-through strip around its y: for -42 its ends run from -44.5 to -39.5,
  // across the corner of the outline.
  bag: (content, colour) =>
    solid(path(bagOutline, colour), { depth: 9, shade: '#1e1414', drop: 4 }) +
    [-42, 43]
      .map((y) =>
        path(
          `M-32 ${y - 2.5}C-16 ${y - 5} 16 ${y - 5} 32 ${y - 2.5}V${y + 2.5}C16 ${y}-16 ${y}-32 ${y + 2.5}Z`,
          '#ffffff',
          'opacity=".35"',
        ),
      )
      .join('') +
    solid(ellipse(0, 3, 29, 28, '#ffffff'), { depth: 3, shade: '#8a7a6a' }) +
    at(0, 3, content, 0.53) +
    stroke('M-26-30C-28-16-28-4-27 4', 3, '#ffffff', 'opacity=".35"'),
  // The label widens from 31 to 31.6 because the sack does too, from 30 at the top to 32 at the
  // bottom; a straight band would not follow the sides.
  flour: (content, colour) =>
    solid(
      path('M-30-30L30-30L32 38C32 43-32 43-32 38Z', '#fbf6ea') +
        path('M-30-30L-22-42H22L30-30Z', '#efe6d2'),
      { depth: 7, shade: '#8a744a', drop: 4 },
    ) +
    solid(path('M-31-8H31L31.6 26H-31.6Z', colour), { depth: 3 }) +
    at(0, 9, content, 0.34) +
    stroke('M-22-42H22', 3, colour),
  // The side face is painted in the colour and then again in faint black, so it darkens with
  // whatever colour is given. The skew of -6 lies between the slopes of the front face, whose top
  // edge rises about 7 degrees and whose bottom edge about 5, so the label seems to lie on it.
  box: (content, colour) =>
    solid(
      path('M-32-34L16-40V38L-32 42Z', colour) +
        path('M16-40L32-32V32L16 38Z', colour) +
        path('M16-40L32-32V32L16 38Z', '#000000', 'opacity=".16"') +
        path('M-32-34L-14-40L32-32L16-40Z', colour),
      { depth: 5, shade: '#1e1414', drop: 4 },
    ) +
    `<g transform="skewY(-6)">${solid(ellipse(-8, 3, 22, 27, '#fffdf6'), { depth: 3, shade: '#8a7a5a' })}${at(-8, 3, content, 0.43)}</g>`,
  // The spout reaches down to y -27 and the body's top edge rises to about -29, so the two overlap
  // without a gap.
  pouch: (content, colour) =>
    solid(
      path(
        'M-24-26C-26 0-30 24-28 38C-16 44 16 44 28 38C30 24 26 0 24-26C12-30-12-30-24-26Z',
        colour,
      ),
      { depth: 9, shade: '#1e1414', drop: 4 },
    ) +
    solid(path('M-7-42H7V-27H-7Z', '#ffffff'), { depth: 3, shade: COLD }) +
    solid(circle(0, 7, 20, '#ffffff'), { depth: 3, shade: '#8a7a6a' }) +
    at(0, 7, content, 0.34),
  squeeze: (content, colour) =>
    solid(path('M-16-18C-24-12-25-4-25 4V34C-25 43 25 43 25 34V4C25-4 24-12 16-18Z', colour), {
      depth: 8,
      shade: '#2a0a04',
      drop: 4,
    }) +
    solid(path('M-17-19L-12-30H12L17-19Z', '#ffffff'), { depth: 3, shade: COLD }) +
    solid(path('M-4-46H4L6-30H-6Z', '#ffffff'), { depth: 2.4, shade: COLD }) +
    solid(ellipse(0, 12, 18, 18, '#fffdf6'), { depth: 3, shade: '#8a7a5a' }) +
    at(0, 12, content, 0.3),
  // The oil keeps its own gold and the colour reaches only the cap; sauce does the same with a
  // dark brown.
  oil: (content, colour) =>
    solid(path('M-7-34C-7-20-17-18-17-6V36C-17 44 17 44 17 36V-6C17-18 7-20 7-34Z', '#f3c23a'), {
      depth: 7,
      shade: '#8a5a04',
      gloss: 0.9,
      drop: 4,
    }) +
    solid(path('M-8-47H8V-33H-8Z', colour), { depth: 3, shade: COLD }) +
    solid(path('M-17 0C-6 3 6 3 17 0V26C6 29-6 29-17 26Z', '#fffdf6'), {
      depth: 2.6,
      shade: '#8a7a5a',
    }) +
    at(0, 14, content, 0.27) +
    stroke('M-11-6V-2', 3, '#ffffff', 'opacity=".8"'),
  sauce: (content, colour) =>
    solid(path('M-7-30C-7-18-19-14-19-4V36C-19 44 19 44 19 36V-4C19-14 7-18 7-30Z', '#3a1c14'), {
      depth: 7,
      shade: '#0a0202',
      gloss: 0.7,
      drop: 4,
    }) +
    solid(path('M-9-45H9V-30H-9Z', colour), { depth: 3 }) +
    solid(path('M-19 0C-7 3 7 3 19 0V27C7 30-7 30-19 27Z', '#fffdf6'), {
      depth: 2.6,
      shade: '#8a7a5a',
    }) +
    at(0, 14, content, 0.28),
  // The colour is used on the label band alone. The cap comes after the body because its lower
  // edge, sagging to about -17.5, has to cover the shoulder at -20.
  protein: (content, colour) =>
    solid(path('M-32-20C-34-14-34-8-34 0V34C-34 43 34 43 34 34V0C34-8 34-14 32-20Z', '#2c3244'), {
      depth: 8,
      shade: '#04060f',
      drop: 4,
    }) +
    solid(path('M-34-2C-12 4 12 4 34-2V28C12 35-12 35-34 28Z', colour), {
      depth: 4,
      shade: '#14060a',
    }) +
    solid(path('M-33-40C-33-46 33-46 33-40V-22C33-16-33-16-33-22Z', '#1c2130'), {
      depth: 5,
      shade: '#000000',
    }) +
    lid(-41, 33, '#2c3244', 5) +
    solid(circle(0, 15, 14, '#ffffff'), { depth: 2 }) +
    at(0, 15, content, 0.23),
  // Drawn level and then tilted as a whole by -16, so the label turns with the wrapper. The
  // toothed ends step 3 units in for every 4 down, and the label's half width of 27 stays clear of
  // the seams at 40.
  bar: (content, colour) =>
    at(
      0,
      0,
      solid(
        path(
          'M-48-15L-45-11L-48-7L-45-3L-48 1L-45 5L-48 9L-45 13L-48 17H48L45 13L48 9L45 5L48 1L45-3L48-7L45-11L48-15Z',
          colour,
        ),
        { depth: 6, shade: '#1e0a0a', drop: 4 },
      ) +
        stroke('M-40-13V15M40-13V15', 1.4, '#ffffff', 'opacity=".4"') +
        solid(ellipse(0, 1, 27, 12, '#fffdf6'), { depth: 2.4 }) +
        at(0, 1, content, 0.27),
      1,
      -16,
    ),
  // The sleeve is 26 wide to each side against 46 for the tray, so the dark tray shows at both
  // ends. It is painted after the rim, which it wraps over.
  tray: (content, colour) =>
    solid(path('M-46-18H46L40 26C38 31-38 31-40 26Z', '#39404f'), {
      depth: 5,
      shade: '#04060f',
      drop: 4,
    }) +
    solid(rect(-47, -24, 94, 13, 5, '#4a5266'), { depth: 3, shade: '#04060f' }) +
    solid(path('M-26-26H26L23 22H-23Z', colour), { depth: 4, shade: '#1e1414' }) +
    solid(circle(0, -1, 18, '#ffffff'), { depth: 2.4 }) +
    at(0, -1, content, 0.34),
  'pizza-box': (content, colour) =>
    solid(path('M-44-18L-4-34L46-20V10L4 34L-44 12Z', colour), {
      depth: 5,
      shade: '#2a0a04',
      drop: 4,
    }) +
    path('M-44-18L4 2V34L-44 12Z', '#000000', 'opacity=".14"') +
    path('M46-20L4 2V34L46 10Z', '#000000', 'opacity=".26"') +
    `<g transform="translate(1 -17) scale(.62 .36)">${content}</g>`,
  sugar: (content, colour) =>
    solid(path('M-30-26L-24-40H24L30-26V38C30 43-30 43-30 38Z', '#ffffff'), {
      depth: 7,
      shade: COLD,
      drop: 4,
    }) +
    solid(path('M-30-6H30V24H-30Z', colour), { depth: 3 }) +
    at(0, 9, content, 0.32),
  'drinks-can': (content, colour) => packs.soda!(content, colour),
  // Takes no colour, which the Pack type allows. The same outline is painted under the content as
  // a backing and over it as a faint white film, so both copies must change together.
  wrapped: (content) =>
    group(
      'translate(0 2)',
      solid(path('M-42 30L20-34C28-38 42-26 44-14V30Z', '#dcebf5'), {
        depth: 4,
        shade: COLD,
        drop: 4,
      }) +
        at(2, 6, content, 0.74) +
        path('M-42 30L20-34C28-38 42-26 44-14V30Z', '#ffffff', 'opacity=".22"') +
        stroke('M-20 16L16-22', 4, '#ffffff', 'opacity=".6"'),
    ),
  'clear-box': (content, colour) =>
    solid(path('M-46-6H46L36 28C34 33-34 33-36 28Z', '#2f3646'), {
      depth: 5,
      shade: '#04060f',
      drop: 4,
    }) +
    at(0, -10, content, 0.9) +
    path('M-44-8C-38-32 38-32 44-8Z', '#e9f4fb', 'opacity=".4"') +
    stroke('M-34-14C-26-26-12-29 0-29', 3, '#ffffff', 'opacity=".8"') +
    solid(path('M-47-9H47V-3H-47Z', '#e3eef6'), { depth: 2, shade: COLD }) +
    solid(rect(-16, 4, 32, 16, 4, colour), { depth: 2.4 }),
  // The cubes sit at -12 -4 and 12 8, closer than their 38 by 30 size, so the second covers part
  // of the first. At size 0.2 the content is 20 units, exactly the height of the label.
  cubes: (content, colour) =>
    [0, 1]
      .map((i) =>
        at(
          -12 + i * 24,
          -4 + i * 12,
          solid(rect(-19, -15, 38, 30, 3, colour), { depth: 4, drop: 3 }) +
            solid(rect(-13, -10, 26, 20, 3, '#fffdf6'), { depth: 2 }) +
            at(0, 0, content, 0.2),
          1,
          -6,
        ),
      )
      .join(''),
};
