import { inTurn } from '@/core/api/inTurn';
import { loadPart } from '@/core/loading/loadPart';
import type { AppThunk } from '@/core/store/AppThunk';
import { getAllAPI } from '../requests';
import { loadData, setState } from '../store';

/** Only for callers that run `inTurn('diary')` already. */
export const loadDiary = loadPart({
  part: ({ dietLog: { loaded, pending, failed, items } }) => ({ loaded, pending, failed, items }),
  mark: setState,
  request: getAllAPI,
  store: loadData,
});

/**
 * Loads the diary unless it is there, with `force` also then. Does nothing while it is being loaded or
 * changed.
 */
export const getAll = (force = false) => loadDiary(force && 'unless pending');

/** Reads the diary in any case, after the changes that are under way, and ends once it was read. */
export const reloadDiary = (): AppThunk<Promise<void>> => (dispatch) =>
  inTurn('diary', () => dispatch(loadDiary(true)));
