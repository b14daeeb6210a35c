import type { AppThunk } from '@/core/store/AppThunk';
import { getAllAPI } from '../requests';
import { loadData, setState } from '../store';

/** Reads the diary. Unless forced it leaves one that is there alone; it never reads twice at once. */
export const getAll =
  (force = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { loaded, pending } = getState().dietLog;
    if (pending || (loaded && !force)) return;
    dispatch(setState({ loaded: false, pending: true }));
    try {
      dispatch(loadData(await getAllAPI()));
    } catch (error) {
      dispatch(setState({ loaded: false, pending: false }));
      throw error;
    }
  };
