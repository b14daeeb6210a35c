/*
 * Builds a table of chest movements, mostly as two poses: the start and the far end of the effort.
 * Presses and push-ups come from small builders that keep the body or the hands fixed between the
 * poses, and the other entries are written out. Hand grips are points in the scene, not offsets
 * from the shoulder, so benches, dip bars and grips have to be kept in agreement by hand. Machine
 * levers, cables and bands are drawn from the posed fists and so follow the arms.
 */
import {
  band,
  barbell,
  box,
  cableTo,
  dipBars,
  dumbbells,
  FRAME,
  leftFist,
  mat,
  PAD,
  pad,
  rightFist,
  rod,
  seat,
} from '../figure/gear';
import type { Arm, Pose } from '../figure/Pose';
import type { Shape } from '../figure/shapes';
import type { Movement } from '../Movement';
import { plank, sitting, standing } from './starts';

/** On a flat bench, the soles on the floor. */
const onBench: Pose = { hips: [0, 0.56], lean: -90, legs: { foot: [0.42, 0.2], toes: 15 } };
/**
 * Same hips as the flat bench, but the trunk leans back 55 degrees instead of 90. The grips of the
 * incline presses are typed for this angle, as is the pad behind the back, so a new lean needs new
 * numbers in both.
 */
const onIncline: Pose = { hips: [0, 0.56], lean: -55, legs: { foot: [0.44, 0.2], toes: 15 } };

/**
 * Makes the two ends of a press from one body position: arms stretched first, then lowered. Only
 * the grip differs between them. In the bench press it falls from height 1.15 to 0.71, and the
 * arms have to bend to reach it, with elbow giving the direction in which they do.
 */
const press = (start: Pose, up: Arm['grip'], down: Arm['grip'], elbow: Arm['elbow']): Pose[] => [
  { ...start, arms: { grip: up, elbow } },
  { ...start, arms: { grip: down, elbow } },
];

/**
 * The out value is how far each hand stands from the middle line: 0.25 for the normal push-up,
 * 0.05 for the diamond.
 */
const pushUp = (out: number): Pose[] => {
  // Wide hands let the elbows flare to the side (0.8), narrow ones keep them closer to the body
  // (0.45). With the limit at 0.15, a value of exactly 0.15 counts as narrow.
  const elbow: Arm['elbow'] = out > 0.15 ? [-1, 0.3, 0.8] : [-1, 0.2, 0.45];
  // One arms value goes into both poses, so the palms stay planted while the body sinks.
  const arms: Arm = { palm: [0, 0.035, out], elbow };
  // The lowered pose keeps the body in one line: the trunk leans 87 while thigh and shin are both
  // at -87. Change one of the three and the figure bends at the hip or knee.
  return [
    { ...plank, arms },
    {
      ...plank,
      hips: [-0.42, 0.2],
      lean: 87,
      nod: -22,
      arms,
      legs: { thigh: [-87, 3], shin: [-87], ankle: 92 },
    },
  ];
};

/** The arms of a machine, from the hands to a bar behind the seat that holds them. */
const leversTo =
  (x: number, y: number, out: number) =>
  ({
    arms: { right, left },
  }: {
    /**
     * Asks only for the two fists, so a figure with more joints fits as well. The points are typed
     * as plain number lists, without a fixed length.
     */
    arms: { right: { fist: readonly number[] }; left: { fist: readonly number[] } };
  }): Shape[] => [
    rod([x, y, -out], [x, y, out], 0.025, FRAME),
    box([x - 0.05, y / 2, 0], [0.07, y, 0.1], FRAME),
    ...[right, left].flatMap(({ fist }, k) => {
      // The right arm comes first, so k is 0 for it and side is 1; the left gets -1. Swapping the
      // array order would cross the levers over the body.
      const side = k ? -1 : 1;
      // The cast tells the type checker that there are three numbers but checks nothing at run
      // time.
      const [a, b, c] = fist as [number, number, number];
      // Three rods joined end to end: an upright handle through the fist, a link outwards, and the
      // lever back to the bar. With x -0.32, y 1.5, out 0.42 and a fist at [0.52, 0.95, 0.22], the
      // handle spans heights 0.88 to 1.02, the link ends at [0.5, 1.05, 0.42] and the lever at
      // [-0.32, 1.5, 0.42]. Ends that meet repeat the same sums, so change them in pairs.
      return [
        rod([a, b - 0.07, c], [a, b + 0.07, c], 0.016, PAD),
        rod([a, b + 0.07, c], [a - 0.02, b + 0.1, side * out], 0.016, FRAME),
        rod([a - 0.02, b + 0.1, side * out], [x, y, side * out], 0.018, FRAME),
      ];
    }),
  ];

