/*
 * Describes motions as lists of key poses with their gear, and draws somebody at any second of
 * such a motion. `drawActor` finds the motion by name, here or in the exercise atlas, works out
 * which two poses the second falls between, mixes them and leaves the drawing to `drawPerson`.
 * Motions repeat without end, so their last pose has to equal the first, or the figure would jump.
 * Gear is a function of the posed skeleton, which is how poles and pedals follow the body.
 */
import type { Gear } from '../../atlas/figure/gear';
import { box, FRAME, PAD, rod, RUBBER, STEEL } from '../../atlas/figure/gear';
import type { Arm, Leg, Pose } from '../../atlas/figure/Pose';
import { colour } from '../../atlas/figure/shapes';
import { mixPoses } from '../../atlas/mixPoses';
import { movements } from '../../atlas/movements';
import { drawPerson, type Look, type Stand } from './person';
import { mirrored, standing, walking } from '../../atlas/movements/starts';

/** Somebody in motion: poses to go through in a round, and what they use. */
interface Motion {
  /**
   * The last pose repeats the first to close the round. A single pose stands still.
   */
  poses: Pose[];
  gear: Gear[];
  /** For one pose to the next. */
  seconds: number;
}

const pumped: Arm = { upper: [40, 8], fore: [125, -10] };
const drawnBack: Arm = { upper: [-48, 12], fore: [38, 2] };

/** In the air, the left leg ahead. */
const flight: Pose = {
  hips: [0, 0.98],
  lean: 8,
  rightArm: pumped,
  leftArm: drawnBack,
  rightLeg: { thigh: [-24, 2], shin: [-82, 2], ankle: 118 },
  leftLeg: { thigh: [48, 3], shin: [-6, 2], ankle: 88 },
};

/** The left foot bears the weight. */
const support: Pose = {
  hips: [0, 0.93],
  lean: 7,
  arms: { upper: [-4, 9], fore: [82, -4] },
  rightLeg: { thigh: [16, 2], shin: [-92, 2], ankle: 112 },
  leftLeg: { thigh: [4, 2], shin: [-16, 2], ankle: 96 },
};

/**
 * The callback gets a pose and a pair of legs, right before left, and joins them. The same strides
 * serve walking, poles and hiking.
 */
const strides = walking((pose, [rightLeg, leftLeg]) => ({ ...pose, rightLeg, leftLeg }));

/**
 * Each pole starts close to its fist and ends 0.42 behind it at height 0. It keeps the fist's z,
 * so the poles don't lean sideways.
 */
const poles: Gear = ({ arms }) =>
  [arms.right.fist, arms.left.fist].map(([x, y, z]) =>
    rod([x + 0.04, y + 0.08, z], [x - 0.42, 0, z], 0.009, colour('#e8502e')),
  );

/**
 * Both boxes hang behind the third point of the spine, so the rucksack moves along with the trunk.
 */
const rucksack: Gear = ({ spine }) => {
  const [x, y] = spine[2]!;
  return [
    box([x - 0.19, y - 0.02, 0], [0.2, 0.46, 0.32], colour('#e07b2e'), -4),
    box([x - 0.31, y - 0.1, 0], [0.07, 0.22, 0.24], colour('#b85a1c'), -4),
  ];
};

/**
 * The first and third numbers go round a circle of radius 0.16, by `turn` in degrees. At 0 they
 * are 0.3 and 0.44, the highest point; at 90 they are 0.46 and 0.28, the foremost.
 */
const pedal = (turn: number): Leg => {
  const angle = (turn * Math.PI) / 180;
  return { foot: [0.3 + Math.sin(angle) * 0.16, 0.1, 0.28 + Math.cos(angle) * 0.16], heel: 8 };
};

/**
 * The rim is 28 short rods; the last one ends at part 28, a full circle on, and so meets the
 * first. The seven spokes go to every fourth of these points. `turn` is in radians and shifts rim
 * and spokes together.
 */
const wheel = (x: number, turn: number) => {
  const [y, radius, parts] = [0.34, 0.33, 28];
  const on = (part: number, reach: number): [number, number, number] => {
    const angle = (part / parts) * 2 * Math.PI + turn;
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach, 0];
  };
  return [
    ...Array.from({ length: parts }, (_, part) =>
      rod(on(part, radius), on(part + 1, radius), 0.018, RUBBER),
    ),
    ...Array.from({ length: 7 }, (_, part) => rod(on(part * 4, 0.02), on(part * 4, radius), 0.003)),
    rod([x, y, -0.04], [x, y, 0.04], 0.025, FRAME),
  ];
};

