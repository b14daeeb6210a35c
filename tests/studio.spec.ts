/*
 * Drives the studio screens of the built app, while the demo service is prepared and questioned
 * through its control. In the first test one page plays two people in turn: the client's bookings
 * leave a visit in the service, its code and term are read from there, and an employee then scans
 * that code and finds the same visit in the schedule, so the order of the steps matters. The other
 * two tests stand alone: one presses twice to book, the other lets midnight pass. In all three,
 * signedIn has to load the app for the account before openStudio can go to the studio.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';

const openStudio = async (page: Page) => {
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await page.getByRole('button', { name: /^Stacjonarne centrum Tervanta/ }).click();
};

test('a client joins, books, cancels and shows a code; scanned, the client is present', async ({
  page,
  service,
  signedIn,
}) => {
  const { control } = service;
  // Takes the last match in the document, as a name can occur more than once and Playwright
  // refuses to click a locator that matches several elements.
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const choose = (name: string | RegExp) => page.getByRole('radio', { name }).click();
  const client = await signedIn({
    user: { studio: { studio: true }, personal: { phone: '+48 601 234 567' } },
    state: { studio: { client: 'new' } },
  });
  await openStudio(page);
  // The number comes from the account without its prefix and spaces: +48 601 234 567 turns into
  // 601234567. Waiting for it also makes sure the form is drawn, since all() below takes the
  // checkboxes as they are and doesn't wait.
  await expect(page.getByRole('textbox')).toHaveValue('601234567');
  for (const consent of await page.getByRole('checkbox').all()) await consent.click();
  await press('Akceptuj warunki');

  // The studio books the first hour, and nobody hears of it: so another one is tried.
  await press(/^Umów spotkanie/);
  await choose(/^Spotkanie indywidualne/);
  await choose(/^Trening personalny/);
  await press('Następny miesiąc');
  await choose('Tomasz Wrona');
  const hours = page.getByRole('checkbox');
  await hours.nth(0).click();
  await press('Przejdź dalej');
  // The request does reach the service, which books the hour; only the answer is kept from the
  // page.
  await page.route('**/calendar/reservation', async (route) => {
    await route.fetch();
    await route.abort();
  });
  // With the client's calendar out of reach too, the page can't find out that the hour was booked
  // and has to show the error.
  await page.route('**/calendar/user/**', (route) => route.abort());
  await press('Rezerwuj teraz!');
  await expect(page.getByText('Przepraszamy wystąpił błąd systemu.')).toBeVisible();
  // From here the calendar can be read again, while answers to reservations still get lost.
  await page.unroute('**/calendar/user/**');
  await press('Zmień');
  await hours.nth(0).click();
  await hours.nth(1).click();
  await press('Przejdź dalej');
  await press('Rezerwuj teraz!');
  await expect(
    page.getByText(/^Masz już rezerwację na .*, znajdziesz ją w „Twoje spotkania”$/),
  ).toBeVisible();
  await press('Rezerwuj teraz!');
  // The second booking's answer was lost as well, so the count of 2 can't come from it; the
  // calendar, readable again, has both visits.
  await expect(page.getByText('Zobacz wszystkie (2)')).toBeVisible();
  await page.unroute('**/calendar/reservation');
  // Three presses of the booking button, but two requests, one for each visit: the notice about
  // the earlier reservation cost none.
  expect(await control.requests('POST /studio/1/calendar/reservation')).toHaveLength(2);

  await page
    .getByRole('button', { name: /^Umów spotkanie/ })
    .first()
    .click();
  await choose(/^Zajęcia grupowe/);
  await press('Następne dni');
  const openClass = page.getByRole('checkbox', { name: /^Wybierz termin/ }).first();
  // Matches day tabs such as "wtorek, 1 czerwca" by the number after the comma, and leaves out the
  // disabled ones.
  const daysWithClasses = page.getByRole('tab', { name: /, \d+ /, disabled: false });
  // all() doesn't wait, so without this the loop could run over an empty list.
  await expect(daysWithClasses).not.toHaveCount(0);
  for (const day of await daysWithClasses.all()) {
    await day.click();
    await expect(day).toHaveAttribute('aria-selected', 'true');
    // isVisible answers at once, hence the wait for the selected tab before it. If no day has an
    // open class, the click after the loop fails by timeout.
    if (await openClass.isVisible()) break;
  }
  await openClass.click();
  await press('Przejdź dalej');
  await press('Rezerwuj teraz!');
  await press('Zobacz wszystkie (3)');
  await expect(page.getByRole('button', { name: 'Anuluj wizytę' })).toHaveCount(3);
  await page.getByRole('button', { name: 'Anuluj wizytę' }).nth(1).click();
  await press('Tak');
  await expect(page.getByRole('button', { name: 'Anuluj wizytę' })).toHaveCount(2);
  await press('Pokaż kod rezerwacji');
  await expect(page.getByRole('img', { name: 'Kod QR' })).toBeVisible();
  await expect(page.getByText(/ \d{4}, \d\d:\d\d-\d\d:\d\d$/)).toBeVisible();
  const { visits } = (await control.state(client.login)).state.studio as {
    visits: { termId: number; qr: string; isCancelled: boolean }[];
  };
  // The meeting that is left; the class came last.
  const { termId, qr } = visits.find(({ isCancelled }) => !isCancelled)!;

  // Signing in again swaps the token and reloads the same page. The service isn't started anew
  // within a test, so the client's visit is still there to be scanned.
  await signedIn({
    user: { studio: { studio: true, studio_terms: true, employee: true } },
    state: { studio: { staffId: 2 } },
  });
  await openStudio(page);
  await press('Skanuj kod');
  await page.evaluate((code) => window.tervantaPhone.camera.holdUp(code, 'qr'), qr);
  await expect(page.getByText('Julia Testowa')).toBeVisible();
  await press('Potwierdź obecność');
  await expect(page.getByText('Klient obecny')).toBeVisible();
  expect(await control.requests('POST /studio/1/employee/qr')).toHaveLength(1);
  await press('Wstecz');

  await press('Twój grafik spotkań');
  // The first six digits of termId are year, month and day: 270601 at its start gives 27, 6 and 1,
  // so new Date(2027, 5, 1) and the tab "wtorek, 1 czerwca". The leading comma skips the whole
  // match.
  const [, year, month, date] = /^(..)(..)(..)/.exec(String(termId))!.map(Number);
  const name = new Intl.DateTimeFormat('pl', { weekday: 'long', day: 'numeric', month: 'long' });
  const day = page.getByRole('tab', {
    name: name.format(new Date(2000 + year!, month! - 1, date)),
  });
  // The schedule must be drawn before the loop, whose isVisible doesn't wait. The loop itself has
  // no limit but the test's timeout.
  await expect(page.getByRole('button', { name: 'Następne dni' })).toBeVisible();
  while (!(await day.isVisible())) await press('Następne dni');
  await day.click();
  await page.getByRole('button', { name: /Julia T\./ }).click();
  await expect(page.getByText('Klient obecny')).toBeVisible();
});

