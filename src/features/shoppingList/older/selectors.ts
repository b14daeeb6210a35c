import { createSelector } from 'reselect';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';

export const getLists = ({ shoppingList }: RootState) => shoppingList.items;

const getListByID = (state: RootState, id: RecordId) =>
  getLists(state).find((list) => String(list.id) === String(id));

const byText = (one: string, other: string) => (one < other ? -1 : Number(one > other));

/** A list with its products by category; the same record until the list changes. */
export const getList = createSelector([getListByID], (list) =>
  list
    ? {
        ...list,
        products: [...list.products].sort((one, other) => byText(one.category, other.category)),
      }
    : undefined,
);
