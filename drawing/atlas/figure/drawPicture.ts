/*
 * Turns shapes into RGBA bytes by working at twice the wanted size and averaging each block of
 * small pixels. Rasterizing gives a depth, a normal and a shape number for each small pixel; the
 * normals are then smoothed in place, which has to happen before shading reads them. The shapes
 * are rasterized a second time from the light, and two lookups on that map tell how much light
 * reaches a body or the floor. Positions are kept in view coordinates (right, up, near), with the
 * floor's depth worked out from the picture row.
 */
import { extent, rasterize, viewFrom, type Framing, type Surface, type View } from './rasterize';
import { colour, type Shape } from './shapes';
import { dot, type Vector } from './vector';

const LIGHT = viewFrom([0.35, 1, 0.5]);
/**
 * Pixels a metre in the light's map. The sample spacing and the blur's reach are counted in these
 * pixels, so changing it also changes how wide the soft shadow edges are.
 */
const LIGHT_ZOOM = 80;
const FINENESS = 2; // pixels drawn for one of the picture, across and down
const WALL = colour('#f4f7fb');
const CORNER = colour('#dde5ef');
const LINE = colour('#1c2433');
const SHADOW = 0.45;

/**
 * Draws shapes on a light floor, or to be laid on another picture, where only their shadow falls.
 * Gives red, green, blue and opacity of each pixel.
 */
export function drawPicture(
  shapes: Shape[],
  view: View,
  framing: Framing,
  ground: 'floor' | 'shadow' = 'floor',
): Uint8Array {
  const fine: Framing = {
    ...framing,
    width: framing.width * FINENESS,
    height: framing.height * FINENESS,
    zoom: framing.zoom * FINENESS,
  };
  const { width, height, zoom, middle } = fine;
  const surface = rasterize(shapes, view, fine);
  smoothNormals(surface, shapes, fine);
  const { depth, normals, shapes: nearest } = surface;
  const light = castShadows(shapes, view);
  const [lx, ly, lz] = inView(LIGHT.near, view);
  // The view's right axis is level, so a floor point at picture height v has v · up.y + depth ·
  // near.y = 0. Solving for depth gives this factor, which needs a view that is not level itself.
  const floorSlope = view.up[1] / view.near[1];
  // A drop of five small pixels in depth counts as an outline, but never less than 0.035. A
  // framing zoom of 50 becomes 100 here, so the step is 0.05.
  const lineStep = Math.max(0.035, 5 / zoom);

  const xOf = (column: number) => middle[0] + (column + 0.5 - width / 2) / zoom;
  const yOf = (row: number) => middle[1] + (height / 2 - row - 0.5) / zoom;
  const floorAt = (row: number) => -yOf(row) * floorSlope;
  // The 0.02 of slack lets shapes that touch the floor, or sink slightly into it, still win over
  // it.
  const isShape = (at: number, row: number) =>
    nearest[at] !== 0 && depth[at]! > floorAt(row) - 0.02;

  /** Adds the colour of one small pixel of a shape, darker where it ends before something else. */
  const addShape = (sum: number[], at: number, column: number, row: number) => {
    const [nx, ny, nz] = [normals[at * 3]!, normals[at * 3 + 1]!, normals[at * 3 + 2]!];
    const [x, y, z] = [xOf(column), yOf(row), depth[at]!];
    const towards = Math.max(0, nx * lx + ny * ly + nz * lz);
    // Surfaces turned away from the light skip the lookup. The others are looked up 0.015 outside
    // the surface, so that it doesn't shadow itself.
    const direct =
      towards && towards * light.onBody(x + nx * 0.015, y + ny * 0.015, z + nz * 0.015);
    const shade = 0.58 + 0.14 * ny + 0.12 * nz + 0.34 * direct;
    const lowest = Math.min(depth[at - 1]!, depth[at + 1]!, depth[at - width]!, depth[at + width]!);
    // Taking the floor as the farthest background keeps a shape resting on it free of a line at
    // the contact.
    const isEdge = z - Math.max(lowest, floorAt(row)) > lineStep;
    const { colour } = shapes[nearest[at]! - 1]!;
    for (let k = 0; k < 3; k++) {
      sum[k]! += isEdge ? colour[k]! * shade * 0.45 + LINE[k]! * 0.3 : colour[k]! * shade;
    }
  };

  const addFloor = (sum: number[], column: number, row: number, share: number) => {
    const lit = 0.74 + 0.26 * light.onFloor(xOf(column), yOf(row), floorAt(row));
    // Grows with the squared distance from a point slightly above the middle: 0 there, about
    // 0.9955 in the upper corners, and over 1 in the lower ones, hence the limit.
    const away = 2.2 * ((column / width - 0.5) ** 2 + (row / height - 0.45) ** 2);
    const darker = Math.min(1, away);
    for (let k = 0; k < 3; k++) {
      sum[k]! += (WALL[k]! + (CORNER[k]! - WALL[k]!) * darker) * lit * share;
    }
  };

  const pixels = new Uint8Array(framing.width * framing.height * 4).fill(255);
  const sum = [0, 0, 0];
  for (let j = 0; j < framing.height; j++) {
    for (let i = 0; i < framing.width; i++) {
      sum.fill(0);
      let floors = 0;
      for (let part = 0; part < FINENESS ** 2; part++) {
        const column = i * FINENESS + (part % FINENESS);
        const row = j * FINENESS + Math.floor(part / FINENESS);
        const at = row * width + column;
        if (isShape(at, row)) addShape(sum, at, column, row);
        else floors++;
      }
      // The half puts the sample in the centre of the 2 by 2 block, so the floor is looked up once
      // and weighted by how many parts show it.
      const [column, row] = [i * FINENESS + 0.5, j * FINENESS + 0.5];
      let parts = FINENESS ** 2;
      const at = (j * framing.width + i) * 4;
      if (ground === 'floor') {
        if (floors) addFloor(sum, column, row, floors);
      } else {
        const dark = floors && 1 - light.onFloor(xOf(column), yOf(row), floorAt(row));
        // With all four parts floor in full shadow this is 255 · 0.45, stored as 114. Dividing the
        // colour by the same covered share afterwards keeps half-covered edges from turning dark.
        pixels[at + 3] = (255 * (parts - floors + floors * SHADOW * dark)) / parts;
        parts -= floors * (1 - SHADOW * dark);
      }
      // A Uint8Array wraps above 255, so bright sums are capped first. Where nothing covers the
      // pixel, parts is 0 and the 1 avoids dividing by it.
      for (let k = 0; k < 3; k++) pixels[at + k] = Math.min(255, sum[k]! / (parts || 1));
    }
  }
  return pixels;
}

