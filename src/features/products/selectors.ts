/*
 * Reads the user's own meals and products from the store, as lists or singly by id; the lookups go
 * through the list selectors.
 */
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';

export const dietLogOwnMeals = ({ products }: RootState) => products.ownMeals;
export const dietLogOwnProducts = ({ products }: RootState) => products.ownProducts;

/**
 * Takes an undefined id, so an optional route parameter can be passed as it is.
 */
export const getOwnMealById = (state: RootState, id: RecordId | undefined) =>
  findById(dietLogOwnMeals(state), id);

export const getOwnProductById = (state: RootState, id: RecordId | undefined) =>
  findById(dietLogOwnProducts(state), id);
