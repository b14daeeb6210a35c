import { updateItemInArray } from '@/core/lists/updateItemInArray';
import { createSlice } from '@/core/store/createSlice';
import type { ShoppingLastAdded, ShoppingListRecord, ShoppingListsAnswer } from './records';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';

/**
 * The lists of today's screens live in those screens; they use `lastAdded` and `refreshList` only.
 * The older screens keep all lists here.
 */
export type ShoppingListState = {
  loaded: boolean;
  pending: boolean;
  failed: boolean;
  /** Some list has changed since the lists were last shown. */
  refreshList: boolean;
  /** The lists there were when they were last shown, if they were. */
  shownIds?: RecordId[];
  syncId: string;
  syncLastUpdate: string;
  items: ShoppingListRecord[];
  /** What the user has added lately, on any list. */
  lastAdded: ShoppingLastAdded[];
};

const initialState: ShoppingListState = {
  loaded: false,
  pending: false,
  failed: false,
  refreshList: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
  lastAdded: [],
};

const syncOf = ({ syncId = '', syncLastUpdate = '', lastAdded }: ShoppingListsAnswer) => ({
  syncId,
  syncLastUpdate,
  lastAdded: lastAdded ?? [],
});

/** Known lists are replaced where they stand, new ones go to the front. */
const upsertLists = (held: ShoppingListRecord[], received: ShoppingListsAnswer['items']) =>
  (received ?? []).reduce((lists, record) => {
    const list = { ...record, products: [...(record.products ?? [])] };
    const index = lists.findIndex(({ id }) => isSameId(id, list.id));
    return index < 0 ? [list, ...lists] : updateItemInArray(lists, list, index);
  }, held);

const { reducer, actions } = createSlice(initialState, {
  SHOPPING_LIST_SET_STATE: (state, data: Partial<ShoppingListState>) => ({ ...state, ...data }),

  /** Has the lists load anew when somebody looks at them again, or no longer. */
  SHOPPING_LIST_SET_ALLOW_REFRESH: (state, refreshList: boolean) => ({ ...state, refreshList }),

  // Says nothing of the lists: they count as loaded only once they are.
  SHOPPING_LIST_UPDATE_LAST_ADDED: (state, data: ShoppingListsAnswer) => ({
    ...state,
    ...syncOf(data),
  }),

  // The older screens keep all lists here.

  SHOPPING_LIST_UPDATE_LOAD_DATA: (state, data: ShoppingListsAnswer) => ({
    ...state,
    ...syncOf(data),
    loaded: data.loaded ?? true,
    pending: data.pending ?? false,
    items: data.items ?? [],
  }),

  SHOPPING_LIST_UPDATE_LISTS: (state, data: ShoppingListsAnswer) => ({
    ...state,
    ...syncOf(data),
    items: upsertLists(state.items, data.items),
  }),

  SHOPPING_LIST_REMOVE_LIST: (state, data: ShoppingListsAnswer & { id: RecordId }) => ({
    ...state,
    ...syncOf(data),
    items: state.items.filter(({ id }) => !isSameId(id, data.id)),
  }),
});

export const shoppingListReducer = reducer;
export const setState = actions.SHOPPING_LIST_SET_STATE;
export const updateAllowRefreshList = actions.SHOPPING_LIST_SET_ALLOW_REFRESH;
export const updateLastAdded = actions.SHOPPING_LIST_UPDATE_LAST_ADDED;
export const loadData = actions.SHOPPING_LIST_UPDATE_LOAD_DATA;
export const updateLists = actions.SHOPPING_LIST_UPDATE_LISTS;
export const removeListById = actions.SHOPPING_LIST_REMOVE_LIST;
