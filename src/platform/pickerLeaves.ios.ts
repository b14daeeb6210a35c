/**
 * The picker answers while its window still slides away. One of the app's own that opened meanwhile
 * would never appear.
 */
export const pickerLeaves = (): Promise<void> => new Promise((resolve) => setTimeout(resolve, 600));
