/*
 * Draws the menu icons on a 24 by 24 grid. Shapes such as the notebook, the calendar and the
 * person are prepared first, and the table combines them with smaller marks that place shrinks and
 * positions. The name of each entry then completes the key of its picture.
 */
import {
  appleFilled,
  box,
  dot,
  dumbbellFilled,
  flame,
  frame,
  line,
  place,
  playTriangle,
  ring,
  solid,
} from '../marks';
import type { PictureGroup } from '../picture';
import { text } from '../shapes';

/**
 * The page runs from x 5 to 20, and the three short strokes cross its left edge like a binding.
 * Its middle is therefore 12.5 rather than 12, and the marks on it are placed a little to the
 * right.
 */
const notebook = frame(5, 2.9, 15, 18.2, 2.6) + line('M3 7.5h4M3 12h4M3 16.5h4');
/**
 * The line at 9.2 separates a header from the page, which ends at 20.8. The free part has its
 * middle at 15, so marks go near that height and not at 12.
 */
const calendar = frame(3.2, 4.6, 17.6, 16.2, 3) + line('M7.8 2.6v3.6M16.2 2.6v3.6M3.6 9.2h16.8');
const coin = ring(12, 12, 9.4);
/**
 * The shoulders reach 5 to each side of x. At 7.4 and 16.6 the pair covers 2.4 to 12.4 and 11.6 to
 * 21.6: a slight overlap, yet inside the grid.
 */
const person = (x: number) =>
  ring(x, 8.4, 2.9) + line(`M${x - 5} 19.6c0-3.2 2-5.2 5-5.2s5 2 5 5.2z`);
/**
 * Used as an outline in one icon and filled, at 0.3 of its size, above the two partners in
 * another.
 */
const heart =
  'M12 19.8C6.5 16 3.4 12.9 3.4 9.2A4.5 4.5 0 0 1 12 7.3a4.5 4.5 0 0 1 8.6 1.9c0 3.7-3.1 6.8-8.6 10.6z';

/**
 * Tilted icons are drawn level and then turned about (12, 12), the middle of the grid, so they
 * stay centred. In the capsule the radius of 4.6 is half the height of 9.2, which makes the ends
 * round, and the solid part starts at x 12 to fill just one half. The satisfies check at the end
 * requires a string for each entry but keeps the exact names in the type.
 */
