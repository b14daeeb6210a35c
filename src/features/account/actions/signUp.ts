import { signInNumber } from '@/core/api/signInNumber';
import type { AppThunk } from '@/core/store/AppThunk';
import { signUpAPI, type SignInAnswer, type SignUpData } from '../requests';
import { getFcmToken, resetKeychain } from '../signInData';
import { setAuthState } from '../store';
import { enterAccount } from './enterAccount';

export const SignUp =
  (data: SignUpData): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A stored sign-in that waits for its connection is somebody else's.
    dispatch(setAuthState({ token: '' }));
    const signIn = signInNumber.current();
    let answer: SignInAnswer;
    try {
      answer = await signUpAPI({ ...data, firebaseId: await getFcmToken() });
    } catch (failure) {
      // Meanwhile somebody else may have signed in, and been remembered.
      if (signInNumber.current() === signIn) await resetKeychain();
      throw failure;
    }
    await dispatch(enterAccount(answer, { login: data.email, password: data.password }));
  };