test('a manager books for a guest, and a double tap books once', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({
    user: { studio: { studio: true, studio_terms: true, employee: true, manager: true } },
  });
  await openStudio(page);
  await page
    .getByRole('button', { name: /^Umów spotkanie/ })
    .first()
    .click();
  await page.getByRole('radio', { name: /^Konsultacja/ }).click();
  await page.getByRole('radio', { name: /^Konsultacja dietetyczna/ }).click();
  await page.getByRole('button', { name: 'Następny miesiąc' }).click();
  await page.getByRole('checkbox').first().click();
  await page.getByRole('button', { name: 'Przejdź dalej' }).dblclick();
  await page.getByLabel('Imię...').fill('Olga');
  await page.getByLabel('Nazwisko...').fill('Maj');
  await page.getByLabel('Numer telefonu...').fill('600700800');
  // Holds the answer back for 800 ms, so that the second click of the double click falls while the
  // first booking is still under way.
  await service.control.delayNext(
    'POST /studio/1/employee/schedule/manager/quick-reservation',
    800,
  );
  await page.getByRole('button', { name: 'Rezerwuj teraz!' }).dblclick();
  await expect(page.getByText('Zarezerwowano pomyślnie')).toBeVisible();
  await expect(page.getByText('Twoje uprawnienia: Manager')).toBeVisible();
  const path = 'POST /studio/1/employee/schedule/manager/quick-reservation';
  expect(await service.control.requests(path)).toHaveLength(1);
});

test('at midnight an open list of classes moves on to the new day', async ({
  page,
  service,
  signedIn,
}) => {
  // Service and browser have separate clocks, and both are set to five minutes to midnight. The
  // browser's is installed before signedIn, whose reload then starts the app on it.
  await service.control.setClock('2027-05-31T23:55:00');
  await page.clock.install({ time: new Date('2027-05-31T23:55:00') });
  await signedIn({
    user: { studio: { studio: true, studio_terms: true } },
    state: { studio: { client: 'regular' } },
  });
  await openStudio(page);
  await page
    .getByRole('button', { name: /^Umów spotkanie/ })
    .first()
    .click();
  await page.getByRole('radio', { name: /^Zajęcia grupowe/ }).click();
  const day = (name: string) => page.getByRole('tab', { name });
  await expect(day('poniedziałek, 31 maja')).toBeVisible();
  // The service goes past midnight first: whatever the page asks for when its own timers fire must
  // already find 1 June there. Ten minutes on from 23:55 then bring the page to the same 00:05.
  await service.control.setClock('2027-06-01T00:05:00');
  await page.clock.fastForward('10:00');
  await expect(day('wtorek, 1 czerwca')).toHaveAttribute('aria-selected', 'true');
  await expect(day('poniedziałek, 31 maja')).toBeHidden();
});
