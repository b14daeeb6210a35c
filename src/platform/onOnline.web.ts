/** Calls the listener when the browser has a connection again; the returned function stops it. */
export function onOnline(listener: () => void): () => void {
  window.addEventListener('online', listener);
  return () => window.removeEventListener('online', listener);
}
