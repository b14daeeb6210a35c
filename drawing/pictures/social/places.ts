/*
 * Builds the backdrops as stacks of SVG layers, listed from back to front: a later layer paints
 * over an earlier one, and much of each scene relies on that to hide feet and lower edges. Outdoor
 * scenes take the hour for sky, water, town and haze, and give nearer layers a larger pace, so
 * that they slide past faster. The two indoor rooms are a single layer with pace 0, so they stand
 * still and look the same at every hour. Drawings that move must join up at `SPAN`, because the
 * landscape starts again there.
 */
import { at } from '../food/pieces';
import { icon } from '../food/icon';
import { blurred } from '../lighting';
import { circle, clip, rect, stroke } from '../shapes';
import {
  ground,
  hills,
  type Hour,
  type Layer,
  sky,
  SPAN,
  town,
  tufts,
  VIEW,
  water,
  woods,
} from './scenery';

/**
 * In the forest these follow the three `FIRS` in one list of seven. `woods` gives conifers the
 * first four and broadleaf trees the last four, so the first green here goes to both kinds.
 */
const GREENS = ['#4f8a3c', '#6aa548', '#3f7a3f', '#82b04f'];
const FIRS = ['#2f6b4a', '#3a7a52', '#275a44'];

/** Air between the eye and what is far: the hour's colour, thinner the nearer it gets. */
const hazes = {
  dawn: ['#c9a9b4', '#9fa0a8'],
  day: ['#9fc6dd', '#86b0b8'],
  evening: ['#8f6f95', '#6d6688'],
} as const;

/**
 * The grain changes ten times faster downwards than sideways, which draws it out into streaks
 * along the way. The ground fills everything down to the bottom of the picture, so grass on the
 * near side has to come later in the list.
 */
const alongPath = (y: number, height: number, colours: readonly string[]): Layer =>
  ground(y, colours, { grain: 0.35, fineness: '.03 .3' });

