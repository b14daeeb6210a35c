/*
 * Drives the calorie table screen by its buttons and search field, with the server's answers set
 * by each test and the alert mocked. The first test chooses three products in turn and checks both
 * the card's figures and the stored history; the second loses the connection during a search and
 * submits it again. `choose` runs one whole search, from opening the modal to the open card, and
 * builds on `press`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Product } from '../records';
import { keyValueStore } from '@/platform/keyValueStore';
import { showAlert } from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import CaloriesTableScreen from './CaloriesTableScreen';

jest.mock('@/platform/showAlert');

const SEARCH = '/diet/diary/autocomplete';
const HISTORY = '@caloriesTableHistory';

const banana = {
  id: 2,
  type: 'ingredient',
  value: 'Banan',
  per_gram: { calories: 0.97, proteins: 0.01, fats: 0.003, carbohydrates: 0.235 },
  variants: [
    { id: 0, value: 1, label: 'g' },
    { id: 1, value: 120, label: 'sztuka (duża)' },
  ],
} as Product;

/**
 * Several buttons may bear the same name at once, so the last one found is pressed.
 */
const press = async (name: string, ms = 0) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await settle(ms);
};

const choose = async (product: Partial<Product>) => {
  answer(SEARCH, { suggestions: [product] });
  await press('Znajdź produkt', 350);
  fireEvent.changeText(screen.getByLabelText('Znajdź produkt...'), 'ban');
  fireEvent.press(await screen.findByRole('button', { name: product.value }));
  await settle(350);
};

test('what was looked up is remembered as it was last, each product once', async () => {
  // Valid JSON that is no list: the history has to start empty instead of failing.
  await keyValueStore.setText(HISTORY, '{"not":"a list"}');
  openScreens({ CaloriesTable: CaloriesTableScreen });
  await settle();

  await choose({ ...banana, value: 'Banan dawny' });
  // The id is the banana's but the type differs, so the two count as different products.
  await choose({ ...banana, type: 'product', value: 'Baton', per_gram: undefined });
  expect(screen.getByText('0.00')).toBeOnTheScreen();
  expect(screen.getAllByText('--%')).toHaveLength(3);

  await choose(banana);
  expect(screen.getByText('97.00')).toBeOnTheScreen();
  expect(screen.getByText(/zważyć przed obraniem/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('radio', { name: 'sztuka duża' }));
  // 0.97 kcal per gram × 120 g; the share below is 0.235 of 0.248 g of nutrients.
  expect(screen.getByText('116.40')).toBeOnTheScreen();
  expect(screen.getByText('w 120 g produktu')).toBeOnTheScreen();
  expect(screen.getByText('94.8%')).toBeOnTheScreen();
  // `toMatchObject` also compares the length of a list, so 'Banan dawny' must have been replaced.
  expect(await keyValueStore.getJson(HISTORY)).toMatchObject([
    { value: 'Banan' },
    { value: 'Baton' },
  ]);
});

test('a search that got no answer is repeated by the search key', async () => {
  openScreens({ CaloriesTable: CaloriesTableScreen });
  loseConnection(SEARCH);
  await press('Znajdź produkt', 350);
  const field = screen.getByLabelText('Znajdź produkt...');
  fireEvent.changeText(field, 'ban');
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  answer(SEARCH, { suggestions: [banana] });
  fireEvent(field, 'submitEditing');
  await screen.findByRole('button', { name: 'Banan' });
  fireEvent(field, 'submitEditing');
  // Leaves time for a third request to go out; the search was answered, so there must be none.
  await settle(550);
  expect(requestsTo(SEARCH)).toHaveLength(2);
});
