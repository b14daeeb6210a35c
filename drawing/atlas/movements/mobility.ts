/*
 * Builds the films that take joints through their range, as lists of key poses. Many start from a
 * shared pose and overwrite a few fields, so order inside a literal matters: what comes after the
 * spread wins. Two-sided films write one side and mirror it, while films that circle or rock often
 * map a list of angles or offsets to poses, so the numbers that stay still are written once.
 * `picture` holds indexes into `poses`, so adding or moving a pose means checking it too. The
 * index spreads this table after all others but `stretching`, whose keys would replace equal ones
 * here.
 */
import { FRAME, mat, rod, roller, smallBall, stick, wall, WOOD } from '../figure/gear';
import type { Arm, Leg, Pose } from '../figure/Pose';
import { along } from '../figure/vector';
import type { Movement } from '../Movement';
import {
  allFours,
  behindHead,
  crossed,
  hanging,
  kneelingLeg,
  lying,
  mirrored,
  onHips,
  onTheSide,
  plank,
  standing,
  wide,
} from './starts';

/**
 * Gives the pose as written first and its mirror image second. All three callers map over the
 * result and rely on that order: `k` is 0 for the written side and 1 for the mirrored one, and
 * with it they set a sideways value outright. The cossack squat puts the hips at z 0.4 and then
 * -0.4, the side reach sets `tilt` to -24 and then 24, and the knee drops set `look` to 30 and
 * then -30. With the order swapped, the trunk or head would go to the wrong side for the limbs.
 */
const there = (pose: Pose): Pose[] => [pose, mirrored(pose)];
/**
 * Quarter turns for the shoulder rolls and the hip circles. 360 gives the same pose as 0, apart
 * from rounding, so the loop ends where it began; both films also set `round`. Their `picture`
 * indexes count along this list: [1, 2, 3] picks 90, 180 and 270 degrees, and [0, 2] picks 0 and
 * 180. Finer steps here would shift those picks.
 */
const circle = [0, 90, 180, 270, 360];
/**
 * Takes degrees, as the poses do, because `Math.sin` wants radians. In the circling films it
 * drives the forward part: at 90 degrees the hips are 0.08 forward and the trunk leans -6, so it
 * tips back while the hips go forward and the head stays nearer the middle. At 270 both signs turn
 * round.
 */
const sine = (degrees: number) => Math.sin((degrees * Math.PI) / 180);
/**
 * Drives the part a quarter turn away from `sine`, which makes a circle out of two back-and-forth
 * moves. In the hip circles it moves the hips sideways, from z 0.08 at 0 degrees to -0.08 at 180,
 * with `tilt` going the other way from -6 to 6. In the shoulder rolls 0.025 - 0.03 * cosine runs
 * from -0.005 at 0 degrees to 0.055 at 180, so the shoulders rise far more than they sink.
 */
const cosine = (degrees: number) => Math.cos((degrees * Math.PI) / 180);

/** The left hand holds on to a post. */
const post = () => [rod([0.3, 0, -0.42], [0.3, 1.25, -0.42], 0.022, FRAME)];
/**
 * The grip must lie on the post: x is 0.3 in both, and 1.06 is below the top at 1.25. The post
 * stands at z -0.42 but the grip says 0.42, because an arm's sideways number counts outwards on
 * its own side, and for the left arm outwards is negative z. Both poses of the leg swings use this
 * arm, so the hand stays put while the trunk leans and the other leg swings. Move the post and
 * this grip together.
 */
const onThePost: Arm = { grip: [0.3, 1.06, 0.42], elbow: [-0.4, -1, 0.4] };

/**
 * The first number of a pair swings the limb forwards, the second outwards, or inwards when
 * negative. The thigh points ahead and 24 degrees out, the shin crosses 72 degrees in, so the knee
 * is bent by about 96 degrees and the shin lies across the front of the body.
 */
const frontLeg: Leg = { thigh: [90, 24], shin: [88, -72], ankle: 100 };
/**
 * The thigh goes 76 degrees out to the side and the shin points back, at -86. That again bends the
 * knee by roughly a right angle, to match the front leg. Both pairs stay close to level, since 90
 * and -90 are horizontal, and this keeps the legs on the mat.
 */