/** Where the community's photos are taken; each as a walker passes it, feet at about 640. */
export const places: Record<string, (hour: Hour) => Layer[]> = {
  // The foam is nine waves of 160, exactly `SPAN`, and ends at the height where it began, so no
  // step shows at the repeat. It lies over the line at 500 where water and sand meet, and its pace
  // is between theirs.
  beach: (hour) => [
    sky(hour, { sun: [470, 262], clouds: 6 }),
    water(330, 500, hour),
    {
      pace: 0.5,
      svg: stroke(`M0 498${'q40-9 80 0t80 0'.repeat(9)}`, 7, '#ffffff', 'stroke-opacity=".8"'),
    },
    ground(500, ['#cfa877', '#f0d3a0', '#f6dfb4'], { grain: 0.4, fineness: '.01 .08' }),
  ],
  // The first two woods come before the ground at 480, which hides the lower ends of their trunks;
  // the near trees come after it and stand on it. Pace and size grow and blur shrinks from wood to
  // wood, which gives the depth.
  forest: (hour) => [
    sky(hour, { sun: [360, 190], clouds: 0 }),
    woods({
      kind: 'mixed',
      y: 450,
      count: 40,
      size: 1.5,
      colours: ['#7fa890', '#a5c79a'],
      pace: 0.15,
      blur: 5,
    }),
    woods({
      kind: 'mixed',
      y: 490,
      count: 24,
      size: 2.2,
      colours: ['#4f8a62', '#5a9468', '#7fae5f', '#8fb868'],
      pace: 0.35,
      blur: 2.5,
    }),
    ground(480, ['#5f8a3f', '#4f7a36']),
    woods({ kind: 'mixed', y: 530, count: 9, size: 3, colours: [...FIRS, ...GREENS], pace: 0.7 }),
    tufts(520, 40, 120, ['#7fb04f', '#3f6b2c'], 0.9),
    alongPath(566, 90, ['#a98560', '#c9a47a', '#a57f58']),
    tufts(690, 40, 70, ['#5f9a3f', '#3f6b2c']),
  ],
  // Each range is filled down to the bottom, so the furthest must come first. Different seeds keep
  // the ridges from running parallel.
  mountains: (hour) => [
    sky(hour, { sun: [200, 170], clouds: 5 }),
    hills({
      y: 330,
      height: 210,
      waves: 3,
      seed: 12,
      colours: [hazes[hour][0], '#d5dfe8'],
      pace: 0.04,
    }),
    hills({
      y: 400,
      height: 150,
      waves: 4,
      seed: 3,
      colours: [hazes[hour][1], '#a9c4bf'],
      pace: 0.08,
    }),
    hills({ y: 470, height: 90, waves: 3, seed: 21, colours: ['#5f8f72', '#7fa87a'], pace: 0.15 }),
    woods({ kind: 'conifer', y: 520, count: 34, size: 0.8, colours: FIRS, pace: 0.3 }),
    ground(520, ['#7fa552', '#93ad5c', '#7a8f48']),
    tufts(530, 180, 170, ['#a8bf63', '#5f8a3c', '#d8c76a']),
  ],
  park: (hour) => [
    sky(hour, { sun: [560, 150], clouds: 5 }),
    town(430, hour),
    woods({
      kind: 'broadleaf',
      y: 480,
      count: 22,
      size: 1.1,
      colours: ['#6f9f63', '#86b069', '#5f9160'],
      pace: 0.25,
      blur: 1.5,
    }),
    ground(470, ['#7fb558', '#6aa045']),
    woods({ kind: 'broadleaf', y: 530, count: 7, size: 2, colours: GREENS, pace: 0.6 }),
    alongPath(575, 90, ['#b9b4ae', '#d2cdc6', '#bcb6ae']),
    ground(690, ['#6aa045', '#5a8f3c']),
  ],
  // The firs stand at 392 or a little lower and the water begins at 388, so it covers their feet.
  // The shore begins at 566, above the water's end at 580, which leaves no gap between them.
  lake: (hour) => [
    sky(hour, { sun: [360, 240], clouds: 4 }),
    hills({
      y: 370,
      height: 46,
      waves: 4,
      seed: 8,
      colours: [hazes[hour][1], hazes[hour][0]],
      pace: 0.05,
    }),
    woods({
      kind: 'conifer',
      y: 392,
      count: 70,
      size: 0.42,
      colours: ['#4f7a6a', '#5f8a72'],
      pace: 0.08,
    }),
    water(388, 580, hour),
    ground(566, ['#6f9a4a', '#86a854', '#6f8f45']),
    tufts(560, 24, 200, ['#a8b45a', '#6f8f3f', '#c9b56a']),
  ],
  // Twelve dashes 120 apart make 1440, so their rhythm goes on unbroken across the repeat. Their
  // pace equals that of the road; with another they would slide along it.
  fields: (hour) => [
    sky(hour, { sun: [180, 200], clouds: 7 }),
    hills({ y: 420, height: 40, waves: 2, seed: 4, colours: ['#8fb573', '#a9c47a'], pace: 0.08 }),
    woods({
      kind: 'broadleaf',
      y: 436,
      count: 26,
      size: 0.5,
      colours: ['#5f8f55', '#6f9f5a'],
      pace: 0.12,
    }),
    ground(436, ['#f0cf4f', '#e3bd3a', '#d0a52c'], { grain: 0.5, fineness: '.05 .1', pace: 0.4 }),
    tufts(560, 30, 160, ['#6f9a3f', '#8fb04f', '#d8b93a'], 0.9),
    alongPath(584, 90, ['#8f9299', '#a5a8ae', '#94979d']),
    {
      pace: 1,
      svg: Array.from({ length: 12 }, (_, index) =>
        rect(index * 120 + 10, 652, 62, 6, 2, '#f2f2ee'),
      ).join(''),
    },
  ],
  home: () => [{ pace: 0, svg: room() }],
  gym: () => [{ pace: 0, svg: weightsRoom() }],
};

