/*
 * Turns a table of marks on a 24 by 24 grid into pictures, with the name of each entry completing
 * its key, as in breath_calm.
 */
import { dot, line, solid } from '../marks';
import type { PictureGroup } from '../picture';

/**
 * Starts and ends at the lower tip (12, 20.4) and reaches 9.2 to either side of x 12, so it stays
 * centred on the grid.
 */
const heart =
  'M12 20.4C6 16.4 2.8 13.2 2.8 9.2A4.8 4.8 0 0 1 12 7.2a4.8 4.8 0 0 1 9.2 2c0 4-3.2 7.2-9.2 11.2z';

const marks = {
  /** Sitting with crossed legs. */
  focus:
    dot(12, 4.8, 2.6) +
    solid('M9.6 9h4.8a1.6 1.6 0 0 1 1.6 1.5l.4 5.7H7.6l.4-5.7A1.6 1.6 0 0 1 9.6 9z') +
    line('M8.6 10c-2 1.4-2.4 4.6-4.2 7M15.4 10c2 1.4 2.4 4.6 4.2 7', 1.9) +
    line('M3.6 19.8c4-3 12.8-3 16.8 0M6.6 21.4h10.8', 2.1),
  /** A light wind. */
  calm: line(
    'M3 8.6h10.2a2.9 2.9 0 1 0-2.8-3.6M3 12.6h15a2.9 2.9 0 1 1-2.8 3.7M3 16.6h7.2a2.4 2.4 0 1 1-2.3 3',
    1.8,
  ),
  sleep:
    solid('M19.4 14.8A8.6 8.6 0 1 1 10.2 3.4a7 7 0 0 0 9.2 11.4z') +
    line('M14.6 4h3.2l-3.2 3.8h3.2M18.8 8.8h2.4l-2.4 2.8h2.4', 1.4),
  health: line(heart) + line('M5.6 11.8h3.2l1.6-3 2.6 5.6 1.6-2.6h3.8', 1.6),
};

/**
 * Renaming an entry of marks also renames its picture.
 */
export const breathing: PictureGroup = {
  folder: 'breathing',
  pictures: Object.entries(marks).map(([name, svg]) => ({
    key: `breath_${name}`,
    view: [24, 24],
    pixels: 360,
    svg,
  })),
};
