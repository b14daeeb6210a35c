/** A browser follows by itself. */
export const followTimeZone = async (): Promise<void> => undefined;
