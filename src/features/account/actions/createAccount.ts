import {
  signInAPI,
  signInCompleteAPI,
  signInSyncAccountAPI,
  signUpAPI,
  type ServiceActivation,
  type SignInAnswer,
  type SignInData,
} from '../requests';
import { orFound } from './orFound';

type NewLogin = SignInData & { firebaseId: string | null };

/** Whose account is there already can sign in to it. */
async function signInTo(account: NewLogin): Promise<SignInAnswer> {
  const answer = await signInAPI(account);
  return answer.status === 'ok' ? answer : Promise.reject(answer);
}

export const createAccount = orFound(signUpAPI, ({ email, password, firebaseId }) =>
  signInTo({ login: email, password, firebaseId }),
);

/** Whose service is active, as its own login tells, can sign in to the account that has it now. */
async function signInWithService(
  activation: ServiceActivation & { firebaseId: string | null },
): Promise<SignInAnswer> {
  const { service_login, service_password, firebaseId } = activation;
  const service = await signInAPI({ login: service_login, password: service_password, firebaseId });
  if (service.status !== 'service_registered_login') return Promise.reject(service);
  const { register_email: login, register_password: password } = activation;
  return signInTo({ login, password, firebaseId });
}

/** The same with a service that was bought outside the app. */
export const createAccountWithService = orFound(signInCompleteAPI, signInWithService);

/** Such a service comes to an account that exists. */
export const addServiceToAccount = orFound(signInSyncAccountAPI, signInWithService);
