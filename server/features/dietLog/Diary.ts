import type { Product, ProductVariant } from '../products/Product';
import { type DiaryEntry, type EntryUnit, isMeal } from './DiaryEntry';
import type { DiaryState } from './DiaryState';

const LAST_ADDED = 20;

/** Names an entry: a day's slot holds one for each thing and unit. */
export type EntryName = Pick<DiaryEntry, 'date' | 'meal_lp' | 'type' | 'id' | 'variant_id'>;

/** The entries of one person and how they change. */
export class Diary {
  constructor(private readonly state: DiaryState) {}

  find(name: EntryName): DiaryEntry | undefined {
    return this.state.entries.find(
      (entry) =>
        entry.date === name.date &&
        entry.meal_lp === name.meal_lp &&
        entry.type === name.type &&
        String(entry.id) === String(name.id) &&
        entry.variant_id === name.variant_id,
    );
  }

  inSlot(date: string, slot: number): DiaryEntry[] {
    return this.state.entries.filter((entry) => entry.date === date && entry.meal_lp === slot);
  }

  /** Raises the amount; what was eaten before keeps the nutrients it had then. */
  add(name: EntryName, unit: EntryUnit, value: number): void {
    const entry = this.find(name);
    const more = amountOf(unit, value);
    if (!entry) this.insert({ ...name, ...more });
    else {
      Object.assign(entry, {
        ...more,
        value: entry.value + value,
        weight: entry.weight + more.weight,
        calories: entry.calories + more.calories,
        proteins: entry.proteins + more.proteins,
        fats: entry.fats + more.fats,
        carbohydrates: entry.carbohydrates + more.carbohydrates,
      });
    }
    this.remember(name, value);
  }

  set(name: EntryName, unit: EntryUnit, value: number): void {
    const entry = this.find(name);
    if (entry) Object.assign(entry, amountOf(unit, value));
    else this.insert({ ...name, ...amountOf(unit, value) });
    this.remember(name, value);
  }

  /** Takes an amount off; an entry of which nothing is left goes. */
  subtract(name: EntryName, value: number): void {
    const entry = this.find(name);
    if (!entry) return;
    const left = entry.value - value;
    // Amounts like 0.1 leave crumbs behind.
    if (left > 1e-6) Object.assign(entry, amountOf(unitOfEntry(entry), left));
    else this.state.entries = this.state.entries.filter((other) => other !== entry);
  }

  private insert(entry: Omit<DiaryEntry, 'key' | 'meal_order'>): void {
    const orders = this.inSlot(entry.date, entry.meal_lp).map((other) => other.meal_order);
    this.state.entries.push({
      ...entry,
      key: ++this.state.lastId,
      meal_order: Math.max(0, ...orders) + 1,
    });
  }

  private remember(name: EntryName, value: number): void {
    if (isMeal(name)) return;
    const { type, id, variant_id } = name;
    const others = this.state.lastAdded.filter(
      (added) =>
        added.type !== type || String(added.id) !== String(id) || added.variant_id !== variant_id,
    );
    this.state.lastAdded = [{ type, id, variant_id, value }, ...others].slice(0, LAST_ADDED);
  }
}

/** What an entry of the product holds per unit of this variant. */
export function unitOfProduct(product: Product, variant: ProductVariant): EntryUnit {
  const { calories, proteins, fats, carbohydrates } = product.per_gram;
  return {
    title: product.value,
    img: product.img,
    variant_label: variant.label,
    weight: variant.value,
    calories: calories * variant.value,
    proteins: proteins * variant.value,
    fats: fats * variant.value,
    carbohydrates: carbohydrates * variant.value,
  };
}

export function unitOfEntry(entry: DiaryEntry): EntryUnit {
  return amountOf(entry, 1 / entry.value);
}

function amountOf(unit: EntryUnit, value: number): EntryUnit & { value: number } {
  const { variant_label, title, img } = unit;
  return {
    variant_label,
    title,
    img,
    value,
    weight: unit.weight * value,
    calories: unit.calories * value,
    proteins: unit.proteins * value,
    fats: unit.fats * value,
    carbohydrates: unit.carbohydrates * value,
  };
}
