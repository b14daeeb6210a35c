/*
 * Builds SVG strings for loose and dry foods around the origin. What is concatenated later is
 * painted on top, so the bowl adds its front wall after the content, and that wall hides the lower
 * edge of the heap. The factories take colours and return a function, so both exported tables hold
 * drawings that run when called. Their arguments are built while the module loads, though: an
 * unknown icon name in the jelly's topping stops the import, while one in the fruit bowl throws at
 * draw time.
 */
import { path, stroke } from '../shapes';
import { icon } from './icon';
import { solid } from '../lighting';
import { anyOf, at, type Drawing, type Drawings, ellipse, grain, scatter } from './pieces';

/** A bowl seen from the front and a little from above, heaped with something. */
export const bowl = (content: string, fill = '#fbfbfd', inside = '#dfe6f0') =>
  solid(ellipse(0, -2, 46, 13, fill), { depth: 3, shade: '#5a6a8a' }) +
  ellipse(0, -1, 42, 10.5, inside) +
  content +
  solid(
    path('M-46-2C-44 24-26 38 0 38C26 38 44 24 46-2C34 8 18 10.5 0 10.5C-18 10.5-34 8-46-2Z', fill),
    { depth: 10, shade: '#4a5f86', drop: 3 },
  );

/**
 * The area stays inside the bowl's opening: 39 against a half-width of 42, and 9 against 10.5.
 * Widen it and pieces spill over the rim.
 */
const heap = (count: number, piece: Parameters<typeof scatter>[2], dome = 15) =>
  scatter([0, -2, 39, 9], count, piece, dome);

/**
 * Underlay in the food's dark colour, painted before the heap so that gaps between pieces look
 * like deeper food and not like the bowl's inside. It peaks at y -20, above the rim.
 */
const base = (fill: string) =>
  path('M-41-1C-34-14-18-20 0-20C18-20 34-14 41-1C30 9-30 9-41-1Z', fill);

/**
 * The under colour is used twice, for the underlay and for each grain, so the two blend. Small
 * grains need a higher count to cover the same area: 1.1 by 1 goes with 900, 5 by 4.5 with 110.
 */
const grains =
  (rx: number, ry: number, colours: readonly string[], under: string, count = 520) =>
  () =>
    bowl(base(under) + heap(count, grain(rx, ry, colours, under)));

/**
 * A flake is three ellipses: a shadow moved by 0.5 and 1, the coloured face, and a faint highlight
 * half as long. With size 3.6 the face is 3.6 by 2.232. The opacity is spliced in before the
 * closing of the tag, so it depends on ellipse returning one self-closing element; otherwise the
 * highlight would stay solid white.
 */
const flakes =
  (colours: readonly string[], shade: string, size = 3.6, count = 190) =>
  () =>
    bowl(
      base(shade) +
        heap(
          count,
          (x, y, turn, random) =>
            ellipse(x + 0.5, y + 1, size, size * 0.62, shade, turn) +
            ellipse(x, y, size, size * 0.62, anyOf(colours, random), turn) +
            ellipse(x - 0.6, y - 0.4, size * 0.5, size * 0.25, '#ffffff', turn).replace(
              '/>',
              ' opacity=".3"/>',
            ),
        ),
    );

/**
 * For foods with an unbroken surface, which peaks at y -13, lower than the -20 of a grain heap.
 * The topping is a finished string in bowl coordinates, made once and reused by each call.
 */
const smooth =
  (fill: string, shade: string, top = '') =>
  () =>
    bowl(
      solid(path('M-41-1C-34-10-18-13 0-13C18-13 34-10 41-1C30 9-30 9-41-1Z', fill), {
        depth: 5,
        shade,
      }) + top,
    );

/**
 * The cut end slants from x 13 at the top to 17 at the bottom, so the mouth ellipse sits near the
 * middle of that edge and is tilted by -18 to match. Size and turn are applied to the assembled
 * tube, which keeps the mouth on its end.
 */
const tube = (x: number, y: number, turn: number, fill: string, shade: string, size = 1) =>
  at(
    x,
    y,
    solid(path('M-15-5.5L13-5.5L17 5.5L-11 5.5Z', fill), { depth: 3, shade, drop: 1.5 }) +
      stroke('M-12-2.5H13M-10 1H15', 0.8, shade, 'opacity=".35"') +
      ellipse(14.6, 0, 2, 5.2, shade, -18),
    size,
    turn,
  );

