import { useState } from 'react';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoaded, type LoadOptions } from '@/core/loading/useLoaded';

/**
 * `useLoaded` for terms and visits, which change by the hour: each visit to the app reads them anew. Once
 * somebody has asked for them in vain, the failure and its "try again" stand in place of the earlier answer.
 */
export function useCurrent<Data>(
  request: () => Promise<Data>,
  { of, onFailure = checkAuthError }: LoadOptions = {},
) {
  const [isAskedInVain, setIsAskedInVain] = useState(false);
  const loaded = useLoaded(request, {
    of,
    eachVisit: true,
    // Not told of what the app reads by itself: then the earlier answer stays.
    onFailure: (failure) => {
      setIsAskedInVain(true);
      onFailure(failure);
    },
  });
  if (isAskedInVain && loaded.failure === undefined) setIsAskedInVain(false);
  return isAskedInVain ? { ...loaded, isKnown: false, data: undefined } : loaded;
}
