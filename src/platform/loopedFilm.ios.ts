/** An iPhone still has what it has just played: see loopedFilm.ts. */
export const loopedFilm = (uri: string): string => uri;
