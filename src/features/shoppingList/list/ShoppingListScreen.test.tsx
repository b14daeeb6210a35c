/*
 * Runs the whole list screen against prepared answers and checks what it shows, which requests it
 * sends and what reaches the store. `answer` sets what a path returns, `loseConnection` makes it
 * fail, and `holdAnswers` keeps an answer back until the function it returns is called. All tests
 * but the one on the diet plan start with `open`, which shows list 7 with cheese and bread. An
 * answer has to be set before the press that asks for it, and setting a path again replaces what
 * it returned.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { navigationRef } from '@/core/navigation/navigationRef';
import { redirectToReLogin } from '@/core/navigation/redirects';
import { store } from '@/core/store/store';
import { getDietPlan } from '@/features/diet/actions/getDietPlan';
import { showAlert } from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { updateAllowRefreshList, updateLastAdded } from '../store';
import ShoppingListScreen from './ShoppingListScreen';

// Jest lifts these calls above the imports, so the screen itself gets the mocks. Several tests
// count the calls, which therefore must not carry over from one test to the next.
jest.mock('@/platform/showAlert');
jest.mock('@/core/navigation/redirects');

/**
 * From the diet and with a category, while the bread is the user's own: they stand in two
 * sections, the bread's first. Neither has `checked`, which the box shows as not ticked.
 */
const cheese = {
  id: 1,
  title: 'Ser',
  amount: 1.2,
  units: 'kg',
  source: 'diet',
  category: 'Nabiał',
};
const bread = { id: 2, title: 'Chleb', amount: 2, units: 'szt.', source: 'user', category: '' };
/**
 * The shape of a list that is read and also of the answer to a change: the service returns the
 * whole list, so a test passes all products as they stand afterwards.
 */
const listOf = (id: number, ...products: object[]) => ({
  items: [{ id, title: `Lista ${id}`, type: 'normal', products }],
  lastAdded: [],
});
const PLAN = '/plan/diet/extended';
const productPath = (list: number, id: number) => `/shopping/list/${list}/product/${id}`;

