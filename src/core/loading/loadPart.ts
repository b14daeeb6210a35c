import { shallowEqual } from 'react-redux';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import type { StoreAction } from '@/core/store/StoreAction';
import { visit } from './visit';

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
 * When to load: false, only what is neither on its way nor there from this visit; "unless pending", also
 * what is; true, in any case. A load that isn't needed resolves at once and waits for none.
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
 * It rejects with the request's failure and shows nothing. Of several loads under way only the latest
 * one counts; when it fails, the answer of one that it had overtaken steps in. When the part was changed
 * or cleared meanwhile, the answer may not know of it, so the load asks once more. What an earlier visit
 * has read stays in use while it is read anew. Screens call it through `useLoadedPart`.
 */
export function loadPart<Answer>({ part, mark, request, store }: Part<Answer>) {
  let latestLoad = 0;
  let hasLatestFailed = false;
  /** What the last overtaken load brought, and how the part stood before it. */
  let spare: { answer: Answer; before: LoadFlags; askedIn: string } | undefined;
  /** The visit in which somebody asked for what is there. */
  let readIn: string | undefined;
  let isCatchingUp = false;

  /** `isQuiet`: the flags say nothing of it, so what is there stays in use. */
  const read =
    (isQuiet: boolean): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      latestLoad += 1;
      hasLatestFailed = false;
      spare = undefined;
      const load = latestLoad;
      const isUnchangedSince = (before: LoadFlags) => shallowEqual(part(getState()), before);
      const take = (answer: Answer, askedIn: string) => {
        readIn = askedIn;
        dispatch(store(answer));
        if (part(getState()).failed)
          dispatch(mark({ loaded: true, pending: false, failed: false }));
      };
      const takeSpare = () => {
        if (!spare || !isUnchangedSince(spare.before)) return false;
        take(spare.answer, spare.askedIn);
        return true;
      };
      try {
        let before: LoadFlags;
        let askedIn: string;
        let answer: Answer;
        do {
          if (!isQuiet) dispatch(mark({ loaded: false, pending: true, failed: false }));
          before = part(getState());
          askedIn = visit.current();
          answer = await request();
          if (load !== latestLoad) {
            spare = { answer, before, askedIn };
            if (!hasLatestFailed) return;
            dispatch(mark({ loaded: false, pending: true, failed: false })); // as it stood before
            if (!takeSpare()) dispatch(mark({ loaded: false, pending: false, failed: true }));
            return;
          }
        } while (!isUnchangedSince(before) || askedIn !== visit.current());
        take(answer, askedIn);
      } catch (failure) {
        if (load === latestLoad) {
          hasLatestFailed = true;
          const loaded = isQuiet && part(getState()).loaded;
          if (!takeSpare()) dispatch(mark({ loaded, pending: false, failed: true }));
        }
        throw failure;
      }
    };

  const load =
    (force: Force = false): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { loaded, pending } = part(getState());
      if ((pending || (loaded && isCatchingUp)) && force !== true) return;
      if (!loaded || force) return dispatch(read(false));
      const isBehind = readIn !== undefined && readIn !== visit.current();
      if (!isBehind) return;
      isCatchingUp = true;
      const reading = dispatch(read(true)).finally(() => {
        isCatchingUp = false;
      });
      visit.noteBehind(load, reading, () => dispatch(load()));
      await reading;
    };
  return load;
}
