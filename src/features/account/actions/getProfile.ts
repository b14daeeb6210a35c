import type { AppThunk } from '@/core/store/AppThunk';
import { profileChanges } from '../profileChanges';
import { mapResToProfileState } from '../profileRecord';
import { getProfileAPI, type ProfileAnswer } from '../requests';
import { setAuthState } from '../store';

/** Loads the profile anew; without a signed-in user it does nothing. */
export const getProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getState().auth.token) return;
  let answer: ProfileAnswer;
  let changesBefore: number;
  const isOvertaken = () => profileChanges.answered() !== changesBefore;
  do {
    changesBefore = profileChanges.answered();
    answer = await getProfileAPI();
  } while (isOvertaken() && profileChanges.isUnseen());
  if (isOvertaken()) return;
  dispatch(setAuthState(mapResToProfileState(answer)));
  profileChanges.noteProfile();
};
