import { useRef, useState } from 'react';

const isPromise = (result: unknown): result is PromiseLike<unknown> =>
  typeof (result as PromiseLike<unknown> | undefined)?.then === 'function';

/** Runs `action` on a press, and ignores presses until the promise of the last one has settled. */
export function useOnePressAtATime(action: () => unknown) {
  const running = useRef(false); // two presses can come before the component draws again
  const [pending, setPending] = useState(false);

  const press = async () => {
    if (running.current) return;
    const result = action();
    if (!isPromise(result)) return;
    running.current = true;
    setPending(true);
    try {
      await result;
    } finally {
      running.current = false;
      setPending(false);
    }
  };

  return { press, pending };
}