const bicycle =
  (paint: string): Gear =>
  ({ legs: { right, left } }) => {
    const frame = colour(paint);
    const [x, y] = right.ball;
    // The angle of the right foot around the pedal axle at (0.3, 0.3) drives the wheels, so they
    // can't get out of step with the legs. Where `atan2` jumps by a full circle the wheels jump by
    // three, which can't be seen; a factor that isn't whole would show there.
    const turn = 3 * Math.atan2(y - 0.3, x - 0.3); // three for one of the pedals
    return [
      ...wheel(-0.22, turn),
      ...wheel(0.88, turn),
      box([-0.04, 0.87, 0], [0.26, 0.05, 0.14], PAD),
      rod([-0.03, 0.85, 0], [0.27, 0.3, 0], 0.02, frame),
      rod([0.02, 0.74, 0], [0.65, 0.84, 0], 0.02, frame),
      rod([0.27, 0.3, 0], [0.67, 0.74, 0], 0.022, frame),
      rod([-0.22, 0.34, 0], [0.27, 0.3, 0], 0.014, frame),
      rod([-0.22, 0.34, 0], [0.02, 0.74, 0], 0.012, frame),
      rod([0.62, 1, 0], [0.68, 0.7, 0], 0.02, frame),
      rod([0.68, 0.7, 0], [0.88, 0.34, 0], 0.016, STEEL),
      rod([0.62, 1, 0], [0.68, 1.08, 0], 0.016, STEEL),
      rod([0.68, 1.08, -0.23], [0.68, 1.08, 0.23], 0.016, PAD),
      ...[right, left].map(({ ball }, side) =>
        rod([0.3, 0.3, side ? -0.05 : 0.05], [ball[0], ball[1] - 0.03, side ? -0.07 : 0.07], 0.012),
      ),
    ];
  };

/**
 * The grip lies on the handlebar that `bicycle` draws at (0.68, 1.08), and the pedals are half a
 * turn apart. Changing one of these numbers means changing the bicycle too.
 */
const riding = (turn: number): Pose => ({
  hips: [-0.02, 0.98],
  lean: 34,
  nod: -18,
  arms: { grip: [0.68, 1.08, 0.2], elbow: [-0.3, -1, 0.4] },
  rightLeg: pedal(turn),
  leftLeg: pedal(turn + 180),
});

/**
 * `run` passes four ways of 0.17 seconds, so its round takes 0.68. The rides list 360 after 270 to
 * come back to the pose at 0.
 */
const motions: Record<string, Motion> = {
  run: {
    poses: [flight, support, mirrored(flight), mirrored(support), flight],
    gear: [],
    seconds: 0.17,
  },
  walk: { poses: strides, gear: [], seconds: 0.28 },
  'walk-with-poles': { poses: strides, gear: [poles], seconds: 0.28 },
  hike: { poses: strides, gear: [rucksack, poles], seconds: 0.3 },
  ride: { poses: [0, 90, 180, 270, 360].map(riding), gear: [bicycle('#2f9bd8')], seconds: 0.22 },
  'ride-red': {
    poses: [0, 90, 180, 270, 360].map(riding),
    gear: [bicycle('#d8343c')],
    seconds: 0.22,
  },
  'on-top': {
    poses: [
      {
        ...standing,
        arms: { upper: [0, 142], fore: [0, 158] },
        legs: { foot: [0, 0.2], toes: 14 },
      },
    ],
    gear: [],
    seconds: 1,
  },
  'on-top-with-rucksack': {
    poses: [
      {
        ...standing,
        arms: { touch: [0.05, -0.42, 0.19], elbow: [-0.6, 0, 1] },
        legs: { foot: [0, 0.14], toes: 10 },
      },
    ],
    gear: [rucksack],
    seconds: 1,
  },
};

/** One of ours or a movement of the exercise atlas. */
function motionNamed(name: string): Motion {
  // A name in `motions` wins over a movement of the atlas with the same name.
  const own = motions[name];
  if (own) return own;
  const movement = movements[name];
  if (!movement) throw new Error(`Nobody can do "${name}"`);
  const { poses, round, gear = [], seconds = 1.2 } = movement;
  // A movement that is no round is played there and back: poses a, b, c become a, b, c, b, a,
  // which closes the round.
  return { poses: round ? poses : [...poses, ...poses.slice(0, -1).reverse()], gear, seconds };
}

/**
 * Only `does` is required. `top`, `bottom` and `hair` count only together with `person`; without
 * it the whole look is the author's.
 */
export type Actor = Partial<Look & Stand> & { does: string; moment?: number };

/**
 * Draws somebody so many seconds after they began; `moment` is their start, a share of the round.
 * An actor who isn't described looks as the author does.
 */
export function drawActor(
  { does, moment = 0, at = [0.5, 0.9], metre = 0.3, from = 20, ...described }: Actor,
  author: Look,
  seconds: number,
  pixels: number,
): Promise<Buffer> {
  const motion = motionNamed(does);
  // Five poses have four ways between them. A single pose counts as one way, which avoids dividing
  // by zero below.
  const ways = Math.max(1, motion.poses.length - 1);
  // The share of the round, with full rounds dropped, times the ways. For `run` after 0.255
  // seconds: 0.255 / 0.68 is 0.375, times 4 is 1.5, so halfway from the second pose to the third.
  // Neither `moment` nor `seconds` may be negative, as the index would be too.
  const place = ((moment + seconds / (ways * motion.seconds)) % 1) * ways;
  const index = Math.floor(place);
  const pose = motion.poses[index]!;
  // Only a single pose has no next one; it is mixed with itself.
  const next = motion.poses[index + 1] ?? pose;
  return drawPerson(
    mixPoses(pose, next, place - index),
    motion.gear,
    described.person ? { ...described, person: described.person } : author,
    { at, metre, from },
    pixels,
  );
}
