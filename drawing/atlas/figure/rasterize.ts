/*
 * Finds, for each pixel, the nearest surface of a set of limbs, boxes and cylinders, without
 * perspective. Each shape is first turned into view coordinates and given a cast function with its
 * bounds; the main loop then calls that function for the pixels inside the bounds and keeps the
 * greatest depth. Soft limbs that meet at nearly the same depth are blended instead of cut. The
 * bounds also serve to measure how far a set of shapes reaches, so a framing can be chosen before
 * drawing.
 */
import type { Box, Cylinder, Limb, Shape } from './shapes';
import { cross, dot, length, normalize, type Vector } from './vector';

/** Where one looks from; there is no perspective. */
export interface View {
  right: Vector;
  up: Vector;
  /** Points at the one who looks. */
  near: Vector;
}

export const viewFrom = (near: Vector): View => {
  // The cross product with the vertical makes right level, which the floor's depth in drawPicture
  // relies on. `near` may have any length but must not point straight up or down, as right would
  // then have no direction.
  const right = normalize(cross([0, 1, 0], near));
  return { near: normalize(near), right, up: cross(normalize(near), right) };
};

/** How a view lies on the picture: pixels a metre, and what is in the picture's middle. */
export interface Framing {
  width: number;
  height: number;
  zoom: number;
  middle: readonly [x: number, y: number];
}

/** What stands nearest at each pixel. */
export interface Surface {
  /**
   * Distance towards the viewer, so greater is nearer; -Infinity where nothing stands.
   */
  depth: Float32Array;
  /**
   * Three numbers a pixel, in view coordinates. Blended ones can be shorter than 1.
   */
  normals: Float32Array;
  /** Which shape it is; 0 is none, 1 the first. */
  shapes: Uint16Array;
}

/** A shape as seen at one place: writes depth and normal into `hit`, or says that it isn't there. */
type Cast = (x: number, y: number, hit: Float64Array) => boolean;

/**
 * Depth difference below which two soft limbs flow into each other.
 */
const SOFTNESS = 0.022;

export function rasterize(shapes: Shape[], view: View, framing: Framing): Surface {
  const { width, height, zoom, middle } = framing;
  const depth = new Float32Array(width * height).fill(-Infinity);
  const normals = new Float32Array(width * height * 3);
  const nearest = new Uint16Array(width * height);
  const isSoft = new Uint8Array(width * height);
  // Shared by all casts to avoid an allocation a pixel: depth, then the normal. A cast may write
  // to it and still return false, so it is read only after true.
  const hit = new Float64Array(4);
  const toView = (point: Vector): Vector => [
    dot(point, view.right),
    dot(point, view.up),
    dot(point, view.near),
  ];

  for (const [index, shape] of shapes.entries()) {
    const { cast, left, right, bottom, top } = casts[shape.kind](shape as never, toView);
    const column = (x: number) => (x - middle[0]) * zoom + width / 2;
    // Rows count downwards while y goes up, so the top bound gives the first row and the bottom
    // bound the last.
    const row = (y: number) => height / 2 - (y - middle[1]) * zoom;
    const soft = shape.kind === 'limb' && !!shape.soft;
    const lastRow = Math.min(height - 1, Math.ceil(row(bottom)));
    const lastColumn = Math.min(width - 1, Math.ceil(column(right)));
    for (let j = Math.max(0, Math.floor(row(top))); j <= lastRow; j++) {
      const y = middle[1] + (height / 2 - j - 0.5) / zoom;
      for (let i = Math.max(0, Math.floor(column(left))); i <= lastColumn; i++) {
        if (!cast(middle[0] + (i + 0.5 - width / 2) / zoom, y, hit)) continue;
        const at = j * width + i;
        const before = depth[at]!;
        const gap = hit[0]! - before;
        if (soft && isSoft[at] && Math.abs(gap) < SOFTNESS) {
          // A smooth maximum. Equal depths give a share of 0.5 and lift the surface by 0.022 ·
          // 0.25 = 0.0055, filling the crease; at a gap of 0.022 either way the lift is 0, so it
          // joins the unblended surface without a step.
          const share = 0.5 + gap / SOFTNESS / 2;
          depth[at] = before + gap * share + SOFTNESS * share * (1 - share);
          for (let k = 0; k < 3; k++) {
            normals[at * 3 + k] = normals[at * 3 + k]! * (1 - share) + hit[k + 1]! * share;
          }
        } else if (gap > 0) {
          depth[at] = hit[0]!;
          for (let k = 0; k < 3; k++) normals[at * 3 + k] = hit[k + 1]!;
          // Remembers whether the surface now in front may be blended; a hard shape in front ends
          // blending until a soft one covers it.
          isSoft[at] = soft ? 1 : 0;
        } else continue;
        // A blend from slightly behind changes depth and normal but leaves the pixel with its
        // former shape, and so its colour.
        if (gap > 0) nearest[at] = index + 1;
      }
    }
  }
  return { depth, normals, shapes: nearest };
}

