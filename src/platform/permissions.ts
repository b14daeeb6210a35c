import {
  check,
  checkNotifications,
  openSettings,
  request,
  type Permission,
} from 'react-native-permissions';
import { platformName } from './platformName';

/** What each kind is called on the two phone systems. A new kind is a new line. */
export const permissionNames = {
  camera: { android: 'android.permission.CAMERA', ios: 'ios.permission.CAMERA' },
  photoLibrary: {
    android: 'android.permission.READ_MEDIA_IMAGES',
    ios: 'ios.permission.PHOTO_LIBRARY',
  },
  contacts: { android: 'android.permission.READ_CONTACTS', ios: 'ios.permission.CONTACTS' },
} satisfies Record<string, Record<typeof platformName, Permission>>;

export type PermissionKind = keyof typeof permissionNames;

/**
 * "denied": not granted, but the app may ask; "blocked": it may not ask again; "limited": some of
 * the photos or contacts are granted; "unavailable": this device has no such permission.
 */
export type PermissionState = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export const permissions = {
  check: (kind: PermissionKind): Promise<PermissionState> =>
    check(permissionNames[kind][platformName]),

  request: (kind: PermissionKind): Promise<PermissionState> =>
    request(permissionNames[kind][platformName]),

  /** Asked for by the push service; see `core/notificationPermissions`. */
  checkNotifications: async (): Promise<PermissionState> => (await checkNotifications()).status,

  /** The app's own page in the system settings. */
  openSettings: (): Promise<void> => openSettings(),
};
