import type { AppThunk } from '@/core/store/AppThunk';
import { checkProfile } from './checkProfile';
import { getProfile } from './getProfile';
import { refreshFcmToken } from './refreshFcmToken';

/** The rest of a start with a stored token: the profile, and the way into the app. */
export const restoreSignIn = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(getProfile());
  await dispatch(refreshFcmToken());
  await dispatch(checkProfile());
};
