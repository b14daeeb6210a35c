/*
 * Covers the ways into an account and out of it: the intro, sign-in, sign-up, linking a bought
 * service, password recovery, and the change from one person to the next on the same phone. The
 * small helpers at the top name the controls that the tests share. Accounts are made through
 * `service.control` rather than on the screen, unless signing up is what is being tested.
 * Connection trouble comes in two ways: `service.control` loses, delays or refuses the next
 * matching request, while `page.route` keeps acting on matching ones until it is removed.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';

const LOGIN = 'POST /user/login';

const openSignIn = (page: Page) => page.getByRole('button', { name: /Masz już konto/ }).click();
const loginField = (page: Page) => page.getByLabel('Login lub adres e-mail');
/**
 * `exact` keeps out longer labels that begin alike, such as "Zaloguj się i aktywuj", which appears
 * when a service is being tied.
 */
const submit = (page: Page) => page.getByRole('button', { name: 'Zaloguj się', exact: true });
/**
 * The start tab is taken as the sign that somebody is signed in.
 */
const mainTabs = (page: Page) => page.getByRole('tab', { name: 'Start' });
const closeAlert = (page: Page) => page.getByRole('button', { name: 'OK', exact: true }).click();

test('the intro shows what the app can do, page by page', async ({ page }) => {
  // Playwright counts an element beside the screen as visible, so only the viewport check tells
  // which page of the intro is showing.
  const title = (text: string | RegExp) => expect(page.getByText(text)).toBeInViewport();
  await title('Witaj w Tervanta!');
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the intro
  // first.
  await page.getByText('Witaj w Tervanta!').hover();
  await page.mouse.wheel(390, 0);
  await title(/^Twoja aktywność fizyczna/);
  await expect(page.getByText('Witaj w Tervanta!')).not.toBeInViewport();
});

test('somebody signs in after wrong data and a lost connection, and stays signed in', async ({
  page,
  service,
}) => {
  const { login, password } = await service.control.account({ login: 'halina' });
  await page.route(/checkHeaders/, (route) => route.abort()); // an answer is good without it
  await openSignIn(page);
  await expect(loginField(page)).toBeFocused();
  // Blanks around the login and capital letters must not matter: " HALINA " has to find the
  // account `halina`.
  await loginField(page).fill(` ${login.toUpperCase()} `);
  await page.getByLabel('Hasło').fill('nie-to-haslo');
  await submit(page).click();
  await expect(page.getByText('Błędne dane logowania.')).toBeVisible();
  await closeAlert(page);

  // Only the password is typed again; the login stays in its field after the refusal.
  await page.getByLabel('Hasło').fill(password);
  await service.control.dropNext(LOGIN);
  await submit(page).click();
  await expect(page.getByText('Błąd połączenia. Prosimy spróbować później.')).toBeVisible();
  await closeAlert(page);

  // The two failed attempts are left out of the count, so that the double click alone has to
  // account for exactly one request.
  await service.control.clearRequests();
  await service.control.delayNext(LOGIN, 300);
  await submit(page).dblclick();
  await expect(mainTabs(page)).toBeVisible();
  expect(await service.control.requests(LOGIN)).toHaveLength(1);
  // The sign-in has to be kept on the device, since a reload loses what the page held in memory.
  await page.reload();
  await expect(mainTabs(page)).toBeVisible();
});

test('without a connection at start the account waits on the intro, and all opens once that is back', async ({
  page,
  signedIn,
}) => {
  // This is a pattern for the addresses of the service, not the `service` fixture of the other
  // tests.
  const service = '**/api/v1/**';
  await page.route(service, (route) => route.abort());
  await signedIn({ plan: {}, services: ['play'] });
  await expect(page.getByText(/^Brak połączenia z internetem/)).toBeVisible();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByText(/^Brak połączenia z internetem/)).toBeVisible();

  // For a while a gateway answers in the service's place, and then for all but the profile.
  await page.route(service, (route) => route.fulfill({ status: 502, body: '<html>' }));
  // At least one profile request must have met the gateway's answer before the profile is let
  // through.
  await page.waitForResponse('**/user/profile');
  // Playwright tries the route added last first, so the profile reaches the service while the
  // other calls still get the 502.
  await page.route('**/user/profile', (route) => route.continue());
  // Nothing is pressed after the connection error: the app has to try again by itself, hence the
  // longer wait.
  await expect(mainTabs(page)).toBeVisible({ timeout: 30_000 });
  await expect(page.getByRole('button', { name: 'Spróbuj ponownie' }).first()).toBeVisible();
  // Called without a handler, this removes both routes with that pattern, the aborting one and the
  // 502.
  await page.unroute(service);
  await expect(page.getByRole('button', { name: /^Nawodnienie, 0 L/ })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Spróbuj ponownie' })).toBeHidden();
});

