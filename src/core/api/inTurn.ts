import { signInNumber } from './signInNumber';

const lastWork = new Map<string, Promise<unknown>>();

/**
 * Runs changes of one thing (a diary, a list, a plan) one after another, so that an answer can't
 * overtake the one before it: each waits until the last one of the same name has ended, well or not.
 * The first starts at once.
 *
 * What still waits when its user signs out is never sent: it rejects with "", like every answer that
 * comes too late for its user. The next user waits for none of it.
 */
export async function inTurn<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  const queue = `${signInNumber.current()} ${name}`;
  const stopIfLeft = signInNumber.watch();
  const before = lastWork.get(queue);
  const start = () => {
    stopIfLeft();
    return work();
  };
  const mine = before ? before.then(start, start) : start();
  lastWork.set(queue, mine);
  try {
    return await mine;
  } finally {
    if (lastWork.get(queue) === mine) lastWork.delete(queue);
  }
}
