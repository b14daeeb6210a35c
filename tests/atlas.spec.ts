/*
 * Follows one exercise in the atlas from the list of a body part to the favourites, with two
 * requests dropped on the way. The film's failure is mended by a retry button on the page, the
 * favourite's by closing an alert and pressing again. A reload at the end shows that the favourite
 * outlives the page.
 */
import { expect, test } from './support/appTest';
import { shownPage } from './support/shownPage';

test('somebody who never did a deadlift finds it, sees how it goes, and keeps it over a restart', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {}, user: { gender: 'male' } });
  const open = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const openAtlas = async () => {
    await page.getByRole('tab', { name: 'Ćwiczenia' }).click();
    await open('Atlas ćwiczeń');
  };
  await openAtlas();
  await open('Plecy');
  // Has to be armed before the exercise is opened, because opening it is what asks for the film.
  await service.control.dropNext('GET /media/atlas/male/deadlift.mp4');
  await open('Martwy ciąg klasyczny');

  const exercise = await shownPage(page);
  await expect(exercise.getByText(/Odepchnij podłogę nogami/)).toBeVisible();
  // A function, so that polling reads the video's state anew at each try; false means that the
  // film is playing.
  const clip = () => exercise.locator('video').evaluate((video: HTMLVideoElement) => video.paused);
  const retry = exercise.getByRole('button', { name: 'Wczytaj film ponownie' });
  await retry.click();
  await expect.poll(clip).toBe(false);
  await expect(retry).toBeHidden();

  await service.control.dropNext('POST /user/favorite/exercises');
  await open('Dodaj do ulubionych');
  await open('OK');
  await open('Dodaj do ulubionych');
  await expect(page.getByRole('button', { name: 'Usuń z ulubionych' })).toBeVisible();
  await page.getByRole('radio', { name: 'Oceń na 4' }).click();
  await expect(page.getByRole('radiogroup', { name: 'Twoja ocena:' })).toBeVisible();

  await page.reload();
  await openAtlas();
  await open('Ulubione ćwiczenia, 1');
  await open('Martwy ciąg klasyczny, ulubione');
  await expect.poll(clip).toBe(false);
});
