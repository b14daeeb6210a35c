import { shallowEqual } from 'react-redux';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import type { StoreAction } from '@/core/store/StoreAction';
import { currentVisit } from './visit';

/**
 * How a part of the store stands. `failed`: the last load did, and none has begun since. What is `loaded` may
 * have `failed` too: it is there, but couldn't be read anew.
 */
export type LoadFlags = { loaded: boolean; pending: boolean; failed: boolean };

type Part<Answer> = {
  /** The part's flags, and all the data that an answer replaces. */
  part: (state: RootState) => LoadFlags;
  /** The action that puts these flags there. */
  mark: (flags: LoadFlags) => StoreAction;
  request: () => Promise<Answer>;
  /** The action that puts the answer there and marks the part as loaded. */
  store: (answer: Answer) => StoreAction | AppThunk<unknown>;
};

/**
 * When the service is asked:
 * - false: unless this visit has read the part, or it is on its way;
 * - "unless pending": also if this visit has read it;
 * - true: always, and an answer that is on its way no longer counts.
 */
export type Force = boolean | 'unless pending';

/**
 * Makes the asynchronous action that loads a part of the store:
 *
 *     export const getDietPlan = loadPart({
 *       part: ({ diet }) => diet.dietPlan,
 *       mark: dietPlanSetState,
 *       request: getDietPlanAPI,
 *       store: dietPlanLoadData,
 *     });
 *
 * It rejects with the request's failure and shows nothing. Of several loads under way only the latest one
 * counts. When the part was changed or cleared meanwhile, the answer may not know of it, so the load asks once
 * more. What an earlier visit has read stays in use while it is read anew; a change that is reckoned from it
 * waits for that: `await dispatch(getDietPlan())`. Screens call it through `useLoadedPart`.
 */
export function loadPart<Answer>({ part, mark, request, store }: Part<Answer>) {
  let latestLoad = 0;
  /** The visit in which the service was last asked. */
  let askedIn: string | undefined;
  /** The load that brings what is there up to date, while it is under way. */
  let catchingUp: Promise<void> | undefined;

  /** A catch-up leaves the flags alone, so that what is there stays in use. */
  const read =
    (isCatchUp: boolean): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      latestLoad += 1;
      const load = latestLoad;
      const isOvertaken = () => load !== latestLoad;
      try {
        let before: LoadFlags;
        let answer: Answer;
        do {
          if (!isCatchUp) dispatch(mark({ loaded: false, pending: true, failed: false }));
          before = part(getState());
          askedIn = currentVisit();
          answer = await request();
          if (isOvertaken()) return;
        } while (!shallowEqual(part(getState()), before));
        if (isCatchUp) dispatch(mark({ loaded: true, pending: false, failed: false }));
        dispatch(store(answer));
      } catch (failure) {
        const loaded = isCatchUp && part(getState()).loaded;
        if (!isOvertaken()) dispatch(mark({ loaded, pending: false, failed: true }));
        throw failure;
      }
    };

  return (force: Force = false): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { loaded, pending, failed } = part(getState());
      if (pending && force !== true) return;
      if (loaded && catchingUp && force !== true) return catchingUp;
      if (!loaded || force) return dispatch(read(false));
      askedIn ??= currentVisit(); // it came with something else, as the profile does with a sign-in
      if (!failed && askedIn === currentVisit()) return;
      catchingUp = dispatch(read(true)).finally(() => {
        catchingUp = undefined;
      });
      return catchingUp;
    };
}
