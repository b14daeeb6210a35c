/*
 * Drives the diary's search screen with scripted server answers and checks its rows, spinner and
 * requests; the word matching of own products is checked without a screen. A test scripts what a
 * path answers, may hold that answer back, acts on the screen and then lets `settle` run the
 * pending work before it looks. Answers have to be scripted before the step that asks for them.
 * What the diary already knows is put straight into the shared `store`, so the last test signs out
 * before it starts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/core/store/store';
import { showAlert } from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import type { OwnProduct, Product } from '@/features/products/records';
import { loadData } from '../store';
import { loadOwnItems } from '@/features/products/store';
import { SearchOwnProducts } from '@/features/products/search/searchOwnProducts';
import SearchScreen from './SearchScreen';
import { signedOut } from '@/core/store/rootReducer';

jest.mock('@/platform/showAlert');

const SEARCH = '/diet/diary/autocomplete';
/**
 * The wait after typing. Texts that follow each other without it end in a single request, for the
 * last of them.
 */
const PAUSE = 320;

/**
 * `other` is spread last and so may replace the defaults. Products share id 1 unless told
 * otherwise, so rows can't be told apart by id alone.
 */
const product = (value: string, other: Partial<Product> = {}) =>
  ({ id: 1, type: 'product', value, variants: [], ...other }) as Product;
const own = (value: string) =>
  ({ id: 1, formatted: product(value, { type: 'user_product' }) }) as OwnProduct;

const type = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Znajdź produkt...'), text);
const isShown = (text: string) => screen.queryByText(text) !== null;
const isSearching = () => screen.queryByLabelText('Ładowanie') !== null;

/**
 * The day and slot 6 given here come back in the body of the request that logs a product.
 */
async function openSearch() {
  openScreens({ DietLogSearch: SearchScreen, DietLogProduct: null }, { date: '2026-05-04', lp: 6 });
  await settle();
}

// The name is compared as "bialy ser (1.5%)". "bialy  " splits into "bialy" and two empty words,
// which any name contains. "1x5" must fail because the dot is plain text, not a pattern that fits
// any character.
test.each([
  ['ser bia', true],
  ['BIAŁY', true],
  ['bialy  ', true],
  ['sera', false],
  ['1.5', true],
  ['1x5', false],
  ['%)', true],
])('an own product is found by the words "%s": %s', (query, isFound) => {
  expect(SearchOwnProducts([own('Biały ser (1.5%)')], query)).toHaveLength(Number(isFound));
});

test('only the answer for the text in the field shows; a failed search says so and leaves what was found', async () => {
  answer('/user/meals-and-products', { products: [own('Jogurt babci')] });
  await openSearch();
  answer(SEARCH, { suggestions: [product('Jogurt stary')] });
  // Keeps the search for "jogu" open, so that the next text can overtake it.
  const releaseOld = holdAnswers(SEARCH);
  type('jog');
  type('jogu');
  await settle(PAUSE);
  expect([isSearching(), requestsTo(SEARCH).length]).toEqual([true, 1]);

  answer(SEARCH, { suggestions: [product('Jogurt nowy')] });
  const releaseNew = holdAnswers(SEARCH);
  type('jogurt');
  await settle(PAUSE);
  // The overtaken answer arrives while "jogurt" is still being searched for: it may neither show
  // its row nor end the spinner.
  await act(async () => releaseOld());
  await settle();
  expect([isSearching(), isShown('Jogurt stary')]).toEqual([true, false]);
  releaseNew();
  await settle();
  expect([isSearching(), isShown('Jogurt nowy')]).toEqual([false, true]);
  expect([isShown('Produkty własne (1)'), isShown('Produkty z bazy (1)')]).toEqual([true, true]);

  // "Jogurt nowy" doesn't contain "jogurty", so after the failure it can be on screen only as the
  // result of the search before.
  loseConnection(SEARCH);
  type('jogurty');
  await settle(PAUSE);
  expect([isSearching(), isShown('Jogurt nowy')]).toEqual([false, true]);
  answer(SEARCH, { suggestions: [product('Jogurty różne')] });
  fireEvent.press(screen.getByRole('button', { name: 'Spróbuj ponownie' }));
  await settle(PAUSE);
  expect([isShown('Jogurty różne'), isShown('Spróbuj ponownie')]).toEqual([true, false]);
  // The field takes a cleaned text: "?" and the emoji are dropped, the slash and the no-break
  // space become plain spaces. The space before the emoji stays at the end.
  for (const [text, taken] of [
    ['jogurty?', 'jogurty'],
    ['kefir/jogurt\u00a02% 🥛', 'kefir jogurt 2% '],
    ['jogurty', 'jogurty'],
  ] as const) {
    type(text);
    expect(screen.getByLabelText('Znajdź produkt...').props.value).toBe(taken);
  }
  type('jo');
  await settle(PAUSE);
  // The four are "jogu", "jogurt", "jogurty" and its retry. The texts of the loop follow without a
  // pause and "jo" is too short, so none of them adds a request.
  expect([isShown('Jogurty różne'), requestsTo(SEARCH).length]).toEqual([false, 4]);
});

