/*
 * Makes two icons for each tab, one plain and one for the open tab. Shapes used by both are
 * defined once above the table, so the pair keeps the same outline when one replaces the other.
 */
import {
  apple,
  appleFilled,
  box,
  dot,
  dumbbell,
  dumbbellFilled,
  frame,
  line,
  playTriangle,
  ring,
  solid,
} from '../marks';
import type { PictureGroup } from '../picture';
import { cutOut } from '../shapes';

const house = 'M4 10.6 12 4l8 6.6V19a1.2 1.2 0 0 1-1.2 1.2H5.2A1.2 1.2 0 0 1 4 19z';
/**
 * Drawn onto the plain house but cut out of the filled one, so it shows in both.
 */
const door = line('M12 19.2v-3.6', 2.4);
/**
 * Upper left corners of four tiles, row by row. The filled tiles begin 1 unit earlier and are 2
 * units larger, to match the outer edge of a stroke 2 wide.
 */
const tiles = [4, 13.4].flatMap((y) => [4, 13.4].map((x) => [x, y] as const));
const shoulders = 'M2.8 19.8c0-3.5 2.6-5.8 6.2-5.8s6.2 2.3 6.2 5.8z';
const secondPerson = line('M15.8 4.9a3.5 3.5 0 0 1 0 6.4M18 14.4c2 .8 3.3 2.7 3.3 5.4', 2);

/** Each tab has an outline and, for the tab that is open, the same shape filled. */
const tabs = {
  Dashboard: [line(house, 2) + door, cutOut(solid(house) + line(house, 2), door)],
  More: [
    tiles.map(([x, y]) => frame(x, y, 6.6, 6.6, 1.8, 2)).join(''),
    tiles.map(([x, y]) => box(x - 1, y - 1, 8.6, 8.6, 2.6)).join(''),
  ],
  Diet: [apple, appleFilled],
  Training: [dumbbell, dumbbellFilled],
  Movara: [
    frame(3, 4.6, 18, 14.8, 4, 2) + playTriangle,
    cutOut(box(2, 3.6, 20, 16.8, 5), playTriangle),
  ],
  Social: [
    ring(9, 8, 3.4, 2) + line(shoulders, 2) + secondPerson,
    dot(9, 8, 4.4) + solid(shoulders) + line(shoulders, 2) + secondPerson,
  ],
} satisfies Record<string, [plain: string, active: string]>;

/**
 * Each entry gives two pictures in a row, the second with Active at the end of its key.
 */
export const mainTabs: PictureGroup = {
  folder: 'mainTabs',
  pictures: Object.entries(tabs).flatMap(([tab, [plain, active]]) => [
    { key: `mainTabs${tab}`, view: [24, 24], pixels: 72, svg: plain },
    { key: `mainTabs${tab}Active`, view: [24, 24], pixels: 72, svg: active },
  ]),
};
