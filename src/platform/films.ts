import { File } from 'expo-file-system';
import {
  launchImageLibraryAsync,
  UIImagePickerControllerQualityType,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';
import { compress, trim } from 'react-native-video-trim';
import { forgettingPlace } from './filmPlace';
import { openCamera } from './photos';
import { pickerLeaves } from './pickerLeaves';
import { workingCopies } from './workingCopies';

/** A film in one of the `workingCopies`; it doesn't tell where it was shot. */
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
    const film = await read(await openCamera({ ...OPTIONS, videoMaxDuration: mostSeconds }));
    if (!film || film.duration < mostSeconds + 1) return film;
    // Not every camera of an Android phone keeps to the limit.
    await films.cut(film.uri, mostSeconds);
    return { ...film, duration: mostSeconds };
  },

  choose: async (): Promise<Film | null> => read(await launchImageLibraryAsync(OPTIONS)),

  /** A smaller copy to upload, a plain MP4 in a file of its own. */
  async compress({ uri, width }: Pick<Film, 'uri' | 'width'>): Promise<string> {
    // No `frameRate`: on Android the library would pass it on in a way that its converter refuses.
    const { outputPath } = await compress(uri, {
      width: width > MOST_WIDTH ? MOST_WIDTH : -1,
      bitrate: BITS_A_SECOND,
      outputExt: 'mp4',
    });
    const smaller = workingCopies.note(asAddress(outputPath));
    await forgetPlace(smaller);
    return smaller;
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
};

/** The library gives a path on Android and an address on iOS. */
const asAddress = (path: string) => (path.startsWith('/') ? `file://${path}` : path);

/** The phone's recording tells the place, often somebody's home, and a copy made of it does so too. */
async function forgetPlace(uri: string): Promise<void> {
  const file = new File(uri).open();
  try {
    const changes = await forgettingPlace(file.size ?? 0, (from, length) => {
      file.offset = from;
      return file.readBytesSync(length);
    });
    for (const { at, bytes } of changes) {
      file.offset = at;
      file.writeBytesSync(bytes);
    }
  } finally {
    file.close();
  }
}

async function read({ assets }: ImagePickerResult): Promise<Film | null> {
  const [film] = assets ?? [];
  if (!film) return null;
  await pickerLeaves();
  const { mimeType = 'video/mp4', duration, width } = film;
  const uri = workingCopies.note(film.uri);
  await forgetPlace(uri);
  return { uri, type: mimeType, duration: (duration ?? 0) / 1000, width: Math.abs(width) };
}
