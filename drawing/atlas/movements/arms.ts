/*
 * Holds the movements of this group as data, for the most part a still body with two positions of
 * the arms, which twoArms puts together. The concentration-curl and the bench-dip are written out:
 * in the first only the right arm moves, in the second the hips sink from 0.56 to 0.26 while palms
 * and feet keep their places. Upper arm, forearm and hand are told apart where it matters: the
 * wrist curls hold the first two still and turn only the hand. Benches and pads made on the spot
 * have places of their own, which must be kept in step with the poses.
 */
import {
  band,
  barbell,
  box,
  cable,
  dumbbellInBothHands,
  dumbbells,
  FRAME,
  leftFist,
  leftSole,
  PAD,
  pad,
  rightFist,
  rightSole,
  seat,
} from '../figure/gear';
import type { Arm, Pose } from '../figure/Pose';
import type { Movement } from '../Movement';
import { sitting, standing, straight } from './starts';

/**
 * Makes the start and the end of a movement in which only the arms move; everything else comes
 * from the same pose and so stays still when the two are mixed. The new arms replace those the
 * pose may bring along. A rightArm or leftArm in the pose would outrank them in mixPoses, however,
 * so pass a pose without either.
 */
const twoArms = (pose: Pose, first: Arm, last: Arm): Pose[] => [
  { ...pose, arms: first },
  { ...pose, arms: last },
];

/**
 * Shared by the barbell, dumbbell, hammer and band curls, so a change shows in all four. The upper
 * arm hardly moves, from 6 to 10, while the forearm goes from 26 to 142; halfway they are at [8,
 * 5.5] and [84, 3.5]. The hand isn't given and follows the forearm. The cast makes this a pair: a
 * plain array couldn't be spread into the two parameters first and last.
 */
const curl = [
  { upper: [6, 6], fore: [26, 4] },
  { upper: [10, 5], fore: [142, 3] },
] as [Arm, Arm];

/** Biceps, triceps and forearms. */
export const arms: Record<string, Movement> = {
  'barbell-curl': { poses: twoArms(standing, ...curl), gear: [barbell(0.13)], from: 45 },
  'dumbbell-curl': {
    poses: twoArms(standing, ...curl),
    gear: [dumbbells([0, 0, 1])],
    from: 45,
  },
  'hammer-curl': { poses: twoArms(standing, ...curl), gear: [dumbbells()], from: 35 },
  'incline-curl': {
    poses: twoArms(
      { ...sitting, lean: -40 },
      { upper: [-6, 6], fore: [2, 6] },
      { upper: [0, 6], fore: [134, 6] },
    ),
    gear: [seat, pad('behind', 0, 0.74), dumbbells([0, 0, 1])],
    from: 25,
  },
  'cable-curl': {
    poses: twoArms(standing, { upper: [4, 4], fore: [24, 2] }, { upper: [10, 4], fore: [140, 2] }),
    gear: [cable([0.72, 0.12, 0])],
    from: 30,
  },
  'band-curl': {
    poses: twoArms(standing, ...curl),
    gear: [band(rightFist, rightSole, leftSole, leftFist)],
    from: 45,
  },
  'preacher-curl': {
    poses: twoArms(
      { ...sitting, lean: 14 },
      { upper: [46, 0], fore: [50, 0] },
      { upper: [46, 0], fore: [152, 0] },
    ),
    gear: [
      seat,
      barbell(0.12),
      () => [
        box([0.36, 0.73, 0], [0.36, 0.06, 0.5], PAD, -44),
        box([0.34, 0.36, 0], [0.06, 0.72, 0.06], FRAME),
      ],
    ],
    from: 25,
  },
  'concentration-curl': {
    poses: [
      {
        ...sitting,
        lean: 42,
        nod: 8,
        rightArm: { upper: [6, -8], fore: [2, -4] },
        leftArm: { grip: [0.4, 0.57, 0.26], elbow: [-0.5, 0.2, 1] },
        legs: { foot: [0.38, 0.3], toes: 20, knee: [1, 0, 0.8] },
      },
      {
        ...sitting,
        lean: 42,
        nod: 8,
        rightArm: { upper: [6, -8], fore: [128, -18] },
        leftArm: { grip: [0.4, 0.57, 0.26], elbow: [-0.5, 0.2, 1] },
        legs: { foot: [0.38, 0.3], toes: 20, knee: [1, 0, 0.8] },
      },
    ],
    gear: [seat, dumbbells([0, 0, 1], 'right')],
    from: 40,
  },
  pushdown: {
    poses: twoArms(
      { ...standing, lean: 8 },
      { upper: [6, 3], fore: [118, 0] },
      { upper: [4, 3], fore: [14, 0] },
    ),
    gear: [cable([0.55, 1.95, 0])],
    from: 25,
  },
  'rope-pushdown': {
    poses: twoArms(
      { ...standing, lean: 8 },
      { upper: [6, 3], fore: [118, -8] },
      { upper: [4, 3], fore: [10, 10] },
    ),
    gear: [cable([0.55, 1.95, 0], 'rope')],
    from: 35,
  },
  'skull-crusher': {
    poses: twoArms(
      { hips: [0, 0.56], lean: -90, legs: { foot: [0.42, 0.2] } },
      { upper: [184, 0], fore: [184, 0] },
      { upper: [190, 0], fore: [278, 0] },
    ),
    gear: [pad(), barbell(0.12)],
    from: 25,
  },
  'overhead-extension': {
    poses: twoArms(
      { ...sitting, lean: -2 },
      { upper: [178, -2], fore: [180, -20] },
      { upper: [176, 4], fore: [284, -30] },
    ),
    gear: [seat, dumbbellInBothHands()],
    from: 20,
  },
  'bench-dip': {
    poses: [
      {
        hips: [0.08, 0.56],
        lean: -10,
        arms: { palm: [-0.09, 0.48, 0.22], elbow: [-1, 0.2, 0.2], fingers: [1, -0.3, 0] },
        legs: { foot: [0.66, 0.1] },
      },
      {
        hips: [0.11, 0.26],
        lean: -6,
        arms: { palm: [-0.09, 0.48, 0.22], elbow: [-1, 0.2, 0.2], fingers: [1, -0.3, 0] },
        legs: { foot: [0.66, 0.1] },
      },
    ],
    gear: [
      () => [
        box([-0.19, 0.41, 0], [0.34, 0.08, 0.95]),
        box([-0.19, 0.19, 0], [0.08, 0.38, 0.7], FRAME),
      ],
    ],
    from: 20,
  },
  kickback: {
    poses: twoArms(
      { hips: [-0.24, 0.83], lean: 68, nod: -18, legs: straight },
      { upper: [-76, 4], fore: [6, 2] },
      { upper: [-76, 4], fore: [-78, 2] },
    ),
    gear: [dumbbells()],
    from: 15,
  },
  'wrist-curl': {
    poses: twoArms(
      { ...sitting, lean: 34, nod: 6 },
      { upper: [30, -2], fore: [84, -4], hand: [28, 0] },
      { upper: [30, -2], fore: [84, -4], hand: [142, 0] },
    ),
    gear: [seat, barbell(0.11)],
    from: 30,
  },
  'reverse-wrist-curl': {
    poses: twoArms(
      { ...sitting, lean: 34, nod: 6 },
      { upper: [30, -2], fore: [84, -4], hand: [38, 0] },
      { upper: [30, -2], fore: [84, -4], hand: [128, 0] },
    ),
    gear: [seat, dumbbells([0, 0, 1])],
    from: 30,
  },
};
