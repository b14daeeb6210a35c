import { findFood } from '../food/catalogue';
import type { DiaryEntry } from './DiaryEntry';
import type { DiaryState } from './DiaryState';
import { inCatalogueForm } from './ownItems';
import { type Product, productOf } from './Product';

/** A product by the words of a diary entry, with the entry's unit among its own; meals are no products. */
export function findLoggable(
  { ownProducts }: DiaryState,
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
