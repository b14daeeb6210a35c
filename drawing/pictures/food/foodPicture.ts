/*
 * Turns a food name from the tables into a picture. The first word is tried as a pack, then as a
 * way of serving, and at last as a food of its own, so a word known to several tables is taken by
 * the first that fits. Drawings from the food modules are merged into one table, where a later
 * module wins if two use the same name. Names that nothing can draw throw an error instead of
 * giving an empty picture.
 */
import { bread } from './bread';
import { contents } from './contents';
import { dairyAndEggs } from './dairyAndEggs';
import { bowlDishes, plates, soups } from './dishes';
import { drinks } from './drinks';
import { fastFood } from './fastFood';
import { fish } from './fish';
import { fruit } from './fruit';
import { bowls, grainFoods } from './grains';
import { hasIcon, icon } from './icon';
import { grounded } from '../lighting';
import { mains } from './mains';
import { meat } from './meat';
import { nuts } from './nuts';
import { packs } from './packs';
import type { Drawings } from './pieces';
import { snacks, sweets } from './sweets';
import { vegetables } from './vegetables';

/** Foods drawn by themselves; all others are icons. */
const foods: Drawings = {
  ...mains,
  ...fruit,
  ...vegetables,
  ...bread,
  ...grainFoods,
  ...dairyAndEggs,
  ...meat,
  ...fish,
  ...nuts,
  ...sweets,
  ...snacks,
  ...drinks,
  ...fastFood,
  ...contents,
};

/**
 * The first word of a name picks the set and the second picks the dish within it.
 */
const served: Record<string, Drawings> = {
  bowl: bowls,
  soup: soups,
  plate: plates,
  salad: bowlDishes,
};

/** Colours of packs, by the words that the food tables use. */
const colours: Record<string, string> = {
  black: '#2c3044',
  blue: '#3f8fd6',
  brown: '#7a4426',
  gold: '#dba32c',
  green: '#5fae3d',
  grey: '#9aa5b5',
  navy: '#27406f',
  orange: '#f2861f',
  pink: '#f27a9c',
  red: '#d8343c',
  sky: '#7cc4ee',
  violet: '#8a5fc2',
  white: '#f3f1ea',
  yellow: '#f6c52e',
};

/** The colour of a pack goes with what is in it, unless the name says another. */
const usualColour: Record<string, keyof typeof colours> = {
  almonds: 'gold',
  apricot: 'orange',
  banana: 'yellow',
  basil: 'green',
  beetroot: 'red',
  blackcurrant: 'violet',
  blueberries: 'violet',
  caramel: 'gold',
  carrot: 'orange',
  chickpeas: 'gold',
  'chocolate-bar': 'brown',
  coconut: 'sky',
  coffee: 'brown',
  cranberry: 'red',
  dates: 'brown',
  grapefruit: 'red',
  'green-apple': 'green',
  hazelnuts: 'brown',
  lemon: 'yellow',
  mango: 'orange',
  muesli: 'gold',
  oats: 'gold',
  peach: 'orange',
  peanuts: 'gold',
  pineapple: 'yellow',
  plum: 'violet',
  raspberry: 'pink',
  'red-apple': 'red',
  'sour-cherry': 'red',
  strawberry: 'pink',
  tangerine: 'orange',
  tomato: 'red',
  vanilla: 'yellow',
};

/** Draws what the food tables name: "red-apple", "soup tomato-soup", "cup strawberry" or "carton milk blue". */
export function drawFood(name: string): string {
  // Only the first three words count; further ones are ignored.
  const [first = '', second, third] = name.split(' ');
  const pack = packs[first];
  if (pack && second) {
    // A colour in the name wins, then the usual one for the contents, then blue. So "cup
    // strawberry" is pink. An unknown colour word is not replaced by the default but throws below.
    const colour = colours[third ?? usualColour[second] ?? 'blue'];
    if (!colour) throw new Error(`No pack is "${third}"`);
    return pack(drawOne(second), colour);
  }
  // Without a second word this is skipped, and the name is treated as a plain food.
  if (served[first] && second) {
    const dish = served[first][second];
    if (!dish) throw new Error(`Nothing draws "${name}"`);
    return dish();
  }
  // Only icons without a drawing in foods are passed through grounded.
  return hasIcon(first) && !foods[first]
    ? grounded(drawOne(first, second))
    : drawOne(first, second);
}

/**
 * Prefers a drawing, from foods before bowls. A tint applies to icons only, so a tinted name
 * without an icon throws even if it has a drawing.
 */
function drawOne(name: string, tint?: string): string {
  const drawing = foods[name] ?? bowls[name];
  if (drawing && !tint) return drawing();
  if (!hasIcon(name)) throw new Error(`Nothing draws "${name}"`);
  return icon(name, tint);
}
