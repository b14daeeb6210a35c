import { useEffect, useRef } from 'react';

/**
 * For what ends late, such as a request: `action` then does nothing once the component has gone.
 * Whoever has moved on isn't fetched back, and a card that was opened since stays open.
 */
export function useIfThere(action: () => void): () => void {
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return () => {
    if (isThere.current) action();
  };
}
