import { createSliceReducer } from '@/core/store/createSliceReducer';

export type DietLogState = {
  loaded: boolean;
  pending: boolean;
  syncId: string;
  syncLastUpdate: string;
  items: unknown[];
  lastAdded: unknown[];
  ownMeals: { loaded: boolean; pending: boolean; items: unknown[] };
  own: { loaded: boolean; status: string; products: unknown[]; meals: unknown[] };
  userMacro: { loaded: boolean; pending: boolean; items: unknown[] };
};

const initialState: DietLogState = {
  loaded: false,
  pending: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
  lastAdded: [],
  ownMeals: { loaded: false, pending: false, items: [] },
  own: { loaded: false, status: '', products: [], meals: [] },
  userMacro: { loaded: false, pending: false, items: [] },
};

export const DietLogClear = () => ({ type: 'DIET_LOG_CLEAR' });

export const dietLogReducer = createSliceReducer(initialState, {
  DIET_LOG_CLEAR: () => initialState,
});
