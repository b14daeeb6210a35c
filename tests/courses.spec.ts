/*
 * Follows one customer from the list of courses through a filtered search to a running film, and
 * on to the training plan and its earlier versions. Steps build on each other within a single
 * test, so a failure early on hides what comes later. The page is watched for what the customer
 * sees, and the account's state in the service for what was recorded.
 */
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';
import { shownPage } from './support/shownPage';

test('somebody finds a course over a lost connection, trains with it, and looks into old plans', async ({
  page,
  service,
  signedIn,
}) => {
  const { control } = service;
  // Without the community the courses have a tab of their own.
  const { login } = await signedIn({
    plan: {},
    services: ['movara'],
    user: { socialEnabled: false },
  });
  // Set before the tab is opened, because opening it asks for the list. The error is then closed
  // with OK, and the screen itself offers the second try.
  await control.dropNext('GET /content/movara/list');
  await page.getByRole('tab', { name: 'Movara' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await page.getByRole('button', { name: 'Zobacz wszystkie' }).click();

  await page.getByRole('button', { name: 'Poziom: Dowolony' }).click();
  await page.getByRole('button', { name: 'Średnio zaawansowany', exact: true }).click();
  // This course has to vanish, or the filter by level would have changed nothing.
  await expect(page.getByRole('button', { name: /^Poranny rozruch/ })).toBeHidden();
  await page.getByRole('button', { name: /^Martwy ciąg od podstaw/ }).click();
  await page.getByRole('button', { name: 'Dodaj do ulubionych' }).click();
  await expect(page.getByRole('button', { name: 'Usuń z ulubionych' })).toBeVisible();
  await page.getByRole('button', { name: /^Ciąg klasyczny/ }).click();
  const position = () =>
    page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
  // The film must begin at the chosen part: a position beyond 840 seconds can't be reached by
  // playing from zero while the poll lasts.
  await expect.poll(position).toBeGreaterThan(14 * 60);
  // The list must have exactly this one entry; further fields of the entry are ignored.
  await expect
    .poll(async () => (await control.state(login)).state.account.events)
    .toMatchObject([{ name: 'movara', data: 202 }]);
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Rozpocznij trening' })).toBeVisible();

  // The plan can be used while its pictures are still on their way.
  await page.route('**/media/atlas/**', () => undefined);
  // The handler above neither answers nor aborts, so the pictures stay pending for the rest of the
  // test.
  await openRoute(page, 'TrainingPlan');
  const plan = await shownPage(page);
  await plan.getByRole('button', { name: /^Trening B/ }).click();
  await plan.getByRole('link', { name: /^Martwy ciąg klasyczny/ }).click();
  await expect(page.getByRole('radiogroup', { name: 'Oceń to ćwiczenie:' })).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Kalendarz' }).click();
  const old = page.getByRole('button', { name: /^\d\d\.\d\d\.\d{4} - / });
  // The label is read before the press, since the same dates must stand on the screen that opens.
  const dates = (await old.first().getAttribute('aria-label'))!;
  await old.first().click();
  await expect(page.getByText(dates)).toBeVisible();
  await expect(plan.getByRole('button', { name: 'Całe ciało 2' })).toBeVisible();
});
