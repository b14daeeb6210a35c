import type { AppThunk } from '@/core/store/AppThunk';
import { getRecommendationsAPI } from '../requests';
import { loadData, setState } from '../store';

/** Loads the pages; unless forced, it leaves pages that are there, or on their way, alone. */
export const getRecommendations =
  (force = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { loaded, pending } = getState().recommendations;
    if (!force && (loaded || pending)) return;
    dispatch(setState({ pending: true }));
    try {
      dispatch(loadData(await getRecommendationsAPI()));
    } catch (error) {
      dispatch(setState({ pending: false }));
      throw error;
    }
  };
