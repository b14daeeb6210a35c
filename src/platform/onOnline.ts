/** Phones don't tell when the connection is back; `useOnReconnect` finds out by asking. */
export const onOnline =
  (_listener: () => void): (() => void) =>
  () =>
    undefined;
