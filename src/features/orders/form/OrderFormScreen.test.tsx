import { act, fireEvent, screen } from '@testing-library/react-native';
import { goBack } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { keyValueStore } from '@/platform/keyValueStore';
import { showAlert } from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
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

const open = async (person: object = {}) => {
  store.dispatch(
    setAuthState({
      ...authDefaults,
      userName: 'Julia ',
      userSurname: 'Nowak',
      userPhone: '+48 601 234 567',
      userBirthday: '1990-05-01',
      userGoal: 'lose_weight',
      ...person,
    }),
  );
  const params = { offer, partner: 'ania', promo: { key: '', name: 'Wiosna' } };
  openScreens({ OrderForm: OrderFormScreen, OrderStatus: null }, params);
  await settle(20);
};
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle(20);
};
const acceptTerms = () => fireEvent.press(screen.getByRole('checkbox', { name: /regulaminu/ }));
const currentRoute = () => {
  const { name, params } = navigationRef.getCurrentRoute()!;
  return [name, (params as { orderId?: number }).orderId];
};

test('one form makes one order, also after the way back from its payment', async () => {
  jest.spyOn(keyValueStore, 'remove').mockRejectedValueOnce(new Error('full'));
  await open();
  expect(screen.getByText('99.50 zł')).toBeTruthy();
  await press(BUY);
  expect(screen.getByText('Proszę zaakceptować regulamin serwisu.')).toBeTruthy();
  expect(requestsTo(CREATE)).toHaveLength(0);

  acceptTerms();
  answer(CREATE, { Order: { id: 7 } });
  await settle(20);
  await press(BUY);
  expect(currentRoute()).toEqual(['OrderStatus', 7]);
  expect(requestsTo(CREATE).map(({ data }) => data)).toEqual([
    {
      plan_type: 'lose_weight',
      name: 'Julia',
      surname: 'Nowak',
      phone: '+48601234567',
      partner: 'ania',
      promo: null,
      birthday: '1990-05-01',
      marketing: false,
      com_tn: 'diet_3',
      attachment: '',
    },
  ]);

  act(() => goBack());
  await settle(600);
  await press(BUY);
  expect(currentRoute()).toEqual(['OrderStatus', 7]);
  expect(requestsTo(CREATE)).toHaveLength(1);
});

test('an order whose answer got lost is found before another one is made', async () => {
  await open();
  acceptTerms();
  loseConnection(CREATE);
  loseConnection(LIST);
  await press(BUY);
  expect(showAlert).toHaveBeenCalledTimes(1);
  answer(LIST, {
    orders: [
      { id: 9, status: '201' },
      { id: 8, status: 7 },
    ],
  });
  await press(BUY);
  expect(currentRoute()).toEqual(['OrderStatus', 9]);
  expect(requestsTo(CREATE)).toHaveLength(1);
});

const yearsAgo = (years: number, days = 0) => {
  const now = new Date();
  const date = new Date(now.getFullYear() - years, now.getMonth(), now.getDate() + days, 12);
  return date.toISOString().slice(0, 10);
};

test('whoever is under age needs the consent of the parents, and everybody a birthday', async () => {
  const CONSENT = 'Proszę dołączyć zgodę rodzicielską.';
  for (const [userBirthday, isAsked] of [
    [yearsAgo(18), false],
    [yearsAgo(18, 1), true],
  ] as const) {
    await open({ userBirthday });
    expect([userBirthday, screen.queryByText(CONSENT) !== null]).toEqual([userBirthday, isAsked]);
    screen.unmount();
  }
  await open({ userBirthday: '' });
  acceptTerms();
  await press(BUY);
  expect(screen.getByText('To pole jest wymagane.')).toBeTruthy();
  expect(requestsTo(CREATE)).toHaveLength(0);
});
