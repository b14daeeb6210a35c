/*
 * Turns a movement's key poses into pixels: a still of several poses, the pictures of a clip, or
 * one pose to lay on a colour. Each takes the same path: `viewOf` gives the view, `shapesIn`
 * builds body and gear, `fit` picks zoom and middle, and `drawPicture` paints. Shapes stay in
 * metres until the zoom, which is in pixels per metre. Poses are checked in `drawStill` alone.
 */
import { bodyIn, type Person } from './figure/body';
import { drawPicture } from './figure/drawPicture';
import type { Pose } from './figure/Pose';
import { extent, viewFrom, type Framing, type View } from './figure/rasterize';
import type { Shape } from './figure/shapes';
import { add, cross, dot, normalize, scale, subtract, type Vector } from './figure/vector';
import { mixPoses } from './mixPoses';
import type { Movement } from './Movement';

export const PICTURE = { width: 395, height: 305 };
export const CLIP = { width: 480, height: 270 };
export const FRAMES_PER_SECOND = 15;

const MARGIN = 0.07;

interface Picture {
  width: number;
  height: number;
  pixels: Uint8Array;
}

/** The key poses beside or behind each other, so that one look tells the movement. */
export function drawStill(movement: Movement, person: Person): Picture {
  const view = viewOf(movement);
  const poses = movement.picture?.map((index) => movement.poses[index]!) ?? movement.poses;
  // Also the poses that the picture leaves out, for the clip plays them and doesn't check them.
  for (const pose of movement.poses) checkPose(pose, person);
  const scenes = poses.map((pose) => shapesIn(movement, pose, person));
  const arranged = [inRow(scenes, view), inColumn(scenes, view)]
    .map((shapes) => ({ shapes, framing: fit(shapes, view, PICTURE, movement.close) }))
    .sort((a, b) => b.framing.zoom - a.framing.zoom)[0]!;
  return { ...PICTURE, pixels: drawPicture(arranged.shapes, view, arranged.framing) };
}

/** Every picture of the clip, which starts and ends alike. */
export function* drawClip(movement: Movement, person: Person): Generator<Picture> {
  const view = viewOf(movement);
  const { poses, round, seconds = 1.2, rest = 0.25 } = movement;
  // By default a way takes 18 frames and a rest 4 (3.75 rounded). Two poses make 4 + 18 there, 5
  // at the far end and 17 back: 44 pictures.
  const moving = Math.round(seconds * FRAMES_PER_SECOND);
  const resting = Math.round(rest * FRAMES_PER_SECOND);
  // One framing serves the whole clip, or the figure would shift and change size as it plays.
  // Halfway poses count too, since a limb may swing out farther between two key poses than in
  // either.
  const all = poses.flatMap((pose) => shapesIn(movement, pose, person));
  const between = poses.slice(1).map((pose, k) => mixPoses(poses[k]!, pose, 0.5));
  const framing = fit(
    [...all, ...between.flatMap((pose) => shapesIn(movement, pose, person))],
    view,
    CLIP,
    movement.close,
  );
  const draw = (pose: Pose): Picture => ({
    ...CLIP,
    pixels: drawPicture(shapesIn(movement, pose, person), view, framing),
  });

  const pace = round ? (share: number) => share : ease;
  // Each way stops a frame short of the next pose, as `frame / moving` stays below 1. That pose is
  // the first frame of the next way, or `last`.
  const way = poses.slice(1).map((pose, k) => {
    const first = poses[k]!;
    return Array.from({ length: moving }, (_, frame) =>
      draw(mixPoses(first, pose, pace(frame / moving))),
    );
  });
  // The last pose looks like the first, so it's left out and the clip runs on into its own
  // beginning.
  if (round) {
    yield* way.flat();
    return;
  }
  const last = draw(poses.at(-1)!);
  const hold = (picture: Picture) => Array<Picture>(resting).fill(picture);
  for (const frames of way) yield* [...hold(frames[0]!), ...frames];
  yield* [...hold(last), last];
  // The way back shows the same pictures.
  for (const [k, frames] of way.reverse().entries()) {
    yield* frames.slice(1).reverse();
    if (k < way.length - 1) yield* [...hold(frames[0]!), frames[0]!];
  }
}

