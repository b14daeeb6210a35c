/*
 * Runs a real demo service and checks shopping lists through its HTTP interface. The first test
 * follows a handmade list from creation to the removal of a product. The second makes a list from
 * the plans of two linked accounts, swaps one product and looks for the change in the list and in
 * the partner's plan. Both tests share one service but create their own accounts, so their lists
 * do not mix.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
// The control option provides service.control, which the tests use to create accounts.
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

const NEW_LIST = 'POST /shopping/list';

test('products are added, changed by field, counted and removed; refusals name the field', async () => {
  const api = apiOf(service.url, (await service.control.account()).token);
  expect((await api(NEW_LIST, { title: ' ' })).body.error).toEqual({
    title: 'Podaj nazwę listy.',
  });
  const { id } = (await api(NEW_LIST, { title: 'Na grilla' })).body.items[0];
  const add = (title: string) => api(`POST /shopping/list/${id}/product/`, { title, amount: 1 });
  await add('Węgiel');
  const { items, lastAdded } = (await add('Kiełbasa')).body;
  expect(lastAdded.map(({ title }: any) => title)).toEqual(['Kiełbasa', 'Węgiel']);

  // The product added last stands first, so this is Kiełbasa.
  const product = `/shopping/list/${id}/product/${items[0].products[0].id}`;
  // Only checked is sent; the title, the amount and the unit given by default must survive.
  const changed = (await api(`POST ${product}`, { checked: true })).body.items[0].products[0];
  expect(changed).toMatchObject({ title: 'Kiełbasa', checked: true, amount: 1, units: 'szt.' });
  expect((await api(`POST ${product}`, { amount: '-1' })).body.errno).toBe(422);
  // The refused amount must leave the list as it was: two products, one of them checked.
  expect((await api('GET /shopping/lists/simple')).body.items[0]).toMatchObject({
    total: 2,
    checked: 1,
  });
  expect((await api(`DELETE ${product}`)).body.items[0].products).toHaveLength(1);
});

test('a list for two sums their meals, and a swap changes list and both plans', async () => {
  // The partner comes first because the second account names it by its login.
  const partner = await service.control.account({ login: 'couple', plan: {} });
  const me = await service.control.account({ plan: {}, partner: 'couple' });
  const api = apiOf(service.url, me.token);
  const { diet, diet_partner } = (await api('GET /plan/diet/extended')).body;
  // Several meals share a date, so the Set leaves each date once before the last seven are taken.
  const days = [...new Set<string>(diet.map(({ date }: any) => date))].slice(-7);
  const idsOn = (meals: any[], date: string) =>
    meals.filter((meal) => meal.date === date).map((meal) => meal.id);
  const [list] = (
    await api('POST /plan/diet/shopping/extended/list', {
      days: days.map((date) => ({
        date,
        meals: idsOn(diet, date),
        partnerMeals: idsOn(diet_partner, date),
      })),
    })
  ).body.items;
  expect(list).toMatchObject({ type: 'diet', partnership: true, show_in_diet: true });
  const gramsIn = (product: any) =>
    [product.in_meals.my, product.in_meals.partner].flatMap((some) => Object.values<number>(some));
  const planned = [...diet, ...diet_partner]
    .filter(({ date }) => days.includes(date))
    .flatMap(({ ingredients }) => ingredients)
    .reduce((sum, { amount }) => sum + amount, 0);
  const listed = list.products.flatMap(gramsIn).reduce((sum: number, one: number) => sum + one, 0);
  // Grams are summed in a different order on each side, so small floating-point differences are
  // allowed.
  expect(listed).toBeCloseTo(planned, 3);

  // The apples must also be in a partner's meal, since the end of the test looks into the
  // partner's plan.
  const apples = list.products.find(
    ({ title, in_meals }: any) => title === 'Jabłko' && Object.keys(in_meals.partner).length > 0,
  );
  const { ingredients } = (
    await api('POST /plan/diet/meal/exchangers/options', {
      shopping_product_id: apples.id,
      product_src_id: apples.ingredient_id,
      weight: 300,
      partnership: true,
    })
  ).body;
  const pear = ingredients.find(({ label }: any) => label === 'Gruszka');
  // The date field carries the key from in_meals, which is a meal's place in the plan and not a
  // bare date.
  const mealsOf = (some: object) => Object.keys(some).map((date) => ({ date, meal_id: null }));
  const swapped = await api('POST /plan/diet/shopping/extended/exchange-product-and-meals', {
    shopping_list_id: list.id,
    shopping_product_id: apples.id,
    ingredient_dst_id: pear.id,
    meals: mealsOf(apples.in_meals.my),
    partnerMeals: mealsOf(apples.in_meals.partner),
  });
  const titles = swapped.body.items[0].products.map(({ title }: any) => title);
  expect(titles).not.toContain('Jabłko');
  // One pear product is expected even if the list had pears before the swap.
  expect(titles.filter((title: string) => title === 'Gruszka')).toHaveLength(1);
  const now = (await apiOf(service.url, partner.token)('GET /plan/diet/extended')).body.diet;
  const [place] = Object.keys(apples.in_meals.partner);
  const labels = now.find(({ id }: any) => id === place).ingredients.map(({ label }: any) => label);
  expect(labels).toContain('Gruszka');
});
