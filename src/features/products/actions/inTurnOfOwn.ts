import { isAnswerLost } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import { setProductsState } from '../store';

/**
 * Changes of the user's own meals, or products, run one after another. What got no answer may be done
 * all the same: who looks at them next reads them anew.
 */
export const inTurnOfOwn =
  (list: 'meals' | 'products', change: AppThunk<Promise<void>>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await inTurn(`own ${list}`, () => dispatch(change));
    } catch (failure) {
      if (isAnswerLost(failure)) dispatch(setProductsState({ loaded: false, failed: true }));
      throw failure;
    }
  };
