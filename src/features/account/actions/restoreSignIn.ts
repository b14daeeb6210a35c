import { isLoginExpired } from '@/core/errors/checkAuthError';
import type { AppThunk } from '@/core/store/AppThunk';
import { getAll as getDiary } from '@/features/dietLog/actions/getAll';
import { checkProfile } from './checkProfile';
import { clearAllData } from './clearAllData';
import { getProfile } from './getProfile';
import { refreshFcmToken } from './refreshFcmToken';

/** The rest of a start with a stored token: the profile, and the way into the app. */
export const restoreSignIn = (): AppThunk<Promise<void>> => async (dispatch) => {
  // The first tab shows the diary. Asked for before the profile, it is there when the tab is drawn; if it
  // fails, the tab asks again.
  dispatch(getDiary()).catch(() => undefined);
  try {
    await dispatch(getProfile(true));
  } catch (failure) {
    // From here on nobody is signed in: no request may carry the old token, no message be shown.
    if (isLoginExpired(failure)) await dispatch(clearAllData());
    throw failure;
  }
  void dispatch(refreshFcmToken()); // nobody waits for it: it tells of no failure either
  await dispatch(checkProfile());
};
