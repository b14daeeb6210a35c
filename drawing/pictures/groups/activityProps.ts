/*
 * Supplies SVG fragments, not whole pictures, that the activity drawings join with emoji. Each has
 * its coordinates fixed to suit the figure it accompanies, so moving one means checking the entry
 * that uses it. Most are constants; the functions take a colour so that one drawing can serve
 * several levels.
 */
import { circle, colors, path, rect, stroke } from '../shapes';

/** Things that the emoji set lacks, on the 100 x 100 square of an activity's picture. */

const steel = '#7f8ea6';
/**
 * Shared by the two hand-drawn people, in `pullUp` and `ergometer`.
 */
const skin = '#ffc83d';

export const mat = rect(2, 84, 92, 10, 5, colors.violet);
export const speedLines = stroke('M2 34h18M0 48h14M4 62h14', 5, colors.sky);
/**
 * An unfilled ring, so it does not hide the runner it is painted over. Its lower edge just fits:
 * 92 + 6 + half the stroke, 2, is 100.
 */
export const spot =
  '<ellipse cx="48" cy="92" rx="34" ry="6" fill="none" stroke="#ff7a66" stroke-width="4"/>';
/**
 * The legs come first so that the ellipses cover their upper ends.
 */
export const trampoline =
  stroke('M22 82l-6 14M78 82l6 14M50 84v12', 5, steel) +
  `<ellipse cx="50" cy="80" rx="42" ry="9" fill="${colors.brand}"/>` +
  `<ellipse cx="50" cy="78.5" rx="33" ry="5.5" fill="${colors.sky}"/>`;
/**
 * Four steps, each 22 wide and 12 high; the closing `v52` returns from 46 to the base at 98 and
 * must change with the number of steps.
 */
export const stairs = path('M10 98V82h22V70h22V58h22V46h22v52z', colors.violet);
export const stroller =
  stroke('M54 46l10 8', 5, steel) +
  path('M62 52h34c0 16-8 24-18 24S62 68 62 52z', colors.coral) +
  path('M80 50V30c10 0 17 8 17 20z', colors.sun) +
  circle(70, 86, 8, colors.brand) +
  circle(90, 86, 8, colors.brand);
export const poles = stroke('M70 42l14 52M22 46L6 94', 4.5, colors.coral);
export const sand = '<ellipse cx="48" cy="90" rx="47" ry="9" fill="#f3cf86"/>';
export const wave = stroke('M4 88q11-9 23 0t23 0 23 0 23 0', 6, colors.sky);
/**
 * Painted after the figure, to hide it below the waterline near y = 66.
 */
export const waves =
  path('M2 66q12-9 24 0t24 0 24 0 24 0v32H2z', colors.sky) +
  stroke('M10 82q10-7 20 0t20 0 20 0 20 0', 4.5, '#fff', 'opacity=".7"');
/**
 * Goes after the standing figure, while `paddle` goes before it.
 */
export const board = `<ellipse cx="50" cy="83" rx="46" ry="7" fill="${colors.coral}"/>${stroke('M6 94q11-7 22 0t22 0 22 0 22 0', 5, colors.sky)}`;
export const paddle =
  stroke('M72 10L82 74', 5, steel) + path('M77 66l10-2 4 22q-8 4-12 0z', colors.sun);
export const pole = rect(62, 0, 7, 100, 3.5, steel);
export const step =
  rect(8, 78, 84, 12, 6, colors.violet) +
  rect(16, 90, 18, 8, 3, steel) +
  rect(66, 90, 18, 8, 3, steel);
export const sail =
  path('M62 4c26 12 36 34 34 58L62 70z', colors.coral) + stroke('M62 4v70', 4.5, steel);
/**
 * Both calls repeat the same curve, so the snow and its edge must be changed together.
 */
export const ramp =
  path('M0 52c30 4 44 26 100 28v18H0z', '#b9d9f5') +
  stroke('M0 52c30 4 44 26 100 28', 5, colors.sky);

/**
 * Only the head and strings are rotated; the handle is already placed in final coordinates. The
 * head's lowest point (46, 64) turns to about (62, 58), near the handle's start at (58, 58), so
 * another angle would part them.
 */
export const squash =
  rect(2, 6, 10, 88, 4, '#c9d4e2') +
  stroke('M58 58L84 92', 9, colors.brand) +
  `<g transform="rotate(-38 46 38)"><ellipse cx="46" cy="36" rx="21" ry="28" fill="#eef4fb" stroke="${colors.coral}" stroke-width="6"/>` +
  stroke('M38 14v44M46 10v52M54 14v44M27 28h38M26 38h40M28 48h36', 1.4, steel) +
  '</g>' +
  circle(24, 78, 8, colors.ink, `stroke="${steel}" stroke-width="2"`) +
  circle(26, 75, 2, colors.sun);

/**
 * The ball is drawn over the handle and hides both of its ends.
 */
export const kettlebell =
  stroke('M30 42c-6-28 46-28 40 0', 11, steel) +
  circle(50, 64, 31, '#44526b') +
  circle(50, 64, 17, colors.coral) +
  circle(50, 64, 8, '#fff');

/** A person hanging on a bar. */
export const pullUp = (shirt: string) =>
  stroke('M6 12h88M14 12v84M86 12v84', 6, steel) +
  stroke('M32 14l6 26M68 14l-6 26', 8, skin) +
  circle(50, 30, 11, skin) +
  path('M39 28c0-14 22-14 22 0-6-5-16-5-22 0z', '#6b3f22') +
  path('M36 42h28l-4 28H40z', shirt) +
  stroke('M45 70v16M55 70v16', 8.5, colors.brand);

/**
 * The white disc is opaque, so a wheel hides whatever was drawn before it.
 */
const wheel = (x: number, y: number, r: number, color: string) =>
  circle(x, y, r, color) + circle(x, y, r * 0.62, '#fff') + circle(x, y, r * 0.25, color);

/**
 * The colour reaches the frame and wheel only; callers pick the effort of the mark separately.
 */
export const stationaryBike = (color: string) =>
  stroke('M14 90h70M30 90l10-22M70 90l-6-22', 7, steel) +
  stroke('M40 68L32 30M40 68l32-6L64 22M64 22l12 2', 7, color) +
  rect(18, 22, 28, 9, 4.5, colors.brand) +
  rect(62, 10, 22, 14, 4, colors.brand) +
  wheel(68, 66, 19, color) +
  circle(40, 70, 7, colors.brand);

/**
 * The cord is drawn after the wheel to stay visible, and starts at x = 44, where the hand ends.
 */
export const ergometer =
  rect(4, 76, 92, 8, 4, steel) +
  stroke('M14 84v10M84 84v10', 6, steel) +
  wheel(82, 60, 15, colors.brand) +
  stroke('M44 50h36', 3.5, colors.coral) +
  stroke('M26 66l24 0 14 10', 9, colors.brand) +
  stroke('M26 64l-4-26', 14, colors.coral) +
  stroke('M23 42l22 8', 7, skin) +
  circle(20, 20, 11, skin) +
  path('M9 19c0-15 22-15 22-2-7-5-14-4-22 2z', '#6b3f22') +
  rect(16, 70, 20, 6, 3, colors.ink);
