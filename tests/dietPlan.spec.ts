/*
 * The diet plan screen is led through its days, through a reload of a day without meals, through a
 * partner's departure and through several nights. The shown day is read from the accessible name
 * of the date button, and a loaded day is recognised by its five meal buttons. Expected days are
 * counted from today with the app's own date functions; the last test instead fixes the clocks of
 * the service and the page to the same evening.
 */
import type { Page } from '@playwright/test';
import { addDays, today } from '../src/core/dates/day';
import { formatDay } from '../src/core/dates/formatDay';
import { expect, test } from './support/appTest';

/**
 * Without `exact` this would match "Dieta partnerska" too.
 */
const openPlan = (page: Page) => page.getByRole('button', { name: 'Dieta', exact: true }).click();
const agree = (page: Page) => page.getByRole('button', { name: 'OK', exact: true }).click();
const date = (page: Page) => page.getByRole('button', { name: /otwórz kalendarz$/ });
/**
 * A name such as "08:00 Owsianka 450 kcal" matches; "Śniadanie, 0 kcal" doesn't, as it has no time
 * in front.
 */
const meals = (page: Page) => page.getByRole('button', { name: /^\d\d:\d\d .* kcal$/ });

/** The bar shows the day that lies so many days from today. */
const isOn = (page: Page, days: number) =>
  expect(date(page)).toHaveAccessibleName(
    new RegExp(`^${formatDay(addDays(today(), days), 'EEEE, d MMMM yyyy')}`),
  );

/**
 * The touches go through the DevTools protocol, which ties this helper to Chromium.
 */
async function swipeLeft(page: Page) {
  const phone = await page.context().newCDPSession(page);
  // The protocol wants an empty list of points when the finger lifts, so `x` is left out for
  // `touchEnd`.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    phone.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: x === undefined ? [] : [{ x, y: 500 }],
    });
  await touch('touchStart', 340);
  // Fifteen moves of 20 pixels lead from 340 to 40, so the page sees a drag and not a jump.
  for (let x = 320; x >= 40; x -= 20) await touch('touchMove', x);
  await touch('touchEnd');
}

test('a customer finds her way through the days, after a lost connection', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {} });
  await service.control.dropNext('GET /plan/diet/extended');
  await openPlan(page);
  await agree(page);
  // A plan that failed to load must not pass for a day without meals.
  await expect(page.getByText(/Brak posiłków/)).toHaveCount(0);
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(meals(page)).toHaveCount(5);

  // Both presses count here: today plus two.
  await page.getByRole('button', { name: 'Następny dzień' }).dblclick();
  await isOn(page, 2);
  await swipeLeft(page);
  await isOn(page, 3);
  await page.getByRole('button', { name: 'Poprzedni dzień' }).click();
  await isOn(page, 2);
  await expect(meals(page)).toHaveCount(5);

  await date(page).click();
  const calendar = page.getByRole('dialog');
  await calendar.getByRole('button', { name: 'Dzisiaj', exact: true }).click();
  // The last day marked with meals lies 14 days ahead in this plan; one day further there is just
  // the notice that meals will follow.
  await calendar
    .getByRole('button', { name: /Twoje posiłki$/ })
    .last()
    .click();
  await expect(calendar).toBeHidden();
  await isOn(page, 14);
  await page.getByRole('button', { name: 'Następny dzień' }).click();
  await expect(page.getByText('widoczne wkrótce.').first()).toBeInViewport();
  await page.getByRole('button', { name: 'Dzisiaj' }).click();
  await isOn(page, 0);
  await expect(meals(page)).toHaveCount(5);
});

test('a day that came without its meals gets them on asking', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {}, state: { diet: { unpublishedDays: [today()] } } });
  await openPlan(page);
  // While the first answer is held back, the second press of the double click falls into the
  // waiting time. The single request counted at the end shows that it started no other.
  const reload = await service.control.holdNext('POST /plan/diet/extended');
  await page.getByRole('button', { name: 'Pobierz ponownie' }).dblclick();
  await reload.release();
  await expect(page.getByText('Twoja dieta jest aktualna.')).toBeVisible();
  await agree(page);
  await expect(meals(page)).toHaveCount(5);
  expect(await service.control.requests('POST /plan/diet/extended')).toHaveLength(1);
});

test('a partner who left takes their meals along', async ({ page, service, signedIn }) => {
  const partner = await service.control.account({ plan: {} });
  await signedIn({ plan: {}, partner: partner.login });
  await openPlan(page);
  await page.getByRole('tab', { name: 'Posiłki partnera' }).click();
  await expect(page.getByRole('button', { name: /^Wymień posiłek/ })).toHaveCount(0);
  await page.getByRole('tab', { name: 'Twoje posiłki' }).click();

  const left = await fetch(`${service.url}/api/v1/user/partnership/leave`, {
    headers: { Authorization: `Bearer ${partner.token}` },
  });
  // `fetch` doesn't reject on an error status, so a refused leave has to be caught here.
  expect(left.ok).toBe(true);
  // The next answer tells the app that its plan has changed.
  await page
    .getByRole('button', { name: /^Dodaj do dziennika/ })
    .first()
    .click();
  await page.getByRole('button', { name: /^Śniadanie, 0 kcal/ }).click();
  await expect(page.getByRole('tab', { name: 'Posiłki partnera' })).toHaveCount(0);
  await expect(meals(page)).toHaveCount(5);
  // The meal added just before the plan changed must still be marked as added.
  await expect(page.getByRole('button', { name: /^Dodany/ })).toHaveCount(1);
});

test('a plan left open on tomorrow’s page shows today each morning', async ({
  page,
  service,
  signedIn,
}) => {
  // Months count from 0, so this is 4 January 2027 at 21:00.
  const evening = new Date(2027, 0, 4, 21);
  await service.control.setClock(evening);
  await page.clock.install({ time: evening });
  await signedIn({ plan: {} });
  await openPlan(page);
  await page.getByRole('button', { name: 'Następny dzień' }).click();
  await expect(date(page)).toHaveAccessibleName(/5 stycznia/);
  // The first night turns the open page, 5 January, into today without moving it; the next two
  // nights must move it on.
  for (const day of ['5 stycznia', '6 stycznia', '7 stycznia']) {
    // `fastForward` fires each due timer at most once; the second that follows lets timers run
    // that were set in turn.
    await page.clock.fastForward('24:00:00');
    await page.clock.runFor(1000);
    await expect(date(page)).toHaveAccessibleName(new RegExp(day));
    await expect(page.getByRole('button', { name: 'Dzisiaj' })).toHaveCount(0);
  }
});
