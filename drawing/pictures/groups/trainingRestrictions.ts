import { dot, line, ring, solid } from '../marks';
import type { PictureGroup } from '../picture';
import { cutOut } from '../shapes';

/** A part of the body with a ring around the joint that a training strains. */
const jointMark = (limb: string, x: number, y: number) =>
  cutOut(limb, dot(x, y, 4.8)) + ring(x, y, 3.7, 1.5) + dot(x, y, 1.5);

const joints = {
  Elbows: jointMark(line('M4 3.6v10.4M8 18h9.6', 4.6) + dot(19, 17.2, 3.2), 5, 17.6),
  EpisodeLumbar: jointMark(
    cutOut(
      solid('M9 2h6c2.6.5 4.4 1.7 4.6 3.6l-2 6.4.6 10H5.8l.6-10-2-6.4C4.6 3.7 6.4 2.5 9 2z'),
      line('M12 4.2v.6M12 7.6v.6M12 21v.4', 1.8),
    ),
    12,
    14.8,
  ),
  Knees: jointMark(line('M3.6 5.4 14 8.4M14 8.4 10.6 19.2h4.6', 4.4), 14.4, 8.6),
  Wrist: jointMark(
    line('M12 22v-6', 5.2) +
      line('M9 8.4V4.6M12 8V3M15 8.4V4.2M18.2 10.4V7', 2.2) +
      line('M9.4 9.6h6.8M6.4 9.2l2.6 3', 2.6),
    12,
    15.4,
  ),
};

export const trainingRestrictions: PictureGroup = {
  folder: 'trainingRestrictions',
  pictures: Object.entries(joints).map(([name, svg]) => ({
    key: `trainingRestrictions${name}`,
    view: [24, 24],
    pixels: 150,
    svg,
  })),
};
