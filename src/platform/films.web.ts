import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerResult,
} from 'expo-image-picker';
import type * as phone from './films';

/** A browser can't make a film smaller or shorter: it is sent as it was chosen. */
export const films: typeof phone.films = {
  record: async () => read(await launchCameraAsync({ mediaTypes: ['videos'] })),
  choose: async () => read(await launchImageLibraryAsync({ mediaTypes: ['videos'] })),
  compress: async ({ uri }) => uri,
  cut: async () => undefined,
  discard: () => undefined,
};

function read({ assets }: ImagePickerResult): phone.Film | null {
  const [film] = assets ?? [];
  if (!film) return null;
  // Here the length comes in seconds.
  const { uri, mimeType = 'video/mp4', duration, width } = film;
  return { uri, type: mimeType, duration: Number.isFinite(duration) ? duration! : 0, width };
}
