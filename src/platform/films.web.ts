/*
 * Lets the browser pick or record a film and describes it as a Film. If boxes in it tell the
 * place, the address leads to a new blob with those bytes replaced, else to the chosen file
 * itself.
 */
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerResult,
} from 'expo-image-picker';
import { forgettingPlace } from './filmPlace';
import type * as phone from './films';

/** A browser can't make a film smaller or shorter: it is sent as it was chosen, but for its place. */
export const films: typeof phone.films = {
  record: async () => read(await launchCameraAsync({ mediaTypes: ['videos'] })),
  choose: async () => read(await launchImageLibraryAsync({ mediaTypes: ['videos'] })),
  compress: async ({ uri }) => uri,
  // Does nothing, so the film keeps its full length.
  cut: async () => undefined,
};

async function withoutPlace(uri: string): Promise<string> {
  const film = await (await fetch(uri)).blob();
  const changes = await forgettingPlace(
    film.size,
    async (from, length) => new Uint8Array(await film.slice(from, from + length).arrayBuffer()),
  );
  if (changes.length === 0) return uri;
  let end = 0;
  // Relies on changes that come in rising order and don't overlap. With 4 bytes at 20 and 18 at
  // 24, the parts are 0 to 20, the name, an empty slice and the zeros; the rest follows from 42.
  const parts = changes.flatMap(({ at, bytes }) => {
    const before = film.slice(end, at);
    end = at + bytes.length;
    return [before, bytes];
  });
  return URL.createObjectURL(new Blob([...parts, film.slice(end)], { type: film.type }));
}

async function read({ assets }: ImagePickerResult): Promise<phone.Film | null> {
  const [film] = assets ?? [];
  if (!film) return null;
  // Here the length comes in seconds.
  const { uri, mimeType = 'video/mp4', duration, width } = film;
  return {
    uri: await withoutPlace(uri),
    type: mimeType,
    duration: Number.isFinite(duration) ? duration! : 0,
    width,
  };
}
