import { get, post, put, remove, segment } from '@/core/api/requests';
import { withoutNulls } from '@/core/api/withoutNulls';
import type {
  AnyId,
  DietLogAnswer,
  DietLogEntryRequest,
  OwnItemsAnswer,
  OwnMealsAnswer,
  OwnMealValues,
  OwnProductAnswer,
  OwnProductValues,
  Product,
  SentImage,
  UserMacroAnswer,
} from './records';

/** Every request about the food diary. */

// Entries

export const getAllAPI = () => get<DietLogAnswer>('/diet/diary').then(withoutNulls);

export const addProductAPI = (request: DietLogEntryRequest) =>
  put<DietLogAnswer>('/diet/diary', request).then(withoutNulls);

export const removeProductAPI = (request: DietLogEntryRequest) =>
  post<DietLogAnswer>('/diet/diary', request).then(withoutNulls);

// Products of the catalogue

/** The product of an entry, with the entry's unit and amount; null when there is none. */
export const getProductByKeyAPI = (key: AnyId) =>
  get<{ Product: Product | null }>(`/diet/diary/product/${segment(key)}`);

export const searchProductsAPI = (q: string, signal?: AbortSignal) =>
  post<{ suggestions: Product[] }>('/diet/diary/autocomplete', { q }, { signal });

/** Answers no `Product` when none has the barcode. */
export const searchProductsCodeAPI = (barcode: string) =>
  get<{ Product?: Product | null }>(`/diet/diary/${segment(barcode)}`);

export const proposeOwnImageToProductAPI = (image: SentImage, id: AnyId) =>
  post<unknown>(`diet/diary/product/custom/photo/${segment(id)}`, { image });

// The user's own meals and products

export const getOwnAllAPI = () => get<OwnItemsAnswer>('/user/meals-and-products');

/** Changes the meal with that id; without one it makes a new meal. */
export const addOwnMealAPI = (values: OwnMealValues, id: AnyId = '') =>
  post<OwnMealsAnswer>(`/user/meal/${segment(id)}`, values);

export async function removeOwnMealAPI(id: AnyId = ''): Promise<void> {
  await remove(`/user/meal/${segment(id)}`);
}

export const createOwnProductAPI = (values: OwnProductValues) =>
  put<OwnProductAnswer>('diet/diary/user/product', values);

export const updateOwnProductAPI = (values: OwnProductValues, id: AnyId) =>
  post<OwnProductAnswer>(`diet/diary/user/product/${segment(id)}`, values);

export const updateOwnProductImageAPI = (image: SentImage, id: AnyId) =>
  post<OwnProductAnswer>(`diet/diary/user/product/photo/${segment(id)}`, { image });

export async function removeOwnProductAPI(id: AnyId): Promise<void> {
  await remove(`diet/diary/user/product/${segment(id)}`);
}

// Daily intake targets

export const getUserMacroAPI = () => get<UserMacroAnswer>('/user/macro/list').then(withoutNulls);

/** Has the service work the targets out anew. */
export const calculateUserMacroAPI = () =>
  get<UserMacroAnswer>('/user/macro/calc').then(withoutNulls);
