/*
 * Runs the shopping lists against a started service over HTTP, as a client would. The first test
 * follows a list made by hand through its requests; the second makes a list for two people from
 * their plans, swaps fruit for pears and checks after each swap that list and plans still hold the
 * same grams. Both share one service but make accounts of their own, and the second also moves the
 * service's clock.
 */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  // `control` gives the tests their way to make accounts and set the clock.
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
  // The latest comes first, in `lastAdded` as well as among the list's products, so `products[0]`
  // below is 'Kiełbasa'.
  expect(lastAdded.map(({ title }: any) => title)).toEqual(['Kiełbasa', 'Węgiel']);

  const product = `/shopping/list/${id}/product/${items[0].products[0].id}`;
  const changed = (await api(`POST ${product}`, { checked: true })).body.items[0].products[0];
  // Only `checked` was sent; the other fields must have stayed.
  expect(changed).toMatchObject({ title: 'Kiełbasa', checked: true, amount: 1, units: 'szt.' });
  // Numbers may come as text. The refusal happens before the product is touched, so the counts
  // below don't change.
  expect((await api(`POST ${product}`, { amount: '-1' })).body.errno).toBe(422);
  expect((await api('GET /shopping/lists/simple')).body.items[0]).toMatchObject({
    total: 2,
    checked: 1,
  });
  expect((await api(`DELETE ${product}`)).body.items[0].products).toHaveLength(1);
});

test('a list for two sums their meals, and a swap changes list and both plans', async () => {
  await service.control.setClock('2027-01-06T12:00:00Z');
  // The partner is named by login, so this account has to exist before the next one is made.
  await service.control.account({ login: 'couple', plan: {} });
  const me = await service.control.account({ plan: {}, partner: 'couple' });
  const api = apiOf(service.url, me.token);
  const readPlan = async () => (await api('GET /plan/diet/extended')).body;
  const { diet, diet_partner } = await readPlan();
  // Each date once, in the plan's order, and of these the last seven.
  const days = [...new Set<string>(diet.map(({ date }: any) => date))].slice(-7);
  const idsOn = (meals: any[], date: string) =>
    meals.filter((meal) => meal.date === date).map((meal) => meal.id);
  let [list] = (
    await api('POST /plan/diet/shopping/extended/list', {
      days: days.map((date) => ({
        date,
        meals: idsOn(diet, date),
        partnerMeals: idsOn(diet_partner, date),
      })),
    })
  ).body.items;
  expect(list).toMatchObject({ type: 'diet', partnership: true, show_in_diet: true });

  const sum = (amounts: number[]) => amounts.reduce((total, one) => total + one, 0);
  // Adds up the grams that the meals need, not `amount`, which is rounded up to pieces or tens of
  // grams and wouldn't match the plan.
  const gramsOf = ({ in_meals }: any) =>
    sum([in_meals.my, in_meals.partner].flatMap((some) => Object.values<number>(some)));
  const expectSameAsPlan = async () => {
    // The plan is read anew each time, since a swap must change it together with the list.
    const plan = await readPlan();
    const planned = [...plan.diet, ...plan.diet_partner]
      .filter(({ date }) => days.includes(date))
      .flatMap(({ ingredients }) => ingredients.map(({ amount }: any) => amount));
    expect(sum(list.products.map(gramsOf))).toBeCloseTo(sum(planned), 3);
  };
  await expectSameAsPlan();

  const fruit = list.products.filter(({ category }: any) => category === 'Owoce');
  // The keys of `in_meals` are the ids of meals in the plan, and the exchange takes them in its
  // `date` field.
  const linksOf = (some: object) => Object.keys(some).map((date) => ({ date, meal_id: null }));
  // Some meals have two kinds of fruit, and so two portions of pears in the end.
  for (const { id, title, ingredient_id, in_meals } of fruit) {
    if (title === 'Gruszka') continue;
    const { ingredients } = (
      await api('POST /plan/diet/meal/exchangers/options', {
        shopping_product_id: id,
        product_src_id: ingredient_id,
        weight: 3, // pieces
        partnership: true,
      })
    ).body;
    const pear = ingredients.find(({ label }: any) => label === 'Gruszka');
    if (!pear) continue;
    const had = list.products.find((product: any) => product.title === 'Gruszka');
    // Ticking the pears first shows that a swap which adds to them unticks them and keeps the
    // earlier amount as `bought_amout`.
    if (had) await api(`POST /shopping/list/${list.id}/product/${had.id}`, { checked: true });
    const swapped = await api('POST /plan/diet/shopping/extended/exchange-product-and-meals', {
      shopping_list_id: list.id,
      shopping_product_id: id,
      ingredient_dst_id: pear.id,
      meals: linksOf(in_meals.my),
      partnerMeals: linksOf(in_meals.partner),
    });
    [list] = swapped.body.items;
    const pears = list.products.filter((product: any) => product.title === 'Gruszka');
    // The new portion joins the pears that were there instead of becoming a second product.
    expect(pears).toHaveLength(1);
    expect(pears[0]).toMatchObject({ checked: false, bought_amout: had?.amount ?? null });
    expect(gramsOf(pears[0])).toBeCloseTo((had ? gramsOf(had) : 0) + pear.amount, 3);
    expect(list.products.map((product: any) => product.title)).not.toContain(title);
    await expectSameAsPlan();
  }

  await service.control.setClock('2027-01-30T12:00:00Z'); // the plan has left these days behind
  // Reading the list is what brings `show_in_diet` up to date: `findList` asks the plan whether it
  // still has the first day.
  const [old] = (await api(`GET /shopping/list/${list.id}`)).body.items;
  expect(old.show_in_diet).toBe(false);
});
