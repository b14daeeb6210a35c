import { CONNECTION_MESSAGE } from '@/core/api/client';
import { sendOnce } from '@/core/api/sendOnce';
import type { RecordId } from '@/core/RecordId';
import { profileChanges } from '@/features/account/profileChanges';
import { orderNews, seenUnpaid } from '../orderNews';
import { isOtherPrice } from '../prices';
import {
  orderStatus,
  statusOf,
  type Offer,
  type Order,
  type OrderCreateRequest,
  type Price,
} from '../records';
import { createOrderAPI, getOrdersAPI } from '../requests';

/** The failure of an order that was made already, with other values than the form holds now. */
export const OTHER_ORDER_WAITS = 'Na Twoim koncie znajduje się nieopłacone zamówienie.';

type IsNew = (order: { id: RecordId }) => boolean;

/**
 * Finds the order just made. One can only order while no other waits for its payment, so a new unpaid one is
 * ours, unless its price differs: then it was made on the web site or another phone.
 */
async function findOrder(isNew: IsNew, price?: Price): Promise<Order | undefined> {
  const { orders } = await getOrdersAPI(1);
  return orders.find(
    (order) =>
      statusOf(order) === orderStatus.unpaid && isNew(order) && !isOtherPrice(order.price, price),
  );
}

/** One key makes one order, whatever becomes of the answers and however often it is sent. */
export async function placeOrder(
  key: string,
  { currentPrice }: Offer,
  request: OrderCreateRequest,
): Promise<Order> {
  try {
    return await sendOnce(key, {
      send: async () => {
        const made = (await createOrderAPI(request))?.Order;
        if (!made?.id) throw CONNECTION_MESSAGE; // no better than a lost answer
        return made;
      },
      find: (isNew) => findOrder(isNew, currentPrice),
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
    profileChanges.noteUnseen(); // an order changes name, birthday and consent there
    orderNews.tell();
  }
}
