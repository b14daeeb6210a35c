/** Arithmetic such as 0.57 × 100 = 56.99999999999999 leaves crumbs that no shown number may hold. */
export const withoutCrumbs = (value: number): number => Math.round(value * 1e6) / 1e6;

/** The number without its fraction: 57.9 gives 57. */
export const wholePart = (value: number): number => Math.trunc(withoutCrumbs(value));
