import { circle, group, path } from '../shapes';
import { solid } from '../lighting';

/** Draws in a square from -50 to 50, as every food does. */
export type Drawing = () => string;
export type Drawings = Record<string, Drawing>;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, turn = 0) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" transform="rotate(${turn} ${x} ${y})"/>`;

export const at = (x: number, y: number, content: string, size = 1, turn = 0) =>
  group(`translate(${x} ${y}) rotate(${turn}) scale(${size})`, content);

export const ball = (x: number, y: number, r: number, fill: string, shade = '#6b1d2c') =>
  solid(circle(x, y, r, fill), { depth: r * 0.4, shade, gloss: 0.35 }) +
  shine(x - r * 0.35, y - r * 0.42, r * 0.3);

/** A soft reflection of the light. */
export const shine = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) rotate(-32)"><ellipse rx="${size}" ry="${size * 0.6}" fill="#fff" opacity=".28"/><ellipse rx="${size * 0.6}" ry="${size * 0.34}" fill="#fff" opacity=".4"/></g>`;

/** A leaf that grows from (x, y); turn 0 points up. */
export const leaf = (x: number, y: number, length: number, turn: number, fill = '#5fae3d') =>
  at(
    x,
    y,
    solid(path('M0 0C-34-26-30-74 0-100C30-74 34-26 0 0Z', fill), { depth: 12, shade: '#0d4a22' }) +
      path('M-1.5 0L0-84L1.5 0Z', '#ffffff', 'opacity=".35"'),
    length / 100,
    turn,
  );

/** Numbers from 0 to 1 that are the same at each run. */
export function randomFrom(seed: number): () => number {
  let state = seed * 7919 + 1;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

type Piece = (x: number, y: number, turn: number, random: () => number) => string;

/** Fills an ellipse, the pieces in front over those behind. `dome` raises its middle. */
export function scatter(
  [x, y, rx, ry]: readonly [x: number, y: number, rx: number, ry: number],
  count: number,
  piece: Piece,
  dome = 0,
): string {
  const random = randomFrom(count + Math.round(rx * 10));
  return Array.from({ length: count }, (_, index) => {
    // Spread as the seeds of a sunflower are, and then shaken a little.
    const angle = index * 2.4 + random() * 0.7;
    const out = Math.sqrt((index + 0.2 + random() * 0.8) / count);
    const [dx, dy] = [Math.cos(angle) * out, Math.sin(angle) * out];
    return { px: x + dx * rx, py: y + dy * ry, lift: dome * (1 - out * out) };
  })
    .sort((one, other) => one.py - other.py)
    .map(({ px, py, lift }) => piece(px, py - lift, random() * 360, random))
    .join('');
}

export const anyOf = (colours: readonly string[], random: () => number) =>
  colours[Math.floor(random() * colours.length)]!;

/** A small thing with a dark underside, cheap enough for heaps of hundreds. */
export const grain =
  (rx: number, ry: number, colours: readonly string[], under = '#5b3a1e'): Piece =>
  (x, y, turn, random) =>
    ellipse(x + 0.3, y + 0.6, rx, ry, under, turn) +
    ellipse(x, y, rx, ry, anyOf(colours, random), turn);
