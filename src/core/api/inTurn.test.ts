/*
 * Checks the order in which `inTurn` starts work under one name, beside other names and across a
 * sign-out. Each piece of work is a mock over a promise that the test settles by hand, so what has
 * started can be looked at between one end and the next.
 */
import { inTurn } from './inTurn';
import { signInNumber } from './signInNumber';

/** A change whose end the test decides. */
function change() {
  // The promise's executor runs at once and replaces these placeholders, so the `end` returned
  // below is already the working pair, even before `work` is called.
  let end = { well: () => {}, badly: () => {} };
  const outcome = new Promise<string>((resolve, reject) => {
    end = { well: () => resolve('saved'), badly: () => reject(new Error('refused')) };
  });
  return { work: jest.fn(() => outcome), end };
}

/**
 * An immediate runs after the pending promise callbacks; without it a "not called yet" could pass
 * merely because the queue had no time to move.
 */
const settle = () => new Promise(setImmediate);

test('each change waits for the end of the one before it, good or bad; other things do not', async () => {
  const [first, second, third, other] = [change(), change(), change(), change()];
  const outcomes = [first, second, third].map(({ work }) => inTurn('diary', work));
  void inTurn('list 5', other.work);
  expect(first.work).toHaveBeenCalled();
  expect(other.work).toHaveBeenCalled();
  await settle();
  expect(second.work).not.toHaveBeenCalled();

  first.end.badly();
  await expect(outcomes[0]).rejects.toThrow('refused');
  await settle();
  expect(second.work).toHaveBeenCalled();
  expect(third.work).not.toHaveBeenCalled();

  second.end.well();
  // The third may end before it starts: its `work` then returns a promise that is already
  // resolved.
  third.end.well();
  await expect(Promise.all(outcomes.slice(1))).resolves.toEqual(['saved', 'saved']);
});

test("what waits when its user signs out is never sent, and the next user doesn't wait", async () => {
  const [hanging, waiting, next] = [change(), change(), change()];
  const hangs = inTurn('diary', hanging.work);
  const waits = inTurn('diary', waiting.work);
  // The queue's key holds the sign-in number, so `next` finds no predecessor although `hanging`
  // still runs.
  signInNumber.endSignIn();
  void inTurn('diary', next.work);
  expect(next.work).toHaveBeenCalled();

  hanging.end.well();
  await hangs;
  await expect(waits).rejects.toBe('');
  expect(waiting.work).not.toHaveBeenCalled();
});
