import { createContext, use, useEffect, useState } from 'react';

/** The pictures inside a `Snapshot` that are not drawn yet. */
export const AwaitedPictures = createContext<Set<object> | null>(null);

/** Lets the snapshot around a picture wait for it; the returned function says that it is drawn. */
export function useAwaited(source: unknown): () => void {
  const awaited = use(AwaitedPictures);
  const [picture] = useState({});
  useEffect(() => {
    awaited?.add(picture);
    return () => void awaited?.delete(picture);
  }, [awaited, picture, source]);
  return () => void awaited?.delete(picture);
}
