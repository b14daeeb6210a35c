/*
 * Builds a table of stretches by name, each made of two full poses, the way in and the stretch
 * itself, plus settings such as gear and viewing angle. The helper fixes their order as start,
 * then held, so index 1 in picture means the held pose; an entry's own settings are spread last
 * and would win over the shared rest and seconds. A limb that must not slide between the poses has
 * the same numbers in both, as the right foot of calf-stretch has. Gear is placed by hand to match
 * the limbs, so the two have to be moved together: that entry's wall is at 0.77 and its palms at
 * 0.7.
 */
import {
  band,
  box,
  FRAME,
  leftFist,
  mat,
  rightFist,
  rightSole,
  rod,
  step,
  wall,
} from '../figure/gear';
import type { Arm, Pose } from '../figure/Pose';
import type { Movement } from '../Movement';
import { hanging, kneelingLeg, lying, onHips, standing } from './starts';

/** Shows how to get into the stretch, which is then held; the picture shows the stretch alone. */
const stretch = (
  start: Pose,
  held: Pose,
  more: Omit<Partial<Movement>, 'poses'> = {},
): Movement => ({ poses: [start, held], picture: [1], rest: 1, seconds: 1.4, ...more });

/**
 * A thin upright for the hand to hold: both ends share 0.3 and -0.42, and just the height runs,
 * from the floor to 1.25. It is a function because gear takes functions that return a list of
 * shapes; quad-stretch passes it uncalled, and the inline arrows of chest-stretch and lat-stretch
 * have the same form. The minus sign on -0.42 puts it on the left of the body, where the hand
 * below reaches for it, so a change to either sideways number needs the same change in the other.
 */
const post = () => [rod([0.3, 0, -0.42], [0.3, 1.25, -0.42], 0.022, FRAME)];
/**
 * The grip is a point in the scene, not an offset from the body: 0.3 is the post's own place and
 * 1.06 lies 0.19 below its top at 1.25. The sideways 0.42 is positive although the post stands at
 * -0.42, since a limb's sideways number counts outwards on its own side, which is also why one
 * value under arms can serve both. Both poses of quad-stretch use this constant, so the left hand
 * keeps its hold while the right shin folds from -42 to -164. The door frame follows the same
 * rule, with its box at -0.5 and the grip at 0.5.
 */
const onThePost: Arm = { grip: [0.3, 1.06, 0.42], elbow: [-0.4, -1, 0.4] };

/** The forearm against a door frame. */
const onTheFrame: Arm = { grip: [0.08, 1.64, 0.5], elbow: [-0.2, -1, 0.5] };

