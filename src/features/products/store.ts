import { isSameId } from '@/core/lists/isSameId';
import type { LoadFlags } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import { createSlice } from '@/core/store/createSlice';
import type {
  OwnItemsAnswer,
  OwnMeal,
  OwnMealsAnswer,
  OwnProduct,
  OwnProductAnswer,
} from './records';

/** The meals and products that the user made. */
type ProductsState = LoadFlags & { ownMeals: OwnMeal[]; ownProducts: OwnProduct[] };

const initialState: ProductsState = {
  loaded: false,
  pending: false,
  failed: false,
  ownMeals: [],
  ownProducts: [],
};

const without = <Item extends { id: RecordId }>(items: Item[], id: RecordId) =>
  items.filter((item) => !isSameId(item.id, id));

/** In place of the one with its id, or at the end. */
const withProduct = (products: OwnProduct[], id: RecordId, product: OwnProduct) =>
  products.some((other) => isSameId(other.id, id))
    ? products.map((other) => (isSameId(other.id, id) ? product : other))
    : [...products, product];

const { reducer, actions } = createSlice(initialState, {
  PRODUCTS_SET_STATE: (state, data: Partial<ProductsState>) => ({ ...state, ...data }),

  PRODUCTS_LOAD_OWN: (state, { meals = [], products = [] }: OwnItemsAnswer) => ({
    ...state,
    loaded: true,
    pending: false,
    ownMeals: meals,
    ownProducts: products,
  }),

  PRODUCTS_UPDATE_OWN_MEALS: (state, { items = [] }: OwnMealsAnswer) => ({
    ...state,
    ownMeals: items,
  }),

  PRODUCTS_REMOVE_OWN_MEAL: (state, id: RecordId) => ({
    ...state,
    ownMeals: without(state.ownMeals, id),
  }),

  PRODUCTS_UPDATE_OWN_PRODUCT: (state, { Product: product }: OwnProductAnswer) => ({
    ...state,
    ownProducts: withProduct(state.ownProducts, product.id, product),
  }),

  /** A picture that was removed isn't in the answer. */
  PRODUCTS_UPDATE_OWN_IMAGE: (state, { Product: product }: OwnProductAnswer) => ({
    ...state,
    ownProducts: withProduct(state.ownProducts, product.id, {
      ...product,
      image: product.image ?? null,
    }),
  }),

  PRODUCTS_REMOVE_OWN_PRODUCT: (state, id: RecordId) => ({
    ...state,
    ownProducts: without(state.ownProducts, id),
  }),
});

export const productsReducer = reducer;
export const setProductsState = actions.PRODUCTS_SET_STATE;
export const loadOwnItems = actions.PRODUCTS_LOAD_OWN;
export const updateOwnMeals = actions.PRODUCTS_UPDATE_OWN_MEALS;
export const removeOwnMeal = actions.PRODUCTS_REMOVE_OWN_MEAL;
export const updateOwnProduct = actions.PRODUCTS_UPDATE_OWN_PRODUCT;
export const updateOwnProductImage = actions.PRODUCTS_UPDATE_OWN_IMAGE;
export const removeOwnProduct = actions.PRODUCTS_REMOVE_OWN_PRODUCT;
