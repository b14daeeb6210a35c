/*
 * Covers a skeleton with simple shapes for one of two builds. `bodyIn` poses the bones with the
 * build's widths, then lays trunk, head, arms and legs over them. All are limbs with a radius at
 * each end, and a ball is a limb without length. Pieces of an arm or leg share their end points,
 * so no gap opens when a joint bends. Bones are equally long in both builds; widths, thickness and
 * colours differ.
 */
import type { Pose } from './Pose';
import { colour, type Colour, type Limb, type Shape } from './shapes';
import { poseSkeleton, type ArmBones, type Frame, type LegBones, type Skeleton } from './Skeleton';
import { add, along, mix, normalize, scale, subtract, type Vector } from './vector';

export type Person = 'male' | 'female';

/**
 * Sizes are in metres, and those of arms, legs, hand and seat are radii. In `trunk` the depth is a
 * slice's radius, and the width reaches only to the middle of its round end: 0.1 and 0.1 make 0.2
 * to each side.
 */
interface Build {
  shoulders: number;
  hips: number;
  /** From the crotch to the shoulders: height along the spine, half width, depth, set forward. */
  trunk: [height: number, width: number, depth: number, forward: number][];
  arm: { shoulder: number; biceps: number; elbow: number; forearm: number; wrist: number };
  leg: { hip: number; thigh: number; knee: number; calf: number; ankle: number };
  hand: number;
  seat: number;
  skin: Colour;
  hair: Colour;
  top: Colour;
  /** Of shorts or leggings. */
  bottom: Colour;
  shoe: Colour;
}

/**
 * The rows of a trunk must rise in height, as `trunk` takes the first one at or above each slice.
 */
const builds: Record<Person, Build> = {
  male: {
    shoulders: 0.185,
    hips: 0.092,
    trunk: [
      [-0.06, 0.05, 0.085, -0.005],
      [0.02, 0.072, 0.1, -0.01],
      [0.12, 0.07, 0.092, 0],
      [0.22, 0.074, 0.094, 0.004],
      [0.34, 0.088, 0.108, 0.01],
      [0.42, 0.1, 0.1, 0.006],
      [0.485, 0.09, 0.068, -0.006],
    ],
    arm: { shoulder: 0.062, biceps: 0.053, elbow: 0.04, forearm: 0.043, wrist: 0.028 },
    leg: { hip: 0.092, thigh: 0.086, knee: 0.056, calf: 0.056, ankle: 0.035 },
    hand: 0.036,
    seat: 0.088,
    skin: colour('#e3ab86'),
    hair: colour('#4a3428'),
    top: colour('#2f7de1'),
    bottom: colour('#27324a'),
    shoe: colour('#f0f3f7'),
  },
  female: {
    shoulders: 0.162,
    hips: 0.092,
    trunk: [
      [-0.06, 0.055, 0.086, -0.006],
      [0.02, 0.085, 0.098, -0.012],
      [0.12, 0.062, 0.078, -0.002],
      [0.2, 0.052, 0.074, 0.002],
      [0.32, 0.064, 0.09, 0.012],
      [0.41, 0.076, 0.082, 0.006],
      [0.48, 0.07, 0.056, -0.006],
    ],
    arm: { shoulder: 0.048, biceps: 0.041, elbow: 0.033, forearm: 0.035, wrist: 0.023 },
    leg: { hip: 0.09, thigh: 0.08, knee: 0.051, calf: 0.05, ankle: 0.031 },
    hand: 0.03,
    seat: 0.09,
    skin: colour('#eab794'),
    hair: colour('#6b3d26'),
    top: colour('#e5526f'),
    bottom: colour('#34375c'),
    shoe: colour('#f0f3f7'),
  },
};

const SOLE = colour('#f08c3c');
const MOUTH = colour('#b9655a');
const TRUNK_SLICES = 16;

export const bodyIn = (pose: Pose, person: Person) => {
  const build = builds[person];
  const skeleton = poseSkeleton(pose, build);
  const shapes = [
    ...trunk(skeleton, build, person),
    ...head(skeleton, build, person),
    ...[skeleton.arms.right, skeleton.arms.left].flatMap((arm) => armShapes(arm, build, person)),
    ...[skeleton.legs.right, skeleton.legs.left].flatMap((leg) => legShapes(leg, build, person)),
  ];
  return { skeleton, shapes };
};

const limb = (
  from: Vector,
  to: Vector,
  fromRadius: number,
  toRadius: number,
  colour: Colour,
): Limb => ({ kind: 'limb', from, to, fromRadius, toRadius, colour, soft: true });

