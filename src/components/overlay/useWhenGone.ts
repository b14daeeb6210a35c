import { useEffect, useEffectEvent, useRef, useState } from 'react';

/**
 * Gives a function whose promise is kept when the overlay is gone from the screen; `onGone` hears of
 * each time. On iOS a dialog or camera that opens earlier would vanish together with the overlay.
 */
export function useWhenGone(isGone: boolean, onGone?: () => void): () => Promise<void> {
  const wasGone = useRef(true);
  const [waiting] = useState(() => new Set<() => void>());
  const tell = useEffectEvent(() => onGone?.());
  useEffect(() => {
    if (isGone === wasGone.current) return;
    wasGone.current = isGone;
    if (!isGone) return;
    waiting.forEach((goOn) => goOn());
    waiting.clear();
    tell();
  }, [isGone, waiting]);

  const [whenGone] = useState(() => () => {
    if (wasGone.current) return Promise.resolve();
    return new Promise<void>((resolve) => waiting.add(resolve));
  });
  return whenGone;
}
