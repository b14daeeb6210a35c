import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { foodNamed } from '../../food/catalogue';
import { dayMeals } from '../dayMeals';
import { drawDish } from '../drawDish';
import { drawIcon } from '../foodIcons';
import { findRecipe } from '../recipes/mealSlots';
import type { Recipe } from '../recipes/Recipe';
import { filmCooking } from './filmCooking';

const picture = (icon: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96">${drawIcon(icon, 48, 48, 96)}</svg>`;

const iconsOf = ({ ingredients }: Recipe) => [
  ...new Set(Object.keys(ingredients).map((name) => foodNamed(name).picture)),
];

/** Films the meals of the day anew: `npx tsx server/features/diet/videos/record.ts` */
async function record() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage();
  // tsx marks functions with a helper that the page doesn't have.
  await page.evaluate('globalThis.__name = (made) => made');
  for (const { recipe: id } of dayMeals) {
    const recipe = findRecipe(id)!;
    const film = await page.evaluate(filmCooking, {
      dish: drawDish(recipe),
      ingredients: iconsOf(recipe).slice(0, 6).map(picture),
    });
    writeFileSync(join(__dirname, `${id}.mp4`), Buffer.from(film, 'base64'));
  }
  await browser.close();
}

record().catch((error) => {
  console.error(error);
  process.exit(1);
});
