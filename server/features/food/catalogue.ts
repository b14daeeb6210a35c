import type { Food } from './Food';
import { readTable } from './readTable';

/** Among equally good matches of a search, those of earlier tables come first. */
const tables = [
  'owoce',
  'warzywa',
  'pieczywo',
  'tluszcz',
  'nabial',
  'jaja',
  'mieso',
  'wedliny',
  'ryby',
  'zbozowe',
  'straczkowe',
  'nasiona-orzechy',
  'zupy',
  'dania-domowe',
  'napoje',
  'przetwory',
  'przyprawy',
  'slodycze',
  'przekaski',
  'alkohole',
  'mrozonki',
  'dania-gotowe',
  'restauracje',
  'odzywki',
];

/** Everything there is to eat: the plan, the diary, shopping lists and barcodes all read this. */
export const allFoods: readonly Food[] = tables.flatMap(readTable);

const byId = new Map(allFoods.map((food) => [food.id, food]));
const byName = new Map(allFoods.map((food) => [food.name, food]));
const byBarcode = new Map(allFoods.map((food) => [food.barcode, food]));

export function findFood(id: number | string): Food | undefined {
  return byId.get(Number(id));
}

export function findFoodByBarcode(barcode: string): Food | undefined {
  return barcode ? byBarcode.get(barcode) : undefined;
}

/** For our own tables, which name food as the catalogue does. */
export function foodNamed(name: string): Food {
  const food = byName.get(name);
  if (!food) throw new Error(`The catalogue has no "${name}"`);
  return food;
}
