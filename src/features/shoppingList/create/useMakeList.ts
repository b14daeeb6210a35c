import { useSendOnce } from '@/core/loading/useSendOnce';
import type { RecordId } from '@/core/navigation/RouteParams';
import { store } from '@/core/store/store';
import type { ShoppingListSummary } from '../records';
import { getAllAPI } from '../requests';
import { updateAllowRefreshList } from '../store';

type NewList = { id: RecordId } | null;

/** Makes a list. One whose answer got lost is found among the lists by `isWanted`, not made twice. */
export function useMakeList() {
  const sendOnce = useSendOnce();

  return (make: () => Promise<NewList>, isWanted: (list: ShoppingListSummary) => boolean) =>
    sendOnce(make, async () => {
      store.dispatch(updateAllowRefreshList(true));
      const before = store.getState().shoppingList.shownIds.map(String);
      const { items } = await getAllAPI();
      return items?.find((list) => !before.includes(String(list.id)) && isWanted(list));
    });
}
