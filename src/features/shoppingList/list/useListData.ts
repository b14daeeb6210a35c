import { inTurn } from '@/core/api/inTurn';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoaded } from '@/core/loading/useLoaded';
import type { RecordId } from '@/core/navigation/RouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getDietPlan } from '@/features/diet/actions/getDietPlan';
import type { ShoppingListsAnswer, ShoppingProduct, ShoppingProductChange } from '../records';
import { getListAPI, removeProductAPI, updateProductAPI } from '../requests';
import { updateAllowRefreshList, updateLastAdded } from '../store';
import { prepareListProducts, type ShoppingListSection } from './sections';
import { useSectionScroll } from './useSectionScroll';

const productsOf = (answer: ShoppingListsAnswer) => answer.items?.[0]?.products ?? [];

/**
 * One list and its changes. Each answer holds the whole list, so changes go out one after another:
 * of two quick ticks both stay. Nothing moves on screen before its answer is there.
 */
export function useListData(id: RecordId | null) {
  const dispatch = useAppDispatch();
  const scroll = useSectionScroll();

  const { data, status, failure, reload, change } = useLoaded(
    async () => {
      if (id === null) return new Promise<never>(() => undefined); // there is none to ask for
      const answer = await getListAPI(id);
      dispatch(updateLastAdded(answer));
      const list = answer.items?.[0];
      return {
        title: list?.title ?? '',
        type: list?.type ?? null,
        partnership: list?.partnership ?? false,
        show_in_diet: list?.show_in_diet ?? false,
        from_date: list?.from_date ?? null,
        to_date: list?.to_date ?? null,
        products: list?.products ?? [],
        id,
      };
    },
    { of: id, onFailure: checkAuthError },
  );

  /** The list's summary on the screen before is no longer true. */
  const takeOver = (answer: ShoppingListsAnswer) => {
    dispatch(updateAllowRefreshList(true));
    change((held) => ({ ...held, products: productsOf(answer) }));
  };

  const send = async (request: (listId: RecordId) => Promise<ShoppingListsAnswer>) => {
    if (id === null) return;
    await inTurn(`shopping list ${id}`, async () => {
      const answer = await request(id);
      dispatch(updateLastAdded(answer));
      takeOver(answer);
    });
  };

  /** The section's heading counts as its first place. */
  const scrollToProduct = (sections: ShoppingListSection[], ingredientId: RecordId) => {
    const holds = ({ ingredient_id }: ShoppingProduct) =>
      ingredient_id !== undefined && String(ingredient_id) === String(ingredientId);
    const section = sections.findIndex((one) => one.data.some(holds));
    if (section >= 0) scroll.scrollTo(section, sections[section]!.data.findIndex(holds) + 1);
  };

  return {
    scroll,
    data,
    status,
    failure,
    reload,

    /** Changes a product, or adds one, which then stands at the top. */
    updateProduct: async (fields: ShoppingProductChange) => {
      await send((listId) => updateProductAPI(listId, fields));
      if (!fields.id && data?.products.length) scroll.scrollTo(0);
    },

    removeProduct: (productId: RecordId) => send((listId) => removeProductAPI(listId, productId)),

    /** An ingredient was swapped, in the plan too. */
    refreshAfterReplace: async (answer: ShoppingListsAnswer, ingredientId: RecordId) => {
      takeOver(answer);
      await dispatch(getDietPlan(true)).catch(() => undefined);
      scrollToProduct(prepareListProducts(productsOf(answer)), ingredientId);
    },

    scrollListToIngredient: (ingredientId: RecordId) =>
      scrollToProduct(prepareListProducts(data?.products ?? []), ingredientId),
  };
}

export type ListData = NonNullable<ReturnType<typeof useListData>['data']>;
