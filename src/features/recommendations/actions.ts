/*
 * Joins the request for advice pages to their part of the store, as one action built by
 * `loadPart`.
 */
import { loadPart } from '@/core/loading/loadPart';
import { getRecommendationsAPI } from './requests';
import { loadData, setState } from './store';

/** Loads the pages of advice. */
export const getRecommendations = loadPart({
  part: ({ recommendations }) => recommendations,
  mark: setState,
  request: getRecommendationsAPI,
  store: loadData,
});
