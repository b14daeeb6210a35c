/*
 * Ties the request for the legal pages to the slice's flags and data.
 */
import { loadPart } from '@/core/loading/loadPart';
import { getLegalAPI } from './requests';
import { loadData, setState } from './store';

/** Loads the legal pages. */
export const getLegal = loadPart({
  part: ({ legal }) => legal,
  mark: setState,
  request: getLegalAPI,
  store: loadData,
});
