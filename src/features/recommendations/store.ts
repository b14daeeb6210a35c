/*
 * Holds the recommendation pages together with their load flags; both reducers return a new state
 * object instead of changing the old one.
 */
import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';
import type { RecommendationPageItem } from './records';

export type RecommendationsState = LoadFlags & {
  syncLastUpdate: string;
  /** In the service's order. */
  pages: RecommendationPageItem[];
};

const initialState: RecommendationsState = {
  loaded: false,
  pending: false,
  failed: false,
  syncLastUpdate: '',
  pages: [],
};

type LoadedData = { items?: RecommendationPageItem[]; loaded?: boolean; pending?: boolean };

const { reducer, actions } = createSlice(initialState, {
  RECOMMENDATIONS_SET_STATE: (state, data: Partial<RecommendationsState>) => ({
    ...state,
    ...data,
  }),

  // Replaces the pages rather than adding to them, so data without `items` empties them. `{ items
  // }` alone counts as a finished load, with `pending` false and `loaded` true, while `failed`
  // stays as it was.
  RECOMMENDATIONS_LOAD_DATA: (state, data: LoadedData) => ({
    ...state,
    pages: [...(data.items ?? [])],
    pending: data.pending ?? false,
    loaded: data.loaded ?? true,
  }),
});

export const recommendationsReducer = reducer;
export const setState = actions.RECOMMENDATIONS_SET_STATE;
export const loadData = actions.RECOMMENDATIONS_LOAD_DATA;
