import { signInNumber } from '@/core/api/signInNumber';
import type { AppThunk } from '@/core/store/AppThunk';
import type { SignInAnswer, SignUpData } from '../requests';
import { resetKeychain } from '../signInData';
import { clearTraces } from './clearAllData';
import { createAccount } from './createAccount';
import { enterAccount } from './enterAccount';
import { withPushId } from './withPushId';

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
