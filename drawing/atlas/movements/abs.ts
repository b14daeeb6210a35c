/*
 * Holds the movements of this group as data: key poses in the order they are passed through, the
 * gear around them, and settings for picture and timing. mixPoses can work out what lies between
 * two poses, number by number. Many poses start from a shared one and override parts of it; the
 * spread is shallow, so an arm or leg given anew replaces the old one whole. Movements that change
 * sides, such as mountain-climber, swap the values of left and right. Gear and poses state their
 * places separately: the bar at 2.2 has to match the grips at 2.2.
 */
import { abWheel, ball, cable, dumbbells, mat, PAD, plate, pullUpBar, rod } from '../figure/gear';
import type { Arm, Leg, Pose } from '../figure/Pose';
import type { Movement } from '../Movement';
import { allFours, behindHead, kneelingLeg, lying, plank } from './starts';

/**
 * Both poses of the plank share this one object, so mixing them leaves the arms where they are
 * while the hips rise, and a change here reaches both ends at once. mixPoses copies it to the
 * right and the left arm. As no hand is given, the hand takes the value of the forearm, [90, -8].
 * An arm told by its bones can't be mixed with one told by touch, grip or palm: "upper" would then
 * stand in only one of the poses, and mixPoses throws for a list that one side lacks.
 */
const forearms: Arm = { upper: [0, 3], fore: [90, -8] };
/**
 * The end of the plank, and the pose its picture setting points to. The movement starts lower,
 * with bent knees: thigh -66 and shin -98 lie 32 apart, while here both are -82 and the leg is
 * straight. Halfway, mixPoses gives hips [-0.4625, 0.234], lean 78, thigh -74, shin -90 and ankle
 * 106. The pelvis isn't given, so it follows the lean, from 74 to 82. The legs are told by their
 * bones and not by a place for the foot, so whoever moves the hips has to adjust thigh, shin and
 * ankle too, or the feet move along.
 */
const forearmPlank: Pose = {
  hips: [-0.475, 0.268],
  lean: 82,
  nod: -16,
  arms: forearms,
  legs: { thigh: [-82, 2], shin: [-82], ankle: 92 },
};

/** On the left forearm, the face to the viewer. */
const sidePlank: Pose = {
  hips: [-0.475, 0.365],
  lean: 72,
  turn: -90,
  leftArm: { upper: [0, 0], fore: [10, -84] },
  rightArm: { touch: [0.06, -0.42, 0.19], elbow: [-0.5, 1, 0] },
  rightLeg: { thigh: [-69], shin: [-69], ankle: 95 },
  leftLeg: { thigh: [-76], shin: [-76], ankle: 95 },
};

/** A plank with the hips high enough for the knees to pass under them. */
const climbing: Pose = { ...plank, hips: [-0.474, 0.5], lean: 80 };

/**
 * Thigh and shin lie 86 apart, which bends the knee to nearly a right angle. The dead-bug holds
 * both legs like this in its middle pose and one of them in each outer pose, so that leg rests
 * while the other stretches: halfway from [178, 4] to [100, 2] its thigh is at [139, 3], its shin
 * at 95. The reverse-crunch starts from here and carries the thigh on to 222 and the shin to 130,
 * which keeps the knee bent, now by 92. A change here therefore moves both exercises, and the
 * outer poses of the dead-bug should be looked at together with it.
 */
const tabletop: Leg = { thigh: [178, 4], shin: [92], ankle: 95 };

