import { emoji } from '../emoji';
import type { PictureGroup } from '../picture';
import { circle, colors, group, path, rect, stroke } from '../shapes';

const ground = (color: string) => circle(120, 120, 112, color);

const plan = (x: number, y: number, turn: number) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    rect(-36, -48, 72, 96, 12, '#fff') +
      rect(-16, -56, 32, 16, 6, colors.brand) +
      [-22, 2, 26]
        .map((line) => circle(-20, line, 6, colors.mint) + rect(-8, line - 4, 34, 8, 4, '#c3d0e2'))
        .join(''),
  );

const steps = [
  // Both accounts have a plan.
  ground('#a9d4ff') +
    plan(80, 94, -8) +
    plan(160, 94, 8) +
    emoji('woman', 72, 172, 84) +
    emoji('man', 168, 172, 84),
  // An invitation by e-mail.
  ground('#ffd98a') +
    emoji('envelope', 114, 128, 140, { rotate: -6 }) +
    emoji('red-heart', 176, 76, 66, { rotate: 10 }),
  // The partner accepts it.
  ground('#bdebd2') +
    rect(74, 36, 92, 168, 18, '#0b2f63') +
    rect(81, 43, 78, 154, 12, '#fff') +
    emoji('man', 120, 90, 62) +
    circle(120, 156, 24, colors.mint) +
    stroke('M109 156l8 8 14-16', 7, '#fff'),
  // Shared shopping lists and each other's meals.
  ground('#d9ccff') +
    emoji('shopping-cart', 112, 132, 138) +
    emoji('broccoli', 96, 74, 58) +
    emoji('red-apple', 146, 76, 52) +
    path(
      'M172 190c-18-12-26-22-26-32a13 13 0 0 1 26-6 13 13 0 0 1 26 6c0 10-8 20-26 32z',
      colors.coral,
    ),
];

export const partnerDietSteps: PictureGroup = {
  folder: 'partnerDietSteps',
  pictures: steps.map((svg, index) => ({
    key: `diet_partner_step_${index + 1}`,
    view: [240, 240],
    pixels: 360,
    svg,
  })),
};
