/*
 * Follows one workout whose rest between sets runs across a restart of the page and across
 * midnight. Time is faked: the page's clock is moved by hand, while `phone` reads which
 * notifications and sounds the simulated phone has given so far. At the end the request that saved
 * the workout is checked for its date and duration.
 */
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';

test('a saved set begins the rest, which neither a restart nor midnight stops and the phone rings for', async ({
  page,
  service,
  signedIn,
}) => {
  const evening = new Date('2027-03-09T23:58:00'); // two minutes before midnight
  // Service and page are given the same moment, and the page's clock is installed before sign-in,
  // so that the app's timers run on it.
  await service.control.setClock(evening);
  await page.clock.install({ time: evening });
  await signedIn({ plan: {}, state: { workoutLog: { demoWeeks: 8 } } });
  await page.getByRole('tab').first().waitFor();
  await page.evaluate(() => window.tervantaPhone.permissions.set('notifications', 'granted'));
  await openRoute(page, 'TrainingLog23Workout', { templateId: 101 });
  await page.getByRole('button', { name: 'Rozpocznij trening' }).click();
  await page
    .getByRole('switch', { name: /^Przerwa po serii/ })
    .first()
    .click();
  await page.getByRole('textbox', { name: 'Powtórzenia' }).first().fill('8');
  await page.getByRole('button', { name: 'Dodaj serię 1', exact: true }).first().click();
  await expect(page.getByRole('button', { name: 'Pomiń przerwę' })).toBeVisible();

  const phone = () =>
    page.evaluate(() => {
      const { notifications, signals } = window.tervantaPhone;
      // An alarm's time is turned into whole seconds from now by the page's own faked clock: one
      // due 90 seconds ahead reads as 90.
      const alarms = notifications.alarms.map(({ notification, time }) => [
        notification.body,
        Math.round((time - Date.now()) / 1000),
      ]);
      return { alarms, shown: notifications.delivered.map(({ body }) => body), signals };
    });
  await expect.poll(phone).toMatchObject({ shown: ['Odliczam przerwę'], signals: ['beep'] });

  await page.clock.fastForward('01:00');
  await page.reload();
  await page.getByRole('button', { name: /^Kliknij i dokończ trening/ }).click();
  await expect(page.getByRole('button', { name: /^Przerwa 00:/ })).toBeVisible();
  // There was one beep before the reload; coming back to a running rest must not add another.
  expect((await phone()).signals).toEqual([]);

  // Left before the end: the phone calls.
  await page.getByRole('button', { name: 'Wróć' }).click();
  // With the minute skipped before, 2:05 has been added to 23:58:00, so the clock is now past
  // midnight.
  await page.clock.fastForward('01:05');
  await expect.poll(phone).toMatchObject({ alarms: [], shown: ['Koniec przerwy'] });

  // The workout keeps the day on which it began, and its whole time.
  await page.getByRole('button', { name: /^Kliknij i dokończ trening/ }).click();
  await page.getByRole('button', { name: 'Zakończ trening' }).click();
  await expect(page.getByText('Trening ukończony!')).toBeVisible();
  const [saved] = await service.control.requests('POST /training/diary/v2/save');
  // The skipped 125 seconds plus the time the test itself takes give a duration of two to four
  // minutes and some seconds. The date stays the 9th although the workout ends on the 10th.
  expect(saved!.body).toMatchObject({
    date: '2027-03-09',
    duration: expect.stringMatching(/^00:0[2-4]:/),
  });
});
