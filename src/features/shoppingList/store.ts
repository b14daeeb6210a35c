import { updateItemInArray } from '@/core/lists/updateItemInArray';
import type { RecordId } from '@/core/navigation/RouteParams';
import { createSliceReducer } from '@/core/store/createSliceReducer';
import type { ShoppingLastAdded, ShoppingListRecord, ShoppingListsAnswer } from './records';

/**
 * The lists of today's screens live in those screens; they use `lastAdded` and `refreshList` only.
 * The older screens keep all lists here.
 */
export type ShoppingListState = {
  loaded: boolean;
  pending: boolean;
  failed?: boolean;
  /** Some list has changed since the lists were last shown. */
  refreshList: boolean;
  /** The lists there were when they were last shown. */
  shownIds: RecordId[];
  syncId: string;
  syncLastUpdate: string;
  items: ShoppingListRecord[];
  /** What the user has added lately, on any list. */
  lastAdded: ShoppingLastAdded[];
};

const initialState: ShoppingListState = {
  loaded: false,
  pending: false,
  refreshList: false,
  shownIds: [],
  syncId: '',
  syncLastUpdate: '',
  items: [],
  lastAdded: [],
};

export const setState = (data: Partial<ShoppingListState>) => ({
  type: 'SHOPPING_LIST_SET_STATE',
  data,
});

export const loadData = (data: ShoppingListsAnswer) => ({
  type: 'SHOPPING_LIST_UPDATE_LOAD_DATA',
  data,
});

export const updateLists = (data: ShoppingListsAnswer) => ({
  type: 'SHOPPING_LIST_UPDATE_LISTS',
  data,
});

export const removeListById = (data: ShoppingListsAnswer & { id?: RecordId }) => ({
  type: 'SHOPPING_LIST_REMOVE_LIST',
  data,
});

export const updateLastAdded = (data: ShoppingListsAnswer) => ({
  type: 'SHOPPING_LIST_UPDATE_LAST_ADDED',
  data,
});

/** Has the lists load anew when somebody looks at them again, or no longer. */
export const updateAllowRefreshList = (refreshList = false) => ({
  type: 'SHOPPING_LIST_SET_ALLOW_REFRESH',
  data: { refreshList },
});

export const ShoppingListClear = () => ({ type: 'SHOPPING_LIST_CLEAR' });

const syncOf = ({ syncId = '', syncLastUpdate = '', lastAdded }: ShoppingListsAnswer) => ({
  syncId,
  syncLastUpdate,
  lastAdded: lastAdded ?? [],
});

/** Known lists are replaced where they stand, new ones go to the front. */
const upsertLists = (held: ShoppingListRecord[], received: ShoppingListsAnswer['items']) =>
  (received ?? []).reduce((lists, record) => {
    const list = { ...record, products: [...(record.products ?? [])] };
    const index = lists.findIndex(({ id }) => String(id) === String(list.id));
    return index < 0 ? [list, ...lists] : updateItemInArray(lists, list, index);
  }, held);

export const shoppingListReducer = createSliceReducer(initialState, {
  SHOPPING_LIST_SET_STATE: (state, data: Partial<ShoppingListState>) => ({ ...state, ...data }),

  SHOPPING_LIST_SET_ALLOW_REFRESH: (state, { refreshList }: { refreshList: boolean }) => ({
    ...state,
    refreshList,
  }),

  // Says nothing of the lists: they count as loaded only once they are.
  SHOPPING_LIST_UPDATE_LAST_ADDED: (state, data: ShoppingListsAnswer) => ({
    ...state,
    ...syncOf(data),
  }),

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

  SHOPPING_LIST_REMOVE_LIST: (state, data: ShoppingListsAnswer & { id?: RecordId }) => ({
    ...state,
    ...syncOf(data),
    items: state.items.filter(({ id }) => String(id) !== String(data.id ?? '')),
  }),

  SHOPPING_LIST_CLEAR: () => initialState,
});
