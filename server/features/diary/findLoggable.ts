import { findInCatalogue } from './catalogue';
import type { EntryType } from './DiaryEntry';
import type { DiaryState } from './DiaryState';
import { inCatalogueForm } from './ownItems';
import type { Product } from './Product';

/** A product by the words of a diary entry; meals are no products. */
export function findLoggable(
  { ownProducts }: DiaryState,
  type: EntryType,
  id: number | string,
  serviceAddress: string,
): Product | undefined {
  if (type === 'product' || type === 'ingredient') return findInCatalogue(id, serviceAddress);
  if (type !== 'user_product') return undefined;
  const own = ownProducts.find((product) => String(product.id) === String(id));
  return own && inCatalogueForm(own);
}
