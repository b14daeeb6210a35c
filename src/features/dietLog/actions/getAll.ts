import { inTurn } from '@/core/api/inTurn';
import { loadPart } from '@/core/loading/loadPart';
import type { AppThunk } from '@/core/store/AppThunk';
import { getAllAPI } from '../requests';
import { loadData, setState } from '../store';

/** For what has its turn already. */
export const loadDiary = loadPart({
  part: ({ dietLog: { loaded, pending, items } }) => ({ loaded, pending, items }),
  mark: setState,
  request: getAllAPI,
  store: loadData,
});

/**
 * Reads the diary; one that is there already only by force. While a reading or a change is under way
 * it does nothing, forced or not.
 */
export const getAll = (force = false) => loadDiary(force && 'unless pending');

/** Reads the diary in any case, after the changes that are under way, and ends once it was read. */
export const reloadDiary = (): AppThunk<Promise<void>> => (dispatch) =>
  inTurn('diary', () => dispatch(loadDiary(true)));
