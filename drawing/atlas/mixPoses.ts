import type { Pose } from './figure/Pose';

type Values = Record<string, unknown>;

/** A pose between two. What one of them leaves out counts as at rest there. */
export function mixPoses(from: Pose, to: Pose, share: number): Pose {
  return mix(spellOut(from), spellOut(to), share) as unknown as Pose;
}

/** Says everything that takes part in the mixing, also what follows from something else. */
function spellOut({ arms, legs, ...own }: Pose): Values {
  return {
    ...own,
    pelvis: own.pelvis ?? own.lean,
    rightArm: bothBones(own.rightArm ?? arms),
    leftArm: bothBones(own.leftArm ?? arms),
    rightLeg: bothBones(own.rightLeg ?? legs),
    leftLeg: bothBones(own.leftLeg ?? legs),
  };
}

const bothBones = (limb: object = {}): Values => {
  const { upper, fore = upper, hand = fore, thigh, shin = thigh, ...own } = limb as Values;
  return { ...own, ...(upper ? { upper, fore, hand } : {}), ...(thigh ? { thigh, shin } : {}) };
};

const AT_REST: Record<string, number> = { ankle: 90, toes: 8 };

/** If only one pose says where a joint points, it points there all the way. */
const HINTS = ['elbow', 'knee', 'fingers'];

function mix(from: Values, to: Values, share: number): Values {
  const keys = [...new Set([...Object.keys(from), ...Object.keys(to)])];
  return Object.fromEntries(keys.map((key) => [key, mixValue(key, from[key], to[key], share)]));
}

/** A foot that goes far makes a step. */
const liftFoot = ([x, out, y = 0]: number[], way: number, share: number) =>
  way < 0.3 ? [x, out, y] : [x, out, y + 0.1 * Math.sin(Math.PI * share)];

function mixValue(key: string, from: unknown, to: unknown, share: number): unknown {
  if (Array.isArray(from) && Array.isArray(to)) {
    const places = Array.from({ length: Math.max(from.length, to.length) }, (_, k) => k);
    const mixed = places.map((k) => (from[k] ?? 0) * (1 - share) + (to[k] ?? 0) * share);
    return key === 'foot'
      ? liftFoot(mixed, Math.hypot(to[0] - from[0], to[1] - from[1]), share)
      : mixed;
  }
  if (HINTS.includes(key)) return from ?? to;
  if (key === 'shoulders') return mixValue(key, from ?? [0, 0], to ?? [0, 0], share);
  if (Array.isArray(from) || Array.isArray(to)) throw new Error(`Both poses have to say "${key}"`);
  if (typeof from === 'object' && typeof to === 'object') {
    return mix(from as Values, to as Values, share);
  }
  const number = (value: unknown) => Number(value ?? AT_REST[key] ?? 0);
  return number(from) * (1 - share) + number(to) * share;
}
