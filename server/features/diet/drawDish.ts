/*
 * Builds an SVG string for a recipe, with the back layers written first because SVG paints later
 * elements over earlier ones. Ingredients are ranked by amount and reduced to distinct pictures;
 * the first two lie on the plate, the next four around it. The recipe's id picks colours and
 * stripe angle, so a recipe keeps its look between calls.
 */
import { foodNamed } from '../food/catalogue';
import { drawIcon } from './foodIcons';
import type { Recipe } from './recipes/Recipe';

/** Table, cloth and the rim of the plate. */
const COLOURS = [
  ['#f6d9b8', '#f0c99c', '#e79a55'],
  ['#cfe5d2', '#bcd9c1', '#5c9f6b'],
  ['#f7cfc8', '#f1bbb2', '#d9695b'],
  ['#cfe0f0', '#bbd2e8', '#5685b5'],
  ['#f5e6a9', '#eed98b', '#c99a2b'],
  ['#ddd3ec', '#cfc2e3', '#8468b0'],
  ['#d6e8e6', '#c1dcd9', '#4c9a93'],
] as const;

type Place = [x: number, y: number, size: number, turn: number];

const ON_THE_PLATE: Place[] = [
  [188, 214, 74, -8],
  [294, 212, 74, 10],
];

const AROUND_THE_PLATE: Place[] = [
  [62, 72, 74, -18],
  [420, 250, 78, 14],
  [418, 66, 66, 20],
  [64, 252, 68, -10],
];

/** The dish with its main ingredients on a plate, the others around it. */
export function drawDish({ id, icon, ingredients }: Recipe): string {
  // Id 9 gives 9 % 7 = 2, the third palette; its stripes turn by (9 % 5) * 9 - 18 = 18 degrees.
  const [table, cloth, rim] = COLOURS[id % COLOURS.length]!;
  const byWeight = Object.entries(ingredients).sort(([, a], [, b]) => b - a);
  const icons = new Set(byWeight.map(([name]) => foodNamed(name).picture));
  // The dish's own icon is drawn large in the middle, so it must not appear again as a side.
  icons.delete(icon);
  // Walks the places, not the names: spare places stay empty and surplus names are dropped.
  const draw = (places: Place[], names: string[]) =>
    places.map((place, index) => (names[index] ? drawIcon(names[index], ...place) : '')).join('');
  const sides = [...icons].slice(0, ON_THE_PLATE.length);
  const others = [...icons].slice(ON_THE_PLATE.length);
  const stripes = [0, 96, 192, 288, 384]
    .map((x) => `<path d="M${x} 0h48v320h-48z" fill="${cloth}"/>`)
    .join('');
  return [
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 320" width="480" height="320">',
    `<path d="M0 0h480v320H0z" fill="${table}"/>`,
    `<g transform="rotate(${(id % 5) * 9 - 18} 240 160) translate(0 -160) scale(1 2)">${stripes}</g>`,
    draw(AROUND_THE_PLATE, others),
    '<ellipse cx="240" cy="172" rx="138" ry="136" opacity=".12"/>',
    '<circle cx="240" cy="160" r="136" fill="#fff"/>',
    `<circle cx="240" cy="160" r="126" fill="none" stroke="${rim}" stroke-width="4"/>`,
    '<circle cx="240" cy="160" r="104" fill="#f4f5f7"/>',
    drawIcon(icon, 240, sides.length ? 136 : 158, sides.length ? 134 : 160),
    draw(ON_THE_PLATE, sides),
    '</svg>',
  ].join('');
}
