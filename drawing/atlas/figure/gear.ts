import { colour, type Box, type Cylinder, type Limb, type Shape } from './shapes';
import type { Skeleton } from './Skeleton';
import { add, along, cross, dot, length, mix, normalize, rotate, scale, subtract } from './vector';
import type { Vector } from './vector';

/** What stands around a figure or lies in its hands. */
export type Gear = (body: Skeleton) => Shape[];

export const STEEL = colour('#aab4c2');
export const RUBBER = colour('#333b49');
export const PAD = colour('#3d4658');
export const FRAME = colour('#8b97a8');
const BAND = colour('#f08c3c');
const MAT = colour('#6fb7a8');
export const WOOD = colour('#d9b07c');
const BALL = colour('#5aa0d8');

const UP: Vector = [0, 1, 0];
const RIGHT: Vector = [0, 0, 1];

export const rod = (from: Vector, to: Vector, radius: number, paint = STEEL): Limb => ({
  kind: 'limb',
  from,
  to,
  fromRadius: radius,
  toRadius: radius,
  colour: paint,
});

export const disc = (from: Vector, to: Vector, radius: number, paint = RUBBER): Cylinder => ({
  kind: 'cylinder',
  from,
  to,
  radius,
  colour: paint,
});

/** A box on the floor or higher, turned in the plane the figure looks in: 90 stands it up. */
export const box = (
  [x, y, z]: Vector,
  [long, tall, wide]: Vector,
  paint = PAD,
  slope = 0,
): Box => ({
  kind: 'box',
  middle: [x, y, z],
  halfAxes: [
    rotate([long / 2, 0, 0], RIGHT, slope),
    rotate([0, tall / 2, 0], RIGHT, slope),
    [0, 0, wide / 2],
  ],
  colour: paint,
});

const fists = ({ arms }: Skeleton) => [arms.right.fist, arms.left.fist] as const;
const betweenFists = (body: Skeleton) => mix(...fists(body), 0.5);

const loadedBar = (middle: Vector, axis: Vector, half: number, plate: number): Shape[] => [
  rod(along(middle, [axis, -half]), along(middle, [axis, half]), 0.014),
  ...[-1, 1].flatMap((side) => {
    const at = (way: number) => along(middle, [axis, side * way]);
    return [
      disc(at(half - 0.15), at(half - 0.105), plate),
      disc(at(half - 0.1), at(half - 0.06), plate * 0.8),
      disc(at(half - 0.06), at(half - 0.03), 0.03, STEEL),
    ];
  }),
];

/** Lies in both hands. */
export const barbell =
  (plate = 0.21): Gear =>
  (body) => {
    const [right, left] = fists(body);
    const axis = normalize(subtract(right, left));
    return loadedBar(betweenFists(body), axis, 0.82, plate);
  };

/** Lies across the figure at a place the chest sees: forward and up from between the shoulders. */
export const barOnShoulders =
  (forward: number, up: number, plate = 0.21): Gear =>
  ({ spine, chest }) =>
    loadedBar(along(spine[3], [chest.forward, forward], [chest.up, up]), chest.right, 0.82, plate);

/** Lies across the hips. */
export const barOnHips: Gear = ({ hips, pelvis }) =>
  loadedBar(along(hips, [pelvis.forward, 0.13], [pelvis.up, 0.0]), pelvis.right, 0.82, 0.21);

/** One in each hand; their handles point as nearly along `axis` as the forearm lets them. */
export const dumbbells =
  (axis: Vector = [1, 0, 0], which: 'both' | 'right' | 'left' = 'both'): Gear =>
  ({ arms }) =>
    (which === 'both' ? (['right', 'left'] as const) : [which]).flatMap((side) => {
      const { fist, elbow } = arms[side];
      const forearm = normalize(subtract(fist, elbow));
      const on = normalize(subtract(axis, scale(forearm, dot(axis, forearm))));
      const at = (way: number) => along(fist, [on, way]);
      return [
        rod(at(-0.09), at(0.09), 0.016),
        ...[-1, 1].map((end) => disc(at(end * 0.055), at(end * 0.13), 0.05)),
      ];
    });

/** A single one held upright by its upper end, in both hands. */
export const dumbbellInBothHands =
  (down: Vector = [0, -1, 0]): Gear =>
  (body) => {
    const at = (way: number) => along(betweenFists(body), [normalize(down), way]);
    return [
      disc(at(-0.035), at(0.02), 0.06),
      rod(at(0), at(0.15), 0.018),
      disc(at(0.13), at(0.19), 0.06),
    ];
  };