type ToView = (point: Vector) => Vector;
interface Seen {
  cast: Cast;
  left: number;
  right: number;
  bottom: number;
  top: number;
}

function castLimb({ from, to, fromRadius, toRadius }: Limb, toView: ToView): Seen {
  const [ax, ay, az] = toView(from);
  const [bx, by, bz] = toView(to);
  // A limb whose ends coincide, as gear.ts uses for balls, gets a tiny length instead of a
  // division by zero, and is then drawn through the end-on case.
  const way = Math.hypot(bx - ax, by - ay, bz - az) || 1e-9;
  const [ux, uy, uz] = [(bx - ax) / way, (by - ay) / way, (bz - az) / way];
  const growth = (toRadius - fromRadius) / way;
  // The balls' outlines at one pixel: radius² - distance² = a·s² + 2b·s + c, s metres from the start.
  const a = growth * growth - ux * ux - uy * uy;
  // Positive only while the radii differ by less than the length; otherwise one end ball contains
  // the other.
  const slope = 1 - growth * growth;

  /** The surface of the ball that is `s` metres from the start. */
  const castBall = (dx: number, dy: number, s: number, hit: Float64Array) => {
    const radius = fromRadius + growth * s;
    const [x, y] = [dx - ux * s, dy - uy * s];
    const inside = radius * radius - x * x - y * y;
    if (inside < 0) return false;
    const rise = Math.sqrt(inside);
    hit[0] = az + uz * s + rise;
    hit[1] = x / radius;
    hit[2] = y / radius;
    hit[3] = rise / radius;
    return true;
  };

  const cast: Cast = (x, y, hit) => {
    const dx = x - ax;
    const dy = y - ay;
    if (a > -1e-6 || slope <= 0) {
      // Seen from its end: the nearer ball hides the other.
      return castBall(dx, dy, uz > 0 ? way : 0, hit) || castBall(dx, dy, uz > 0 ? 0 : way, hit);
    }
    // The ball whose surface stands out most at this pixel.
    const b = fromRadius * growth + dx * ux + dy * uy;
    const c = fromRadius * fromRadius - dx * dx - dy * dy;
    const root = b * b + (a * (b * b - uz * uz * c)) / slope;
    if (root < 0) return false;
    // Depth at s is az + uz·s plus the root of the outline formula. Setting its slope to zero
    // gives a·s + b with the sign opposite to uz, hence the switch.
    const s = (-b + (uz > 0 ? -1 : 1) * Math.sqrt(root)) / a;
    // Beyond either end the closest end ball is the answer, which gives the limb its round caps.
    return castBall(dx, dy, s < 0 ? 0 : s > way ? way : s, hit);
  };
  return {
    cast,
    left: Math.min(ax - fromRadius, bx - toRadius),
    right: Math.max(ax + fromRadius, bx + toRadius),
    bottom: Math.min(ay - fromRadius, by - toRadius),
    top: Math.max(ay + fromRadius, by + toRadius),
  };
}

