import { useEffect, useRef } from 'react';
import { announce } from './announce';

/** A screen reader says the text whenever it changes: the day that a press elsewhere has brought, for instance. */
export function useAnnouncedChanges(text: string): void {
  const known = useRef(text);
  useEffect(() => {
    if (text !== known.current) announce(text);
    known.current = text;
  }, [text]);
}
