/*
 * Builds a table of whole-body and endurance movements as pose lists with timing and, where
 * needed, gear. Movements that alternate sides describe one stride and get the other from
 * mirrored, while the bike computes its feet from an angle. Gear functions read the posed joints,
 * so cranks, sliding seat and rowing handle follow the body. The treadmill entry rewrites the
 * poses from walking: a foot is lifted by 0.15 plus 0.14 times its x, which matches the 8 degree
 * tilt of the belt, so a foot at x 0.2 stands 0.028 higher than one at 0.
 */
import { box, disc, FRAME, mat, PAD, rod, RUBBER, STEEL, step } from '../figure/gear';
import type { Arm, Leg, Pose } from '../figure/Pose';
import type { Movement } from '../Movement';
import { mirrored, plank, standing, walking } from './starts';

/**
 * Gives one arm of a running stride, so a stride calls it twice, with true for one side and false
 * for the other. Upper arm and forearm angles are both measured from the same upright, not from
 * each other: 38 and 128 differ by 90, -44 and 42 by 86, which keeps the elbow bent at about a
 * right angle in both swings.
 */
const runningArms = (forward: boolean): Arm =>
  forward ? { upper: [38, 6], fore: [128, -8] } : { upper: [-44, 8], fore: [42, 0] };

/**
 * Two poses with nothing between them, for a movement where the change of sides needs no moment in
 * the middle. The stride must therefore set its left and right limbs apart, as the bear crawl
 * does, or the two poses would look alike.
 */
const there = (stride: Pose): Pose[] => [stride, mirrored(stride)];

/** Both feet on the ground for a moment, between one leg and the other. */
const landing: Pose = {
  hips: [0, 0.935],
  lean: 3,
  arms: { upper: [0, 6], fore: [84, -4] },
  legs: { thigh: [8, 2], shin: [-8], ankle: 92 },
};
/**
 * The landing sits in the middle so that the legs pass through a stance on both feet instead of
 * swapping directly in the air. The order matters to the callers: high-knees and butt-kicks give
 * picture as [0, 2], the places of the two strides, and an extra pose in front would shift them.
 */
const onBothSides = (stride: Pose): Pose[] => [stride, landing, mirrored(stride)];

/**
 * The second pose of the burpee, and the one that fixes where the hands stand. The third pose
 * reuses these arms, and the plank after it repeats the same palm point, so the hands stay at x
 * 0.34 while the feet travel from 0 to -0.62 and then -1.1. Move the palm here and the plank's
 * copy has to move as well, or the hands will slide.
 */
const squatOnHands: Pose = {
  hips: [-0.14, 0.37],
  lean: 62,
  nod: -18,
  arms: { palm: [0.34, 0.035, 0.2], elbow: [-1, 0, 0.5], fingers: [1, 0, 0] },
  legs: { foot: [0, 0.15], heel: 25, knee: [1, 0, 0] },
};

/** Landed on the right leg, so far to the right. */
const leap = (aside: number): Pose => ({
  hips: [-0.14, 0.72, aside],
  lean: 38,
  nod: -18,
  rightArm: { upper: [-30, 24], fore: [-10, 16] },
  leftArm: { upper: [52, -10], fore: [80, -22] },
  rightLeg: { thigh: [50, 5], shin: [-24, 3], ankle: 68 },
  leftLeg: { thigh: [-12, -30], shin: [-72, -26], ankle: 120 },
});
/**
 * The airborne pose between the two landings of the skater jumps. The hips are at 0.96 against
 * 0.72 in leap, which gives the jump its rise of 0.24, and they carry no sideways number because
 * the body is crossing the middle. Arms and legs are set for both sides together, so the pose
 * suits a jump in either direction.
 */
const flight: Pose = {
  hips: [-0.1, 0.96],
  lean: 26,
  nod: -14,
  arms: { upper: [8, 12], fore: [34, 0] },
  legs: { thigh: [22, 4], shin: [-38, 2], ankle: 112 },
};

/**
 * Places one foot on the pedal circle for a crank angle in degrees. The bike passes turn for the
 * right leg and turn + 180 for the left, which keeps the feet opposite each other. Its list runs
 * from 0 to 360, so the last pose equals the first and the round closes without a jump.
 */
const pedal = (turn: number): Leg => {
  // Math.sin and Math.cos take radians, so 90 degrees becomes about 1.571.
  const angle = (turn * Math.PI) / 180;
  // The foot circles around x 0.3 and height 0.28 with radius 0.16. Turn 0 gives height 0.44, the
  // top; 90 gives x 0.46, the front; 180 gives height 0.12, the bottom. The crank axle in the gear
  // has the same height, 0.28, so changing one means changing the other.
  return { foot: [0.3 + Math.sin(angle) * 0.16, 0.1, 0.28 + Math.cos(angle) * 0.16], heel: 8 };
};

