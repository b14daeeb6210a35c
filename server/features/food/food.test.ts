/** @jest-environment node */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { allFoods, findFood, findFoodByBarcode } from './catalogue';
import { isBarcode } from '../../../src/core/forms/isBarcode';
import { searchFoods } from './searchFoods';
import { fileOf } from './serveFoodPictures';

/** Their energy comes from alcohol and acids, or less of it than their carbohydrates promise. */
const OTHER_ENERGY = /^(Ocet|Ksylitol|Erytrytol|Guma do żucia|Otręby pszenne|Marakuja|Kapary)/;

// Gathers the foods that break a rule and compares them with an empty list, so a failure prints
// the offending entries themselves. Looking each food up by id and barcode also finds duplicates:
// a Map keeps the last of two equal keys, so the earlier food gets back another object and is
// reported.
test('the tables hold true figures, and every number stands for one food', () => {
  expect(allFoods.length).toBeGreaterThan(600);
  const mistakes = allFoods.flatMap((food) => {
    const [energy, proteins, fats, carbohydrates] = food.per100Grams;
    // For 10 g of protein, 5 g of fat and 20 g of carbohydrates this gives 40 + 45 + 80 = 165
    // kcal. A table figure of 180 passes, because 15 is below the tolerance of 30.6.
    const computed = 4 * proteins + 9 * fats + 4 * carbohydrates;
    const known = food.group === 'alkohole' || OTHER_ENERGY.test(food.name);
    // The sum may reach 101 to leave room for rounded figures. The energy tolerance is a flat 17
    // kcal up to 100 kcal and 17% above that. A macronutrient that isn't a number turns the first
    // comparison false, and a food without measures fails too, since an empty cell is read as an
    // empty label with 0 grams.
    const right =
      proteins + fats + carbohydrates <= 101 &&
      (known || Math.abs(computed - energy) <= Math.max(17, energy * 0.17)) &&
      Object.entries(food.measures).every(([label, grams]) => label && grams > 0) &&
      (!food.barcode || isBarcode(food.barcode)) &&
      (!food.picture || existsSync(join(__dirname, 'pictures', fileOf(food.picture)))) &&
      findFood(food.id) === food &&
      (!food.barcode || findFoodByBarcode(food.barcode) === food);
    return right ? [] : [food];
  });
  expect(mistakes).toEqual([]);
});

// The order of results is tested, so new foods or aliases can break a row. "ser biały" reaches
// "Twaróg półtłusty" by its alias "biały ser": both words match exactly, and only the different
// beginning adds 1 to its distance.
test.each([
  ['jablk', 'Jabłko'],
  ['JABŁKO', 'Jabłko'],
  ['gurt nat', 'Jogurt naturalny 2%'],
  ['makaron pel', 'Makaron pełnoziarnisty'],
  ['pomidorowa zupa', 'Zupa pomidorowa z makaronem'],
  ['jajka', 'Jajko'],
  ['ser biały', 'Twaróg półtłusty'],
  ['kurczak', 'Pierś z kurczaka'],
  ['oliwa', 'Oliwa z oliwek'],
  ['woda', 'Woda niegazowana'],
])('"%s" finds %s first', (text, name) => {
  expect(searchFoods(text)[0]?.name).toBe(name);
});

test('a search for nothing or nonsense finds nothing', () => {
  // Blank texts yield no words and return early. In "jabłko xyzzy" the second word is at distance
  // Infinity from everything, which makes the whole sum infinite however well the first one
  // matches.
  for (const text of ['', '  ', 'xyzzy', 'jabłko xyzzy']) expect(searchFoods(text)).toEqual([]);
});
