import { brandMark, brandTile } from './brand';
import type { Picture } from './picture';
import { colors, group, rect } from './shapes';

const square = { view: [64, 64] } as const;
const whiteMark = brandMark('#fff', '#a9f0c4');

/** The pictures that the phone and the browser show for the app itself. */
export const appIcons: Picture[] = [
  {
    key: 'icon',
    ...square,
    pixels: 1024,
    svg: rect(0, 0, 64, 64, 0, colors.brand) + group('translate(10 9) scale(.69)', whiteMark),
  },
  // Android cuts this one to a shape of its own: only the middle two thirds are sure to be seen.
  {
    key: 'adaptive-icon',
    ...square,
    pixels: 1024,
    svg: group('translate(17 16.5) scale(.47)', whiteMark),
  },
  { key: 'splash', ...square, pixels: 1024, svg: brandTile(colors.brand) },
  { key: 'favicon', ...square, pixels: 48, svg: brandTile(colors.brand) },
  // The status bar takes the outline alone.
  { key: 'notification-icon', ...square, pixels: 96, svg: brandMark('#fff') },
];
