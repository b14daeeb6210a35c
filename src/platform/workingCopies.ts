import { Directory, File, Paths } from 'expo-file-system';

/** Where the picker, the editor and `viewPictures` put what they make, beneath the app's cache. */
const FOLDERS = ['ImagePicker', 'ImageManipulator', 'Snapshots'];
/** Where films lie among other files: smaller ones, cut ones, and what an iPhone's camera has taken. */
const MIXED_FOLDERS = [[Paths.cache], [Paths.document], [Paths.cache, '../../tmp']];
const IS_FILM = /\.(mp4|mov)$/i;

/** Those made since the app has started that nobody has discarded, by name. */
const needed = new Set<string>();
const nameOf = (uri: string) => uri.slice(uri.lastIndexOf('/') + 1);

/**
 * Photos and films in files of the app's own: what the picker copies from the phone's library, and what
 * is made of it. Whoever gets one discards it; one that was lost, say by a crash, goes with its user.
 */
export const workingCopies = {
  /** For those who make one. */
  note(uri: string): string {
    needed.add(nameOf(uri));
    return uri;
  },

  /** Never fails; what is no file of the phone's is left alone. */
  discard(uri: string): void {
    needed.delete(nameOf(uri));
    if (uri.startsWith('file:')) remove(new File(uri));
  },

  /** Deletes all files that nobody needs any more. */
  discardLost(): void {
    const lost = findAll().filter(({ name }) => !needed.has(name));
    lost.forEach(remove);
  },

  discardAll(): void {
    needed.clear();
    workingCopies.discardLost();
  },
};

const findAll = (): File[] => [
  ...FOLDERS.flatMap((name) => filesIn(new Directory(Paths.cache, name))),
  ...MIXED_FOLDERS.flatMap((path) => filesIn(new Directory(...path))).filter(({ name }) =>
    IS_FILM.test(name),
  ),
];

function filesIn(folder: Directory): File[] {
  try {
    return folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
  } catch {
    return []; // not this phone's
  }
}

function remove(file: File): void {
  try {
    if (file.exists) file.delete();
  } catch {
    // The system tidies up there too.
  }
}
