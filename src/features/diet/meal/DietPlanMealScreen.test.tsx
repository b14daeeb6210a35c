/*
 * Runs the recipe screen against the real store with prepared service answers, and checks what a
 * cook sees, hears named and can press. Each test goes through `open`, which clears the shared
 * store, sets the plan's answer, mounts the screen and waits until it has settled. After that the
 * helpers find things by role and Polish label, so changing a label breaks tests as well as screen
 * readers. Held answers let a test look at the moment between a press and the service's reply.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { navigate } from '@/core/navigation/navigate';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import type { PlanMeal } from '../records';
import DietPlanMealScreen from './DietPlanMealScreen';
import { signedOut } from '@/core/store/rootReducer';

jest.mock('@/core/errors/manageErrors');

const PLAN = '/plan/diet/extended';
const RATE = '/plan/diet/meal/rate';

/**
 * The defaults make a meal at place `id` '1' with recipe `meal_id` 10. Ratings go by `meal_id`,
 * while the route and the tiles go by `id`, so a second meal needs both changed.
 */
const meal = (facts: Partial<PlanMeal>): PlanMeal => ({
  id: '1',
  date: '2026-05-06',
  num: 1,
  meal_id: 10,
  title: 'Owsianka',
  hours: '07:30',
  label: 'Śniadanie',
  img: 'https://service/10.jpg',
  ...facts,
});

async function open(
  params: Record<string, unknown>,
  plan: { diet?: PlanMeal[]; diet_partner?: PlanMeal[]; ratings?: Record<number, number> },
) {
  // The store outlives a test, so the previous plan must go before the screen mounts, or it would
  // be shown instead of this one.
  store.dispatch(signedOut());
  answer(PLAN, plan);
  openScreens({ DietPlanMeal: DietPlanMealScreen }, params);
  await settle();
}

/**
 * Titles of preparation parts are headers too. The meal's own title comes before them in the tree.
 */
const title = () => screen.getAllByRole('header')[0];
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const openTile = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
const isOpen = (name: string) => screen.queryByRole('tab', { name, selected: true }) !== null;
const rateWith = (rate: number) =>
  fireEvent.press(screen.getByRole('radio', { name: `Oceń na ${rate}` }));
/**
 * `getByRole` throws unless exactly one radio is checked, so this also proves that a single star
 * counts as chosen.
 */
const shownRate = () => screen.getByRole('radio', { checked: true }).props.accessibilityLabel;

test('a recipe is read from top to bottom', async () => {
  await open(
    { id: 1 },
    {
      diet: [
        meal({
          nutritions: { energy: 450, energyRatio: 24, proteins: 10, fats: 20 },
          ingredients: [{ id: 7, label: 'Płatki owsiane', amount: 60, units: 'g' }],
          prepare_methods: [
            { title: 'Owsianka', steps: ['Ugotuj.', 'Odstaw.'] },
            { title: '', steps: ['Pokrój owoce.'] },
            {},
          ],
        }),
      ],
      diet_partner: [meal({ title: 'Jajecznica' })],
    },
  );
  // Proteins 10 and fats 20 make 30 g, hence 33.3% and 66.7%. The third nutrient is not given,
  // counts as 0 and still gets its row with 0.0%.
  for (const text of [
    '07:30 Śniadanie',
    'Płatki owsiane',
    '450 kcal',
    '24% dziennego zapotrzebowania',
    '33.3%',
    '66.7%',
    '0.0%',
    'Pokrój owoce.',
  ]) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  expect(screen.getAllByText('1')).toHaveLength(2); // each part's steps begin anew
  expect(title()).toHaveTextContent('Owsianka');
});

test("the day's other meals open on the same page, own and partner's", async () => {
  const diet = [meal({}), meal({ id: '2', meal_id: 20, title: 'Zupa' })];
  // Both meals have the id '1', so only the mode can tell the partner's from the user's.
  await open({ id: '1', mode: 'partner' }, { diet, diet_partner: [meal({ title: 'Jajecznica' })] });
  expect(title()).toHaveTextContent('Jajecznica');
  expect(screen.getByText('Posiłek partnera')).toBeTruthy();
  expect(screen.queryByText('Twoja ocena posiłku')).toBeNull();
  expect(isOpen('Jajecznica')).toBe(true);
  expect(isOpen('Owsianka')).toBe(false); // of the same place, but the user's

  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  openTile('Zupa');
  expect(title()).toHaveTextContent('Zupa');
  expect(screen.queryByText('Posiłek partnera')).toBeNull();
  expect(isOpen('Zupa')).toBe(true);
  // Changing the meal scrolls up only after a timeout of 100 ms, so the test has to let that time
  // pass first.
  await settle(100);
  expect(scrollTo).toHaveBeenCalledWith({ y: 0, animated: true });

  // The app returns to an open page instead of opening a second one.
  await act(async () => navigate('DietPlanMeal', { id: '1', title: '', mode: 'own' }));
  // The new parameters change the page's key from `partner 1` to `own 1`. The page mounts afresh
  // and forgets that Zupa was chosen on it.
  expect(title()).toHaveTextContent('Owsianka');
});

