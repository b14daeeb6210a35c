import { Directory, File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { shareAsync } from 'expo-sharing';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { workingCopies } from './workingCopies';

export type PictureFile = { uri: string; name: string };

export const viewPictures = {
  /** The view as it is drawn now, as a JPEG file of this name. */
  async take(view: View, name: string): Promise<PictureFile> {
    const path = await captureRef(view, { format: 'jpg', quality: 0.8, result: 'tmpfile' });
    const taken = new File(path.startsWith('/') ? `file://${path}` : path);
    // Deletes the picture before this one, which another app may have been reading until now.
    const folder = new Directory(Paths.cache, 'Snapshots');
    if (folder.exists) folder.delete();
    folder.create();
    const file = new File(folder, name);
    await taken.move(file);
    return { uri: file.uri, name };
  },

  /** Opens the system's share sheet; closing it without sharing is no failure. */
  share: ({ uri }: PictureFile): Promise<void> =>
    shareAsync(uri, { mimeType: 'image/jpeg', UTI: 'public.jpeg' }),

  /** Puts it into the photo library. */
  async save({ uri }: PictureFile): Promise<void> {
    try {
      await Asset.create(uri);
    } catch {
      // iPhones and old versions of Android want to be asked first.
      await requestPermissionsAsync(true);
      await Asset.create(uri);
    }
    workingCopies.discard(uri); // the library has its own now
  },
};
