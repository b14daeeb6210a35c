import { useEffect, useEffectEvent, useState } from 'react';
import { signInNumber } from '@/core/api/signInNumber';
import { attempt } from '@/core/attempt';
import { redirectToOrders } from '@/core/navigation/redirects';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getProfile } from '@/features/account/actions/getProfile';
import { showAlert } from '@/platform/showAlert';
import { orderNews } from '../orderNews';
import { orderStatus, statusOf, type Order } from '../records';
import { getOrderStatusAPI } from '../requests';

const BETWEEN_CHECKS_MS = 5000;
const CHECKS = 61;

/** Any other status may still change into one of these. */
const paid = new Set<number>([orderStatus.questionnaire, orderStatus.extension]);

export const isPaid = (order?: Order): boolean => paid.has(statusOf(order));

/** The profile tells what comes next. */
export const takePaid = (): AppThunk<Promise<void>> => (dispatch) =>
  attempt(() => dispatch(getProfile(true)));

/**
 * Asks again and again whether an order was paid, since the payment is made outside the app. After about
 * five minutes the user says whether to go on. Whoever leaves meanwhile isn't asked, but their profile
 * still learns of the payment: nobody is to be sold the same plan again.
 */
export function usePaymentCheck(orderId: RecordId, onPaid: (order: Order) => void) {
  const dispatch = useAppDispatch();
  const [isChecking, setIsChecking] = useState(false);

  const finish = useEffectEvent((order: Order) => {
    onPaid(order);
    setIsChecking(false);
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
    const signIn = signInNumber.current();
    let isLeft = false;
    let isOver = false;
    let checks = 0;
    const end = () => {
      isOver = true;
      clearInterval(timer);
    };
    const check = async () => {
      // A check that fails says nothing; the next one comes soon.
      const answer = await getOrderStatusAPI(orderId).catch(() => null);
      const order = answer?.Order;
      if (isOver || !order || !isPaid(order)) return;
      end();
      if (isLeft) void dispatch(takePaid());
      else finish(order);
      orderNews.tell();
    };
    const timer = setInterval(() => {
      checks += 1;
      if (signIn !== signInNumber.current()) return end();
      if (checks <= CHECKS) return void check();
      end();
      if (!isLeft) askToGoOn();
    }, BETWEEN_CHECKS_MS);
    return () => {
      isLeft = true;
    };
  }, [isChecking, orderId, dispatch]);

  return { isChecking, setIsChecking };
}
