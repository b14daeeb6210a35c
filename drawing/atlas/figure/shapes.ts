import type { Vector } from './vector';

export type Colour = readonly [red: number, green: number, blue: number];

/** A ball that grows or shrinks on its way from one end to the other. */
export interface Limb {
  kind: 'limb';
  from: Vector;
  to: Vector;
  fromRadius: number;
  toRadius: number;
  colour: Colour;
  /** Runs smoothly into what it touches, as parts of a body do. */
  soft?: boolean;
}

/** A box about its middle; its three half axes stand at right angles. */
export interface Box {
  kind: 'box';
  middle: Vector;
  halfAxes: [Vector, Vector, Vector];
  colour: Colour;
}

/** A disc or a pipe with flat ends. */
export interface Cylinder {
  kind: 'cylinder';
  from: Vector;
  to: Vector;
  radius: number;
  colour: Colour;
}

export type Shape = Limb | Box | Cylinder;

export const colour = (hex: string): Colour => {
  const value = parseInt(hex.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};
