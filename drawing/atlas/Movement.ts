import type { Gear } from './figure/gear';
import type { Pose } from './figure/Pose';

/** What a picture and a clip show: key poses, and what the figure uses. */
export interface Movement {
  /** Played there and back. */
  poses: Pose[];
  /** Played only forward, without a stop; the last pose looks like the first. */
  round?: boolean;
  /** From one pose to the next, in seconds. */
  seconds?: number;
  /** How long each pose is held. */
  rest?: number;
  gear?: Gear[];
  /** Where it is seen from: 0 its right side, 90 the front, 180 its left side, -90 the back. */
  from?: number;
  /** How far from above. */
  above?: number;
  /** Only the upper half of the figure fills the picture. */
  close?: boolean;
  /** Which poses the picture shows, if not all. */
  picture?: number[];
}
