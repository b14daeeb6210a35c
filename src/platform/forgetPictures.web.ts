/** A browser keeps and drops pictures by itself. */
export const forgetPictures = async (): Promise<void> => undefined;

export const forgetPicturesAt = async (_addresses: readonly string[]): Promise<void> => undefined;
