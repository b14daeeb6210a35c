/*
 * Runs the app in a browser and checks what reaches beyond a single screen: push messages, the tab
 * bar, keyboard use, addresses, the display mode, a change of day and damaged storage. A test
 * works on the page by role and label, and on the service through `service.control`, which makes
 * accounts, loses requests and lists those that arrived. What a phone would supply comes from
 * `window.tervantaPhone`, reached by code evaluated inside the page. All tests but the one on
 * addresses get their account from `signedIn`; a lost request or a clock has to be arranged before
 * the step that depends on it.
 */
import type { Page } from '@playwright/test';
import type { RemoteMessage } from '../src/platform/RemoteMessage';
import { apiOf } from '../server/testing/apiOf';
import { expect, test } from './support/appTest';
import { doubleTap } from './support/doubleTap';

/**
 * A name given as a string matches any part of the accessible name, so 'Więcej' also finds the tab
 * while it is called 'Więcej, nowe'.
 */
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/**
 * The inner `data` travels as JSON text, not as an object. The category is repeated in the body,
 * so a test can find its message on the screen: 'user.message' gives 'Treść user.message'.
 */
const pushMessage = (category: string, data: object = {}): RemoteMessage => ({
  notification: { title: 'Tytuł', body: `Treść ${category}` },
  data: { category, data: JSON.stringify(data) },
});
/**
 * The callback runs in the browser and can't see variables of the test, so the message is handed
 * over as an argument.
 */
const receive = (page: Page, message: RemoteMessage) =>
  page.evaluate((received) => window.tervantaPhone.push.receive(received), message);

test('a reminder of water books a glass, over a lost connection, and can be switched off', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {} });
  await expect(tab(page, 'Start')).toBeVisible();
  const reminder = page.getByText('Treść notificaiton.irrigation');

  await receive(page, pushMessage('notificaiton.irrigation'));
  // Loses only the next PUT, so it has to be set before the press. The reminder must outlive the
  // error, because the same button is pressed again below.
  await service.control.dropNext('PUT /irrigation');
  await button(page, 'Wypij').click();
  await expect(page.getByText('Błąd połączenia. Prosimy spróbować później.')).toBeVisible();
  await button(page, 'OK').click();
  // Forgets the lost attempt, so that the list read below holds only what the second try sends.
  await service.control.clearRequests();
  // Two quick presses may book one glass only: a second PUT would make the list longer than the
  // single entry expected.
  await button(page, 'Wypij').dblclick();
  await expect(reminder).toBeHidden();
  const glasses = await service.control.requests('PUT /irrigation');
  expect(glasses.map(({ body }) => body)).toEqual([{ date: expect.any(String), value: 250 }]);

  await receive(page, pushMessage('notificaiton.irrigation'));
  await button(page, 'Wyłącz').click();
  await expect(reminder).toBeHidden();
  // Counted since the requests were cleared above: switching off sends one request, and neither of
  // the two messages adds another.
  expect(await service.control.requests('POST /notifications')).toHaveLength(1);
});

test('a message that starts the app shows once, and leads to its screen above the tabs', async ({
  page,
  signedIn,
}) => {
  await signedIn();
  await expect(tab(page, 'Start')).toBeVisible();
  // The message is laid down first and the reload then plays the start of the app, so it has to be
  // kept outside the page's own memory.
  await page.evaluate(
    (message) => window.tervantaPhone.push.startWith(message),
    pushMessage('user.message'),
  );
  await page.reload();
  await button(page, 'Zobacz wiadomość').click();
  await expect(page.getByRole('heading', { name: 'Kontakt z ekspertem' })).toBeVisible();
  await button(page, 'Wstecz').click();
  // The way back from the message's screen ends on the tab it belongs to, not on Start, where the
  // app would otherwise open.
  await expect(tab(page, 'Więcej')).toHaveAttribute('aria-selected', 'true');
  // A second start must not find the message again. Start is awaited first, since the check for a
  // hidden button would also pass on a page that is still empty.
  await page.reload();
  await expect(tab(page, 'Start')).toBeVisible();
  await expect(button(page, 'Zobacz wiadomość')).toBeHidden();
});

test('the main tabs follow the account, with a dot where something new waits', async ({
  page,
  signedIn,
}) => {
  await signedIn({ user: { socialEnabled: true, newMessage: true } });
  // A list of texts checks number and order as well. The dot is no part of the text; it shows only
  // in the accessible name checked next.
  await expect(page.getByRole('tab')).toHaveText([
    'Start',
    'Odżywianie',
    'Ćwiczenia',
    'Społeczność',
    'Więcej',
  ]);
  await expect(tab(page, 'Więcej, nowe')).toBeVisible();

  // Signs another account in within the same test. The tab 'Movara' is awaited first, because both
  // checks for absence would pass while no tabs are drawn.
  await signedIn({ user: { socialEnabled: false, newMessage: false } });
  await expect(tab(page, 'Movara')).toBeVisible();
  await expect(tab(page, 'Społeczność')).toBeHidden();
  await expect(page.getByRole('tab', { name: /nowe/ })).toBeHidden();
});

