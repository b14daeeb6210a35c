/*
 * Drives the landing screen through real navigation with prepared answers to its requests. The
 * first test follows one user from a failed load to the price list, the form, an unpaid order and
 * its cancellation; the second covers an order reported while the list is open. Answers must be
 * set before the step that triggers the request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { goBack } from '@/core/navigation/navigate';
import { showAlert } from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { orderNews } from '../orderNews';
import { savePromoData } from '../promoData';
import { LandingScreen } from './LandingScreen';

// No alert appears in the tests, so they press its buttons by calling the handlers passed to the
// mock.
jest.mock('@/platform/showAlert');

const PACKAGES = 'plan/order/price/packages';
/**
 * Without the landing pictures, the price list doesn't wait for the first of them to load.
 */
const Renewal = () => <LandingScreen withLanding={false} />;
const open = async () => {
  openScreens({ RenewLandingScreen: Renewal, OrderForm: null });
  await settle(20);
};
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle(20);
};
/**
 * The group lasts 3 months while its "Dieta" package says 1, so the test can tell which duration
 * reaches the form.
 */
const free = {
  status: 'free_to_order',
  partner: 'ania',
  promo: { name: 'Wiosna', discount: 10, expireTimeInSec: 0 },
  items: [
    {
      period: '3 miesiące',
      duration: 3,
      extraDays: 21,
      packages: [
        { title: 'Dieta', com_tn: 'diet_3', currentPrice: '99.5', oldPrice: 0, duration: 1 },
        { title: 'Trening', com_tn: 'training_3', currentPrice: 99, isAsteriskOldPrice: true },
      ],
    },
  ],
};

test('a friend is named to the price list, whose chosen package goes to the form', async () => {
  await savePromoData('ania');
  loseConnection(PACKAGES);
  await open();
  expect(showAlert).toHaveBeenCalledTimes(1);
  answer(PACKAGES, free);
  await press('Spróbuj ponownie');
  expect(requestsTo(PACKAGES).at(-1)!.data).toEqual({ partner: 'ania', promo: null });

  expect(screen.getByText('Wiosna -10%')).toBeTruthy(); // the bar, not the banner: that has run out
  // A price in text, "99.5", gets two decimals, the number 99 gets none, and an old price of 0 is
  // still shown.
  for (const price of ['99.50 zł', '0 zł', '99 zł', '+21 dni Gratis!']) {
    expect(screen.getByText(price)).toBeTruthy();
  }
  // "Trening" has the asterisk flag but no old price, and the asterisk is drawn only beside one.
  expect(screen.queryByText(/\*/)).toBeNull();

  await settle(600);
  await press(/^Dieta/);
  // The group's duration of 3 wins over the package's own 1, and its extraDays travel along.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'OrderForm',
    params: { partner: 'ania', offer: { com_tn: 'diet_3', duration: 3, extraDays: 21 } },
  });
  // Coming back from the form loads the packages again, so the new answer has to be ready before
  // goBack.
  answer(PACKAGES, { status: 'pending_payment', Order: { id: 5, status: 201, desc: 'Plan' } });
  act(() => goBack());
  await settle(50);
  expect(screen.getByText(/^Dokończ płatność/)).toBeTruthy();

  // Given up, though the answer to it got lost.
  loseConnection('plan/order/5');
  answer('plan/order/5/status', { Order: { status: -1 } });
  answer(PACKAGES, { status: 'free_to_order' });
  await settle(600);
  await press('Zrezygnuj');
  // Calls the handler of the second button in the alert's third argument, which confirms the
  // cancellation.
  await act(async () => jest.mocked(showAlert).mock.lastCall![2]![1]!.onPress!());
  await settle(50);
  expect(screen.getByText('Wybierz plan dla siebie')).toBeTruthy();
});

test('an order that is made after its form was left takes the place of the price list', async () => {
  answer(PACKAGES, free);
  await open();
  answer(PACKAGES, { status: 'pending_payment', Order: { id: 5, status: 201, desc: 'Plan' } });
  // Holding the answer keeps the screen between the news and the new data, where the old list must
  // already be gone.
  const release = holdAnswers(PACKAGES);
  act(() => orderNews.tell());
  expect(screen.queryByRole('button', { name: /^Dieta/ })).toBeNull(); // no second order meanwhile
  release();
  await settle(20);
  expect(screen.getByRole('button', { name: 'Opłać zamówienie' })).toBeTruthy();
});
