import { createSliceReducer } from '@/core/store/createSliceReducer';

export type RecommendationsState = {
  loaded: boolean;
  pending: boolean;
  syncLastUpdate: string;
  pages: unknown[];
};

const initialState: RecommendationsState = { loaded: false, pending: false, syncLastUpdate: '', pages: [] };

export const RecommendationsClear = () => ({ type: 'RECOMMENDATIONS_CLEAR' });

export const recommendationsReducer = createSliceReducer(initialState, {
  RECOMMENDATIONS_CLEAR: () => initialState,
});