test('the field that takes the focus by itself takes it from nobody', async ({ page }) => {
  await openSignIn(page);
  await page.getByLabel('Hasło').click();
  // Eleven keys at 100 ms each take about a second, in which a late automatic focus would send
  // letters into the login field. `fill` wouldn't show that, as it sets the value of one given
  // field at once.
  await page.keyboard.type('tajne-haslo', { delay: 100 });
  await expect(page.getByLabel('Hasło')).toHaveValue('tajne-haslo');
  await expect(loginField(page)).toHaveValue('');
});

test('somebody new reads the terms, signs up and goes on to the profile', async ({
  page,
  service,
}) => {
  const create = page.getByRole('button', { name: 'Utwórz konto' });
  await page.getByRole('button', { name: 'Zaczynam teraz!' }).click();
  await expect(page.getByLabel('Twoje imię')).toBeFocused();
  await page.getByLabel('Twoje imię').fill('Anna-Maria');
  await create.click();
  await expect(page.getByText('Imię zawiera niedozwolone znaki')).toBeVisible();
  // The button stays disabled after the refused name until that is corrected.
  await expect(create).toBeDisabled();
  await page.getByLabel('Twoje imię').fill('Żaneta');

  await page.getByRole('link', { name: 'Regulamin' }).click();
  await expect(page.getByText('regulamin', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Zamknij, regulamin' }).click();

  // The name is not typed again after the terms are closed, so the account has to be made with
  // what the form has kept.
  await page.getByLabel('Adres e-mail', { exact: true }).fill('zaneta@example.com');
  await page.getByLabel('Hasło').fill('czeresnia9');
  await create.click();
  await expect(page.getByRole('heading', { name: 'Twoja płeć' })).toBeVisible();
  const { user } = await service.control.state('zaneta@example.com');
  expect(user.personal.name).toBe('Żaneta');
});

test('a service bought elsewhere is tied to an account', async ({ page, service }) => {
  const { email, password } = await service.control.account();
  // This second account stands for the purchase: its sign-in status asks for an account to tie the
  // service to, which leads to the choice below.
  const bought = await service.control.account({
    signInStatus: 'service_register_required',
    services: ['movara'],
  });
  await openSignIn(page);
  await loginField(page).fill(bought.login);
  await page.getByLabel('Hasło').fill(bought.password);
  await submit(page).click();

  await page.getByRole('button', { name: /^Utwórz nowe konto/ }).click();
  await expect(page.getByLabel('Twoje imię')).toBeFocused();
  // The address typed into the sign-up form has to carry over, since only a password is filled in
  // on the sign-in form that follows.
  await page.getByLabel('Adres e-mail', { exact: true }).fill(email);
  await page.getByRole('button', { name: /^Zaloguj się i aktywuj/ }).click();
  await page.getByLabel('Hasło').last().fill(password);
  // Lost on the way there it isn't tied yet, lost on the way back it is.
  await service.control.dropNext('POST /user/login/service');
  await submit(page).last().click();
  await expect(page.getByText('Błąd połączenia. Prosimy spróbować później.')).toBeVisible();
  await closeAlert(page);
  await page.route('**/user/login/service', async (route) => {
    // `fetch` lets the service do the work, and `abort` then withholds its answer from the app.
    // The route stays in place, so later attempts lose their answers as well and the app has to
    // get in without one.
    await route.fetch();
    await route.abort();
  });
  await submit(page).last().click();
  await expect(mainTabs(page)).toBeVisible();
  // Exactly one entry is expected: however often the request was repeated, the service is tied
  // once.
  expect((await service.control.state(email)).user.services).toMatchObject([
    { service_key: 'movara' },
  ]);
});

test('a forgotten password: the mail is sent, and the way leads back to sign-in', async ({
  page,
  service,
}) => {
  const { email } = await service.control.account();
  await openSignIn(page);
  await page.getByRole('button', { name: 'Nie pamiętasz hasła?' }).click();
  await page.getByLabel('Adres e-mail', { exact: true }).fill('halina@');
  await expect(page.getByRole('button', { name: 'Zresetuj hasło' })).toBeDisabled();
  // The button is disabled for the unfinished address, but Enter can still be pressed, and that
  // must explain what is wrong.
  await page.getByLabel('Adres e-mail', { exact: true }).press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Niepoprawny adres e-mail');
  // A phone's keyboard adds the blank when it suggests an address.
  await page.getByLabel('Adres e-mail', { exact: true }).fill(`${email} `);
  await page.getByRole('button', { name: 'Zresetuj hasło' }).click();
  await page.getByRole('button', { name: 'Powrót do logowania' }).click();
  await expect(loginField(page)).toBeVisible();
  // The address arrives without the blank, and only one mail has been asked for.
  expect(await service.control.requests('POST /user/recovery')).toMatchObject([
    { body: { email } },
  ]);
});

test('a new password is set with a code from an SMS', async ({ page, service }) => {
  const phone = '+48 604 111 222';
  const { login } = await service.control.account({ user: { personal: { phone } } });
  // The app has to be up before `openRoute` can take it to a screen; the intro shows that it is.
  await expect(page.getByText('Witaj w Tervanta!')).toBeVisible();
  await openRoute(page, 'ResetPassword', { phone });
  const resend = page.getByRole('button', { name: 'Sms nie dotarł? Wyślij ponownie' });
  await page.getByLabel('Nowe hasło', { exact: true }).fill('wisnia2027');
  // Sending the code again empties the password typed so far, which is why it is filled in once
  // more further down. The second press comes too soon and is answered with the five-minute wait.
  await resend.click();
  await expect(page.getByLabel('Nowe hasło', { exact: true })).toHaveValue('');
  await resend.click();
  await expect(page.getByText(/^Musisz odczekać minimum 5 min/)).toBeVisible();
  await closeAlert(page);

  // No SMS arrives in a test, so the code is read from the service, and only after both presses,
  // when it no longer changes.
  const { state } = await service.control.state(login);
  await page.getByLabel('Kod SMS nr. 1 ...').fill(state.account.recoveryCode.code);
  await page.getByLabel('Nowe hasło', { exact: true }).fill('wisnia2027');
  await page.getByLabel('Powtórz nowe hasło').fill('wisnia2027');
  await page.getByRole('button', { name: 'Gotowe' }).click();
  // Setting the password doesn't sign anybody in; the new one has to prove itself in the form.
  await loginField(page).fill(login);
  await page.getByLabel('Hasło', { exact: true }).fill('wisnia2027');
  await submit(page).click();
  await expect(mainTabs(page)).toBeVisible();
});

test('an account is created with a code from an SMS', async ({ page, service }) => {
  // The route receives these details as they are, and they must reach the service unchanged
  // together with the code from the SMS.
  const user = { newAccount: true, name: 'Iga', email: 'iga@example.com', password: 'agrest12' };
  await expect(page.getByText('Witaj w Tervanta!')).toBeVisible();
  await openRoute(page, 'SignUpConfirm', { user, sms_num: 2 });
  await page.getByLabel('Kod SMS...').fill('12345');
  // Leaving the field brings up the message for five digits where six are needed.
  await page.getByLabel('Kod SMS...').blur();
  await expect(page.getByText('Kod SMS musi zawierać dokładnie 6 znaków.')).toBeVisible();
  await page.getByLabel('Kod SMS...').fill('123456');
  await page.getByRole('button', { name: 'Utwórz konto' }).click();
  await expect(page.getByRole('heading', { name: 'Twoja płeć' })).toBeVisible();
  // Another journey may have signed somebody up with the same service before.
  const sent = await service.control.requests('POST /user/register');
  expect(sent.at(-1)).toMatchObject({ body: { ...user, smsToken: '123456' } });
});

test('the next person finds nothing but the remembered login, though the sign-out got lost', async ({
  page,
  service,
}) => {
  // The checks at the end compare the push ids of the accounts, so notifications are allowed
  // before anybody signs in.
  await page.evaluate(() => window.tervantaPhone.permissions.set('notifications', 'granted'));
  // The second person's weight of 91 is there to be recognised: it shows on the start screen whose
  // data is drawn.
  const [first, second] = [
    await service.control.account({ user: { personal: { name: 'Pierwsza' } } }),
    await service.control.account({ user: { personal: { name: 'Druga' }, weight: 91 } }),
  ];
  await openSignIn(page);
  await loginField(page).fill(first.login);
  await page.getByLabel('Hasło').fill(first.password);
  await submit(page).click();
  await page.getByRole('tab', { name: 'Więcej' }).click();
  // The service doesn't hear of the sign-out, yet the app has to leave the account all the same.
  await service.control.dropNext('POST /user/logout');
  await page.getByRole('button', { name: 'Wyloguj się' }).click();

  await expect(loginField(page)).toHaveValue(first.login);
  await expect(page.getByRole('button', { name: 'Pokaż znaki' })).toBeHidden();
  await page.getByRole('button', { name: 'Wróć, Logowanie' }).click();
  await expect(page.getByText('Witaj w Tervanta!')).toBeVisible();
  await openSignIn(page);
  await expect(loginField(page)).toHaveValue(first.login);
  await loginField(page).fill(second.login);
  await page.getByLabel('Hasło').fill(second.password);
  await submit(page).click();
  await expect(page.getByLabel('91,0 kg')).toBeVisible();
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await page.getByRole('button', { name: 'Ustawienia konta' }).click();
  await page.getByRole('button', { name: 'Twoje imię Druga' }).click();
  await page.getByRole('textbox').fill('Inna');

  // The service no longer knows the account, and the third person makes a new one.
  await service.control.refuseNext('/user/profile/questionnaire', { errno: 1006, error: '' });
  await page.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The refusal ends the second person's session and offers a new account, without a sign-out from
  // the menu this time.
  await page.getByRole('button', { name: 'Zarejestruj się' }).click();
  // It has a `login` like the accounts made above, so that the three can be looked up in the same
  // way at the end.
  const third = { login: 'trzecia@example.com', password: 'czeresnia9' };
  await page.getByLabel('Twoje imię').fill('Trzecia');
  await page.getByLabel('Adres e-mail', { exact: true }).fill(third.login);
  await page.getByLabel('Hasło').fill(third.password);
  // The registration really takes place; only the answer is altered on its way back to the page.
  await page.route('**/user/register', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.User.profile.user_complete = 1; // spares the questions
    await route.fulfill({ response, json });
  });
  await page.getByRole('button', { name: 'Utwórz konto' }).click();
  // A new account has no weight yet; 91,0 here would be left over from the person before.
  await expect(page.getByLabel('0,0 kg')).toBeVisible();

  // Messages for those who have left no longer find this phone.
  const pushIds = await Promise.all(
    [first, second, third].map(
      async ({ login }) => (await service.control.state(login)).state.account.pushId,
    ),
  );
  expect(pushIds).toEqual(pushIds.map(() => expect.stringMatching(/^browser-/)));
  // Three different ids mean that the phone took a new one for each person, so an id kept with an
  // earlier account isn't the current one.
  expect(new Set(pushIds).size).toBe(3);
});

test('an expired sign-in is gone even when the form can’t load', async ({
  page,
  service,
  signedIn,
}) => {
  // Set up before sign-in, so that the code of the form can't have been loaded by the time it is
  // needed.
  await page.route(/SignInScreen/, (route) => route.abort());
  await signedIn();
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await page.getByRole('button', { name: 'Ustawienia konta' }).click();
  await page.getByRole('button', { name: 'Twoje nazwisko' }).click();
  await service.control.refuseNext('/user/profile/questionnaire', { errno: 6401, error: '' });
  await page.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The app has tried to show the sign-in form and offers another try because its code didn't
  // arrive.
  await expect(page.getByRole('button', { name: 'Spróbuj ponownie' })).toBeVisible();
  // The intro after a reload shows that the stored sign-in was dropped, even though the form was
  // not displayed.
  await page.reload();
  await expect(page.getByText('Witaj w Tervanta!')).toBeVisible();
});
