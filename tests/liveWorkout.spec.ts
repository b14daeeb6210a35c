/*
 * The training log is driven through a whole workout, with a reload and a refused save on the way,
 * and then through sharing, editing and deleting a saved one. Both tests wait for the tab bar
 * before they jump to a route. Summary card and preview use the same captions, so one helper reads
 * the figures of either and they can be compared as plain text. Requests counted at the service
 * show that saving and deleting happened no more often than they should.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';

const SAVE = 'POST /training/diary/v2/save';

/** What stands beside a caption, on the summary card and in the preview alike. */
const figure = (page: Page, caption: string) =>
  page
    .getByText(caption, { exact: true })
    .locator('..')
    .innerText()
    .then((text) => text.replace(caption, '').replace(/\s/g, ''));

/**
 * The order matters: the test takes the finished exercises from index 0.
 */
const captions = [
  'Wykonane ćwiczenia',
  'Podniesione ciężary',
  'Liczba powtórzeń',
  'Czas trwania',
] as const;

/**
 * `Promise.all` keeps the order of the captions whichever is read first. White space is stripped
 * from each figure, so "1 200 kg" becomes "1200kg" and a different line break on the card or in
 * the preview makes no difference.
 */
const figures = (page: Page) => Promise.all(captions.map((caption) => figure(page, caption)));

test('a whole workout, with a restart in the middle and a refused save, ends in the history', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {}, state: { workoutLog: { demoWeeks: 8 } } });
  await page.getByRole('tab').first().waitFor();
  await openRoute(page, 'TrainingLog23Workout', { templateId: 101 });
  await page.getByRole('button', { name: 'Rozpocznij trening' }).click();

  // The first set of the squats is entered by hand; its weight is suggested for the second.
  const weight = page.getByRole('textbox', { name: 'Ciężar' }).first();
  // The weight is typed with a decimal comma and shown with a point from then on.
  await weight.fill('82,5');
  await page.getByRole('textbox', { name: 'Powtórzenia' }).first().fill('9');
  // Without `exact`, "Dodaj serię 1" would also match the tenth set.
  await page.getByRole('button', { name: 'Dodaj serię 1', exact: true }).first().click();
  await expect(page.getByText('Uzupełnij serię nr 2').first()).toBeVisible();
  await expect(weight).toHaveValue('82.5');
  await expect(page.getByText('9 × 82.5 kg')).toBeVisible();

  // The phone dies. The start page offers to go on, and nothing is missing.
  await page.reload();
  await page.getByRole('button', { name: /^Kliknij i dokończ trening/ }).click();
  await expect(page.getByText('9 × 82.5 kg')).toBeVisible();

  // One press takes over what was done the last time.
  const firstSets = page.getByRole('button', { name: /^Seria 1, .*Przepisz$/ });
  await expect(firstSets).toHaveCount(4);
  // Index 0 is left out, as the squats already have their first set. The locator is looked up anew
  // for each press, so this relies on the pressed buttons keeping their names and places.
  for (const index of [1, 2, 3]) await firstSets.nth(index).click();
  await page.getByRole('switch', { name: 'Oznacz jako wykonane' }).first().click();
  await page.getByRole('button', { name: 'Całe 20 minut' }).click();

  // The service refuses once; the workout stays as it is.
  await service.control.refuseNext(SAVE, { errno: 1, error: ['Spróbuj za chwilę.'] });
  const finish = page.getByRole('button', { name: 'Zakończ trening' });
  await finish.click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // The same press again, with nothing entered anew: the refusal must not have cost any sets.
  await finish.click();

  await expect(page.getByText('Trening ukończony!')).toBeVisible();
  const onCard = await figures(page);
  expect(onCard[0]).toBe('3/4'); // of the squats there was only the warm-up, which doesn't count
  await page.getByRole('button', { name: 'Podgląd treningu' }).click();
  // Card and preview bear the same captions; read while both are there, a caption would match two
  // elements and the reading would fail.
  await expect(page.getByText('Trening ukończony!')).toBeHidden();
  await expect(page.getByText('Cardio wykonane - 20 min')).toBeVisible();
  await expect(page.getByText('9 × 82.5 kg')).toBeVisible();
  await expect.poll(() => figures(page)).toEqual(onCard);

  // Nothing is left to resume, after a restart neither.
  const saves = await service.control.requests(SAVE);
  // One refused save and one that succeeded.
  expect(saves).toHaveLength(2);
  await page.reload();
  // A check that something is hidden passes at once on a page that hasn't drawn anything yet, so
  // the tab bar has to come first.
  await page.getByRole('tab').first().waitFor();
  await expect(page.getByText('Kliknij i dokończ trening')).toBeHidden();
});

test('a saved workout is shared, corrected in two goes, and deleted from its preview', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {}, state: { workoutLog: { demoWeeks: 2 } } });
  await page.getByRole('tab').first().waitFor();
  await openRoute(page, 'TrainingLog23');
  await page.getByRole('tab', { name: 'Historia wpisów' }).click();
  await page
    .getByRole('button', { name: /Trening A.* powt/ })
    .first()
    .click();
  // `figure` has already removed the spaces, so "1 240" gives 1240. A unit behind the number would
  // give NaN.
  const repsShown = async () => Number(await figure(page, 'Liczba powtórzeń'));
  // Taken before the edit, as the measure for both checks that follow.
  const reps = await repsShown();

  await page.getByRole('button', { name: 'Udostępnij' }).click();
  await expect(page.getByText('Trening ukończony!')).toBeVisible();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await expect(page.getByText('Trening ukończony!')).toBeHidden();

  const choose = async (name: string) => {
    await page.getByRole('button', { name: 'Więcej opcji' }).click();
    await page.getByRole('button', { name }).click();
  };
  await choose('Edytuj');
  await page.getByRole('textbox', { name: 'Powtórzenia' }).first().fill('7');
  await page.getByRole('button', { name: 'Dodaj serię 5', exact: true }).first().click();
  await expect(page.getByText('Dodaj serię nr 6').first()).toBeVisible();
  // Leaving halfway keeps the new set as a draft: the preview still shows the old count, and the
  // next "Edytuj" goes on with set 6.
  await page.getByRole('button', { name: 'Wróć' }).click();
  await expect.poll(repsShown).toBe(reps);
  await choose('Edytuj');
  await expect(page.getByText('Dodaj serię nr 6').first()).toBeVisible();
  await page.getByRole('button', { name: 'Zakończ trening' }).click();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await expect(page.getByText('Trening ukończony!')).toBeHidden();
  // The added set has 7 repetitions, so 200 would have become 207.
  await expect.poll(repsShown).toBe(reps + 7);

  await choose('Usuń trening');
  await expect(page.getByText('Podgląd treningu')).toBeHidden();
  // The star stands for the entry's own number.
  expect(await service.control.requests('DELETE /training/diary/v2/entry/*')).toHaveLength(1);
});
