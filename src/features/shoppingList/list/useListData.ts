import { useState } from 'react';
import { isAnswerLost } from '@/core/api/client';
import { isKeptAs, isSameText } from '@/core/api/isKeptAs';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoaded } from '@/core/loading/useLoaded';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { useQuietTries } from '@/core/loading/useQuietTries';
import { store } from '@/core/store/store';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getDietPlan } from '@/features/diet/actions/getDietPlan';
import { inTurnOfList } from '../actions';
import type { ShoppingListsAnswer, ShoppingProduct, ShoppingProductChange } from '../records';
import { getListAPI, removeProductAPI, updateProductAPI } from '../requests';
import { updateAllowRefreshList, updateLastAdded } from '../store';
import { OWN_PRODUCTS, prepareListProducts } from './sections';
import { useSectionScroll } from './useSectionScroll';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';

const TICK_TIMEOUT_MS = 10_000;

const productsOf = (answer: ShoppingListsAnswer) => answer.items?.[0]?.products ?? [];

function hasChange(
  products: readonly ShoppingProduct[],
  { id, ...fields }: ShoppingProductChange,
): boolean {
  const product = findById(products, id);
  return Object.entries(fields).every(([name, value]) =>
    isKeptAs(product?.[name as keyof ShoppingProduct], value),
  );
}

/**
 * One list and its changes. Each answer holds the whole list, so changes go out one after another:
 * of two quick ticks both stay. Nothing moves on screen before its answer is there.
 */
export function useListData(id: RecordId | null) {
  const dispatch = useAppDispatch();
  const scroll = useSectionScroll();
  const [isReplacing, setIsReplacing] = useState(false);

  const {
    data,
    status,
    failure,
    reload,
    change: changeHeld,
  } = useLoaded(
    async () => {
      if (id === null) return new Promise<never>(() => undefined); // there is none to ask for
      const lastAdded = () => store.getState().shoppingList.lastAdded;
      const before = lastAdded();
      // After the changes under way, or the ticks of somebody who left and came back would be missing.
      const answer = await inTurnOfList(id, () => getListAPI(id));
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

  /** A change got no answer: the list is read again, without a word, until the service answers. */
  const [isUnsure, setIsUnsure] = useState(false);

  /** Takes over an answer; the list's summary on the screen before is then outdated. */
  const takeOver = (answer: ShoppingListsAnswer) => {
    setIsUnsure(false);
    dispatch(updateLastAdded(answer));
    dispatch(updateAllowRefreshList(true));
    changeHeld((held) => ({ ...held, products: productsOf(answer) }));
  };

  const readQuietly = async () => {
    if (id === null) return;
    const read = () => getListAPI(id, { timeout: TICK_TIMEOUT_MS }); // a tick may wait for it
    await inTurnOfList(id, async () => takeOver(await read())).catch((failure) =>
      isAnswerLost(failure) ? setIsUnsure(true) : checkAuthError(failure),
    );
  };
  useQuietTries(isUnsure, readQuietly);
  // Somebody else may be shopping by the same list.
  useOnReturn(() => {
    if (status === 'loaded') void readQuietly();
  });

  const changeInTurn = (listId: RecordId, send: () => Promise<void>, isTick = false) =>
    inTurnOfList(listId, send).catch((failure) => {
      if (isAnswerLost(failure)) {
        dispatch(updateAllowRefreshList(true)); // the summary may be outdated too
        if (!isTick) setIsUnsure(true);
      }
      throw failure;
    });

  const change = async (
    request: (listId: RecordId) => Promise<ShoppingListsAnswer>,
    isMade: (products: readonly ShoppingProduct[]) => boolean,
  ) => {
    if (id === null) return;
    await changeInTurn(id, async () => {
      const find = async () => {
        const now = await getListAPI(id);
        takeOver(now); // a refused product may be gone
        return isMade(productsOf(now)) ? now : undefined;
      };
      takeOver(await sendChange({ send: () => request(id), find }));
    });
  };

  /** To its first product, in the order of the screen. */
  const scrollToIngredient = (products: readonly ShoppingProduct[], ingredientId: RecordId) => {
    const product = prepareListProducts(products)
      .flatMap((section) => section.data)
      .find(({ ingredient_id }) => String(ingredient_id) === String(ingredientId));
    if (product) scroll.scrollToRow(product.id);
  };

  return {
    scroll,
    data,
    status: isReplacing && status === 'loaded' ? 'reloading' : status,
    failure,
    reload,

    /** A new product stands among the user's own. */
    addProduct: async (fields: ShoppingProductChange) => {
      if (id === null) return;
      await changeInTurn(id, async () => {
        const answer = await sendOnce(`${fields.title} on shopping list ${id}`, {
          repeats: true,
          send: () => updateProductAPI(id, fields),
          held: () => (data?.products ?? []).map((product) => product.id),
          change: 'the key names its values',
          find: async (isNew) => {
            const now = await getListAPI(id);
            const isMade = productsOf(now).some(
              (product) => isNew(product) && isSameText(product.title, fields.title),
            );
            return isMade ? now : undefined;
          },
        });
        takeOver(answer);
      });
      scroll.scrollToSection(OWN_PRODUCTS);
    },

    /**
     * A tick that got no answer can simply be pressed again, so nothing looks for it and the list waits
     * for it only shortly. One that was refused is for a product that is gone.
     */
    tickProduct: async (productId: RecordId, checked: boolean) => {
      if (id === null) return;
      const send = () =>
        updateProductAPI(id, { id: productId, checked }, { timeout: TICK_TIMEOUT_MS });
      await changeInTurn(id, async () => takeOver(await send()), true).catch(async (failure) => {
        if (!isAnswerLost(failure)) await readQuietly();
        throw failure;
      });
    },

    updateProduct: (fields: ShoppingProductChange) =>
      change(
        (listId) => updateProductAPI(listId, fields),
        (products) => hasChange(products, fields),
      ),

    removeProduct: (productId: RecordId) =>
      change(
        (listId) => removeProductAPI(listId, productId),
        (products) => !findById(products, productId),
      ),

    /** An ingredient was swapped, in the plan too. */
    refreshAfterReplace: async (answer: ShoppingListsAnswer, ingredientId: RecordId) => {
      takeOver(answer);
      setIsReplacing(true);
      await dispatch(getDietPlan(true)).catch(() => undefined);
      setIsReplacing(false);
      scrollToIngredient(productsOf(answer), ingredientId);
    },

    scrollListToIngredient: (ingredientId: RecordId) =>
      scrollToIngredient(data?.products ?? [], ingredientId),
  };
}

export type ListData = NonNullable<ReturnType<typeof useListData>['data']>;
