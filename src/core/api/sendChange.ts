import { isLoginExpired } from '@/core/errors/checkAuthError';
import { isAnswerLost } from './client';

type Change<Answer> = {
  send: () => Promise<Answer>;
  /** Reads the service anew. If all is as wanted there, gives what the answer would have been. */
  find: () => Promise<Answer | undefined>;
  /**
   * A refusal tells more than what the service holds: somebody else may have used up the same ticket. Then only a
   * lost answer is looked up.
   */
  isRefusalFinal?: boolean;
  /** Called when nobody knows whether the change was made: the data then has to be loaded anew. */
  onUnknown?: () => unknown;
};

/**
 * Sends what sets or removes something, and may be sent any number of times. A failure counts as done
 * when the service holds what was wanted: the answer to this or an earlier try may have got lost, or
 * another phone was faster.
 */
export async function sendChange<Answer>({
  send,
  find,
  isRefusalFinal = false,
  onUnknown,
}: Change<Answer>): Promise<Answer> {
  try {
    return await send();
  } catch (failure) {
    const isLost = isAnswerLost(failure);
    const isSignedOut = failure === '' || isLoginExpired(failure);
    const isFinal = isSignedOut || (isRefusalFinal && !isLost);
    const found = isFinal ? undefined : await find().catch(() => undefined);
    if (found !== undefined) return found;
    if (isLost) onUnknown?.();
    throw failure;
  }
}