const ball = (middle: Vector, radius: number, colour: Colour) =>
  limb(middle, middle, radius, radius, colour);

/** Where a height along the spine is, and how the trunk is turned there. */
function spineAt(
  { spine, pelvis, chest }: Skeleton,
  height: number,
): { middle: Vector; at: Frame } {
  const [hips, loin, ribs, neck] = spine;
  // A curve that begins along the pelvis and ends along the chest.
  const t = Math.min(1, Math.max(0, height / 0.5));
  const u = 1 - t;
  // The points weigh in as in a Bézier curve: halfway 1/8, 3/8, 3/8 and 1/8. It passes near loin
  // and ribs, not through them, and heights aren't exact distances: upright, 0.25 lies about 0.20
  // above the hips.
  const onCurve = [hips, loin, ribs, neck].reduce<Vector>(
    (sum, point, k) => add(sum, scale(point, [u ** 3, 3 * u * u * t, 3 * u * t * t, t ** 3][k]!)),
    [0, 0, 0],
  );
  const blend = (axis: keyof Frame) => normalize(mix(pelvis[axis], chest[axis], t));
  const at = { forward: blend('forward'), up: blend('up'), right: blend('right') };
  // Below 0 and above 0.5 the trunk goes on straight; the lowest slice, at -0.06, needs this.
  const beyond = height < 0 ? height : Math.max(0, height - 0.5);
  return { middle: along(onCurve, [at.up, beyond]), at };
}

function trunk(skeleton: Skeleton, build: Build, person: Person): Shape[] {
  const rows = build.trunk;
  const [lowest, highest] = [rows[0]![0], rows.at(-1)![0]];
  const slices: Shape[] = [];
  // Both ends count, which makes 17 slices. They are about 3.4 cm apart and thicker than that, so
  // they close to one surface.
  for (let k = 0; k <= TRUNK_SLICES; k++) {
    const height = lowest + ((highest - lowest) * k) / TRUNK_SLICES;
    // The small allowance is for rounding: without it the top slice might find no row.
    const next = rows.findIndex(([top]) => top >= height - 1e-6);
    const [below, above] = [rows[Math.max(0, next - 1)]!, rows[next]!];
    // The lowest slice has the same row below and above, and would divide zero by zero.
    const share = above[0] === below[0] ? 0 : (height - below[0]) / (above[0] - below[0]);
    const eased = share * share * (3 - 2 * share);
    const [width, depth, forward] = [1, 2, 3].map(
      (row) => below[row]! + (above[row]! - below[row]!) * eased,
    ) as [number, number, number];
    const { middle, at } = spineAt(skeleton, height);
    const centre = along(middle, [at.forward, forward]);
    // The edge of the cloth falls between the fifth slice, at about 0.08, and the sixth, at about
    // 0.11.
    const cloth = height < 0.09 ? build.bottom : build.top;
    slices.push(
      limb(
        along(centre, [at.right, -width]),
        along(centre, [at.right, width]),
        depth,
        depth,
        cloth,
      ),
    );
  }
  const { pelvis, hips, chest, spine, arms } = skeleton;
  const neck = spine[3];
  const base = along(neck, [chest.up, -0.01], [chest.forward, -0.015]);
  // The slope to the shoulder takes its end from the arm, so it follows when the shoulders are
  // drawn up or forward.
  for (const side of [-1, 1]) {
    slices.push(
      ball(
        along(hips, [pelvis.right, side * 0.062], [pelvis.forward, -0.045], [pelvis.up, -0.035]),
        build.seat,
        build.bottom,
      ),
      // From the neck down to the shoulder.
      limb(
        along(base, [chest.up, 0.03], [chest.right, side * 0.025]),
        along(arms[side > 0 ? 'right' : 'left'].shoulder, [chest.right, side * -0.03]),
        0.048,
        build.arm.shoulder * 0.82,
        build.top,
      ),
    );
    if (person === 'female') {
      slices.push(
        ball(
          along(
            spineAt(skeleton, 0.345).middle,
            [chest.right, side * 0.062],
            [chest.forward, 0.055],
          ),
          0.058,
          build.top,
        ),
      );
    }
  }
  return slices;
}

