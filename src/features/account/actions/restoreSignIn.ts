import { isLoginExpired } from '@/core/errors/checkAuthError';
import type { AppThunk } from '@/core/store/AppThunk';
import { checkProfile } from './checkProfile';
import { clearAllData } from './clearAllData';
import { getProfile } from './getProfile';
import { refreshFcmToken } from './refreshFcmToken';

/** The rest of a start with a stored token: the profile, and the way into the app. */
export const restoreSignIn = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    await dispatch(getProfile());
  } catch (failure) {
    // From here on nobody is signed in: no request may carry the old token, no message be shown.
    if (isLoginExpired(failure)) await dispatch(clearAllData());
    throw failure;
  }
  void dispatch(refreshFcmToken()); // nobody waits for it: it tells of no failure either
  await dispatch(checkProfile());
};
