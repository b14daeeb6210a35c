import { findFood } from '../food/catalogue';
import { inCatalogueForm } from '../products/ownItems';
import { type Product, productOf } from '../products/Product';
import type { ProductsState } from '../products/ProductsState';
import type { DiaryEntry } from './DiaryEntry';

/** A product by the words of a diary entry, with the entry's unit among its own; meals are no products. */
export function findLoggable(
  { ownProducts }: ProductsState,
  { type, id, variant_id }: Pick<DiaryEntry, 'type' | 'id' | 'variant_id'>,
  serviceAddress: string,
): Product | undefined {
  if (type === 'product' || type === 'ingredient') {
    const food = findFood(id);
    return food && productOf(food, serviceAddress);
  }
  if (type !== 'user_product') return undefined;
  const own = ownProducts.find((product) => String(product.id) === String(id));
  return own && inCatalogueForm(own, variant_id);
}
