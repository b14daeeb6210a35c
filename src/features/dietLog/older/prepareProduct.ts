import type { Product } from '@/features/products/records';
import type { DietLogEntryRequest, DietLogItem } from '../records';

/** A product, or a diary entry that is shown like one. */
export type ModalRecord = Omit<Product, 'type' | 'id'> &
  Pick<DietLogItem, 'id' | 'type'> & {
    mode?: DietLogEntryRequest['mode'];
    /** The amount of an entry that is there already. */
    selected_value?: string;
    allowRemove?: boolean;
  };

/** The entry of a meal becomes a product with one unit: a portion. */
export function prepareProduct(record: ModalRecord | DietLogItem): ModalRecord {
  if (!('title' in record)) return record;
  const { title, value, variant_label, weight = 0 } = record;
  const perGram = (total: number) => (weight ? total / weight : 0);
  return {
    ...record,
    value: title,
    selected_value: String(value),
    selected_variant_id: 0,
    variants: [{ id: 0, value: value ? Math.trunc(weight / value) : 0, label: variant_label }],
    per_gram: {
      calories: perGram(record.calories),
      proteins: perGram(record.proteins),
      fats: perGram(record.fats),
      carbohydrates: perGram(record.carbohydrates),
    },
  };
}
