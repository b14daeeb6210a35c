import { createSliceReducer } from '@/core/store/createSliceReducer';

export type ArticlesState = {
  loaded: boolean;
  pending: boolean;
  syncId: string;
  syncLastUpdate: string;
  sections: unknown[];
};

const initialState: ArticlesState = {
  loaded: false,
  pending: false,
  syncId: '',
  syncLastUpdate: '',
  sections: [],
};

export const articlesReducer = createSliceReducer(initialState, {});
