import type * as android from './pendingPhoto';

/** Only Android ends an app behind its camera: see pendingPhoto.ts. */
export const whileCameraIsOpen: typeof android.whileCameraIsOpen = (open) => open();

export const savePendingPhoto: typeof android.savePendingPhoto = async () => false;
