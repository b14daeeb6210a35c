/** A browser follows by itself. */
export const followTimeZone = (): void => undefined;
