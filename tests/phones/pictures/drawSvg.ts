/*
 * Translates a tree of native SVG views into one inline `<svg>`. `drawSvg` writes the root with
 * its view box and fit, and `drawPart` goes down through the children, turning each view's name
 * into a tag. `styleOf` and `paint` translate fills, strokes and fonts into CSS. A gradient is
 * written by `drawGradient` under its name, by which the fills and strokes that `paint` translates
 * refer to it.
 */
import type { View } from '../native/DrawnViews';
import { colour, css, escape, px } from './css';

const TAGS: Record<string, string> = {
  Circle: 'circle',
  ClipPath: 'clipPath',
  Defs: 'defs',
  Ellipse: 'ellipse',
  Line: 'line',
  Path: 'path',
  Rect: 'rect',
  TSpan: 'tspan',
  Text: 'text',
};
const ATTRIBUTES = 'd cx cy r rx ry x y width height x1 y1 x2 y2'.split(' ');
/**
 * Caps and joins arrive as numbers that index these lists, so a `strokeLinecap` of 1 means
 * `round`. An unset one finds nothing, and its rule is left out.
 */
const CAPS = ['butt', 'round', 'square'];
const JOINS = ['miter', 'round', 'bevel'];

export function drawSvg({ props, children }: View, width: number, height: number): string {
  const { minX = 0, minY = 0, vbWidth, vbHeight, align, meetOrSlice } = props;
  const viewBox = vbWidth ? ` viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}"` : '';
  // Without an `align` the drawing is centred. Any `meetOrSlice` other than 0 or unset makes it
  // fill the area and lose what sticks out.
  const fit = `${align || 'xMidYMid'}${meetOrSlice ? ' slice' : ''}`;
  // The colour set here is the one that `currentColor` from `paint` resolves to, unless a part
  // within sets another.
  const style = css({ position: 'absolute', inset: 0, color: colour(props.color) ?? 'black' });
  return `<svg width="${width}" height="${height}"${viewBox} preserveAspectRatio="${fit}" style="${style}">${children.map(drawPart).join('')}</svg>`;
}

function drawPart(view: View): string {
  const { props, children } = view;
  const kind = view.name.replace('RNSVG', '');
  if (kind === 'LinearGradient') return drawGradient(props);
  // `RNSVGCircle` gives `circle`. A kind missing from the table, such as `Group`, becomes a `g`,
  // so its children are still drawn.
  const tag = TAGS[kind] ?? 'g';
  const attributes = ATTRIBUTES.filter((name) => props[name] != null)
    .map((name) => ` ${name}="${escape(props[name])}"`)
    .join('');
  // The matrix is a list that the template joins by commas: `[1, 0, 0, 1, 10, 20]` moves the part
  // by 10 and 20.
  const transform = props.matrix ? ` transform="matrix(${props.matrix})"` : '';
  const inside = escape(props.content ?? '') + children.map(drawPart).join('');
  return `<${tag}${attributes}${transform} style="${styleOf(kind, props)}">${inside}</${tag}>`;
}

function styleOf(kind: string, props: Record<string, any>): string {
  // A part says which of its props are its own; the others it inherits.
  const own = (name: string, value: string | undefined) =>
    (kind === 'Group' ? props[name] != null : props.propList?.includes(name)) ? value : undefined;
  const font = props.font ?? {};
  // Leaving out a fill that isn't the part's own matters: `paint` answers `none` for a missing
  // brush, and writing that would override what the group around it sets.
  return css({
    fill: own('fill', paint(props.fill)),
    'fill-opacity': own('fillOpacity', props.fillOpacity),
    stroke: own('stroke', paint(props.stroke)),
    'stroke-width': own('strokeWidth', props.strokeWidth),
    'stroke-linecap': CAPS[props.strokeLinecap],
    'stroke-linejoin': JOINS[props.strokeLinejoin],
    'stroke-dasharray': props.strokeDasharray?.join(' '),
    'stroke-dashoffset': props.strokeDashoffset,
    opacity: props.opacity,
    'font-size': px(font.fontSize),
    'font-family': font.fontFamily && `'${font.fontFamily}'`,
    'font-weight': font.fontWeight,
    'text-anchor': font.textAnchor,
  });
}

function paint(brush: any): string {
  if (brush == null) return 'none';
  // A brush of type 1 points to a gradient by name and type 2 takes the surrounding colour.
  // Anything else is a colour, either in `payload` or as the brush itself.
  if (brush.type === 1) return `url(#${brush.brushRef})`;
  return brush.type === 2 ? 'currentColor' : (colour(brush.payload ?? brush) ?? 'none');
}

function drawGradient({ name, x1, y1, x2, y2, gradient }: Record<string, any>): string {
  let stops = '';
  // Offsets and colours alternate in one flat list, so `[0, a, 1, b]` makes two stops and the
  // length must be even.
  for (let i = 0; i < gradient.length; i += 2) {
    stops += `<stop offset="${gradient[i]}" stop-color="${colour(gradient[i + 1])}"/>`;
  }
  return `<linearGradient id="${name}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops}</linearGradient>`;
}
