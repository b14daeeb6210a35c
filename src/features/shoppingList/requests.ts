import { asList, asNumber, withFlags } from '@/core/api/asSent';
import { ask, get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type {
  Amount,
  ShoppingDietDay,
  ShoppingExchangeOption,
  ShoppingExchangeRequest,
  ShoppingListsAnswer,
  ShoppingProduct,
  ShoppingProductChange,
  ShoppingSummaryAnswer,
} from './records';

/**
 * Every request about the shopping lists; the product searches are the diary's. Each answer with
 * products holds the whole list. The leading "/" matters: see `checkHeaders`.
 */

const TIMEOUT = { timeout: 30_000 };

/** The lists with their counts. */
export const getAllAPI = async () => {
  const { items, ...sync } = await get<ShoppingSummaryAnswer>('/shopping/lists/simple', TIMEOUT);
  return {
    ...sync,
    items: asList(items, ({ id }) => id).map((list) => ({
      ...list,
      title: list.title ?? '',
      total: asNumber(list.total, 0),
      checked: asNumber(list.checked, 0),
    })),
  };
};

const wholeProduct = (product: ShoppingProduct): ShoppingProduct => ({
  ...product,
  title: product.title ?? '',
  units: product.units ?? '',
  category: product.category ?? '',
  amount: product.amount ?? null,
});

/** An answer without its lists says nothing of them: `items` stays undefined. */
export const wholeLists = ({ items, lastAdded, ...sync }: ShoppingListsAnswer) => ({
  ...sync,
  lastAdded: asList(lastAdded, ({ title }) => title),
  items: Array.isArray(items)
    ? asList(items, ({ id }) => id).map((list) => ({
        ...withFlags(list, 'partnership', 'show_in_diet'),
        title: list.title ?? '',
        products: asList(list.products, ({ id }) => id).map(wholeProduct),
      }))
    : undefined,
});

export const getListAPI = (id: RecordId, options?: { timeout: number }) =>
  get<ShoppingListsAnswer>(`shopping/list/${segment(id)}`, options).then(wholeLists);

export const createListAPI = (values: { title: string; color: string }) =>
  post<ShoppingListsAnswer>('/shopping/list', { ...values }).then(wholeLists);

export const removeListAPI = (id: RecordId) =>
  remove<ShoppingListsAnswer>(`/shopping/list/${segment(id)}`).then(wholeLists);

/** A change whose answer lacks the list has been made all the same: the list is read anew. */
const changed = (listId: RecordId) => async (answer: ShoppingListsAnswer) =>
  answer.items?.length ? wholeLists(answer) : getListAPI(listId);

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
  ).then(changed(listId));

export const removeProductAPI = (listId: RecordId, productId: RecordId) =>
  remove<ShoppingListsAnswer>(
    `/shopping/list/${segment(listId)}/product/${segment(productId)}`,
  ).then(changed(listId));

// Lists made from the diet plan

export const createExtendedDietListAPI = (days: readonly ShoppingDietDay[], exchangers = true) =>
  post<ShoppingListsAnswer>('plan/diet/shopping/extended/list', { days, exchangers }).then(
    wholeLists,
  );

export const getProductExchangersAPI = async (
  shopping_product_id: RecordId,
  product_src_id: RecordId | undefined,
  weight: Amount,
  partnership: boolean,
) => {
  const { ingredients } = await ask<{ ingredients?: ShoppingExchangeOption[] }>(
    'plan/diet/meal/exchangers/options',
    { shopping_product_id, product_src_id, weight, partnership },
  );
  const options = asList(ingredients, ({ label, comment }) => label || comment);
  return { ingredients: options.map((option) => withFlags(option, 'default')) };
};

/** Swaps an ingredient on the list and in the plan's meals together. */
export const exchangeProductInDietAPI = (request: ShoppingExchangeRequest) =>
  post<ShoppingListsAnswer>('plan/diet/shopping/extended/exchange-product-and-meals', {
    ...request,
  }).then(changed(request.shopping_list_id));
