import { decompressSync, strFromU8 } from 'fflate';

/** The text that was packed with zlib or gzip and written in base64; fails for anything else. */
export const inflateText = (packed: string): string =>
  strFromU8(decompressSync(Uint8Array.from(atob(packed), (char) => char.charCodeAt(0))));
