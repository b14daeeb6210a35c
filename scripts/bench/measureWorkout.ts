/*
 * Measures typing and saving in a workout of 12 exercises with five sets each. The workout is
 * first stored through the service, and the page then opens it by the id from the answer. Focus
 * and positions are settled before `watch`, so that what counts is the presses and keys of the
 * loop.
 */
import type { Browser } from '@playwright/test';
import { today } from '../../src/core/dates/day';
import { openRoute } from '../../tests/support/openRoute';
import { signedInPage } from './signedInPage';
import { reportSmoothness, watch } from './smoothness';

const EXERCISES = [1941, 5592, 1864, 2034, 1893, 1943, 1832, 5689, 5701, 5800, 1941, 2034];
const SETS = 5;

const workout = {
  id: null,
  title: 'Długi trening',
  templateId: null,
  date: today(),
  duration: '01:20:00',
  items: EXERCISES.map((exerciseId) => ({
    type: 'exercise',
    exerciseId,
    series: Array.from({ length: SETS }, () => ({ reps: 8, value: 60, type: 'weight' })),
  })),
};

/** Types weights into a long workout and saves sets. */
export async function measureWorkout(browser: Browser): Promise<void> {
  const { page, close } = await signedInPage(browser, { plan: {} });
  // Runs in the page, where the relative address and the token in sessionStorage apply. The
  // workout is handed over as text, since this script's variables don't exist there.
  const id = await page.evaluate(async (body) => {
    const answer = await fetch('/api/v1/training/diary/v2/save', {
      method: 'POST',
      headers: {
        Authorization: `Bearer ${sessionStorage.getItem('authToken')}`,
        'Content-Type': 'application/json',
      },
      body,
    });
    return (await answer.json()).training.id as number;
  }, JSON.stringify(workout));
  await openRoute(page, 'TrainingLog23Workout', { id });
  const weight = page.getByRole('textbox', { name: 'Ciężar' }).first();
  await weight.waitFor();
  await page.waitForTimeout(3000);

  await weight.click();
  await page.waitForTimeout(500);

  // By place: the clicks of a test tool run scripts of their own, which would count here.
  const add = page.getByRole('button', { name: `Dodaj serię ${SETS + 1}` }).first();
  const places = [await weight.boundingBox(), await add.boundingBox()];
  // The places are measured once, so the field and the button must stay where they are after each
  // save.
  const press = async (place: (typeof places)[number]) => {
    await page.mouse.click(place!.x + 30, place!.y + 20);
    await page.waitForTimeout(400);
  };
  await watch(page, 'scripts');
  for (let set = 0; set < 3; set += 1) {
    await press(places[0]!);
    // Selects the old weight, so that typing replaces it.
    await page.keyboard.press('Control+A');
    await page.keyboard.type('82,5', { delay: 150 });
    await press(places[1]!);
    await page.waitForTimeout(600);
  }
  await reportSmoothness(
    page,
    `Typing weights and saving sets in a workout of ${EXERCISES.length} exercises`,
    { mostMs: 50, mostLatePercent: 10 },
  );
  // 5 sets and 3 saved ones make 8, so the next on offer is number 9.
  await page.getByText(`Dodaj serię nr ${SETS + 4}`).waitFor(); // it did save
  await close();
}
