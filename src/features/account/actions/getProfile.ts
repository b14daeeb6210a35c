import type { AppThunk } from '@/core/store/AppThunk';
import { profileChanges } from '../profileChanges';
import { mapResToProfileState } from '../profileRecord';
import { getProfileAPI } from '../requests';
import { setAuthState } from '../store';

/** Loads the profile anew; without a signed-in user it does nothing. */
export const getProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getState().auth.token) return;
  const changesBefore = profileChanges.answered();
  const answer = await getProfileAPI();
  if (profileChanges.answered() !== changesBefore) return;
  dispatch(setAuthState(mapResToProfileState(answer)));
};