export const kettlebell =
  (which: 'both' | 'right' | 'left' = 'both', down?: Vector): Gear =>
  (body) => {
    const { arms } = body;
    const hand = which === 'both' ? betweenFists(body) : arms[which].fist;
    const elbow =
      which === 'both' ? mix(arms.right.elbow, arms.left.elbow, 0.5) : arms[which].elbow;
    const on = normalize(down ?? subtract(hand, elbow));
    const across = normalize(cross(on, Math.abs(on[2]) > 0.9 ? UP : [1, 0, 0]));
    const bell = along(hand, [on, 0.15]);
    const handle = [-1, 1].map((side) => along(hand, [across, side * 0.055])) as [Vector, Vector];
    return [
      rod(bell, bell, 0.098, RUBBER),
      rod(handle[0], handle[1], 0.016, RUBBER),
      ...[-1, 1].map((side, k) =>
        rod(handle[k]!, along(bell, [across, side * 0.06], [on, -0.05]), 0.016, RUBBER),
      ),
    ];
  };

/** A weight disc between both hands. */
export const plate =
  (axis: Vector = [1, 0, 0]): Gear =>
  (body) => {
    const middle = betweenFists(body);
    const on = normalize(axis);
    return [disc(along(middle, [on, -0.02]), along(middle, [on, 0.02]), 0.17)];
  };

type End = Vector | ((body: Skeleton) => Vector);
const place = (end: End, body: Skeleton) => (typeof end === 'function' ? end(body) : end);

export const rightFist = ({ arms }: Skeleton) => arms.right.fist;
export const leftFist = ({ arms }: Skeleton) => arms.left.fist;
export const rightAnkle = ({ legs }: Skeleton) => legs.right.ankle;
export const rightSole = ({ legs }: Skeleton) => legs.right.ball;
export const leftSole = ({ legs }: Skeleton) => legs.left.ball;

/** A rubber band through several places. */
export const band =
  (...ends: End[]): Gear =>
  (body) =>
    ends.slice(1).map((end, k) => rod(place(ends[k]!, body), place(end, body), 0.011, BAND));

/** A closed band around both knees. */
export const loopAtKnees: Gear = ({ legs: { right, left } }) => {
  const at = (leg: typeof right) => mix(leg.hip, leg.knee, 0.86);
  const [a, b] = [at(right), at(left)];
  const on = normalize(subtract(a, b));
  const thigh = normalize(subtract(right.knee, right.hip));
  const front = normalize(cross(on, thigh));
  const out = 0.065;
  const corners = [
    along(a, [front, out]),
    along(a, [on, out]),
    along(a, [front, -out]),
    along(b, [front, -out]),
    along(b, [on, -out]),
    along(b, [front, out]),
  ];
  return corners.map((corner, k) => rod(corner, corners[(k + 1) % 6]!, 0.014, BAND));
};

type Handle = 'bar' | 'grips' | 'rope';

/** A cable from a pulley to both hands, and the tower it hangs on. */
export const cable =
  (pulley: Vector, handle: Handle = 'bar', tower = true): Gear =>
  (body) => {
    const [right, left] = fists(body);
    const middle = betweenFists(body);
    const on = normalize(subtract(right, left));
    const joint =
      handle === 'bar' ? middle : along(middle, [normalize(subtract(pulley, middle)), 0.14]);
    return [
      rod(pulley, joint, 0.007, RUBBER),
      ...(handle === 'bar'
        ? [rod(along(right, [on, 0.07]), along(left, [on, -0.07]), 0.014)]
        : [right, left].map((fist) =>
            rod(joint, fist, handle === 'rope' ? 0.013 : 0.008, handle === 'rope' ? PAD : RUBBER),
          )),
      ...(handle === 'grips'
        ? [right, left].map((fist) => rod(add(fist, [0, 0.05, 0]), add(fist, [0, -0.05, 0]), 0.014))
        : []),
      ...(tower ? towerAt(pulley) : []),
    ];
  };

/** A cable to one place of the body. */
export const cableTo =
  (pulley: Vector, end: End, tower = true): Gear =>
  (body) => [rod(pulley, place(end, body), 0.007, RUBBER), ...(tower ? towerAt(pulley) : [])];

/** Stands behind the pulley as the body sees it. */
function towerAt([x, y, z]: Vector): Shape[] {
  const away = Math.abs(x) >= Math.abs(z) ? [Math.sign(x) || 1, 0] : [0, Math.sign(z)];
  const [px, pz] = [x + away[0]! * 0.07, z + away[1]! * 0.07];
  const top = Math.max(1.1, y + 0.08);
  return [
    { ...box([px, top / 2, pz], [0.07, top, 0.07], FRAME) },
    box([px, 0.02, pz], [away[0] ? 0.3 : 0.4, 0.04, away[0] ? 0.4 : 0.3], FRAME),
    disc([x, y, z - 0.012], [x, y, z + 0.012], 0.045, RUBBER),
  ];
}

/**
 * A pad along the trunk, behind or before it: a bench to lie on or a backrest. It reaches from below
 * the hips to above them, and stands on the floor unless it is part of a seat.
 */
