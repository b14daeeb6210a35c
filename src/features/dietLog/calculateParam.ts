import { wholePart } from './wholePart';

/** What a number of units holds: whole, cut off, or to two decimals. */
export function calculateParam(perUnit: number, units: number, integer = false): number {
  const value = perUnit * units;
  return integer ? wholePart(value) : Math.round(value * 100) / 100;
}
