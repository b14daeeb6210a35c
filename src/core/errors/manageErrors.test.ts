/*
 * Pins what a failure leads to: an alert, a way to sign-in or to another form, or nothing. Alerts
 * and redirects are mocked, so the tests read the calls these received and press an alert's
 * buttons by hand. The expected counts are per test, so calls must not carry over from one to the
 * next.
 */
import {
  redirectToLogin,
  redirectToRegister,
  redirectToReLogin,
} from '@/core/navigation/redirects';
import { isAlertOpen, showAlert } from '@/platform/showAlert';
import { checkErrors } from './checkErrors';
import { getErrorText } from './getErrorText';
import { manageErrors } from './manageErrors';

// Jest lifts these calls above the imports, so the error helpers already get the mocks when they
// load.
jest.mock('@/platform/showAlert');
jest.mock('@/core/navigation/redirects');

const FALLBACK = 'Przepraszamy wystąpił błąd systemu.';
const CONNECTION = 'Błąd połączenia. Prosimy spróbować później.';

// What each failure shows as an alert, and as the text of a banner.
test.each([
  [undefined, null, null],
  ['', null, null],
  [CONNECTION, CONNECTION, FALLBACK],
  [{ errno: 42, error: 'Zajęte' }, 'Zajęte', 'Zajęte'],
  [{ error: ['Pierwszy', 'drugi'] }, 'Pierwszy', 'Pierwszy'],
  [{ error: { name: ['Za krótkie', 'drugi'], age: 'x' } }, 'Za krótkie', 'Za krótkie'],
  [{ error: { name: 'Za krótkie' } }, 'Za krótkie', 'Za krótkie'],
  [{ errno: 42, error: null }, FALLBACK, FALLBACK],
  [{ error: [] }, FALLBACK, FALLBACK],
  [{ errno: '1002' }, FALLBACK, FALLBACK],
  [{ errno: 1002 }, 'Błędne dane logowania.', FALLBACK],
  [new TypeError('undefined is no function'), FALLBACK, FALLBACK],
])('%j', (failure, alert, text) => {
  manageErrors(failure);
  if (alert === null) expect(showAlert).not.toHaveBeenCalled();
  else expect(showAlert).toHaveBeenCalledWith('', alert);
  // The banner's text can differ from the alert's: it reads only the `error` field, so a plain
  // text or the bare number 1002 gives the general words there.
  expect(getErrorText(failure)).toBe(text);
});

test('requests that fail together for one reason are told of once', () => {
  manageErrors(CONNECTION);
  // From here on the connection alert counts as open: its repeat is dropped while "Zajęte" still
  // shows, which makes two alerts with the first.
  jest.mocked(isAlertOpen).mockImplementation((message) => message === CONNECTION);
  [CONNECTION, 'Zajęte'].forEach(manageErrors);
  expect(showAlert).toHaveBeenCalledTimes(2);
  // Leaves no alert open for the tests after this one.
  jest.mocked(isAlertOpen).mockReturnValue(false);
});

test('an expired login leads to sign-in, in either spelling and without an alert', () => {
  manageErrors({ errno: 6401 });
  manageErrors({ errno: '6401' });
  checkErrors({ errno: 6401 });
  // One redirect for each call: the code is compared as text, so 6401 and "6401" are the same.
  expect(redirectToReLogin).toHaveBeenCalledTimes(3);
  expect(showAlert).not.toHaveBeenCalled();
});

test('an account that exists, or doesn’t, leads to the other form', () => {
  const press = (text: string) => {
    // The buttons are the third argument of the latest alert, so each press belongs to the failure
    // handled just before it.
    const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
    buttons?.find((button) => button.text === text)?.onPress?.();
  };
  manageErrors({ errno: 1005 });
  press('Zaloguj się');
  expect(redirectToLogin).toHaveBeenCalledTimes(1);
  manageErrors({ errno: 1006 });
  press('Anuluj');
  // Cancelling must leave the user where they are.
  expect(redirectToRegister).not.toHaveBeenCalled();
  press('Zarejestruj się');
  expect(redirectToRegister).toHaveBeenCalledTimes(1);
});
