import { removeItemInArray } from '@/core/lists/removeItemInArray';
import { updateItemInArray } from '@/core/lists/updateItemInArray';
import type { LoadFlags } from '@/core/loading/loadPart';
import { createSliceReducer } from '@/core/store/createSliceReducer';
import type {
  AnyId,
  DietLogAnswer,
  DietLogItem,
  OwnItemsAnswer,
  OwnMeal,
  OwnMealsAnswer,
  OwnProduct,
  OwnProductAnswer,
  Product,
  UserMacroAnswer,
  UserMacroItem,
} from './records';

export type DietLogState = LoadFlags & {
  syncId: string;
  syncLastUpdate: string;
  items: DietLogItem[];
  lastAdded: Product[];
  /** The meals and products that the user made. */
  own: {
    loaded: boolean;
    failed?: boolean;
    status: '' | 'pendingLoading';
    products: OwnProduct[];
    meals: OwnMeal[];
  };
  /** The daily intake targets. */
  userMacro: LoadFlags & { items: UserMacroItem[] };
};

const initialState: DietLogState = {
  loaded: false,
  pending: false,
  failed: false,
  syncId: '',
  syncLastUpdate: '',
  items: [],
  lastAdded: [],
  own: { loaded: false, failed: false, status: '', products: [], meals: [] },
  userMacro: { loaded: false, pending: false, failed: false, items: [] },
};

// Entries

export const setState = (data: Partial<DietLogState>) => ({ type: 'DIET_LOG_SET_STATE', data });

export const loadData = (data: DietLogAnswer & Partial<LoadFlags>) => ({
  type: 'DIET_LOG_LOAD_DATA',
  data,
});

/** Takes over the answer to a change in the slot `lp` of a day. */
export const updateMeal = (
  data: DietLogAnswer & { date: string; lp: AnyId; pending?: boolean },
) => ({
  type: 'DIET_LOG_UPDATE_MEAL',
  data,
});

export const DietLogClear = () => ({ type: 'DIET_LOG_CLEAR' });

// The user's own meals and products

export const ActionSetStateOwn = (data: Partial<DietLogState['own']>) => ({
  type: 'DIET_LOG_OWN_SET_STATE',
  data,
});

export const ActionLoadOwnAll = (data: OwnItemsAnswer) => ({ type: 'DIET_LOG_OWN_LOAD_ALL', data });

export const ActionUpdateOwnAllMeals = (data: OwnMealsAnswer) => ({
  type: 'DIET_LOG_OWN_UPDATE_ALL_MEALS',
  data,
});

export const ActionRemoveOwnMeal = (data: { id: AnyId }) => ({
  type: 'DIET_LOG_OWN_REMOVE_MEAL',
  data,
});

export const ActionUpdateOwnProducts = (data: { updatedProducts?: OwnProduct[] }) => ({
  type: 'DIET_LOG_OWN_UPDATE_PRODUCTS',
  data,
});

export const ActionUpdateOwnProductImage = (data: OwnProductAnswer & { id: AnyId }) => ({
  type: 'DIET_LOG_OWN_UPDATE_PRODUCT_IMAGE',
  data,
});

export const ActionRemoveOwnProduct = (data: { id: AnyId }) => ({
  type: 'DIET_LOG_OWN_REMOVE_PRODUCT',
  data,
});

// Daily intake targets

export const setStateUserMacro = (data: Partial<DietLogState['userMacro']>) => ({
  type: 'USER_MACRO_SET_STATE',
  data,
});

export const loadUserMacro = (data: UserMacroAnswer & Partial<LoadFlags>) => ({
  type: 'USER_MACRO_LOAD',
  data,
});

/** Takes over the targets of some days and keeps the others. */
export const updateUserMacro = (data: UserMacroAnswer & Partial<LoadFlags>) => ({
  type: 'USER_MACRO_UPDATE',
  data,
});

const settled = ({ loaded = true, pending = false }: Partial<LoadFlags>) => ({ loaded, pending });

const synced = ({ syncId = '', syncLastUpdate = '', lastAdded = [] }: DietLogAnswer) => ({
  syncId,
  syncLastUpdate,
  lastAdded: [...lastAdded],
});