const inView = (vector: Vector, view: View): Vector => [
  dot(vector, view.right),
  dot(vector, view.up),
  dot(vector, view.near),
];

/** Takes the seams out of a body that is put together from balls. */
function smoothNormals(surface: Surface, shapes: Shape[], { width, height, zoom }: Framing) {
  const { depth, normals, shapes: nearest } = surface;
  const reach = Math.round(zoom * 0.016);
  const isSoft = Uint8Array.from([undefined, ...shapes], (shape) =>
    shape?.kind === 'limb' && shape.soft ? 1 : 0,
  );
  for (const step of [1, width]) {
    // Each pass reads from a copy, so normals already changed in it don't leak into their
    // neighbours. Rows go first, then columns.
    const before = normals.slice();
    const end = width * height - reach * step;
    for (let at = reach * step; at < end; at++) {
      if (isSoft[nearest[at]!] === 0) continue;
      const own = depth[at]!;
      let nx = 0;
      let ny = 0;
      let nz = 0;
      for (let other = at - reach * step; other <= at + reach * step; other += step) {
        // Neighbours at another depth belong to another surface and are left out; empty pixels, at
        // -Infinity, drop out the same way.
        const gap = depth[other]! - own;
        if (gap > 0.03 || gap < -0.03) continue;
        nx += before[other * 3]!;
        ny += before[other * 3 + 1]!;
        nz += before[other * 3 + 2]!;
      }
      const size = Math.sqrt(nx * nx + ny * ny + nz * nz) || 1;
      normals[at * 3] = nx / size;
      normals[at * 3 + 1] = ny / size;
      normals[at * 3 + 2] = nz / size;
    }
  }
}

