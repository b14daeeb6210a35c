/*
 * Takes up two challenges, gives one up and lets the other run to its end by moving the service's
 * clock. The first is accepted while its answer is lost, and the number of requests later shows
 * that it was not sent again. Since success depends on the days that have passed, the clock is
 * moved last, after the given-up challenge has been counted among the unfinished ones.
 */
import { expect, test } from './support/appTest';

test('a challenge is taken up although its answer gets lost, given up, and another one won', async ({
  page,
  service,
  signedIn,
}) => {
  const { control } = service;
  await signedIn();
  // Takes the last match, as pages opened earlier can still hold a button of the same name.
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await press('Twoje wyzwania');
  await press('Podejmij wyzwanie');
  await press('Żadnej czekolady');
  await page.getByRole('radio', { name: '3 dni' }).click();
  // The service takes it, and the connection breaks before it can say so.
  await page.route('**/challenges', async (route) => {
    // Reading the challenges uses the same address and must go on working; taking one up is what
    // loses its answer.
    if (route.request().method() !== 'PUT') return route.fallback();
    await route.fetch();
    await route.abort();
  });
  await press('Zaczynam!');
  await expect(page.getByRole('button', { name: 'Poddaj się: Żadnej czekolady' })).toBeVisible();
  // The route has no limit of its own, so it is removed before the second challenge is sent.
  await page.unroute('**/challenges');

  await press('Podejmij kolejne wyzwanie');
  await press('Utwórz własne wyzwanie');
  await page.getByRole('textbox').fill('Schody zamiast windy');
  await press('Zaczynam!');
  await expect(
    page.getByRole('button', { name: 'Poddaj się: Schody zamiast windy' }),
  ).toBeVisible();
  // One request for each of the two challenges: the lost answer caused no repeat.
  expect(await control.requests('PUT /challenges')).toHaveLength(2);

  await press('Poddaj się: Schody zamiast windy');
  await press('Nie, walczę dalej!');
  await press('Poddaj się: Schody zamiast windy');
  await press('Tak, poddaję się!');
  await expect(page.getByText('Schody zamiast windy')).toHaveCount(0); // on the dashboard neither
  await expect(page.getByRole('button', { name: 'Niezrealizowane, 1' })).toBeVisible();

  // Three days later, also where one of them has had 25 hours.
  await control.setClock(new Date(Date.now() + 3 * 86_400_000 + 3_660_000));
  // Three days of 24 hours and 61 minutes have been added: with a change of the clocks three days
  // can last 73 hours, and a minute is left over.
  await page.reload();
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await press('Twoje wyzwania');
  await expect(page.getByText('Brak aktywnych wyzwań').last()).toBeVisible();
  await press('Pomyślnie ukończone, 1');
  await expect(page.getByText('Żadnej czekolady').last()).toBeVisible();
});
