/*
 * Checks the ingredient list together with the store and the exchange window. The plan is put
 * straight into the store, and `MealIngredients` reads the meal from there, so an exchange that
 * changes the plan is drawn again as in the app. Time is faked: `settle` moves it on after each
 * opening and press made through the helpers. Answers are set before the press that asks for them,
 * and the recorded requests show what was sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { store } from '@/core/store/store';
import { useAppSelector } from '@/core/store/useAppSelector';
import * as alerts from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { renderInApp } from '@/testing/renderInApp';
import type { PlanMeal, PlanMealIngredient, PlanMode } from '../records';
import { dietPlanMeals } from '../selectors';
import { dietPlanLoadData } from '../store';
import { Ingredients } from './Ingredients';

const EXCHANGE = '/plan/diet/meal/exchangers';

const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

/**
 * `amount` takes text as well, because the plan may hold '12,5' or a word in place of a number.
 */
const product = (
  id: number,
  label: string,
  amount: number | string,
  more: Partial<PlanMealIngredient> = {},
): PlanMealIngredient => ({ id, label, amount, units: 'g', ...more });

/**
 * `id` is the place in the plan and stays 'p1', while `meal_id` is the dish by which the partner's
 * meal is matched. The cast covers the fields that these tests leave out.
 */
const meal = (meal_id: number, ingredients?: PlanMealIngredient[]) =>
  ({ id: 'p1', date: '2026-05-04', meal_id, ingredients }) as PlanMeal;