function head({ spine, chest, head }: Skeleton, build: Build, person: Person): Shape[] {
  // `nape` is set further down, so nothing may call this before then.
  const at = (up: number, forward: number, right = 0) =>
    along(nape, [head.up, up], [head.forward, forward], [head.right, right]);
  const base = along(spine[3], [chest.up, 0.015], [chest.forward, -0.008]);
  // The head turns about this point: below it the neck follows the chest, above it everything
  // follows the head.
  const nape = along(base, [chest.up, 0.05]);
  const neckWidth = person === 'male' ? 0.054 : 0.044;
  const hair = (middle: Vector, radius: number) => ball(middle, radius, build.hair);
  // The hair is two balls set farther back than the skull. The upper one reaches 0.081 forward and
  // the skull 0.099, so the face stays free; at the back it goes 3 cm beyond the skull.
  return [
    limb(base, at(0.05, 0.008), neckWidth, neckWidth * 0.95, build.skin),
    ball(at(0.135, 0.012), 0.087, build.skin),
    limb(at(0.105, 0.028), at(0.06, 0.044), 0.068, 0.046, build.skin),
    limb(at(0.13, 0.094), at(0.108, 0.104), 0.009, 0.012, build.skin),
    ...[-1, 1].flatMap((side) => [
      limb(at(0.066, 0.0875), at(0.073, 0.082, side * 0.02), 0.0065, 0.005, MOUTH),
      ball(at(0.115, 0.005, side * 0.085), 0.018, build.skin),
      ball(at(0.135, 0.09, side * 0.031), 0.0105, build.hair),
    ]),
    hair(at(0.158, -0.012), 0.093),
    hair(at(0.13, -0.03), 0.085),
    ...(person === 'female'
      ? [
          hair(at(0.175, -0.12), 0.036),
          limb(at(0.16, -0.15), at(0.03, -0.17), 0.036, 0.016, build.hair),
        ]
      : []),
  ];
}

function armShapes(arm: ArmBones, build: Build, person: Person): Shape[] {
  const { shoulder, elbow, wrist, fist, fingers, isFlat } = arm;
  const sizes = build.arm;
  // A man's sleeve ends here, 13 cm down the upper arm, and is 5 mm wider than the arm that comes
  // out of it. A woman's arm is bare.
  const biceps = mix(shoulder, elbow, 0.45);
  const belly = mix(elbow, wrist, 0.25);
  const sleeve = person === 'male' ? build.top : build.skin;
  // A fist reaches 12 mm past its middle; a flat hand ends there and gets 7 cm of fingers as a
  // limb of their own.
  const knuckles = isFlat ? fist : along(fist, [fingers, 0.012]);
  return [
    limb(shoulder, biceps, sizes.shoulder, sizes.biceps + (person === 'male' ? 0.005 : 0), sleeve),
    limb(biceps, elbow, sizes.biceps, sizes.elbow, build.skin),
    limb(elbow, belly, sizes.elbow, sizes.forearm, build.skin),
    limb(belly, wrist, sizes.forearm, sizes.wrist, build.skin),
    limb(wrist, knuckles, sizes.wrist, isFlat ? build.hand * 0.75 : build.hand, build.skin),
    ...(isFlat
      ? [limb(fist, along(fist, [fingers, 0.07]), build.hand * 0.75, build.hand * 0.45, build.skin)]
      : []),
  ];
}

function legShapes(leg: LegBones, build: Build, person: Person): Shape[] {
  const { hip, knee, ankle, heel, ball: toeBall, toes } = leg;
  const sizes = build.leg;
  // Both builds wear cloth down to here. Below it a man's leg is bare, while leggings go on to the
  // ankle.
  const middle = mix(hip, knee, 0.5);
  const legging = person === 'female' ? build.bottom : build.skin;
  // The calf stands out behind the shin.
  const back = normalize(subtract(heel, toeBall));
  const calf = along(mix(knee, ankle, 0.28), [back, 0.014]);
  // Shorts stand out by 8 mm at the hem and half of that at the hip.
  const trouser = person === 'male' ? 0.008 : 0;
  // The sole is thinner than the shoe but moved 8 mm in the direction from ankle to heel, so 3 mm
  // of it show there (8 + 32 - 37).
  return [
    limb(hip, middle, sizes.hip + trouser / 2, sizes.thigh * 0.9 + trouser, build.bottom),
    limb(middle, knee, sizes.thigh * 0.9, sizes.knee, legging),
    limb(knee, calf, sizes.knee, sizes.calf, legging),
    limb(calf, ankle, sizes.calf, sizes.ankle, legging),
    limb(ankle, along(ankle, [subtract(heel, ankle), 0.4]), 0.036, 0.036, build.shoe),
    limb(heel, toeBall, 0.037, 0.038, build.shoe),
    limb(toeBall, toes, 0.038, 0.03, build.shoe),
    limb(
      along(heel, [normalize(subtract(heel, ankle)), 0.008]),
      along(toeBall, [normalize(subtract(heel, ankle)), 0.008]),
      0.032,
      0.033,
      SOLE,
    ),
  ];
}