const hasId =
  (wanted: AnyId) =>
  ({ id }: { id: AnyId }) =>
    String(id) === String(wanted) || Number(id) === Number(wanted);

/** Replaces the first item that matches, or appends the new one. */
function upsert<Item>(list: Item[], item: Item, matches: (other: Item) => boolean): Item[] {
  const index = list.findIndex(matches);
  return updateItemInArray(list, item, index < 0 ? list.length : index);
}

function removeById<Item extends { id: AnyId }>(list: Item[], id: AnyId): Item[] {
  const index = list.findIndex(hasId(id));
  return index < 0 ? list : removeItemInArray(list, index);
}

const withOwn = (state: DietLogState, own: Partial<DietLogState['own']>): DietLogState => ({
  ...state,
  own: { ...state.own, ...own },
});

export const dietLogReducer = createSliceReducer(initialState, {
  DIET_LOG_SET_STATE: (state, data: Partial<DietLogState>) => ({ ...state, ...data }),

  DIET_LOG_LOAD_DATA: (state, data: ReturnType<typeof loadData>['data']) => ({
    ...state,
    ...settled(data),
    ...synced(data),
    items: [...(data.items ?? [])],
  }),

  DIET_LOG_UPDATE_MEAL: (state, data: ReturnType<typeof updateMeal>['data']) => {
    const others = state.items.filter(
      ({ date, meal_lp }) => date !== data.date || Number(meal_lp) !== Number(data.lp),
    );
    return {
      ...state,
      ...synced(data),
      pending: data.pending ?? false,
      items: [...others, ...(data.items ?? [])],
    };
  },

  DIET_LOG_CLEAR: () => initialState,

  DIET_LOG_OWN_SET_STATE: withOwn,

  DIET_LOG_OWN_LOAD_ALL: (state, { meals, products }: OwnItemsAnswer) =>
    withOwn(state, { status: '', loaded: true, meals: meals ?? [], products: products ?? [] }),

  DIET_LOG_OWN_UPDATE_ALL_MEALS: (state, { items }: OwnMealsAnswer) =>
    withOwn(state, { status: '', loaded: true, meals: items ?? [] }),

  DIET_LOG_OWN_REMOVE_MEAL: (state, { id }: { id: AnyId }) =>
    withOwn(state, { meals: removeById(state.own.meals, id) }),

  DIET_LOG_OWN_UPDATE_PRODUCTS: (
    state,
    { updatedProducts = [] }: { updatedProducts?: OwnProduct[] },
  ) =>
    withOwn(state, {
      products: updatedProducts.reduce(
        (products, product) => upsert(products, { ...product }, hasId(product.id)),
        state.own.products,
      ),
    }),

  DIET_LOG_OWN_UPDATE_PRODUCT_IMAGE: (
    state,
    { Product: product, id }: OwnProductAnswer & { id: AnyId },
  ) => {
    const { products } = state.own;
    const isKnown = products.some(hasId(id));
    const stored = isKnown ? { ...product, image: product.image ?? null } : { ...product };
    return withOwn(state, { products: upsert(products, stored, hasId(id)) });
  },

  DIET_LOG_OWN_REMOVE_PRODUCT: (state, { id }: { id: AnyId }) =>
    withOwn(state, { products: removeById(state.own.products, id) }),

  USER_MACRO_SET_STATE: (state, data: Partial<DietLogState['userMacro']>) => ({
    ...state,
    userMacro: { ...state.userMacro, ...data },
  }),

  USER_MACRO_LOAD: (state, data: ReturnType<typeof loadUserMacro>['data']) => ({
    ...state,
    userMacro: { ...settled(data), items: data.items ?? [] },
  }),

  USER_MACRO_UPDATE: (state, data: ReturnType<typeof updateUserMacro>['data']) => ({
    ...state,
    userMacro: {
      ...settled(data),
      items: (data.items ?? []).reduce(
        (items, item) => upsert(items, { ...item }, ({ date }) => date === item.date),
        state.userMacro.items,
      ),
    },
  }),
});
