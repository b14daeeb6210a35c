import type { Arm, Leg, Pose } from '../figure/Pose';

/** Limbs and postures that many movements share. */

export const hanging: Arm = { upper: [2, 7], fore: [7, 4] };
export const onHips: Arm = { touch: [0.05, -0.42, 0.19], elbow: [-0.6, 0, 1] };
export const behindHead: Arm = { touch: [-0.02, 0.13, 0.1], elbow: [0.1, 0, 1] };
export const crossed: Arm = { touch: [0.14, -0.1, -0.09], elbow: [0.5, -1, 0.6] };

export const straight: Leg = { foot: [0, 0.1] };
export const wide: Leg = { foot: [0, 0.17], toes: 18 };

export const standing: Pose = { hips: [0, 0.93], arms: hanging, legs: straight };

/** On the back, the head to the left; knees bent, soles on the floor. */
export const lying: Pose = {
  hips: [0, 0.125],
  lean: -90,
  arms: { upper: [84, 18], fore: [85, 8] },
  legs: { foot: [0.5, 0.1], knee: [0.3, 1, 0] },
};

/** Hands under the shoulders, knees under the hips; the shins lie on the floor. */
export const kneelingLeg: Leg = { thigh: [0, 4], shin: [-90], ankle: 165 };
export const allFours: Pose = {
  hips: [0, 0.48],
  lean: 79,
  arms: { palm: [0.5, 0.035, 0.19], elbow: [-1, 0, 0.3] },
  legs: kneelingLeg,
};

/** Head up, on a seat. */
export const sitting: Pose = {
  hips: [0, 0.55],
  arms: hanging,
  legs: { foot: [0.42, 0.13] },
};

/** Hands and toes on the floor, in one line. */
export const plank: Pose = {
  hips: [-0.46, 0.41],
  lean: 70,
  nod: -10,
  arms: { palm: [0, 0.035, 0.22], elbow: [-1, 0, 0.5] },
  legs: { thigh: [-72, 3], shin: [-72], ankle: 90 },
};

/** On the right side, the face to the viewer; the left leg is above. */
export const onTheSide: Pose = {
  hips: [0, 0.155],
  lean: -80,
  turn: -90,
  rightArm: { upper: [-88, 12], fore: [-86, 25] },
  leftArm: { palm: [-0.3, 0.035, -0.3], elbow: [0, 1, 0.4] },
};

/** Puts the same limbs on the other side. */
export const mirrored = (pose: Pose): Pose => ({
  ...pose,
  rightArm: pose.leftArm,
  leftArm: pose.rightArm,
  rightLeg: pose.leftLeg,
  leftLeg: pose.rightLeg,
});

type WalkingLeg = Leg & { foot: [number, number, number] };
const ahead: WalkingLeg = { foot: [0.24, 0.08, 0] };
const under: WalkingLeg = { foot: [-0.04, 0.08, 0] };
const behind: WalkingLeg = { foot: [-0.32, 0.08, 0], heel: 34 };
const passing: WalkingLeg = { foot: [-0.1, 0.08, 0.1], heel: 30 };

/** Two steps on the spot, to be played in a round. */
export const walking = (
  make: (pose: Pose, legs: [right: WalkingLeg, left: WalkingLeg]) => Pose,
): Pose[] => {
  const forward: Arm = { upper: [30, 6], fore: [74, 0] };
  const back: Arm = { upper: [-30, 8], fore: [14, 2] };
  const along: Arm = { upper: [0, 7], fore: [44, 1] };
  const step = (rightArm: Arm, leftArm: Arm, right: WalkingLeg, left: WalkingLeg) =>
    make({ hips: [0, 0.9], rightArm, leftArm }, [right, left]);
  return [
    step(back, forward, ahead, behind),
    step(along, along, under, passing),
    step(forward, back, behind, ahead),
    step(along, along, passing, under),
    step(back, forward, ahead, behind),
  ];
};
