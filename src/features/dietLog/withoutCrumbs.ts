/** Takes off what the arithmetic leaves behind: 0.57 × 100 is 56.99999999999999, but means 57. */
export const withoutCrumbs = (value: number): number => Math.round(value * 1e6) / 1e6;
