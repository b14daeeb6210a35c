import { toHundredths, withoutCrumbs } from '@/core/numbers/decimals';

/** What a number of units holds: to two decimals, or with `integer` without its fraction. */
export function calculateParam(perUnit: number, units: number, integer = false): number {
  const value = perUnit * units;
  return integer ? Math.trunc(withoutCrumbs(value)) : toHundredths(value);
}
