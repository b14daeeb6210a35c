import { cameraPermissions } from './cameraPermissions';

/** What has to be granted before the photo library opens: on Android the camera. */
export const libraryPermissions = cameraPermissions;
