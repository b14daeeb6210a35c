/*
 * Plays the order form through to its payment, with the answers of the service set beforehand and
 * the requests counted. `open` fills the account, registers the routes and goes to the form;
 * `press` and acceptTerms act on it, and currentRoute tells where the app has ended up. Most of
 * the tests guard one rule, that a purchase sends a single creating request, even after going
 * back, a lost answer, corrected values or leaving midway. The last one checks the age limit and
 * the required birthday.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { subYears } from 'date-fns/subYears';
import { DateWheel } from '@/components/dateWheel/DateWheel';
import { addDays, toDay } from '@/core/dates/day';
import { goBack, navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { showAlert } from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { getPromoData, savePromoData } from '../promoData';
import { marketingLabel } from './gifts';
import { OrderFormScreen } from './OrderFormScreen';

jest.mock('@/platform/showAlert');

const CREATE = 'plan/order/create';
const LIST = 'plan/orders/list/1';
const BUY = 'Kupuję i płacę';

const offer = {
  title: 'Dieta',
  package: 'diet',
  com_tn: 'diet_3',
  duration: 3,
  extraDays: 21,
  currentPrice: '99.5',
};

/**
 * The blank after the name and those in the phone number are there to be removed: the first test
 * expects 'Julia' and '+48601234567' in the request. `person` overrides single details.
 */
const open = async (person: object = {}) => {
  store.dispatch(
    setAuthState({
      ...authDefaults,
      token: 'abc',
      userName: 'Julia ',
      userSurname: 'Nowak',
      userPhone: '+48 601 234 567',
      userBirthday: '1990-05-01',
      userGoal: 'lose_weight',
      ...person,
    }),
  );
  const params = { offer, partner: 'ania', promo: { key: 'wiosna', name: 'Wiosna' } };
  // The neighbouring screens have no component here, since the tests look only at the name and
  // parameters of their routes.
  openScreens({ LandingPlan: null, OrderForm: OrderFormScreen, OrderStatus: null });
  act(() => navigate('OrderForm', params));
  await settle(600);
};
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle(20);
};
const acceptTerms = () => fireEvent.press(screen.getByRole('checkbox', { name: /regulaminu/ }));
/**
 * The order's id is undefined on a route without one, such as LandingPlan.
 */
const currentRoute = () => {
  const { name, params } = navigationRef.getCurrentRoute()!;
  return [name, (params as { orderId?: number } | undefined)?.orderId];
};

test('one form makes one order, also after the way back from its payment', async () => {
  await savePromoData('ania');
  await open();
  // The offer holds '99.5'; the form shows it with two decimals.
  expect(screen.getByText('99.50 zł')).toBeTruthy();
  // The terms aren't accepted yet, so this press may only bring up the error and send nothing.
  await press(BUY);
  expect(screen.getByText('Proszę zaakceptować regulamin serwisu.')).toBeTruthy();
  expect(requestsTo(CREATE)).toHaveLength(0);

  acceptTerms();
  fireEvent.press(screen.getByRole('radio', { name: 'Wyrzeźbić mięśnie' }));
  fireEvent.press(screen.getByRole('checkbox', { name: marketingLabel }));
  // Months count from 0, so 11 is December and the request must carry 1991-12-31, with no shift of
  // the day.
  act(() => void screen.UNSAFE_getByType(DateWheel).props.onChange(new Date(1991, 11, 31)));
  answer(CREATE, { Order: { id: 7 } });
  await settle(20);
  await press(BUY);
  expect(currentRoute()).toEqual(['OrderStatus', 7]);
  expect(requestsTo(CREATE).map(({ data }) => data)).toEqual([
    {
      plan_type: 'build_muscle',
      name: 'Julia',
      surname: 'Nowak',
      phone: '+48601234567',
      partner: 'ania',
      promo: 'wiosna',
      birthday: '1991-12-31',
      marketing: true,
      com_tn: 'diet_3',
      attachment: '',
    },
  ]);

  // Placing the order has used up the partner saved at the start.
  expect(await getPromoData()).toMatchObject({ nick: null });

  await savePromoData('marek'); // meant for the next order
  act(() => goBack());
  await settle(600);
  // The same form again: it must lead to order 7 without a second request, and leave the newly
  // saved partner alone.
  await press(BUY);
  expect(currentRoute()).toEqual(['OrderStatus', 7]);
  expect(requestsTo(CREATE)).toHaveLength(1);
  expect(await getPromoData()).toMatchObject({ nick: 'marek' });
});

