/*
 * Makes the layers of a landscape as SVG strings, each `SPAN` wide and with the pace at which it
 * should pass. Sizes, places and colours of clouds, trees, grass and windows come from seeded
 * random numbers, taken in a fixed order, so adding or moving a call to `random` rearranges what
 * follows it. Clouds, trees and ridges are made to meet at both ends of the strip. Gradients and
 * grain filters take their ids from one shared counter, since several layers may end up in the
 * same SVG.
 */
import { blurred } from '../lighting';
import { at, ellipse, randomFrom } from '../food/pieces';
import { circle, path, rect, stroke } from '../shapes';

/** Landscapes repeat after this width, so that a film can pass through them without end. */
export const SPAN = 1440;
/**
 * The side of the square that one sees at a time. It is half of `SPAN`, so at most one seam is in
 * view and two pieces are enough to fill the picture.
 */
export const VIEW = 720;

export type Hour = 'dawn' | 'day' | 'evening';

/** What lies far away comes first and passes slowly. */
export interface Layer {
  svg: string;
  /** Share of the walker's pace. */
  pace: number;
}

/**
 * From the top of the sky down to the horizon.
 */
const skies = {
  dawn: ['#6f9fd8', '#f3bfa6', '#ffe6c2'],
  day: ['#3f8fdc', '#a9d6f5', '#e6f4fa'],
  evening: ['#3b4a8c', '#e58a70', '#ffcf8f'],
} as const;

/**
 * Shared by `gradient` and `ground`. Were an id used twice in one SVG, a shape could take the
 * colours or grain of another.
 */
let lastId = 0;
/**
 * Hands `paint` a fill that refers to the gradient written just before it. The gradient runs down
 * the painted shape's own box, so its first colour lies at the shape's highest point.
 */
