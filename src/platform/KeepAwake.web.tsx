import { useEffect } from 'react';

/** Keeps the screen on while it is mounted; each mounted one holds a lock of its own. */
export function KeepAwake() {
  useEffect(() => {
    let mounted = true;
    let lock: WakeLockSentinel | undefined;

    const acquire = async () => {
      if (document.visibilityState !== 'visible') return;
      const acquired = await navigator.wakeLock?.request('screen');
      if (mounted) lock = acquired;
      else await acquired?.release();
    };
    // An empty battery or an old browser may refuse; the screen then dims as usual.
    const tryToAcquire = () => void acquire().catch(() => undefined);

    tryToAcquire();
    // The browser takes the lock away whenever the page is hidden.
    document.addEventListener('visibilitychange', tryToAcquire);
    return () => {
      mounted = false;
      document.removeEventListener('visibilitychange', tryToAcquire);
      void lock?.release().catch(() => undefined);
    };
  }, []);
  return null;
}
