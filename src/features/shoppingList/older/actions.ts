/*
 * Thunks that load and change shopping lists on the service and then put its answer into the
 * store. Each change runs inside `change`, which marks the lists as not loaded when an answer is
 * lost. Within it, requests about one list's products go through `inTurnOfList`, and those that
 * need it through `sendOnce` or `sendChange`, whose `find` looks on the service for the result of
 * a request. The store is updated only after an answer, and failures are thrown on, so callers
 * have to catch them.
 */
import { isAnswerLost } from '@/core/api/client';
import { isSameText } from '@/core/api/isKeptAs';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { dayOf } from '@/core/dates/day';
import { findById } from '@/core/lists/findById';
import { loadPart } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { inTurnOfList, removeList as removeListOnService } from '../actions';
import type { ShoppingListsAnswer, ShoppingProduct, ShoppingProductChange } from '../records';
import { getListAPI, removeProductAPI, updateProductAPI } from '../requests';
import { loadData, removeListById, setState, updateLists } from '../store';
import { createDietListAPI, getAllWithProductsAPI } from './requests';

/** These screens keep all lists, with their products, in the store. */
export const getAll = loadPart({
  part: ({ shoppingList: { loaded, pending, failed, items } }) => ({
    loaded,
    pending,
    failed,
    items,
  }),
  mark: setState,
  request: getAllWithProductsAPI,
  store: loadData,
});

/** A change without an answer may have been made or not: the lists are then read anew. */
const change =
  (make: AppThunk<Promise<void>>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      // Awaits the request and the store update together, so a caller that awaits the thunk finds
      // the new state in the store.
      await dispatch(make);
    } catch (failure) {
      if (isAnswerLost(failure)) dispatch(setState({ loaded: false, pending: false }));
      // Thrown on after the marking, because the screens still have to tell the user and skip what
      // follows a success.
      throw failure;
    }
  };

export const removeList = (id: RecordId) =>
  change(async (dispatch) => {
    // The service goes first, and a failure there leaves the list in the store. `id` is spread
    // last, so it wins over an `id` in the answer.
    dispatch(removeListById({ ...(await dispatch(removeListOnService(id))), id }));
  });

/**
 * Reads the products of the first list in an answer; without a list or products it gives an empty
 * array.
 */
const productsOf = ({ items }: ShoppingListsAnswer): ShoppingProduct[] =>
  items?.[0]?.products ?? [];

/** Changes a product of the list; without an id it comes onto the list. */
export const updateProduct = ({
  listId,
  ...fields
}: ShoppingProductChange & { listId: RecordId }) =>
  change(async (dispatch, getState) => {
    const send = () => updateProductAPI(listId, fields);
    // The key joins title and list, such as "Mleko on shopping list 5", so adding the same title
    // to another list is a separate change.
    const addOnce = () =>
      sendOnce(`${fields.title} on shopping list ${listId}`, {
        repeats: true,
        send,
        // Ids of the products that the store has on this list at the time of the call; a list that
        // is not in the store gives none.
        held: () =>
          findById(getState().shoppingList.items, listId)?.products.map(({ id }) => id) ?? [],
        change: 'the key names its values',
        find: async (isNew) => {
          const list = await getListAPI(listId);
          // The title alone would not do: a product of the same title may have been on the list
          // before, so it must be new as well.
          const isMade = productsOf(list).some(
            (product) => isNew(product) && isSameText(product.title, fields.title),
          );
          return isMade ? list : undefined;
        },
      });
    // A missing id selects adding. Both ways resolve to an answer with lists, which `updateLists`
    // takes.
    dispatch(updateLists(await inTurnOfList(listId, fields.id ? send : addOnce)));
  });

export const removeProduct = ({ listId, id }: { listId: RecordId; id: RecordId }) =>
  change(async (dispatch) => {
    const answer = await inTurnOfList(listId, () =>
      sendChange({
        send: () => removeProductAPI(listId, id),
        // The removal has happened if the list, read again, no longer holds the id. That list then
        // serves as the answer; undefined means the product is still there.
        find: async () => {
          const list = await getListAPI(listId);
          return findById(productsOf(list), id) ? undefined : list;
        },
      }),
    );
    dispatch(updateLists(answer));
  });

/** Makes a list from the diet plan, by the key of its form; see `sendOnce`. */
export const createDietList = (
  key: string,
  range: { from: string; to: string },
  exchangers = true,
  partnership = false,
) =>
  change(async (dispatch, getState) => {
    const answer = await sendOnce<ShoppingListsAnswer>(key, {
      change: {
        values: [range, exchangers, partnership],
        takeBack: async ({ items }) => {
          const [made] = items ?? []; // others may follow it
          // Goes through `removeList`, so the earlier list leaves the service and the store alike.
          if (made) await dispatch(removeList(made.id));
        },
      },
      isShown: (isNew) => getState().shoppingList.items.some(isNew),
      send: () => createDietListAPI(range, exchangers, partnership),
      held: () => getState().shoppingList.items.map(({ id }) => id),
      find: async (isNew) => {
        const { items, ...sync } = await getAllWithProductsAPI();
        // A new list is the one asked for only if its first and last day both match the range.
        const made = items?.find(
          (list) =>
            isNew(list) && dayOf(list.from_date) === range.from && dayOf(list.to_date) === range.to,
        );
        // Keeps the other fields of the answer but narrows `items` to the one list, as if the
        // service had just answered the creation.
        return made && { ...sync, items: [made] };
      },
    });
    dispatch(updateLists(answer));
  });