test('what was logged last is logged again with one press, and each row remembers its own', async () => {
  const variants = [
    { id: 0, value: 1, label: 'g' },
    { id: 2, value: 20, label: 'plaster' },
  ];
  const grams = product('Ser', { variants, selected_variant_id: 0, selected_variant_value: 50 });
  const slices = { ...grams, selected_variant_id: 2, selected_variant_value: 3 };
  const ownOne = { ...grams, type: 'user_product' as const, value: 'Mój ser' };
  // Unit 9 is not among the variants, so the row can name only the bare amount: "Chleb, 4".
  const lost = { ...grams, value: 'Chleb', selected_variant_id: 9, selected_variant_value: 4 };
  // Since it was logged, the own product got another name, and another one was removed.
  const lastAdded = [grams, slices, { ...ownOne, value: 'Ser' }, { ...ownOne, id: 2 }, lost];
  store.dispatch(loadData({ lastAdded }));
  store.dispatch(loadOwnItems({ products: [{ ...own(''), formatted: ownOne }] }));
  await openSearch();
  expect(screen.getByRole('button', { name: 'Chleb, 4' })).toBeTruthy();
  // Five were logged, but the own product with id 2 is not in the list loaded above and drops out.
  expect(screen.getAllByRole('button', { name: /^Dodaj: / })).toHaveLength(4);

  answer('/diet/diary', { lastAdded: [slices, grams, ownOne] });
  const add = screen.getByRole('button', { name: 'Dodaj: Ser, 3 × plaster' });
  fireEvent.press(add);
  // Pressed again with no wait between, before the first request is answered. Only one request may
  // come of it.
  fireEvent.press(add);
  await settle();
  expect(requestsTo('/diet/diary').map(({ data }) => data)).toEqual([
    { date: '2026-05-04', meal_lp: 6, id: 1, variant_id: 2, value: 3, type: 'product' },
  ]);
  // The pattern fits both "Dodaj" and "Dodano". The answer moves the slices from second place to
  // first, and the mark has to move with them instead of staying at the position pressed.
  const names = screen
    .getAllByRole('button', { name: /^Doda/ })
    .map((button) => button.props.accessibilityLabel);
  expect(names).toEqual([
    'Dodano, dodaj ponownie: Ser, 3 × plaster',
    'Dodaj: Ser, 50 g',
    'Dodaj: Mój ser, 50 g',
  ]);

  loseConnection('/diet/diary');
  fireEvent.press(screen.getByRole('button', { name: 'Dodaj: Mój ser, 50 g' }));
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(1);

  // The service has written it all the same: pressed again, it doesn't count twice.
  const written = { ...ownOne, date: '2026-05-04', meal_lp: 6, variant_id: 0, value: 50 };
  // The entry has the slot, unit and amount of the lost request: slot 6, variant 0, 50.
  answer('/diet/diary', { items: [written], lastAdded: [ownOne] });
  fireEvent.press(screen.getByRole('button', { name: 'Dodaj: Mój ser, 50 g' }));
  await settle();
  // Readings of the diary use the same path and are left out. The two changes are the slices and
  // the lost try; the last press may not add a third.
  const changes = requestsTo('/diet/diary').filter(({ method }) => method !== 'GET');
  expect(changes).toHaveLength(2);
});

test('nobody is told that nothing was logged yet before the diary was read', async () => {
  store.dispatch(signedOut());
  answer('/diet/diary', {});
  // Held before the screen opens, otherwise the answer would be in by the time `openSearch`
  // returns.
  const release = holdAnswers('/diet/diary');
  await openSearch();
  const isEmpty = () => screen.queryByText(/^Tu pojawią się ostatnio/) !== null;
  expect([isSearching(), isEmpty()]).toEqual([true, false]);
  release();
  await settle();
  expect([isSearching(), isEmpty()]).toEqual([false, true]);
});
