/*
 * Registers the routes through which an account lists, creates, edits and deletes its own meals
 * and products. Each writing handler takes the account's state from stateOf, checks the body
 * against a valibot schema and changes the state in place. Pictures pass through takePicture when
 * a form is saved and through dropPicture on deletion; both consult the same account's diary,
 * because its entries hold picture addresses of their own. Meals are answered as the whole list, a
 * product on its own in the shape that answer gives it.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { isBarcode } from '../../../src/core/forms/isBarcode';
import type { DiaryState } from '../dietLog/DiaryState';
import { grams, picture } from './fields';
import { inCatalogueForm, type OwnMeal, type OwnProduct, updateVariants } from './ownItems';
import type { ProductsState } from './ProductsState';

/**
 * Energy has no default here, while the other three count as 0 when they are missing or null.
 */
const macros = {
  macro_energy: grams,
  macro_fats: v.nullish(grams, 0),
  macro_carbohydrates: v.nullish(grams, 0),
  macro_proteins: v.nullish(grams, 0),
};

const Meal = v.object({
  ...macros,
  title: v.pipe(v.string(), v.trim(), v.nonEmpty('Proszę podać nazwę posiłku.')),
  weight: grams,
  image: picture,
});

/**
 * The name is trimmed before its length is checked, so 64 characters between blanks pass. An empty
 * gtin skips the barcode check, and a numeric one is made text for that check only.
 */
const ProductFields = v.object({
  ...macros,
  name: v.pipe(
    v.string(),
    v.trim(),
    v.nonEmpty('Proszę podać nazwę produktu.'),
    v.maxLength(64, 'Nazwa produktu może mieć maksymalnie 64 znaki.'),
  ),
  brand: v.nullish(v.string(), ''),
  category: v.nullish(v.string(), null),
  gtin: v.nullish(
    v.pipe(
      v.union([v.string(), v.number()]),
      v.check((code) => code === '' || isBarcode(String(code)), 'Błędny kod produktu'),
    ),
    null,
  ),
  image: picture,
  allow_public: v.optional(v.boolean(), false),
  variants: v.nullish(v.array(v.object({ name: v.string(), weight: grams })), []),
});

/**
 * The sum may exceed 100 by one gram: 40 + 35 + 26 = 101 passes, 40 + 35 + 26.5 is refused. The
 * forward reports the refusal under macro_carbohydrates, so the form has a field to show it at.
 */
const ProductForm = v.pipe(
  ProductFields,
  v.forward(
    v.check(
      ({ macro_fats, macro_carbohydrates, macro_proteins }) =>
        macro_fats + macro_carbohydrates + macro_proteins <= 101,
      'W 100 g nie zmieści się tyle tłuszczów, węglowodanów i białek.',
    ),
    ['macro_carbohydrates'],
  ),
);

type Picture = OwnProduct['image'];