interface Light {
  /** How much reaches a place of a body, 0 to 1. */
  onBody: (x: number, y: number, z: number) => number;
  onFloor: (x: number, y: number, z: number) => number;
}

function castShadows(shapes: Shape[], view: View): Light {
  const { left, right, bottom, top } = extent(shapes, LIGHT);
  // The 0.2 leaves 0.1, or 8 pixels, free on each side. The blur spreads a shadow by 6 pixels, so
  // it fades out before the border.
  const [width, height] = [right - left, top - bottom].map((size) =>
    Math.ceil((size + 0.2) * LIGHT_ZOOM),
  ) as [number, number];
  const middle = [(left + right) / 2, (bottom + top) / 2] as const;
  const framing = { width, height, zoom: LIGHT_ZOOM, middle };
  const { depth } = rasterize(shapes, LIGHT, framing);
  // Everything stands above the floor, so its shadow there needs no depth and can be blurred ahead.
  const shade = blur(
    depth.map((near) => (near > -Infinity ? 1 : 0)),
    width,
  );
  // The light's axes in view coordinates, so that callers can pass view positions without going
  // back to world ones.
  const [ax, ay, az] = [LIGHT.right, LIGHT.up, LIGHT.near].map((axis) => inView(axis, view)) as [
    Vector,
    Vector,
    Vector,
  ];
  const columnOf = (x: number, y: number, z: number) =>
    (ax[0] * x + ax[1] * y + ax[2] * z - middle[0]) * LIGHT_ZOOM + width / 2 - 0.5;
  const rowOf = (x: number, y: number, z: number) =>
    height / 2 - 0.5 - (ay[0] * x + ay[1] * y + ay[2] * z - middle[1]) * LIGHT_ZOOM;

  return {
    onBody(x, y, z) {
      const [column, row] = [Math.round(columnOf(x, y, z)), Math.round(rowOf(x, y, z))];
      // The 0.03 keeps rounding to whole map pixels from making a surface shadow itself.
      const own = az[0] * x + az[1] * y + az[2] * z + 0.03;
      let lit = 0;
      for (let j = row - 2; j <= row + 2; j += 2) {
        for (let i = column - 2; i <= column + 2; i += 2) {
          const isInside = i >= 0 && i < width && j >= 0 && j < height;
          // Nine samples, two pixels apart, give a soft edge in ninths; places outside the map
          // count as lit.
          if (!isInside || depth[j * width + i]! < own) lit++;
        }
      }
      return lit / 9;
    },
    onFloor(x, y, z) {
      const [column, row] = [columnOf(x, y, z), rowOf(x, y, z)];
      const [i, j] = [Math.floor(column), Math.floor(row)];
      // The mix below also reads the next column and row, so the last ones are treated as outside,
      // fully lit.
      if (i < 0 || i >= width - 1 || j < 0 || j >= height - 1) return 1;
      const [right, down] = [column - i, row - j];
      const at = j * width + i;
      const upper = shade[at]! * (1 - right) + shade[at + 1]! * right;
      const lower = shade[at + width]! * (1 - right) + shade[at + width + 1]! * right;
      return 1 - (upper * (1 - down) + lower * down);
    },
  };
}

function blur(map: Float32Array, width: number): Float32Array {
  const reach = 3;
  // Averaging seven pixels along rows and columns, twice over, gives a smoother falloff than one
  // pass. The outermost three pixels stay 0.
  return [1, width, 1, width].reduce((before, step) => {
    const after = new Float32Array(before.length);
    for (let at = reach * step; at < before.length - reach * step; at++) {
      let sum = 0;
      for (let k = -reach; k <= reach; k++) sum += before[at + k * step]!;
      after[at] = sum / (2 * reach + 1);
    }
    return after;
  }, map);
}
