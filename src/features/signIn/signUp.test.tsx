/*
 * Tests the sign-up form, its terms link and the confirmation by SMS. A successful registration
 * leads to CompleteProfile, because the answers carry user_complete 0. Two tests answer with the
 * same errno 1005 and expect opposite ends: after a lost answer the account turns out to be the
 * user's own and is signed in to, otherwise the address counts as taken.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/navigate';
import { setKeychain } from '@/features/account/signInData';
import { secureStore } from '@/platform/secureStore';
import * as alerts from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { leave, openAuth, press, route, type } from './testing/openAuth';

const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

/**
 * Both the input and the expected request body. The capitals in the address show that it is sent
 * as typed.
 */
const user = { newAccount: true, name: 'Ola', email: 'Ola@Example.com', password: 'porzeczka1' };
const welcome = {
  User: { personal: {}, profile: { user_complete: 0 }, studio: {} },
  Auth: { access_token: 'new-token' },
};

async function fillIn() {
  await type('Twoje imię', user.name);
  await type('Adres e-mail', user.email);
  await type('Hasło', user.password);
}

test('creates an account with the values as typed', async () => {
  answer('/user/register', welcome);
  answer('/user/profile/questionnaire', welcome);
  openAuth();
  await press('Zaczynam teraz!');
  // Pressing with all fields empty brings out the three messages and disables the button; filling
  // in enables it again.
  await press('Utwórz konto');
  for (const message of ['Proszę podać imię', 'Proszę podać adres e-mail', 'Proszę podać hasło']) {
    expect(screen.getByText(message)).toBeOnTheScreen();
  }
  expect(screen.getByRole('button', { name: 'Utwórz konto' })).toBeDisabled();
  await fillIn();
  await press('Utwórz konto');
  await waitFor(() => expect(route()?.name).toBe('CompleteProfile'));
  expect(requestsTo('/user/register')[0]?.data).toMatchObject(user);
});

test('an account whose answer got lost is there at the next press', async () => {
  // The request goes out but no answer comes back, so the account may exist without the app
  // knowing it.
  loseConnection('/user/register');
  openAuth();
  await press('Zaczynam teraz!');
  await fillIn();
  await press('Utwórz konto');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  answer('/user/register', { errno: 1005, error: 'x' });
  // The second press is refused with 1005, and a login with the same address and password then
  // succeeds, which proves that the account is theirs.
  answer('/user/login', { status: 'ok', ...welcome });
  answer('/user/profile/questionnaire', welcome);
  await press('Utwórz konto');
  await waitFor(() => expect(route()?.name).toBe('CompleteProfile'));
  expect(requestsTo('/user/login').at(-1)?.data).toMatchObject({
    login: user.email,
    password: user.password,
  });
});

test('a taken address keeps the form and forgets the remembered login', async () => {
  await setKeychain('ania', 'truskawka7');
  // The same refusal on the first press, with no login answer prepared: an alert appears and the
  // form keeps its values.
  answer('/user/register', { errno: 1005, error: 'x' });
  openAuth();
  await press('Zaczynam teraz!');
  await fillIn();
  await press('Utwórz konto');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(showAlert.mock.calls[0]?.[0]).toBe('Konto już istnieje');
  expect(screen.getByLabelText('Twoje imię')).toHaveDisplayValue('Ola');
  expect(await secureStore.getCredentials()).toBeNull();
});

test('the terms open in the app', async () => {
  openAuth();
  await press('Zaczynam teraz!');
  await press('Regulamin', 'link');
  expect(route()).toMatchObject({
    name: 'StaticWebviewModal',
    params: { title: 'regulamin', url: expect.stringMatching(/[^/]\/regulamin$/) },
  });
});

test('the confirmation sends the sign-up again with the code from the SMS', async () => {
  answer('/user/register', welcome);
  answer('/user/profile/questionnaire', welcome);
  openAuth();
  await screen.findByText('Witaj w Tervanta!');
  // Goes straight to the confirmation with the values the form would have collected. The number 4
  // has to show up in the text and in the message for an empty code.
  await act(async () => navigate('SignUpConfirm', { user, sms_num: 4 }));
  expect(await screen.findByText(/kodu nr\. 4 z wiadomości/)).toBeOnTheScreen();

  await leave('Kod SMS...');
  expect(
    screen.getByText('Błędny kod aktywacyjny. Czy na pewno podajesz kod nr. 4?'),
  ).toBeOnTheScreen();
  // The field was left before, so the message now follows the typing: five digits are one short of
  // six.
  await type('Kod SMS...', '12345');
  expect(screen.getByText('Kod SMS musi zawierać dokładnie 6 znaków.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Utwórz konto' })).toBeDisabled();
  await type('Kod SMS...', '123456');
  await press('Utwórz konto');
  await waitFor(() => expect(route()?.name).toBe('CompleteProfile'));
  // The whole sign-up is sent again with smsToken added, not the code alone.
  expect(requestsTo('/user/register')[0]?.data).toMatchObject({ ...user, smsToken: '123456' });
});
