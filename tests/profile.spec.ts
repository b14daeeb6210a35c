/*
 * Follows the personal data of an account from the first questions after sign-up, through later
 * corrections in the settings, to the deletion of the account. The tests act on the screen and
 * then ask `service.control` what the service has stored or received, so a value that only looks
 * right on the page doesn't pass. Faults such as a lost request or a late answer are ordered just
 * before the press they are meant for, because they apply to the next matching request.
 */
import { expect, test } from './support/appTest';
import { doubleTap } from './support/doubleTap';

const QUESTIONNAIRE = 'POST /user/profile/questionnaire';

/** Signed up, but nothing is known of the body yet. */
const newcomer = {
  user: {
    gender: '',
    birthday: '',
    weight: '',
    height: '',
    personal: { name: 'Ola' },
    profile: { user_goal: '', user_activity: '', user_complete: 0 },
  },
};

test('a newcomer completes the profile, over a lost connection and with hasty taps', async ({
  page,
  service,
  signedIn,
}) => {
  const { login } = await signedIn(newcomer);
  // Awaited before a question is answered, so that the answer goes to the question meant and not
  // to the one still leaving.
  const step = (title: string | RegExp) =>
    expect(page.getByRole('heading', { name: title })).toBeVisible();
  // Without `exact` the name would also match longer labels that contain this word.
  const next = page.getByRole('button', { name: 'Dalej', exact: true });

  await step('Twoja płeć');
  await expect(page.getByText('Wyloguj się')).toBeVisible();
  // The answer comes 300 ms late, so the second click falls while the first save is still waiting
  // for it.
  await service.control.delayNext(QUESTIONNAIRE, 300);
  await page.getByRole('radio', { name: 'kobieta' }).dblclick();

  await step('Data urodzenia');
  // 1996 is a leap year, so 29 February exists in it; the service has to end up with 1996-02-29.
  await page.getByLabel('Rok', { exact: true }).selectOption('1996');
  await page.getByLabel('Miesiąc').selectOption('lutego');
  await page.getByLabel('Dzień').selectOption('29');
  await service.control.dropNext(QUESTIONNAIRE);
  await next.click();
  await expect(page.getByText('Błąd połączenia. Prosimy spróbować później.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // Pressed again without choosing the date anew: the selection has to outlive the failed save.
  await next.click();

  await step('Aktualna waga');
  // A weight with a decimal part is refused here, and 72 is accepted.
  await page.getByLabel('Aktualna waga').fill('72,5');
  await expect(page.getByText('Błędnie wypełnione pole.')).toBeVisible();
  await page.getByLabel('Aktualna waga').fill('72');
  await next.click();

  await step('Twój wzrost');
  await page.getByRole('button', { name: 'Poprzedni krok' }).click();
  await expect(page.getByLabel('Aktualna waga')).toHaveValue('72');
  await page.getByRole('button', { name: 'Następny krok' }).click();
  await page.getByLabel('Twój wzrost').fill('171');
  await next.click();

  await step(/^Poprawiając nawyki/);
  // Choosing an option is enough to move on; the questions with radio buttons need no press of
  // `next`.
  await page.getByRole('radio', { name: 'schudnąć' }).click();
  await step('Aktywność fizyczna');
  await page.getByRole('radio', { name: /^umiarkowana/ }).click();

  await expect(page.getByRole('tab', { name: 'Start' })).toBeVisible();
  const { user } = await service.control.state(login);
  // The service keeps its own values for the chosen labels: "schudnąć" becomes `lose_weight`,
  // "umiarkowana" becomes '2'. Weight and height stay strings, and `user_complete` has gone from 0
  // to 1.
  expect(user).toMatchObject({
    gender: 'female',
    birthday: '1996-02-29',
    weight: '72',
    height: '171',
    profile: { user_goal: 'lose_weight', user_activity: '2', user_complete: 1 },
  });
});

test('a second tap answers no question that only moves in', async ({ page, service, signedIn }) => {
  // Only the goal and the activity are blank, so the questions begin at the goal.
  await signedIn({ user: { profile: { user_goal: '', user_activity: '', user_complete: 0 } } });
  const goal = page.getByRole('radio', { name: 'schudnąć' });
  await expect(goal).toBeVisible();
  await service.control.clearRequests();
  await doubleTap(page, goal, undefined, 350); // the next question has come to rest by then
  await expect(page.getByRole('heading', { name: 'Aktywność fizyczna' })).toBeVisible();
  // An array has to match in length too, so a second request carrying an activity would fail this.
  expect(await service.control.requests(QUESTIONNAIRE)).toMatchObject([
    { body: { goal: 'lose_weight' } },
  ]);
});

test('somebody puts the account in order, then deletes it', async ({ page, service, signedIn }) => {
  // The surname is empty so that saving it untouched brings up the message. The two consents start
  // out differently, the mail on and the phone off.
  const { login, password } = await signedIn({
    user: { personal: { surname: '' }, marketingEmail: '1', marketingPhone: '0' },
  });
  const save = page.getByRole('button', { name: 'Zapisz zmiany' });
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await page.getByRole('button', { name: 'Ustawienia konta' }).click();

  await page.getByRole('button', { name: 'Twoje nazwisko' }).click();
  await save.click();
  await expect(page.getByText('Proszę podać swoje nazwisko.')).toBeVisible();
  await page.getByLabel('Twoje nazwisko').fill('Nowak-Kowalska');
  await save.click();
  await expect(page.getByRole('button', { name: 'Twoje nazwisko Nowak-Kowalska' })).toBeVisible();

  await page.getByRole('button', { name: 'Poziom aktywności fizycznej' }).click();
  // The level is saved by the choice itself, with no press of `save`.
  await page.getByRole('radio', { name: /^Duża/ }).click();
  await expect(
    page.getByRole('button', { name: 'Poziom aktywności fizycznej Duża' }),
  ).toBeVisible();

  await page.getByRole('button', { name: 'Zmień hasło' }).click();
  await page.getByLabel('Obecne hasło').fill('nie-to-haslo');
  await page.getByLabel('Nowe hasło', { exact: true }).fill('jagoda2026');
  await page.getByLabel('Powtórz nowe hasło').fill('jagoda2026');
  await save.click();
  await expect(page.getByText('Obecne hasło jest nieprawidłowe.')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // Only the current password is typed again; the two fields with the new one keep their text
  // after the refusal.
  await page.getByLabel('Obecne hasło').fill(password);
  await save.click();

  await page.getByRole('button', { name: 'Ustawienia zaawansowane' }).click();
  await page.getByRole('button', { name: 'Zgody marketingowe' }).click();
  await expect(page.getByRole('switch', { name: 'Lista mailingowa' })).toBeChecked();
  await page.getByText('Numer telefonu').last().click();
  await save.click();
  // The button goes away once the save is through; asking for the state earlier could still find
  // the old consents.
  await expect(save).toBeHidden();
  // The consents went in as '1' and '0' and are booleans after the save: the mail stays on, the
  // phone has been switched on.
  expect((await service.control.state(login)).user).toMatchObject({
    marketingEmail: true,
    marketingPhone: true,
    personal: { surname: 'Nowak-Kowalska' },
    profile: { user_activity: '3' },
  });

  await page.getByRole('button', { name: 'Usuń konto' }).click();
  await page.getByRole('button', { name: 'Przejdź dalej' }).click();
  await page.getByRole('checkbox', { name: 'Mam już inne konto' }).click();
  // The new password is given here, so this step also shows that the change above took hold.
  await page.getByLabel('Twoje hasło').fill('jagoda2026');
  await page.getByRole('checkbox', { name: /^Tak, chcę trwale usunąć konto/ }).click();
  await page.getByRole('button', { name: 'Usuń konto' }).click();
  await expect(page.getByText('Procedura usuwania konta rozpoczęta pomyślnie.')).toBeVisible();
  expect(await service.control.state(login)).toMatchObject({
    closed: true,
    state: { account: { closing: { reasons: ['another-account'], description: '' } } },
  });
  // A fresh start has to lead to the intro, which shows that the deleted account isn't still
  // signed in on the device.
  await page.reload();
  await expect(page.getByText('Masz już konto?')).toBeVisible();
});
