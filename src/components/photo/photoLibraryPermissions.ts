/** Android lets every app show its photo library and add to it, and so does the browser. */
export const photoLibraryPermissions = async (): Promise<void> => undefined;
