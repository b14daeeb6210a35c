/*
 * Holds the movements of this group as data, each with its poses, its gear and its settings.
 * Whatever has to stay put is written alike in the poses: the grip on the bar in a pull-up, the
 * feet in the seated-row, the propping left palm in the dumbbell-row. Hangs and rows share their
 * poses through the constants below, while the farmer-walk gets its poses from walking, which
 * hands each pair of legs to a callback that adds hips and arms. Frames and benches are functions
 * returning shapes, with places that have to fit the hands and feet.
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
  mat,
  PAD,
  pad,
  pullUpBar,
  rightFist,
  rod,
  seat,
} from '../figure/gear';
import type { Arm, Pose } from '../figure/Pose';
import type { Movement } from '../Movement';
import { crossed, hanging, sitting, standing, straight, walking, wide } from './starts';

/**
 * Gives both ends of a pull-up for one width of grip. The width goes into the grip of both poses,
 * so the hands stay on the bar while the hips rise by 0.5, from 1.11 to 1.61, and move back by
 * 0.1. The height 2.2 has to equal that of the pullUpBar in the gear. Lean and nod are missing
 * below and count as 0 in mixPoses: halfway the hips are at [-0.08, 1.36], the lean is -3 and the
 * nod -4. Both poses give an elbow hint, so that is mixed as well.
 */
const hangingFrom = (width: number): { down: Pose; up: Pose } => ({
  down: {
    hips: [-0.03, 1.11],
    arms: { grip: [0, 2.2, width], elbow: [0.2, -1, 0.8] },
    legs: { thigh: [4, 2], shin: [-12], ankle: 120 },
  },
  up: {
    hips: [-0.13, 1.61],
    lean: -6,
    nod: -8,
    arms: { grip: [0, 2.2, width], elbow: [-0.2, -1, 0.7] },
    legs: { thigh: [12, 2], shin: [-14], ankle: 120 },
  },
});
/**
 * Serves the pull-up and, with its lower pose alone, the dead-hang. That one keeps arms and legs
 * and replaces the hips, which go from 1.1 to 1.165 while the shoulders go from 0.05 to -0.02.
 * Whoever changes the lower hips for the pull-up doesn't reach the dead-hang, but a new width
 * reaches both.
 */
const wideHang = hangingFrom(0.34);
/**
 * Only the chin-up uses this. Apart from the width it equals the wide hang, so the body takes the
 * same path.
 */
const narrowHang = hangingFrom(0.19);

/** Holds the pulley of a pull-down over the head. */
const highFrame = () => [
  box([0.95, 1.08, 0], [0.08, 2.16, 0.08], FRAME),
  box([0.55, 2.14, 0], [0.88, 0.06, 0.06], FRAME),
  box([0.7, 0.02, 0], [0.7, 0.04, 0.4], FRAME),
  rod([0.3, 0.7, -0.2], [0.3, 0.7, 0.2], 0.05, PAD),
  rod([0.3, 0.7, 0], [0.95, 0.7, 0], 0.02, FRAME),
];

/**
 * The bent-over body of the barbell-row and the y-raise. It has no arms: each pose adds its own,
 * and since the rest is the same at both ends, only the arms move. The pelvis isn't given and
 * follows the lean of 66. The kickback among the arm movements repeats these hips with numbers of
 * its own and doesn't follow a change here.
 */
const rowing: Pose = { hips: [-0.24, 0.83], lean: 66, nod: -20, legs: straight };
/**
 * Start of the barbell-row, with the hands at a height of 0.44. It is told by grip, as its partner
 * is; mixPoses throws if only one of two poses has a grip.
 */
const straightRow: Arm = { grip: [0.2, 0.44, 0.23], elbow: [-1, 0, 0.4] };
/**
 * From the start the hands rise by 0.35 and come back by 0.13, towards the body. Halfway the grip
 * is at [0.135, 0.615, 0.235] and the elbow hint at [-1, 0.3, 0.375]. The hips don't move
 * meanwhile, so both grips have to lie within reach of the same shoulders.
 */
const endOfRow: Arm = { grip: [0.07, 0.79, 0.24], elbow: [-1, 0.6, 0.35] };