/** The plan's first meal, as its screen shows it. */
function MealIngredients({ mode }: { mode: PlanMode }) {
  return <Ingredients meal={useAppSelector(dietPlanMeals)[0]!} mode={mode} />;
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Waits for the answers and for all that follows from them. */
async function settle() {
  // The first step lets waiting promises finish. The second runs the timers that were started by
  // them.
  await pass(0);
  await pass(1000);
}

async function open(own: PlanMeal, partner: PlanMeal[] = [], mode: PlanMode = 'own') {
  // The plan has to be in the store before the first render, since `MealIngredients` takes its
  // first meal without checking for one.
  store.dispatch(dietPlanLoadData({ diet: [own], diet_partner: partner }));
  renderInApp(<MealIngredients mode={mode} />);
  await settle();
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

const exchangeButtons = () => screen.queryAllByRole('button', { name: /^Wymień/ });
const toggle = () => screen.queryByRole('checkbox', { name: 'Składniki partnera' });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe("the partner's amounts", () => {
  // Picks the lines that begin with 'razem ' or end in ' g)'. JSX hands over a text with values in
  // it as a list of pieces, so these are flattened and joined before comparing.
  const amounts = () =>
    screen.getAllByText(/^razem |\(.* g\)$/).map(({ props }) => [props.children].flat(9).join(''));

  test('stand beside the own ones and are added up', async () => {
    const can_be_replaced = true;
    const own = [
      product(1, 'Kasza', 100, { variant: '1 woreczek', can_be_replaced }),
      product(2, 'Olej', 0.1),
      product(3, 'Ser', '12,5'),
      product(4, 'Sól', 'szczypta'),
    ];
    // Szynka comes twice under one id and is only in the partner's meal, so it must end as a
    // single row with both variants and 20 + 30 = 50 g.
    const partner = [
      product(2, 'Olej', 0.2, { variant: '1 łyżka' }),
      product(3, 'Ser', 20),
      product(4, 'Sól', '2'),
      product(5, 'Szynka', 20, { variant: '1 plaster', can_be_replaced }),
      product(5, 'Szynka', 30, { variant: '2 plastry', can_be_replaced }),
    ];
    // The dish stands second in the partner's plan, so taking the first meal there would fail.
    await open(meal(7, own), [meal(6), meal(7, partner)]);
    expect(amounts()).toEqual(['1 woreczek (100 g)', '- (0.1 g)', '- (12,5 g)', '- (szczypta g)']);
    fireEvent.press(toggle()!);
    // Own products keep their order and the partner's extra one follows. '12,5' counts as 12.5 and
    // makes 32.5 with 20, while 'szczypta' adds nothing to the 2. A side without the product shows
    // 0.
    expect(amounts()).toEqual([
      ...['1 woreczek (100 g)', '- (0 g)', 'razem 100 g'],
      ...['- (0.1 g)', '1 łyżka (0.2 g)', 'razem 0.3 g'],
      ...['- (12,5 g)', '- (20 g)', 'razem 32.5 g'],
      ...['- (szczypta g)', '- (2 g)', 'razem 2 g'],
      ...['- (0 g)', '1 plaster + 2 plastry (50 g)', 'razem 50 g'],
    ]);
    // Kasza keeps its button. Szynka is marked as replaceable too, but belongs to the partner
    // alone and gets none.
    expect(exchangeButtons()).toHaveLength(1);
  });

  test.each([
    ['the same dish', [meal(7)], 'own', true],
    ['another dish', [meal(8)], 'own', false],
    ["the partner's meal", [meal(7)], 'partner', false],
  ] as const)('with %s', async (_what, partner, mode, isOffered) => {
    await open(meal(7, [product(1, 'Kasza', 100, { can_be_replaced: true })]), [...partner], mode);
    expect(toggle() !== null).toBe(isOffered);
    // The button depends on whose meal it is and not on whether the partner eats the same dish.
    expect(exchangeButtons()).toHaveLength(mode === 'own' ? 1 : 0);
  });
});

describe('an exchange', () => {
  const cod = product(1, 'Dorsz', 200, { orginal_id: 1, can_be_replaced: true });
  // Already an exchanged product: its own id is 2, while `orginal_id` still points to the cod.
  const shrimps = product(2, 'Krewetki', 180, {
    orginal_id: 1,
    can_be_replaced: true,
    replaced: true,
  });

  test('puts the product into the meal, and a further one starts from the original', async () => {
    await open(meal(7, [cod]));
    answer(EXCHANGE, {
      ingredients: [
        { ...cod, default: true },
        { ...shrimps, comment: 'Obierz je.' },
      ],
    });
    await press('Wymień: Dorsz');
    expect(screen.getAllByText('Składnik domyślny')).toHaveLength(1);
    expect(screen.getByText('Obierz je.')).toBeTruthy();

    loseConnection(EXCHANGE);
    await press('Wybierz: Krewetki');
    expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);

    answer(EXCHANGE, { meal: meal(7, [shrimps]) });
    // The same button can be pressed again, which shows that the window stayed open after the
    // failed attempt.
    await press('Wybierz: Krewetki');
    expect(screen.queryByText('Możesz wymienić na')).toBeNull();
    expect(screen.getByText('Krewetki')).toBeTruthy();

    await press('Wymień: Krewetki, wymieniony');
    const place = { id: 'p1', meal_id: 7, product_src_id: 1 };
    // POST asks for proposals and PUT makes the exchange. The last POST still names product 1
    // although the meal now holds product 2, because the source is taken from `orginal_id`.
    expect(requestsTo(EXCHANGE).map(({ method, data }) => [method, data])).toEqual([
      ['POST', place],
      ['PUT', { ...place, product_dst_id: 2 }],
      ['PUT', { ...place, product_dst_id: 2 }],
      ['POST', place],
    ]);
    // The prepared answer still carries a meal and no proposals, so neither the window's title nor
    // a loading sign may remain.
    expect(screen.queryByText('Możesz wymienić na')).toBeNull();
    expect(screen.queryByLabelText('Ładowanie')).toBeNull();
  });

  test('of a product without an original is not asked for', async () => {
    await open(meal(7, [product(1, 'Dorsz', 200, { can_be_replaced: true })]));
    await press('Wymień: Dorsz');
    // The list writes '- (200 g)', so this form with a bar comes from the window, which opens even
    // though there is nothing to ask for.
    expect(screen.getByText('- | 200 g')).toBeTruthy();
    expect(screen.queryByLabelText('Ładowanie')).toBeNull();
    expect(requestsTo()).toEqual([]);
  });

  test('may have nothing but a comment, whose button closes', async () => {
    await open(meal(7, [cod]));
    answer(EXCHANGE, {
      ingredients: [{ id: 1, type: 'comment', comment: 'Wymień cały posiłek.' }],
    });
    await press('Wymień: Dorsz');
    expect(screen.getByText('Wymień cały posiłek.')).toBeTruthy();
    await press('Ok');
    expect(screen.queryByText('Wymień cały posiłek.')).toBeNull();
    // The one request is the question for proposals. Closing with the button sends no exchange.
    expect(requestsTo(EXCHANGE)).toHaveLength(1);
  });

  test('closes when its proposals fail to load, and only the opening that asked for them', async () => {
    await open(meal(7, [cod, shrimps]));
    loseConnection(EXCHANGE);
    const release = holdAnswers(EXCHANGE);
    await press('Wymień: Dorsz');
    await press('Zamknij');
    answer(EXCHANGE, { ingredients: [cod] });
    await press('Wymień: Krewetki, wymieniony');
    // The cod's request fails only now, when its window is closed and the one for the shrimps is
    // open. That failure must neither close the new window nor raise an alert.
    release();
    await settle();
    expect(screen.getByText('Możesz wymienić na')).toBeTruthy();
    expect(showAlert).not.toHaveBeenCalled();
    await press('Zamknij');

    loseConnection(EXCHANGE);
    await press('Wymień: Dorsz');
    // This time the failure belongs to the window that is open, so it closes and the user is told.
    expect(screen.queryByRole('button', { name: 'Zamknij' })).toBeNull();
    expect(showAlert).toHaveBeenCalledWith('', CONNECTION_MESSAGE);
  });
});
