import { useState } from 'react';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoaded } from '@/core/loading/useLoaded';
import type { RecordId } from '@/core/navigation/RouteParams';
import { store } from '@/core/store/store';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getDietPlan } from '@/features/diet/actions/getDietPlan';
import { inTurnOfList } from '../actions';
import type { ShoppingListsAnswer, ShoppingProductChange } from '../records';
import { getListAPI, removeProductAPI, updateProductAPI } from '../requests';
import { updateAllowRefreshList, updateLastAdded } from '../store';
import { useSectionScroll } from './useSectionScroll';

/**
 * One list and its changes. Each answer holds the whole list, so changes go out one after another:
 * of two quick ticks both stay. Nothing moves on screen before its answer is there.
 */
export function useListData(id: RecordId | null) {
  const dispatch = useAppDispatch();
  const scroll = useSectionScroll();
  const [isReplacing, setIsReplacing] = useState(false);

  const { data, status, failure, reload, change } = useLoaded(
    async () => {
      if (id === null) return new Promise<never>(() => undefined); // there is none to ask for
      const lastAdded = () => store.getState().shoppingList.lastAdded;
      const before = lastAdded();
      const answer = await getListAPI(id);
      // What was added meanwhile, here or on another list, may be missing in the answer.
      if (lastAdded() === before) dispatch(updateLastAdded(answer));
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
    change((held) => ({ ...held, products: answer.items?.[0]?.products ?? [] }));
  };

  const send = async (request: (listId: RecordId) => Promise<ShoppingListsAnswer>) => {
    if (id === null) return;
    await inTurnOfList(id, async () => {
      const answer = await request(id);
      dispatch(updateLastAdded(answer));
      takeOver(answer);
    });
  };

  const scrollListToIngredient = (ingredientId: RecordId) =>
    scroll.scrollToProduct(
      ({ ingredient_id }) =>
        ingredient_id !== undefined && String(ingredient_id) === String(ingredientId),
    );

  return {
    scroll,
    data,
    status: isReplacing && status === 'loaded' ? 'reloading' : status,
    failure,
    reload,

    /** Changes a product, or adds one, which then stands at the top. */
    updateProduct: async (fields: ShoppingProductChange) => {
      await send((listId) => updateProductAPI(listId, fields));
      if (!fields.id) scroll.scrollToTop();
    },

    removeProduct: (productId: RecordId) => send((listId) => removeProductAPI(listId, productId)),

    /** An ingredient was swapped, in the plan too. */
    refreshAfterReplace: async (answer: ShoppingListsAnswer, ingredientId: RecordId) => {
      takeOver(answer);
      setIsReplacing(true);
      await dispatch(getDietPlan(true)).catch(() => undefined);
      setIsReplacing(false);
      scrollListToIngredient(ingredientId);
    },

    scrollListToIngredient,
  };
}

export type ListData = NonNullable<ReturnType<typeof useListData>['data']>;