const open = async () => {
  answer('shopping/list/7', listOf(7, cheese, bread));
  openScreens({ ShoppingList24Preview: ShoppingListScreen }, { id: 7 });
  await settle(20);
};
const box = (title: string) => screen.getByRole('checkbox', { name: `${title}, kupione` });
/**
 * For buttons, and with a settle after it. Boxes have the role of a checkbox and are pressed
 * directly, so that a test can do more before anything is answered.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

test('of two quick ticks both stay, in the order they were made', async () => {
  await open();
  answer(productPath(7, 1), listOf(7, { ...cheese, checked: true }, bread));
  answer(productPath(7, 2), listOf(7, { ...cheese, checked: true }, { ...bread, checked: true }));
  const release = holdAnswers(productPath(7, 1));
  fireEvent.press(box('Ser'));
  fireEvent.press(box('Chleb'));
  await settle();
  expect(box('Ser')).not.toBeChecked();
  // The second tick waits for the first. Each answer is a whole list, and the one for the cheese
  // still has the bread unticked: coming last, it would undo the second tick.
  expect(requestsTo(productPath(7, 2))).toHaveLength(0);
  release();
  await settle(20);
  expect(box('Ser')).toBeChecked();
  expect(box('Chleb')).toBeChecked();
  expect(store.getState().shoppingList.refreshList).toBe(true);
});

test('a tick without an answer is simply pressed again; with an expired login it leads to sign-in', async () => {
  await open();
  // Set to false first, so that the true expected below can come from the lost tick alone.
  store.dispatch(updateAllowRefreshList(false));
  loseConnection(productPath(7, 1));
  fireEvent.press(box('Ser'));
  await settle(20);
  expect(box('Ser')).not.toBeChecked();
  expect(store.getState().shoppingList.refreshList).toBe(true); // it may be bought by now
  expect(requestsTo('shopping/list/7')).toHaveLength(1); // nothing held the list up
  answer(productPath(7, 1), listOf(7, { ...cheese, checked: true }, bread));
  fireEvent.press(box('Ser'));
  await settle(20);
  expect(box('Ser')).toBeChecked();

  // The tick fails with the code for an expired login, which the row's checkAuthError turns into
  // the way to sign-in.
  answer(productPath(7, 2), { errno: 6401 });
  fireEvent.press(box('Chleb'));
  await settle(20);
  expect(redirectToReLogin).toHaveBeenCalledTimes(1);
});

test('an expired login leads to sign-in from a product’s card and from the search as well', async () => {
  await open();
  answer(productPath(7, 2), { errno: 6401, error: 'Zaloguj się' });
  await press(/^Chleb, 2 szt/);
  await screen.findByLabelText('Ilość do kupienia, szt.');
  await press('Zapisz');
  expect(redirectToReLogin).toHaveBeenCalledTimes(1);
  // Though the answer carries a text, there is no alert on top of the redirect.
  expect(showAlert).not.toHaveBeenCalled();
  await press('Zamknij');

  answer('/shopping/list/7/product/', { errno: 6401 });
  // Gives the search something to offer before anything is typed, so no answer for suggestions is
  // needed.
  store.dispatch(updateLastAdded({ lastAdded: [{ id: 5, title: 'Mleko', img: null }] } as never));
  await press('Dodaj produkt');
  const milk = { name: 'Dodaj do listy: Mleko' };
  fireEvent.press(await screen.findByRole('button', milk));
  await settle(20);
  // Two in all: one from the card and one from the search.
  expect(redirectToReLogin).toHaveBeenCalledTimes(2);
});

test('a product that somebody else has removed goes, with its card, once it is saved in vain', async () => {
  await open();
  await press(/^Chleb, 2 szt/);
  await screen.findByLabelText('Ilość do kupienia, szt.');
  // Both answers are set once the card is open: the save is refused, and the list read after it
  // has no bread any more. That reading is what takes the product and its card away.
  answer(productPath(7, 2), { errno: 404, error: 'Nie ma już tego produktu na liście.' });
  answer('shopping/list/7', listOf(7, cheese));
  await press('Zapisz');
  expect(showAlert).toHaveBeenCalledWith('', 'Nie ma już tego produktu na liście.');
  await waitFor(() => expect(screen.queryByLabelText('Ilość do kupienia, szt.')).toBeNull());
  expect(screen.queryByText('Chleb')).toBeNull();
});

test('a ticked product keeps its place until the ticking pauses', async () => {
  await open();
  const titles = () => screen.getAllByRole('checkbox').map((row) => row.props.accessibilityLabel);
  // The bread comes first as the user's own product, and the cheese follows in its aisle.
  expect(titles()).toEqual(['Chleb, kupione', 'Ser, kupione']);
  answer(productPath(7, 2), listOf(7, cheese, { ...bread, checked: true }));
  fireEvent.press(box('Chleb'));
  // Well within the 1200 ms of rest: the answer is in and the box ticked, but the order must still
  // be the old one.
  await settle(400);
  expect(box('Chleb')).toBeChecked();
  expect(titles()).toEqual(['Chleb, kupione', 'Ser, kupione']);
  await waitFor(() => expect(titles()).toEqual(['Ser, kupione', 'Chleb, kupione']));
});

test('a list that is opened again is read after the ticks that are still on their way', async () => {
  await open();
  answer(productPath(7, 1), listOf(7, { ...cheese, checked: true }, bread));
  const release = holdAnswers(productPath(7, 1));
  fireEvent.press(box('Ser'));
  await settle(20);
  screen.unmount();
  await open();
  // Still the one request from the first opening: the second reading waits for the held tick,
  // since before it the service would return the cheese unticked.
  expect(requestsTo('shopping/list/7')).toHaveLength(1);
  // `open` has set this path to the unticked list again, so the answer is replaced before
  // release() lets the waiting reading go.
  answer('shopping/list/7', listOf(7, { ...cheese, checked: true }, bread));
  release();
  await settle(20);
  expect(box('Ser')).toBeChecked();
});

test('a scanned product whose answer got lost is on the list once', async () => {
  await open();
  const milk = { ...bread, id: 3, title: 'Mleko' };
  answer('/diet/diary/590', { Product: { id: 12, value: 'Mleko' } });
  loseConnection('/shopping/list/7/product/');
  await press('Dodaj produkt');
  // No camera runs in a test, so the scanner's lookUp prop is called by hand, as if the code 590
  // had been read.
  const { lookUp } = screen.UNSAFE_getByType(CodeScanner).props;
  await act(() => expect(lookUp('590')).rejects.toBeTruthy());
  // The first try did reach the service and only its answer was lost, so the list now has the
  // milk.
  answer('shopping/list/7', listOf(7, cheese, bread, milk));
  await act(() => expect(lookUp('590')).resolves.toBeTruthy());
  // The second try finds the milk on the list and succeeds without adding it again.
  expect(requestsTo('/shopping/list/7/product/')).toHaveLength(1);
  expect(box('Mleko')).toBeTruthy();
});

test('what no search finds is added by the name that was typed', async () => {
  await open();
  answer('/diet/diary/autocomplete', { suggestions: [] });
  answer('/shopping/list/7/product/', listOf(7, { ...bread, title: 'Świeczki' }));
  await press('Dodaj produkt');
  fireEvent.changeText(screen.getByLabelText('Znajdź produkt...'), 'Świeczki');
  fireEvent.press(await screen.findByRole('button', { name: 'Dodaj do listy: Świeczki' }));
  await settle(20);
  // Matching against an array checks its length too, so the product is sent exactly once, with one
  // piece as the amount.
  expect(requestsTo('/shopping/list/7/product/')).toMatchObject([
    { data: { title: 'Świeczki', img: null, amount: 1, units: 'szt.' } },
  ]);
  expect(box('Świeczki')).toBeTruthy();
});

test('a late answer for one list never lands in the next', async () => {
  await open();
  answer(productPath(7, 1), listOf(7, { ...cheese, checked: true }));
  const release = holdAnswers(productPath(7, 1));
  fireEvent.press(box('Ser'));
  answer('shopping/list/8', listOf(8, { ...bread, title: 'Bułki' }));
  // Changes the id under a screen that stays mounted, so whatever it holds of list 7 is still
  // there when list 8 comes.
  await act(async () => navigationRef.setParams({ id: 8 } as never));
  await settle(20);
  // The answer to the tick in list 7 arrives while list 8 is shown; its cheese must not appear
  // there.
  release();
  await settle(20);
  expect(box('Bułki')).toBeTruthy();
  expect(screen.queryByText('Ser')).toBeNull();
});

test('a product is outdated only by a plan that is there', async () => {
  // Both maps are keyed by the meal's place in the plan, the same string as `place.id` below: 50
  // of the ingredient go into that place, where meal 12 is expected.
  const inMeals = { my: { '2026-03-02_1': 50 }, my_defaults: { '2026-03-02_1': { meal_id: 12 } } };
  const product = { ...cheese, ingredient_id: 9, in_meals: inMeals };
  const [list] = listOf(7, product).items;
  answer('shopping/list/7', { items: [{ ...list, type: 'diet', show_in_diet: true }] });
  const place = { id: '2026-03-02_1', date: '2026-03-02' };
  const meal = { ...place, meal_id: '12', ingredients: [{ id: '9', amount: 50 }] };
  answer(PLAN, { diet: [meal] });
  // While the plan is held back the list is shown without a warning: a plan that is not there yet
  // proves nothing.
  const release = holdAnswers(PLAN);
  openScreens({ ShoppingList24Preview: ShoppingListScreen }, { id: 7 });
  await settle(20);
  const warning = () => screen.queryByText(/^Lista zakupowa nieaktualna/);
  expect(box('Ser')).toBeTruthy();
  expect(warning()).toBeNull();
  release();
  // Now the plan is there and agrees: the amount is 50 in both, and meal_id '12' counts as the
  // same as 12.
  await settle(20);
  expect(warning()).toBeNull();

  // Another meal in the same place makes the one product outdated, hence the (1).
  answer(PLAN, { diet: [{ ...meal, meal_id: 13 }] });
  await act(async () => store.dispatch(getDietPlan(true)));
  expect(warning()).toHaveTextContent('Lista zakupowa nieaktualna (1)');
});

test('what is bought is written whole, refused when it is no amount, and kept when it is lost', async () => {
  await open();
  await press(/^Ser, 1.2 kg/);
  await screen.findByLabelText('Ilość kupiona, kg');
  const field = () => screen.getByLabelText('Ilość kupiona, kg');
  // The shares are taken of the 1.2 kg to buy: 100% writes 1.2, and 25% writes 0.3.
  await press('Kupione 100%');
  expect(field().props.value).toBe('1.2');
  await press('Kupione 25%');
  expect(field().props.value).toBe('0.3');
  // A comma is read as the decimal sign, and the step of one writes the sum back with a point:
  // 0,57 becomes 1.57.
  fireEvent.changeText(field(), '0,57');
  await press('Więcej: Ilość kupiona');
  expect(field().props.value).toBe('1.57');

  for (const wrong of ['-1', '1,2,3', 'pół']) {
    fireEvent.changeText(field(), wrong);
    await press('Zapisz');
    expect(showAlert).toHaveBeenLastCalledWith('', 'Błędnie wypełnione pole.');
  }
  // The three wrong entries were stopped before any request went out.
  expect(requestsTo(productPath(7, 1))).toHaveLength(0);

  fireEvent.changeText(field(), '1,2');
  loseConnection(productPath(7, 1));
  await press('Zapisz');
  expect(showAlert).toHaveBeenLastCalledWith('', 'Przepraszamy wystąpił błąd systemu.');
  // After a failed save the card stays open with the text just as it was typed.
  expect(field().props.value).toBe('1,2');

  // This time only the answer is lost: the list holds the amount, as a number.
  answer('shopping/list/7', listOf(7, { ...cheese, checked: true, bought_amout: 1.2 }, bread));
  // Typed with a trailing zero on purpose: '1,20' must count as the same amount as the number 1.2
  // on the list, so the save is taken as done and the card closes.
  fireEvent.changeText(field(), '1,20');
  await press('Zapisz');
  // The comma goes out as a point and the zero stays. With the whole 1.2 bought, the product is
  // ticked along with it.
  expect(requestsTo(productPath(7, 1)).at(-1)!.data).toEqual({
    bought_amout: '1.20',
    checked: true,
  });
  await waitFor(() => expect(screen.queryByLabelText('Ilość kupiona, kg')).not.toBeOnTheScreen());
});

test('a change of which nobody knows shows once the list can be read again', async () => {
  await open();
  await press('Chleb, 2 szt., więcej');
  // Switched on after the opening and the first press, which still run in real time.
  jest.useFakeTimers();
  // The async variant lets promises run between the timers, which requests and their follow-ups
  // need.
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  loseConnection(productPath(7, 2));
  loseConnection('shopping/list/7');
  fireEvent.press(screen.getByRole('button', { name: 'Usuń z listy: Chleb' }));
  await wait(5_000);
  // Neither the removal nor the list was answered, so the bread stays on screen.
  expect(box('Chleb')).toBeTruthy();
  answer('shopping/list/7', listOf(7, cheese));
  // Nothing is pressed here: the screen reads the list again by itself within this minute.
  await wait(60_000);
  expect(screen.queryByRole('checkbox', { name: 'Chleb, kupione' })).toBeNull();
  expect(box('Ser')).toBeTruthy();
  jest.useRealTimers();
});

test('a save that is answered late leaves the product open that was opened since', async () => {
  await open();
  const openProduct = async (name: RegExp, field: string) => {
    await press(name);
    return screen.findByLabelText(field);
  };
  await openProduct(/^Ser, 1.2 kg/, 'Ilość kupiona, kg');
  answer(productPath(7, 1), listOf(7, { ...cheese, bought_amout: 0 }, bread));
  const release = holdAnswers(productPath(7, 1));
  await press('Zapisz');
  // Closed by hand while the save is still out, so its answer arrives when another card is open.
  await press('Zamknij');
  await waitFor(() => expect(screen.queryByLabelText('Ilość kupiona, kg')).not.toBeOnTheScreen());
  const field = await openProduct(/^Chleb, 2 szt/, 'Ilość do kupienia, szt.');
  // The late answer brings new records for the whole list; the typed 3 has to outlast them.
  fireEvent.changeText(field, '3');
  release();
  await settle(20);
  await settle(1000); // a card that was told to close would be gone
  expect(screen.getByLabelText('Ilość do kupienia, szt.').props.value).toBe('3');
});