test('a second press on a tab leads back to its first screen; each screen is logged once', async ({
  page,
  signedIn,
}) => {
  await signedIn();
  await tab(page, 'Więcej').click();
  await button(page, 'Ustawienia konta').click();
  await button(page, 'Twoje nazwisko').click();
  await expect(button(page, 'Zapisz zmiany')).toBeVisible();
  // Pressed two screens deep, at the form for the surname. It must go straight to the first
  // screen, the one with 'Wyloguj się', and not just one step back.
  await tab(page, 'Więcej').click();
  await expect(button(page, 'Wyloguj się')).toBeVisible();
  // Its first screen stands in a stack of its own, whose code loads first.
  await button(page, 'Artykuły').click();

  // Reads the log anew at each call, so the poll below can wait for entries that come a little
  // late.
  const logged = () =>
    page.evaluate(() => window.tervantaPhone.logged.map(({ screen_name }) => screen_name));
  // The whole list is compared, so a screen logged twice fails. TabMoreBrowse stands there twice
  // because it was really shown twice, while SettingsBrowse stands once: the jump back from
  // SettingsEdit passes over it.
  await expect
    .poll(logged)
    .toEqual([
      'Dashboard',
      'TabMoreBrowse',
      'SettingsBrowse',
      'SettingsEdit',
      'TabMoreBrowse',
      'Browse',
    ]);
});

test('the Tab key finds nothing on the tabs behind', async ({ page, signedIn }) => {
  await signedIn({ services: ['play'] });
  // Waits until the Start tab holds something that could take the focus; with an empty tab behind,
  // the loop would prove nothing.
  await expect(button(page, 'Otwórz dziennik dietetyczny')).toBeVisible();
  await tab(page, 'Więcej').click();
  await button(page, 'Ustawienia konta').focus();
  // Once around the whole page.
  for (let press = 0; press < 20; press++) {
    await page.keyboard.press('Tab');
    // Looks for a focused element inside anything marked as hidden. It is checked after every
    // press, since the focus could slip in and out again between two of them.
    await expect(page.locator('[aria-hidden="true"] :focus')).toHaveCount(0);
  }
});

test('the space bar chooses, as everywhere in a browser', async ({ page, signedIn }) => {
  await signedIn();
  await tab(page, 'Odżywianie').click();
  await button(page, /Kalkulatory/).click();
  await button(page, /Kalkulator BMR/).click();
  const man = page.getByRole('radio', { name: 'Mężczyzna' });
  // `press` puts the focus on the radio button and sends the key, without a click that could
  // choose it by itself.
  await man.press('Space');
  await expect(man).toBeChecked();
  await button(page, /^Aktywność fizyczna/).click();
  await page.getByRole('radio', { name: /^Duża/ }).click();
  await button(page, 'Pokaż wynik').click();
  await expect(page.getByText(/^Twoja podstawowa przemiana/)).toBeVisible();
});

test('no address ever carries what was typed, or opens a screen', async ({ page, service }) => {
  // Collects the address of every navigation, also those that change it without loading a page.
  // The listener has to stand before the first step, or a short-lived address would be missed.
  const addresses = new Set<string>();
  page.on('framenavigated', (frame) => addresses.add(frame.url()));
  const bought = await service.control.account({
    signInStatus: 'service_register_required',
    services: ['movara'],
  });
  await button(page, /Masz już konto/).click();
  await page.getByLabel('Login lub adres e-mail').fill(bought.login);
  await page.getByLabel('Hasło').fill(bought.password);
  await page.getByLabel('Hasło').press('Enter');
  // This screen has login and password among its parameters.
  await expect(button(page, /^Utwórz nowe konto/)).toBeVisible();
  // Signing in has led to another screen, yet the address is still the bare root.
  expect(page.url()).toBe(`${service.url}/`);

  // A path that looks like a screen, with parameters, must end at the welcome screen like any
  // other start.
  await page.goto(`${service.url}/App/Auth/ResetPassword?phone=600100200&sms_num=1`);
  await expect(page.getByText('Witaj w Tervanta!')).toBeVisible();
  // Comparing the filtered list with an empty one makes a failure print the addresses concerned.
  expect([...addresses].filter((address) => address.includes(bought.password))).toEqual([]);
});

