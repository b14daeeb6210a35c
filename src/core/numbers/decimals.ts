/** Takes off what the arithmetic leaves behind: 0.57 × 100 is 56.99999999999999, but means 57. */
export const withoutCrumbs = (value: number): number => Math.round(value * 1e6) / 1e6;

/** At most two decimals, for sums that people read: 0.1 + 0.2 is 0.30000000000000004. */
export const toHundredths = (value: number): number => Math.round(value * 100) / 100;

/** A number as people here write it: "2,5". */
export const withComma = (value: number): string => String(withoutCrumbs(value)).replace('.', ',');

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/**
 * The number that somebody typed with a comma or a point: "1,5", "1.5". An empty text gives none; one
 * that is no number, such as "1,2,3", gives NaN.
 */
export function readDecimal(text: string): number | undefined {
  if (text === '') return undefined;
  const digits = text.replace(',', '.').trim();
  if (digits === '') return 0; // blanks alone count as an entry
  const value = DECIMAL.test(digits) ? Number(digits) : NaN;
  return Number.isFinite(value) ? value : NaN;
}
