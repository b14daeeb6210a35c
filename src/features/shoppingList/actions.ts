import { CONNECTION_MESSAGE } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import { loadPart } from '@/core/loading/loadPart';
import type { RecordId } from '@/core/navigation/RouteParams';
import type { AppThunk } from '@/core/store/AppThunk';
import type { ShoppingListsAnswer, ShoppingProductChange } from './records';
import {
  createDietListAPI,
  createListAPI,
  getAllWithProductsAPI,
  removeListAPI,
  removeProductAPI,
  updateProductAPI,
} from './requests';
import { loadData, removeListById, setState, updateAllowRefreshList, updateLists } from './store';

/** Most serve the older screens, which keep the lists in the store. */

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

/** Resolves with the new list, or null when the service answers with none. */
export const createList =
  (values: {
    title: string;
    color: string;
  }): AppThunk<Promise<{ id: RecordId; title: string } | null>> =>
  async (dispatch) => {
    const answer = await createListAPI(values);
    dispatch(updateLists(answer));
    dispatch(updateAllowRefreshList(true));
    const [created, ...others] = answer.items ?? [];
    return created && others.length === 0 ? { id: created.id, title: created.title } : null;
  };

/** Changes of one list go out one after another, as each answer holds the whole list. */
export const inTurnOfList = <Result>(id: RecordId, work: () => Promise<Result>) =>
  inTurn(`shopping list ${id}`, work);

/** Without an answer the change may have been made or not: the lists are then read anew. */
const change =
  (
    id: RecordId,
    request: () => Promise<ShoppingListsAnswer>,
  ): AppThunk<Promise<ShoppingListsAnswer>> =>
  async (dispatch) => {
    try {
      return await inTurnOfList(id, request);
    } catch (failure) {
      if (failure === CONNECTION_MESSAGE) dispatch(setState({ loaded: false }));
      throw failure;
    }
  };

export const removeList =
  (id: RecordId): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(change(id, () => removeListAPI(id)));
    dispatch(removeListById({ ...answer, id }));
  };

export const updateProduct =
  ({ listId, ...fields }: ShoppingProductChange & { listId: RecordId }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(change(listId, () => updateProductAPI(listId, fields)));
    dispatch(updateLists(answer));
  };

export const removeProduct =
  ({ listId, id }: { listId: RecordId; id: RecordId }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(change(listId, () => removeProductAPI(listId, id)));
    dispatch(updateLists(answer));
  };

export const createDietList =
  (
    range: { from: string; to: string },
    exchangers = true,
    partnership = false,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(updateLists(await createDietListAPI(range, exchangers, partnership)));
  };
