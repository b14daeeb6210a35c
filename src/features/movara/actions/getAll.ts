import { loadPart } from '@/core/loading/loadPart';
import { getAllAPI } from '../requests';
import { loadData, movaraSetState } from '../store';

/** Loads the catalogue. Screens that show it call `useLoadData` instead. */
export const getAll = loadPart({
  part: ({ movara }) => movara,
  mark: movaraSetState,
  request: getAllAPI,
  store: loadData,
});
