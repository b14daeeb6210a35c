import { redirectToLogin, redirectToRegister } from '@/core/navigation/redirects';
import { isAlertOpen, showAlert } from '@/platform/showAlert';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { checkAuthError } from './checkAuthError';
import { errorMessage } from './errorMessage';

const dismissable = { cancelable: true };

const alertsByCode: Record<number, () => void> = {
  1002: () => showAlert('', 'Błędne dane logowania.'),
  1005: () =>
    showAlert(
      'Konto już istnieje',
      'Prosimy o zalogowanie się na swoje konto.',
      [{ text: 'Zaloguj się', onPress: redirectToLogin }],
      dismissable,
    ),
  1006: () =>
    showAlert(
      'Konto nie istnieje',
      '',
      [
        { text: 'Zarejestruj się', onPress: redirectToRegister },
        { text: 'Anuluj', style: 'cancel' },
      ],
      dismissable,
    ),
};

/** Requests that fail together, for one reason, are told of once. */
function tell(message: string): void {
  if (!isAlertOpen(message)) showAlert('', message);
}

/** Shows any failure the standard way: an alert, or sign-in when the login expired. */
export function manageErrors(failure: unknown): void {
  if (!failure) return; // a cancelled request
  if (typeof failure === 'string') return tell(failure);
  if (checkAuthError(failure)) return;
  const { errno, error } = failure as ApiErrorBody;
  const showCode = typeof errno === 'number' ? alertsByCode[errno] : undefined;
  if (showCode) showCode();
  else tell(errorMessage(error));
}
