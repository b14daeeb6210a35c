import { startTransition, useEffect, useState } from 'react';

const AT_FIRST = 12;
const AT_ONCE = 6;

/**
 * How many rows of a long list to draw by now: a screenful at first, then some more with each pause,
 * until all are there. For lists whose rows one can jump to or move; others are a `FlatList`.
 */
export function useBitByBit(total: number): number {
  const [count, setCount] = useState(AT_FIRST);
  useEffect(() => {
    if (count >= total) return;
    const timer = setTimeout(() => startTransition(() => setCount(count + AT_ONCE)));
    return () => clearTimeout(timer);
  }, [count, total]);
  return count;
}
