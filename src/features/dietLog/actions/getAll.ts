import type { AppThunk } from '@/core/store/AppThunk';
import type { DietLogAnswer, DietLogItem } from '../records';
import { getAllAPI } from '../requests';
import { loadData, setState } from '../store';

/**
 * Reads the diary; one that is there already only by force. While a reading or a change is under
 * way it does nothing, forced or not.
 */
export const getAll =
  (force = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { loaded, pending } = getState().dietLog;
    if (pending || (loaded && !force)) return;
    dispatch(setState({ loaded: false, pending: true }));
    try {
      let answer: DietLogAnswer;
      let itemsBefore: DietLogItem[];
      // An entry changed meanwhile may be missing from what was read, so it is read once more.
      do {
        itemsBefore = getState().dietLog.items;
        answer = await getAllAPI();
      } while (getState().dietLog.items !== itemsBefore);
      dispatch(loadData(answer));
    } catch (error) {
      dispatch(setState({ loaded: false, pending: false }));
      throw error;
    }
  };
