import { isAnswerLost } from '@/core/api/client';
import { signInNumber } from '@/core/api/signInNumber';

/**
 * For what can be done only once, and shows nowhere: after a lost answer a refusal of the next try may
 * mean that the first one was accepted. From then on a failure counts as done when `find` succeeds, as
 * long as nobody else has signed in.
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
