/*
 * Runs loading, saving and removing of the user's own meals and products on the real store with
 * faked answers. A change goes to the service first and the store follows the answer, while the
 * recorded requests show what was sent and in which order. The cases go from repeated loads to
 * incomplete answers, lost connections, overlapping changes and refusals. All tests but the first
 * fill the store with `loadOwnItems` before they change anything.
 */
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import type { OwnMeal, OwnMealValues, OwnProduct, OwnProductValues } from '../records';
import { loadOwnItems } from '../store';
import { getOwnAll } from './getOwnAll';
import { v22addOwnMeal, v22removeOwnMeal } from './ownMeals';
import { v22addOrUpdateProduct, v22removeOwnProduct, v22updateProductImage } from './ownProducts';

const ALL = '/user/meals-and-products';
const PRODUCTS = 'diet/diary/user/product';

/**
 * Holds just the fields that the tests look at. The empty title makes it visible when an answer
 * has replaced an item.
 */
const meal = (id: number | string, title = '') => ({ id, title }) as OwnMeal;
const product = (id: number | string, title = '') => ({ id, title }) as OwnProduct;
const mealValues = { title: 'Kanapka' } as OwnMealValues;
const productValues = { name: 'Chleb' } as OwnProductValues;

const own = () => store.getState().products;
const sent = () => requestsTo().map(({ method, path }) => `${method} ${path}`);

// The whole file shares one store, so signing out is what parts a test from the one before.
beforeEach(() => {
  store.dispatch(signedOut());
});

test('own items are loaded once, and by force at any time', async () => {
  answer(ALL, { meals: [meal(1)], products: [product(2)] });
  // Not awaited, so that the pending state can be seen and other loads can overlap with it.
  const loading = store.dispatch(getOwnAll());
  expect(own()).toMatchObject({ loaded: false, pending: true });
  await store.dispatch(getOwnAll());
  await Promise.all([loading, store.dispatch(getOwnAll(true))]);
  await store.dispatch(getOwnAll());
  // Four calls make two requests, the first and the forced one. A plain call sends nothing while a
  // load is pending or once the items are there.
  expect(requestsTo(ALL)).toHaveLength(2);
  expect(own()).toMatchObject({
    loaded: true,
    pending: false,
    ownMeals: [meal(1)],
    ownProducts: [product(2)],
  });

  loseConnection(ALL);
  await expect(store.dispatch(getOwnAll(true))).rejects.toBe(CONNECTION_MESSAGE);
  // A failed reload keeps the old meals on show but takes back `loaded`, so the next plain load
  // asks again.
  expect(own()).toMatchObject({ loaded: false, pending: false, ownMeals: [meal(1)] });
});

test('saving an own meal brings all of them; removing takes one out', async () => {
  // Marks the lists as loaded though they are empty; otherwise `knownIds` would load them before
  // the first save and one more request would turn up in `sent()`.
  store.dispatch(loadOwnItems({}));
  answer('/user/meal/', { items: [meal(12, 'Kanapka'), meal(13)] });
  // The keys differ from save to save, as a repeated one could pass for another try at the same
  // new meal.
  await store.dispatch(v22addOwnMeal(mealValues, undefined, 'a'));
  expect(own()).toMatchObject({ ownMeals: [{ title: 'Kanapka' }, { id: 13 }] });
  answer('/user/meal/12', { items: [meal(12, 'Tost'), meal(13)] });
  await store.dispatch(v22addOwnMeal(mealValues, 12, ''));
  expect(own().ownMeals[0]!.title).toBe('Tost');
  // The id is a text here while the store holds the number 12; both mean the same meal.
  await store.dispatch(v22removeOwnMeal('12'));
  expect(own().ownMeals).toMatchObject([meal(13)]);
  expect(sent()).toEqual(['POST /user/meal/', 'POST /user/meal/12', 'DELETE /user/meal/12']);
});

test('own products change one by one, whether their ids are numbers or texts', async () => {
  store.dispatch(loadOwnItems({ products: [product(1), product(7, 'Chleb')] }));
  answer(PRODUCTS, { Product: product(8, 'Bułka') });
  await store.dispatch(v22addOrUpdateProduct(productValues, undefined, 'b'));
  answer(`${PRODUCTS}/7`, { Product: product('7', 'Chleb żytni') });
  await store.dispatch(v22addOrUpdateProduct(productValues, 7, ''));
  // The corrected product keeps its place although its id came back as a text, and the new one
  // goes to the end.
  expect(own().ownProducts).toMatchObject([
    product(1),
    product('7', 'Chleb żytni'),
    product(8, 'Bułka'),
  ]);

  answer(`${PRODUCTS}/photo/7`, { Product: product(7) });
  await store.dispatch(v22updateProductImage(null, 7));
  expect(own().ownProducts[1]!.title).toBe('');
  await store.dispatch(v22removeOwnProduct('7'));
  expect(own().ownProducts.map(({ id }) => id)).toEqual([1, 8]);
  // A new product goes out with PUT and a correction with POST, unlike meals, where both are POST.
  expect(sent()).toEqual([
    `PUT ${PRODUCTS}`,
    `POST ${PRODUCTS}/7`,
    `POST ${PRODUCTS}/photo/7`,
    `DELETE ${PRODUCTS}/7`,
  ]);
  // Taking the photo away is said with an explicit `null`, not by leaving the field out.
  expect(requestsTo(`${PRODUCTS}/photo/7`)[0]!.data).toEqual({ image: null });
});

