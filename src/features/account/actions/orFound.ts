import { isAnswerLost } from '@/core/api/client';
import { signInNumber } from '@/core/api/signInNumber';

/**
 * For what the service does only once and shows nowhere. If an answer got lost and the next try is refused,
 * the first one may have been accepted: it counts as done when `find` succeeds. That goes for a try of the same
 * person, as `whose` tells them: without it, as long as nobody else has signed in.
 */
export function orFound<Data, Answer>(
  send: (data: Data) => Promise<Answer>,
  find: (data: Data) => Promise<Answer>,
  whose: (data: Data) => unknown = signInNumber.current,
): (data: Data) => Promise<Answer> {
  let unsure: unknown;
  return async (data) => {
    const mine = whose(data);
    let answer: Answer;
    try {
      answer = await send(data);
    } catch (failure) {
      if (isAnswerLost(failure)) unsure = mine;
      if (unsure !== mine) throw failure;
      answer = await find(data).catch(() => {
        throw failure;
      });
    }
    unsure = undefined;
    return answer;
  };
}
