import { keyValueStore } from '@/platform/keyValueStore';
import { wholeProducts } from '../product';
import type { Product } from '../records';

const KEY = '@caloriesTableHistory';
const MOST = 13;

const isSame = (one: Product, other: Product) =>
  one.type === other.type && String(one.id) === String(other.id);

/**
 * The products last looked up on this device, whoever was signed in, the latest first; a stored text
 * that is no list counts as none.
 */
export async function getFromHistory(): Promise<Product[]> {
  return wholeProducts(await keyValueStore.getJson(KEY));
}

/** The product comes to the front as it is now. */
export async function addToHistory(product: Product): Promise<Product[]> {
  const others = (await getFromHistory()).filter((other) => !isSame(other, product));
  const history = [product, ...others].slice(0, MOST);
  await keyValueStore.setJson(KEY, history);
  return history;
}

export const forgetHistory = () => keyValueStore.remove(KEY);
