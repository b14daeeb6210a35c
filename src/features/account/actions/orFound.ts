import { isAnswerLost } from '@/core/api/client';

/**
 * For what can be done only once, and shows nowhere: after a lost answer a refusal of the next try may
 * mean that the first one was accepted. From then on a failure counts as done when `find` succeeds.
 */
export function orFound<Data, Answer>(
  send: (data: Data) => Promise<Answer>,
  find: (data: Data) => Promise<Answer>,
): (data: Data) => Promise<Answer> {
  let isUnsure = false;
  return async (data) => {
    let answer: Answer;
    try {
      answer = await send(data);
    } catch (failure) {
      isUnsure ||= isAnswerLost(failure);
      if (!isUnsure) throw failure;
      answer = await find(data).catch(() => {
        throw failure;
      });
    }
    isUnsure = false;
    return answer;
  };
}