/** Belly and trunk. */
export const abs: Record<string, Movement> = {
  crunch: {
    poses: [
      { ...lying, arms: behindHead },
      { ...lying, lean: -56, pelvis: -92, nod: 10, arms: behindHead },
    ],
    gear: [mat(-0.1, 1.75)],
    from: 22,
  },
  'sit-up': {
    poses: [
      { ...lying, arms: { touch: [0.14, -0.1, -0.09], elbow: [0.5, 0.5, 0.6] } },
      { ...lying, lean: 0, arms: { touch: [0.14, -0.1, -0.09], elbow: [0.5, -0.2, 0.6] } },
    ],
    gear: [mat(-0.1, 1.75)],
    from: 22,
  },
  plank: {
    poses: [
      {
        hips: [-0.45, 0.2],
        lean: 74,
        nod: -16,
        arms: forearms,
        legs: { thigh: [-66, 2], shin: [-98], ankle: 120 },
      },
      forearmPlank,
    ],
    picture: [1],
    rest: 1,
    gear: [mat(-0.6, 1.95)],
    from: 18,
  },
  'side-plank': {
    poses: [
      {
        ...sidePlank,
        hips: [-0.46, 0.2],
        lean: 52,
        rightLeg: { thigh: [-83], shin: [-83], ankle: 95 },
        leftLeg: { thigh: [-89], shin: [-89], ankle: 95 },
      },
      sidePlank,
    ],
    rest: 0.6,
    gear: [mat(-0.6, 1.95, 0.8)],
    from: 12,
  },
  'high-plank-shoulder-taps': {
    poses: [
      {
        ...plank,
        rightArm: { ...plank.arms, fingers: [1, 0, 0] },
        leftArm: plank.arms,
        legs: { ...plank.legs, thigh: [-72, 8] },
      },
      {
        ...plank,
        rightArm: { palm: [0.03, 0.42, -0.06], elbow: [0.4, -1, 0.5], fingers: [-0.2, 0.5, -1] },
        leftArm: plank.arms,
        legs: { ...plank.legs, thigh: [-72, 8] },
      },
    ],
    from: 74,
    above: 7,
  },
  'mountain-climber': {
    poses: [
      {
        ...climbing,
        rightLeg: { thigh: [48, 3], shin: [-82], ankle: 110 },
        leftLeg: { thigh: [-66, 3], shin: [-66], ankle: 85 },
      },
      { ...climbing, hips: [-0.474, 0.56], lean: 86, legs: { thigh: [8, 3], shin: [-112] } },
      {
        ...climbing,
        rightLeg: { thigh: [-66, 3], shin: [-66], ankle: 85 },
        leftLeg: { thigh: [48, 3], shin: [-82], ankle: 110 },
      },
    ],
    picture: [0, 2],
    seconds: 0.26,
    rest: 0.03,
    from: 18,
  },
  'hanging-leg-raise': {
    poses: [
      {
        hips: [-0.03, 1.12],
        arms: { grip: [0, 2.2, 0.26], elbow: [0.2, -1, 0.8] },
        legs: { thigh: [2, 2], shin: [0], ankle: 125 },
      },
      {
        hips: [-0.08, 1.2],
        lean: -10,
        pelvis: -32,
        arms: { grip: [0, 2.2, 0.26], elbow: [0.2, -1, 0.8] },
        legs: { thigh: [94, 2], shin: [90], ankle: 125 },
      },
    ],
    gear: [pullUpBar(0, 2.2)],
    from: 28,
  },
  'hanging-knee-raise': {
    poses: [
      {
        hips: [-0.03, 1.12],
        arms: { grip: [0, 2.2, 0.26], elbow: [0.2, -1, 0.8] },
        legs: { thigh: [2, 2], shin: [0], ankle: 125 },
      },
      {
        hips: [-0.07, 1.2],
        lean: -8,
        pelvis: -32,
        arms: { grip: [0, 2.2, 0.26], elbow: [0.2, -1, 0.8] },
        legs: { thigh: [108, 2], shin: [0], ankle: 115 },
      },
    ],
    gear: [pullUpBar(0, 2.2)],
    from: 28,
  },
  'russian-twist': {
    poses: [48, -48].map((twist) => ({
      hips: [0, 0.11] as [number, number],
      lean: -34,
      twist,
      arms: { touch: [0.34, -0.26, 0.02], elbow: [0, -1, 0.6] } as Arm,
      legs: { thigh: [128, 5], shin: [68], ankle: 95 } as Leg,
    })),
    gear: [plate([1, 0.4, 0]), mat(0.1, 1.3)],
    from: 42,
  },
  'cable-crunch': {
    poses: [
      {
        hips: [-0.03, 0.48],
        lean: 18,
        pelvis: 6,
        nod: 10,
        arms: { touch: [0.1, 0.31, 0.1], elbow: [0.8, -1, 0.4] },
        legs: kneelingLeg,
      },
      {
        hips: [-0.08, 0.46],
        lean: 92,
        pelvis: 22,
        nod: 16,
        arms: { touch: [0.1, 0.31, 0.1], elbow: [-0.4, -1, 0.4] },
        legs: { ...kneelingLeg, thigh: [8, 4] },
      },
    ],
    gear: [cable([0.78, 1.85, 0], 'rope')],
    from: 18,
  },
  'lying-leg-raise': {
    poses: [
      { ...lying, legs: { thigh: [96, 2], shin: [96], ankle: 120 } },
      { ...lying, legs: { thigh: [172, 2], shin: [172], ankle: 120 } },
    ],
    gear: [mat(0, 1.9)],
    from: 15,
  },
  'scissor-kicks': {
    poses: [
      {
        ...lying,
        rightLeg: { thigh: [98, 2], shin: [98], ankle: 125 },
        leftLeg: { thigh: [126, 2], shin: [126], ankle: 125 },
      },
      {
        ...lying,
        rightLeg: { thigh: [126, 2], shin: [126], ankle: 125 },
        leftLeg: { thigh: [98, 2], shin: [98], ankle: 125 },
      },
    ],
    seconds: 0.6,
    rest: 0.05,
    gear: [mat(0, 1.9)],
    from: 15,
  },
  'dead-bug': {
    poses: [
      {
        ...lying,
        rightArm: { upper: [262, 4], fore: [262] },
        leftArm: { upper: [180, 2], fore: [180] },
        rightLeg: tabletop,
        leftLeg: { thigh: [100, 2], shin: [98], ankle: 95 },
      },
      { ...lying, arms: { upper: [180, 2], fore: [180] }, legs: tabletop },
      {
        ...lying,
        rightArm: { upper: [180, 2], fore: [180] },
        leftArm: { upper: [262, 4], fore: [262] },
        rightLeg: { thigh: [100, 2], shin: [98], ankle: 95 },
        leftLeg: tabletop,
      },
    ],
    picture: [1, 0],
    gear: [mat(0, 1.9)],
    from: 18,
  },
  'v-up': {
    poses: [
      {
        ...lying,
        arms: { upper: [266, 4], fore: [266] },
        legs: { thigh: [91, 2], shin: [91], ankle: 130 },
      },
      {
        hips: [0, 0.115],
        lean: -42,
        pelvis: -50,
        arms: { upper: [112, 4], fore: [116] },
        legs: { thigh: [140, 2], shin: [140], ankle: 130 },
      },
    ],
    gear: [mat(0, 1.9)],
    from: 15,
  },
  'hollow-hold': {
    poses: [
      {
        ...lying,
        arms: { upper: [266, 4], fore: [266] },
        legs: { thigh: [91, 2], shin: [91], ankle: 130 },
      },
      {
        ...lying,
        lean: -70,
        pelvis: -94,
        nod: 12,
        arms: { upper: [248, 4], fore: [248] },
        legs: { thigh: [108, 2], shin: [108], ankle: 130 },
      },
    ],
    picture: [1],
    rest: 1,
    gear: [mat(0, 1.9)],
    from: 15,
  },
  'bicycle-crunch': {
    poses: [
      {
        ...lying,
        lean: -58,
        pelvis: -90,
        twist: 28,
        arms: behindHead,
        rightLeg: { thigh: [108, 2], shin: [104], ankle: 110 },
        leftLeg: { thigh: [158, 2], shin: [70], ankle: 100 },
      },
      {
        ...lying,
        lean: -58,
        pelvis: -90,
        twist: -28,
        arms: behindHead,
        rightLeg: { thigh: [158, 2], shin: [70], ankle: 100 },
        leftLeg: { thigh: [108, 2], shin: [104], ankle: 110 },
      },
    ],
    seconds: 0.9,
    gear: [mat(0, 1.9)],
    from: 28,
  },
  'reverse-crunch': {
    poses: [
      { ...lying, legs: tabletop },
      {
        ...lying,
        hips: [-0.06, 0.24],
        pelvis: -136,
        legs: { thigh: [222, 4], shin: [130], ankle: 95 },
      },
    ],
    gear: [mat(-0.1, 1.75)],
    from: 18,
  },
  'ab-wheel': {
    poses: [
      {
        hips: [-0.04, 0.48],
        lean: 70,
        pelvis: 40,
        arms: { grip: [0.42, 0.1, 0.13], elbow: [-0.5, -0.2, 1] },
        legs: { thigh: [5, 4], shin: [-90], ankle: 165 },
      },
      {
        hips: [0.31, 0.33],
        lean: 78,
        pelvis: 66,
        nod: -8,
        arms: { grip: [1.27, 0.1, 0.13], elbow: [-0.2, -0.6, 1] },
        legs: { thigh: [-50, 4], shin: [-90], ankle: 165 },
      },
    ],
    gear: [abWheel, mat(-0.1, 0.9)],
    from: 15,
  },
  'bird-dog': {
    poses: [
      {
        ...allFours,
        rightArm: allFours.arms,
        leftArm: allFours.arms,
        rightLeg: kneelingLeg,
        leftLeg: kneelingLeg,
      },
      {
        ...allFours,
        rightArm: { palm: [1.01, 0.62, 0.19], elbow: [0, -1, 0.3] },
        leftArm: allFours.arms,
        rightLeg: kneelingLeg,
        leftLeg: { thigh: [-90, 3], shin: [-92], ankle: 110 },
      },
    ],
    gear: [mat(0.05, 1.5)],
    from: 20,
  },
  'ball-crunch': {
    poses: [
      {
        hips: [0, 0.52],
        lean: -98,
        pelvis: -80,
        arms: behindHead,
        legs: { foot: [0.45, 0.16], knee: [0.3, 1, 0] },
      },
      {
        hips: [0, 0.52],
        lean: -52,
        pelvis: -76,
        nod: 8,
        arms: behindHead,
        legs: { foot: [0.45, 0.16], knee: [0.3, 1, 0] },
      },
    ],
    gear: [ball(-0.2, 0.23, 0.23), () => [rod([-0.2, 0.2, 0], [-0.2, 0.2, 0], 0.01, PAD)]],
    from: 18,
  },
  'side-bend': {
    poses: [
      {
        hips: [0, 0.93],
        tilt: 24,
        rightArm: { upper: [0, -4], fore: [0, -4] },
        leftArm: { touch: [-0.02, 0.13, 0.1], elbow: [0, 0.4, 1] },
        legs: { foot: [0, 0.14] },
      },
      {
        hips: [0, 0.93],
        tilt: -14,
        rightArm: { upper: [0, 10], fore: [0, 8] },
        leftArm: { touch: [-0.02, 0.13, 0.1], elbow: [0, 0.4, 1] },
        legs: { foot: [0, 0.14] },
      },
    ],
    gear: [dumbbells([1, 0, 0], 'right')],
    from: 75,
  },
};
