/**
 * A browser gets a plain no, whatever system it runs on.
 */
export const isAndroid13 = false;
