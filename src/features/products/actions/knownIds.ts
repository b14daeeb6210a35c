import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { getOwnAll } from './getOwnAll';

/** The own meals or products there are before a new one is made. */
export const knownIds =
  (list: 'ownMeals' | 'ownProducts'): AppThunk<Promise<RecordId[]>> =>
  async (dispatch, getState) => {
    if (!getState().products.loaded) await dispatch(getOwnAll(true));
    return getState().products[list].map(({ id }) => id);
  };
