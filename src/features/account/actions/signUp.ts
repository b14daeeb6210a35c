import { signInNumber } from '@/core/api/signInNumber';
import type { AppThunk } from '@/core/store/AppThunk';
import { signInAPI, signUpAPI, type SignInAnswer, type SignUpData } from '../requests';
import { resetKeychain } from '../signInData';
import { clearTraces } from './clearAllData';
import { enterAccount } from './enterAccount';
import { orFound } from './orFound';
import { withPushId } from './withPushId';

/** Whose account is there already can sign in to it. */
const createAccount = orFound(signUpAPI, async ({ email, password, firebaseId }) => {
  const answer = await signInAPI({ login: email, password, firebaseId });
  return answer.status === 'ok' ? answer : Promise.reject(answer);
});

export const SignUp =
  (data: SignUpData): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // A stored sign-in that waits for its connection is somebody else's, as is what it has loaded.
    if (getState().auth.token) await dispatch(clearTraces());
    const signIn = signInNumber.current();
    let answer: SignInAnswer;
    try {
      answer = await withPushId((firebaseId) => createAccount({ ...data, firebaseId }));
    } catch (failure) {
      // Meanwhile somebody else may have signed in, and been remembered.
      if (signInNumber.current() === signIn) await resetKeychain();
      throw failure;
    }
    await dispatch(enterAccount(answer, { login: data.email, password: data.password }));
  };