test('an order whose answer got lost is found before another one is made', async () => {
  await open();
  acceptTerms();
  // With the list lost too, the first press can't find out whether the order was made, so the form
  // stays open and one alert appears.
  loseConnection(CREATE);
  loseConnection(LIST);
  await press(BUY);
  expect(currentRoute()[0]).toBe('OrderForm');
  expect(showAlert).toHaveBeenCalledTimes(1);
  // Order 9 must be recognised though its status comes as a string and its price with a comma and
  // a currency.
  answer(LIST, {
    orders: [
      { id: 8, status: 7, price: '99.50' }, // paid long ago
      { id: 9, status: '201', price: '99,50 zł' },
    ],
  });
  await press(BUY);
  expect(currentRoute()).toEqual(['OrderStatus', 9]);
  expect(requestsTo(CREATE)).toHaveLength(1);
});

test('values corrected after a lost answer neither pay for the old order nor make a second one', async () => {
  await open();
  acceptTerms();
  loseConnection(CREATE);
  loseConnection(LIST);
  await press(BUY);
  answer(LIST, { orders: [{ id: 9, status: 201 }] });
  // The new goal makes this a different order from the one whose answer got lost, so order 9
  // mustn't be opened for payment as if it were this one.
  fireEvent.press(screen.getByRole('radio', { name: 'Zwiększyć siłę' }));
  await press(BUY);
  expect(currentRoute()[0]).toBe('LandingPlan'); // shows what waits for its payment
  expect(requestsTo(CREATE)).toHaveLength(1);
  // The one alert is from the first press: finding another order that waits closes the form
  // without a message.
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test.each([
  ['the same package pays for it', offer, ['OrderStatus', 7]],
  [
    'another one leads back to what is there',
    { ...offer, com_tn: 'all_3' },
    ['LandingPlan', undefined],
  ],
])('left while it is sent, the form opened for %s', async (_, chosen, expected) => {
  await open();
  acceptTerms();
  answer(CREATE, { Order: { id: 7 } });
  // Keeps the first request unanswered while its form is left and a second one is opened and
  // pressed.
  const release = holdAnswers(CREATE);
  await press(BUY);
  act(() => goBack());
  await settle(600);
  act(() => navigate('OrderForm', { offer: chosen, partner: null, promo: null }));
  await settle(600);
  await press(BUY);
  release();
  await settle(20);
  // Order 7 was made for 'diet_3': a form for that package goes on to its payment, one for 'all_3'
  // closes.
  expect(currentRoute()).toEqual(expected);
  expect(requestsTo(CREATE)).toHaveLength(1);
});

/**
 * Positive `days` make the person younger: yearsAgo(18, 1) turns 18 tomorrow.
 */
const yearsAgo = (years: number, days = 0) => addDays(toDay(subYears(new Date(), years)), days);

test('whoever is under age needs the consent of the parents, and everybody a birthday', async () => {
  const CONSENT = 'Proszę dołączyć zgodę rodzicielską.';
  for (const [userBirthday, isAsked] of [
    [yearsAgo(18), false],
    [yearsAgo(18, 1), true],
  ] as const) {
    await open({ userBirthday });
    // The birthday stands on both sides only so that a failure shows which case it was.
    expect([userBirthday, screen.queryByText(CONSENT) !== null]).toEqual([userBirthday, isAsked]);
    screen.unmount();
  }
  // The wheel shows some day even now, but as nobody has picked it, the field is still empty and
  // the order is refused.
  await open({ userBirthday: '' });
  acceptTerms();
  await press(BUY);
  expect(screen.getByText('To pole jest wymagane.')).toBeTruthy();
  expect(requestsTo(CREATE)).toHaveLength(0);
});
