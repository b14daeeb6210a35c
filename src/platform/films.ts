import { File } from 'expo-file-system';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerControllerQualityType,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';
import { compress, trim } from 'react-native-video-trim';
import { pickerLeaves } from './pickerLeaves';

/** A film in a file of the app's own. */
export type Film = {
  uri: string;
  type: string;
  /** In seconds; 0 when the phone can't tell. */
  duration: number;
  /** Of the upright picture, in pixels. */
  width: number;
};

const OPTIONS: ImagePickerOptions = {
  mediaTypes: ['videos'],
  // Only iOS lets the app say; the film gets smaller in any case.
  videoQuality: UIImagePickerControllerQualityType.Medium,
  // An iPhone short of room keeps its films in iCloud.
  shouldDownloadFromNetwork: true,
};

const MOST_WIDTH = 512;
const BITS_A_SECOND = 1_500_000;

export const films = {
  /** The system's own camera and library; null when the user takes or chooses nothing. */
  async record(mostSeconds: number): Promise<Film | null> {
    const film = await read(await launchCameraAsync({ ...OPTIONS, videoMaxDuration: mostSeconds }));
    if (!film || film.duration < mostSeconds + 1) return film;
    // The library doesn't tell Android's camera of the limit.
    await films.cut(film.uri, mostSeconds);
    return { ...film, duration: mostSeconds };
  },

  choose: async (): Promise<Film | null> => read(await launchImageLibraryAsync(OPTIONS)),

  /**
   * A smaller copy to upload, in a file of its own. It is a plain MP4, which unlike the phone's
   * recording doesn't tell where it was shot.
   */
  async compress({ uri, width }: Pick<Film, 'uri' | 'width'>): Promise<string> {
    // No `frameRate`: on Android the library would pass it on in a way that its converter refuses.
    const { outputPath } = await compress(uri, {
      width: width > MOST_WIDTH ? MOST_WIDTH : -1,
      bitrate: BITS_A_SECOND,
      outputExt: 'mp4',
    });
    return asAddress(outputPath);
  },

  /** Leaves only the beginning of a film in its file. */
  async cut(uri: string, seconds: number): Promise<void> {
    const { outputPath } = await trim(uri, {
      startTime: 0,
      endTime: seconds * 1000,
      outputExt: uri.slice(uri.lastIndexOf('.') + 1),
    });
    // The library puts it among the documents, which phones back up.
    await new File(asAddress(outputPath)).move(new File(uri), { overwrite: true });
  },

  /** Removes a file that `compress` has made. */
  discard(uri: string): void {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
};

/** The library gives a path on Android and an address on iOS. */
const asAddress = (path: string) => (path.startsWith('/') ? `file://${path}` : path);

async function read({ assets }: ImagePickerResult): Promise<Film | null> {
  await pickerLeaves();
  const [film] = assets ?? [];
  if (!film) return null;
  const { uri, mimeType = 'video/mp4', duration, width } = film;
  return { uri, type: mimeType, duration: (duration ?? 0) / 1000, width: Math.abs(width) };
}
