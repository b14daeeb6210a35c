/*
 * Works out where a body's joints are, in metres, from the angles and places of a pose.
 * `poseSkeleton` goes from the hips up the spine to the head, then hangs the arms on the chest and
 * the legs on the pelvis. A limb given by directions is laid bone by bone; one given a place for
 * its hand or foot gets its elbow or knee from `bend`. `side` is 1 for the right, along z, and -1
 * for the left, so one description serves both.
 */
import type { Arm, Leg, Pose } from './Pose';
import { add, along, cross, dot, length, normalize, rotate, scale, subtract } from './vector';
import type { Vector } from './vector';

/** Lengths of bones in metres, the same for everybody, so that a pose fits all. */
const THIGH = 0.43;
const SHIN = 0.43;
const UPPER_ARM = 0.29;
const FOREARM = 0.26;
const WRIST_TO_FIST = 0.075;
const ANKLE_HEIGHT = 0.08;
const ANKLE_TO_BALL = 0.13;
const TOES = 0.06;
/**
 * Together 0.5, which `spineAt` in body.ts counts on.
 */
const SPINE = [0.12, 0.13, 0.25] as const;

export interface Frame {
  forward: Vector;
  up: Vector;
  right: Vector;
}

export interface ArmBones {
  shoulder: Vector;
  elbow: Vector;
  wrist: Vector;
  fist: Vector;
  /** How far the hand stays behind where it should be. */
  gap: number;
  /** From the wrist, or from the knuckles of a fist. */
  fingers: Vector;
  isFlat: boolean;
}

export interface LegBones {
  gap: number;
  hip: Vector;
  knee: Vector;
  ankle: Vector;
  heel: Vector;
  ball: Vector;
  toes: Vector;
}

export interface Skeleton {
  hips: Vector;
  pelvis: Frame;
  /** From the pelvis to between the shoulders. */
  spine: [Vector, Vector, Vector, Vector];
  chest: Frame;
  head: Frame;
  arms: { right: ArmBones; left: ArmBones };
  legs: { right: LegBones; left: LegBones };
}

export interface Widths {
  shoulders: number;
  hips: number;
}

const RIGHT: Vector = [0, 0, 1];

/**
 * Turns first and leans second, so the turn is about the trunk's own length. A lean of 90 lays
 * `up` along x.
 */
function frame(lean: number, turn: number): Frame {
  const [forward, right] = [rotate([1, 0, 0], [0, 1, 0], turn), rotate(RIGHT, [0, 1, 0], turn)];
  const bend = (axis: Vector) => rotate(axis, RIGHT, -lean);
  return { forward: bend(forward), right: bend(right), up: bend([0, 1, 0]) };
}

const turnFrame = (from: Frame, axis: Vector, degrees: number): Frame => ({
  forward: rotate(from.forward, axis, degrees),
  up: rotate(from.up, axis, degrees),
  right: rotate(from.right, axis, degrees),
});

