import { isAnswerLost } from '@/core/api/client';
import { signInNumber } from '@/core/api/signInNumber';
import type { AppThunk } from '@/core/store/AppThunk';
import { getFcmToken } from '../pushId';
import { clearTraces } from './clearAllData';

/** The first tab tells the push id again, so signing in needn't wait for it any longer. */
const PATIENCE_MS = 8_000;

/** A refused try has left nothing: the next one needn't wait for a new push id. */
let wasRefused = false;

/**
 * The first leg of every way in: sends what signs somebody in, with the id by which push messages then reach
 * them here. Who asks last gets in: an earlier try that is still on its way may be somebody else's, and so may a
 * stored sign-in that waits for its connection.
 */
export const askToEnter =
  <Answer>(send: (firebaseId: string | null) => Promise<Answer>): AppThunk<Promise<Answer>> =>
  async (dispatch, getState) => {
    if (!wasRefused || getState().auth.token) void dispatch(clearTraces());
    wasRefused = false;
    const stopIfLeft = signInNumber.watch();
    try {
      const firebaseId = await getPushIdInTime();
      stopIfLeft();
      const answer = await send(firebaseId);
      stopIfLeft();
      return answer;
    } catch (failure) {
      stopIfLeft();
      wasRefused = !isAnswerLost(failure);
      throw failure;
    }
  };

/** On a network that keeps Google out, the phone asks for a minute. */
const getPushIdInTime = () =>
  new Promise<string | null>((resolve) => {
    const patience = setTimeout(() => resolve(''), PATIENCE_MS);
    void getFcmToken().then((id) => {
      clearTimeout(patience);
      resolve(id);
    });
  });
