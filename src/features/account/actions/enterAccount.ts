import { setUserId } from '@/core/analytics';
import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import { workingCopies } from '@/platform/workingCopies';
import { mapResToAuthState } from '../profileRecord';
import type { SignInAnswer, SignInData } from '../requests';
import { setAuthToken, setKeychain } from '../signInData';
import { setAuthState, setProfileState } from '../store';
import { checkProfile } from './checkProfile';
import { emptyApp } from './clearAllData';

/**
 * The last leg of every way in, once the service has accepted the user: whatever can't be kept for
 * later, the user gets into the app.
 */
export const enterAccount =
  (answer: SignInAnswer, { login, password }: SignInData): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const account = mapResToAuthState(answer);
    // Another user doesn't get the photos that the last one hasn't sent.
    if (account.userEmail !== getState().auth.userEmail) workingCopies.discardAll();
    void dispatch(emptyApp());
    dispatch(setAuthState(account));
    dispatch(setProfileState({ loaded: true }));
    await attempt(() => setKeychain(login, password));
    await attempt(() => setAuthToken(account.token));
    void attempt(() => setUserId(account.userDisplay)); // it may ask Google first
    await dispatch(checkProfile());
  };
