/*
 * Builds the SVG markup of a table laid for one, seen from above. The seed picks the colours from
 * tables and also drives the noise of the grain. laidTable joins the table top, napkin, cutlery,
 * ingredients, dish and a dark vignette into one string, and since SVG paints in that order, the
 * order of the parts decides what covers what. The fork, knife and spoon are drawn upright round
 * their own origin and get their place, size and tilt from laidTable.
 */
import { path, rect, stroke } from '../shapes';
import { blurred, solid } from '../lighting';
import { at, ellipse } from './pieces';

/** Table tops: the two colours of the wood or cloth, how lively its grain is, and its napkin. */
export const tables = [
  { light: '#e9cfa6', dark: '#d2ab76', grain: 0.5, napkin: '#6f9fc0' },
  { light: '#f1ece2', dark: '#ddd3c3', grain: 0.22, napkin: '#d9765f' },
  { light: '#a87c54', dark: '#7f5836', grain: 0.6, napkin: '#efe6d4' },
  { light: '#cfdcdc', dark: '#a9bfc0', grain: 0.3, napkin: '#e9b44c' },
  { light: '#8f979f', dark: '#6a737c', grain: 0.35, napkin: '#f0e9dd' },
] as const;

/**
 * The paths of the table top and the vignette spell out 480 and 320 themselves, so a new size has
 * to be changed there too.
 */
export const [sceneWidth, sceneHeight] = [480, 320];

/**
 * The matrix paints one fixed brown and makes its opacity from the red of the noise: 1.9 × grain ×
 * red − 0.72 × grain. Streaks therefore show where red is above about 0.38 whatever the grain, and
 * grain only sets their strength. The low first frequency and high second one stretch the noise
 * sideways.
 */
export const tableTop = ({ light, dark, grain }: (typeof tables)[number], seed: number) => `
  <linearGradient id="table" x2="0" y2="1"><stop stop-color="${dark}"/><stop offset=".55" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
  <filter id="grain" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency=".006 .14" numOctaves="4" seed="${seed}"/><feColorMatrix values="0 0 0 0 .25  0 0 0 0 .13  0 0 0 0 .05  ${grain * 1.9} 0 0 0 ${-grain * 0.72}"/></filter>
  <path d="M0 0H480V320H0Z" fill="url(#table)"/><path d="M0 0H480V320H0Z" filter="url(#grain)"/>
  ${[66, 148, 246].map((y) => stroke(`M0 ${y}H480`, 1.4, '#3a2412', 'opacity=".28"') + stroke(`M0 ${y + 1.6}H480`, 1, '#ffffff', 'opacity=".25"')).join('')}`;

export const napkin = (colour: string) =>
  solid(path('M-86-30L42-58L92 26L-40 62Z', colour), { depth: 5, drop: 5 }) +
  stroke('M-77-25L39-50L82 22L-37 54Z', 2, '#ffffff', 'opacity=".5"') +
  stroke('M-70-21L37-44L74 20L-34 47Z', 1, '#ffffff', 'opacity=".4"');

const metal = { depth: 2.6, shade: '#3a4254', drop: 4 };

export const fork = () =>
  solid(
    path(
      'M-12-62V-28C-12-14-5-12-4-2L-4.6 84C-4.6 92 4.6 92 4.6 84L4-2C5-12 12-14 12-28V-62H8.6V-34H5.4V-62H1.8V-34H-1.8V-62H-5.4V-34H-8.6V-62Z',
      '#dfe4eb',
    ),
    metal,
  );

export const knife = () =>
  solid(rect(-4, 10, 8, 80, 4, '#dfe4eb') + path('M-4 12V-66C6-64 10-40 9 12Z', '#e9edf2'), metal);

export const spoon = () =>
  solid(
    path(
      'M-3.4-20C-14-24-17-38-15-48C-13-60-6-66 0-66C6-66 13-60 15-48C17-38 14-24 3.4-20L5-0L5.6 84C5.6 92-5.6 92-5.6 84L-5 0Z',
      '#dfe4eb',
    ),
    metal,
  ) + solid(ellipse(0, -44, 10.5, 16, '#c3cad6'), { depth: 4, shade: '#3a4254', gloss: 0.9 });

type Cutlery = 'fork and knife' | 'spoon';

/** A dish on a table that is laid for one, with some of its ingredients about. */
export function laidTable(
  dish: string,
  about: readonly string[],
  seed: number,
  cutlery: Cutlery = 'fork and knife',
): string {
  // Needs a whole seed of zero or more, as a negative one gives a negative index. A seed of 7
  // picks index 2 of the five tables.
  const table = tables[seed % tables.length]!;
  const corners = [
    [50, 42, 0.74, -14],
    [432, 38, 0.7, 12],
    [448, 290, 0.76, 18],
  ] as const;
  // There are three places, so a fourth ingredient is left out and an empty list draws nothing.
  // The first two places are the upper corners, which count as far away.
  const around = about.slice(0, corners.length).map((food, index) => {
    const [x, y, size, turn] = corners[index]!;
    const placed = at(x, y, food, size, turn);
    // Further away the picture gets out of focus, as a photo would.
    return index < 2 ? blurred(placed, 0.9) : placed;
  });
  // The dish comes after the ingredients and cutlery so that it lies over them, and the vignette
  // comes last so that it darkens everything towards the corners.
  return [
    tableTop(table, seed),
    at(70, 262, napkin(table.napkin), 0.95, -8),
    cutlery === 'spoon'
      ? at(450, 172, spoon(), 0.96, -6)
      : at(26, 196, fork(), 0.92, 12) + at(466, 176, knife(), 0.92, -8),
    around.join(''),
    at(243, 170, dish, 1.9),
    `<radialGradient id="corners" r=".75"><stop offset=".6" stop-opacity="0"/><stop offset="1" stop-opacity=".28"/></radialGradient><path d="M0 0H480V320H0Z" fill="url(#corners)"/>`,
  ].join('');
}