const sideLeg: Leg = { thigh: [80, 76], shin: [-86, 8], ankle: 172 };
/**
 * The resting position of the 90-90 film, with the right leg in front. It is used as written for
 * the first pose and mirrored for the last, and `picture: [0, 4]` shows those two. Editing it
 * therefore changes both ends of the film, and the sides stay equal. The hips at 0.12 are the
 * sitting height that the other poses of this film keep.
 */
const onOneSide: Pose = {
  hips: [0, 0.12],
  arms: crossed,
  rightLeg: frontLeg,
  leftLeg: sideLeg,
};
/**
 * The step between lying knees and both knees up, used at index 1 and mirrored at index 3. Its
 * right leg is about halfway: the thigh goes 90, 130, 171 and the shin 88, 47, 7 over the first
 * three poses. The left shin has much further to turn, from -86 through -62 to 7, and makes most
 * of that turn in the second step. The trunk tips back along with them, 0, -5, -8. If the resting
 * pose or the middle pose changes, set these numbers again so that the knees still rise evenly.
 */
const kneesComingUp: Pose = {
  hips: [0, 0.12],
  lean: -5,
  arms: crossed,
  rightLeg: { thigh: [130, 30], shin: [47, -20], ankle: 100 },
  leftLeg: { thigh: [140, 55], shin: [-62, 25], ankle: 110 },
};

/**
 * The part of the lunge rotation that both poses share: the left palm on the floor, the right foot
 * planted ahead and the left leg stretched out behind. It leaves out the right arm, so each pose
 * has to add one after the spread. The first reaches down to y 0.1; the second adds a twist of -62
 * and reaches up to 1.14. Keeping the support here stops the hand and feet from sliding between
 * the two.
 */
const lunge: Pose = {
  hips: [0.16, 0.45],
  lean: 77,
  nod: -14,
  leftArm: { palm: [0.62, 0.035, 0.08], elbow: [-1, 0, 0.3] },
  rightLeg: { foot: [0.58, 0.16], knee: [0.5, 1, 0.2] },
  leftLeg: { thigh: [-66, 2], shin: [-72], ankle: 92 },
};

/**
 * The front foot stays at 0.42 and the back shin stays flat at -90, so only the hips and the back
 * thigh move. The two arguments must fit each other, or the kneeling knee slides over the mat;
 * nothing here works one out from the other. For a thigh about 0.45 long, hips at x 0 with angle 0
 * put the knee at x 0, and hips at 0.17 with angle -22 put it at 0.17 - 0.45 * 0.375, again about
 * 0. The hips also drop from 0.48 to 0.44, which keeps the knee at nearly the same height.
 */
const halfKneeling = (hips: [number, number], thigh: number): Pose => ({
  hips,
  arms: onHips,
  rightLeg: { foot: [0.42, 0.1] },
  leftLeg: { thigh: [thigh, 3], shin: [-90], ankle: 165 },
});

/** Hands under the shoulders, which a bent spine brings nearer to the hips. */
const straightDown = (x: number): Arm => ({ ...allFours.arms, palm: [x, 0.035, 0.19] });

