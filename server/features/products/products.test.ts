/** @jest-environment node */
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
let api: ReturnType<typeof apiOf>;
let login: string;

beforeAll(async () => {
  service = await startDemoService({ control: true });
});
// Each test gets a new account, so what one logs or describes doesn't show up in another's lists.
// The service itself is shared by them all.
beforeEach(async () => {
  const account = await service.control.account();
  login = account.login;
  api = apiOf(service.url, account.token);
});
afterAll(() => service.close());

/**
 * The base for diary entries; tests spread it and override what differs.
 */
const apple = { date: '2027-01-05', meal_lp: 2, id: 945, type: 'ingredient' };
const log = async (entry: object) => (await api('PUT /diet/diary', entry)).body;

test('finds products by name, barcode and entry', async () => {
  const names = async (q: string) =>
    (await api('POST /diet/diary/autocomplete', { q })).body.suggestions.map(
      ({ value }: any) => value,
    );
  // Typed without Polish letters, the word still has to find the name that has them.
  expect((await names('jablk'))[0]).toBe('Jabłko');
  expect(await names(' ')).toEqual([]);
  const byCode = async (code: string) => (await api(`GET /diet/diary/${code}`)).body.Product;
  expect(await byCode('5900000009766')).toMatchObject({ value: 'Serek wiejski', type: 'product' });
  // An unknown barcode is an ordinary answer with null, not an error.
  expect(await byCode('5900000000000')).toBeNull();

  const benchmark = await service.control.account({
    state: { products: { resultsPerSearch: 2000 } },
  });
  const many = await apiOf(service.url, benchmark.token)('POST /diet/diary/autocomplete', {
    q: 'ser',
  });
  // The catalogue's foods are repeated to reach 2000, so this holds only if every copy gets an id
  // of its own.
  expect(new Set(many.body.suggestions.map(({ id }: any) => id)).size).toBe(2000);

  // The entry's key, unlike the product's id, brings back the unit and the amount it was logged
  // with.
  const [{ key }] = (await log({ ...apple, value: 2, variant_id: 1 })).items;
  expect((await api(`GET /diet/diary/product/${key}`)).body.Product).toMatchObject({
    id: 945,
    selected_variant_id: 1,
    selected_variant_value: 2,
  });
  expect((await api('GET /diet/diary/product/1')).body.Product).toBeNull();
});

test('an own product can be logged, changed and removed without harm to the diary', async () => {
  const form = {
    name: 'Ciasto babci',
    macro_energy: 400,
    macro_fats: '12,5',
    image: 'data:image/png;base64,aGVq',
    variants: [{ name: 'porcja', weight: 80 }],
  };
  const { Product: own } = (await api('PUT /diet/diary/user/product', form)).body;
  // "12,5" is sent as people type it, with a comma, and has to come back as a number.
  expect(own).toMatchObject({ title: form.name, macro_fats: 12.5, formatted: { id: own.id } });
  expect((await fetch(own.image.uri)).status).toBe(200);
  const photo = await api(`POST /diet/diary/user/product/photo/${own.id}`, { image: null });
  expect(photo.body.Product.image).toBeNull();
  // Taking the picture away also stops its old address from being served.
  expect((await fetch(own.image.uri)).status).toBe(404);

  // The diary shows the picture that the product has now.
  const { image } = form;
  await api(`POST /diet/diary/user/product/photo/${own.id}`, { image });
  const entry = { ...apple, id: own.id, type: 'user_product', variant_id: 1, value: 1 };
  const [{ key, calories, img }] = (await log(entry)).items;
  // 400 kcal per 100 g × 80 g in one "porcja" = 320.
  expect(calories).toBe(320);
  await api(`POST /diet/diary/user/product/photo/${own.id}`, { image });
  // Even the same image sent again gets a new address, so the one returned when logging is dead.
  // The diary has to look the picture up afresh, which the next lines check.
  expect((await fetch(img)).status).toBe(404);
  const shown = async () => (await api('GET /diet/diary')).body.items[0].img;
  expect((await fetch(await shown())).status).toBe(200);

  // The unit is taken out of the product: what was logged in it stays, and can still be corrected.
  const changed = await api(`POST /diet/diary/user/product/${own.id}`, {
    ...form,
    image: own.image.uri,
    variants: [{ name: 'sztuka', weight: 40 }],
  });
  // "porcja" is hidden but keeps id 1, so "sztuka" gets 2. Id 0 is grams.
  expect(changed.body.Product.formatted.variants).toMatchObject([{ id: 0 }, { id: 2, value: 40 }]);
  // The hidden unit still counts 80 g, and `set` replaces the amount: 2 × 320 = 640, where adding
  // to the earlier 1 would give 960.
  expect((await log({ ...entry, value: 2, mode: 'set' })).items[0].calories).toBe(640);
  const { variants } = (await api(`GET /diet/diary/product/${key}`)).body.Product;
  // A unit taken out is listed again for an entry that was logged in it.
  expect(variants).toContainEqual({ id: 1, label: 'porcja', value: 80 });

  // The product leaves the lists of things to pick from, but the entry still needs its name and
  // picture.
  await api(`DELETE /diet/diary/user/product/${own.id}`);
  expect((await api('GET /diet/diary')).body.lastAdded).toEqual([]);
  expect((await api('GET /user/meals-and-products')).body.products).toEqual([]);
  expect((await api(`GET /diet/diary/product/${key}`)).body.Product.value).toBe(form.name);
  expect((await fetch(await shown())).status).toBe(200);
});

test('refuses an own product field by field', async () => {
  const form = { name: 'Chleb', macro_energy: 250, macro_carbohydrates: 50 };
  const refusal = async (fields: object) =>
    (await api('PUT /diet/diary/user/product', { ...form, ...fields })).body.error;
  expect(await refusal({ name: ' ' })).toEqual({ name: 'Proszę podać nazwę produktu.' });
  // One off in the last digit from the barcode found in the first test, so the check digit doesn't
  // match.
  expect(await refusal({ gtin: '5900000009767' })).toEqual({ gtin: 'Błędny kod produktu' });
  // 50 g of carbohydrates and 60 g of proteins make 110 g in 100 g. The message is filed under
  // carbohydrates, though proteins were what changed.
  expect(await refusal({ macro_proteins: 60 })).toEqual({
    macro_carbohydrates: 'W 100 g nie zmieści się tyle tłuszczów, węglowodanów i białek.',
  });
});

test('own meals are made without an id, changed with it', async () => {
  const image = 'data:image/png;base64,aGVq';
  const meal = { title: 'Kanapka', weight: 120, macro_energy: 300, image };
  const [{ id }] = (await api('POST /user/meal/', meal)).body.items;
  // The image is sent as data again, so `items` carries the picture's current address for the
  // check after the removal.
  const { items } = (await api(`POST /user/meal/${id}`, { ...meal, weight: 130 })).body;
  expect(items).toMatchObject([{ id, weight: 130, macro_fats: 0 }]);
  await api(`DELETE /user/meal/${id}`);
  // Unlike an own product's, a meal's picture goes away together with the meal.
  expect((await fetch(items[0].image.uri)).status).toBe(404);
  expect((await service.control.state(login)).state.products).toMatchObject({
    ownMeals: [],
  });
});
