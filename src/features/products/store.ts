/*
 * Keeps the user's own meals and products together with the flags of their loading. A load fills
 * both lists at once, while later changes and removals touch one list and leave the flags alone.
 * The handlers build new objects and arrays and never change the old state.
 */
import { isSameId } from '@/core/lists/isSameId';
import type { LoadFlags } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import { createSlice } from '@/core/store/createSlice';
import type { OwnItems, OwnMeal, OwnProduct } from './records';

/** The meals and products that the user made. */
type ProductsState = LoadFlags & { ownMeals: OwnMeal[]; ownProducts: OwnProduct[] };

const initialState: ProductsState = {
  loaded: false,
  pending: false,
  failed: false,
  ownMeals: [],
  ownProducts: [],
};

/**
 * An id may be a number or a text, so ids are compared by `isSameId` and not by `===`.
 */
const without = <Item extends { id: RecordId }>(items: Item[], id: RecordId) =>
  items.filter((item) => !isSameId(item.id, id));

const { reducer, actions } = createSlice(initialState, {
  // Merges one level deep: fields left out stay, but a list given here replaces the whole list.
  PRODUCTS_SET_STATE: (state, data: Partial<ProductsState>) => ({ ...state, ...data }),

  // A list missing from the data becomes empty; what was held before isn't kept.
  PRODUCTS_LOAD_OWN: (state, { meals = [], products = [] }: Partial<OwnItems>) => ({
    ...state,
    loaded: true,
    pending: false,
    ownMeals: meals,
    ownProducts: products,
  }),

  // Needs the complete list, as meals left out of it vanish. The empty list that `addOwnMealAPI`
  // may answer would clear them all.
  PRODUCTS_UPDATE_OWN_MEALS: (state, ownMeals: OwnMeal[]) => ({ ...state, ownMeals }),

  PRODUCTS_REMOVE_OWN_MEAL: (state, id: RecordId) => ({
    ...state,
    ownMeals: without(state.ownMeals, id),
  }),

  /** In place of the one with its id, or at the end. */
  PRODUCTS_UPDATE_OWN_PRODUCT: (state, product: OwnProduct) => ({
    ...state,
    ownProducts: state.ownProducts.some(({ id }) => isSameId(id, product.id))
      ? state.ownProducts.map((other) => (isSameId(other.id, product.id) ? product : other))
      : [...state.ownProducts, product],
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
export const removeOwnProduct = actions.PRODUCTS_REMOVE_OWN_PRODUCT;
