import { asFlag, asList, asNumber } from '@/core/api/asSent';
import type { Product, ProductVariant } from './records';

/** How the app reads a `Product`, whether it was searched, scanned, looked up or logged before. */

const GRAMS: ProductVariant = { id: 0, value: 1, label: 'g' };

/** The product with all that the app reads in it, whatever the service has left out. */
export function wholeProduct(sent: Product): Product {
  const { value = '', per_gram, selected_variant_value } = sent;
  const units = asList(sent.variants, (unit) => asNumber(unit.value));
  return {
    ...sent,
    value,
    per_gram: {
      calories: asNumber(per_gram?.calories, 0),
      proteins: asNumber(per_gram?.proteins, 0),
      fats: asNumber(per_gram?.fats, 0),
      carbohydrates: asNumber(per_gram?.carbohydrates, 0),
    },
    variants: units.length
      ? units.map((unit) => ({ ...unit, value: asNumber(unit.value, 0), label: unit.label ?? '' }))
      : [GRAMS],
    selected_variant_value: asNumber(selected_variant_value),
    custom_photo: asFlag(sent.custom_photo),
  };
}

/** Products to choose from: one without a name is none. */
export const wholeProducts = (sent: Product[] | null | undefined): Product[] =>
  asList(sent, ({ id, value }) => id !== undefined && value).map(wholeProduct);

/** The place of the unit that came with the product; -1 when it isn't one of its units any more. */
export const selectedUnitIndex = ({
  variants,
  selected_variant_id = 0,
}: Pick<Product, 'variants' | 'selected_variant_id'>): number =>
  variants.findIndex(({ id }) => String(id) === String(selected_variant_id));

/** A unit where one chooses it. */
export const unitLabel = (label: string): string => (label === 'g' ? 'gramy (g)' : label);

/** The amount that came with the product: "150 g", "2 × plaster"; "" when none did. */
export function selectedAmount(product: Product): string {
  const { selected_variant_id = 0, selected_variant_value: amount } = product;
  if (amount === undefined) return '';
  if (!Number(selected_variant_id)) return `${amount} g`;
  const unit = product.variants[selectedUnitIndex(product)];
  return unit ? `${amount} × ${unit.label}` : String(amount);
}

/** Whether the product has a picture of its own. */
export const hasPicture = (img: string | undefined): img is string =>
  Boolean(img) && !img!.includes('empty_product');
