/*
 * Builds a table of buttock and hip movements, each going from a resting pose to the worked one.
 * Poses start from shared positions such as lying, on all fours or on the side, and override only
 * the limbs that move, so an edit to a shared position reaches several entries. Where one leg
 * works, the other keeps its values in both poses and anchors the figure. Loops, cables, the bar
 * on the hips and the machine pads are tied to the body, while benches and mats have fixed places
 * that the typed poses must fit.
 */
import {
  barOnHips,
  box,
  cable,
  cableTo,
  FRAME,
  kettlebell,
  loopAtKnees,
  mat,
  PAD,
  pad,
  rightAnkle,
  rod,
  seat,
} from '../figure/gear';
import type { Arm, Pose } from '../figure/Pose';
import type { Movement } from '../Movement';
import { allFours, kneelingLeg, lying, onHips, onTheSide, sitting, standing } from './starts';

/**
 * The raised end of the bridge. Fields written after the spread replace those of lying, so the
 * order matters: with lying spread last, its own values would win and the hips could drop back.
 * Feet and knee direction equal those of beforeBridge, which keeps the soles in place while the
 * hips go up to 0.325. The single-leg bridge also spreads this pose and adds leftLeg and rightLeg
 * beside the legs it inherits, so it counts on the one-sided fields taking precedence.
 */
const bridge: Pose = {
  ...lying,
  hips: [-0.045, 0.325],
  lean: -115,
  nod: 22,
  legs: { foot: [0.4, 0.12], knee: [0.3, 1, 0] },
};
/**
 * The lowered end, which keeps the trunk of lying and changes only the legs. The plain, banded and
 * single-leg bridges start from it. Its foot and knee numbers are a copy of those in bridge, so
 * edit both together; if one foot were at 0.4 and the other at 0.45, the soles would slide along
 * the mat during the lift.
 */
const beforeBridge: Pose = { ...lying, legs: { foot: [0.4, 0.12], knee: [0.3, 1, 0] } };

/**
 * Both poses of the cable kickback use this arm, so the hands hold the same point while the trunk
 * tips from 24 to 28 and the right thigh swings from 18 to -40. The grip lies at x 0.52, just in
 * front of the cable's origin at x 0.58 and on the same side line, 0.1. Moving the cable therefore
 * means moving this grip too.
 */
const onTheTower: Arm = { grip: [0.52, 1.14, 0.1], elbow: [-0.2, -1, 0.4] };