test('the chosen display mode stays over a restart', async ({ page, signedIn }) => {
  // Fixes the system's preference, so the first label is 'Tryb jasny' on whatever machine the test
  // runs.
  await page.emulateMedia({ colorScheme: 'light' });
  await signedIn();
  await tab(page, 'Więcej').click();
  await doubleTap(page, button(page, /Tryb jasny/));
  await expect(button(page, /Tryb ciemny/)).toBeVisible();
  await page.reload();
  await expect(tab(page, 'Start')).toBeVisible();
  // The emulated system still asks for light after the reload, so dark can only come from the
  // stored choice.
  await expect(page.locator('html')).toHaveAttribute('data-theme', 'dark');
  await tab(page, 'Więcej').click();
  await expect(button(page, /Tryb ciemny/)).toBeVisible();
});

test('an app that stays open hears on the next day what has changed, and asks once', async ({
  page,
  service,
  signedIn,
}) => {
  const evening = new Date('2027-03-27T22:00:00'); // Poland's clocks change in this night
  // The page's clock is replaced before the app starts, so that its timers are under control too.
  // The service gets the same time, or the two would disagree about the date. From 22:00 to 07:00
  // only eight hours pass in Poland that night, not nine.
  await page.clock.install({ time: evening });
  await service.control.setClock(evening);
  const { token } = await signedIn({ plan: {}, user: { personal: { name: 'Ola' } } });
  await button(page, 'Mniej').waitFor(); // the dashboard has all it needs, and asks for nothing more
  await tab(page, 'Więcej').click();
  await expect(page.getByRole('heading', { name: 'Hej Ola!' })).toBeVisible();
  // Changes the name with the same token but outside the page, which can learn of it only by
  // asking the service.
  const otherPhone = apiOf(service.url, token);
  await otherPhone('POST /user/profile/questionnaire', { name: 'Aleksandra' });

  const morning = new Date('2027-03-28T07:00:00');
  await service.control.setClock(morning);
  await service.control.clearRequests();
  // Moves the date without firing timers. The app therefore has to notice the new day when it
  // becomes visible, not through a timer that happens to run out.
  await page.clock.setSystemTime(morning);
  const lookAgain = () =>
    page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // A phone that wakes finds its connection a moment later than its user finds the phone.
  await page.route('**/api/v1/**', (request) => request.abort());
  // The wait begins before the event is sent and is awaited after it; begun later, it could miss a
  // request that fails at once.
  const tried = page.waitForEvent('requestfailed');
  await lookAgain();
  await tried;
  await page.unroute('**/api/v1/**');
  // The installed clock has to be driven forward for a delayed second attempt to happen. The route
  // is lifted first, so that attempt gets through.
  await page.clock.runFor(5000);
  await expect(page.getByRole('heading', { name: 'Hej Aleksandra!' })).toBeVisible();
  // Looking again on the same day must not ask again. The aborted request never reached the
  // service, so the count at the end is one.
  await lookAgain();
  await tab(page, 'Start').click();
  await expect(page.getByText('28 marca 2027')).toBeVisible();
  expect(await service.control.requests('GET /user/profile')).toHaveLength(1);
});

/**
 * Keys in localStorage that the test below overwrites, all with the same broken text.
 */
const KEPT_RECORDS = [
  '@currentWorkout23',
  '@correctedWorkouts23',
  '@currentTraining',
  '@trainingLog23Settings',
  '@caloriesTableHistory',
  '@promoData',
];

test('what the device keeps may be broken or full: the app opens, and lets people in', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {}, services: ['play'] });
  // The first text is cut off and can't be parsed. The other two are valid JSON of an unexpected
  // shape: a list with an empty record, and an object whose title is no text. Parsing without an
  // error is therefore not enough.
  for (const broken of ['{"items":[{"ty', '[{}]', '{"title":{},"items":[{}]}']) {
    await page.evaluate(
      ([keys, text]) => {
        for (const key of keys) localStorage.setItem(key, text);
        sessionStorage.setItem('tervantaPhone', text);
      },
      [KEPT_RECORDS, broken] as const,
    );
    await page.reload();
    // The dashboard appears without a new login, so broken records cost the user neither the start
    // nor the session.
    await expect(button(page, /^Nawodnienie, 0 L/)).toBeVisible();
  }

  const { login, password } = await service.control.account();
  // Empties both stores, so that the next load begins signed out and shows the way to the login.
  await page.evaluate(() => {
    sessionStorage.clear();
    localStorage.clear();
  });
  // Runs before the page's own scripts, from the next load on. Replacing the method on the
  // prototype covers localStorage and sessionStorage alike, so from here on each `setItem` fails
  // and the login has to work from memory.
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
  });
  await page.reload();
  await button(page, /Masz już konto/).click();
  await page.getByLabel('Login lub adres e-mail').fill(login);
  await page.getByLabel('Hasło').fill(password);
  await page.getByLabel('Hasło').press('Enter');
  await expect(tab(page, 'Start')).toBeVisible();
});
