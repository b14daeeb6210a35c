/** Weights are counted in tenths of a kilogram, so that no step leaves a crumb. */

const LEAST = 180;
const MOST = 2499;

/** Which part of the figure the buttons change. */
export type Digits = 'integer' | 'decimals';

/** 72.25 shows as 72.3. */
export const toTenths = (kilograms: number): number =>
  Math.round(Number((kilograms * 10).toFixed(6)));

/** One press: a step over the greatest weight leaves it as it is, anything too light becomes 18 kg. */
export function stepWeight(tenths: number, delta: 1 | -1, digits: Digits): number {
  const next = tenths + delta * (digits === 'integer' ? 10 : 1);
  return next > MOST ? tenths : Math.max(next, LEAST);
}
