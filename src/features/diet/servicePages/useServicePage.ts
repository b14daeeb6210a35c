import { useEffect, useEffectEvent, useState } from 'react';
import { manageErrors } from '@/core/errors/manageErrors';

type Page = { status: 'loading' | 'loaded' | 'failed'; html: string };

const LOADING: Page = { status: 'loading', html: '' };

/**
 * A page that the service makes: loaded on mount and again by `reload`. `fetchPage` gives its
 * document, or nothing when there is none. A failure is shown here.
 */
export function useServicePage(fetchPage: () => Promise<string | undefined>) {
  const [page, setPage] = useState(LOADING);
  const [attempt, setAttempt] = useState(1);

  const fetchNow = useEffectEvent(fetchPage);
  useEffect(() => {
    fetchNow().then(
      (html = '') => setPage({ status: 'loaded', html }),
      (failure) => {
        setPage({ status: 'failed', html: '' });
        manageErrors(failure);
      },
    );
  }, [attempt]);

  const reload = () => {
    setPage(LOADING);
    setAttempt(attempt + 1);
  };

  return { page, reload };
}
