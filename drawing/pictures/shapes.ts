/** Colours that the pictures share. */
export const colors = {
  ink: '#12203a',
  brand: '#0057ba',
  sky: '#5db1ff',
  mint: '#3ec98b',
  sun: '#ffc94d',
  coral: '#ff7a66',
  violet: '#9a7bf0',
  teal: '#22b8b0',
  paper: '#ffffff',
  mist: '#e6eef8',
  slate: '#8ea0ba',
};

/**
 * `clip` and `cutOut` share this counter, as their fragments end up in one document, where a
 * repeated id would make a `url(#...)` point to the wrong shape. A clip followed by a hole gives
 * `clip-1` and `hole-2`.
 */
let lastId = 0;
const nextId = (name: string) => `${name}-${++lastId}`;

/**
 * `extra` is raw attributes, here and in the shapes below. It must not repeat an attribute that is
 * already set, since XML forbids duplicates.
 */
export const circle = (x: number, y: number, r: number, fill: string, extra = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${extra}/>`;

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  extra = '',
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${extra}/>`;

export const path = (d: string, fill: string, extra = '') =>
  `<path d="${d}" fill="${fill}" ${extra}/>`;

/** An open or closed line with round ends. */
export const stroke = (d: string, width: number, color: string, extra = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${extra}/>`;

/**
 * SVG applies the transforms from right to left: `translate(50 24) scale(1.55)` scales the content
 * first and then moves it.
 */
export const group = (transform: string, content: string) =>
  `<g transform="${transform}">${content}</g>`;

/** Shows `content` only inside `shape`. */
export function clip(shape: string, content: string) {
  const id = nextId('clip');
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${content}</g>`;
}

/** Takes `hole` (drawn in black) out of `content`, so that the background shows through. */
export function cutOut(content: string, hole: string) {
  const id = nextId('hole');
  // In a mask white keeps and black removes. This square keeps everything from -2000 to 2000 both
  // ways and `hole` is painted over it; content beyond that range disappears. The mask states the
  // same region in user space, because by default it would only reach a little past the bounds of
  // the content.
  const everything = rect(-2000, -2000, 4000, 4000, 0, '#fff');
  return (
    `<mask id="${id}" maskUnits="userSpaceOnUse" x="-2000" y="-2000" width="4000" height="4000">` +
    `${everything}${hole}</mask><g mask="url(#${id})">${content}</g>`
  );
}

interface TextStyle {
  color?: string;
  weight?: 400 | 600 | 900;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
}

/** Text in the app's own font; (x, y) is the anchor on the base line. */
export function text(content: string, x: number, y: number, size: number, style: TextStyle = {}) {
  // Without a style the text is black weight, in ink and centred on x.
  const { color = colors.ink, weight = 900, anchor = 'middle', spacing = 0 } = style;
  return (
    `<text x="${x}" y="${y}" font-family="Source Sans Pro" font-size="${size}" font-weight="${weight}"` +
    ` text-anchor="${anchor}" letter-spacing="${spacing}" fill="${color}">${content.replaceAll('<', '&lt;')}</text>`
  );
}

type Point = readonly [x: number, y: number];

/** A smooth closed outline through the points. */
export function smoothOutline(points: Point[]) {
  // Wraps around at both ends, which is what closes the outline: with four points, -1 gives the
  // last and 5 the second.
  const at = (index: number) => points[(index + points.length) % points.length] as Point;
  const curves = points.map((_, index) => {
    // Each curve runs from one point to the next, and its handles are a sixth of the distance
    // between the neighbours on either side. Both curves that meet in a point thus have the same
    // direction there, so no corner shows. For the square (0,0) (60,0) (60,60) (0,60) the first
    // curve is `C10 -10 50 -10 60 0`.
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const leave = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6];
    const arrive = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6];
    return `C${leave.join(' ')} ${arrive.join(' ')} ${to.join(' ')}`;
  });
  // The last curve already ends in the first point, so `Z` adds no visible edge. At least one
  // point is needed, as `at(0)` has nothing to give for an empty list.
  return `M${at(0).join(' ')}${curves.join('')}Z`;
}
