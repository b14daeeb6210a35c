import { isAnswerLost } from '@/core/api/client';
import { signInNumber } from '@/core/api/signInNumber';
import { parseDate } from '@/core/dates/day';
import { loadPart } from '@/core/loading/loadPart';
import type { AppThunk } from '@/core/store/AppThunk';
import { ownedRecord } from '@/core/ownedRecord';
import { healthData } from '@/platform/healthData';
import { isAppInFront } from '@/platform/isAppInFront';
import { healthSource } from './healthSource';
import { getAllAPI, updateAPI } from './requests';
import { getLastKnownDay, healthAccess } from './selectors';
import { loadData, setState, updateData } from './store';
import { getFromRangeService } from './walkedDays';

/** Loads the days that the service knows, unless they are there. */
export const getAll = loadPart({
  part: ({ steps: { loaded, pending, failed, days } }) => ({ loaded, pending, failed, days }),
  mark: setState,
  request: getAllAPI,
  store: loadData,
});

/** Access belongs to the account that asked for it: whoever signs in next is asked anew. */
const storedAccess = ownedRecord<{ userEmail?: string; requested: boolean; granted: boolean }>(
  healthSource.storageKey,
  ({ requested = false, granted = false, ...owner }) => ({ ...owner, requested, granted }),
);

/**
 * Finds out whether this account may read the phone's steps, and says so. Only `force` asks somebody
 * who never gave access; where it was given and got lost, the system is asked again.
 */
export const checkHealthAccess =
  (force = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!isAppInFront()) return false; // a locked iPhone reads as if access were lost
    const signIn = signInNumber.current();
    const { userEmail } = getState().auth;
    const stored = await storedAccess.load(userEmail).catch(() => null);
    const held = healthAccess(getState());
    const before = held.initialized ? held : (stored ?? { requested: false, granted: false });

    const requested = before.requested || force;
    let granted = requested && (await healthData.isAllowed());
    if (!granted && (force || before.granted)) granted = await healthData.ask();
    if (signInNumber.current() !== signIn) return false;

    dispatch(setState({ [healthSource.part]: { initialized: true, requested, granted } }));
    if (requested) {
      await storedAccess.save({ userEmail, requested, granted }, userEmail).catch(() => undefined);
    }
    return granted;
  };

export const forgetHealthAccess = (email: string) => storedAccess.forget(email);

/** Two whole minutes have passed since the service last heard of steps. */
export function syncAllow(syncLastUpdate: string): boolean {
  const last = parseDate(syncLastUpdate);
  return last !== null && Date.now() - last.getTime() >= 120_000;
}

/**
 * Sends the service what was walked since the last day it knows. One runs at a time, another call does
 * nothing; failures are left to the next one. Resolves with whether it was told, and be it in vain.
 */
export const checkSteps =
  (force = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const signIn = signInNumber.current();
    const isSignedIn = () => signInNumber.current() === signIn && getState().auth.token !== '';
    if (getState().steps.pending || !isSignedIn()) return false;
    try {
      if (!getState().steps.loaded) await dispatch(getAll());
    } catch {
      return false;
    }
    if (getState().steps.pending || !isSignedIn()) return false;

    dispatch(setState({ pending: true }));
    let isTold = false;
    try {
      const lastDay = getLastKnownDay(getState());
      const isDue = force || !lastDay || syncAllow(getState().steps.syncLastUpdate);
      if ((await dispatch(checkHealthAccess())) && isDue) {
        const days = await getFromRangeService(lastDay);
        if (days.length > 0 && isSignedIn()) {
          isTold = true;
          const answer = await updateAPI(days);
          // Without the stored days nobody knows how far the service got.
          if (answer.items.length > 0) dispatch(updateData(answer));
          else await dispatch(getAll(true));
        }
      }
    } catch (failure) {
      // The phone or the service gave nothing this time. What was refused would be refused again.
      if (isAnswerLost(failure)) isTold = false;
    }
    if (isSignedIn()) dispatch(setState({ pending: false }));
    return isTold;
  };
