import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { setVideoCacheSizeAsync } from 'expo-video';

/** Some ten films of the community. */
const MOST_FILM_BYTES = 100_000_000;

/** Empties the phone's stores of pictures and films that it has loaded from the service. Never fails. */
export async function forgetPictures(): Promise<void> {
  await Promise.allSettled([
    Image.clearMemoryCache(),
    Image.clearDiskCache(),
    forgetPlainOnes(),
    forgetFilms(),
  ]);
}

/**
 * The library empties its store only while no film is on screen, and one may just be leaving; so the files
 * themselves go. It remembers the limit, which is set here since this runs before somebody signs in, too.
 */
async function forgetFilms(): Promise<void> {
  removeFolder('ExpoVideoCache');
  removeFolder('ExpoVideoCacheVariants');
  await setVideoCacheSizeAsync(MOST_FILM_BYTES);
}

/** Takes those at these addresses out of it; all others needn't be loaded again. Never fails. */
export async function forgetPicturesAt(addresses: readonly string[]): Promise<void> {
  await Promise.allSettled([
    Image.clearMemoryCache(), // what is on screen stays, the rest is still on the disk
    forgetPlainOnes(),
    ...addresses.map(forgetOne),
  ]);
}

/** Both phones' stores go by the files that are there: one that is missing is loaded when it is needed. */
async function forgetOne(address: string): Promise<void> {
  const path = await Image.getCachePathAsync(address);
  if (path) new File(`file://${path}`).delete();
}

/**
 * Those that React Native draws itself, the blurred ones that stand in for others: Android keeps them
 * here, an iPhone in memory alone.
 */
async function forgetPlainOnes(): Promise<void> {
  removeFolder('image_cache');
}

function removeFolder(name: string): void {
  const folder = new Directory(Paths.cache, name);
  if (folder.exists) folder.delete();
}
