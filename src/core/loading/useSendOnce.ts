import { useRef } from 'react';
import { CONNECTION_MESSAGE } from '@/core/api/client';

/**
 * For a change that must not be made twice. When its answer gets lost, the service may have made it
 * all the same: `findMade` then looks there, and gives what stands for the answer, or nothing. After
 * such a loss it also looks before the next try.
 */
export function useSendOnce() {
  const isUnsure = useRef(false);

  return async <Answer>(
    send: () => Promise<Answer>,
    findMade: () => Promise<Answer | undefined>,
  ): Promise<Answer> => {
    let answer = isUnsure.current ? await findMade() : undefined;
    try {
      answer ??= await send();
    } catch (failure) {
      if (failure !== CONNECTION_MESSAGE) throw failure;
      isUnsure.current = true;
      answer = await findMade().catch(() => undefined);
      if (answer === undefined) throw failure;
    }
    isUnsure.current = false;
    return answer;
  };
}
