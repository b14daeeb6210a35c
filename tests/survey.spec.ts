/*
 * Follows the satisfaction survey, which the app shows in a frame, from opening to thanks.
 * openRoute brings up the screen, shownPage waits until the frame takes presses, and the service's
 * state then tells what was stored. The account needs serviceSatisfaction set, since the sent
 * answer clears it and a later visit gets only the thanks.
 */
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';
import { shownPage } from './support/shownPage';

const ACCESS = 'GET /user/service-satisfaction/access';

test('somebody rates the service after a lost connection, and is thanked', async ({
  page,
  service,
  signedIn,
}) => {
  const { login } = await signedIn({ user: { serviceSatisfaction: true } });
  const start = page.getByRole('tab', { name: 'Start' });
  await expect(start).toBeVisible();
  // Has to come before the route is opened, because the screen's first request is the one to be
  // lost.
  await service.control.dropNext(ACCESS);
  await openRoute(page, 'RatingForm');
  await expect(page.getByText('Błąd połączenia. Prosimy spróbować później.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();

  const survey = await shownPage(page);
  await survey.getByLabel('Bardzo dobrze').check();
  await survey.getByLabel('Co możemy poprawić?').fill('Więcej zup.');
  await survey.getByRole('button', { name: 'Wyślij ocenę' }).click();

  await expect(page.getByText('Dziękujemy za wypełnienie ankiety')).toBeVisible();
  await expect(start).toBeVisible();
  // The Swedish format writes a date as 2027-03-02. It is worked out in the browser, so that both
  // sides use the page's clock and time zone.
  expect(await page.evaluate(() => localStorage.getItem('@silentRatingUntilDate'))).toBe(
    await page.evaluate(() => new Date().toLocaleDateString('sv')),
  );
  const { state, user } = await service.control.state(login);
  // "Bardzo dobrze" arrives as the string '5', and toMatchObject also fails if a second answer was
  // stored.
  expect(state.survey.answers).toMatchObject([{ rating: '5', comment: 'Więcej zup.' }]);
  expect(user.serviceSatisfaction).toBe(false);

  await openRoute(page, 'RatingForm');
  await expect(page.getByText(/^Dziękujemy za wypełnienie formularza/)).toBeVisible();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await expect(start).toBeVisible();
});

test('a page that leads away from the survey ends it', async ({ page, signedIn }) => {
  await signedIn({ user: { serviceSatisfaction: true } });
  await expect(page.getByRole('tab', { name: 'Start' })).toBeVisible();
  await openRoute(page, 'RatingForm');
  const survey = await shownPage(page);
  await survey.getByRole('link', { name: 'Polityka prywatności' }).click();
  await expect(page.getByText(/^Dziękujemy za wypełnienie formularza/)).toBeVisible();
});
