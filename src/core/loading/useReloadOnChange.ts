import { useEffect, useEffectEvent, useRef } from 'react';

/** Loads a screen's data again once `value`, which another screen may change too, is another one. */
export function useReloadOnChange(value: unknown, reload: () => unknown): void {
  const loadedFor = useRef(value);
  const loadAgain = useEffectEvent(reload);
  useEffect(() => {
    if (loadedFor.current === value) return;
    loadedFor.current = value;
    void loadAgain();
  }, [value]);
}
