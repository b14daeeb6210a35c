import { get, post } from '@/core/api/requests';
import type { ShoppingListsAnswer } from '../records';
import { wholeLists } from '../requests';

/** The lists with their products. */
export const getAllWithProductsAPI = () =>
  get<ShoppingListsAnswer>('/shopping/lists').then(wholeLists);

/** Makes a list from all meals of a span of days. */
export const createDietListAPI = (
  { from, to }: { from: string; to: string },
  exchangers = true,
  partnership = false,
) =>
  post<ShoppingListsAnswer>('plan/diet/shopping/list', { from, to, exchangers, partnership }).then(
    wholeLists,
  );
