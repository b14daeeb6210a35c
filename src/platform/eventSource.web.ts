/** Tells everybody who listens; the stand-ins for the phone's events are made of it. */
export function createEventSource<T>() {
  const listeners = new Set<(event: T) => void>();
  return {
    tell: (event: T): void => listeners.forEach((listener) => listener(event)),
    /** Returns the function that stops listening. */
    listen(listener: (event: T) => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
