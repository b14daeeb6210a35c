import type { ImageKey } from '@/core/images';
import { toHundredths } from '@/core/numbers/decimals';

/** Litres, glasses and words for amounts of water, which are millilitres. */

export const irrigationGoal = 2000;

export const humanizeGlassesLabel = (count: number): string =>
  count === 1 ? 'szklanka' : count >= 2 && count <= 4 ? 'szklanki' : 'szklanek';

export const percentageFromAmount = (amount: number, goal = irrigationGoal): number =>
  Math.min(100, toHundredths((amount / goal) * 100));

const glassesImages = {
  /** Drunk. */
  full: 'irrigationGlassFull',
  /** Drunk, and the day's goal is reached with it. */
  goal: 'irrigationGlassGoal',
  /** The next one. */
  add: 'irrigationGlassAdd',
  empty: 'irrigationGlassEmpty',
  /** Not yet drunk; the day's goal will be reached with it. */
  emptyTarget: 'irrigationGlassEmptyTarget',
} as const satisfies Record<string, ImageKey>;

export type Glass = {
  type: keyof typeof glassesImages;
  /** What a tap makes of the day's total. */
  value: number;
  source: ImageKey;
};

/** The glasses to tap: those drunk, the next one and, of a dozen, the rest. */
export function amountToGlasses(amount: number, goal = irrigationGoal, capacity = 250): Glass[] {
  const filled = Math.round(amount / capacity);
  const goalPosition = Math.round(goal / capacity) - 1;
  const typeOf = (position: number): Glass['type'] => {
    if (position === filled) return 'add';
    const isGoal = position === goalPosition;
    return position < filled ? (isGoal ? 'goal' : 'full') : isGoal ? 'emptyTarget' : 'empty';
  };
  return Array.from({ length: filled < 12 ? 12 : filled + 1 }, (_, position) => {
    const type = typeOf(position);
    // A tap on the last full glass empties it. A tap on any other makes that one the last full glass.
    const glasses = position + 1 === filled ? position : position + 1;
    return { type, value: glasses * capacity, source: glassesImages[type] };
  });
}

export function getAmountTips(amount = 0, goal = irrigationGoal): string {
  if (amount < 250) return 'Zacznij dzień od szklanki wody.';
  if (amount < goal / 2) {
    return 'Staraj się regularnie nawadniać swój organizm. Pij wodę w równych odstępach czasu.';
  }
  return amount < goal
    ? 'Wspaniale! Połowa celu już za nami ;) \nTak trzymaj!'
    : 'Udało Ci się zrealizować dzienny cel nawodnienia. Gratulujemy!';
}
