import type { PictureGroup } from '../picture';
import { circle, clip, colors, path, rect, stroke } from '../shapes';

const outline = 'M14 12h72l-9 94q-1 8-9 8H32q-8 0-9-8z';
/** Seen through, or an empty glass would look full on dark ground. */
const PANE = '#2f8fe81f';
const glass = (waterLevel: number, lineStyle = '') =>
  path(outline, PANE) +
  clip(path(outline, '#000'), rect(0, waterLevel, 100, 120, 0, colors.sky)) +
  clip(path(outline, '#000'), rect(0, waterLevel, 100, 9, 0, '#a8d8ff')) +
  stroke(outline, 6, '#2f8fe8', lineStyle);

const EMPTY = 200;
const FULL = 30;

/** The glass that reaches the day's goal carries a flag. */
const flag = (color: string) => stroke('M42 88V46', 6, color) + path('M42 44l32 11-32 13z', color);
const plus = circle(50, 66, 21, '#2f8fe8') + stroke('M50 56v20M40 66h20', 6, '#fff');

const glasses = {
  Full: glass(FULL),
  Empty: glass(EMPTY, 'opacity=".55"'),
  EmptyTarget: glass(EMPTY, 'opacity=".55"') + flag('#2f8fe8'),
  Add: glass(EMPTY, 'stroke-dasharray="11 10"') + plus,
  Goal: glass(FULL) + flag('#fff'),
};

export const waterGlasses: PictureGroup = {
  folder: 'waterGlasses',
  pictures: Object.entries(glasses).map(([name, svg]) => ({
    key: `irrigationGlass${name}`,
    view: [100, 124],
    pixels: 150,
    svg,
  })),
};
