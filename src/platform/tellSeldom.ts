import { msSince } from './msSince';

const PAUSE_MS = 20_000;

/** For a phone's service that tells of every few steps: passes it on once in a while. */
export function tellSeldom(tell: () => unknown): () => void {
  let last = -Infinity;
  return () => {
    if (msSince(last) < PAUSE_MS) return;
    last = Date.now();
    tell();
  };
}
