import { Image } from 'expo-image';

/** Empties the phone's store of pictures that it has loaded from the service. Never fails. */
export async function forgetPictures(): Promise<void> {
  await Promise.allSettled([Image.clearMemoryCache(), Image.clearDiskCache()]);
}
