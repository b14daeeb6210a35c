import { allFoods } from './catalogue';
import type { Food } from './Food';

/** With fewer matches than this, words that are only alike count too: "ogórki" finds "Ogórek". */
const FEW = 8;

/** What people call some food, by its name or the first word of it. */
const otherWords: Record<string, string> = {
  Awokado: 'avocado',
  Batat: 'słodki ziemniak',
  Cappuccino: 'biała kawa',
  Espresso: 'mała kawa',
  Jabłko: 'jabłka',
  Jajko: 'jajka',
  Ketchup: 'keczup',
  Latte: 'biała kawa',
  Marchew: 'marchewka',
  'Napój typu cola bez cukru': 'zero',
  Papryczka: 'chilli',
  Pieczarki: 'grzyby',
  'Pierś z kurczaka': 'kurczak',
  'Sałatka jarzynowa': 'warzywna',
  Twaróg: 'biały ser',
  Woda: 'mineralna',
  Ziemniaki: 'kartofle',
};

const named = allFoods.map((food) => {
  const own = wordsOf(food.name);
  const others = otherWords[food.name] ?? otherWords[food.name.split(' ')[0]!] ?? '';
  return {
    food,
    names: [plain(food.name), plain(others)],
    length: own.filter((word) => word.length > 2).length, // "z", "na" and "2%" tell little
    words: [...own, ...wordsOf(others)],
  };
});

/** Finds food by parts of its name, typed with or without Polish letters; the best match first. */
export function searchFoods(text: string): Food[] {
  const start = plain(text).trim();
  const wanted = wordsOf(text);
  if (!wanted.length) return [];

  const search = (distance: (wanted: string, word: string) => number) =>
    named
      .map(({ food, names, length, words }) => {
        const distances = wanted.map((part) =>
          Math.min(...words.map((word) => distance(part, word))),
        );
        // Plain "Jajko" before all that is made of it.
        const further = 0.3 * Math.min(3, length - wanted.length);
        const sum = distances.reduce((total, value) => total + value, further);
        const isStart = names.some((name) => name.startsWith(start.slice(0, 4)));
        return { food, distance: sum + (isStart ? 0 : 1) };
      })
      .filter((match) => match.distance < Infinity)
      .sort((one, other) => one.distance - other.distance)
      .map(({ food }) => food);

  const found = search(distanceOf);
  return found.length < FEW ? search(likeness) : found;
}

/** 0 for the same word, more for its beginning and for a part of it. */
function distanceOf(wanted: string, word: string): number {
  if (word === wanted) return 0;
  if (word.startsWith(wanted)) return 1;
  return word.includes(wanted) ? 3 : Infinity;
}

/** Polish words change at their ends. */
function likeness(wanted: string, word: string): number {
  const stem = wanted.slice(0, Math.max(4, wanted.length - 2));
  return Math.min(distanceOf(wanted, word), word.startsWith(stem) ? 0.5 : Infinity);
}

function wordsOf(text: string): string[] {
  return plain(text)
    .split(/[\s.,%()-]+/)
    .filter(Boolean);
}

function plain(text: string): string {
  return text.toLowerCase().replace(/ł/g, 'l').normalize('NFD').replace(/\p{M}/gu, '');
}