export function poseSkeleton(pose: Pose, widths: Widths): Skeleton {
  const {
    lean = 0,
    turn = 0,
    twist = 0,
    tilt = 0,
    nod = 0,
    look = 0,
    ear = 0,
    shoulders = [0, 0],
  } = pose;
  const hips: Vector = [pose.hips[0], pose.hips[1], pose.hips[2] ?? 0];
  const pelvis = frame(pose.pelvis ?? lean, turn);
  let chest = frame(lean, turn);
  // The tilt uses the `forward` that the twist has already moved, so swapping the two would give
  // another chest.
  chest = turnFrame(chest, chest.up, twist);
  chest = turnFrame(chest, chest.forward, tilt);
  let head = turnFrame(chest, chest.right, -nod);
  head = turnFrame(turnFrame(head, head.forward, ear), head.up, look);

  const loin = along(hips, [pelvis.up, SPINE[0]]);
  // The middle piece halves the bend between pelvis and chest. Upright with the hips at 0.94, the
  // neck comes to 1.44.
  const ribs = along(loin, [normalize(add(pelvis.up, chest.up)), SPINE[1]]);
  const neck = along(ribs, [chest.up, SPINE[2]]);

  const [forward, up] = shoulders;
  const arm = (side: 1 | -1, bones: Arm = {}) => {
    const aside = along(neck, [chest.right, side * widths.shoulders]);
    const shoulder = along(aside, [chest.up, up - 0.02], [chest.forward, forward]);
    return poseArm(shoulder, side, bones, { neck, chest });
  };
  const leg = (side: 1 | -1, bones: Leg = {}) =>
    poseLeg(along(hips, [pelvis.right, side * widths.hips]), side, bones, pelvis);

  // `rightArm` replaces `arms` as a whole: what it leaves out falls back to the defaults, not to
  // `arms`. The same goes for the other limbs.
  return {
    hips,
    pelvis,
    spine: [hips, loin, ribs, neck],
    chest,
    head,
    arms: {
      right: arm(1, pose.rightArm ?? pose.arms),
      left: arm(-1, pose.leftArm ?? pose.arms),
    },
    legs: {
      right: leg(1, pose.rightLeg ?? pose.legs),
      left: leg(-1, pose.leftLeg ?? pose.legs),
    },
  };
}

/**
 * The angles are the room's, not the chest's, so leaning doesn't carry a limb along. [90, 30]
 * gives 0.87 forward and 0.5 outward.
 */
function direction([pitch, out = 0]: [number, number?], side: number): Vector {
  const [p, o] = [(pitch * Math.PI) / 180, (out * Math.PI) / 180];
  return [Math.sin(p) * Math.cos(o), -Math.cos(p) * Math.cos(o), Math.sin(o) * side];
}

const sided = ([x, y, out]: readonly [number, number, number], side: number): Vector => [
  x,
  y,
  out * side,
];

const from = ({ forward, up, right }: Frame, [x, y, out]: [number, number, number], side: number) =>
  along([0, 0, 0], [forward, x], [up, y], [right, out * side]);

function poseArm(
  shoulder: Vector,
  side: 1 | -1,
  { upper = [0], fore = upper, hand = fore, grip, palm, touch, elbow: pole, fingers }: Arm,
  { neck, chest }: { neck: Vector; chest: Frame },
): ArmBones {
  // `grip` and `palm` are places in the room, while `touch` moves with the chest.
  const target = grip ?? palm;
  const place = target ? sided(target, side) : touch && add(neck, from(chest, touch, side));
  if (!place) {
    const elbow = along(shoulder, [direction(upper, side), UPPER_ARM]);
    const on = direction(fore, side);
    const wrist = along(elbow, [on, FOREARM]);
    const held = direction(hand, side);
    const fist = along(wrist, [held, WRIST_TO_FIST]);
    return {
      shoulder,
      elbow,
      wrist,
      fist,
      gap: 0,
      fingers: fingers ? sided(fingers, side) : held,
      isFlat: false,
    };
  }
  // A fist continues the forearm in a straight line, so both count as one bone of 0.335; for a
  // palm it's the wrist that has to arrive.
  const forearm = palm ? FOREARM : FOREARM + WRIST_TO_FIST;
  const towards = pole ? sided(pole, side) : from(chest, [-0.5, -0.7, 0.5], side);
  const { joint: elbow, gap } = bend(shoulder, place, UPPER_ARM, forearm, towards);
  const on = normalize(subtract(place, elbow));
  const wrist = along(elbow, [on, FOREARM]);
  const flat = normalize(sided(fingers ?? [1, 0, 0], side));
  return {
    shoulder,
    elbow,
    wrist,
    fist: along(wrist, [palm ? flat : on, WRIST_TO_FIST]),
    gap,
    fingers: palm || fingers ? flat : on,
    isFlat: !!palm,
  };
}