/**
 * Six lobes stand 6 apart but are about 10 wide, so each covers part of the one before. Every lobe
 * gets its own relief, which draws the edges of the twist; one shared outline would look flat.
 */
const spiral = (x: number, y: number, turn: number, fill: string, shade: string) =>
  at(
    x,
    y,
    [-14, -8, -2, 4, 10, 16]
      .map((dx) =>
        solid(
          path(
            `M${dx - 5} 6C${dx - 6}-2 ${dx - 1}-8 ${dx + 4}-7C${dx + 5} 0 ${dx + 1} 7 ${dx - 5} 6Z`,
            fill,
          ),
          { depth: 2.4, shade },
        ),
      )
      .join(''),
    1,
    turn,
  );

/**
 * For food lying without a bowl, so the area is deeper and centred lower than the one heap uses.
 * The wrapper passes on only position and turn, not the random source.
 */
const pile = (piece: (x: number, y: number, turn: number) => string, count = 17) =>
  scatter([0, 6, 34, 20], count, (x, y, turn) => piece(x, y, turn), 10);

/**
 * The cakes are painted from the lowest, y 22, to the highest, y -8, so that each overlaps the one
 * beneath. The loose grains are centred on -8 too and so fall on the top cake. Its upper edge is
 * at -8 - 18 = -26, where a topping has to start.
 */
const cakes =
  (fill: string, shade: string, top = '') =>
  () =>
    [22, 12, 2, -8]
      .map((y) =>
        solid(
          path(
            `M-36 ${y}C-36 ${y - 14}-16 ${y - 18} 0 ${y - 18}C16 ${y - 18} 36 ${y - 14} 36 ${y}V${y + 5}C36 ${y + 18} 16 ${y + 22} 0 ${y + 22}C-16 ${y + 22}-36 ${y + 18}-36 ${y + 5}Z`,
            fill,
          ),
          { depth: 4, shade, drop: 1 },
        ),
      )
      .join('') +
    scatter([0, -8, 30, 14], 90, grain(3.4, 2.2, [fill, '#ffffff'], shade)) +
    top;

