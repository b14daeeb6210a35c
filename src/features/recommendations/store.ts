import type { LoadFlags } from '@/core/loading/loadPart';
import { createSliceReducer } from '@/core/store/createSliceReducer';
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

export const setState = (data: Partial<RecommendationsState>) => ({
  type: 'RECOMMENDATIONS_SET_STATE',
  data,
});

export const loadData = (data: LoadedData) => ({ type: 'RECOMMENDATIONS_LOAD_DATA', data });

export const RecommendationsClear = () => ({ type: 'RECOMMENDATIONS_CLEAR' });

export const recommendationsReducer = createSliceReducer(initialState, {
  RECOMMENDATIONS_SET_STATE: (state, data: Partial<RecommendationsState>) => ({
    ...state,
    ...data,
  }),

  RECOMMENDATIONS_LOAD_DATA: (state, data: LoadedData) => ({
    ...state,
    pages: [...(data.items ?? [])],
    pending: data.pending ?? false,
    loaded: data.loaded ?? true,
  }),

  RECOMMENDATIONS_CLEAR: () => initialState,
});
