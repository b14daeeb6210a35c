import type { VideoSource } from 'expo-video';

/** Android would fetch the film anew for each round, so it is kept in a store. */
export const loopedFilm = (uri: string): VideoSource => ({ uri, useCaching: true });