function poseLeg(
  hip: Vector,
  side: 1 | -1,
  { thigh = [0], shin = thigh, ankle: bent = 90, foot, heel = 0, toes = 8, knee: pole }: Leg,
  pelvis: Frame,
): LegBones {
  if (!foot) {
    const [upper, lower] = [direction(thigh, side), direction(shin, side)];
    const knee = along(hip, [upper, THIGH]);
    const ankle = along(knee, [lower, SHIN]);
    // The way the shin faces. When the shin points nearly along the pelvis's side axis this gets
    // too short to rely on, and the pelvis's forward is used.
    const front = cross(pelvis.right, lower);
    const axis = normalize(cross(lower, length(front) > 0.5 ? front : pelvis.forward));
    // At 90 the foot is square to the shin, at 180 in line with it.
    const on = rotate(lower, axis, 180 - bent);
    const sole = rotate(on, axis, -90);
    return footFrom(hip, knee, ankle, on, scale(sole, -1));
  }
  const [x, out, y = 0] = foot;
  const on = rotate([1, 0, 0], [0, 1, 0], -toes * side);
  // The ball stays put and the foot turns about it: with `heel` 30 the ankle rises from 8 to about
  // 13 cm and comes about 6 cm forward.
  const ball = along([x, y, out * side], [on, ANKLE_TO_BALL]);
  const axis = cross(on, [0, 1, 0]);
  const raised = rotate(on, axis, -heel);
  const up = rotate([0, 1, 0], axis, -heel);
  const ankle = along(ball, [raised, -ANKLE_TO_BALL], [up, ANKLE_HEIGHT]);
  const towards = pole ? sided(pole, side) : add(scale(pelvis.forward, 1), scale(on, 0.5));
  const { joint: knee, gap } = bend(hip, ankle, THIGH, SHIN, towards);
  // `gap` must follow the spread, which brings a 0. Past 20 degrees the toes stay level while the
  // heel rises.
  return { ...footFrom(hip, knee, ankle, raised, up, heel > 20 ? on : raised), gap };
}

/** `up` is the foot's own, away from the sole. Toes don't go into the floor, they bend on it. */
function footFrom(hip: Vector, knee: Vector, ankle: Vector, on: Vector, up: Vector, toe = on) {
  const ball = along(ankle, [on, ANKLE_TO_BALL], [up, -ANKLE_HEIGHT + 0.03]);
  const isOnFloor = ball[1] + toe[1] * TOES < 0.025;
  // A foot that points straight down has no level part of its own; `up` then tells which way the
  // toes go.
  const onFloor = () => normalize([on[0] + up[0], 0, on[2] + up[2]]);
  return {
    gap: 0,
    hip,
    knee,
    ankle,
    heel: along(ankle, [on, -0.035], [up, -ANKLE_HEIGHT + 0.035]),
    ball,
    toes: along(ball, [isOnFloor ? onFloor() : toe, TOES]),
  };
}

/** Finds the joint between two bones that lead from one place to another. */
function bend(
  start: Vector,
  end: Vector,
  first: number,
  second: number,
  towards: Vector,
): { joint: Vector; gap: number } {
  const way = subtract(end, start);
  const far = length(way);
  // Two bones of 0.43 over a distance of 0.8 meet 0.4 along the line and 0.16 aside from it. Over
  // 0.9 the reach ends at 0.8599: the limb is all but straight and `gap` is 0.04.
  const reach = Math.min(far, first + second - 1e-4);
  const on = normalize(way);
  const share = (first ** 2 - second ** 2 + reach ** 2) / (2 * reach);
  const aside = Math.sqrt(Math.max(0, first ** 2 - share ** 2));
  // Only the part of `towards` that is square to the line counts, so it must not run along the
  // line.
  const across = normalize(subtract(towards, scale(on, dot(towards, on))));
  return { joint: along(start, [on, share], [across, aside]), gap: far - reach };
}
