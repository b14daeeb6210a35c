/*
 * Here an answer gets lost without any alert being confirmed or retry pressed, and the app has to
 * catch up by itself when the next screen opens. What happens elsewhere is done by `call`,
 * straight at the service and past the page, so the app can learn of it from its own requests
 * alone. The second test also counts those requests, to show that catching up doesn't turn into a
 * loop.
 */
import { today } from '../src/core/dates/day';
import { planMealRequest } from '../src/features/dietLog/planMealRequest';
import { expect, test } from './support/appTest';

/** The request of another phone. */
const call = (url: string, token: string, method: string, path: string, body?: object) =>
  fetch(`${url}/api/v1/${path}`, {
    method,
    headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  }).then((response) => response.json());

test('a diary whose first reading got lost is read when the plan opens', async ({
  page,
  service,
  signedIn,
}) => {
  const { token } = await signedIn({ plan: {} });
  const { diet } = await call(service.url, token, 'GET', 'plan/diet/extended');
  // The first of today's meals will do; its title later identifies the button.
  const meal = diet.find(({ date }: { date: string }) => date === today());
  await call(service.url, token, 'PUT', 'diet/diary', planMealRequest(meal, today(), 1));
  // Set after the meal was written and before the reload, so that the loss hits the restarted
  // app's reading.
  await service.control.dropNext('GET /diet/diary');
  await page.reload();
  await page.getByRole('button', { name: 'Dieta', exact: true }).click();
  await expect(page.getByRole('button', { name: `Dodany, ${meal.title}` })).toBeVisible();
});

test('a new partner shows in the plan although the profile got lost, and a changed plan loads once', async ({
  page,
  service,
  signedIn,
}) => {
  const { control, url } = service;
  const partner = await control.account({ plan: {} });
  const user = await signedIn({ plan: {}, services: ['play'] });
  await call(url, partner.token, 'POST', 'user/partnership/invite', { email: user.email });
  await expect(page.getByLabel(/^Spalone/)).toBeVisible(); // the dashboard has asked for all it shows
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Dieta partnerska' }).click();
  // Set this late because a profile request of the dashboard could otherwise use up the loss.
  await control.dropNext('GET /user/profile');
  await page.getByRole('button', { name: 'Przyjmij zaproszenie' }).click();
  await expect(page.getByRole('heading', { name: 'Jesteś w diecie partnerskiej' })).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).last().click();
  await page.getByRole('button', { name: 'Twój plan dietetyczny' }).click();
  await expect(page.getByRole('tab', { name: 'Posiłki partnera' })).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).last().click();

  // The partner leaves: the plan is another one, and the profile that says so doesn't come.
  await page.route('**/user/profile', (route) => route.abort());
  await call(url, partner.token, 'GET', 'user/partnership/leave');
  const paths: string[] = [];
  // Requests that the route aborts are reported here too. Just the path is kept, without the
  // query.
  page.on('request', (request) => {
    if (request.url().includes('/api/v1/')) paths.push(new URL(request.url()).pathname);
  });
  await page.getByRole('tab', { name: 'Start' }).click();
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Dieta partnerska' }).click();
  await expect(page.getByRole('heading', { name: 'Wyślij zaproszenie' })).toBeVisible();
  // A loop would go on asking during these two seconds and exceed the limit below.
  await page.waitForTimeout(2000);
  // Proves that the failing profile was really asked for; without it the low count would mean
  // little.
  expect(paths).toContain('/api/v1/user/profile');
  expect(paths.length, paths.join(' ')).toBeLessThan(12);
});