/** Chest. */
export const chest: Record<string, Movement> = {
  'bench-press': {
    poses: press(onBench, [-0.48, 1.15, 0.29], [-0.34, 0.71, 0.29], [0.5, -1, 0.9]),
    gear: [pad(), barbell()],
    from: 40,
    above: 16,
  },
  'incline-press': {
    poses: press(onIncline, [-0.37, 1.42, 0.29], [-0.2, 0.94, 0.29], [0.2, -1, 0.8]),
    gear: [pad('behind', -0.02, 0.74), seat, barbell()],
    from: 40,
  },
  'dumbbell-press': {
    poses: press(onBench, [-0.48, 1.16, 0.16], [-0.29, 0.74, 0.33], [1, -1, 0.7]),
    gear: [pad(), dumbbells([0, 0, 1])],
    from: 40,
    above: 16,
  },
  'incline-dumbbell-press': {
    poses: press(onIncline, [-0.37, 1.43, 0.16], [-0.14, 0.92, 0.33], [0.7, -1, 0.7]),
    gear: [pad('behind', -0.02, 0.74), seat, dumbbells([0, 0, 1])],
    from: 40,
  },
  'close-grip-press': {
    poses: press(onBench, [-0.48, 1.15, 0.16], [-0.3, 0.72, 0.16], [1, -0.8, 0.3]),
    gear: [pad(), barbell()],
    from: 40,
    above: 16,
  },
  fly: {
    poses: [
      { ...onBench, arms: { upper: [180, 8], fore: [180, 0] } },
      { ...onBench, arms: { upper: [176, 84], fore: [178, 60] } },
    ],
    gear: [pad(), dumbbells()],
    from: 68,
    above: 16,
  },
  dip: {
    poses: [
      {
        hips: [-0.04, 1.28],
        lean: 6,
        arms: { grip: [0, 1.15, 0.27], elbow: [-1, 0, 0.4] },
        legs: { thigh: [4, 2], shin: [-62], ankle: 120 },
      },
      {
        hips: [-0.14, 0.95],
        lean: 26,
        arms: { grip: [0, 1.15, 0.27], elbow: [-1, 0.3, 0.4] },
        legs: { thigh: [0, 2], shin: [-72], ankle: 120 },
      },
    ],
    gear: [dipBars(0, 1.13, 0.27)],
    from: 30,
  },
  'push-up': { poses: pushUp(0.25), from: 22 },
  'diamond-push-up': { poses: pushUp(0.05), from: 40 },
  'knee-push-up': {
    poses: [
      {
        hips: [-0.446, 0.303],
        lean: 55,
        nod: -8,
        arms: { palm: [0, 0.035, 0.25], elbow: [-1, 0.3, 0.8] },
        legs: { thigh: [-55, 3], shin: [-112], ankle: 150 },
      },
      {
        hips: [-0.375, 0.14],
        lean: 80,
        nod: -20,
        arms: { palm: [0, 0.035, 0.25], elbow: [-1, 0.3, 0.8] },
        legs: { thigh: [-80, 3], shin: [-122], ankle: 150 },
      },
    ],
    gear: [mat(-0.5, 1.5)],
    from: 22,
  },
  'incline-push-up': {
    poses: [
      {
        hips: [-0.443, 0.705],
        lean: 49,
        arms: { palm: [0, 0.48, 0.24], elbow: [-1, 0.3, 0.8] },
        legs: { thigh: [-49, 3], shin: [-49], ankle: 82 },
      },
      {
        hips: [-0.306, 0.5],
        lean: 66,
        nod: -12,
        arms: { palm: [0, 0.48, 0.24], elbow: [-1, 0.3, 0.8] },
        legs: { thigh: [-66, 3], shin: [-66], ankle: 88 },
      },
    ],
    gear: [
      () => [
        box([0.1, 0.41, 0], [0.34, 0.08, 0.95]),
        box([0.1, 0.19, 0], [0.08, 0.38, 0.7], FRAME),
      ],
    ],
    from: 22,
  },
  'cable-crossover': {
    poses: [
      {
        hips: [-0.04, 0.9],
        lean: 14,
        arms: { upper: [60, 78], fore: [66, 68] },
        rightLeg: { foot: [0.16, 0.09] },
        leftLeg: { foot: [-0.24, 0.09], heel: 20 },
      },
      {
        hips: [-0.04, 0.9],
        lean: 16,
        arms: { upper: [38, 14], fore: [46, -14] },
        rightLeg: { foot: [0.16, 0.09] },
        leftLeg: { foot: [-0.24, 0.09], heel: 20 },
      },
    ],
    gear: [cableTo([-0.1, 1.8, 0.92], rightFist), cableTo([-0.1, 1.8, -0.92], leftFist)],
    from: 72,
  },
  'chest-press-machine': {
    poses: [
      { ...sitting, lean: -6, arms: { grip: [0.12, 0.93, 0.3], elbow: [-1, -0.3, 0.8] } },
      { ...sitting, lean: -6, arms: { grip: [0.52, 0.95, 0.22], elbow: [-0.4, -0.6, 1] } },
    ],
    gear: [seat, pad('behind', 0.02, 0.74, false), leversTo(-0.32, 1.5, 0.42)],
    from: 38,
  },
  'pec-deck': {
    poses: [
      { ...sitting, lean: -4, arms: { upper: [80, 72], fore: [172, 4] } },
      { ...sitting, lean: -4, arms: { upper: [86, 6], fore: [172, -6] } },
    ],
    gear: [seat, pad('behind', 0.02, 0.74, false), leversTo(-0.32, 1.6, 0.42)],
    from: 62,
  },
  'band-press': {
    poses: [
      {
        ...standing,
        arms: { grip: [0.12, 1.24, 0.24], elbow: [-1, -0.3, 0.7] },
        rightLeg: { foot: [0.2, 0.1] },
        leftLeg: { foot: [-0.2, 0.1], heel: 12 },
      },
      {
        ...standing,
        arms: { grip: [0.56, 1.3, 0.14], elbow: [-0.4, -0.6, 1] },
        rightLeg: { foot: [0.2, 0.1] },
        leftLeg: { foot: [-0.2, 0.1], heel: 12 },
      },
    ],
    gear: [band(rightFist, [-0.17, 1.22, 0.2], [-0.17, 1.22, -0.2], leftFist)],
    from: 28,
  },
};
