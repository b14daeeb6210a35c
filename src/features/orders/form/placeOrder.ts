import { CONNECTION_MESSAGE } from '@/core/api/client';
import { sendOnce } from '@/core/api/sendOnce';
import { attempt } from '@/core/attempt';
import type { RecordId } from '@/core/RecordId';
import { store } from '@/core/store/store';
import { profileOutdated } from '@/features/account/store';
import { orderNews, seenUnpaid } from '../orderNews';
import { spendPromoData } from '../promoData';
import { orderStatus, statusOf, type Order, type OrderCreateRequest } from '../records';
import { createOrderAPI, getOrdersAPI } from '../requests';

/** The failure of an order that was made already, with other values than the form holds now. */
export const OTHER_ORDER_WAITS = 'Na Twoim koncie znajduje się nieopłacone zamówienie.';

type IsNew = (order: { id: RecordId }) => boolean;

/** One can only order while no other order waits for its payment, so a new unpaid one is the one just made. */
async function findOrder(isNew: IsNew): Promise<Order | undefined> {
  const { orders } = await getOrdersAPI(1);
  return orders.find((order) => statusOf(order) === orderStatus.unpaid && isNew(order));
}

/** The friend's link or the campaign that led to this order counts for no other. */
async function withPromoSpent(order: Order): Promise<Order> {
  await attempt(() => spendPromoData(order.id));
  return order;
}

/** One key makes one order, whatever becomes of the answers and however often it is sent. */
export async function placeOrder(key: string, request: OrderCreateRequest): Promise<Order> {
  try {
    return await sendOnce(key, {
      send: async () => {
        const order = (await createOrderAPI(request))?.Order;
        if (!order?.id) throw CONNECTION_MESSAGE; // no better than a lost answer
        return withPromoSpent(order);
      },
      find: async (isNew) => {
        const order = await findOrder(isNew);
        return order && withPromoSpent(order);
      },
      held: () => [...seenUnpaid],
      isShown: (isNew) => [...seenUnpaid].some((id) => isNew({ id })),
      change: {
        // Null: the user had agreed before. Once an order with a `true` is made, that is null as well.
        values: { ...request, marketing: request.marketing ?? true },
        // The money may be on its way, so the app gives up no order by itself.
        tell: () => OTHER_ORDER_WAITS,
      },
    });
  } finally {
    store.dispatch(profileOutdated()); // an order changes name, birthday and consent there
    orderNews.tell();
  }
}
