import { useRef } from 'react';

/** The second tap has to follow the first so soon. */
const PAIR_MS = 3000;

/** Two taps act once; further ones begin to count when the time of the first has run out. */
export function useDoubleTap(act: () => unknown): () => void {
  const pair = useRef({ since: 0, taps: 0 });
  return () => {
    const now = Date.now();
    if (now - pair.current.since >= PAIR_MS) pair.current = { since: now, taps: 0 };
    pair.current.taps += 1;
    if (pair.current.taps === 2) act();
  };
}
