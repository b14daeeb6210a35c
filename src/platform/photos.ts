import {
  CameraType,
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';
import { whileCameraIsOpen } from './pendingPhoto';
import { permissions } from './permissions';
import { workingCopies } from './workingCopies';

/** A photo in one of the `workingCopies`; its size is that of the upright picture. */
export type Photo = { uri: string; type: string; width: number; height: number };

const OPTIONS: ImagePickerOptions = { mediaTypes: ['images'], quality: 1 };

/**
 * The system's own camera and photo library, in a browser its choice of files; null when the user takes
 * or chooses nothing.
 */
export const photos = {
  take: async (camera: 'back' | 'front' = 'back'): Promise<Photo | null> =>
    read(await openCamera({ ...OPTIONS, cameraType: CameraType[camera] })),

  choose: async (): Promise<Photo | null> => read(await launchImageLibraryAsync(OPTIONS)),
};

/** Android 8 and 9 have the camera ask for the phone's storage as well. */
export const isStorageRefused = (failure: unknown): boolean =>
  (failure as { code?: unknown } | undefined)?.code === 'ERR_USER_REJECTED_PERMISSIONS';

/** Whoever has refused the camera took nothing: Android's people would be asked again at once. */
export async function openCamera(options: ImagePickerOptions): Promise<ImagePickerResult> {
  const isAllowed = (await permissions.check('camera')) === 'granted';
  if (!isAllowed) return { canceled: true, assets: null };
  return whileCameraIsOpen(() => launchCameraAsync(options));
}

async function read({ assets }: ImagePickerResult): Promise<Photo | null> {
  const [photo] = assets ?? [];
  if (!photo) return null;
  const { uri, mimeType = 'image/jpeg', width, height } = photo;
  return { uri: workingCopies.note(uri), type: mimeType, width, height };
}
