import { loadPart } from '@/core/loading/loadPart';
import { getAllAPI } from '../requests';
import { loadData, setState } from '../store';

const load = loadPart({
  part: ({ dietLog: { loaded, pending, items } }) => ({ loaded, pending, items }),
  mark: setState,
  request: getAllAPI,
  store: loadData,
});

/**
 * Reads the diary; one that is there already only by force. While a reading or a change is under way
 * it does nothing, forced or not.
 */
export const getAll = (force = false) => load(force && 'unless pending');
