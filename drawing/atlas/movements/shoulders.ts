/*
 * Describes the shoulder films, most of them as one still body with two arm positions joined by
 * `twoArms`. Films that need a third pose or a different job for each arm write their poses out.
 * Pressing and pulling films place the hands by `grip`, a point in the room, while raises and
 * flies give arm angles, which carry the hand along an arc. The index spreads this table after
 * `chest` and before `arms`, so an equal key in a later table wins.
 */
import {
  band,
  barbell,
  cable,
  cableTo,
  dumbbells,
  leftFist,
  leftSole,
  pad,
  plate,
  rightFist,
  rightSole,
  seat,
} from '../figure/gear';
import type { Arm, Pose } from '../figure/Pose';
import type { Movement } from '../Movement';
import { onHips, sitting, standing, straight } from './starts';

/**
 * Bent over for the rear fly, with the hips set back to balance the trunk. Arm angles count from
 * straight down in the room, not from the trunk, so [4, 4] still hangs down at lean 72. It has no
 * arms of its own.
 */
const bent: Pose = { hips: [-0.24, 0.83], lean: 72, nod: -18, legs: straight };
/**
 * `lean` must follow the spread to replace any value from `sitting`. Both seated presses use it,
 * with the same seat and back pad.
 */
const upright: Pose = { ...sitting, lean: -4 };

/**
 * Puts `arms` after the spread, so it replaces any arms the pose brings. Everything else is equal
 * in both poses, so only the arms move: the front raise goes from 6 to 86 degrees. One value
 * serves both sides, which is why the one-armed cable raise does without this helper.
 */
const twoArms = (pose: Pose, first: Arm, last: Arm): Pose[] => [
  { ...pose, arms: first },
  { ...pose, arms: last },
];

/** Shoulders. */
export const shoulders: Record<string, Movement> = {
  'overhead-press': {
    poses: twoArms(
      standing,
      { grip: [0.14, 1.42, 0.24], elbow: [0.6, -1, 0.2] },
      { grip: [0.01, 2.0, 0.24], elbow: [0.5, -0.3, 1] },
    ),
    gear: [barbell()],
    from: 45,
  },
  'seated-dumbbell-press': {
    poses: twoArms(
      upright,
      { grip: [0.03, 1.2, 0.38], elbow: [0.2, -1, 0.5] },
      { grip: [-0.02, 1.62, 0.2], elbow: [0.2, -0.3, 1] },
    ),
    gear: [seat, pad('behind', 0.02, 0.6, false), dumbbells([0, 0, 1])],
    from: 58,
  },
  'arnold-press': {
    poses: [
      { ...upright, arms: { grip: [0.22, 1.08, 0.11], elbow: [0.6, -1, 0.3] } },
      // The hands go around the face.
      { ...upright, arms: { grip: [0.06, 1.2, 0.36], elbow: [0.2, -1, 0.5] } },
      { ...upright, arms: { grip: [-0.02, 1.62, 0.2], elbow: [0.2, -0.3, 1] } },
    ],
    picture: [0, 2],
    seconds: 0.8,
    rest: 0,
    gear: [seat, pad('behind', 0.02, 0.6, false), dumbbells([0, 0, 1])],
    from: 45,
  },
  'lateral-raise': {
    poses: twoArms(standing, { upper: [4, 10], fore: [8, 6] }, { upper: [12, 84], fore: [24, 80] }),
    gear: [dumbbells()],
    from: 66,
  },
  'front-raise': {
    poses: twoArms(standing, { upper: [6, 4], fore: [10, 2] }, { upper: [86, 4], fore: [90, 2] }),
    gear: [dumbbells([0, 0, 1])],
    from: 28,
  },
  'plate-raise': {
    poses: twoArms(
      standing,
      { upper: [14, -2], fore: [22, -4] },
      { upper: [86, -2], fore: [92, -4] },
    ),
    gear: [plate([1, 0.3, 0])],
    from: 40,
  },
  'rear-fly': {
    poses: twoArms(bent, { upper: [4, 4], fore: [4, -4] }, { upper: [10, 84], fore: [10, 76] }),
    gear: [dumbbells()],
    from: 55,
  },
  'upright-row': {
    poses: twoArms(
      standing,
      { grip: [0.14, 0.84, 0.23], elbow: [0, 0.5, 1] },
      { grip: [0.15, 1.22, 0.23], elbow: [0, 0.5, 1] },
    ),
    gear: [barbell(0.16)],
    from: 55,
  },
  'face-pull': {
    poses: twoArms(
      { ...standing, lean: -3 },
      { grip: [0.58, 1.5, 0.05], elbow: [0, -0.2, 1] },
      { grip: [0.14, 1.55, 0.26], elbow: [-0.4, -0.1, 1] },
    ),
    gear: [cable([1.1, 1.52, 0], 'rope')],
    from: 40,
  },
  'band-pull-apart': {
    poses: twoArms(
      standing,
      { upper: [86, 4], fore: [88, 0] },
      { upper: [80, 80], fore: [84, 78] },
    ),
    gear: [band(rightFist, leftFist)],
    from: 62,
  },
  'cable-lateral-raise': {
    poses: [
      { ...standing, leftArm: onHips, rightArm: { upper: [8, 0], fore: [14, -12] } },
      { ...standing, leftArm: onHips, rightArm: { upper: [10, 82], fore: [20, 78] } },
    ],
    gear: [cableTo([0.12, 0.12, -0.75], rightFist)],
    from: 72,
  },
  'band-lateral-raise': {
    poses: twoArms(
      standing,
      { upper: [4, 12], fore: [8, 10] },
      { upper: [10, 82], fore: [18, 78] },
    ),
    gear: [band(rightFist, rightSole), band(leftFist, leftSole)],
    from: 70,
  },
  'external-rotation': {
    poses: twoArms(standing, { upper: [0, 2], fore: [88, -30] }, { upper: [0, 2], fore: [80, 52] }),
    gear: [band(rightFist, leftFist)],
    from: 62,
  },
};
