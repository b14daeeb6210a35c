import type { Product, ProductVariant } from './records';

/** How the app reads a `Product`, whether it was searched, scanned, looked up or logged before. */

const GRAMS: ProductVariant = { id: 0, value: 1, label: 'g' };

/** What its amount can be given in, grams first. One that came without any unit has grams alone. */
export const unitsOf = ({ variants }: Pick<Product, 'variants'>): ProductVariant[] =>
  variants?.length ? variants : [GRAMS];

/** The place of the unit that came with the product; -1 when it isn't one of its units any more. */
export const selectedUnitIndex = (
  product: Pick<Product, 'variants' | 'selected_variant_id'>,
): number =>
  unitsOf(product).findIndex(({ id }) => String(id) === String(product.selected_variant_id ?? 0));

/** A unit where one chooses it. */
export const unitLabel = (label: string): string => (label === 'g' ? 'gramy (g)' : label);

/** The amount that came with the product: "150 g", "2 × plaster". */
export function selectedAmount(product: Product): string {
  const amount = product.selected_variant_value ?? '';
  if (!Number(product.selected_variant_id ?? 0)) return `${amount} g`;
  const unit = unitsOf(product)[selectedUnitIndex(product)];
  return unit ? `${amount} × ${unit.label}` : String(amount);
}

/** Whether the product has a picture of its own. */
export const hasPicture = (img: string | null | undefined): img is string =>
  Boolean(img) && !img!.includes('empty_product');
