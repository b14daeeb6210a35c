import type { VideoSource } from 'expo-video';

/** Android would fetch a film that begins anew again and again each time, so it keeps it in a store. */
export const loopedFilm = (uri: string): VideoSource => ({ uri, useCaching: true });
