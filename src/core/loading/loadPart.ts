import { shallowEqual } from 'react-redux';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import type { StoreAction } from '@/core/store/StoreAction';

/**
 * How a part of the store stands. `failed`: the last load did, and none has begun since. Of a part that
 * keeps no `failed`, each screen that shows it finds out by itself.
 */
export type LoadFlags = { loaded: boolean; pending: boolean; failed?: boolean };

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
 * When to load: false, only what is neither there nor on its way; "unless pending", also what is
 * there; true, in any case. A load that isn't needed resolves at once and waits for none.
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
 * or cleared meanwhile, the answer may not know of it, so the load asks once more. Screens call it through
 * `useLoadedPart`.
 */
export function loadPart<Answer>({ part, mark, request, store }: Part<Answer>) {
  let latestLoad = 0;
  let hasLatestFailed = false;
  /** What the last overtaken load brought, and how the part stood before it. */
  let spare: { answer: Answer; before: LoadFlags } | undefined;

  return (force: Force = false): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const { loaded, pending } = part(getState());
      if ((pending && force !== true) || (loaded && !force)) return;

      latestLoad += 1;
      hasLatestFailed = false;
      spare = undefined;
      const load = latestLoad;
      const isUnchangedSince = (before: LoadFlags) => shallowEqual(part(getState()), before);
      const takeSpare = () => {
        if (!spare || !isUnchangedSince(spare.before)) return false;
        dispatch(store(spare.answer));
        return true;
      };
      try {
        let before: LoadFlags;
        let answer: Answer;
        do {
          dispatch(mark({ loaded: false, pending: true, failed: false }));
          before = part(getState());
          answer = await request();
          if (load !== latestLoad) {
            spare = { answer, before };
            if (!hasLatestFailed) return;
            dispatch(mark({ loaded: false, pending: true, failed: false })); // as it stood before
            if (!takeSpare()) dispatch(mark({ loaded: false, pending: false, failed: true }));
            return;
          }
        } while (!isUnchangedSince(before));
        dispatch(store(answer));
      } catch (failure) {
        if (load === latestLoad) {
          hasLatestFailed = true;
          if (!takeSpare()) dispatch(mark({ loaded: false, pending: false, failed: true }));
        }
        throw failure;
      }
    };
}