/** Buttocks and hips. */
export const glutes: Record<string, Movement> = {
  'hip-thrust': {
    poses: [
      {
        hips: [-0.09, 0.24],
        lean: -56,
        nod: 10,
        arms: { grip: [-0.02, 0.35, 0.34], elbow: [0, -0.3, 1] },
        legs: { foot: [0.42, 0.14], toes: 15 },
      },
      {
        hips: [0, 0.49],
        lean: -88,
        nod: 25,
        arms: { grip: [0, 0.62, 0.34], elbow: [0, -0.3, 1] },
        legs: { foot: [0.42, 0.14], toes: 15 },
      },
    ],
    gear: [
      barOnHips,
      () => [
        box([-0.62, 0.34, 0], [0.34, 0.08, 0.95]),
        box([-0.62, 0.15, 0], [0.08, 0.3, 0.7], FRAME),
      ],
    ],
    from: 22,
  },
  'glute-bridge': { poses: [beforeBridge, bridge], gear: [mat(0, 1.7)], from: 22 },
  'banded-bridge': { poses: [beforeBridge, bridge], gear: [mat(0, 1.7), loopAtKnees], from: 30 },
  'single-leg-bridge': {
    poses: [
      {
        ...beforeBridge,
        leftLeg: { foot: [0.4, 0.1], knee: [0.3, 1, 0] },
        rightLeg: { thigh: [125, 2], shin: [118], ankle: 95 },
      },
      {
        ...bridge,
        leftLeg: { foot: [0.4, 0.1], knee: [0.3, 1, 0] },
        rightLeg: { thigh: [116, 2], shin: [116], ankle: 95 },
      },
    ],
    gear: [mat(0, 1.7)],
    from: 22,
  },
  'cable-kickback': {
    poses: [
      {
        hips: [-0.02, 0.92],
        lean: 24,
        arms: onTheTower,
        leftLeg: { foot: [0, 0.09] },
        rightLeg: { thigh: [18, 2], shin: [0], ankle: 92 },
      },
      {
        hips: [-0.02, 0.92],
        lean: 28,
        arms: onTheTower,
        leftLeg: { foot: [0, 0.09] },
        rightLeg: { thigh: [-40, 2], shin: [-46], ankle: 95 },
      },
    ],
    gear: [cableTo([0.58, 0.12, 0.1], rightAnkle)],
    from: 15,
  },
  'donkey-kick': {
    poses: [
      { ...allFours, rightLeg: kneelingLeg, leftLeg: kneelingLeg },
      { ...allFours, rightLeg: { thigh: [-92, 4], shin: [-176], ankle: 92 }, leftLeg: kneelingLeg },
    ],
    gear: [mat(0.05, 1.5)],
    from: 20,
  },
  'fire-hydrant': {
    poses: [
      { ...allFours, rightLeg: kneelingLeg, leftLeg: kneelingLeg },
      { ...allFours, rightLeg: { thigh: [0, 72], shin: [-90], ankle: 110 }, leftLeg: kneelingLeg },
    ],
    gear: [mat(0.05, 1.5)],
    from: 76,
    above: 22,
  },
  clamshell: {
    poses: [
      {
        ...onTheSide,
        rightLeg: { thigh: [90, 42], shin: [90, -42], ankle: 100 },
        leftLeg: { thigh: [82, -42], shin: [80, 42], ankle: 100 },
      },
      {
        ...onTheSide,
        rightLeg: { thigh: [90, 42], shin: [90, -42], ankle: 100 },
        leftLeg: { thigh: [117, -23], shin: [45, 23], ankle: 100 }, // the heels stay together
      },
    ],
    gear: [mat(0, 1.9, 0.8), loopAtKnees],
    from: 15,
    above: 22,
  },
  'side-leg-raise': {
    poses: [
      {
        ...onTheSide,
        rightLeg: { thigh: [89, 22], shin: [90, -20], ankle: 100 },
        leftLeg: { thigh: [88, 0], shin: [88], ankle: 92 },
      },
      {
        ...onTheSide,
        rightLeg: { thigh: [89, 22], shin: [90, -20], ankle: 100 },
        leftLeg: { thigh: [130, 0], shin: [130], ankle: 92 },
      },
    ],
    gear: [mat(0, 1.9, 0.8)],
    from: 12,
    above: 16,
  },
  'hip-abduction-machine': {
    poses: [
      {
        ...sitting,
        lean: -10,
        arms: { touch: [0.02, -0.52, 0.24], elbow: [-1, 0, 0.4] },
        legs: { thigh: [88, 2], shin: [4, 2], ankle: 92 },
      },
      {
        ...sitting,
        lean: -10,
        arms: { touch: [0.02, -0.52, 0.24], elbow: [-1, 0, 0.4] },
        legs: { thigh: [88, 38], shin: [4, 10], ankle: 92 },
      },
    ],
    gear: [
      seat,
      pad('behind', 0.02, 0.6, false),
      ({ legs: { right, left } }) =>
        [right, left].flatMap(({ knee, hip }) => {
          // Gives 1 for the right leg and -1 for the left, so one set of numbers serves both pads.
          // The sign comes from the hip, which keeps its side of the middle line however far the
          // knees open or close. The hips must lie off that line: at 0 the sign would be 0 and the
          // outward offsets would vanish.
          const side = Math.sign(hip[2]);
          // Finds the centre of the pad, 0.08 behind the knee and 0.085 outside it, so that it
          // rests against the outer thigh. A right knee at [0.44, 0.55, 0.2] gives [0.36, 0.55,
          // 0.285], and a left knee at -0.2 gives -0.285. Since it is worked out from the posed
          // knee, the pad moves out with the leg as the thigh opens from 2 to 38.
          const [x, y, z] = [knee[0] - 0.08, knee[1], knee[2] + side * 0.085];
          // The first rod is the pad, 0.16 long and slightly slanted: for the centre [0.36, 0.55,
          // 0.285] it runs from x 0.27, z 0.265 to x 0.43, z 0.305. The second is its lever, from
          // the pad's outer side down to a fixed point at [0.12, 0.36, 0.1], mirrored for the
          // left. That lower end stays still, so the lever swings as the knees part. The flatMap
          // around this joins the two pairs into one flat list, the form the other gear functions
          // return as well.
          return [
            rod([x - 0.09, y, z - side * 0.02], [x + 0.07, y, z + side * 0.02], 0.04, PAD),
            rod([x, y, z + side * 0.02], [0.12, 0.36, side * 0.1], 0.016, FRAME),
          ];
        }),
    ],
    from: 62,
  },
  'kettlebell-swing': {
    poses: [
      {
        hips: [-0.28, 0.76],
        lean: 64,
        nod: -22,
        arms: { grip: [-0.12, 0.5, 0.03], elbow: [-1, 0, 0.2] },
        legs: { foot: [0, 0.27], toes: 22, knee: [1, 0, 0.6] },
      },
      {
        hips: [0.0, 0.91],
        lean: -3,
        arms: { grip: [0.58, 1.36, 0.05], elbow: [0, -1, 0.5] },
        legs: { foot: [0, 0.27], toes: 22, knee: [1, 0, 0.6] },
      },
    ],
    gear: [kettlebell()],
    seconds: 0.8,
    rest: 0.1,
    from: 28,
  },
  'banded-walk': {
    poses: [
      {
        hips: [-0.15, 0.76, -0.02],
        lean: 24,
        nod: -14,
        arms: onHips,
        legs: { foot: [0, 0.13], knee: [1, 0, 0.15] },
      },
      {
        hips: [-0.15, 0.74, 0.1],
        lean: 24,
        nod: -14,
        arms: onHips,
        rightLeg: { foot: [0, 0.42], knee: [1, 0, 0.15] },
        leftLeg: { foot: [0, 0.13], knee: [1, 0, 0.15] },
      },
    ],
    gear: [loopAtKnees],
    from: 72,
  },
  'cable-pull-through': {
    poses: [
      {
        hips: [-0.26, 0.8],
        lean: 72,
        nod: -22,
        arms: { grip: [-0.14, 0.48, 0.03], elbow: [-1, 0, 0.2] },
        legs: { foot: [0, 0.27], toes: 20, knee: [1, 0, 0.6] },
      },
      {
        hips: [0, 0.91],
        arms: { grip: [0.13, 0.8, 0.08], elbow: [-1, 0, 0.5] },
        legs: { foot: [0, 0.27], toes: 20, knee: [1, 0, 0.6] },
      },
    ],
    gear: [cable([-0.95, 0.14, 0], 'rope')],
    from: 35,
  },
  'standing-abduction': {
    poses: [
      {
        ...standing,
        rightArm: onHips,
        leftArm: { grip: [0.02, 1.03, 0.64], elbow: [-0.5, -1, 0.3] },
        leftLeg: { foot: [0, 0.06] },
        rightLeg: { thigh: [2, 4], shin: [2, 4] },
      },
      {
        ...standing,
        tilt: -5,
        rightArm: onHips,
        leftArm: { grip: [0.02, 1.03, 0.64], elbow: [-0.5, -1, 0.3] },
        leftLeg: { foot: [0, 0.06] },
        rightLeg: { thigh: [0, 38], shin: [0, 38] },
      },
    ],
    gear: [cableTo([0, 0.12, -0.62], rightAnkle)],
    from: 78,
  },
  'banded-kickback': {
    poses: [
      {
        ...standing,
        lean: 14,
        arms: onHips,
        leftLeg: { foot: [0, 0.09] },
        rightLeg: { thigh: [4, 3], shin: [-8] },
      },
      {
        ...standing,
        lean: 20,
        arms: onHips,
        leftLeg: { foot: [0, 0.09] },
        rightLeg: { thigh: [-32, 3], shin: [-38] },
      },
    ],
    gear: [
      ({ legs: { right, left } }) =>
        [-0.05, 0.05].map((aside) =>
          rod(
            [right.ankle[0] + aside, right.ankle[1] + 0.06, right.ankle[2]],
            [left.ankle[0] + aside, left.ankle[1] + 0.06, left.ankle[2]],
            0.011,
            [240, 140, 60],
          ),
        ),
    ],
    from: 20,
  },
};
