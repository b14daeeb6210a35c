import { useRef, useState } from 'react';

/** Runs `action` on a press, and ignores presses until the promise of the last one has settled. */
export function useOnePressAtATime(action: () => unknown) {
  const running = useRef(false); // two presses can come before the component draws again
  const [pending, setPending] = useState(false);

  const press = async () => {
    if (running.current) return;
    running.current = true;
    setPending(true);
    try {
      await action();
    } finally {
      running.current = false;
      setPending(false);
    }
  };

  return { press, pending };
}
