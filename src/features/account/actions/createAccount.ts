import {
  signInAPI,
  signInCompleteAPI,
  signUpAPI,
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

/** The same with a service that was bought outside the app. */
export const createAccountWithService = orFound(
  signInCompleteAPI,
  ({ register_email, register_password, firebaseId }) =>
    signInTo({ login: register_email, password: register_password, firebaseId }),
);
