/*
 * Draws both bubbles from one path: the back one is mirrored, so its tail points the other way.
 */
import { brandMark } from '../brand';
import type { PictureGroup } from '../picture';
import { colors, group, path } from '../shapes';

/**
 * Measures 104 by 94 with its tail. Mirrored at 148 it covers x 44 to 148; moved down by 20 it
 * ends at 114, within the height of 116.
 */
const bubble = 'M16 0h72q16 0 16 16v44q0 16-16 16H44L24 94V76h-8Q0 76 0 60V16Q0 0 16 0z';

/** Two speech bubbles, the front one with the brand mark. */
export const communityLogo: PictureGroup = {
  folder: 'communityLogo',
  pictures: [
    {
      key: 'socialLogo',
      view: [148, 116],
      pixels: 444,
      svg:
        group('translate(148 0) scale(-1 1)', path(bubble, colors.sun)) +
        group('translate(0 20)', path(bubble, colors.brand)) +
        group('translate(20 26) scale(1)', brandMark('#fff', '#a9f0c4')),
    },
  ],
};
