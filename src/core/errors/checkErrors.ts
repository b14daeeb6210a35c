import { showAlert } from '@/platform/showAlert';
import { checkAuthError } from './checkAuthError';

/** Shows a failure that is a text, such as a lost connection; any other one is the caller's. */
export function checkErrors(failure: unknown): void {
  if (typeof failure === 'string') {
    if (failure) showAlert('', failure);
  } else {
    checkAuthError(failure);
  }
}
