/*
 * Looks up foods by id, by barcode or by the beginnings of words, and gives them in the form the
 * diary uses. Each lookup ends in catalogueProduct, which turns values for 100 g into values for
 * one gram and builds picture addresses from the service address passed in. The two single lookups
 * give undefined when nothing fits, the search an empty list.
 */
import { productPictureUrl } from '../diet/pictures';
import { allProducts, type FoodProduct, findProduct } from '../diet/products';
import { type Product, variantsOf } from './Product';

const MOST_FOUND = 30;

/** Nobody has photographed these yet. */
const WITHOUT_PICTURE = new Set(['Baton owsiany z żurawiną', 'Odżywka białkowa waniliowa']);

function catalogueProduct(food: FoodProduct, serviceAddress: string): Product {
  // The order in per100Grams matters, as the values are told apart by position alone. 250 kcal in
  // 100 g become 2.5 per gram.
  const [calories, proteins, fats, carbohydrates] = food.per100Grams.map((value) => value / 100);
  const hasPicture = !WITHOUT_PICTURE.has(food.name);
  return {
    id: food.id,
    type: food.barcode ? 'product' : 'ingredient',
    value: food.name,
    img: hasPicture ? productPictureUrl(food.id, serviceAddress) : '',
    per_gram: {
      calories: calories!,
      proteins: proteins!,
      fats: fats!,
      carbohydrates: carbohydrates!,
    },
    variants: variantsOf(Object.entries(food.measures)),
    custom_photo: !hasPicture,
  };
}

export function findInCatalogue(id: number | string, serviceAddress: string): Product | undefined {
  const food = findProduct(id);
  return food && catalogueProduct(food, serviceAddress);
}

export function findByBarcode(barcode: string, serviceAddress: string): Product | undefined {
  const food = allProducts.find((product) => product.barcode === barcode);
  return food && catalogueProduct(food, serviceAddress);
}

/** Finds products that have a word beginning with each word of the query, typed with or without Polish letters. */
export function searchCatalogue(query: string, serviceAddress: string): Product[] {
  const wanted = wordsOf(query);
  // every() is true for an empty list, so a blank query would otherwise match the whole catalogue.
  if (!wanted.length) return [];
  // For "ser bia", "Ser biały" ranks before "Chudy ser biały", which merely contains the words.
  const rank = ({ name }: FoodProduct) => (plain(name).startsWith(plain(query).trim()) ? 0 : 1);
  return allProducts
    .filter(({ name }) => {
      const words = wordsOf(name);
      return wanted.every((start) => words.some((word) => word.startsWith(start)));
    })
    .sort((one, other) => rank(one) - rank(other) || one.name.localeCompare(other.name, 'pl'))
    .slice(0, MOST_FOUND)
    .map((food) => catalogueProduct(food, serviceAddress));
}

function wordsOf(text: string): string[] {
  return plain(text)
    .split(/[\s,%]+/)
    .filter(Boolean);
}

function plain(text: string): string {
  // NFD doesn't split ł into a letter and a mark, so it is replaced by hand, after lowercasing so
  // that Ł is covered too. "Żółty" becomes "zolty".
  return text.toLowerCase().replace(/ł/g, 'l').normalize('NFD').replace(/\p{M}/gu, '');
}
