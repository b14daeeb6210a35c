/*
 * Follows one signed-in person through a long workout log: opening it, searching an exercise,
 * saving a record as a picture, then writing, finding and deleting a note. Requests are dropped on
 * purpose at three points, and each time the message is closed with OK before the test goes on.
 * The steps build on each other, as the note deleted at the end is the one saved after a failed
 * try.
 */
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';

/**
 * 104 weeks are 2 × 52.
 */
const twoYears = { plan: {}, state: { workoutLog: { demoWeeks: 104 } } };

test('a person reads two years of workouts, shares a record and keeps a note of yesterday', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn(twoYears);
  await expect(page.getByRole('tab', { name: 'Start' })).toBeVisible();
  // Armed before the route opens, so that the log's first request is the one that fails.
  await service.control.dropNext('GET /training/diary/v2/data');
  await openRoute(page, 'TrainingLog23');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByText('Trening A: nogi i klatka piersiowa')).toBeVisible();

  // A reload that fails says so, and takes nothing away.
  await service.control.dropNext('GET /training/diary/v2/data');
  await page.getByRole('button', { name: 'Odśwież' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByText('Trening A: nogi i klatka piersiowa')).toBeVisible();
  await expect(page.getByText('Twój zuvuviza zururedove jest aktualny')).toBeHidden();

  await page.getByRole('tab', { name: 'Ćwiczenia', exact: true }).last().click();
  // Neither word order nor case matters: this still finds 'Przysiad ze sztangą na plecach'.
  await page.getByPlaceholder('Nazwa ćwiczenia...').fill('plecach PRZYSIAD');
  await page.getByRole('button', { name: 'Przysiad ze sztangą na plecach' }).click();
  await expect(page.getByRole('heading', { name: 'Najwyższe obciążenie' })).toBeVisible();
  await expect(page.getByText('ciężar', { exact: true }).first()).toBeVisible();

  await page.getByRole('button', { name: 'Udostępnij' }).nth(1).click();
  const card = page.getByRole('alert');
  await expect(card.getByText('Ciężar maksymalny (1RM)')).toBeVisible();
  await card.getByRole('button', { name: 'Co to jest 1RM?' }).click();
  await page.getByText(/^1RM - Jest to ciężar/).click();
  await page.keyboard.press('Escape');
  // The wait starts before the click and is awaited after it; a download that began earlier would
  // otherwise be missed.
  const file = page.waitForEvent('download');
  await card.getByRole('button', { name: 'Zapisz' }).click();
  expect((await file).suggestedFilename()).toMatch(/^tervanta-.+\.jpg$/);
  await expect(page.getByText('Zdjęcie zostało zapisane w galerii!')).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).last().click();

  await page.getByRole('tab', { name: 'Plany / szablony' }).click();
  await page.getByRole('button', { name: 'Dodaj notatkę' }).click();
  await page.getByRole('textbox', { name: 'Treść notatki' }).fill('Bark już nie boli.');
  // A locator looks its element up anew at each use, so the same `date` later reads the button of
  // the reopened note. Only the start of the name is matched, because the rest changes with the
  // day.
  const date = page.getByRole('button', { name: /^Data:/ });
  const today = await date.innerText();
  await date.click();
  await page.getByRole('button', { name: 'Wczoraj' }).click();
  await page.getByRole('button', { name: 'Zamknij' }).first().click();
  // The first save is lost. The second sends the note without any field being filled in again, so
  // the form has to keep its content.
  await service.control.dropNext('POST /training/diary/v2/note');
  await page.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Zapisz zmiany' }).click();

  await page.getByRole('tab', { name: 'Historia wpisów' }).click();
  await page.getByRole('button', { name: 'Bark już nie boli.' }).click();
  // Differs from the text read before 'Wczoraj' was chosen, so the chosen day was saved with the
  // note.
  await expect(date).not.toHaveText(today);
  await page.getByRole('button', { name: 'usuń notatkę' }).click();
  await page.getByRole('button', { name: 'Tak, usuwam!' }).click();
  await expect(page.getByRole('button', { name: 'Bark już nie boli.' })).toBeHidden();
});