/** Back and the muscles along the spine. */
export const back: Record<string, Movement> = {
  'pull-up': { poses: [wideHang.down, wideHang.up], gear: [pullUpBar(0, 2.2)], from: 125 },
  'chin-up': { poses: [narrowHang.down, narrowHang.up], gear: [pullUpBar(0, 2.2)], from: 45 },
  'dead-hang': {
    poses: [
      { ...wideHang.down, hips: [-0.03, 1.1], shoulders: [0, 0.05] },
      { ...wideHang.down, hips: [-0.03, 1.165], shoulders: [0, -0.02] },
    ],
    gear: [pullUpBar(0, 2.2)],
    from: 60,
  },
  'barbell-row': {
    poses: [
      { ...rowing, arms: straightRow },
      { ...rowing, arms: endOfRow },
    ],
    gear: [barbell()],
    from: 28,
  },
  'dumbbell-row': {
    poses: [
      {
        hips: [0, 0.92],
        lean: 80,
        nod: -14,
        leftArm: { palm: [0.5, 0.485, 0.17], elbow: [-1, 0, 0.4] },
        rightArm: { upper: [4, 3], fore: [0] },
        leftLeg: { thigh: [0], shin: [-90], ankle: 165 },
        rightLeg: { foot: [-0.08, 0.2] },
      },
      {
        hips: [0, 0.92],
        lean: 80,
        twist: -6,
        nod: -14,
        leftArm: { palm: [0.5, 0.485, 0.17], elbow: [-1, 0, 0.4] },
        rightArm: { upper: [-98, 8], fore: [-4] },
        leftLeg: { thigh: [0], shin: [-90], ankle: 165 },
        rightLeg: { foot: [-0.08, 0.2] },
      },
    ],
    gear: [
      dumbbells([1, 0, 0], 'right'),
      () => [
        box([0.12, 0.41, -0.13], [1.15, 0.08, 0.3]),
        box([-0.3, 0.19, -0.13], [0.07, 0.37, 0.2], FRAME),
        box([0.52, 0.19, -0.13], [0.07, 0.37, 0.2], FRAME),
      ],
    ],
    from: 18,
  },
  'lat-pulldown': {
    poses: [
      { ...sitting, lean: -4, arms: { grip: [0.1, 1.59, 0.4], elbow: [0.1, -1, 0.8] } },
      {
        ...sitting,
        lean: -16,
        nod: -4,
        arms: { grip: [0.06, 1.04, 0.4], elbow: [-0.4, -1, 0.4] },
      },
    ],
    gear: [seat, highFrame, cable([0.12, 2.1, 0], 'bar', false)],
    from: 42,
  },
  'straight-arm-pulldown': {
    poses: [
      {
        ...standing,
        hips: [-0.1, 0.91],
        lean: 22,
        arms: { upper: [112, 4], fore: [116, 2] },
      },
      { ...standing, hips: [-0.1, 0.91], lean: 18, arms: { upper: [22, 6], fore: [30, 2] } },
    ],
    gear: [cable([0.95, 1.95, 0])],
    from: 20,
  },
  'seated-row': {
    poses: [
      {
        hips: [0, 0.36],
        lean: 10,
        arms: { grip: [0.63, 0.7, 0.06], elbow: [0, -1, 0.5] },
        legs: { foot: [0.72, 0.12, 0.1] },
      },
      {
        hips: [0, 0.36],
        lean: -6,
        arms: { grip: [0.2, 0.54, 0.08], elbow: [-1, -0.2, 0.3] },
        legs: { foot: [0.72, 0.12, 0.1] },
      },
    ],
    gear: [
      cable([1.15, 0.42, 0], 'grips'),
      () => [
        box([0.1, 0.2, 0], [0.7, 0.08, 0.34]),
        box([0.1, 0.08, 0], [0.1, 0.16, 0.2], FRAME),
        box([0.92, 0.22, 0], [0.05, 0.34, 0.5], FRAME, -8),
        box([0.55, 0.02, 0], [1.2, 0.04, 0.12], FRAME),
      ],
    ],
    from: 22,
  },
  'incline-row': {
    poses: [
      {
        hips: [-0.18, 0.76],
        lean: 50,
        nod: -20,
        arms: { upper: [0, 4], fore: [0, 2] },
        legs: { foot: [-0.56, 0.17], heel: 30 },
      },
      {
        hips: [-0.18, 0.76],
        lean: 50,
        nod: -20,
        arms: { upper: [-74, 18], fore: [0, 4] },
        legs: { foot: [-0.56, 0.17], heel: 30 },
      },
    ],
    gear: [dumbbells(), pad('before', -0.02, 0.5)],
    from: 15,
  },
  shrug: {
    poses: [
      { ...standing, arms: { upper: [0, 6], fore: [3, 3] } },
      { ...standing, shoulders: [0, 0.08], arms: { upper: [0, 6], fore: [3, 3] } },
    ],
    gear: [dumbbells()],
    from: 60,
  },
  'back-extension': {
    poses: [
      {
        hips: [0, 0.88],
        lean: 122,
        pelvis: 88,
        nod: 8,
        arms: crossed,
        legs: { thigh: [-45, 3], shin: [-45], ankle: 90 },
      },
      {
        hips: [0, 0.88],
        lean: 46,
        arms: crossed,
        legs: { thigh: [-45, 3], shin: [-45], ankle: 90 },
      },
    ],
    gear: [
      () => [
        box([0.01, 0.67, 0], [0.36, 0.08, 0.34], PAD, 45),
        box([-0.04, 0.32, 0], [0.07, 0.64, 0.07], FRAME),
        rod([-0.64, 0.42, -0.2], [-0.64, 0.42, 0.2], 0.045, PAD),
        rod([-0.64, 0.42, 0.2], [-0.5, 0.02, 0.2], 0.018, FRAME),
        box([-0.55, 0.13, 0], [0.3, 0.03, 0.4], FRAME, -45),
        box([-0.25, 0.02, 0], [0.95, 0.04, 0.1], FRAME),
      ],
    ],
    from: 18,
  },
  pullover: {
    poses: [
      {
        hips: [0, 0.56],
        lean: -90,
        arms: { grip: [-0.44, 1.12, 0.04], elbow: [0.2, 0, 1] },
        legs: { foot: [0.42, 0.16] },
      },
      {
        hips: [0, 0.56],
        lean: -90,
        arms: { grip: [-1.02, 0.72, 0.04], elbow: [0.2, 0.6, 1] },
        legs: { foot: [0.42, 0.16] },
      },
    ],
    gear: [pad(), dumbbellInBothHands([0, 1, 0])],
    from: 18,
  },
  superman: {
    poses: [
      {
        hips: [0, 0.11],
        lean: 90,
        nod: -8,
        arms: { upper: [88, 8], fore: [88, 4] },
        legs: { thigh: [-90, 4], shin: [-90], ankle: 160 },
      },
      {
        hips: [0, 0.11],
        lean: 68,
        pelvis: 92,
        nod: -8,
        arms: { upper: [106, 8], fore: [104, 4] },
        legs: { thigh: [-106, 4], shin: [-106], ankle: 160 },
      },
    ],
    gear: [mat(0, 2.1)],
    from: 15,
  },
  'band-row': {
    poses: [
      {
        ...standing,
        hips: [-0.08, 0.86],
        lean: 8,
        arms: { grip: [0.57, 1.22, 0.1], elbow: [0, -1, 0.5] },
        legs: wide,
      },
      {
        ...standing,
        hips: [-0.08, 0.86],
        lean: 2,
        arms: { grip: [0.08, 1.1, 0.2], elbow: [-1, -0.3, 0.3] },
        legs: wide,
      },
    ],
    gear: [
      band(rightFist, [1.15, 1.15, 0], leftFist),
      () => [
        box([1.19, 0.75, 0], [0.06, 1.5, 0.06], FRAME),
        box([1.19, 0.02, 0], [0.3, 0.04, 0.4], FRAME),
      ],
    ],
    from: 22,
  },
  'inverted-row': {
    poses: [
      {
        hips: [0.459, 0.33],
        lean: -73,
        arms: { grip: [0.3, 1, 0.26], elbow: [0.2, -1, 0.8] },
        legs: { thigh: [73, 3], shin: [73], ankle: 95 },
      },
      {
        hips: [0.573, 0.575],
        lean: -55,
        arms: { grip: [0.3, 1, 0.26], elbow: [0.2, -1, 0.8] },
        legs: { thigh: [55, 3], shin: [55], ankle: 95 },
      },
    ],
    gear: [pullUpBar(0.3, 1)],
    from: 25,
  },
  'y-raise': {
    poses: [
      { ...rowing, arms: { upper: [4, 4], fore: [2, 2] } },
      { ...rowing, arms: { upper: [88, 32], fore: [92, 30] } },
    ],
    gear: [dumbbells()],
    from: 40,
  },
  'farmer-walk': {
    poses: walking((pose, [rightLeg, leftLeg]) => ({
      ...pose,
      hips: [0, 0.9],
      lean: 2,
      rightArm: hanging,
      leftArm: hanging,
      rightLeg,
      leftLeg,
    })),
    round: true,
    picture: [0, 2],
    gear: [dumbbells()],
    seconds: 0.35,
    from: 35,
  },
};
