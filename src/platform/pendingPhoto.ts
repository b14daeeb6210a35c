import { Directory, File, Paths } from 'expo-file-system';
import { keyValueStore } from './keyValueStore';

const OPENED_AT = '@cameraOpenedAt';

/**
 * Leaves a mark while the camera is open. A phone short of memory ends the app behind it, and with it the form that
 * the photo or film was for; the picker hears no answer after that.
 */
export async function whileCameraIsOpen<Taken>(open: () => Promise<Taken>): Promise<Taken> {
  await keyValueStore.setText(OPENED_AT, String(Date.now())).catch(() => undefined);
  try {
    return await open();
  } finally {
    await keyValueStore.remove(OPENED_AT).catch(() => undefined);
  }
}

/** At the next start: puts what was taken then among the phone's photos, and says whether there was anything. */
export async function savePendingPhoto(): Promise<boolean> {
  const openedAt = await keyValueStore.getText(OPENED_AT);
  if (!openedAt) return false;
  await keyValueStore.remove(OPENED_AT);
  // The camera fills a file that the picker has made for it. It stays empty if nothing was taken.
  const taken = new Directory(Paths.cache, 'ImagePicker')
    .list()
    .filter((entry) => entry instanceof File)
    .filter(
      ({ size, modificationTime }) => size > 0 && Number(modificationTime) > Number(openedAt),
    );
  const { viewPictures } = await import('./viewPictures');
  for (const { uri } of taken) await viewPictures.save({ uri, name: '' });
  return taken.length > 0;
}