export const pad =
  (side: 'behind' | 'before' = 'behind', from = -0.16, to = 0.74, stands = true): Gear =>
  ({ hips, chest }) => {
    const middle = along(
      hips,
      [chest.forward, side === 'behind' ? -0.145 : 0.145],
      [chest.up, (from + to) / 2],
    );
    const half = (to - from) / 2;
    const axes: Box['halfAxes'] = [
      scale(chest.up, half),
      scale(chest.forward, 0.035),
      scale(chest.right, 0.15),
    ];
    const legs = [-0.75, 0.75].map((share) => along(middle, [chest.up, half * share]));
    return [
      { kind: 'box', middle, halfAxes: axes, colour: PAD },
      ...(stands ? legs.map(([x, y]) => box([x, y / 2, 0], [0.06, y, 0.14], FRAME)) : []),
    ];
  };

/** Stands under the hips. */
export const seat: Gear = ({ hips: [x, y] }) => {
  const top = y - 0.11;
  return [
    box([x + 0.06, top - 0.035, 0], [0.42, 0.07, 0.36]),
    box([x + 0.04, top / 2 - 0.035, 0], [0.07, top - 0.07, 0.12], FRAME),
    box([x + 0.04, 0.015, 0], [0.45, 0.03, 0.4], FRAME),
  ];
};

export const step =
  (x: number, top: number, long = 0.45, wide = 0.5): Gear =>
  () => [box([x, top / 2, 0], [long, top, wide], WOOD)];

export const mat =
  (x = 0, long = 1.85, wide = 0.62): Gear =>
  () => [box([x, 0.004, 0], [long, 0.008, wide], MAT)];

export const wall =
  (x: number, tall = 1.9, wide = 1): Gear =>
  () => [box([x, tall / 2, 0], [0.06, tall, wide], colour('#ccd5e1'))];

export const ball =
  (x: number, radius = 0.3, y = radius): Gear =>
  () => [rod([x, y, 0], [x, y, 0], radius, BALL)];

export const roller =
  (x: number, y = 0.07): Gear =>
  () => [disc([x, y, -0.24], [x, y, 0.24], 0.07, BAND)];

/** A small ball under or against some place of the body. */
export const smallBall =
  (middle: End, radius = 0.04): Gear =>
  (body) => [rod(place(middle, body), place(middle, body), radius, BAND)];

/** The way a leg press's plate slides, and the direction across it. */
const SLIDE: Vector = [0.906, 0.423, 0];
const ACROSS: Vector = [-0.423, 0.906, 0];

/** A leg press: the balls of the feet push its plate along two slanting rails. */
export const legPress: Gear = ({ legs: { right, left } }) => {
  const at = (way: number, height: number, z: number): Vector =>
    along([0, 0, z], [SLIDE, way], [ACROSS, height]);
  const pushed = dot(mix(right.ball, left.ball, 0.5), SLIDE) + 0.05;
  const rails = [-0.36, 0.36].flatMap((z) => {
    const [low, high] = [at(0.62, 0.46, z), at(1.36, 0.46, z)];
    return [
      rod(low, high, 0.025, FRAME),
      ...[low, high].map(([x, y]) => box([x, y / 2, z], [0.05, y, 0.05], FRAME)),
    ];
  });
  return [
    {
      kind: 'box',
      middle: at(pushed, 0.75, 0),
      halfAxes: [scale(ACROSS, 0.27), scale(SLIDE, 0.02), [0, 0, 0.34]],
      colour: PAD,
    },
    ...rails,
    box([0.4, 0.02, 0], [1.3, 0.04, 0.3], FRAME),
  ];
};

/** A bar to hang on, with its posts. */
export const pullUpBar =
  (x: number, y: number, posts = true): Gear =>
  () => [
    rod([x, y, -0.62], [x, y, 0.62], 0.017),
    ...(posts ? [-1, 1].map((side) => box([x, y / 2, side * 0.64], [0.05, y, 0.05], FRAME)) : []),
  ];

export const dipBars =
  (x: number, y: number, out: number): Gear =>
  () =>
    [-1, 1].flatMap((side) => [
      rod([x - 0.3, y, side * out], [x + 0.3, y, side * out], 0.02),
      ...[-0.28, 0.28].map((end) =>
        box([x + end, y / 2, side * (out + 0.03)], [0.04, y, 0.04], FRAME),
      ),
    ]);

/** A stick between both hands. */
export const stick: Gear = (body) => {
  const [right, left] = fists(body);
  const on = normalize(subtract(right, left));
  const reach = Math.max(0.55, length(subtract(right, left)) / 2 + 0.12);
  const middle = betweenFists(body);
  return [rod(along(middle, [on, -reach]), along(middle, [on, reach]), 0.014, WOOD)];
};

/** A small wheel with two handles. */
export const abWheel: Gear = (body) => {
  const middle = betweenFists(body);
  return [
    rod(add(middle, [0, 0, -0.16]), add(middle, [0, 0, 0.16]), 0.014),
    disc(add(middle, [0, 0, -0.03]), add(middle, [0, 0, 0.03]), 0.095, RUBBER),
  ];
};
