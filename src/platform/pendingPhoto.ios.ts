/** Only Android ends an app behind its camera: see pendingPhoto.ts. */
export const savePendingPhoto = async (): Promise<boolean> => false;
