import { createSliceReducer } from '@/core/store/createSliceReducer';

export type ShoppingListState = {
  loaded: boolean;
  pending: boolean;
  refreshList: boolean;
  syncId: string;
  syncLastUpdate: string;
  items: unknown[];
  lastAdded: unknown[];
};

const initialState: ShoppingListState = {
  loaded: false,
  pending: false,
  refreshList: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
  lastAdded: [],
};

export const ShoppingListClear = () => ({ type: 'SHOPPING_LIST_CLEAR' });

export const shoppingListReducer = createSliceReducer(initialState, {
  SHOPPING_LIST_CLEAR: () => initialState,
});
