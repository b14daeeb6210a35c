import { useState } from 'react';
import { useCurrentDay } from './useCurrentDay';

/** `useCurrentDay` for what is loaded anew each day: a clock that is turned back changes nothing. */
export function useLatestDay(): string {
  const day = useCurrentDay();
  const [latest, setLatest] = useState(day);
  if (day > latest) setLatest(day);
  return day > latest ? day : latest;
}
