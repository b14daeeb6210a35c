import { randomBytes } from 'node:crypto';

/** Public, so it tells nothing: neither how many there are nor which came first. */
export const newKey = () => randomBytes(9).toString('hex');
