/*
 * Holds the key poses of the leg films, with the gear drawn around them. A pose sets hips and
 * trunk, then places limbs by a target (`foot`, `grip`, `touch`) or by angles (`thigh`, `shin`,
 * `upper`, `fore`), so a planted foot keeps one target while the hips travel. Simple gear comes
 * ready from the helpers; the machine rollers and the ball are functions that read the posed
 * joints and so follow the legs with no key positions of their own. The index spreads this table
 * first, so an equal key in a later table would replace the entry here.
 */
import {
  band,
  barbell,
  barOnShoulders,
  box,
  dumbbellInBothHands,
  dumbbells,
  FRAME,
  kettlebell,
  leftSole,
  legPress,
  PAD,
  pad,
  rightSole,
  rod,
  seat,
  step,
  wall,
} from '../figure/gear';
import { along } from '../figure/vector';
import type { Arm } from '../figure/Pose';
import type { Movement } from '../Movement';
import { hanging, onHips, sitting, standing, straight, wide } from './starts';

/**
 * `touch` is measured on the trunk, not in the room: the same value serves lean 3 and lean 74 in
 * the good morning, and the hands stay by the bar. Its -0.07 belongs with the -0.085 given to
 * `barOnShoulders` in the three films that use this arm, so move the two together. `barRack` works
 * with angles in the room and must turn them itself: at lean 20, 86, 254 and 120 become 66, 234
 * and 100.
 */
const onTheBack: Arm = { touch: [-0.07, 0, 0.34], elbow: [-0.6, -1, 0.3] };
/** The bar lies on the front of the shoulders, the elbows point forward. */
const barRack = (lean: number): Arm => ({
  upper: [86 - lean, 4],
  fore: [254 - lean, 0],
  hand: [120 - lean],
});

