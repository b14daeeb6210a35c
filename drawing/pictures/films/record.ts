/*
 * Makes one cooking clip per meal in dayMeals by running filmCooking inside a Chromium page. The
 * page gets its pictures as data addresses, so it needs no access to the disk for them. It hands
 * the finished film back as base64 text, which is decoded and written as an MP4 named after the
 * recipe.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { Resvg } from '@resvg/resvg-js';
import { dayMeals } from '../../../server/features/diet/dayMeals';
import { findRecipe } from '../../../server/features/diet/recipes/mealSlots';
import { foodNamed } from '../../../server/features/food/catalogue';
import { drawFood } from '../food/foodPicture';
import { filmCooking } from './filmCooking';

const dietFolder = path.resolve(__dirname, '../../../server/features/diet');

const dataAddress = (type: string, bytes: Buffer) =>
  `data:${type};base64,${bytes.toString('base64')}`;

function ingredient(name: string): string {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-55 -55 110 110">${drawFood(foodNamed(name).picture)}</svg>`;
  const picture = new Resvg(svg, { fitTo: { mode: 'width', value: 160 } });
  return dataAddress('image/png', picture.render().asPng());
}

/** Films the meals of the day anew: `npx tsx drawing/pictures/films/record.ts` */
async function record() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  // One page serves the whole loop, so the helper below is set just once, before the first film.
  const page = await browser.newPage();
  // tsx marks functions with a helper that the page doesn't have.
  await page.evaluate('globalThis.__name = (made) => made');
  for (const { recipe: id } of dayMeals) {
    const { ingredients } = findRecipe(id)!;
    // Arguments are serialised on their way into the page, hence plain strings. At most the first
    // six ingredients go along, in the recipe's own key order.
    const film = await page.evaluate(filmCooking, {
      dish: dataAddress('image/webp', readFileSync(path.join(dietFolder, 'dishes', `${id}.webp`))),
      ingredients: Object.keys(ingredients).slice(0, 6).map(ingredient),
    });
    writeFileSync(path.join(dietFolder, 'videos', `${id}.mp4`), Buffer.from(film, 'base64'));
  }
  await browser.close();
}

record().catch((error) => {
  console.error(error);
  process.exit(1);
});
