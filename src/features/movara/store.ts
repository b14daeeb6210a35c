import { createSliceReducer } from '@/core/store/createSliceReducer';

export type MovaraState = {
  loaded: boolean;
  syncId: string;
  syncLastUpdate: string;
  courses: unknown[];
  favorites: unknown[];
  recommended: unknown[];
};

const initialState: MovaraState = {
  loaded: false,
  syncId: '',
  syncLastUpdate: '',
  courses: [],
  favorites: [],
  recommended: [],
};

export const MovaraClear = () => ({ type: 'MOVARA_CLEAR' });

export const movaraReducer = createSliceReducer(initialState, {
  MOVARA_LOAD_DATA: (_, data: MovaraState) => data,
  MOVARA_CLEAR: () => initialState,
});
