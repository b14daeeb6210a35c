/** "1.01 - 30.04"; a plan that nobody has ended has only its beginning. */
export const planDates = (from?: string, to?: string): string =>
  [from, to].filter(Boolean).join(' - ');