const icons = {
  DietLog: notebook + place(appleFilled, 13, 11.8, 0.46),
  Supplementation: place(
    `<g transform="rotate(-45 12 12)">${frame(2.2, 7.4, 19.6, 9.2, 4.6)}${solid('M12 7.4h5.2a4.6 4.6 0 0 1 0 9.2H12z')}</g>`,
    12,
    12,
    1,
  ),
  Chat:
    line(
      'M4.8 4.4h14.4a2.2 2.2 0 0 1 2.2 2.2v8.6a2.2 2.2 0 0 1-2.2 2.2H11l-4.8 3.6v-3.6H4.8a2.2 2.2 0 0 1-2.2-2.2V6.6a2.2 2.2 0 0 1 2.2-2.2z',
    ) + [7.8, 12, 16.2].map((x) => dot(x, 11, 1.25)).join(''),
  ShoppingList:
    frame(4.2, 4, 15.6, 17.2, 2.6) +
    box(8.4, 2.2, 7.2, 3.8, 1.4) +
    line('M7.4 11l1.3 1.3 2.3-2.6M7.4 16.4l1.3 1.3 2.3-2.6M13.4 11.2h3.2M13.4 16.6h3.2'),
  Shop:
    line('M5.2 8h13.6l1.2 11.2a1.8 1.8 0 0 1-1.8 2H5.8a1.8 1.8 0 0 1-1.8-2z') +
    line('M8.4 10.8V6.6a3.6 3.6 0 0 1 7.2 0v4.2'),
  TrainingLog: notebook + place(dumbbellFilled, 13.2, 12, 0.5),
  ExercisesAtlas:
    dot(12, 7.6, 2.3) +
    line('M2.6 4.2h18.8', 1.8) +
    line('M4.4 1.8v4.8M19.6 1.8v4.8', 2.6) +
    line(
      'M7.2 4.4l1.6 6.4h6.4l1.6-6.4M12 11v4.4M12 15.2l-3.4 2.2.6 4.4M12 15.2l3.4 2.2-.6 4.4',
      2.2,
    ),
  ExchangeMeals: line('M4 9.4h14.6M14.8 5.2l4.2 4.2M20 14.6H5.4M9.2 18.8 5 14.6', 2.2),
  Calculators:
    frame(4.4, 2.4, 15.2, 19.2, 2.8) +
    box(7.4, 5.4, 9.2, 3.6, 1) +
    [12.6, 16.8].flatMap((y) => [8.6, 12, 15.4].map((x) => dot(x, y, 1.2))).join(''),
  Notifications:
    line('M12 3a6 6 0 0 1 6 6c0 5 2 6.2 2 7.8H4C4 15.2 6 14 6 9a6 6 0 0 1 6-6z') +
    line('M9.8 19.8a2.3 2.3 0 0 0 4.4 0'),
  Measurements: `<g transform="rotate(-45 12 12)">${frame(1, 7.8, 22, 8.4, 1.8)}${line('M5 8v3.4M8.5 8v2.2M12 8v3.4M15.5 8v2.2M19 8v3.4', 1.6)}</g>`,
  Challenges:
    line('M7.2 3.2h9.6v6.2a4.8 4.8 0 0 1-9.6 0z') +
    line('M7 5H3.6c0 3.4 1.2 5.2 3.8 5.6M17 5h3.4c0 3.4-1.2 5.2-3.8 5.6M12 14.4v3.4') +
    box(7.4, 17.6, 9.2, 3.4, 1.2),
  Articles:
    line(
      'M12 6.2C9.8 4.6 6.8 4 3 4.2v14c3.8-.2 6.8.4 9 2 2.2-1.6 5.2-2.2 9-2v-14c-3.8-.2-6.8.4-9 2zM12 6.2v13.6',
    ) +
    line(
      'M6 8.6c1.1 0 2.1.2 3 .5M6 12.2c1.1 0 2.1.2 3 .5M18 8.6c-1.1 0-2.1.2-3 .5M18 12.2c-1.1 0-2.1.2-3 .5',
      1.5,
    ),
  Motivation: line(heart) + solid('M12.8 7.6l-4 5h2.6l-.6 4 4.2-5.2h-2.6z'),
  MotivationClips:
    frame(2.8, 8.6, 18.4, 12, 2.2) +
    line('M3.2 8.2 19.8 3.6M8 7l-1.2-2.4M13 5.6l-1.2-2.4') +
    place(playTriangle, 12, 14.6, 0.85),
  Gallery:
    frame(2.8, 4, 18.4, 16, 3) + dot(8.2, 9, 1.8) + line('M3.4 17.2l5-4.4 3.4 2.8 4.2-4.2 4.8 4.4'),
  RecommendationsPages:
    line('M8.8 16.4c0-2-3.2-3.4-3.2-7.2a6.4 6.4 0 0 1 12.8 0c0 3.8-3.2 5.2-3.2 7.2z') +
    line('M9.4 19.4h5.2M10.8 22h2.4') +
    line('M12 16v-4.4l-1.8-1.8M12 11.6l1.8-1.8', 1.5),
  TrainingPlan: calendar + place(dumbbellFilled, 12, 14.9, 0.56),
  DietPlan: calendar + place(appleFilled, 12, 14.6, 0.42),
  DietPartner: person(7.4) + person(16.6) + place(solid(heart), 12, 3.6, 0.3),
  Movara:
    frame(2.6, 3.6, 18.8, 13.4, 3) + place(playTriangle, 12, 10.3, 0.95) + line('M8 20.6h8', 2),
  Pp:
    line('M8.2 10.8 15.6 6.6M8.2 13.2l7.4 4.2') +
    dot(5.8, 12, 3.4) +
    dot(18, 5.6, 3) +
    dot(18, 18.4, 3),
  PpEarn: coin + text('zł', 12, 16, 11.5, { color: '#000' }),
  CaloriesTable:
    line('M3 5.2h6.8M3 10.4h4.4M3 15.6h3.8M3 20.6h6', 2) + place(flame(), 15.2, 12, 0.95),
} satisfies Record<string, string>;

/**
 * A view of 24 on 90 pixels gives 3.75 pixels to a unit, so thin strokes need checking at that
 * size.
 */
export const menuIcons: PictureGroup = {
  folder: 'menuIcons',
  pictures: Object.entries(icons).map(([name, svg]) => ({
    key: `nav${name}`,
    view: [24, 24],
    pixels: 90,
    svg,
  })),
};
