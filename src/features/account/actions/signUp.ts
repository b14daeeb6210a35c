import type { AppThunk } from '@/core/store/AppThunk';
import { signUpAPI, type SignInAnswer, type SignUpData } from '../requests';
import { getFcmToken, resetKeychain } from '../signInData';
import { enterAccount } from './enterAccount';

export const SignUp =
  (data: SignUpData): AppThunk<Promise<void>> =>
  async (dispatch) => {
    let answer: SignInAnswer;
    try {
      answer = await signUpAPI({ ...data, firebaseId: await getFcmToken() });
    } catch (failure) {
      await resetKeychain();
      throw failure;
    }
    await dispatch(enterAccount(answer, { login: data.email, password: data.password }));
  };
