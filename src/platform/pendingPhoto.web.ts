export const savePendingPhoto = async (): Promise<boolean> => false;
