import { useEffect, useRef } from 'react';

/**
 * For what ends late, such as a request: `action` then does nothing once the component has gone.
 * Whoever has moved on isn't fetched back, and a card that was opened since stays open.
 */
export function useIfThere<Args extends unknown[]>(
  action: (...args: Args) => void,
): (...args: Args) => void {
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return (...args) => {
    if (isThere.current) action(...args);
  };
}
