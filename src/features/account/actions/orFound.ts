import { isAnswerLost } from '@/core/api/client';
import { signInNumber } from '@/core/api/signInNumber';

/**
 * For what the service does only once and shows nowhere. If an answer got lost and the next try is refused,
 * the first one may have been accepted: it counts as done when `find` succeeds, as long as nobody else has
 * signed in.
 */
export function orFound<Data, Answer>(
  send: (data: Data) => Promise<Answer>,
  find: (data: Data) => Promise<Answer>,
): (data: Data) => Promise<Answer> {
  let unsureSignIn: number | undefined;
  return async (data) => {
    const signIn = signInNumber.current();
    let answer: Answer;
    try {
      answer = await send(data);
    } catch (failure) {
      if (isAnswerLost(failure)) unsureSignIn = signIn;
      if (unsureSignIn !== signIn) throw failure;
      answer = await find(data).catch(() => {
        throw failure;
      });
    }
    unsureSignIn = undefined;
    return answer;
  };
}
