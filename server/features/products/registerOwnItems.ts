import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { SignedInCall } from '../../core/Call';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { isBarcode } from '../../../src/core/forms/isBarcode';
import type { DiaryState } from '../dietLog/DiaryState';
import { grams, picture } from './fields';
import { inCatalogueForm, type OwnProduct, updateVariants } from './ownItems';
import type { ProductsState } from './ProductsState';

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

/** Products and meals people describe themselves. */
export function registerOwnItems(
  service: DemoService,
  stateOf: (account: Account) => ProductsState,
): void {
  const { api, pictures } = service;
  const takePicture = (
    image: unknown,
    current: { uri: string } | null,
    { request }: SignedInCall,
  ): { uri: string } | null => {
    if (image === null || image === '') return null;
    const isNew = typeof image === 'string' && image.startsWith('data:');
    return isNew ? { uri: pictures.add(image, request.url) } : current;
  };
  const answer = (product: OwnProduct) => {
    const { removed, variants, ...record } = product;
    const shown = variants.filter(({ hidden }) => !hidden);
    return {
      ...record,
      variants: shown.map(({ name, weight }) => ({ name, weight })),
      formatted: inCatalogueForm(product),
    };
  };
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
      const meal = id ? requireOwn(state.ownMeals, id) : undefined;
      const { image, ...values } = await call.read(Meal);
      const fields = { ...values, image: takePicture(image, meal?.image ?? null, call) };
      if (meal) Object.assign(meal, fields);
      else state.ownMeals.push({ id: ++state.lastId, ...fields });
      return { items: state.ownMeals };
    });
  }

  api.delete('/user/meal/:id', (call) => {
    const state = stateOf(call.account);
    state.ownMeals = state.ownMeals.filter(({ id }) => String(id) !== call.param('id'));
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
    product.removed = true;
    const diary = service.keptBy<DiaryState>('diary', call.account);
    diary.lastAdded = diary.lastAdded.filter(
      ({ type, id }) => type !== 'user_product' || String(id) !== String(product.id),
    );
  });
}
