import { inGrams, perGram, type Product } from './Product';

/** Energy and nutrients are those of 100 g. */
export interface OwnProduct {
  id: number;
  title: string;
  brand: string;
  category: string | null;
  gtin: string | number | null;
  macro_energy: number;
  macro_fats: number;
  macro_carbohydrates: number;
  macro_proteins: number;
  image: { uri: string } | null;
  allow_public: boolean;
  variants: OwnVariant[];
  /** Removed from the person's list; the diary's entries still need it. */
  removed: boolean;
}

/** A unit keeps its id for good: what was logged in it names it by that. */
export interface OwnVariant {
  id: number;
  name: string;
  weight: number;
  /** Taken out of the product. */
  hidden: boolean;
}

/** Energy and nutrients are those of one portion. */
export interface OwnMeal {
  id: number;
  title: string;
  weight: number;
  macro_energy: number;
  macro_fats: number;
  macro_carbohydrates: number;
  macro_proteins: number;
  image: { uri: string } | null;
}

/** `usedVariant` is listed even if the person has taken it out since. */
export function inCatalogueForm(own: OwnProduct, usedVariant?: number): Product {
  const { macro_energy, macro_proteins, macro_fats, macro_carbohydrates } = own;
  return {
    id: own.id,
    type: 'user_product',
    value: own.title,
    img: own.image?.uri ?? '',
    per_gram: perGram([macro_energy, macro_proteins, macro_fats, macro_carbohydrates]),
    variants: [
      inGrams,
      ...own.variants
        .filter(({ id, hidden }) => !hidden || id === usedVariant)
        .map(({ id, name, weight }) => ({ id, value: weight, label: name })),
    ],
    custom_photo: false,
  };
}

/** The product's units after its form was saved. */
export function updateVariants(
  known: OwnVariant[],
  wanted: { name: string; weight: number }[],
): OwnVariant[] {
  const next = known.map((variant) => {
    const kept = wanted.find(({ name }) => name === variant.name);
    return kept ? { ...variant, weight: kept.weight, hidden: false } : { ...variant, hidden: true };
  });
  for (const { name, weight } of wanted) {
    if (next.some((variant) => variant.name === name)) continue;
    next.push({ id: next.length + 1, name, weight, hidden: false });
  }
  return next;
}