/** Whole body and endurance. */
export const cardio: Record<string, Movement> = {
  'jumping-jack': {
    poses: [
      { ...standing, arms: { upper: [0, 8], fore: [0, 6] }, legs: { foot: [0, 0.07] } },
      {
        hips: [0, 0.91],
        arms: { upper: [0, 150], fore: [0, 166] },
        legs: { foot: [0, 0.34], toes: 12, heel: 12 },
      },
    ],
    seconds: 0.45,
    rest: 0.05,
    from: 78,
  },
  burpee: {
    poses: [
      {
        ...standing,
        arms: { palm: [0.03, 0.88, 0.24], elbow: [-1, 0, 0.5], fingers: [0.1, -1, 0] },
        legs: { foot: [0, 0.15], heel: 0 },
      },
      squatOnHands,
      {
        hips: [-0.22, 0.56],
        lean: 88,
        nod: -14,
        arms: squatOnHands.arms,
        legs: { foot: [-0.62, 0.13, 0.06], heel: 66, knee: [1, 0, 0] },
      },
      {
        ...plank,
        hips: [-0.12, 0.41],
        arms: { palm: [0.34, 0.035, 0.2], elbow: [-1, 0, 0.5] },
        legs: { foot: [-1.1, 0.12], heel: 72 },
      },
    ],
    picture: [0, 1, 3],
    seconds: 0.45,
    rest: 0.05,
    from: 22,
  },
  'high-knees': {
    poses: onBothSides({
      hips: [0, 0.98],
      lean: 2,
      rightArm: runningArms(false),
      leftArm: runningArms(true),
      rightLeg: { thigh: [92, 3], shin: [4], ankle: 95 },
      leftLeg: { thigh: [0, 2], shin: [-6], ankle: 112 },
    }),
    seconds: 0.24,
    rest: 0,
    picture: [0, 2],
    from: 32,
  },
  'butt-kicks': {
    poses: onBothSides({
      hips: [0, 0.98],
      lean: 4,
      rightArm: runningArms(true),
      leftArm: runningArms(false),
      rightLeg: { thigh: [4, 3], shin: [-138], ankle: 130 },
      leftLeg: { thigh: [2, 2], shin: [-6], ankle: 112 },
    }),
    seconds: 0.24,
    rest: 0,
    picture: [0, 2],
    from: 28,
  },
  'skater-jumps': {
    poses: [leap(0.3), flight, mirrored(leap(-0.3))],
    picture: [0, 2],
    seconds: 0.4,
    rest: 0.05,
    from: 75,
  },
  'box-jump': {
    poses: [
      {
        hips: [-0.2, 0.58],
        lean: 38,
        pelvis: 32,
        nod: -18,
        arms: { upper: [-42, 10], fore: [-26, 6] },
        legs: { foot: [0, 0.13] },
      },
      {
        hips: [0.3, 1.2],
        lean: 18,
        arms: { upper: [76, 10], fore: [104, 6] },
        legs: { foot: [0.38, 0.13, 0.52], heel: 20 },
      },
      {
        hips: [0.52, 0.94],
        lean: 32,
        pelvis: 26,
        nod: -14,
        arms: { upper: [50, 10], fore: [86, 6] },
        legs: { foot: [0.66, 0.14, 0.45] },
      },
    ],
    picture: [0, 2],
    gear: [step(0.76, 0.45, 0.56, 0.62)],
    seconds: 0.45,
    rest: 0.15,
    from: 22,
  },
  'treadmill-walk': {
    poses: walking((pose, [right, left]) => ({
      ...pose,
      hips: [0, 1.07],
      lean: 6,
      rightLeg: {
        ...right,
        foot: [right.foot[0], 0.08, right.foot[2] + 0.15 + right.foot[0] * 0.14],
      },
      leftLeg: { ...left, foot: [left.foot[0], 0.08, left.foot[2] + 0.15 + left.foot[0] * 0.14] },
    })),
    round: true,
    picture: [0, 2],
    gear: [
      () => [
        box([0.02, 0.12, 0], [1.5, 0.05, 0.5], RUBBER, 8),
        box([0.02, 0.1, 0.28], [1.5, 0.08, 0.06], FRAME, 8),
        box([0.02, 0.1, -0.28], [1.5, 0.08, 0.06], FRAME, 8),
        box([0.74, 0.68, 0.28], [0.05, 1.14, 0.05], FRAME, 8),
        box([0.74, 0.68, -0.28], [0.05, 1.14, 0.05], FRAME, 8),
        box([0.65, 1.26, 0], [0.06, 0.22, 0.62], PAD, 20),
        box([0.7, 0.07, 0], [0.1, 0.14, 0.5], FRAME),
      ],
    ],
    seconds: 0.35,
    from: 28,
  },
  'stationary-bike': {
    poses: [0, 90, 180, 270, 360].map((turn) => ({
      hips: [-0.02, 0.98],
      lean: 34,
      nod: -18,
      arms: { grip: [0.68, 1.08, 0.2], elbow: [-0.3, -1, 0.4] } as Arm,
      rightLeg: pedal(turn),
      leftLeg: pedal(turn + 180),
    })),
    picture: [0],
    round: true,
    gear: [
      ({ legs: { right, left } }) => [
        box([-0.04, 0.86, 0], [0.26, 0.05, 0.16], PAD),
        rod([-0.04, 0.84, 0], [0.25, 0.35, 0], 0.03, FRAME),
        rod([0.25, 0.35, 0], [0.62, 0.95, 0], 0.03, FRAME),
        rod([0.62, 0.95, 0], [0.62, 1.08, 0], 0.022, FRAME),
        rod([0.68, 1.08, -0.23], [0.68, 1.08, 0.23], 0.018, PAD),
        rod([0.62, 1.08, 0], [0.68, 1.08, 0], 0.02, PAD),
        disc([0.72, 0.3, -0.03], [0.72, 0.3, 0.03], 0.25, RUBBER),
        disc([0.72, 0.3, -0.035], [0.72, 0.3, 0.035], 0.05, STEEL),
        rod([0.72, 0.3, 0], [0.25, 0.35, 0], 0.03, FRAME),
        box([-0.25, 0.02, 0], [0.08, 0.04, 0.5], FRAME),
        box([0.85, 0.02, 0], [0.08, 0.04, 0.5], FRAME),
        rod([0.25, 0.35, 0], [-0.25, 0.04, 0], 0.025, FRAME),
        ...[right, left].map(({ ball }, k) =>
          rod([0.43, 0.28, k ? -0.04 : 0.04], [ball[0], ball[1] - 0.03, k ? -0.06 : 0.06], 0.014),
        ),
      ],
    ],
    seconds: 0.3,
    rest: 0,
    from: 15,
  },
  'rowing-machine': {
    poses: [
      {
        hips: [-0.02, 0.42],
        lean: 22,
        arms: { grip: [0.66, 0.72, 0.12], elbow: [0, -1, 0.5] },
        legs: { foot: [0.42, 0.1, 0.16], heel: 12 },
      },
      {
        hips: [-0.42, 0.42],
        lean: -18,
        arms: { grip: [-0.32, 0.72, 0.12], elbow: [-1, -0.2, 0.5] },
        legs: { foot: [0.34, 0.1, 0.16] },
      },
    ],
    gear: [
      ({ arms: { right, left }, hips }) => [
        box([-0.05, 0.24, 0], [1.7, 0.05, 0.08], FRAME),
        box([-0.82, 0.12, 0], [0.06, 0.24, 0.36], FRAME),
        box([hips[0], 0.3, 0], [0.26, 0.05, 0.28], PAD),
        box([0.62, 0.3, 0], [0.05, 0.3, 0.4], PAD, -35),
        disc([0.98, 0.34, -0.08], [0.98, 0.34, 0.08], 0.24, RUBBER),
        box([0.98, 0.03, 0], [0.1, 0.06, 0.5], FRAME),
        rod(right.fist, left.fist, 0.016, PAD),
        rod([0.86, 0.52, 0], [right.fist[0], right.fist[1], 0], 0.006, RUBBER),
      ],
    ],
    seconds: 1,
    rest: 0.1,
    from: 15,
  },
  'bear-crawl': {
    poses: there({
      hips: [-0.02, 0.56],
      lean: 94,
      nod: -20,
      rightArm: { palm: [0.62, 0.035, 0.2], elbow: [-1, 0, 0.4] },
      leftArm: { palm: [0.4, 0.035, 0.2], elbow: [-1, 0, 0.4] },
      rightLeg: { foot: [-0.52, 0.12], heel: 62 },
      leftLeg: { foot: [-0.3, 0.12], heel: 62 },
    }),
    gear: [mat(0, 1.9)],
    seconds: 0.8,
    from: 30,
  },
};
