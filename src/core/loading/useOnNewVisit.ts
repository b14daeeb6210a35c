import { useState } from 'react';
import { useOnReturn } from './useOnReturn';
import { useReloadOnChange } from './useReloadOnChange';
import { currentVisit } from './visit';

/** Calls `read` once in each later visit, as soon as somebody looks at the screen. */
export function useOnNewVisit(read: () => unknown): void {
  const [seenIn, setSeenIn] = useState(currentVisit);
  useOnReturn(() => setSeenIn(currentVisit()));
  useReloadOnChange(seenIn, read);
}
