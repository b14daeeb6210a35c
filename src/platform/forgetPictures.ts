import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** Empties the phone's store of pictures that it has loaded from the service. Never fails. */
export async function forgetPictures(): Promise<void> {
  await Promise.allSettled([Image.clearMemoryCache(), Image.clearDiskCache(), forgetPlainOnes()]);
}

/** Those that React Native draws itself: Android keeps them here, an iPhone in memory alone. */
async function forgetPlainOnes(): Promise<void> {
  const folder = new Directory(Paths.cache, 'image_cache');
  if (folder.exists) folder.delete();
}
