/*
 * Asks for a new account and, once there is an answer, enters it with the e-mail as the login to
 * remember.
 */
import type { AppThunk } from '@/core/store/AppThunk';
import type { SignInAnswer, SignUpData } from '../requests';
import { resetKeychain } from '../signInData';
import { askToEnter } from './askToEnter';
import { createAccount } from './createAccount';
import { enterAccount } from './enterAccount';

export const SignUp =
  (data: SignUpData): AppThunk<Promise<void>> =>
  async (dispatch) => {
    let answer: SignInAnswer;
    try {
      answer = await dispatch(askToEnter((firebaseId) => createAccount({ ...data, firebaseId })));
    } catch (failure) {
      // After "" somebody else has signed in, or is about to, and is remembered.
      if (failure !== '') await resetKeychain();
      // Passed on in both cases, so the caller learns of it and enterAccount never runs without an
      // answer.
      throw failure;
    }
    await dispatch(enterAccount(answer, { login: data.email, password: data.password }));
  };
