import { findRecipe } from '../../../server/features/diet/recipes/mealSlots';
import { figure, type Look } from '../figure';
import { recipeDishes } from '../food/recipeDishes';
import { laidTable, sceneHeight, sceneWidth } from '../food/scene';
import { circle, clip, colors, group, rect, stroke, text } from '../shapes';

/** Every section is this wide. */
export const WIDTH = 750;
export const MIDDLE = WIDTH / 2;

/** One picture of the column; neighbours share the colour where they meet. */
export interface Section {
  height: number;
  svg: string;
}

export const ground = (height: number, top: string, bottom = top) => {
  const id = `ground${top.slice(1)}${bottom.slice(1)}`;
  return `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
    ${rect(0, 0, WIDTH, height, 0, `url(#${id})`)}`;
};

type Lines = string | readonly string[];
interface Style {
  size?: number;
  color?: string;
  weight?: 400 | 600 | 900;
  anchor?: 'start' | 'middle';
  gap?: number;
}

/** Text of one or more lines; (x, y) is the first base line. */
export const words = (
  content: Lines,
  x: number,
  y: number,
  { size = 30, color = colors.ink, weight = 400, anchor = 'middle', gap = 1.28 }: Style = {},
) =>
  [content]
    .flat()
    .map((line, index) => text(line, x, y + index * size * gap, size, { color, weight, anchor }))
    .join('');

export const heading = (lines: Lines, y: number, color = colors.ink, size = 58) =>
  words(lines, MIDDLE, y, { size, color, weight: 900, gap: 1.08 });

/** Breaks a text where a line gets too long. */
export function wrap(content: string, longest: number): string[] {
  const lines = [''];
  for (const word of content.split(' ')) {
    const last = lines.at(-1)!;
    if (last && `${last} ${word}`.length > longest) lines.push(word);
    else lines[lines.length - 1] = last ? `${last} ${word}` : word;
  }
  return lines;
}

export const card = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill = '#ffffff',
  radius = 28,
) =>
  rect(x + 2, y + 10, width - 4, height, radius, '#0b2f63', 'opacity=".07"') +
  rect(x, y + 4, width, height, radius, '#0b2f63', 'opacity=".08"') +
  rect(x, y, width, height, radius, fill);

/**
 * A dish of the plan on its table, in a rounded frame that it fills. It is a picture of its own, so that
 * its gradients can't mix with another one's.
 */
export function dish(id: number, x: number, y: number, width: number, height: number, radius = 24) {
  const table = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${sceneWidth} ${sceneHeight}" width="960" height="640">${laidTable(recipeDishes[id]!(), [], id)}</svg>`;
  const address = `data:image/svg+xml;base64,${Buffer.from(table).toString('base64')}`;
  return clip(
    rect(x, y, width, height, radius, '#000'),
    `<image href="${address}" x="${x}" y="${y}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice"/>`,
  );
}

export const dishTitle = (id: number): string => findRecipe(id)!.title;

/** A customer's head and shoulders in a circle. */
export const portrait = (x: number, y: number, r: number, look: Look, color: string) =>
  clip(
    circle(x, y, r, '#000'),
    circle(x, y, r, color) +
      group(`translate(${x} ${y - r * 0.52}) scale(${(r / 50) * 1.55})`, figure(look)),
  );

export const tick = (x: number, y: number, color: string = colors.mint, size = 1) =>
  circle(x, y, 20 * size, color) +
  stroke(
    `M${x - 9 * size} ${y}l${7 * size} ${7 * size} ${12 * size}-${13 * size}`,
    5 * size,
    '#fff',
  );

export const badge = (x: number, y: number, label: string, color: string, size = 44) =>
  circle(x, y, size, color) + text(label, x, y + size * 0.34, size, { color: '#fff' });

/** An arrow between two things, pointing right or down. */
export const arrow = (x: number, y: number, color: string, turn = 0) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    circle(0, 0, 34, color) + stroke('M-13 0h26M3-11l11 11-11 11', 7, '#fff'),
  );

/** A phone with a screen of 300 x 560. */
export const phone = (x: number, y: number, screen: string, scale = 1) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    rect(-12, 4, 344, 600, 50, '#0b2f63', 'opacity=".16"') +
      rect(0, 0, 320, 584, 46, '#0b1f3f') +
      clip(rect(10, 12, 300, 560, 36, '#000'), rect(10, 12, 300, 560, 0, '#fff') + screen) +
      rect(118, 24, 84, 12, 6, '#0b1f3f'),
  );