/** Products and meals people describe themselves. */
export function registerOwnItems(
  service: DemoService,
  stateOf: (account: Account) => ProductsState,
): void {
  const { api, pictures } = service;
  // Callers write to what this returns, so it has to be the kept state itself and not a copy.
  const diaryOf = (account: Account) => service.keptBy<DiaryState>('diary', account);

  /** The diary shows its entries with the picture that the product has now. */
  const takePicture = (image: unknown, current: Picture, call: SignedInCall): Picture => {
    // A data: address is a new picture, and null or an empty string takes the picture away.
    // Anything else, such as the current address sent back or no value at all, leaves it as it is.
    const isNew = typeof image === 'string' && image.startsWith('data:');
    if (!isNew && image !== null && image !== '') return current;
    const next = isNew ? { uri: pictures.add(image, call) } : null;
    if (current) {
      // Entries are matched by the old address, so they are moved to the new one, or emptied,
      // before that picture is removed.
      for (const entry of diaryOf(call.account).entries) {
        if (entry.img === current.uri) entry.img = next?.uri ?? '';
      }
      pictures.remove(current.uri);
    }
    return next;
  };
  /** What was eaten keeps its picture. */
  const dropPicture = (image: Picture | undefined, account: Account) => {
    const isEaten = diaryOf(account).entries.some(({ img }) => img === image?.uri);
    if (image && !isEaten) pictures.remove(image.uri);
  };
  const answer = (product: OwnProduct) => {
    // The removed flag and hidden variants stay on the server, but inCatalogueForm gets the full
    // product.
    const { removed, variants, ...record } = product;
    const shown = variants.filter(({ hidden }) => !hidden);
    return {
      ...record,
      variants: shown.map(({ name, weight }) => ({ name, weight })),
      formatted: inCatalogueForm(product),
    };
  };
  // The id in a path is text, hence the comparison as strings.
  const requireOwn = <Item extends { id: number }>(items: Item[], wanted: string): Item =>
    items.find(({ id }) => String(id) === wanted) ??
    fail(errorCodes.notFound, 'Nie znaleziono wskazanego wpisu.');

  api.get('/user/meals-and-products', ({ account }) => {
    const { ownMeals, ownProducts } = stateOf(account);
    return {
      meals: ownMeals,
      products: ownProducts.filter(({ removed }) => !removed).map(answer),
    };
  });

  for (const path of ['/user/meal', '/user/meal/:id']) {
    api.post(path, async (call) => {
      const state = stateOf(call.account);
      const id = call.param('id');
      // Without an id in the path this is a new meal; an unknown id is refused before the body is
      // read.
      const meal = id ? requireOwn(state.ownMeals, id) : undefined;
      const { image, ...values } = await call.read(Meal);
      const fields = { ...values, image: takePicture(image, meal?.image ?? null, call) };
      // Assigning into the meal keeps its id and its place in the list. Meals and products draw
      // new ids from the same counter.
      if (meal) Object.assign(meal, fields);
      else state.ownMeals.push({ id: ++state.lastId, ...fields });
      return { items: state.ownMeals };
    });
  }

  api.delete('/user/meal/:id', (call) => {
    const state = stateOf(call.account);
    const isIt = ({ id }: OwnMeal) => String(id) === call.param('id');
    // The picture has to be looked up before the meal leaves the list. An unknown id changes
    // nothing and is not refused, unlike with products.
    dropPicture(state.ownMeals.find(isIt)?.image, call.account);
    state.ownMeals = state.ownMeals.filter((meal) => !isIt(meal));
  });

  api.put('/diet/diary/user/product', async (call) => {
    const state = stateOf(call.account);
    const { name, image, variants, ...values } = await call.read(ProductForm);
    const product: OwnProduct = {
      ...values,
      variants: updateVariants([], variants),
      id: ++state.lastId,
      title: name,
      image: takePicture(image, null, call),
      removed: false,
    };
    state.ownProducts.push(product);
    return { Product: answer(product) };
  });

  api.post('/diet/diary/user/product/:id', async (call) => {
    const product = requireOwn(stateOf(call.account).ownProducts, call.param('id'));
    const { name, image, variants, ...values } = await call.read(ProductForm);
    // Existing variants are handed to updateVariants together with the new ones; id and removed
    // are not touched.
    Object.assign(product, values, {
      variants: updateVariants(product.variants, variants),
      title: name,
      image: takePicture(image, product.image, call),
    });
    return { Product: answer(product) };
  });

  api.post('/diet/diary/user/product/photo/:id', async (call) => {
    const product = requireOwn(stateOf(call.account).ownProducts, call.param('id'));
    const { image } = await call.read(v.object({ image: v.nullable(v.string()) }));
    product.image = takePicture(image, product.image, call);
    return { Product: answer(product) };
  });

  api.delete('/diet/diary/user/product/:id', (call) => {
    const product = requireOwn(stateOf(call.account).ownProducts, call.param('id'));
    // The product stays in ownProducts with this mark, and the listing above filters it out.
    product.removed = true;
    dropPicture(product.image, call.account);
    const diary = diaryOf(call.account);
    // Ids are compared together with the type, so an entry of another type with the same id stays.
    diary.lastAdded = diary.lastAdded.filter(
      ({ type, id }) => type !== 'user_product' || String(id) !== String(product.id),
    );
  });
}