/** The movement's last key pose alone with its shadow, in a size of its own, to be laid on a colour. */
export function drawPose(
  movement: Movement,
  person: Person,
  size: { width: number; height: number },
): Picture {
  const view = viewOf(movement);
  const pose = movement.poses[movement.picture?.at(-1) ?? movement.poses.length - 1]!;
  const shapes = shapesIn(movement, pose, person);
  // Fitted at half the size and then doubled, the limit of 230 pixels per metre in `fit` becomes
  // 460. The 0.86 leaves some room around the figure.
  const half = { width: size.width / 2, height: size.height / 2 };
  const { zoom, middle } = fit(shapes, view, half, movement.close); // it keeps small pictures small
  return {
    ...size,
    pixels: drawPicture(shapes, view, { ...size, middle, zoom: zoom * 2 * 0.86 }, 'shadow'),
  };
}

const ease = (share: number) => share * share * (3 - 2 * share);

function viewOf({ from = 30, above = 12 }: Movement): View {
  // The direction from the figure to the eye: `from` 0 gives z, its right side, and 90 gives x,
  // its front.
  const [yaw, pitch] = [(from * Math.PI) / 180, (above * Math.PI) / 180];
  return viewFrom([
    Math.sin(yaw) * Math.cos(pitch),
    Math.sin(pitch),
    Math.cos(yaw) * Math.cos(pitch),
  ]);
}

/**
 * Refuses what no body can do. Between two poses a hand may lag behind its way a little, in a pose it
 * has to be in its place.
 */
function checkPose(pose: Pose, person: Person) {
  const { arms, legs, pelvis } = bodyIn(pose, person).skeleton;
  for (const { gap } of [arms.right, arms.left, legs.right, legs.left]) {
    if (gap > 0.016) throw new Error(`A limb is ${Math.round(gap * 100)} cm too short`);
  }
  for (const { hip, knee, ankle, ball } of [legs.right, legs.left]) {
    const [thigh, shin] = [normalize(subtract(knee, hip)), normalize(subtract(ankle, knee))];
    // The sine of the bend, above zero when the shin goes ahead of the thigh; 0.2 allows about 11
    // degrees.
    if (dot(cross(thigh, shin), pelvis.right) > 0.2) throw new Error('A knee bends forward');
    if (Math.min(knee[1], ankle[1], ball[1]) < -0.02) throw new Error('A leg is in the floor');
  }
}

function shapesIn({ gear = [] }: Movement, pose: Pose, person: Person): Shape[] {
  const { skeleton, shapes } = bodyIn(pose, person);
  return [...gear.flatMap((piece) => piece(skeleton)), ...shapes];
}

function fit(
  shapes: Shape[],
  view: View,
  size: { width: number; height: number },
  close?: boolean,
): Framing {
  // Only the framing ignores the lower shapes: they are still drawn, and run off the edge.
  const shown = close ? shapes.filter((shape) => heightOf(shape) > 0.95) : shapes;
  const { left, right, bottom, top } = extent(shown, view);
  const [width, height] = [right - left + 2 * MARGIN, top - bottom + 2 * MARGIN];
  return {
    ...size,
    zoom: Math.min(size.width / width, size.height / height, close ? 400 : 230),
    middle: [(left + right) / 2, (bottom + top) / 2],
  };
}

const heightOf = (shape: Shape) => (shape.kind === 'box' ? shape.middle : shape.from)[1];

function inRow(scenes: Shape[][], view: View): Shape[] {
  let end = 0;
  return scenes.flatMap((shapes) => {
    const { left, right } = extent(shapes, view);
    const moved = shapes.map((shape) => move(shape, scale(view.right, end - left)));
    end += right - left + 0.1;
    return moved;
  });
}

/** The first one lies farthest away, which is highest in the picture. */
function inColumn(scenes: Shape[][], view: View): Shape[] {
  // A step along the floor towards the eye lowers a scene in the picture by `drop`, which takes a
  // view from above. Each scene's top lands at `-end`.
  const ground: Vector = [view.near[0], 0, view.near[2]];
  const drop = -(ground[0] * view.up[0] + ground[2] * view.up[2]);
  let end = 0;
  return scenes.flatMap((shapes) => {
    const { bottom, top } = extent(shapes, view);
    const moved = shapes.map((shape) => move(shape, scale(ground, (end + top) / drop)));
    end += top - bottom + 0.1;
    return moved;
  });
}

/**
 * Gives a copy, because both arrangements start from the same scenes.
 */
function move(shape: Shape, by: Vector): Shape {
  return shape.kind === 'box'
    ? { ...shape, middle: add(shape.middle, by) }
    : { ...shape, from: add(shape.from, by), to: add(shape.to, by) };
}
