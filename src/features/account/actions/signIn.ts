import { attempt } from '@/core/attempt';
import { redirectToSignInComplete } from '@/core/navigation/redirects';
import type { AppThunk } from '@/core/store/AppThunk';
import { signInAPI, type ServiceActivation, type SignInData } from '../requests';
import { loadKeychain, setKeychain } from '../signInData';
import { askToEnter } from './askToEnter';
import { addServiceToAccount, createAccountWithService } from './createAccount';
import { enterAccount } from './enterAccount';

/** The remembered login and password, both "" when there are none. */
export const getKeychainCredentials = (): AppThunk<Promise<SignInData>> => () => loadKeychain();

export const SignIn =
  (data: SignInData): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { login, password } = data;
    const answer = await dispatch(askToEnter((firebaseId) => signInAPI({ ...data, firebaseId })));
    switch (answer.status) {
      case 'ok':
        return dispatch(enterAccount(answer, data));
      case 'service_register_required':
        // The login belongs to a service that no account of the app holds yet.
        redirectToSignInComplete({ service_login: login, service_password: password });
        return attempt(() => setKeychain(login, password));
      case 'service_registered_login':
        throw 'Usługa aktywowana, proszę zalogować się na konto przypisane do tej usługi.';
      default:
        throw 'Błąd usługi autoryzacji.';
    }
  };

/** Activates a service on a new account, or on the one that the e-mail and password belong to. */
export const SignInComplete =
  (data: ServiceActivation, newAccount = true): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const request = newAccount ? createAccountWithService : addServiceToAccount;
    const answer = await dispatch(askToEnter((firebaseId) => request({ ...data, firebaseId })));
    const { register_email: login, register_password: password } = data;
    await dispatch(enterAccount(answer, { login, password }));
  };
