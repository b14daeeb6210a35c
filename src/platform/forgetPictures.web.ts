/** A browser keeps and drops pictures by itself. */
export const forgetPictures = async (): Promise<void> => undefined;