function castBox({ middle, halfAxes }: Box, toView: ToView): Seen {
  const [mx, my, mz] = toView(middle);
  const axes = halfAxes.map((axis) => ({ half: length(axis), unit: toView(normalize(axis)) }));
  // Half the box's width or height in the picture: half axes of 0.3 and 0.1 whose units lean 0.8
  // and 0.6 sideways add up to 0.24 + 0.06 = 0.3.
  const reach = (k: 0 | 1) =>
    axes.reduce((sum, { half, unit }) => sum + Math.abs(unit[k]) * half, 0);

  const cast: Cast = (x, y, hit) => {
    let [low, high] = [-Infinity, Infinity];
    for (const { half, unit } of axes) {
      const offset = unit[0] * (x - mx) + unit[1] * (y - my);
      // The line of sight runs along this pair of faces, so it either lies between them throughout
      // or misses the box; dividing would blow up.
      if (Math.abs(unit[2]) < 1e-6) {
        if (Math.abs(offset) > half) return false;
        continue;
      }
      const side = Math.sign(unit[2]);
      low = Math.max(low, (-side * half - offset) / unit[2]);
      const end = (side * half - offset) / unit[2];
      // The line leaves the box towards the viewer at the first face it meets, so the smallest end
      // gives the visible face and its normal.
      if (end < high) {
        high = end;
        for (let k = 0; k < 3; k++) hit[k + 1] = unit[k]! * side;
      }
    }
    hit[0] = mz + high;
    return low < high;
  };
  const [across, tall] = [reach(0), reach(1)];
  return { cast, left: mx - across, right: mx + across, bottom: my - tall, top: my + tall };
}

function castCylinder({ from, to, radius }: Cylinder, toView: ToView): Seen {
  const [ax, ay, az] = toView(from);
  const [bx, by, bz] = toView(to);
  const way = Math.hypot(bx - ax, by - ay, bz - az) || 1e-9;
  const [ux, uy, uz] = [(bx - ax) / way, (by - ay) / way, (bz - az) / way];
  const flat = 1 - uz * uz;

  const cast: Cast = (x, y, hit) => {
    const [dx, dy] = [x - ax, y - ay];
    const start = dx * ux + dy * uy;
    let [low, high] = [-Infinity, Infinity];
    // Intersects the line of sight with the endless round side; seen end-on there is no such
    // crossing, and only the radius counts.
    if (flat > 1e-6) {
      const root =
        start * start * uz * uz - flat * (dx * dx + dy * dy - start * start - radius ** 2);
      if (root < 0) return false;
      low = (start * uz - Math.sqrt(root)) / flat;
      high = (start * uz + Math.sqrt(root)) / flat;
      const s = start + uz * high;
      hit[1] = (dx - ux * s) / radius;
      hit[2] = (dy - uy * s) / radius;
      hit[3] = (high - uz * s) / radius;
    } else if (dx * dx + dy * dy > radius ** 2) return false;
    if (Math.abs(uz) > 1e-6) {
      const side = Math.sign(uz);
      const [near, far] = side > 0 ? [way, 0] : [0, way];
      low = Math.max(low, (far - start) / uz);
      const end = (near - start) / uz;
      // The end disc cuts the line before the round side does, so its flat normal replaces the one
      // written above.
      if (end < high) {
        high = end;
        [hit[1], hit[2], hit[3]] = [ux * side, uy * side, uz * side];
      }
    } else if (start < 0 || start > way) return false;
    hit[0] = az + high;
    return low < high;
  };
  // A full radius around both ends is more than a flat disc needs, but the cast rejects the
  // surplus pixels.
  return {
    cast,
    left: Math.min(ax, bx) - radius,
    right: Math.max(ax, bx) + radius,
    bottom: Math.min(ay, by) - radius,
    top: Math.max(ay, by) + radius,
  };
}

/**
 * Looked up by a shape's kind for both drawing and measuring, so a new kind needs an entry here.
 */
const casts = { limb: castLimb, box: castBox, cylinder: castCylinder };

/** How far shapes reach in a view, for fitting them into a picture. */
export function extent(shapes: Shape[], view: View) {
  const toView = (point: Vector): Vector => [
    dot(point, view.right),
    dot(point, view.up),
    dot(point, view.near),
  ];
  // Without shapes the limits come out as Infinity and -Infinity, so a picture can be sized only
  // from at least one shape.
  const all = shapes.map((shape) => casts[shape.kind](shape as never, toView));
  return {
    left: Math.min(...all.map(({ left }) => left)),
    right: Math.max(...all.map(({ right }) => right)),
    bottom: Math.min(...all.map(({ bottom }) => bottom)),
    top: Math.max(...all.map(({ top }) => top)),
  };
}
