import { ask, get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type {
  Amount,
  ShoppingDietDay,
  ShoppingExchangeOption,
  ShoppingExchangeRequest,
  ShoppingListsAnswer,
  ShoppingProductChange,
  ShoppingSummaryAnswer,
} from './records';

/**
 * Every request about the shopping lists; the product searches are the diary's. Each answer with
 * products holds the whole list. The leading "/" matters: see `checkHeaders`.
 */

const TIMEOUT = { timeout: 30_000 };

/** The lists with their counts. */
export const getAllAPI = () => get<ShoppingSummaryAnswer>('/shopping/lists/simple', TIMEOUT);

export const getListAPI = (id: RecordId) =>
  get<ShoppingListsAnswer>(`shopping/list/${segment(id)}`);

export const createListAPI = (values: { title: string; color: string }) =>
  post<ShoppingListsAnswer>('/shopping/list', { ...values });

export const removeListAPI = (id: RecordId) =>
  remove<ShoppingListsAnswer>(`/shopping/list/${segment(id)}`);

/** Without an id in the change a new product comes onto the list. */
export const updateProductAPI = (
  listId: RecordId,
  { id, ...change }: ShoppingProductChange,
  options?: { timeout: number },
) =>
  post<ShoppingListsAnswer>(
    `/shopping/list/${segment(listId)}/product/${segment(id || '')}`,
    change,
    options,
  );

export const removeProductAPI = (listId: RecordId, productId: RecordId) =>
  remove<ShoppingListsAnswer>(`/shopping/list/${segment(listId)}/product/${segment(productId)}`);

// Lists made from the diet plan

export const createExtendedDietListAPI = (days: readonly ShoppingDietDay[], exchangers = true) =>
  post<ShoppingListsAnswer>('plan/diet/shopping/extended/list', { days, exchangers });

export const getProductExchangersAPI = (
  shopping_product_id: RecordId,
  product_src_id: RecordId | undefined,
  weight: Amount,
  partnership: boolean,
) =>
  ask<{ ingredients?: ShoppingExchangeOption[] | null }>('plan/diet/meal/exchangers/options', {
    shopping_product_id,
    product_src_id,
    weight,
    partnership,
  });

/** Swaps an ingredient on the list and in the plan's meals together. */
export const exchangeProductInDietAPI = (request: ShoppingExchangeRequest) =>
  post<ShoppingListsAnswer>('plan/diet/shopping/extended/exchange-product-and-meals', {
    ...request,
  });
