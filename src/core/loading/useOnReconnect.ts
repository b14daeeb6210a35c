import { isAnswerLost } from '@/core/api/client';
import { useQuietTries } from './useQuietTries';

/**
 * For what got no answer, for lack of a connection or since a gateway answered in the service's place:
 * asks again, as `useQuietTries` does. Any other `failure` waits for `useOnReturn`.
 */
export const useOnReconnect = (failure: unknown, ask: () => unknown): void =>
  useQuietTries(isAnswerLost(failure), ask);
