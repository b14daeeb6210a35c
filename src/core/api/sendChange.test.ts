/*
 * Lets `send` fail in each way that `sendChange` tells apart, while `find` either sees the wanted
 * state or doesn't. Rejections are caught into plain values, so one comparison covers both an
 * answer and a failure.
 */
import { CONNECTION_MESSAGE } from './client';
import { sendChange } from './sendChange';

const expired = { errno: 6401 };
const refusal = { errno: 12, error: 'Nie znaleziono wskazanego wpisu.' };

test.each([
  ['answered', undefined, false, 'answer'],
  ['refused, since nothing is left', refusal, true, 'found'],
  ['lost on its way back', CONNECTION_MESSAGE, true, 'found'],
  ['refused', refusal, false, refusal],
  ['lost, nobody knows where', CONNECTION_MESSAGE, false, CONNECTION_MESSAGE],
  ['called off', '', true, ''],
  ['too late for its login', expired, true, expired],
])('a removal that is %s', async (_, failure, isGone, outcome) => {
  // Wanted only for a lost answer that `find` can't settle; a clear refusal leaves nothing
  // unknown.
  const onUnknown = jest.fn();
  const removal = sendChange<string>({
    send: () => (failure === undefined ? Promise.resolve('answer') : Promise.reject(failure)),
    // For "called off" and the expired login this would give "found", yet the failure must come
    // out: those two are never looked up.
    find: async () => (isGone ? 'found' : undefined),
    onUnknown,
  });
  expect(await removal.catch((told) => told)).toEqual(outcome);
  expect(onUnknown).toHaveBeenCalledTimes(outcome === CONNECTION_MESSAGE ? 1 : 0);
});

test.each([
  [refusal, refusal],
  [CONNECTION_MESSAGE, 'found'],
])('where a refusal is final, %j is answered with %j', async (failure, outcome) => {
  // `find` would succeed in both rows, so getting the refusal back shows that its result played no
  // part.
  const use = { send: () => Promise.reject(failure), find: async () => 'found' };
  const used = sendChange<string>({ ...use, isRefusalFinal: true });
  expect(await used.catch((told) => told)).toEqual(outcome);
});
