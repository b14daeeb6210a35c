import { useState } from 'react';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { useQuietTries } from '@/core/loading/useQuietTries';

type Held = { failedUri?: string | null; isTrying?: boolean };

/**
 * What a picture does that couldn't be loaded: its stand-in shows, and it is tried again. `tries` has to be
 * drawn beside it.
 */
export function usePictureTries(uri: string | null | undefined) {
  const [{ failedUri, isTrying = false }, setHeld] = useState<Held>({});
  const hasFailed = Boolean(uri) && uri === failedUri;
  const address = hasFailed && !isTrying ? undefined : uri || undefined;
  return {
    /** What to load; without it the stand-in. */
    address,
    onError: () => setHeld({ failedUri: uri }),
    /** The stand-in may be what was loaded. */
    onLoad: () => {
      if (hasFailed && address) setHeld({});
    },
    tries: hasFailed && <Tries onTry={() => setHeld({ failedUri: uri, isTrying: true })} />,
  };
}

/** One that the service no longer has isn't asked for without end. */
const MOST_TRIES = 5;

/** A component of its own: lists have many pictures, and hardly any fails. */
function Tries({ onTry }: { onTry: () => void }) {
  const [left, setLeft] = useState(MOST_TRIES);
  useOnReturn(onTry);
  useQuietTries(left > 0, () => {
    setLeft(left - 1);
    onTry();
  });
  return null;
}