test('the section bar scrolls to where the sections were laid out', async () => {
  await open({ id: '1' }, { diet: [meal({})] });
  // Nothing is measured in a test, so sizes are sent by hand. `fireEvent` climbs from the element
  // to the nearest parent that listens for `layout`.
  const layOut = (element: Parameters<typeof fireEvent>[0], y: number, height: number) =>
    fireEvent(element, 'layout', { nativeEvent: { layout: { y, height } } });
  layOut(screen.getByRole('button', { name: 'Wstecz' }), 0, 80);
  layOut(screen.getByRole('button', { name: 'Składniki' }), 70, 52);
  // This reaches the view around ingredients and preparation, which keeps only the height: 900 is
  // where the general section begins, and the 122 is not read.
  layOut(screen.getByText('Sposób przygotowania'), 122, 900);

  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  const pageTop = 750 / 1.5 - 8; // below the picture, on a screen 750 wide
  press('Składniki');
  // The picture is 500 high, so the sheet starts at 492. The bar lies 70 below that and must stop
  // under a header of 80: 492 + 70 - 80 = 482.
  expect(scrollTo).toHaveBeenLastCalledWith({ y: pageTop + 70 - 80, animated: true });
  press('Ogólne');
  expect(scrollTo).toHaveBeenLastCalledWith({ y: pageTop + 70 - 80 + 900, animated: true });
});

describe('rating', () => {
  const diet = [meal({}), meal({ id: '2', meal_id: 20, title: 'Zupa' })];

  test('a star shines at once, goes out when the service refuses, and takes one press at a time', async () => {
    await open({ id: '1' }, { diet, ratings: { 10: 2 } });
    expect(shownRate()).toBe('Oceń na 2');

    loseConnection(RATE);
    const release = holdAnswers(RATE);
    rateWith(5);
    expect(shownRate()).toBe('Oceń na 5');
    // The first rating is still held, so this press must send nothing. The list of requests at the
    // end would otherwise have a third entry.
    rateWith(4);
    release();
    await settle();
    expect(shownRate()).toBe('Oceń na 2');

    answer(RATE, {});
    rateWith(4);
    await settle();
    expect(shownRate()).toBe('Oceń na 4');
    expect(requestsTo(RATE).map(({ data }) => data)).toEqual([
      { meal_id: 10, rate: 5 },
      { meal_id: 10, rate: 4 },
    ]);
  });

  test('an answer that comes late leaves the stars of the next recipe alone', async () => {
    await open({ id: '1' }, { diet, ratings: { 20: 1 } });
    answer(RATE, {});
    const release = holdAnswers(RATE);
    rateWith(5);
    openTile('Zupa');
    // `General` keys the rating by `meal_id`, so Zupa has stars of its own and the answer for
    // recipe 10 cannot reach them.
    expect(shownRate()).toBe('Oceń na 1');
    release();
    await settle();
    expect(shownRate()).toBe('Oceń na 1');
    openTile('Owsianka');
    // The stars were mounted anew on the way back, so the 5 must have been kept outside them.
    expect(shownRate()).toBe('Oceń na 5');
  });
});

test('a plan cleared while somebody cooks loads again, and the recipe stays meanwhile', async () => {
  await open({ id: '1' }, { diet: [meal({})] });
  answer(PLAN, { diet: [meal({ title: 'Nowa owsianka' })] });
  const release = holdAnswers(PLAN);
  act(() => void store.dispatch(signedOut()));
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
  // The store has no plan at this moment. The page keeps the last meal it found and lays the
  // loading sign over it.
  expect(title()).toHaveTextContent('Owsianka');
  release();
  await settle();
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();
  expect(title()).toHaveTextContent('Nowa owsianka');
  expect(requestsTo(PLAN)).toHaveLength(2);

  loseConnection(PLAN);
  act(() => void store.dispatch(signedOut()));
  await settle();
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();
  // A failed load leaves the plan unloaded, and only a loaded one may replace the meal on the
  // page.
  expect(title()).toHaveTextContent('Nowa owsianka');
});

test('without its meal the page is empty and can be left', async () => {
  loseConnection(PLAN);
  await open({ id: '1' }, {});
  expect(screen.queryByLabelText('Ładowanie')).toBeNull();
  expect(screen.getByText('0% dziennego zapotrzebowania')).toBeTruthy();
  // With no grams the sum is 0, and the shares must come out as 0.0% and not as NaN.
  expect(screen.getAllByText('0.0%')).toHaveLength(3);
  expect(screen.queryByText('Twoja ocena posiłku')).toBeNull();
  expect(screen.getByRole('button', { name: 'Wstecz' })).toBeTruthy();
});
