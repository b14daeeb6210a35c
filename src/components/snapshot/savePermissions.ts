/** Android lets every app add to the photo library, and so does the browser. */
export const savePermissions = async (): Promise<void> => undefined;
