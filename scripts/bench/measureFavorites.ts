/*
 * Signs in somebody whose favourites are all exercises of the atlas, opens that list and measures
 * how smoothly it scrolls down and back up.
 */
import type { Browser } from '@playwright/test';
import atlas from '../../src/features/exercisesAtlas/exercises.json';
import { signedInPage } from './signedInPage';
import { reportSmoothness, scroll, watch } from './smoothness';

const exercises = [...atlas.male.categories, ...atlas.female.categories].flatMap(
  ({ articles }) => articles,
);
/**
 * An exercise listed in several categories, or for both men and women, counts once. The number is
 * also part of the button's label that is looked for below.
 */
const favoriteExercises = [...new Set(exercises.map(({ id }) => id))];

const SWIPES = 15;

/** Scrolls the favourite exercises of somebody who has marked the whole atlas. */
export async function measureFavorites(browser: Browser): Promise<void> {
  const { page, close } = await signedInPage(browser, {
    plan: {},
    user: { profile: { favoriteExercises } },
  });
  await page.getByRole('tab', { name: 'Ćwiczenia' }).click();
  await page.getByRole('button', { name: 'Atlas ćwiczeń' }).click();
  await page
    .getByRole('button', { name: `Ulubione ćwiczenia, ${favoriteExercises.length}` })
    .click();
  await page
    .getByRole('button', { name: /, ulubione$/ })
    .first()
    .waitFor();
  await page.waitForTimeout(1500);

  await watch(page);
  // Fifteen swipes of 1200 down, 18,000 in all, then as many up, so rows that were scrolled past
  // come into view again.
  for (const distance of [1200, -1200]) {
    for (let swipe = 0; swipe < SWIPES; swipe += 1) {
      await scroll(page, distance);
      await page.waitForTimeout(300);
    }
  }
  await reportSmoothness(page, `A list of ${favoriteExercises.length} favourite exercises`, {
    mostLatePercent: 15,
  });
  await close();
}
