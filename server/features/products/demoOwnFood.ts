/*
 * Sample products and meals of a person's own, in the shape that the products state keeps them.
 * The ids stay below 50,000, where `newProductsState` starts its `lastId`, so ids counted up from
 * there don't meet these. Products give their values per 100 g, so a 50 g slice of the first has
 * 142.5 kcal, while a meal's values are for its whole portion.
 */
import type { OwnProduct } from './ownItems';
import type { ProductsState } from './ProductsState';

/**
 * Spread first in each product, so a field written after it wins. `satisfies` checks the names and
 * types against `OwnProduct`.
 */
const plain = {
  brand: '',
  gtin: null,
  image: null,
  allow_public: false,
  removed: false,
} satisfies Partial<OwnProduct>;

/** What somebody who cooks at home has described. */
export const demoOwnFood: Pick<ProductsState, 'ownProducts' | 'ownMeals'> = {
  ownProducts: [
    {
      ...plain,
      id: 49_001,
      title: 'Chlebek bananowy',
      category: 'pieczywo',
      macro_energy: 285,
      macro_proteins: 6,
      macro_fats: 9,
      macro_carbohydrates: 45,
      variants: [{ id: 1, name: 'kromka', weight: 50, hidden: false }],
    },
    {
      ...plain,
      id: 49_002,
      title: 'Domowa granola z orzechami',
      category: 'zbożowe',
      macro_energy: 455,
      macro_proteins: 11,
      macro_fats: 21,
      macro_carbohydrates: 55.5,
      variants: [
        { id: 1, name: 'łyżka', weight: 12, hidden: false },
        { id: 2, name: 'garść', weight: 30, hidden: false },
      ],
    },
    {
      ...plain,
      id: 49_003,
      title: 'Pasta z ciecierzycy',
      category: 'strączkowe',
      macro_energy: 212,
      macro_proteins: 7,
      macro_fats: 12,
      macro_carbohydrates: 19,
      variants: [{ id: 1, name: 'łyżka', weight: 25, hidden: false }],
    },
  ],
  ownMeals: [
    {
      id: 49_011,
      title: 'Owsianka z jabłkiem i cynamonem',
      weight: 320,
      macro_energy: 362,
      macro_proteins: 12,
      macro_fats: 10,
      macro_carbohydrates: 56,
      image: null,
    },
    {
      id: 49_012,
      title: 'Sałatka z kaszą bulgur i fetą',
      weight: 350,
      macro_energy: 418,
      macro_proteins: 16,
      macro_fats: 18,
      macro_carbohydrates: 48,
      image: null,
    },
  ],
};
