import type { LoadState } from '@/core/loading/useLoaded';

/**
 * For `Loaded`: terms and visits change by the hour, so once they were read anew in vain, the failure and
 * its "try again" stand in place of the earlier answer.
 */
export const onlyCurrent = <State extends LoadState & { data?: unknown; failure: unknown }>(
  state: State,
): State => (state.failure === undefined ? state : { ...state, isKnown: false, data: undefined });