/** Joints moved through their whole range. */
export const mobility: Record<string, Movement> = {
  'cat-cow': {
    poses: [
      { ...allFours, hips: [0, 0.49], lean: 100, pelvis: 45, nod: 34, arms: straightDown(0.43) },
      { ...allFours, hips: [0, 0.49], lean: 56, pelvis: 116, nod: -30, arms: straightDown(0.42) },
    ],
    gear: [mat(0.05, 1.5)],
    from: 12,
  },
  'thread-the-needle': {
    poses: [
      {
        ...allFours,
        twist: -52,
        look: -30,
        rightArm: { grip: [0.46, 1.16, 0.24], elbow: [0, 0, 1] },
        leftArm: allFours.arms,
      },
      {
        ...allFours,
        lean: 104,
        twist: 50,
        nod: 10,
        rightArm: { grip: [0.32, 0.06, -0.4], elbow: [-0.6, 0.4, 1] },
        leftArm: { palm: [0.5, 0.035, 0.3], elbow: [-1, 0.6, 0.6] },
      },
    ],
    gear: [mat(0.05, 1.5, 0.9)],
    from: 40,
  },
  'open-book': {
    poses: [
      {
        ...onTheSide,
        rightArm: { upper: [0, 86], fore: [0, 88] },
        leftArm: { upper: [176, -84], fore: [176, -88] },
        rightLeg: { thigh: [90, 60], shin: [90, -30], ankle: 100 },
        leftLeg: { thigh: [84, -60], shin: [82, 30], ankle: 100 },
      },
      {
        ...onTheSide,
        twist: 66,
        look: 24,
        rightArm: { upper: [0, 86], fore: [0, 88] },
        leftArm: { upper: [176, 76], fore: [176, 84] },
        rightLeg: { thigh: [90, 60], shin: [90, -30], ankle: 100 },
        leftLeg: { thigh: [84, -60], shin: [82, 30], ankle: 100 },
      },
    ],
    gear: [mat(0, 1.7, 0.9)],
    from: 15,
    above: 35,
  },
  'quadruped-rotation': {
    poses: [
      {
        ...allFours,
        lean: 84,
        twist: 12,
        rightArm: { ...behindHead, elbow: [0.2, -1, 0.2] },
        leftArm: allFours.arms,
      },
      {
        ...allFours,
        twist: -46,
        look: -20,
        rightArm: { ...behindHead, elbow: [0.2, 0.7, 1] },
        leftArm: allFours.arms,
      },
    ],
    gear: [mat(0.05, 1.5)],
    from: 38,
  },
  'hip-90-90': {
    poses: [
      onOneSide,
      kneesComingUp,
      {
        hips: [0, 0.12],
        lean: -8,
        arms: crossed,
        legs: { thigh: [171, 35], shin: [7, 31], ankle: 97 },
      },
      mirrored(kneesComingUp),
      mirrored(onOneSide),
    ],
    picture: [0, 4],
    gear: [mat(0.1, 1.1, 1.2)],
    seconds: 0.5,
    rest: 0.1,
    from: 62,
    above: 26,
  },
  'lunge-rotation': {
    poses: [
      { ...lunge, rightArm: { grip: [0.52, 0.1, -0.02], elbow: [-1, 0.3, 0.8] } },
      { ...lunge, twist: -62, look: -40, rightArm: { grip: [0.6, 1.14, 0.26], elbow: [0, 0, 1] } },
    ],
    gear: [mat(0, 1.9)],
    from: 25,
  },
  'deep-squat': {
    poses: [-0.07, 0.07].map((aside) => ({
      hips: [-0.13, 0.32, aside] as [number, number, number],
      lean: 20,
      pelvis: 12,
      arms: { touch: [0.26, -0.25, 0.015], elbow: [0, -0.6, 1] } as Arm,
      legs: { foot: [0, 0.24], toes: 28, knee: [1, 0, 0.7] } as Leg,
    })),
    from: 55,
  },
  'ankle-rocks': {
    poses: [halfKneeling([0, 0.48], 0), halfKneeling([0.17, 0.44], -22)],
    gear: [mat(0, 1.3)],
    from: 18,
  },
  'leg-swings': {
    poses: [
      {
        ...standing,
        leftArm: onThePost,
        rightArm: onHips,
        rightLeg: { thigh: [66, 2], shin: [62], ankle: 95 },
        leftLeg: standing.legs,
      },
      {
        ...standing,
        lean: 8,
        leftArm: onThePost,
        rightArm: onHips,
        rightLeg: { thigh: [-34, 2], shin: [-44], ankle: 110 },
        leftLeg: standing.legs,
      },
    ],
    gear: [post],
    seconds: 0.8,
    rest: 0.05,
    from: 18,
  },
  'side-leg-swings': {
    poses: [
      {
        ...standing,
        tilt: -6,
        arms: onHips,
        rightLeg: { thigh: [4, 46], shin: [4, 46] },
        leftLeg: { foot: [0, 0.05] },
      },
      {
        ...standing,
        tilt: 4,
        arms: onHips,
        rightLeg: { thigh: [22, -26], shin: [20, -26] },
        leftLeg: { foot: [0, 0.05] },
      },
    ],
    seconds: 0.8,
    rest: 0.05,
    from: 75,
  },
  'arm-circles': {
    poses: [0, 45, 90, 135, 180, 225, 270, 315, 360].map((turn) => {
      // No arm goes straight back: there it swings out to the side.
      const out = 14 + 56 * Math.max(0, -sine(turn));
      // `-sine(turn)` is above zero only between 180 and 360, the half where the arm is behind the
      // body, so elsewhere `out` stays at 14. At 225 it is about 54, at 270 it peaks at 70, and by
      // 360 it is back to 14, which closes the circle on the pose for 0. The forearm gets the same
      // turn and 4 degrees less outwards, a slight bend at the elbow. The cast is there because a
      // plain literal in this callback would be typed as `number[]`, not as a pair.
      return { ...standing, arms: { upper: [turn, out], fore: [turn, out - 4] } as Arm };
    }),
    picture: [2, 4, 6],
    round: true,
    seconds: 0.3,
    from: 48,
  },
  'stick-pass-through': {
    poses: [
      { ...standing, arms: { upper: [22, 36], fore: [22, 36] } },
      { ...standing, arms: { upper: [176, 38], fore: [176, 38] } },
      { ...standing, arms: { upper: [326, 36], fore: [326, 36] } },
    ],
    gear: [stick],
    from: 50,
  },
  'wall-slides': {
    poses: [
      { ...standing, arms: { upper: [0, 74], fore: [180, 8] } },
      { ...standing, arms: { upper: [0, 142], fore: [180, 14] } },
    ],
    gear: [wall(-0.18, 2.1, 1.3)],
    from: 64,
  },
  'neck-turns': {
    poses: [
      { ...standing, look: 62 },
      { ...standing, look: -62 },
    ],
    close: true,
    from: 78,
  },
  'neck-tilts': {
    poses: [
      { ...standing, ear: 34 },
      { ...standing, ear: -34 },
    ],
    close: true,
    from: 82,
  },
  'shoulder-rolls': {
    poses: circle.map((turn) => ({
      ...standing,
      shoulders: [0.02 * sine(turn), 0.025 - 0.03 * cosine(turn)] as [number, number],
    })),
    close: true,
    picture: [1, 2, 3],
    round: true,
    seconds: 0.5,
    from: 80,
  },
  'wrist-rocks': {
    poses: [
      allFours,
      {
        ...allFours,
        hips: [0.13, 0.46],
        lean: 84,
        legs: { ...kneelingLeg, thigh: [-18, 4] },
      },
    ],
    gear: [mat(0.05, 1.5)],
    from: 18,
  },
  'upper-back-roller': {
    poses: [
      {
        ...lying,
        hips: [0, 0.13],
        lean: -60,
        pelvis: -82,
        arms: behindHead,
        legs: { foot: [0.42, 0.12], knee: [0.3, 1, 0] },
      },
      {
        ...lying,
        hips: [0, 0.13],
        lean: -94,
        pelvis: -66,
        nod: -6,
        arms: behindHead,
        legs: { foot: [0.42, 0.12], knee: [0.3, 1, 0] },
      },
    ],
    gear: [roller(-0.36, 0.07), mat(0, 1.8)],
    from: 15,
  },
  inchworm: {
    poses: [
      {
        hips: [-0.04, 0.91],
        lean: 158,
        pelvis: 118,
        arms: { palm: [0.36, 0.035, 0.2], elbow: [-1, 0, 0.5] },
        legs: { foot: [0, 0.1], knee: [1, 0, 0] },
      },
      {
        hips: [0.28, 0.9],
        lean: 142,
        pelvis: 130,
        arms: { palm: [0.82, 0.035, 0.2], elbow: [-1, 0, 0.5] },
        legs: { foot: [0, 0.1], heel: 12, knee: [1, 0, 0] },
      },
      {
        hips: [0.7, 0.72],
        lean: 108,
        arms: { palm: [1.2, 0.035, 0.2], elbow: [-1, 0, 0.5] },
        legs: { foot: [0, 0.1], heel: 40, knee: [1, 0, 0] },
      },
      {
        ...plank,
        hips: [0.97, 0.405],
        arms: { palm: [1.37, 0.035, 0.2], elbow: [-1, 0, 0.5] },
        legs: { foot: [0, 0.1], heel: 72, knee: [1, 0, 0] },
      },
    ],
    picture: [0, 3],
    seconds: 0.7,
    rest: 0.05,
    from: 15,
  },
  'downward-dog': {
    poses: [
      { ...plank, legs: { foot: [-1.43, 0.09], heel: 72 } },
      {
        hips: [-0.81, 0.67],
        lean: 128,
        nod: 14,
        arms: plank.arms,
        legs: { foot: [-1.43, 0.09], heel: 22 },
      },
    ],
    gear: [mat(-0.65, 1.9)],
    from: 15,
  },
  'cossack-squat': {
    poses: there({
      hips: [-0.16, 0.4, 0.4],
      lean: 34,
      nod: -14,
      arms: { touch: [0.24, -0.18, 0.02], elbow: [0, -1, 0.6] },
      rightLeg: { foot: [0, 0.5], toes: 22, knee: [1, 0, 0.4] },
      leftLeg: { foot: [0, 0.38], toes: 22, knee: [1, 0, 0] },
    }).map((pose, k) => ({
      ...pose,
      hips: [-0.16, 0.4, k ? -0.4 : 0.4] as [number, number, number],
    })),
    seconds: 1.6,
    from: 78,
  },
  'frog-rocks': {
    poses: [
      {
        hips: [0.04, 0.37],
        lean: 92,
        nod: -14,
        arms: { upper: [0, 4], fore: [90, -6] },
        legs: { thigh: [0, 45], shin: [-90, 8], ankle: 165 },
      },
      {
        hips: [-0.16, 0.32],
        lean: 97,
        nod: -14,
        arms: { upper: [43, 4], fore: [90, -6] },
        legs: { thigh: [35, 43], shin: [-90, 8], ankle: 165 },
      },
    ],
    gear: [mat(0.1, 1.7, 1.1)],
    from: 55,
    above: 24,
  },
  'child-pose-rocks': {
    poses: [
      { ...allFours, arms: { palm: [0.6, 0.035, 0.19], elbow: [-1, 0, 0.3] } },
      {
        hips: [-0.35, 0.28],
        lean: 102,
        pelvis: 92,
        arms: { palm: [0.6, 0.035, 0.19], elbow: [-0.4, -1, 0.3] },
        legs: { thigh: [56, 8], shin: [-90], ankle: 165 },
      },
    ],
    gear: [mat(0.05, 1.6)],
    from: 15,
  },
  'torso-turns': {
    poses: [44, -44].map((twist) => ({
      ...standing,
      twist,
      arms: { touch: [0.2, -0.08, 0.06], elbow: [0, -0.1, 1] } as Arm,
      legs: wide,
    })),
    from: 70,
  },
  'side-reach': {
    poses: there({
      ...standing,
      tilt: -24,
      rightArm: { upper: [0, 190], fore: [0, 204] },
      leftArm: { upper: [-25, 40], fore: [33, -34] },
      rightLeg: wide,
      leftLeg: wide,
    }).map((pose, k) => ({ ...pose, tilt: k ? 24 : -24 })),
    from: 78,
  },
  'pelvic-tilts': {
    poses: [
      { ...lying, lean: -97, pelvis: -76, nod: 7, arms: onHips },
      { ...lying, hips: [0, 0.14], pelvis: -108, arms: onHips },
    ],
    gear: [mat(-0.1, 1.75)],
    from: 10,
  },
  'knee-to-chest': {
    poses: [
      {
        ...lying,
        arms: { grip: [0.04, 0.07, 0.27], elbow: [0, 0.3, 1] },
        rightLeg: { thigh: [90, 2], shin: [90], ankle: 105 },
        leftLeg: { thigh: [90, 2], shin: [90], ankle: 105 },
      },
      {
        ...lying,
        rightArm: { grip: [-0.06, 0.49, 0.14], elbow: [0, 0.2, 1] },
        leftArm: { grip: [-0.06, 0.49, -0.04], elbow: [0, 0.2, 1] },
        rightLeg: { thigh: [208, 2], shin: [66], ankle: 110 },
        leftLeg: { thigh: [90, 2], shin: [90], ankle: 105 },
      },
    ],
    gear: [mat(0, 1.9)],
    from: 15,
  },
  'knee-drops': {
    poses: there({
      ...lying,
      look: 20,
      arms: { upper: [90, 84], fore: [90, 84] },
      rightLeg: { thigh: [146, 52], shin: [56, 24], ankle: 110 },
      leftLeg: { thigh: [146, -52], shin: [56, -24], ankle: 110 },
    }).map((pose, k) => ({ ...pose, look: k ? -30 : 30 })),
    gear: [mat(0, 1.8, 0.9)],
    seconds: 1.5,
    from: 48,
    above: 26,
  },
  'foot-roll': {
    poses: [0.02, 0.14].map((x) => ({
      ...standing,
      arms: onHips,
      rightLeg: { foot: [x, 0.11, 0.075] } as Leg,
      leftLeg: { foot: [0, 0.1] } as Leg,
    })),
    gear: [smallBall([0.13, 0.038, 0.11], 0.038)],
    from: 20,
  },
  'calf-roller': {
    poses: [-0.14, 0.16].map((x) => ({
      hips: [x, 0.21] as [number, number],
      lean: -42,
      arms: { palm: [-0.32, 0.035, 0.2], elbow: [-1, 0, 0.2], fingers: [-1, 0, 0] } as Arm,
      legs: { thigh: [88, 3], shin: [88], ankle: 110 } as Leg,
    })),
    gear: [roller(0.62, 0.07), mat(0.1, 1.8)],
    from: 15,
  },
  'thigh-roller': {
    poses: [0, 0.16].map((way) => ({
      hips: [-0.52 + way, 0.25] as [number, number],
      lean: 80,
      nod: -16,
      arms: { grip: [0.34, 0.05, 0.12], elbow: [-0.6, -1, 0.2] } as Arm,
      legs: { thigh: [-88, 4], shin: [-84], ankle: 150 } as Leg,
    })),
    gear: [roller(-0.68, 0.07), mat(-0.5, 1.9)],
    from: 18,
  },
  'glute-roller': {
    poses: [-0.05, 0.07].map((x) => ({
      hips: [x, 0.27] as [number, number],
      lean: -52,
      arms: { palm: [-0.44, 0.035, 0.24], elbow: [-1, 0, 0.2], fingers: [-1, 0, 0] } as Arm,
      rightLeg: { thigh: [118, 38], shin: [100, -72], ankle: 95 } as Leg,
      leftLeg: { foot: [0.48, 0.1], knee: [0.3, 1, 0] } as Leg,
    })),
    gear: [roller(0, 0.07), mat(0, 1.6)],
    from: 38,
  },
  'scapular-push-up': {
    poses: [
      { ...plank, hips: [-0.46, 0.41], lean: 74, shoulders: [-0.04, 0] },
      { ...plank, hips: [-0.46, 0.43], lean: 66, shoulders: [0.05, 0] },
    ],
    from: 15,
  },
  'hip-hinge-stick': {
    poses: [
      {
        ...standing,
        rightArm: { touch: [-0.12, 0.1, 0.02], elbow: [0, 0.6, 1] },
        leftArm: { touch: [-0.15, -0.36, 0.02], elbow: [-0.5, -0.4, 1] },
      },
      {
        hips: [-0.24, 0.85],
        lean: 70,
        rightArm: { touch: [-0.12, 0.1, 0.02], elbow: [0, 0.6, 1] },
        leftArm: { touch: [-0.15, -0.36, 0.02], elbow: [-0.5, -0.4, 1] },
        legs: standing.legs,
      },
    ],
    gear: [
      ({ spine, chest }) => {
        // Starts from a point of the spine and steps 0.13 against the chest's forward direction,
        // so the stick lies behind the back and not through it. Using the chest's own axes makes
        // it tip with the trunk from upright to lean 70. The hands are not tied to it: their
        // `touch` values of -0.12 and -0.15 lie on either side of 0.13, so a new distance here
        // needs new values there.
        const behind = along(spine[3], [chest.forward, -0.13]);
        // Both ends are measured from the same point along the chest's up direction, 0.36 up and
        // 0.72 down, about 1.08 in all. The stick therefore stays straight and in line with the
        // chest, even where the rest of the back would bend.
        return [
          rod(along(behind, [chest.up, 0.36]), along(behind, [chest.up, -0.72]), 0.014, WOOD),
        ];
      },
    ],
    from: 15,
  },
  'squat-to-stand': {
    poses: [
      {
        hips: [-0.17, 0.36],
        lean: 46,
        pelvis: 26,
        nod: -30,
        arms: { grip: [0.2, 0.1, 0.13], elbow: [-0.4, 0, 0.4] },
        legs: { foot: [0, 0.22], toes: 25, knee: [1, 0, 0.8] },
      },
      {
        hips: [-0.08, 0.88],
        lean: 146,
        pelvis: 104,
        arms: { grip: [0.2, 0.1, 0.13], elbow: [-0.4, 0, 0.4] },
        legs: { foot: [0, 0.22], toes: 25, knee: [1, 0, 0.2] },
      },
    ],
    from: 38,
  },
  'ankle-pumps': {
    poses: [68, 132].map((ankle) => ({
      ...standing,
      arms: onHips,
      rightLeg: { thigh: [48, 3], shin: [12], ankle } as Leg,
      leftLeg: { foot: [0, 0.07] } as Leg,
    })),
    from: 15,
  },
  'seated-twist': {
    poses: [42, -42].map((twist) => ({
      hips: [0, 0.12] as [number, number],
      twist,
      look: twist / 2,
      arms: behindHead,
      legs: { thigh: [92, 52], shin: [84, -62], ankle: 110 } as Leg,
    })),
    gear: [mat(0.1, 1.2, 1)],
    from: 60,
    above: 18,
  },
  'roll-down': {
    poses: [
      standing,
      {
        hips: [-0.07, 0.92],
        lean: 152,
        pelvis: 62,
        nod: 26,
        arms: { upper: [4, 4], fore: [2, 2] },
        legs: standing.legs,
      },
    ],
    seconds: 1.8,
    from: 15,
  },
  cobra: {
    poses: [
      {
        hips: [0, 0.11],
        lean: 90,
        arms: { palm: [0.36, 0.035, 0.25], elbow: [-1, 0.7, 0.2] },
        legs: { thigh: [-90, 4], shin: [-90], ankle: 165 },
      },
      {
        hips: [0, 0.12],
        lean: 34,
        pelvis: 80,
        nod: -12,
        arms: { palm: [0.36, 0.035, 0.25], elbow: [-1, 0.2, 0.2] },
        legs: { thigh: [-88, 4], shin: [-91], ankle: 165 },
      },
    ],
    gear: [mat(-0.1, 1.9)],
    from: 15,
  },
  'hip-circles': {
    poses: circle.map((turn) => ({
      hips: [0.08 * sine(turn), 0.9, 0.08 * cosine(turn)] as [number, number, number],
      lean: -6 * sine(turn),
      tilt: -6 * cosine(turn),
      arms: onHips,
      legs: { foot: [0, 0.18] } as Leg,
    })),
    picture: [0, 2],
    round: true,
    seconds: 0.7,
    from: 70,
  },
  'knee-hug': {
    poses: [
      {
        ...standing,
        arms: { grip: [0.14, 0.84, 0.2], elbow: [-1, 0, 0.5] },
        rightLeg: { thigh: [0, 4], shin: [-2] },
        leftLeg: { foot: [0, 0.07] },
      },
      {
        ...standing,
        rightArm: { grip: [0.4, 1.03, 0.15], elbow: [-0.3, -0.4, 1] },
        leftArm: { grip: [0.4, 1.03, -0.03], elbow: [-0.3, -0.4, 1] },
        rightLeg: { thigh: [122, 3], shin: [6], ankle: 100 },
        leftLeg: { foot: [0, 0.07] },
      },
    ],
    from: 25,
  },
  'prone-swimmer': {
    poses: [
      {
        hips: [0, 0.11],
        lean: 84,
        nod: -4,
        arms: { upper: [94, 10], fore: [92, 6] },
        legs: { thigh: [-90, 4], shin: [-90], ankle: 165 },
      },
      {
        hips: [0, 0.11],
        lean: 84,
        nod: -4,
        arms: { upper: [94, 88], fore: [92, 84] },
        legs: { thigh: [-90, 4], shin: [-90], ankle: 165 },
      },
      {
        hips: [0, 0.11],
        lean: 84,
        nod: -4,
        arms: { upper: [94, 164], fore: [92, 172] },
        legs: { thigh: [-90, 4], shin: [-90], ankle: 165 },
      },
    ],
    picture: [0, 1],
    gear: [mat(0, 2, 1.1)],
    from: 45,
    above: 30,
  },
  'lying-arm-slides': {
    poses: [
      { ...lying, arms: { upper: [90, 82], fore: [270, 30] } },
      { ...lying, arms: { upper: [90, 142], fore: [270, 14] } },
    ],
    gear: [mat(-0.1, 1.9, 1)],
    from: 40,
    above: 30,
  },
  'reach-up': {
    poses: [
      { ...standing, arms: hanging },
      {
        ...standing,
        lean: -4,
        arms: { upper: [176, 8], fore: [180, 2] },
        legs: { foot: [0, 0.1], heel: 34 },
        hips: [0.09, 1],
      },
    ],
    from: 35,
  },
};