/** Shown in a bowl: dry or cooked, they look alike. */
export const bowls: Record<string, Drawing> = {
  oats: flakes(['#ecd9b0', '#e3ca98', '#f4e6c6'], '#a9854e'),
  'millet-flakes': flakes(['#f6dd8e', '#f0d078', '#fae8ac'], '#b38a2e', 3),
  'rye-flakes': flakes(['#cfae80', '#c09a68', '#dcc29a'], '#7a5a34'),
  bran: flakes(['#a87848', '#b98a5a', '#8f6236'], '#5b3a1e', 2.4, 320),
  // Works like flakes, with a straight shadow and no highlight. One colour is listed twice and so
  // holds two of the seven places in the draw.
  muesli: () =>
    bowl(
      base('#a9854e') +
        heap(
          170,
          (x, y, turn, random) =>
            ellipse(x, y + 1, 3.8, 2.6, '#a9854e', turn) +
            ellipse(
              x,
              y,
              3.8,
              2.6,
              anyOf(
                ['#ecd9b0', '#e3ca98', '#c79a5e', '#5e3423', '#c2203a', '#f4e6c6', '#e3ca98'],
                random,
              ),
              turn,
            ),
        ),
    ),
  cornflakes: flakes(['#f2a92e', '#eb9b1e', '#f7bd52'], '#a85f08', 6, 90),
  crumbs: grains(1.6, 1.3, ['#e3b06a', '#d69c50', '#f0c78a'], '#9c6a2a', 700),
  buckwheat: grains(2.6, 2.2, ['#a5673c', '#8f542e', '#b97c4e'], '#4e2a14'),
  'pale-grain': grains(2.6, 2.2, ['#e0cf9c', '#d3bf86', '#ebdfb6'], '#8f7a44'),
  millet: grains(1.8, 1.7, ['#f6cf4e', '#f0c238', '#fadc74'], '#b3820e', 720),
  bulgur: grains(2.3, 1.7, ['#dba85a', '#cf9846', '#e7bd7a'], '#8a5a1e', 560),
  couscous: grains(1.5, 1.5, ['#f3dc9a', '#ecd088', '#f9e8b8'], '#b0904a', 820),
  'pearl-barley': grains(3, 2.3, ['#f0e2c2', '#e6d4ac', '#f8efda'], '#9c8454', 430),
  semolina: grains(1.1, 1, ['#f7e7b0', '#f2dd98'], '#cdb268', 900),
  polenta: grains(1.2, 1.1, ['#f9cf45', '#f5c22c'], '#c48f0e', 900),
  quinoa: grains(1.9, 1.7, ['#f0e3c4', '#e6d4aa', '#c9a878'], '#8f744a', 700),
  amaranth: grains(1.2, 1.2, ['#ecd39c', '#e2c484'], '#a5834a', 900),
  rice: grains(3.2, 1.3, ['#fffefa', '#f7f3e8', '#ffffff'], '#b9b3a0', 480),
  'brown-rice': grains(3.2, 1.4, ['#d9b98a', '#cba873', '#e6cca4'], '#8a6636', 480),
  chickpeas: grains(5, 4.5, ['#ecc887', '#e3ba72', '#f3d8a4'], '#94692a', 110),
  'white-beans': grains(5.6, 3.6, ['#fbf5e6', '#f4ead2'], '#a5966e', 130),
  'red-lentils': grains(2.6, 2.2, ['#f28a45', '#eb7a30', '#f79f62'], '#a8420a', 480),
  'green-lentils': grains(2.7, 2.3, ['#8d8a4a', '#7c7a3c', '#a09c5e'], '#454420', 460),
  'split-peas': grains(3.6, 3.2, ['#eccb4e', '#e3bd38', '#f3d974'], '#97720c', 240),
  soybeans: grains(4.4, 3.8, ['#f0dfae', '#e8d397'], '#9c8446', 150),
  // At 0.7 a tube shrinks from about 32 to 22 units long, which lets 26 of them fit within the
  // bowl.
  pasta: () =>
    bowl(base('#c9963a') + heap(26, (x, y, turn) => tube(x, y, turn, '#f7d77e', '#a86f10', 0.7))),
  'brown-pasta': () =>
    bowl(base('#9a6c38') + heap(26, (x, y, turn) => tube(x, y, turn, '#d3a76c', '#7a4e22', 0.7))),
  // The turn goes to the ellipse and not to the group around it, so the shaded group itself is not
  // rotated. The green flecks come after the heap to lie on top of it.
  potatoes: () =>
    bowl(
      heap(11, (x, y, turn) =>
        at(x, y, solid(ellipse(0, 0, 11, 8, '#f6dd8c', turn), { depth: 4, shade: '#a87a1a' })),
      ) + scatter([0, -12, 26, 6], 26, (x, y) => ellipse(x, y, 1.5, 0.8, '#3f8a35')),
    ),
  // An icon is 100 units wide, so 0.34 makes it 34. The strawberry then reaches from x -39 to -5,
  // inside the opening. Later fruits overlap earlier ones.
  fruit: () =>
    bowl(
      at(-22, -14, icon('strawberry'), 0.34) +
        at(2, -20, icon('kiwi-fruit'), 0.34) +
        at(24, -14, icon('tangerine'), 0.32) +
        at(-8, -9, icon('blueberries'), 0.28) +
        at(13, -8, icon('grapes'), 0.3),
    ),
  // Each shred is a wide dark stroke with a narrower pale one a unit higher, which leaves a dark
  // lower edge that separates it from its neighbours. The few orange shreds come last so they are
  // not buried.
  sauerkraut: () =>
    bowl(
      base('#c3b46e') +
        heap(120, (x, y, turn) =>
          at(
            x,
            y,
            stroke('M-9 2C-4-4 4 4 9-2', 2.6, '#b3a45c') +
              stroke('M-9 1C-4-5 4 3 9-3', 2.2, '#f1e8b4'),
            1,
            turn,
          ),
        ) +
        scatter([0, -10, 30, 6], 12, (x, y, t) =>
          at(x, y, stroke('M-6 0C-2-3 2 3 6 0', 2, '#ee8a2e'), 1, t),
        ),
    ),
  custard: smooth(
    '#fbdd7c',
    '#b8860e',
    stroke('M-24-5C-10-10 8-2 24-6', 2, '#fff4c4', 'opacity=".8"'),
  ),
  cocoa: grains(0.9, 0.8, ['#6b3c22', '#7a4628', '#5e331c'], '#3a1a0c', 900),
  chocolate: smooth(
    '#6b3a20',
    '#2a1006',
    stroke('M-24-5C-10-10 8-2 24-6', 2, '#a8704a', 'opacity=".8"'),
  ),
  'strawberry-jelly': smooth('#e23a5a', '#78001e', at(0, -9, icon('strawberry'), 0.26)),
  lard: smooth(
    '#f7f1e4',
    '#9c8a66',
    scatter([0, -4, 32, 6], 22, grain(2.6, 2, ['#b07a3e'], '#7a4a1a')),
  ),
  salsa: smooth('#d8352a', '#6f0612'),
};

