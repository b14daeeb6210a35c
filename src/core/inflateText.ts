import { decompressSync, strFromU8 } from 'fflate';

/** The text in a compressed one: base64 of a zlib or gzip stream of UTF-8. Fails on anything else. */
export const inflateText = (compressed: string): string =>
  strFromU8(decompressSync(Uint8Array.from(atob(compressed), (letter) => letter.charCodeAt(0))));
