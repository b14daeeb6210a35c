/*
 * Walks through the activation of a service by typing and pressing as a user would, with prepared
 * answers in place of the server. Each test sets the answer of its own endpoint, then lets
 * `openActivation` sign in up to the choice between a new and an existing account. What counts
 * afterwards is the request sent, the route reached or the alert shown, and that typed values
 * survive.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { secureStore } from '@/platform/secureStore';
import * as alerts from '@/platform/showAlert';
import { answer, requestsTo } from '@/testing/answerRequests';
import { openAuth, press, route, type } from '../testing/openAuth';

/**
 * Records the alerts without opening them. The last two tests expect exactly one call, so the
 * count has to start from zero in each test.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

const welcome = {
  User: { personal: {}, profile: { user_complete: 1 }, studio: {} },
  Auth: { access_token: 'new-token' },
};

/** Signs in with the login of a service that no account holds yet. */
async function openActivation() {
  // This status, not an error, is what leads from the sign-in to the activation.
  answer('/user/login', { status: 'service_register_required' });
  openAuth();
  // A pattern, as the label of the intro's button is longer: 'Masz już konto? Zaloguj się'. The
  // exact caption further down is the submit button.
  await press(/Zaloguj się/);
  await type('Login lub adres e-mail', 'Kurs-jogi');
  await type('Hasło', 'agrest555');
  await press('Zaloguj się');
  await screen.findByText('Aktywuj usługę');
}

test('activates the service on a new account', async () => {
  answer('/user/register/service', welcome);
  await openActivation();
  // The login is kept in lower case, 'Kurs-jogi' as 'kurs-jogi', and it is stored before any
  // account has been chosen.
  expect(await secureStore.getCredentials()).toEqual({ login: 'kurs-jogi', password: 'agrest555' });
  await press(/^Utwórz nowe konto/);
  await press('Zarejestruj się');
  expect(screen.getByText('Proszę podać imię')).toBeOnTheScreen();

  await type('Twoje imię', 'Ola');
  await type('Adres e-mail', 'Ola@example.com');
  await type('Hasło', 'porzeczka1');
  await press('Zarejestruj się');
  await waitFor(() => expect(route()?.name).toBe('Main'));
  // Unlike the service login, the new account's address keeps its capital letter.
  expect(requestsTo('/user/register/service')[0]?.data).toMatchObject({
    service_login: 'kurs-jogi',
    service_password: 'agrest555',
    register_name: 'Ola',
    register_email: 'Ola@example.com',
    register_password: 'porzeczka1',
  });
});

test('connects it to an account, whatever name was typed before', async () => {
  answer('/user/login/service', welcome);
  await openActivation();
  await press(/^Utwórz nowe konto/);
  await type('Twoje imię', '1');
  await type('Adres e-mail', 'ola@example.com');
  // Submitted without a password on purpose: the error it brings up must be gone after the change
  // of variant.
  await press('Zarejestruj się');
  expect(screen.getByText('Proszę podać hasło')).toBeOnTheScreen();

  await press('Zaloguj się i aktywuj na już istniejącym koncie');
  expect(screen.queryByText('Proszę podać hasło')).toBeNull();
  expect(screen.queryByLabelText('Twoje imię')).toBeNull();
  expect(screen.getByLabelText('Adres e-mail')).toHaveDisplayValue('ola@example.com');
  await type('Hasło', 'porzeczka1');
  await press('Zaloguj się');
  await waitFor(() => expect(route()?.name).toBe('Main'));
  // The form hands `register_name` to the action in both variants, so this checks that the
  // leftover '1' is dropped before the request.
  expect(requestsTo('/user/login/service')[0]?.data).not.toHaveProperty('register_name');
});

test('an unknown address leads to the form’s own sign-up, so that the service stays', async () => {
  answer('/user/login/service', { errno: 1006, error: 'x' });
  await openActivation();
  await press(/^Połącz z kontem/);
  await type('Adres e-mail', 'ola@example.com');
  await type('Hasło', 'porzeczka1');
  await press('Zaloguj się');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  const [title, , buttons] = showAlert.mock.lastCall!;
  expect(title).toBe('Konto nie istnieje');
  // The mocked alert has no buttons to press, so the handler is called directly. It changes the
  // variant, and `act` lets React finish that render and its effects before the checks.
  await act(async () => buttons!.find(({ text }) => text === 'Zarejestruj się')!.onPress!());
  expect(screen.getByLabelText('Twoje imię')).toBeOnTheScreen();
  expect(screen.getByLabelText('Adres e-mail')).toHaveDisplayValue('ola@example.com');
});

test('a taken address is told without leaving the form', async () => {
  answer('/user/register/service', { errno: 1005, error: 'x' });
  await openActivation();
  await press(/^Utwórz nowe konto/);
  await type('Twoje imię', 'Ola');
  await type('Adres e-mail', 'ola@example.com');
  await type('Hasło', 'porzeczka1');
  await press('Zarejestruj się');
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(
      'Konto już istnieje',
      'Podany adres e-mail jest już przypisany do innego konta w systemie.',
      [{ text: 'Ok' }],
      { cancelable: true },
    ),
  );
  expect(showAlert).toHaveBeenCalledTimes(1);
  // The form is still mounted with its values, so the user can correct the address alone.
  expect(screen.getByLabelText('Twoje imię')).toHaveDisplayValue('Ola');
});
