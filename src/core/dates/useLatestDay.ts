import { useState } from 'react';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { today } from './day';

/**
 * The day of the last look at the screen, for what is loaded anew each day. A clock that is turned back changes
 * nothing.
 */
export function useLatestDay(): string {
  const [day, setDay] = useState(today);
  useOnReturn(() => setDay((last) => (today() > last ? today() : last)));
  return day;
}
