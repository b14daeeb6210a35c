/**
 * Draws the dishes of the diet plan: all of them, or those of the given recipes.
 *
 *   npx tsx drawing/pictures/food/drawDishes.ts 101 307
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { mealSlots } from '../../../server/features/diet/recipes/mealSlots';
import type { Recipe } from '../../../server/features/diet/recipes/Recipe';
import { foodNamed } from '../../../server/features/food/catalogue';
import { drawFood } from './foodPicture';
import { recipeDishes, spoonedRecipes } from './recipeDishes';
import { laidTable, sceneHeight, sceneWidth } from './scene';

/**
 * Resolved from the script's own directory, so the pictures land in the same place whatever
 * directory the command is run from.
 */
const folder = path.resolve(__dirname, '../../../server/features/diet/dishes');

/** What may lie beside a plate as it grew. */
const DECORATIVE = ['warzywa', 'owoce', 'nasiona/orzechy'];

async function draw({ id, ingredients }: Recipe) {
  const dish = recipeDishes[id];
  // Rejects the promise that `drawAll` awaits, so the run stops here; pictures written before it
  // stay on disk.
  if (!dish) throw new Error(`Nothing draws the dish of recipe ${id}`);
  // Sorted by amount, largest first, before the other food groups are dropped: 20 of nuts and 150
  // of apple give the apple, then the nuts.
  const about = Object.entries(ingredients)
    .sort(([, one], [, other]) => other - one)
    .map(([name]) => foodNamed(name))
    .filter(({ group }) => DECORATIVE.includes(group))
    .map(({ picture }) => drawFood(picture));
  const cutlery = spoonedRecipes.has(id) ? 'spoon' : 'fork and knife';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${sceneWidth} ${sceneHeight}">${laidTable(dish(), about, id, cutlery)}</svg>`;
  const picture = new Resvg(svg, { fitTo: { mode: 'width', value: 720 } });
  await sharp(picture.render().asPng())
    .webp({ quality: 76, effort: 6, smartSubsample: true })
    .toFile(path.join(folder, `${id}.webp`));
}

/**
 * Arguments are compared with whole ids as text, so 10 does not select 101, and an id that no
 * recipe has is passed over silently. Recipes are drawn one after another.
 */
async function drawAll() {
  const wanted = process.argv.slice(2);
  mkdirSync(folder, { recursive: true });
  for (const recipe of mealSlots.flatMap(({ recipes }) => recipes)) {
    if (!wanted.length || wanted.includes(String(recipe.id))) await draw(recipe);
  }
}

void drawAll();
