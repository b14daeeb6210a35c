import { useEffect, useEffectEvent, useState } from 'react';
import { attempt } from '@/core/attempt';
import type { RecordId } from '@/core/navigation/RouteParams';
import { redirectToOrders } from '@/core/navigation/redirects';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getProfile } from '@/features/account/actions/getProfile';
import { showAlert } from '@/platform/showAlert';
import { orderStatus, statusOf } from '../records';
import { getOrderStatusAPI } from '../requests';

const BETWEEN_CHECKS_MS = 5000;
const CHECKS = 61;

/**
 * Asks again and again whether an order was paid, since the payment is made outside the app. After about
 * five minutes the user says whether to go on.
 */
export function usePaymentCheck(orderId: RecordId, onPaid: (status: number) => void) {
  const dispatch = useAppDispatch();
  const [isChecking, setIsChecking] = useState(false);

  const finish = useEffectEvent((status: number) => {
    onPaid(status);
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
      const status = statusOf(answer?.Order);
      if (isOver || (status !== orderStatus.questionnaire && status !== orderStatus.extension)) {
        return;
      }
      isOver = true;
      finish(status);
    };
    const timer = setInterval(() => {
      checks += 1;
      if (checks > CHECKS) askToGoOn();
      else void check();
    }, BETWEEN_CHECKS_MS);
    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, [isChecking, orderId]);

  return { isChecking, setIsChecking };
}
