import { inTurn } from '@/core/api/inTurn';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { dayOf } from '@/core/dates/day';
import { findById } from '@/core/lists/findById';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { ShoppingDietDay, ShoppingListsAnswer, ShoppingListSummary } from './records';
import { createExtendedDietListAPI, createListAPI, getAllAPI, removeListAPI } from './requests';
import { setState } from './store';

/** Changes of one list go out one after another, as each answer holds the whole list. */
export const inTurnOfList = <Result>(id: RecordId, work: () => Promise<Result>) =>
  inTurn(`shopping list ${id}`, work);

/** Resolves with what the service says of the lists. */
export const removeList =
  (id: RecordId): AppThunk<Promise<ShoppingListsAnswer>> =>
  () =>
    inTurnOfList(id, () =>
      sendChange({
        send: () => removeListAPI(id),
        find: async () => {
          const { items, ...sync } = await getAllAPI();
          return findById(items, id) ? undefined : sync;
        },
      }),
    );

type NewList = Pick<ShoppingListSummary, 'id'>;

/** Resolves with the new list, if the service says which it is. */
const makeList =
  (
    key: string,
    values: unknown,
    send: () => Promise<ShoppingListsAnswer>,
    isWanted: (list: ShoppingListSummary) => boolean,
  ): AppThunk<Promise<NewList | undefined>> =>
  async (dispatch, getState) => {
    const readLists = async () => (await getAllAPI()).items;
    try {
      const lists = await sendOnce<readonly NewList[]>(key, {
        // The service changes neither title nor meals of a list.
        change: {
          values,
          takeBack: ([list]) => (list ? dispatch(removeList(list.id)) : Promise.resolve()),
        },
        isShown: (isNew) => getState().shoppingList.shownIds?.some((id) => isNew({ id })) ?? false,
        send: async () => (await send()).items ?? [], // the new one comes first
        held: async () =>
          getState().shoppingList.shownIds ?? (await readLists()).map(({ id }) => id),
        find: async (isNew) => {
          const made = (await readLists()).find((list) => isNew(list) && isWanted(list));
          return made && [made];
        },
      });
      return lists[0];
    } finally {
      // It may be there although nobody knows: who looks at the lists or makes another one sees how they stand.
      dispatch(setState({ refreshList: true, shownIds: undefined, loaded: false, pending: false }));
    }
  };

/** Makes an empty list, by the key of its form; see `sendOnce`. */
export const createList = (key: string, values: { title: string; color: string }) =>
  makeList(
    key,
    values,
    () => createListAPI(values),
    ({ from_date, total }) => !from_date && total === 0,
  );

/** Makes a list from days of the diet plan. */
export const createListFromDiet = (
  key: string,
  days: readonly ShoppingDietDay[],
  exchangers: boolean,
) =>
  makeList(
    key,
    { days, exchangers },
    () => createExtendedDietListAPI(days, exchangers),
    ({ from_date, to_date }) =>
      dayOf(from_date) === days[0]?.date && dayOf(to_date) === days.at(-1)?.date,
  );
