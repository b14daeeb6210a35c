/**
 * A pose in metres and degrees. The figure looks along x, y is up, and "out" is away from its middle,
 * on either side. Directions of limbs have two angles: in the plane the figure looks in (0 down,
 * 90 forward, 180 up, -90 backward) and outward from that plane (90 straight to the side).
 */
export interface Pose {
  /** The middle between the hip joints; 0.94 up when standing, 0.11 when lying. */
  hips: [x: number, y: number, z?: number];
  /** The chest: 0 upright, 90 bent forward, face down, -90 on the back. */
  lean?: number;
  /** The pelvis, if the spine is bent. */
  pelvis?: number;
  /** The whole trunk about its own length, to its left; lying on the back, 90 is on the left side. */
  turn?: number;
  /** The chest alone about the spine, to its left. */
  twist?: number;
  /** The chest to its right side. */
  tilt?: number;
  /** How far both shoulders are drawn forward and up. */
  shoulders?: [forward: number, up: number];
  /** The chin to the chest. */
  nod?: number;
  /** The face to the left. */
  look?: number;
  /** The right ear to the shoulder. */
  ear?: number;
  arms?: Arm;
  rightArm?: Arm;
  leftArm?: Arm;
  legs?: Leg;
  rightLeg?: Leg;
  leftLeg?: Leg;
}

type Direction = [pitch: number, out?: number];
type Place = [x: number, y: number, out: number];

export interface Arm {
  upper?: Direction;
  fore?: Direction;
  /** The hand, if the wrist is bent. */
  hand?: Direction;
  /** In place of directions: where the middle of the fist is. */
  grip?: Place;
  /** Where the heel of a hand is that lies flat on something. */
  palm?: Place;
  /** Where the fist is as the chest sees it: forward, up and out from between the shoulders. */
  touch?: Place;
  /** Where the elbow points, if not down, back and out. */
  elbow?: Place;
  /** Where the fingers point, if not on in line or, for a palm, forward. */
  fingers?: Place;
}

export interface Leg {
  thigh?: Direction;
  shin?: Direction;
  /** The angle between shin and foot of a free leg: 90 at rest, more when the toes are stretched. */
  ankle?: number;
  /** In place of directions: where the ankle is while the sole lies flat on the floor (or higher). */
  foot?: [x: number, out: number, y?: number];
  /** How far the heel has come up, about the ball of the foot. */
  heel?: number;
  /** How far the toes point outward. */
  toes?: number;
  /** Where the knee points, if not where the toes do. */
  knee?: Place;
}