/**
 * Foods shown without a bowl. In the spaghetti bunch the 17 strands lie 1.9 apart, from -15.2 to
 * 15.2, and the band reaches from -18 to 18 so that it covers them all.
 */
export const grainFoods: Drawings = {
  penne: () => pile((x, y, turn) => tube(x, y, turn, '#f7d77e', '#a86f10')),
  'brown-penne': () => pile((x, y, turn) => tube(x, y, turn, '#d3a76c', '#7a4e22')),
  // A spiral is about 39 units long against 32 for a tube, hence 13 pieces and not the default 17.
  fusilli: () => pile((x, y, turn) => spiral(x, y, turn, '#f7d77e', '#a86f10'), 13),
  'red-fusilli': () => pile((x, y, turn) => spiral(x, y, turn, '#f2935a', '#9c3a0a'), 13),
  'spaghetti-bunch': () =>
    at(
      0,
      0,
      solid(
        Array.from({ length: 17 }, (_, i) =>
          stroke(
            `M${-44 + (i % 3)} ${(i - 8) * 1.9}L${44 - (i % 4)} ${(i - 8) * 1.9}`,
            1.7,
            i % 2 ? '#f9dc88' : '#efc662',
          ),
        ).join(''),
        { depth: 3, shade: '#9c6a10', drop: 3 },
      ) + solid(path('M-7-18H7V18H-7Z', '#d8443a'), { depth: 3 }),
      1,
      -28,
    ),
  // The nest at the front comes last and overlaps the two behind. Its rings shrink by 4 with
  // strokes 3.6 wide, so thin gaps show at the sides, and every second ring is shifted by 1.5 to
  // look hand-wound.
  nests: () =>
    (
      [
        [-20, -10],
        [20, -8],
        [0, 14],
      ] as const
    )
      .map(([x, y]) =>
        at(
          x,
          y,
          solid(
            [20, 16, 12, 8, 4]
              .map(
                (r, i) =>
                  `<ellipse cx="${(i % 2) * 1.5}" rx="${r}" ry="${r * 0.72}" fill="none" stroke="${i % 2 ? '#f9dc88' : '#eec25a'}" stroke-width="3.6"/>`,
              )
              .join(''),
            { depth: 3, shade: '#9c6a10', drop: 3 },
          ),
        ),
      )
      .join(''),
  'rice-noodles': () =>
    solid(
      Array.from(
        { length: 22 },
        (_, i) =>
          `<ellipse cx="${(i % 5) * 2 - 4}" cy="${(i % 4) * 3 - 4}" rx="${12 + i * 1.3}" ry="${8 + i * 0.9}" fill="none" stroke="${i % 2 ? '#ffffff' : '#ece9e0'}" stroke-width="2.4" transform="rotate(${i * 23})"/>`,
      ).join(''),
      { depth: 4, shade: '#7a7f92', drop: 3 },
    ),
  // The four grooves are 3.5 apart and end at y -5 and 5. At x 5.5 the oval is still about 6.9
  // high on either side, so no groove sticks out.
  gnocchi: () =>
    scatter(
      [0, 6, 34, 20],
      16,
      (x, y, turn) =>
        at(
          x,
          y,
          solid(ellipse(0, 0, 11, 8, '#f8e3ac'), { depth: 4, shade: '#a87a2a', drop: 2 }) +
            [-5, -1.5, 2, 5.5]
              .map((dx) => stroke(`M${dx}-5V5`, 1, '#b98f42', 'opacity=".45"'))
              .join(''),
          1,
          turn,
        ),
      10,
    ),
  'rice-cakes': cakes('#f7f0dd', '#a5946a'),
  'corn-cakes': cakes('#f6d257', '#a87a0e'),
  'chocolate-rice-cakes': cakes(
    '#f7f0dd',
    '#a5946a',
    solid(
      path(
        'M-35-9C-35-22-16-26 0-26C16-26 35-22 35-9C34 0 26 2 22 6C18 0 10 10 4 10C-2 4-10 14-16 9C-22 2-34 2-35-9Z',
        '#5b2f1a',
      ),
      { depth: 6, shade: '#1c0a04' },
    ),
  ),
};
