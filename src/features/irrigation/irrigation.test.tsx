import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { getAll, updateDay } from './actions';
import { amountToGlasses, getAmountTips, percentageFromAmount } from './amounts';
import { getAmountByDate } from './selectors';
import { IrrigationWidget } from './widget/IrrigationWidget';

const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
const DAY = '2026-06-05';
const drunk = (value: number) => answer('/irrigation', { items: [{ date: DAY, value }] });
const changes = () =>
  requestsTo('/irrigation')
    .filter(({ method }) => method === 'PUT')
    .map(({ data }) => (data as { value: number }).value);

beforeEach(() => {
  showAlert.mockClear();
  store.dispatch(signedOut());
});

describe('a change', () => {
  test('is reckoned from the total that stands when its turn comes', async () => {
    drunk(250);
    const first = store.dispatch(updateDay(DAY, (total) => total + 250));
    const second = store.dispatch(updateDay(DAY, () => 1000));
    await first;
    await second;
    expect(changes()).toEqual([250, 750]); // the service of this test always says 250
  });

  test('whose answer got lost is not made again when the service has made it', async () => {
    drunk(250);
    await store.dispatch(getAll());
    loseConnection('/irrigation');
    await expect(store.dispatch(updateDay(DAY, () => 500))).rejects.toBeTruthy();
    drunk(500);
    await store.dispatch(updateDay(DAY, () => 500));
    expect(changes()).toEqual([250]);
    expect(getAmountByDate(store.getState(), DAY)).toBe(500);
  });
});

test.each([
  ['its list', {}],
  ['a list', { items: null }],
])('a change answered without %s is read anew, not made again', async (_, body) => {
  answer('/irrigation', { items: [null, { value: 5 }, { date: DAY, value: '250' }] });
  await store.dispatch(getAll());
  answer('/irrigation', body);
  const release = holdAnswers('/irrigation');
  const change = store.dispatch(updateDay(DAY, () => 500));
  await settle();
  drunk(500); // for the reading that follows
  release();
  await change;
  await store.dispatch(updateDay(DAY, () => 500));
  expect(changes()).toEqual([250]);
});

test.each([
  ['300', 300],
  ['0', 250],
  ['', 250],
  ['a glass', 250],
])('a glass stored as "%s" holds %i ml', async (stored, capacity) => {
  await keyValueStore.setText('@irrigationCapacity', stored);
  drunk(0);
  await store.dispatch(getAll());
  expect(store.getState().irrigation.capacity).toBe(capacity);
});

describe('the tile', () => {
  const open = async () => {
    openScreens({ Dashboard: () => <IrrigationWidget date={DAY} /> });
    await settle(50);
  };

  test('offers another try after a failed load, and never says that nothing was drunk', async () => {
    loseConnection('/irrigation');
    await open();
    expect(screen.queryByText('0 L')).toBeNull();
    drunk(1250);
    fireEvent.press(screen.getByRole('button', { name: /Spróbuj ponownie/ }));
    await settle(50);
    expect(screen.getByText('1.25 L')).toBeOnTheScreen();
    expect(screen.getByText('62.5%')).toBeOnTheScreen();
  });

  test('a tapped glass shows at once, the others rest until the service has answered', async () => {
    await keyValueStore.setText('@irrigationCapacity', '250');
    drunk(750);
    await open();
    const release = holdAnswers('/irrigation'); // the card has the total read anew
    fireEvent.press(screen.getByRole('button', { name: /Nawodnienie/ }));
    await settle(400);
    const glass = (name: string) => screen.getByRole('checkbox', { name });
    act(() => void fireEvent.press(glass('5 szklanek')));
    await settle(20);
    expect(screen.getAllByText('1.25 L')).not.toHaveLength(0);
    expect(glass('6 szklanek')).toBeDisabled();
    drunk(1250);
    release();
    await settle(50);
    expect(glass('6 szklanek')).toBeEnabled();
    expect(changes()).toEqual([500]);
  });

  test('another glass is kept on the device, and counts at once', async () => {
    await keyValueStore.setText('@irrigationCapacity', '250');
    drunk(1500);
    await open();
    fireEvent.press(screen.getByRole('button', { name: /Nawodnienie/ }));
    await settle(400);
    fireEvent.press(screen.getByRole('button', { name: 'Pojemność szklanki, 250 ml' }));
    await settle(50);
    fireEvent.press(screen.getByRole('menuitem', { name: '500 ml' }));
    await settle(400);
    expect(await keyValueStore.getText('@irrigationCapacity')).toBe('500');
    const drunkGlasses = screen.getAllByRole('checkbox', { checked: true });
    expect(drunkGlasses).toHaveLength(3);
  });

  test('its card changes the day it was opened for, also after midnight', async () => {
    let setDate: (day: string) => void = () => undefined;
    const Dashboard = () => {
      const [date, set] = useState(DAY);
      setDate = set;
      return <IrrigationWidget date={date} />;
    };
    drunk(0);
    openScreens({ Dashboard });
    await settle(50);
    fireEvent.press(screen.getByRole('button', { name: /Nawodnienie/ }));
    await settle(400);
    await act(async () => setDate('2026-06-06'));
    fireEvent.press(screen.getByRole('checkbox', { name: '1 szklanka' }));
    await settle(50);
    expect(requestsTo('/irrigation').at(-1)!.data).toMatchObject({ date: DAY });
  });

  test('its card is closed by the next morning, so no glass counts for yesterday', async () => {
    stayOn(DAY);
    drunk(1500);
    openScreens({ Dashboard: () => <IrrigationWidget date={DAY} /> });
    await settle(50);
    fireEvent.press(screen.getByRole('button', { name: /Nawodnienie/ }));
    await settle(400);
    await lookAgainOn(DAY);
    expect(screen.getAllByRole('checkbox')).toHaveLength(12);
    await lookAgainOn('2026-06-06');
    await settle(400);
    expect(screen.queryAllByRole('checkbox')).toEqual([]);
  });
});

test.each([
  [0, 250, 12, { 0: 'add', 7: 'emptyTarget' }],
  [3000, 250, 13, { 7: 'goal', 12: 'add' }],
  [500, 300, 12, { 1: 'full', 2: 'add', 6: 'emptyTarget' }],
  [0, 50, 12, { 0: 'add', 11: 'empty' }],
])('%i ml in glasses of %i ml', (amount, capacity, count, types) => {
  const glasses = amountToGlasses(amount, 2000, capacity);
  expect(glasses).toHaveLength(count);
  for (const [place, type] of Object.entries(types)) {
    expect(glasses[Number(place)]!.type).toBe(type);
  }
});

test('a tap on the last drunk glass takes it away, on any other it is the last one', () => {
  expect(
    amountToGlasses(750)
      .map(({ value }) => value)
      .slice(0, 4),
  ).toEqual([250, 500, 500, 1000]);
});

test('figures and tips change at their limits', () => {
  expect([1999, 2000, 5000].map((amount) => percentageFromAmount(amount))).toEqual([
    99.95, 100, 100,
  ]);
  expect(
    new Set([0, 249, 250, 999, 1000, 1999, 2000].map((amount) => getAmountTips(amount))).size,
  ).toBe(4);
});
