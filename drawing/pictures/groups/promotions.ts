import { plates, soups } from '../food/dishes';
import { at } from '../food/pieces';
import { recipeDishes } from '../food/recipeDishes';
import { figure } from '../figure';
import { solid } from '../lighting';
import type { Picture, PictureGroup } from '../picture';
import { circle, colors, group, path, rect, stroke, text } from '../shapes';
import { thing } from '../thing';

const dish = (name: string, x: number, y: number, size: number) => at(x, y, plates[name]!(), size);

/** Stands where food has no picture: plain, as it is mostly shown as small as a finger's tip. */
const meal =
  rect(0, 0, 480, 320, 0, '#dce7f5') +
  circle(240, 160, 74, '#fff') +
  circle(240, 160, 48, 'none', 'stroke="#b9cbe2" stroke-width="7"') +
  stroke('M126 92v36q0 18 14 18t14-18v-36M140 92v136', 10, '#4f7fb5') +
  stroke('M340 228v-136q-20 16-18 64q0 8 18 8', 10, '#4f7fb5');

/** Shown on black tiles, of which it must not show an edge; the tile hides its upper half. */
const dietOnBlack = rect(0, 0, 400, 400, 0, '#000') + dish('baked-salmon', 204, 282, 1.62);

const trainingOnBlack =
  rect(0, 0, 400, 400, 0, '#000') +
  circle(176, 200, 150, colors.brand) +
  circle(176, 200, 112, '#2f8fe8') +
  solid(
    rect(38, 86, 276, 9, 4.5, '#dfe7f1') +
      [54, 76, 268, 290]
        .map((x, index) => {
          const half = index % 3 === 0 ? 26 : 38;
          return rect(x - 4, 90 - half, 16, 2 * half, 6, colors.coral);
        })
        .join(''),
    { depth: 5 },
  ) +
  group(
    'translate(176 90) scale(1.3)',
    figure({ gender: 'male', cheering: true, top: colors.sun, hair: '#2f2320' }),
  );

/** Coloured to its edges, or it would be a white page in the dark mode. */
const mealsOffer =
  rect(0, 0, 450, 300, 0, '#ddf3e7') +
  path('M0 176q110-56 225-20t225-24v168H0z', '#bfe6d0') +
  at(112, 112, soups['pumpkin-cream']!(), 0.86) +
  dish('bolognese', 340, 108, 0.92) +
  dish('baked-salmon', 226, 206, 1.18);

const phoneScreen = (x: number, y: number, served: string, kcal: string, color: string) =>
  group(
    `translate(${x} ${y})`,
    rect(0, 0, 112, 222, 18, '#0b2f63') +
      rect(6, 6, 100, 210, 13, '#fff') +
      rect(14, 24, 84, 80, 10, color) +
      at(56, 62, served, 0.38) +
      text(kcal, 56, 132, 22) +
      text('kcal', 56, 146, 12, { weight: 600, color: colors.slate }) +
      [160, 176, 192]
        .map((line, index) => rect(16, line, 80 - index * 14, 8, 4, '#d3deec'))
        .join(''),
  );

const mealScreens =
  rect(0, 0, 450, 300, 0, '#fff') +
  circle(225, 150, 138, '#cfe4ff') +
  phoneScreen(48, 56, recipeDishes[104]!(), '420', '#ffe2a3') +
  phoneScreen(290, 56, soups['ukrainian-borscht']!(), '510', '#ffd0c7') +
  phoneScreen(169, 34, plates['baked-salmon']!(), '380', '#c5ebd7');

const dumbbellOnFloor = (x: number, y: number, color: string) =>
  solid(
    rect(x - 34, y - 4, 68, 8, 4, '#8ea0ba') +
      [-34, 22].map((shift) => rect(x + shift, y - 18, 12, 36, 4, color)).join('') +
      [-44, 34].map((shift) => rect(x + shift, y - 12, 10, 24, 4, color)).join(''),
    { depth: 4, drop: 4 },
  );

/** A customer in the gym, for accounts that have no training plan yet. */
const gym = (person: string, wall: string, accent: string) =>
  rect(0, 0, 450, 300, 0, wall) +
  rect(30, 34, 120, 150, 10, '#fff', 'opacity=".55"') +
  rect(300, 34, 120, 150, 10, '#fff', 'opacity=".55"') +
  rect(0, 236, 450, 64, 0, '#52617c') +
  circle(225, 128, 104, '#fff', 'opacity=".6"') +
  stroke('M322 236v-96M404 236v-96M322 150h82M322 194h82', 7, '#52617c') +
  [338, 366, 392]
    .map((x) => circle(x, 138, 11, accent) + circle(x, 182, 11, colors.brand))
    .join('') +
  thing('potted-plant', 84, 200, 92) +
  group('translate(225 28) scale(1.12)', person) +
  dumbbellOnFloor(140, 270, accent) +
  dumbbellOnFloor(316, 270, accent);

const videoRow = (y: number, name: string, color: string, title: number) =>
  rect(0, y, 190, 62, 12, '#fff') +
  rect(7, y + 7, 64, 48, 8, color) +
  thing(name, 39, y + 31, 42) +
  rect(82, y + 16, title, 9, 4.5, colors.ink) +
  rect(82, y + 34, 60, 8, 4, '#c3d0e2');

/** A phone with the list of courses, 25 wide to 31 high. */
const videoOffer =
  rect(0, 0, 300, 372, 0, colors.brand) +
  circle(150, 190, 168, '#2f8fe8') +
  rect(40, 26, 220, 400, 30, '#0b2f63') +
  rect(48, 34, 204, 400, 24, '#e8f1fc') +
  group(
    'translate(55 50)',
    rect(0, 0, 190, 120, 14, '#ffe2a3') +
      thing('woman-in-lotus-position', 95, 64, 104) +
      circle(95, 64, 24, '#fff', 'opacity=".92"') +
      path('M88 52.5v23q0 3 2.6 1.5l19-11.5q2.4-1.5 0-3l-19-11.5Q88 49.5 88 52.5z', colors.coral) +
      videoRow(132, 'person-lifting-weights', '#c5ebd7', 88) +
      videoRow(202, 'person-running-facing-right', '#ddd2ff', 74) +
      videoRow(272, 'woman-dancing', '#ffd0c7', 92),
  );

const square = { view: [400, 400], pixels: 960, format: 'jpeg' } as const;
const wide = { view: [450, 300], pixels: 900, format: 'jpeg' } as const;

const pictures: Picture[] = [
  { key: 'meal_placeholder', ...wide, view: [480, 320], svg: meal },
  { key: 'promo_diet_btn_1', ...square, svg: dietOnBlack },
  { key: 'promo_training', ...square, svg: trainingOnBlack },
  { key: 'promo_meals_placeholder', ...wide, svg: mealsOffer },
  { key: 'promo_meal_screens_placeholder', ...wide, svg: mealScreens },
  {
    key: 'promo_training_male_placeholder',
    ...wide,
    svg: gym(
      figure({ gender: 'male', cheering: true, top: colors.brand }),
      '#cfe4ff',
      colors.coral,
    ),
  },
  {
    key: 'promo_training_female_placeholder',
    ...wide,
    svg: gym(
      figure({ gender: 'female', cheering: true, top: colors.coral }),
      '#ddd2ff',
      colors.teal,
    ),
  },
  {
    key: 'promo_movara_placeholder',
    view: [300, 372],
    pixels: 900,
    format: 'jpeg',
    svg: videoOffer,
  },
];

export const promotions: PictureGroup = { folder: 'promotions', pictures };
