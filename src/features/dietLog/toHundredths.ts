/** At most two decimals, for sums that people read: 0.1 + 0.2 is 0.30000000000000004. */
export const toHundredths = (value: number): number => Math.round(value * 100) / 100;
