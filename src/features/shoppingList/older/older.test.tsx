/*
 * Runs the list screens against the real store with faked answers from the service. Most weight
 * lies on requests that fail, overlap or lose their answer: what the user sees then, and how many
 * requests go out. Each case loads the store or scripts the answers first, presses through the
 * screen and then checks the screen, the requests or the store.
 */
import { act, fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { today } from '@/core/dates/day';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { showAlert } from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import { loadData } from '../store';
import BrowseScreen, { getRange } from './BrowseScreen';
import { DietGenerate } from './DietGenerate';
import ListScreen from './ListScreen';
import { shareText } from './shareText';

jest.mock('@/platform/showAlert');

/**
 * The amount is text with two decimals, while the screens show it as 1.5.
 */
const milk = {
  id: 1,
  title: 'Mleko',
  amount: '1.50',
  units: 'l',
  category: 'nabiał',
  checked: false,
};
/**
 * Has no `checked` at all, which the filters treat as still to buy, and a null amount.
 */
const bread = { id: 2, title: 'Chleb', amount: null, units: 'szt.', category: 'pieczywo' };
const list = { id: 5, title: 'Na grilla', type: 'normal', products: [bread, milk] };
/**
 * The records lack some fields of the real type; `as never` gets them past the compiler.
 */
const lists = (...products: object[]) => ({ items: [{ ...list, products }] }) as never;
const MILK = '/shopping/list/5/product/1';

/**
 * Fires the press and then waits inside the helper, so the callers can check the result straight
 * away.
 */
const press = async (name: string, ms = 0) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle(ms);
};

// All tests share one store, so each begins by signing out.
beforeEach(() => act(async () => void store.dispatch(signedOut())));

test('lists that failed to load are asked for again, and then go on from the store', async () => {
  loseConnection('/shopping/lists');
  openScreens({ ShoppingList: BrowseScreen, ShoppingListPreview: ListScreen });
  await settle(20);
  // A failed load must not look like an empty collection of lists.
  expect(screen.queryByText(/Tu pojawią się/)).toBeNull();
  answer('/shopping/lists', { items: [list] });
  await press('Spróbuj ponownie', 20);
  await press('Na grilla, kupione 0 z 2', 20);
  expect(screen.getByText('Do kupienia')).toBeTruthy();
});

test.each([
  ['2024-03-04', '2024-03-10', '04-10 marca 2024'],
  ['2024-03-28', '2024-04-03', '28-03-2024-03-04-2024'],
  ['2024-03-04', '2024-03-04', '04 marca 2024'],
])('the days from %s to %s', (from, to, text) => expect(getRange(from, to)).toBe(text));

test('a tick that fails leaves its product to buy, and a second press waits for the first', async () => {
  store.dispatch(loadData(lists(bread, milk)));
  // The id is text here while the record has the number 5, so this also covers the comparison as
  // strings in `getList`.
  openScreens({ ShoppingListPreview: ListScreen }, { id: '5', title: 'Na grilla' });
  await settle();
  const box = () => screen.getByRole('checkbox', { name: 'Mleko, kupione' });
  loseConnection(MILK);
  fireEvent.press(box());
  // Comes before anything has settled, so it meets the running tick and must be ignored.
  fireEvent.press(box());
  // Long enough for both slides of 50 ms and the failed request between them.
  await settle(200);
  expect(requestsTo(MILK)).toHaveLength(1);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(box()).not.toBeChecked();

  // The third press gets through only if the failed tick has released its lock.
  answer(MILK, lists(bread, { ...milk, checked: true }));
  fireEvent.press(box());
  await settle(200);
  expect(box()).toBeChecked();
});

test('an amount changes in steps and by typing, and only one above zero is saved', async () => {
  store.dispatch(loadData(lists(bread, milk)));
  openScreens({ ShoppingListPreview: ListScreen }, { id: 5, title: 'Na grilla' });
  await settle();
  fireEvent.press(screen.getByText('Mleko'));
  await screen.findByLabelText('Ilość, l');
  const field = () => screen.getByLabelText('Ilość, l');
  // Starting from 1.5, the steps give 2.5, 102.5 and 2.5 again; the last would reach -7.5 and
  // stops at 0.
  const steps: [string, string][] = [
    ['+1', '2,5'],
    ['+100', '102,5'],
    ['-100', '2,5'],
    ['-10', '0'],
  ];
  expect(field().props.value).toBe('1,5');
  for (const [step, value] of steps) {
    await press(step);
    expect(field().props.value).toBe(value);
  }
  await press('Dalej');
  // The field stands at 0, so confirming sends nothing.
  expect(requestsTo(MILK)).toHaveLength(0);

  fireEvent.changeText(field(), '2, 5');
  await settle();
  answer(MILK, lists(bread, { ...milk, amount: 2.5 }));
  // Keeps the answer back, so that the press on the remove button falls within the running
  // request.
  const release = holdAnswers(MILK);
  await press('Dalej');
  await press('Usuń produkt'); // rests while the other request runs
  release();
  await waitForElementToBeRemoved(() => screen.queryByLabelText('Ilość, l'));
  // Exactly one POST: the typed '2, 5' went out as the number 2.5, and the removal was not sent.
  expect(requestsTo(MILK).map(({ method, data }) => [method, data])).toEqual([
    ['POST', expect.objectContaining({ title: 'Mleko', amount: 2.5, units: 'l' })],
  ]);
  expect(screen.getByText('2.5 l')).toBeTruthy();
});

test('a list from the plan that got no answer stays once it was seen, and the next one is another', async () => {
  const NEW = 'plan/diet/shopping/list';
  const card = (isOpen: boolean) => <DietGenerate isOpen={isOpen} onClose={jest.fn()} />;
  const { rerender } = renderInApp(card(true));
  await settle(300);
  loseConnection(NEW);
  // The second loss also blocks reading the lists again, so it stays open whether the list was
  // made.
  loseConnection('/shopping/lists');
  await press('Utwórz listę', 20);
  rerender(card(false));
  // Puts the list into the store while the card is closed, as though a later load had brought it.
  store.dispatch(loadData({ items: [{ ...list, from_date: today(), to_date: today() }] } as never));
  await settle(300);
  rerender(card(true));
  await settle(300);
  answer('/shopping/lists', { items: [{ ...list, from_date: today(), to_date: today() }] });
  answer(NEW, { items: [{ ...list, id: 6 }] });
  await press('Utwórz listę', 20);
  // The second press sends a request of its own and does not take list 5 for its result; lists 5
  // and 6 both remain.
  expect(requestsTo(NEW)).toHaveLength(2);
  expect(store.getState().shoppingList.items).toHaveLength(2);
});

// The bought milk is left out and takes no number. Bread has no amount or weight, so only the two
// separating spaces follow its title.
test('the text to share numbers what is to buy', () => {
  const products = [{ ...milk, weight_label: '2 kartony' }, bread, { ...milk, checked: true }];
  expect(shareText(products as never[])).toBe(
    'Do kupienia \n1 - Mleko - 1.5 l (2 kartony)\n2 - Chleb  \n',
  );
});
