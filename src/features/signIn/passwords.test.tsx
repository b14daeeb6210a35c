/*
 * Tests both halves of a forgotten password: asking for the recovery mail, and setting a new
 * password with a code from an SMS. The first test walks there from the intro by its buttons,
 * while the reset tests jump to the screen with openReset. Answers are swapped in the middle of a
 * test to show that a failed attempt leaves the form usable for the next one.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/navigate';
import * as alerts from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { leave, openAuth, press, route, type } from './testing/openAuth';

/**
 * Alerts do nothing here but record their calls, so a failure is read from the spy and not from
 * the screen.
 */
const showAlert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);

test('recovery has a mail sent and leads back to sign-in', async () => {
  openAuth();
  await press(/Zaloguj się/);
  await press('Nie pamiętasz hasła?');
  await press('Zresetuj hasło');
  expect(screen.getByText('Proszę podać adres e-mail')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Zresetuj hasło' })).toBeDisabled();

  loseConnection('/user/recovery');
  await type('Adres e-mail', 'Ania@example.com');
  await press('Zresetuj hasło');
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(screen.getByLabelText('Adres e-mail')).toHaveDisplayValue('Ania@example.com');

  // Replaces the lost connection for the second try. The lost request was recorded too, hence
  // index 1 below.
  answer('/user/recovery', {});
  await press('Zresetuj hasło');
  expect(await screen.findByText(/^Na podany adres e-mail została wysłana/)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Adres e-mail')).toBeNull();
  expect(requestsTo('/user/recovery')[1]?.data).toEqual({ email: 'Ania@example.com' });
  await press('Powrót do logowania');
  expect(route()?.name).toBe('SignIn');
});

/**
 * Waits for the intro before navigating, so that the start of the app has settled. Without params
 * the screen asks for code 1.
 */
async function openReset(params?: { phone: string; sms_num: number }) {
  openAuth();
  await screen.findByText('Witaj w Tervanta!');
  await act(async () => navigate('ResetPassword', params));
  await screen.findByText('Ustaw nowe hasło');
}

test('the reset checks each field once it was left, and sends the new password', async () => {
  answer('/user/recovery', {});
  await openReset();
  // Seven digits where eight are needed: the button is disabled at once, but the message waits
  // until the field is left.
  await type('Kod SMS nr. 1 ...', '1234567');
  expect(screen.getByRole('button', { name: 'Gotowe' })).toBeDisabled();
  expect(screen.queryByText(/^Kod SMS musi/)).toBeNull();
  await leave('Kod SMS nr. 1 ...');
  expect(screen.getByText('Kod SMS musi zawierać dokładnie 8 znaków.')).toBeOnTheScreen();

  await type('Nowe hasło', 'malina1');
  await type('Powtórz nowe hasło', 'mal');
  await leave('Powtórz nowe hasło');
  expect(screen.getByText(/^Długość Twojego hasła/)).toBeOnTheScreen();
  await type('Powtórz nowe hasło', 'malina2');
  expect(screen.getByText('Podane hasła muszą być takie same.')).toBeOnTheScreen();
  // Changing the first password has to clear the message under the second, so the comparison must
  // run again for either field.
  await type('Nowe hasło', 'malina2');
  expect(screen.queryByText('Podane hasła muszą być takie same.')).toBeNull();

  await type('Kod SMS nr. 1 ...', '12345678');
  await press('Gotowe');
  await waitFor(() => expect(route()?.name).toBe('SignIn'));
  // The empty default turns a request that never came into a failed expectation instead of a
  // destructuring error.
  const [{ data } = {}] = requestsTo('/user/recovery');
  expect(data).toMatchObject({ phone: '', password: 'malina2', smsToken: '12345678' });
  expect(data).not.toHaveProperty('re_password');
});

test('another code opens a fresh screen for it; a refusal keeps what was typed', async () => {
  answer('/user/recovery/init', { status: 'wait' });
  await openReset({ phone: '601234567', sms_num: 2 });
  await type('Kod SMS nr. 2 ...', '1234');
  await press(/^Sms nie dotarł/);
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(
      '',
      'Musisz odczekać minimum 5 min na wysłanie kolejnego kodu.',
    ),
  );
  expect(screen.getByLabelText('Kod SMS nr. 2 ...')).toHaveDisplayValue('1234');

  // Now a code is sent, and the number in the answer, 3, labels the new screen. Its field starts
  // empty, while the phone is carried over.
  answer('/user/recovery/init', { status: 'sms_send', sms_num: 3 });
  await press(/^Sms nie dotarł/);
  expect(await screen.findByLabelText('Kod SMS nr. 3 ...')).toHaveDisplayValue('');
  expect(requestsTo('/user/recovery/init')[1]?.data).toMatchObject({ phone: '601234567' });
});