/** Long, calm stretches. */
export const stretching: Record<string, Movement> = {
  'hamstring-stretch': stretch(
    {
      hips: [-0.02, 0.92],
      arms: { grip: [0.16, 0.86, 0.16], elbow: [-1, 0, 0.5] },
      rightLeg: { thigh: [44, 2], shin: [40], ankle: 88 },
      leftLeg: { foot: [0, 0.1] },
    },
    {
      hips: [-0.08, 0.9],
      lean: 46,
      nod: -8,
      arms: { grip: [0.18, 0.76, 0.1], elbow: [-1, 0.2, 0.5] },
      rightLeg: { thigh: [46, 2], shin: [42], ankle: 80 },
      leftLeg: { foot: [0, 0.1] },
    },
    { gear: [step(0.64, 0.2, 0.34, 0.5)], from: 18 },
  ),
  'seated-forward-fold': stretch(
    {
      hips: [0, 0.11],
      arms: { grip: [0.34, 0.24, 0.14], elbow: [-1, 0, 0.5] },
      legs: { thigh: [90, 3], shin: [90], ankle: 90 },
    },
    {
      hips: [0, 0.11],
      lean: 72,
      pelvis: 24,
      arms: { grip: [0.84, 0.16, 0.1], elbow: [-0.4, 0, 1] },
      legs: { thigh: [90, 3], shin: [90], ankle: 88 },
    },
    { gear: [mat(0.3, 1.4)], from: 18 },
  ),
  'quad-stretch': stretch(
    {
      ...standing,
      leftArm: onThePost,
      rightArm: { grip: [-0.02, 0.82, 0.24], elbow: [-1, 0, 0.4] },
      rightLeg: { thigh: [0, 2], shin: [-42], ankle: 115 },
      leftLeg: { foot: [0, 0.08] },
    },
    {
      ...standing,
      leftArm: onThePost,
      rightArm: { grip: [-0.13, 0.88, 0.13], elbow: [-1, 0, 0.4] },
      rightLeg: { thigh: [-3, 2], shin: [-164], ankle: 150 },
      leftLeg: { foot: [0, 0.08] },
    },
    { gear: [post], from: 18 },
  ),
  'hip-flexor-stretch': stretch(
    {
      hips: [0, 0.48],
      arms: onHips,
      rightLeg: { foot: [0.48, 0.1] },
      leftLeg: { thigh: [0, 3], shin: [-90], ankle: 165 },
    },
    {
      hips: [0.2, 0.43],
      lean: -4,
      pelvis: -12,
      arms: onHips,
      rightLeg: { foot: [0.48, 0.1] },
      leftLeg: { thigh: [-27, 3], shin: [-90], ankle: 165 },
    },
    { gear: [mat(0, 1.4)], from: 18 },
  ),
  'calf-stretch': stretch(
    {
      hips: [0.1, 0.9],
      lean: 8,
      arms: { palm: [0.7, 1.32, 0.18], elbow: [-0.4, -1, 0.4], fingers: [0, 1, 0] },
      rightLeg: { foot: [0.28, 0.1] },
      leftLeg: { foot: [-0.22, 0.1], heel: 24 },
    },
    {
      hips: [0.12, 0.83],
      lean: 22,
      nod: -10,
      arms: { palm: [0.7, 1.3, 0.18], elbow: [-0.4, -1, 0.4], fingers: [0, 1, 0] },
      rightLeg: { foot: [0.28, 0.1] },
      leftLeg: { foot: [-0.3, 0.1] },
    },
    { gear: [wall(0.77, 1.8)], from: 15 },
  ),
  'chest-stretch': stretch(
    {
      ...standing,
      rightArm: hanging,
      leftArm: onTheFrame,
      leftLeg: { foot: [0.02, 0.1] },
      rightLeg: { foot: [0, 0.1] },
    },
    {
      ...standing,
      hips: [0.09, 0.91],
      turn: -14,
      twist: -22,
      rightArm: hanging,
      leftArm: onTheFrame,
      leftLeg: { foot: [-0.1, 0.12], heel: 12 },
      rightLeg: { foot: [0.3, 0.1] },
    },
    {
      gear: [() => [box([0.15, 1.05, -0.5], [0.08, 2.1, 0.2], FRAME)]],
      from: -60,
    },
  ),
  'triceps-stretch': stretch(
    {
      ...standing,
      rightArm: { upper: [176, 2], fore: [180, 0] },
      leftArm: { grip: [0.0, 1.93, 0.1], elbow: [0.1, 0.4, 1] },
    },
    {
      ...standing,
      rightArm: { upper: [176, -6], fore: [346, -14] },
      leftArm: { grip: [0.0, 1.72, -0.12], elbow: [0.1, 0.4, 1] },
    },
    { from: -80, close: true },
  ),
  'shoulder-stretch': stretch(
    {
      ...standing,
      rightArm: { upper: [86, 4], fore: [88, 0] },
      leftArm: { grip: [0.2, 1.0, 0.24], elbow: [0, -1, 0.6] },
    },
    {
      ...standing,
      rightArm: { upper: [86, -48], fore: [88, -60] },
      leftArm: { grip: [0.27, 1.4, 0.06], elbow: [0.5, -1, 0.6] },
    },
    { from: 66, close: true },
  ),
  butterfly: stretch(
    {
      hips: [0, 0.12],
      arms: { grip: [0.38, 0.12, 0.03], elbow: [-0.4, 0, 1] },
      lean: 12,
      legs: { thigh: [118, 52], shin: [29, -64], ankle: 110 },
    },
    {
      hips: [0, 0.12],
      lean: 24,
      arms: { grip: [0.38, 0.12, 0.03], elbow: [-0.4, 0, 1] },
      legs: { thigh: [94, 60], shin: [62, -73], ankle: 110 },
    },
    { gear: [mat(0.15, 1.2, 1.1)], from: 60, above: 20 },
  ),
  'figure-four': stretch(
    {
      ...lying,
      arms: { grip: [0.04, 0.07, 0.27], elbow: [0, 0.3, 1] },
      rightLeg: { thigh: [150, 10], shin: [14, 0], ankle: 104 },
      leftLeg: { thigh: [150, 4], shin: [14], ankle: 104 },
    },
    {
      ...lying,
      lean: -82,
      rightArm: { grip: [0.05, 0.42, -0.01], elbow: [0, 0, 1] },
      leftArm: { grip: [0.05, 0.42, 0.18], elbow: [0, 0, 1] },
      rightLeg: { thigh: [171, 42], shin: [165, -80], ankle: 95 },
      leftLeg: { thigh: [178, 2], shin: [92], ankle: 95 },
    },
    { gear: [mat(0, 1.7)], from: 32 },
  ),
  'child-pose': stretch(
    {
      hips: [0, 0.48],
      lean: 79,
      arms: { palm: [0.6, 0.035, 0.19], elbow: [-1, 0, 0.3] },
      legs: kneelingLeg,
    },
    {
      hips: [-0.4, 0.21],
      lean: 101,
      pelvis: 72,
      nod: 14,
      arms: { palm: [0.6, 0.035, 0.19], elbow: [-0.4, -1, 0.3] },
      legs: { thigh: [68, 16], shin: [-90, -6], ankle: 165 },
    },
    { gear: [mat(0.05, 1.6)], from: 18 },
  ),
  straddle: stretch(
    {
      hips: [0, 0.11],
      arms: { palm: [0.3, 0.035, 0.14], elbow: [-1, 0, 0.6] },
      lean: 22,
      legs: { thigh: [90, 42], shin: [90, 42], ankle: 92 },
    },
    {
      hips: [0, 0.11],
      lean: 52,
      pelvis: 30,
      arms: { palm: [0.66, 0.035, 0.14], elbow: [-1, 0, 0.6] },
      legs: { thigh: [90, 44], shin: [90, 44], ankle: 92 },
    },
    { gear: [mat(0.3, 1.4, 1.5)], from: 55, above: 24 },
  ),
  pigeon: stretch(
    {
      hips: [0, 0.17],
      lean: 46,
      arms: { palm: [0.5, 0.035, 0.36], elbow: [-1, 0, 0.5] },
      rightLeg: { thigh: [78, 22], shin: [88, -68], ankle: 150 },
      leftLeg: { thigh: [-76, 2], shin: [-90], ankle: 165 },
    },
    {
      hips: [0, 0.17],
      lean: 62,
      pelvis: 34,
      arms: { palm: [0.68, 0.035, 0.32], elbow: [-0.6, 0, 1] },
      rightLeg: { thigh: [78, 22], shin: [88, -68], ankle: 150 },
      leftLeg: { thigh: [-76, 2], shin: [-90], ankle: 165 },
    },
    { gear: [mat(0, 1.9)], from: 38, above: 18 },
  ),
  'lying-hamstring-stretch': stretch(
    {
      ...lying,
      arms: { grip: [0.0, 0.4, 0.1], elbow: [0, 0, 1] },
      rightLeg: { thigh: [170, 2], shin: [100], ankle: 90 },
      leftLeg: { thigh: [90, 2], shin: [90], ankle: 100 },
    },
    {
      ...lying,
      arms: { grip: [0.02, 0.45, 0.1], elbow: [0, 0, 1] },
      rightLeg: { thigh: [172, 2], shin: [170], ankle: 86 },
      leftLeg: { thigh: [90, 2], shin: [90], ankle: 100 },
    },
    { gear: [mat(0, 1.9), band(rightFist, rightSole, leftFist)], from: 20 },
  ),
  'wrist-stretch': stretch(
    {
      ...standing,
      rightArm: { upper: [84, 0], fore: [88, -6], hand: [88, -6] },
      leftArm: { grip: [0.3, 1.2, 0.1], elbow: [0, -1, 0.6] },
    },
    {
      ...standing,
      rightArm: { upper: [84, 0], fore: [88, -6], hand: [166, -6] },
      leftArm: { grip: [0.52, 1.47, -0.1], elbow: [0.3, -1, 0.8] },
    },
    { from: 35, close: true },
  ),
  'neck-stretch': stretch(
    { ...standing, rightArm: hanging, leftArm: { grip: [0.05, 1.9, 0.16], elbow: [0, 0, 1] } },
    {
      ...standing,
      ear: -32,
      shoulders: [0, -0.01],
      rightArm: hanging,
      leftArm: { grip: [0.0, 1.73, -0.01], elbow: [0, 0.3, 1] },
    },
    { from: 82, close: true },
  ),
  'lat-stretch': stretch(
    {
      hips: [-0.1, 0.48],
      lean: 75,
      arms: { upper: [69, 4], fore: [90, -8] },
      legs: kneelingLeg,
    },
    {
      hips: [-0.12, 0.47],
      lean: 97,
      nod: 32,
      arms: { upper: [110, 4], fore: [90, -8] },
      legs: { ...kneelingLeg, thigh: [4, 4] },
    },
    {
      gear: [
        mat(0, 1.2),
        () => [
          box([0.9, 0.42, 0], [0.4, 0.08, 0.8]),
          box([0.9, 0.19, 0], [0.08, 0.38, 0.6], FRAME),
        ],
      ],
      from: 15,
    },
  ),
};
