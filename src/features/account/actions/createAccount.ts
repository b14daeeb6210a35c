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

/** If a try without an answer has made the account, signing in to it works. */
async function signInTo(account: NewLogin): Promise<SignInAnswer> {
  const answer = await signInAPI(account);
  return answer.status === 'ok' ? answer : Promise.reject(answer);
}

export const createAccount = orFound(
  signUpAPI,
  ({ email, password, firebaseId }) => signInTo({ login: email, password, firebaseId }),
  ({ email }) => email,
);

/**
 * The same for a service. Once its own login says that an account holds it, signing in to that account works.
 */
async function signInWithService(
  activation: ServiceActivation & { firebaseId: string | null },
): Promise<SignInAnswer> {
  const { service_login, service_password, firebaseId } = activation;
  const service = await signInAPI({ login: service_login, password: service_password, firebaseId });
  if (service.status !== 'service_registered_login') return Promise.reject(service);
  const { register_email: login, register_password: password } = activation;
  return signInTo({ login, password, firebaseId });
}

const ownerOf = ({ register_email }: ServiceActivation) => register_email;

/** Creates an account with a service that was bought outside the app. */
export const createAccountWithService = orFound(signInCompleteAPI, signInWithService, ownerOf);

/** Adds such a service to an account that exists. */
export const addServiceToAccount = orFound(signInSyncAccountAPI, signInWithService, ownerOf);