test.each([true, false])(
  'a product that is public: %s, stays so when it is corrected',
  async (is) => {
    store.dispatch(loadOwnItems({ products: [{ ...product(7), allow_public: is }] }));
    answer(`${PRODUCTS}/7`, { Product: product(7) });
    await store.dispatch(v22addOrUpdateProduct(productValues, 7, ''));
    // `productValues` says nothing about being public, so the flag sent has to come from the
    // product in the store.
    expect(requestsTo(`${PRODUCTS}/7`)).toMatchObject([{ data: { allow_public: is, image: '' } }]);
  },
);

test('own items are loaded anew when the answer to a save lacks them', async () => {
  store.dispatch(loadOwnItems({ meals: [meal(1)], products: [product(7)] }));
  answer('/user/meal/', {});
  // An empty list where the product should be counts as an answer without one.
  answer(PRODUCTS, { Product: [] });
  answer(ALL, { meals: [meal(1), meal(2)], products: [product(7), product(8)] });
  await store.dispatch(v22addOwnMeal(mealValues, undefined, 'c'));
  expect(own().ownMeals).toHaveLength(2);
  // A third product tells this reload from the one after the meal was saved, which had already
  // brought two.
  answer(ALL, { meals: [meal(1), meal(2)], products: [product(7), product(8), product(9)] });
  await store.dispatch(v22addOrUpdateProduct(productValues, undefined, 'd'));
  expect(own().ownProducts).toHaveLength(3);

  // Both the removal and the reload lose the connection, so nobody knows whether the product is
  // gone. The lists then no longer count as loaded, which is why the plain load below sends a
  // request.
  for (const path of [`${PRODUCTS}/7`, ALL]) loseConnection(path);
  await expect(store.dispatch(v22removeOwnProduct(7))).rejects.toBeDefined();
  answer(ALL, { meals: [], products: [product(8)] }); // it was removed
  await store.dispatch(getOwnAll()); // as whoever looks next does
  expect(own().ownProducts).toHaveLength(1);
});

test('what is removed while its last change is on the way stays removed', async () => {
  store.dispatch(loadOwnItems({ meals: [meal(1)], products: [product(7)] }));
  answer('/user/meal/1', { items: [meal(1)] });
  answer(`${PRODUCTS}/photo/7`, { Product: product(7) });
  answer(`${PRODUCTS}/7`);
  const releases = [holdAnswers('/user/meal/1'), holdAnswers(`${PRODUCTS}/photo/7`)];
  // Sent off together without waiting. Meals and products have a queue each, in which the removal
  // waits for the change before it; if it overtook that change, the late answer would bring the
  // item back.
  const changes = [
    store.dispatch(v22addOwnMeal(mealValues, 1, '')),
    store.dispatch(v22updateProductImage(null, 7)),
    store.dispatch(v22removeOwnMeal(1)),
    store.dispatch(v22removeOwnProduct(7)),
  ];
  await new Promise((resolve) => setTimeout(resolve, 20)); // the removals would be answered by now
  releases.forEach((release) => release());
  await Promise.all(changes);
  expect(own()).toMatchObject({ ownMeals: [], ownProducts: [] });
});

test('what the service refuses changes nothing', async () => {
  store.dispatch(loadOwnItems({ meals: [meal(1)], products: [product(1)] }));
  const before = own();
  // Three paths serve five changes, as correcting and removing an item share one.
  for (const path of ['/user/meal/1', `${PRODUCTS}/1`, `${PRODUCTS}/photo/1`]) {
    answer(path, { errno: 1, error: 'Błąd' });
  }
  for (const change of [
    v22addOwnMeal(mealValues, 1, ''),
    v22removeOwnMeal(1),
    v22addOrUpdateProduct(productValues, 1, ''),
    v22updateProductImage(null, 1),
    v22removeOwnProduct(1),
  ]) {
    await expect(store.dispatch(change)).rejects.toMatchObject({ error: 'Błąd' });
  }
  // `toBe` asks for the very same object: a refusal is an answer, so the lists aren't even marked
  // for a reload as they are after a lost one.
  expect(own()).toBe(before);
});