/**
 * The gaps between the boards grow by 10 from row to row, which makes the floor seem to come
 * nearer: from 542 the lines lie at 550, 565, 590, 625 and 670.
 */
const floorBoards = (y: number, light: string, dark: string) =>
  rect(0, y, SPAN, VIEW - y, 0, light) +
  Array.from({ length: 6 }, (_, row) =>
    stroke(`M0 ${y + 8 + row * row * 5 + row * 10}H${SPAN}`, 1.6, dark, 'stroke-opacity=".5"'),
  ).join('') +
  blurred(rect(330, y + 14, 260, 60, 20, '#ffffff', 'fill-opacity=".25"'), 14);

/**
 * The order matters: frame, glass, greenery, then the bars across it. The two bushes reach beyond
 * the glass, one to 664 where the glass ends at 648, so they are clipped to it. The white strip
 * from 528 to 542 hides the edge where the wall stops.
 */
const room = () =>
  rect(0, 0, SPAN, 540, 0, '#f0e6da') +
  blurred(rect(380, 60, 300, 380, 0, '#ffffff', 'fill-opacity=".7"'), 40) +
  rect(430, 70, 230, 300, 4, '#ffffff') +
  rect(442, 82, 206, 276, 2, '#a9d6f0') +
  clip(
    rect(442, 82, 206, 276, 0, '#000000'),
    circle(490, 340, 62, '#9cc98a') + circle(590, 356, 74, '#8abb78'),
  ) +
  rect(541, 82, 8, 276, 0, '#ffffff') +
  rect(442, 210, 206, 7, 0, '#ffffff') +
  rect(418, 368, 254, 14, 3, '#ffffff') +
  rect(70, 110, 120, 150, 4, '#ffffff') +
  rect(82, 122, 96, 126, 2, '#f2b8a2') +
  circle(130, 180, 28, '#fdf0dc') +
  rect(0, 528, SPAN, 14, 0, '#ffffff') +
  floorBoards(542, '#d9b88f', '#a5805a') +
  at(60, 470, icon('potted-plant'), 1.7);

/**
 * The four panels are 146 wide at steps of 150, so the darker wall behind them shows through as
 * seams of 4.
 */
const weightsRoom = () =>
  rect(0, 0, SPAN, 540, 0, '#3c4658') +
  blurred(circle(360, 60, 240, '#7f92b5', 'fill-opacity=".6"'), 60) +
  rect(60, 80, 600, 330, 4, '#56637c') +
  Array.from({ length: 4 }, (_, index) => rect(62 + index * 150, 82, 146, 326, 2, '#66748f')).join(
    '',
  ) +
  stroke('M110 380L260 110M420 380L560 130', 26, '#ffffff', 'stroke-opacity=".07"') +
  [450, 500]
    .map(
      (y) =>
        rect(20, y, 680, 8, 3, '#1f2634') +
        Array.from({ length: 9 }, (_, index) => {
          // Nine dumbbells, each 45 wide, start from 50 to 642, so the last ends at 687, within
          // the rack's 700. The grip is drawn first and its ends vanish under the weights, which
          // rest on the shelf at `y`.
          const x = 50 + index * 74;
          return (
            rect(x + 8, y - 14, 28, 6, 2, '#aab4c2') +
            rect(x, y - 24, 13, 24, 4, '#151a24') +
            rect(x + 32, y - 24, 13, 24, 4, '#151a24')
          );
        }).join(''),
    )
    .join('') +
  rect(0, 540, SPAN, 180, 0, '#2b3240') +
  stroke('M0 600H1440M0 668H1440', 1.5, '#4a5468') +
  blurred(rect(220, 570, 320, 60, 30, '#8fa0c0', 'fill-opacity=".25"'), 20);
