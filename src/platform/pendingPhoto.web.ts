/*
 * Leaves no mark in a browser, so nothing is pending later.
 */
import type * as android from './pendingPhoto';

export const whileCameraIsOpen: typeof android.whileCameraIsOpen = (open) => open();

export const savePendingPhoto: typeof android.savePendingPhoto = async () => false;