const gradient = (colours: readonly string[], paint: (fill: string) => string) => {
  const id = `scenery${++lastId}`;
  // Spreads the colours evenly: three get the offsets 0, 0.5 and 1. It takes at least two, as one
  // would divide by zero.
  const stops = colours
    .map(
      (colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`,
    )
    .join('');
  return `<linearGradient id="${id}" x2="0" y2="1">${stops}</linearGradient>${paint(`url(#${id})`)}`;
};

/** Draws what crosses the end once more at the start. */
const around = (x: number, reach: number, draw: (x: number) => string) =>
  draw(x) + (x + reach > SPAN ? draw(x - SPAN) : '') + (x - reach < 0 ? draw(x + SPAN) : '');

interface Sky {
  /**
   * In the coordinates of the view, as the sky doesn't move: an x beyond `VIEW` is out of sight.
   */
  sun?: [x: number, y: number];
  clouds?: number;
  seed?: number;
}

export function sky(
  hour: Hour,
  { sun: [x, y] = [520, 210], clouds = 5, seed = 3 }: Sky = {},
): Layer {
  const random = randomFrom(seed);
  const cloud = { dawn: '#fbe0d2', day: '#f4fafd', evening: '#f0a890' }[hour];
  const glow = hour === 'day' ? '#ffffff' : '#fff3cf';
  const puffs = Array.from({ length: clouds }, () => {
    // A cloud is at most 1.5 times its drawn size, so it reaches 135 to either side. The 160 given
    // to `around` leaves room for the blur as well.
    const [cx, cy, size] = [random() * SPAN, 60 + random() * 190, 0.6 + random() * 0.9];
    return around(cx, 160, (place) =>
      at(
        place,
        cy,
        ellipse(0, 0, 90, 16, cloud) +
          ellipse(-26, -12, 40, 20, cloud) +
          ellipse(24, -16, 46, 26, cloud),
        size,
      ),
    );
  }).join('');
  // With pace 0 the sun and clouds stay put while the land passes. The sky ends at 560, so
  // something nearer has to cover what is below. Without clouds `puffs` is empty and no blur is
  // added.
  return {
    pace: 0,
    svg:
      gradient(skies[hour], (fill) => rect(0, 0, SPAN, 560, 0, fill)) +
      blurred(circle(x, y, 120, glow, 'fill-opacity=".55"'), 50) +
      circle(x, y, hour === 'day' ? 30 : 42, '#fffbe6') +
      (puffs && blurred(puffs, 7)),
  };
}

/** The height of a range of hills at each place; it ends as it begins. */
function ridge(seed: number, waves: number) {
  // Adds seven sines, each finer and lower than the one before. `turns` is rounded to whole waves
  // across `SPAN`, which is what makes both ends meet: 2 waves give 2, 3, 6, 10, 17, 28 and 48.
  // The sizes add up to about 2.54, so after halving the result stays within 1.27 either way.
  const random = randomFrom(seed);
  const parts = Array.from({ length: 7 }, (_, index) => ({
    turns: Math.round(waves * 1.7 ** index),
    shift: random() * 7,
    size: 0.62 ** index,
  }));
  return (x: number) =>
    parts.reduce(
      (sum, { turns, shift, size }) =>
        sum + Math.sin((x / SPAN) * 2 * Math.PI * turns + shift) * size,
      0,
    ) / 2;
}

interface Hills {
  y: number;
  /**
   * Not a strict limit: crests and valleys can reach about 1.27 times this from `y`.
   */
  height: number;
  waves?: number;
  seed?: number;
  colours: [top: string, foot: string];
  pace?: number;
}

export function hills({ y, height, waves = 2, seed = 5, colours, pace = 0.15 }: Hills): Layer {
  const lift = ridge(seed, waves);
  // A point every 6 units, 241 in all, including both 0 and `SPAN`. The lift is subtracted because
  // y grows downwards.
  const line = Array.from(
    { length: SPAN / 6 + 1 },
    (_, index) => `L${index * 6} ${(y - height * lift(index * 6)).toFixed(1)}`,
  );
  return {
    pace,
    svg: gradient(colours, (fill) => path(`M0 ${VIEW}${line.join('')}L${SPAN} ${VIEW}Z`, fill)),
  };
}

/**
 * Four tiers from the bottom up, with the foot of the trunk at 0,0 so that `at` can stand it on
 * the ground. The second path of a tier darkens its right half, away from the light.
 */
const conifer = (colour: string) =>
  rect(-4, -14, 8, 18, 2, '#5b4030') +
  [0, 1, 2, 3]
    .map((step) => {
      // The lowest tier is 40 wide to each side with its tip at -62, the highest 16 with its tip
      // at -152.
      const [half, top] = [40 - step * 8, -62 - step * 30];
      return (
        path(
          `M${-half} ${-12 - step * 28}Q0 ${-2 - step * 28} ${half} ${-12 - step * 28}L0 ${top}Z`,
          colour,
        ) +
        path(
          `M0 ${-7 - step * 28}Q${half / 2} ${-6 - step * 28} ${half} ${-12 - step * 28}L0 ${top}Z`,
          '#08221c',
          'fill-opacity=".13"',
        )
      );
    })
    .join('');

/** Light from the upper left on everything round. */
const ROUND =
  '<radialGradient id="round" cx=".3" cy=".25" r=".85"><stop stop-color="#fff8c8" stop-opacity=".42"/>' +
  '<stop offset=".45" stop-color="#fff8c8" stop-opacity="0"/><stop offset="1" stop-color="#08281a" stop-opacity=".42"/></radialGradient>';

/**
 * Each ball of leaves gets its shading at once, before the next is drawn, so that they stay apart
 * instead of melting into one. The shading refers to the gradient in `ROUND`, which `woods` puts
 * in front of the trees.
 */
const broadleaf = (colour: string) =>
  path('M-7 4C-3-30-4-50-2-70H4C5-50 4-28 9 4Z', '#6b4a35') +
  stroke('M0-44L-18-72M2-50L20-78', 4, '#6b4a35') +
  [
    [-2, -74, 30],
    [-34, -84, 28],
    [32, -86, 29],
    [-20, -110, 30],
    [20, -114, 31],
    [0, -96, 34],
    [2, -132, 25],
  ]
    .map(([x, y, r]) => circle(x!, y!, r!, colour) + circle(x!, y!, r!, 'url(#round)'))
    .join('');

interface Woods {
  kind: 'conifer' | 'broadleaf' | 'mixed';
  /**
   * Where the furthest trees stand; others are up to 16 times `size` lower.
   */
  y: number;
  count: number;
  size: number;
  /**
   * For a mixed wood the order counts: colours for conifers first, then those for broadleaf trees.
   */
  colours: readonly string[];
  seed?: number;
  pace?: number;
  blur?: number;
}

export function woods({
  kind,
  y,
  count,
  size,
  colours,
  seed = 9,
  pace = 0.4,
  blur = 0,
}: Woods): Layer {
  const random = randomFrom(seed);
  const trees = Array.from({ length: count }, (_, index) => {
    // Each tree has its own stretch of the way and stands in the first 80% of it, so they look
    // scattered yet never share a spot. With 40 trees a stretch is 36 wide and the tree is within
    // its first 28.8.
    const place = ((index + random() * 0.8) / count) * SPAN;
    const [own, drop] = [size * (0.75 + random() * 0.5), random() * 16 * size];
    const isConifer = kind === 'conifer' || (kind === 'mixed' && index % 2 === 0);
    // Of a mixed wood the conifers take the first half of the colours.
    const half = kind === 'mixed' ? Math.ceil(colours.length / 2) : colours.length;
    // An odd number shares the middle colour: of seven, `half` is 4, conifers choose from 0 to 3
    // and broadleaf trees from 3 to 6.
    const colour = colours[Math.floor(random() * half) + (isConifer ? 0 : colours.length - half)]!;
    const tree = isConifer ? conifer(colour) : broadleaf(colour);
    // `drop` is kept for the sorting below, which paints lower and so nearer trees over those
    // behind. A reach of 80 is more than either kind's half width, 40 or about 62.
    return { drop, svg: around(place, 80 * own, (x) => at(x, y + drop, tree, own)) };
  })
    .sort((one, other) => one.drop - other.drop)
    .map(({ svg }) => svg)
    .join('');
  return { pace, svg: ROUND + (blur ? blurred(trees, blur) : trees) };
}

/** Ground with its grain, from `y` down to the walker's feet and on. */
export function ground(
  y: number,
  colours: readonly string[],
  { grain = 0.5, fineness = '.02 .16', pace = 1 } = {},
): Layer {
  // The filter turns noise into black specks: their opacity is `grain` times what the noise has
  // above 0.42, so a grain of 0.5 and noise of 0.6 give 0.09. `stitchTiles` fits the noise to the
  // edges, so that no seam shows when the ground repeats.
  const id = `scenery${++lastId}`;
  return {
    pace,
    svg:
      gradient(colours, (fill) => rect(0, y, SPAN, VIEW - y, 0, fill)) +
      `<filter id="${id}" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency="${fineness}" numOctaves="3" seed="4" stitchTiles="stitch"/><feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  ${grain} 0 0 0 ${-grain * 0.42}"/></filter>` +
      `<rect x="0" y="${y}" width="${SPAN}" height="${VIEW - y}" filter="url(#${id})"/>`,
  };
}

export function tufts(
  y: number,
  depth: number,
  count: number,
  colours: readonly string[],
  pace = 1,
): Layer {
  // The count is also the seed, so two patches with the same count are scattered alike.
  const random = randomFrom(count);
  const svg = Array.from({ length: count }, () => ({ x: random() * SPAN, down: random() * depth }))
    .sort((one, other) => one.down - other.down)
    .map(({ x, down }) => {
      // Tufts grow from 0.5 at the back to 1.5 at the front: 10 down in a depth of 40 gives 0.75.
      // `depth` must not be 0.
      const size = 0.5 + down / depth;
      const colour = colours[Math.floor(random() * colours.length)]!;
      return at(
        x,
        y + down,
        stroke('M-6 0Q-8-10-12-16M-2 0Q-2-12-3-22M2 0Q4-12 9-18M5 0Q9-7 15-11', 2, colour),
        size,
      );
    })
    .join('');
  return { pace, svg };
}

/** Water with the light of the sky on it. */
export function water(y: number, bottom: number, hour: Hour, pace = 0.1): Layer {
  const random = randomFrom(17);
  const [deep, light] = {
    dawn: ['#5f8fb5', '#f6d2bd'],
    day: ['#2f7fb8', '#a5d8ea'],
    evening: ['#4a5a92', '#f0a787'],
  }[hour] as [string, string];
  const glints = Array.from({ length: 150 }, () => {
    // The power crowds the glints towards the far shore: 0.5 becomes about 0.33. The same number
    // makes nearer ones thicker and, for the most part, longer.
    const down = random() ** 1.6;
    const width = 10 + 60 * down * random();
    return stroke(
      `M${(random() * SPAN).toFixed(0)} ${(y + 4 + down * (bottom - y - 8)).toFixed(0)}h${width.toFixed(0)}`,
      0.8 + 1.8 * down,
      '#ffffff',
      `stroke-opacity="${(0.15 + random() * 0.4).toFixed(2)}"`,
    );
  }).join('');
  return {
    pace,
    svg: gradient([light, deep], (fill) => rect(0, y, SPAN, bottom - y, 0, fill)) + glints,
  };
}

/** A town with its lights, far behind the park. */
export function town(y: number, hour: Hour): Layer {
  const random = randomFrom(31);
  const wall = { dawn: '#a89bb0', day: '#9db6c9', evening: '#4f4a78' }[hour];
  const light = hour === 'evening' ? '#ffdf94' : '#e8f2f7';
  let svg = '';
  // Houses stand side by side, each taking 46 to 100 of the width, with the last 4 left as a gap.
  for (let x = 0; x < SPAN - 40;) {
    const [width, height] = [46 + random() * 54, 70 + random() * 150];
    svg += rect(x, y - height, width - 4, height, 2, wall);
    for (let row = 12; row < height - 10; row += 17) {
      for (let column = 8; column < width - 16; column += 14) {
        // A number is drawn for every window, lit or not, and about 55% get light. A part 60 wide
        // and 100 high has room for 3 columns and 5 rows.
        if (random() < 0.55)
          svg += rect(x + column, y - height + row, 7, 9, 1, light, 'fill-opacity=".75"');
      }
    }
    x += width;
  }
  return { pace: 0.1, svg: blurred(svg, 1.2) };
}
