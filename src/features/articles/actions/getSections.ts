import type { AppThunk } from '@/core/store/AppThunk';
import { getSectionsAPI } from '../requests';
import { loadData, setState } from '../store';

/** Loads the articles of every place anew, unless they are on their way. */
export const getSections = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().articles.pending) return;
  dispatch(setState({ pending: true }));
  try {
    dispatch(loadData(await getSectionsAPI()));
  } catch (error) {
    dispatch(setState({ pending: false }));
    throw error;
  }
};
