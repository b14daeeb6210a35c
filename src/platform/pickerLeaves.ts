/** Only iOS has to wait: see pickerLeaves.ios.ts. */
export const pickerLeaves = async (): Promise<void> => undefined;
