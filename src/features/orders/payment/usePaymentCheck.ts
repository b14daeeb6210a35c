import { useEffect, useEffectEvent, useState } from 'react';
import { attempt } from '@/core/attempt';
import type { RecordId } from '@/core/navigation/RouteParams';
import { redirectToOrders } from '@/core/navigation/redirects';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getProfile } from '@/features/account/actions/getProfile';
import { profileChanges } from '@/features/account/profileChanges';
import { showAlert } from '@/platform/showAlert';
import { orderStatus, statusOf, type Order } from '../records';
import { getOrderStatusAPI } from '../requests';

const BETWEEN_CHECKS_MS = 5000;
const CHECKS = 61;

/** Paid, or cancelled elsewhere meanwhile: there is nothing left to wait for. */
const settled = new Set<number>(
  Object.values(orderStatus).filter((status) => status !== orderStatus.unpaid),
);

/**
 * Asks again and again whether an order was paid, since the payment is made outside the app. After about
 * five minutes the user says whether to go on.
 */
export function usePaymentCheck(orderId: RecordId, onSettled: (order: Order) => void) {
  const dispatch = useAppDispatch();
  const [isChecking, setIsChecking] = useState(false);

  const finish = useEffectEvent((order: Order) => {
    onSettled(order);
    setIsChecking(false);
    void attempt(() => dispatch(getProfile()));
  });
  const askToGoOn = useEffectEvent(() => {
    setIsChecking(false);
    showAlert('', 'Sprawdź ponownie status Zamówienia', [
      { text: 'Sprawdź status', style: 'cancel', onPress: () => setIsChecking(true) },
      { text: 'Anuluj', style: 'destructive', onPress: redirectToOrders },
    ]);
  });

  useEffect(() => {
    if (!isChecking) return;
    let isOver = false;
    let checks = 0;
    const check = async () => {
      // A check that fails says nothing; the next one comes soon.
      const answer = await getOrderStatusAPI(orderId).catch(() => null);
      const order = answer?.Order;
      if (isOver || !order || !settled.has(statusOf(order))) return;
      isOver = true;
      finish(order);
    };
    const timer = setInterval(() => {
      checks += 1;
      if (checks > CHECKS) askToGoOn();
      else void check();
    }, BETWEEN_CHECKS_MS);
    return () => {
      // It may have been paid since the last check, and nobody is to be sold the same plan again.
      if (!isOver) profileChanges.noteUnseen();
      isOver = true;
      clearInterval(timer);
    };
  }, [isChecking, orderId]);

  return { isChecking, setIsChecking };
}
