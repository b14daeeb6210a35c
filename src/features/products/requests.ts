import { asList, asNumber } from '@/core/api/asSent';
import { ask, get, post, put, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import { wholeProduct, wholeProducts } from './product';
import type {
  OwnItems,
  OwnMeal,
  OwnMealValues,
  OwnProduct,
  OwnProductValues,
  Product,
  SentImage,
} from './records';

// Products of the catalogue

type Found = { Product?: Product };

/** For no product the service may send something empty: {}, [] or "". */
const onlyProducts = ({ Product: product }: Found): { Product: Product | null } => ({
  Product: product?.id === undefined ? null : wholeProduct(product),
});

/** The product of an entry, with the entry's unit and amount; null when there is none. */
export const getProductByKeyAPI = (key: RecordId) =>
  get<Found>(`/diet/diary/product/${segment(key)}`).then(onlyProducts);

export const searchProductsAPI = (q: string, signal?: AbortSignal) =>
  ask<{ suggestions?: Product[] }>('/diet/diary/autocomplete', { q }, { signal }).then(
    ({ suggestions }) => wholeProducts(suggestions),
  );

/** Answers no `Product` when none has the barcode. */
export const searchProductsCodeAPI = (barcode: string) =>
  get<Found>(`/diet/diary/${segment(barcode)}`).then(onlyProducts);

export const proposeOwnImageToProductAPI = (image: SentImage, id: RecordId) =>
  post<unknown>(`diet/diary/product/custom/photo/${segment(id)}`, { image });

// The user's own meals and products

/** Figures that a meal lacks stay undefined: a 0 would be saved by the meal's form. */
const wholeMeals = (sent: OwnMeal[] | undefined): OwnMeal[] =>
  asList(sent, ({ id }) => id !== undefined).map((meal) => ({
    ...meal,
    title: meal.title ?? '',
    weight: asNumber(meal.weight, 0),
    macro_energy: asNumber(meal.macro_energy, 0),
    macro_fats: asNumber(meal.macro_fats),
    macro_carbohydrates: asNumber(meal.macro_carbohydrates),
    macro_proteins: asNumber(meal.macro_proteins),
  }));

const isOwnProduct = (sent: OwnProduct | undefined): sent is OwnProduct => sent?.id !== undefined;

const wholeOwnProduct = (product: OwnProduct): OwnProduct => ({
  ...product,
  title: product.title ?? '',
  macro_energy: asNumber(product.macro_energy),
  macro_fats: asNumber(product.macro_fats),
  macro_carbohydrates: asNumber(product.macro_carbohydrates),
  macro_proteins: asNumber(product.macro_proteins),
  variants: asList(product.variants).flatMap(({ name, weight }) => {
    const grams = asNumber(weight);
    return grams ? [{ name, weight: grams }] : [];
  }),
  formatted: onlyProducts({ Product: product.formatted }).Product ?? undefined,
});

export const getOwnAllAPI = (): Promise<OwnItems> =>
  get<Partial<OwnItems>>('/user/meals-and-products').then(({ meals, products }) => ({
    meals: wholeMeals(meals),
    products: asList(products, isOwnProduct).map(wholeOwnProduct),
  }));

/**
 * Changes the meal with that id; without one it makes a new meal. Answers all meals; an empty list says
 * nothing of them.
 */
export const addOwnMealAPI = (values: OwnMealValues, id: RecordId = ''): Promise<OwnMeal[]> =>
  post<{ items?: OwnMeal[] }>(`/user/meal/${segment(id)}`, values).then(({ items }) =>
    wholeMeals(items),
  );

export const removeOwnMealAPI = (id: RecordId) => remove<unknown>(`/user/meal/${segment(id)}`);

/** The product as it is stored now, unless the answer lacks it. */
type Stored = { Product?: OwnProduct };
const storedProduct = ({ Product: product }: Stored) => ({
  product: isOwnProduct(product) ? wholeOwnProduct(product) : undefined,
});

export const createOwnProductAPI = (values: OwnProductValues) =>
  put<Stored>('diet/diary/user/product', values).then(storedProduct);

export const updateOwnProductAPI = (values: OwnProductValues, id: RecordId) =>
  post<Stored>(`diet/diary/user/product/${segment(id)}`, values).then(storedProduct);

export const updateOwnProductImageAPI = (image: SentImage, id: RecordId) =>
  post<Stored>(`diet/diary/user/product/photo/${segment(id)}`, { image }).then(storedProduct);

export const removeOwnProductAPI = (id: RecordId) =>
  remove<unknown>(`diet/diary/user/product/${segment(id)}`);
