import { useState } from 'react';

/** The value, or the last one there was: a modal still shows it while it closes. */
export function useLastKnown<Value extends object>(value: Value | undefined): Value | undefined {
  const [last, setLast] = useState(value);
  if (value && value !== last) setLast(value);
  return value ?? last;
}