/** Thighs, front and back. */
export const legs: Record<string, Movement> = {
  'air-squat': {
    poses: [
      { ...standing, legs: wide },
      {
        hips: [-0.25, 0.48],
        lean: 36,
        pelvis: 30,
        nod: -18,
        arms: { upper: [88, 6], fore: [92, 2] },
        legs: wide,
      },
    ],
    from: 38,
  },
  'back-squat': {
    poses: [
      { hips: [-0.02, 0.93], lean: 3, arms: onTheBack, legs: wide },
      {
        hips: [-0.26, 0.47],
        lean: 40,
        pelvis: 32,
        nod: -22,
        arms: onTheBack,
        legs: wide,
      },
    ],
    gear: [barOnShoulders(-0.085, 0)],
    from: 40,
  },
  'front-squat': {
    poses: [
      { hips: [-0.02, 0.93], arms: barRack(0), legs: wide },
      {
        hips: [-0.18, 0.44],
        lean: 20,
        pelvis: 16,
        nod: -10,
        arms: barRack(20),
        legs: wide,
      },
    ],
    gear: [barOnShoulders(0.1, 0.045)],
    from: 40,
  },
  'goblet-squat': {
    poses: [
      {
        hips: [-0.02, 0.93],
        arms: { touch: [0.2, -0.13, 0.06], elbow: [0.3, -1, 0.5] },
        legs: wide,
      },
      {
        hips: [-0.19, 0.43],
        lean: 24,
        pelvis: 18,
        nod: -12,
        arms: { touch: [0.2, -0.13, 0.06], elbow: [0.3, -1, 0.2] },
        legs: { foot: [0, 0.2], toes: 25 },
      },
    ],
    gear: [kettlebell('both', [0, -1, 0])],
    from: 45,
  },
  'sumo-squat': {
    poses: [
      {
        hips: [-0.02, 0.85],
        lean: 4,
        arms: { grip: [0.08, 0.71, 0.05], elbow: [-0.3, 0, 1] },
        legs: { foot: [0, 0.36], toes: 40, knee: [0.6, 0, 1] },
      },
      {
        hips: [-0.1, 0.55],
        lean: 14,
        nod: -8,
        arms: { grip: [0.07, 0.4, 0.05], elbow: [-0.3, 0, 1] },
        legs: { foot: [0, 0.36], toes: 40, knee: [0.6, 0, 1] },
      },
    ],
    gear: [dumbbellInBothHands()],
    from: 60,
  },
  'jump-squat': {
    poses: [
      {
        hips: [-0.2, 0.56],
        lean: 36,
        pelvis: 30,
        nod: -16,
        arms: { upper: [-35, 10], fore: [-20, 6] },
        legs: { foot: [0, 0.14], toes: 12 },
      },
      {
        hips: [0, 1.13],
        lean: 2,
        arms: { upper: [60, 10], fore: [95, 6] },
        legs: { foot: [0, 0.12, 0.14], heel: 50, toes: 10 },
      },
    ],
    seconds: 0.6,
    rest: 0.1,
    from: 38,
  },
  'wall-sit': {
    poses: [0.82, 0.52].map((height) => ({
      hips: [-0.43, height] as [number, number],
      arms: { upper: [0, 10], fore: [10, 4] } as Arm,
      legs: { foot: [0, 0.12] },
    })),
    picture: [1],
    rest: 1,
    gear: [wall(-0.6)],
    from: 35,
  },
  'leg-press': {
    poses: [
      {
        hips: [0, 0.45],
        lean: -66,
        arms: { touch: [0.04, -0.5, 0.26], elbow: [-1, 0, 0.6] },
        legs: { thigh: [144, 6], shin: [123, -2], ankle: 98 },
      },
      {
        hips: [0, 0.45],
        lean: -66,
        arms: { touch: [0.04, -0.5, 0.26], elbow: [-1, 0, 0.6] },
        legs: { thigh: [190, 9], shin: [95, -4], ankle: 70 },
      },
    ],
    gear: [pad('behind', -0.14, 0.75), legPress],
    from: 20,
  },
  'leg-extension': {
    poses: [
      {
        ...sitting,
        lean: -8,
        arms: { touch: [0.02, -0.52, 0.24], elbow: [-1, 0, 0.4] },
        legs: { thigh: [88, 4], shin: [-8], ankle: 95 },
      },
      {
        ...sitting,
        lean: -8,
        arms: { touch: [0.02, -0.52, 0.24], elbow: [-1, 0, 0.4] },
        legs: { thigh: [88, 4], shin: [84], ankle: 85 },
      },
    ],
    gear: [
      seat,
      pad('behind', 0.02, 0.6, false),
      ({ legs: { right, left } }) => {
        // Half of each ankle, added to the origin, gives the point midway between them.
        const at = along([0, 0, 0], [right.ankle, 0.5], [left.ankle, 0.5]);
        // Moves that point by 0.3 of the heel-to-toe line, onto the front of the ankle. The
        // sideways part is set to 0, so turned-out toes cannot pull the roller off centre. As the
        // shin swings from -8 to 84 the foot turns with it, and the roller goes round from the
        // front to the upper side.
        const front = along(at, [
          [right.toes[0] - right.heel[0], right.toes[1] - right.heel[1], 0],
          0.3,
        ]);
        // The roller ends at z 0.2 and the lever runs just outside it at 0.24. The lever's other
        // end stays at x 0.42, y 0.5 whatever the pose, so it appears to swing about that point.
        return [
          rod([front[0], front[1], -0.2], [front[0], front[1], 0.2], 0.05, PAD),
          rod([front[0], front[1], 0.24], [0.42, 0.5, 0.24], 0.016, FRAME),
        ];
      },
    ],
    from: 18,
  },
  lunge: {
    poses: [
      standing,
      {
        hips: [0.43, 0.5],
        arms: hanging,
        rightLeg: { foot: [0.77, 0.1] },
        leftLeg: { foot: [0, 0.1], heel: 55 },
      },
    ],
    gear: [dumbbells()],
    from: 25,
  },
  'bodyweight-lunge': {
    poses: [
      { ...standing, arms: onHips },
      {
        hips: [0.43, 0.5],
        arms: onHips,
        rightLeg: { foot: [0.77, 0.1] },
        leftLeg: { foot: [0, 0.1], heel: 55 },
      },
    ],
    from: 25,
  },
  'barbell-reverse-lunge': {
    poses: [
      { ...standing, lean: 3, arms: onTheBack },
      {
        hips: [-0.3, 0.5],
        lean: 8,
        arms: onTheBack,
        rightLeg: { foot: [0, 0.1] },
        leftLeg: { foot: [-0.76, 0.1], heel: 55 },
      },
    ],
    gear: [barOnShoulders(-0.085, 0)],
    from: 30,
  },
  'side-lunge': {
    poses: [
      { ...standing, arms: { touch: [0.2, -0.12, 0.02], elbow: [0, -1, 0.6] } },
      {
        hips: [-0.2, 0.56, 0.42],
        lean: 34,
        nod: -14,
        arms: { touch: [0.2, -0.12, 0.02], elbow: [0, -1, 0.6] },
        rightLeg: { foot: [0, 0.6], toes: 14, knee: [1, 0, 0.2] },
        leftLeg: { foot: [0, 0.1], toes: 5, knee: [1, 0, 0] },
      },
    ],
    from: 75,
  },
  'bulgarian-squat': {
    poses: [
      {
        hips: [-0.06, 0.88],
        lean: 6,
        arms: hanging,
        rightLeg: { foot: [0.1, 0.1] },
        leftLeg: { thigh: [-2, 2], shin: [-97], ankle: 173 },
      },
      {
        hips: [-0.14, 0.52],
        lean: 16,
        arms: hanging,
        rightLeg: { foot: [0.1, 0.1] },
        leftLeg: { thigh: [-21, 2], shin: [-152], ankle: 118 },
      },
    ],
    gear: [
      dumbbells(),
      () => [
        box([-0.71, 0.42, 0], [0.36, 0.08, 0.7]),
        box([-0.71, 0.19, 0], [0.08, 0.38, 0.5], FRAME),
      ],
    ],
    from: 20,
  },
  'step-up': {
    poses: [
      {
        hips: [0.02, 0.9],
        lean: 12,
        arms: hanging,
        rightLeg: { foot: [0.38, 0.1, 0.4] },
        leftLeg: { foot: [0, 0.1], heel: 12 },
      },
      {
        hips: [0.4, 1.33],
        arms: hanging,
        rightLeg: { foot: [0.38, 0.1, 0.4] },
        leftLeg: { foot: [0.4, 0.1, 0.4] },
      },
    ],
    gear: [dumbbells(), step(0.5, 0.4, 0.5, 0.6)],
    from: 22,
  },
  deadlift: {
    poses: [
      {
        hips: [-0.32, 0.56],
        lean: 58,
        nod: -30,
        arms: { grip: [0.08, 0.225, 0.24] },
        legs: straight,
      },
      { ...standing, arms: { grip: [0.12, 0.83, 0.24] } },
    ],
    gear: [barbell()],
    from: 35,
  },
  'sumo-deadlift': {
    poses: [
      {
        hips: [-0.22, 0.49],
        lean: 50,
        nod: -24,
        arms: { grip: [0.06, 0.225, 0.15] },
        legs: { foot: [0, 0.38], toes: 35, knee: [0.7, 0, 1] },
      },
      {
        hips: [-0.02, 0.85],
        arms: { grip: [0.12, 0.76, 0.13] },
        legs: { foot: [0, 0.38], toes: 35, knee: [0.7, 0, 1] },
      },
    ],
    gear: [barbell()],
    from: 60,
  },
  'romanian-deadlift': {
    poses: [
      { ...standing, arms: { grip: [0.12, 0.83, 0.24] } },
      {
        hips: [-0.24, 0.84],
        lean: 72,
        nod: -22,
        arms: { grip: [0.12, 0.47, 0.24] },
        legs: straight,
      },
    ],
    gear: [barbell()],
    from: 30,
  },
  'romanian-deadlift-dumbbells': {
    poses: [
      { ...standing, arms: { grip: [0.14, 0.84, 0.16], elbow: [-1, 0, 0.4] } },
      {
        hips: [-0.24, 0.84],
        lean: 72,
        nod: -22,
        arms: { grip: [0.13, 0.47, 0.17], elbow: [-1, 0, 0.4] },
        legs: straight,
      },
    ],
    gear: [dumbbells([0, 0, 1])],
    from: 30,
  },
  'good-morning': {
    poses: [
      { ...standing, lean: 3, arms: onTheBack },
      { hips: [-0.24, 0.85], lean: 74, nod: -18, arms: onTheBack, legs: straight },
    ],
    gear: [barOnShoulders(-0.085, 0)],
    from: 30,
  },
  'single-leg-deadlift': {
    poses: [
      {
        ...standing,
        leftArm: onHips,
        rightArm: hanging,
        leftLeg: straight,
        rightLeg: { thigh: [0, 2] },
      },
      {
        hips: [-0.06, 0.92],
        lean: 78,
        nod: -18,
        leftArm: onHips,
        rightArm: { upper: [0, 4] },
        leftLeg: straight,
        rightLeg: { thigh: [-78, 2], shin: [-80], ankle: 100 },
      },
    ],
    gear: [dumbbells([1, 0, 0], 'right')],
    from: 15,
  },
  'lying-leg-curl': {
    poses: [
      {
        hips: [0, 0.62],
        lean: 90,
        nod: -20,
        arms: { grip: [0.66, 0.42, 0.2], elbow: [0.3, -0.4, 1] },
        legs: { thigh: [-92, 3], shin: [-92], ankle: 100 },
      },
      {
        hips: [0, 0.62],
        lean: 90,
        nod: -20,
        arms: { grip: [0.66, 0.42, 0.2], elbow: [0.3, -0.4, 1] },
        legs: { thigh: [-92, 3], shin: [-200], ankle: 90 },
      },
    ],
    gear: [
      pad('before', -0.36, 0.6),
      ({ legs: { right, left } }) => {
        // The roller is placed from this midpoint in two steps: towards the heel, then square to
        // the shin.
        const at = along([0, 0, 0], [right.ankle, 0.5], [left.ankle, 0.5]);
        // The heels are averaged like the ankles, so the difference between the two points stands
        // for both feet.
        const heel = along([0, 0, 0], [right.heel, 0.5], [left.heel, 0.5]);
        // First step, 0.3 of the way from ankle to heel in side view. With the ankle at x -0.8 and
        // the heel at -0.9, x becomes -0.83.
        const [x, y] = along(at, [[heel[0] - at[0], heel[1] - at[1], 0], 0.3]);
        // Knee to ankle in side view. It is not scaled to length 1, so the offset below is a share
        // of the shin.
        const shin = [at[0] - right.knee[0], at[1] - right.knee[1]] as const;
        // Second step: swapping the two parts and negating one gives a line square to the shin, on
        // the calf side. Lying flat, a shin of (-0.4, 0) moves the roller 0.072 up; upright, a
        // shin of (0, 0.4) moves it 0.072 towards the head. With the signs flipped it would land
        // on the front of the shin.
        const [px, py] = [x + shin[1] * 0.18, y - shin[0] * 0.18];
        // The lever and the short brace meet at the fixed point (-0.44, 0.55), so change it in
        // both rods or they come apart. Only the roller end of the lever follows the legs.
        return [
          rod([px, py, -0.2], [px, py, 0.2], 0.045, PAD),
          rod([px, py, 0.24], [-0.44, 0.55, 0.24], 0.016, FRAME),
          rod([-0.44, 0.55, 0.24], [-0.28, 0.44, 0.13], 0.02, FRAME),
        ];
      },
    ],
    from: 15,
  },
  'seated-leg-curl': {
    poses: [
      {
        ...sitting,
        lean: -15,
        arms: { touch: [0.02, -0.52, 0.24], elbow: [-1, 0, 0.4] },
        legs: { thigh: [90, 4], shin: [82], ankle: 85 },
      },
      {
        ...sitting,
        lean: -15,
        arms: { touch: [0.02, -0.52, 0.24], elbow: [-1, 0, 0.4] },
        legs: { thigh: [90, 4], shin: [-15], ankle: 85 },
      },
    ],
    gear: [
      seat,
      pad('behind', 0.02, 0.6, false),
      ({ legs: { right, left } }) => {
        // Here the roller is offset from the ankles directly, with no step towards the heel.
        const at = along([0, 0, 0], [right.ankle, 0.5], [left.ankle, 0.5]);
        // Left unscaled as in the lying curl, so 0.19 means 0.19 of a shin.
        const shin = [at[0] - right.knee[0], at[1] - right.knee[1]] as const;
        // The same quarter turn keeps the roller on the calf side. With the leg held out, a shin
        // of (0.4, 0) moves it 0.076 down, under the leg; hanging, a shin of (0, -0.4) moves it
        // 0.076 back, behind the leg.
        const [px, py] = [at[0] + shin[1] * 0.19, at[1] - shin[0] * 0.19];
        // The first two rods follow the legs. The last two, a padded bar and its post, are fixed,
        // which works because the thighs keep the angle 90 in both poses; change that angle and
        // these numbers need moving by hand.
        return [
          rod([px, py, -0.2], [px, py, 0.2], 0.045, PAD),
          rod([px, py, 0.24], [0.42, 0.5, 0.24], 0.016, FRAME),
          rod([0.3, 0.68, -0.2], [0.3, 0.68, 0.2], 0.045, PAD),
          rod([0.3, 0.68, 0], [0.2, 0.42, 0], 0.016, FRAME),
        ];
      },
    ],
    from: 18,
  },
  'ball-leg-curl': {
    poses: [
      {
        hips: [0, 0.3],
        lean: -106,
        nod: 16,
        arms: { palm: [-0.1, 0.035, 0.36], elbow: [0, 1, 1] },
        legs: { thigh: [106, 3], shin: [106], ankle: 95 },
      },
      {
        hips: [0, 0.42],
        lean: -120,
        nod: 26,
        arms: { palm: [-0.1, 0.035, 0.36], elbow: [0, 1, 1] },
        legs: { thigh: [178, 3], shin: [53], ankle: 95 },
      },
    ],
    gear: [
      ({ legs: { right } }) => {
        // Only x follows the heel, so the ball rolls in as the knees bend. The height 0.26 equals
        // the radius given to the rod below, which rests the ball on the floor at y 0; change both
        // together. A rod with the same point at both ends has no length and shows as a ball.
        const middle = [right.heel[0], 0.26, 0] as const;
        return [rod(middle, middle, 0.26, [90, 160, 208])];
      },
    ],
    from: 15,
  },
  'band-squat': {
    poses: [
      {
        ...standing,
        arms: { touch: [0.08, -0.02, 0.22], elbow: [0.4, -1, 0.4] },
        legs: wide,
      },
      {
        hips: [-0.22, 0.47],
        lean: 30,
        pelvis: 24,
        nod: -16,
        arms: { touch: [0.08, -0.02, 0.22], elbow: [0.4, -1, 0.4] },
        legs: wide,
      },
    ],
    gear: [
      band(
        ({ arms }) => arms.right.fist,
        rightSole,
        leftSole,
        ({ arms }) => arms.left.fist,
      ),
    ],
    from: 45,
  },
};
