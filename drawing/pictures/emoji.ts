import { icons as iconSet } from '@iconify-json/fluent-emoji-flat';

/** Every icon of the set is drawn on a square of this size. */
const ICON_SIZE = 32;

interface Placement {
  rotate?: number;
  flip?: boolean;
  opacity?: number;
}

/** Places one icon of the set with its centre at (x, y). */
export function emoji(name: string, x: number, y: number, size: number, how: Placement = {}) {
  const icon = iconSet.icons[name];
  if (!icon) throw new Error(`The icon set has no "${name}"`);

  const scale = size / ICON_SIZE;
  const transform = [
    `translate(${x} ${y})`,
    `rotate(${how.rotate ?? 0})`,
    `scale(${how.flip ? -scale : scale} ${scale})`,
    `translate(${-ICON_SIZE / 2} ${-ICON_SIZE / 2})`,
  ].join(' ');
  return `<g transform="${transform}" opacity="${how.opacity ?? 1}">${icon.body}</g>`;
}
