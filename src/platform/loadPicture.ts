import { Image } from 'expo-image';

/** Has a picture ready before it is shown. One that can't be loaded is no failure. */
export async function loadPicture(address: string): Promise<void> {
  await Image.prefetch(address, 'disk');
}
