/*
 * Builds two groups from two tables: a picture for each thing to give up, with a crossed-out sign
 * added in the corner, and a medal for each length of challenge. Category names and day counts go
 * straight into the keys, so editing them changes what the pictures are called.
 */
import { emoji } from '../emoji';
import type { PictureGroup } from '../picture';
import { circle, colors, path, stroke, text } from '../shapes';

/** What the challenge gives up, on a transparent ground: the app puts its own colour behind. */
const categories = {
  Sweets:
    emoji('lollipop', 66, 84, 104, { rotate: -14 }) +
    emoji('candy', 150, 70, 84, { rotate: 12 }) +
    emoji('doughnut', 118, 152, 124),
  Chocolate: emoji('chocolate-bar', 108, 96, 150, { rotate: -6 }) + emoji('cookie', 158, 170, 84),
  FastFood:
    emoji('french-fries', 164, 82, 112, { rotate: 10 }) +
    emoji('hot-dog', 70, 72, 90, { rotate: -8 }) +
    emoji('hamburger', 108, 156, 134),
  Pizza: emoji('pizza', 116, 118, 190, { rotate: -8 }),
  Alcohol:
    emoji('wine-glass', 70, 92, 124, { rotate: -8 }) +
    emoji('cocktail-glass', 168, 84, 108, { rotate: 8 }) +
    emoji('beer-mug', 116, 156, 124),
  Cigarettes: emoji('cigarette', 100, 112, 190),
};

/** "Not any more", in the corner of every category. */
const forbidden =
  circle(192, 192, 38, '#fff') +
  circle(192, 192, 28, 'none', 'stroke="#f0384e" stroke-width="10"') +
  stroke('M173 173l38 38', 10, '#f0384e');

/**
 * The number of days is both printed on the medal and used in its key, as in
 * challengesBadge30days.
 */
const durations = [
  { days: 3, color: colors.sky },
  { days: 7, color: colors.teal },
  { days: 30, color: colors.mint },
  { days: 90, color: colors.violet },
  { days: 180, color: colors.coral },
  { days: 365, color: colors.sun },
];

/**
 * The ribbons are painted first so that the disc covers their upper ends. Three digits need a
 * smaller size to fit the white face: 90 is set at 72, 180 at 62.
 */
const durationBadge = (days: number, color: string) =>
  path('M76 140l-26 86 38-12 26 24 14-80zM164 140l26 86-38-12-26 24-14-80z', colors.brand) +
  circle(120, 98, 90, color) +
  circle(120, 98, 70, '#fff') +
  text(String(days), 120, 118, days < 100 ? 72 : 62) +
  text('dni', 120, 146, 28, { weight: 600, color: colors.slate });

/**
 * The sign is added last to lie over the food. Its white disc ends at 192 + 38 = 230, inside the
 * view of 240.
 */
export const challengeCategories: PictureGroup = {
  folder: 'challengeCategories',
  pictures: Object.entries(categories).map(([name, svg]) => ({
    key: `challenges${name}`,
    view: [240, 240],
    pixels: 600,
    svg: svg + forbidden,
  })),
};

export const challengeDurations: PictureGroup = {
  folder: 'challengeDurations',
  pictures: durations.map(({ days, color }) => ({
    key: `challengesBadge${days}days`,
    view: [240, 240],
    pixels: 240,
    svg: durationBadge(days, color),
  })),
};
