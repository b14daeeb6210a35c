/*
 * Builds a table of calf and shin movements, keyed by name. A movement pairs a list of body poses,
 * in order from the start of the lift to its end, with the gear drawn around the body. The raises
 * on a step share one height and two leg positions, so a change to those constants moves several
 * entries at once. Some gear is a function that receives the joints of the posed figure, which
 * lets shoulder and knee pads follow the body while posts and bases stay at fixed points.
 */
import {
  barOnShoulders,
  box,
  dumbbells,
  FRAME,
  legPress,
  PAD,
  pad,
  rod,
  seat,
  step,
  wall,
} from '../figure/gear';
import type { Arm, Leg, Pose } from '../figure/Pose';
import type { Movement } from '../Movement';
import { hanging, onHips, sitting } from './starts';

/**
 * Serves both as the height in the foot positions and as the height of the block under them. With
 * two separate numbers the feet could float above the block or sink into it.
 */
const STEP = 0.1;
/**
 * The negative angle drops the heel below the ball of the foot. The single-leg raise spreads this
 * value and replaces foot, so there only the -16 is taken from here.
 */
const low: Leg = { foot: [0, 0.09, STEP], heel: -16 };
/**
 * The foot matches low, so the ball stays planted while the heel turns 58 degrees, from -16 to 42.
 * The hips are typed by hand to suit, rising from 0.99 to 1.1 in onStep, so a new angle here needs
 * new hips there and in the single-leg and donkey raises.
 */
const high: Leg = { foot: [0, 0.09, STEP], heel: 42 };

/** The balls of the feet on a step, the heels first below it, then high. */
const onStep = (arms: Arm, lean = 0): Pose[] => [
  { hips: [0.0, 0.99], lean, arms, legs: low },
  { hips: [0.09, 1.1], lean, arms, legs: high },
];

/**
 * Built once and shared by several entries, so a change for one of them shows in the others too.
 */
const stepUnderToes = step(0.3, STEP, 0.34, 0.6);

/** Calves and shins. */
export const calves: Record<string, Movement> = {
  'barbell-calf-raise': {
    poses: onStep({ touch: [-0.07, 0, 0.34], elbow: [-0.6, -1, 0.3] }, 2),
    gear: [barOnShoulders(-0.085, 0), stepUnderToes],
    from: 25,
  },
  'dumbbell-calf-raise': {
    poses: onStep(hanging),
    gear: [dumbbells(), stepUnderToes],
    from: 25,
  },
  'calf-raise': { poses: onStep(onHips), gear: [stepUnderToes], from: 25 },
  'calf-raise-machine': {
    poses: onStep({ touch: [0.14, 0.02, 0.17], elbow: [0.6, -1, 0.3] }),
    gear: [
      stepUnderToes,
      ({ arms: { right, left }, spine }) => [
        ...[right, left].map(({ shoulder: [x, y, z] }) =>
          box([x, y + 0.095, z * 0.85], [0.2, 0.07, 0.12], PAD),
        ),
        ...[right, left].map(({ shoulder: [x, y, z] }) =>
          rod([x, y + 0.12, z * 0.85], [0.72, 1.5, z * 0.85], 0.02, FRAME),
        ),
        box([0.76, 0.88, 0], [0.07, 1.76, 0.36], FRAME),
        box([0.5, 0.02, 0], [0.9, 0.04, 0.5], FRAME),
      ],
    ],
    from: 20,
  },
  'single-leg-calf-raise': {
    poses: [
      {
        hips: [0.0, 0.99],
        rightArm: hanging,
        leftArm: { grip: [0.4, 1.2, 0.2], elbow: [0, -1, 0.4] },
        rightLeg: { ...low, foot: [0, 0.06, STEP] },
        leftLeg: { thigh: [12, 2], shin: [-58], ankle: 115 },
      },
      {
        hips: [0.09, 1.1],
        rightArm: hanging,
        leftArm: { grip: [0.4, 1.2, 0.2], elbow: [0, -1, 0.4] },
        rightLeg: { ...high, foot: [0, 0.06, STEP] },
        leftLeg: { thigh: [12, 2], shin: [-58], ankle: 115 },
      },
    ],
    gear: [
      dumbbells([1, 0, 0], 'right'),
      stepUnderToes,
      () => [box([0.46, 0.7, -0.2], [0.05, 1.4, 0.05], FRAME)],
    ],
    from: 25,
  },
  'seated-calf-raise': {
    poses: [-14, 38].map((heel) => ({
      ...sitting,
      hips: [0, 0.57] as [number, number],
      arms: { grip: [0.36, 0.72, 0.14], elbow: [-0.6, -0.3, 1] } as Arm,
      legs: { foot: [0.42, 0.12, 0.08], heel },
    })),
    gear: [
      seat,
      step(0.68, 0.08, 0.26, 0.5),
      ({ legs: { right, left } }) => {
        // One knee is enough, because both legs get the same pose and the pad is centred between
        // them, 0.5 wide. With the knee at x 0.4, y 0.6, the pad's centre is at 0.33, 0.7, and the
        // lever starts there, so pad and lever rise together as the heels lift.
        const [x, y] = right.knee;
        return [
          box([x - 0.07, y + 0.1, 0], [0.16, 0.08, 0.5], PAD),
          rod([x - 0.07, y + 0.1, 0], [0.95, 0.3, 0], 0.022, FRAME),
          box([0.97, 0.15, 0], [0.07, 0.3, 0.07], FRAME),
          box([0.6, 0.02, 0], [0.9, 0.04, 0.1], FRAME),
        ];
      },
    ],
    from: 22,
  },
  'leg-press-calf-raise': {
    poses: [66, 112].map((ankle) => ({
      hips: [0, 0.45] as [number, number],
      lean: -66,
      arms: { touch: [0.04, -0.5, 0.26], elbow: [-1, 0, 0.6] } as Arm,
      legs: { thigh: [116, 6], shin: [111, -2], ankle } as Leg,
    })),
    gear: [pad('behind', -0.14, 0.75), legPress],
    from: 15,
  },
  'donkey-calf-raise': {
    poses: [
      {
        hips: [-0.05, 0.98],
        lean: 84,
        nod: -12,
        arms: { upper: [10, 2], fore: [90, -8] },
        legs: low,
      },
      {
        hips: [0.05, 1.09],
        lean: 96,
        nod: -12,
        arms: { upper: [-10, 2], fore: [90, -8] },
        legs: high,
      },
    ],
    gear: [
      stepUnderToes,
      () => [box([0.68, 0.64, 0], [0.46, 0.08, 0.6]), box([0.72, 0.3, 0], [0.08, 0.6, 0.4], FRAME)],
    ],
    from: 15,
  },
  'wall-sit-calf-raise': {
    poses: [0, 34].map((heel) => ({
      hips: [-0.43, 0.54] as [number, number],
      arms: { upper: [0, 10], fore: [10, 4] } as Arm,
      legs: { foot: [0, 0.12], heel } as Leg,
    })),
    gear: [wall(-0.6, 1.5)],
    from: 30,
  },
  'tibialis-raise': {
    poses: [92, 62].map((ankle) => ({
      hips: [-0.24, 0.9] as [number, number],
      lean: -2,
      arms: { upper: [-6, 10], fore: [4, 4] } as Arm,
      legs: { thigh: [15, 2], shin: [15], ankle } as Leg,
    })),
    gear: [wall(-0.41, 1.8)],
    from: 30,
  },
};
