import { ask, get, post, put, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import {
  Product,
  SentImage,
  OwnItemsAnswer,
  OwnMealValues,
  OwnMealsAnswer,
  OwnProductValues,
  OwnProductAnswer,
} from './records';

// Products of the catalogue

type Found = { Product?: Product | null };

/** For no product the service may send something empty: {}, [] or "". */
const onlyProducts = ({ Product: product }: Found): { Product: Product | null } => ({
  Product: product?.id === undefined ? null : product,
});

/** The product of an entry, with the entry's unit and amount; null when there is none. */
export const getProductByKeyAPI = (key: RecordId) =>
  get<Found>(`/diet/diary/product/${segment(key)}`).then(onlyProducts);

export const searchProductsAPI = (q: string, signal?: AbortSignal) =>
  ask<{ suggestions: Product[] }>('/diet/diary/autocomplete', { q }, { signal });

/** Answers no `Product` when none has the barcode. */
export const searchProductsCodeAPI = (barcode: string) =>
  get<Found>(`/diet/diary/${segment(barcode)}`).then(onlyProducts);

export const proposeOwnImageToProductAPI = (image: SentImage, id: RecordId) =>
  post<unknown>(`diet/diary/product/custom/photo/${segment(id)}`, { image });

// The user's own meals and products

export const getOwnAllAPI = () => get<OwnItemsAnswer>('/user/meals-and-products');

/** Changes the meal with that id; without one it makes a new meal. */
export const addOwnMealAPI = (values: OwnMealValues, id: RecordId = '') =>
  post<OwnMealsAnswer>(`/user/meal/${segment(id)}`, values);

export const removeOwnMealAPI = (id: RecordId) => remove<unknown>(`/user/meal/${segment(id)}`);

export const createOwnProductAPI = (values: OwnProductValues) =>
  put<OwnProductAnswer>('diet/diary/user/product', values);

export const updateOwnProductAPI = (values: OwnProductValues, id: RecordId) =>
  post<OwnProductAnswer>(`diet/diary/user/product/${segment(id)}`, values);

export const updateOwnProductImageAPI = (image: SentImage, id: RecordId) =>
  post<OwnProductAnswer>(`diet/diary/user/product/photo/${segment(id)}`, { image });

export const removeOwnProductAPI = (id: RecordId) =>
  remove<unknown>(`diet/diary/user/product/${segment(id)}`);
