import { startTransition, useEffect, useEffectEvent, useState } from 'react';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useOnReconnect } from './useOnReconnect';
import { useOnReturn } from './useOnReturn';

type Search<Found> = {
  /** The last answer, and the text it is for; it stays until the next one is there. */
  answered?: { text: string; found: Found };
  failed?: { text: string; failure: unknown };
};

type Options = {
  /** How long the typing has to rest. */
  pauseMs?: number;
  /** Shorter texts find nothing and ask nobody. */
  leastLetters?: number;
  /** Shows a failure, beside `failure`; a login that expired leads to sign-in in any case. */
  onFailure?: (failure: unknown) => void;
};

/**
 * What the service finds for the text of a search field:
 *
 *     const [query, setQuery] = useState('');
 *     const { found, isSearching, failure, searchAgain } = useSearch(query, searchPostsAPI);
 *
 * It asks once the typing pauses. A new text calls off the search before it, so no older answer comes to
 * stand under a newer text. What failed is asked for again by `searchAgain`, and when somebody looks
 * again; `SearchFailure` shows it.
 */
export function useSearch<Found>(
  text: string,
  request: (text: string, signal: AbortSignal) => Promise<Found>,
  { pauseMs = 300, leastLetters = 3, onFailure }: Options = {},
) {
  const [{ answered, failed }, setSearch] = useState<Search<Found>>({});
  const [attempt, setAttempt] = useState(0);
  const isAsked = text.length >= leastLetters;
  if (!isAsked && (answered || failed)) setSearch({});

  const fail = (failure: unknown) =>
    setSearch((before) => ({ ...before, failed: { text, failure } }));
  const search = useEffectEvent(async (signal: AbortSignal) => {
    const isTold = failed?.text === text; // tried again by itself
    try {
      const found = await request(text, signal);
      // Drawn in breaks, so that a long list doesn't hold up the next key.
      if (!signal.aborted) startTransition(() => setSearch({ answered: { text, found } }));
    } catch (failure) {
      if (signal.aborted) return;
      fail(failure);
      if (!checkAuthError(failure) && !isTold) onFailure?.(failure);
    }
  });
  useEffect(() => {
    if (!isAsked) return;
    const running = new AbortController();
    const timer = setTimeout(() => search(running.signal), pauseMs);
    return () => {
      clearTimeout(timer);
      running.abort();
    };
  }, [text, attempt, isAsked, pauseMs]);

  const hasFailed = isAsked && failed?.text === text;
  const searchAgain = () => {
    if (!hasFailed) return;
    setSearch({ answered });
    setAttempt(attempt + 1);
  };
  useOnReturn(searchAgain);
  // The failure stays in sight meanwhile, or it would flicker at each try.
  useOnReconnect(hasFailed && failed.failure, () => setAttempt(attempt + 1));

  return {
    /** Nothing before the first answer and for a text that is too short. */
    found: isAsked ? answered?.found : undefined,
    isSearching: isAsked && !hasFailed && answered?.text !== text,
    failure: hasFailed ? failed.failure : undefined,
    searchAgain,
    /** What is found stays in sight meanwhile. */
    reload: () => setAttempt(attempt + 1),
    /** Takes over what the user has changed of it, once the service has it. */
    change: (update: (found: Found) => Found) =>
      setSearch(({ answered: last, ...rest }) => ({
        ...rest,
        answered: last && { ...last, found: update(last.found) },
      })),
  };
}
