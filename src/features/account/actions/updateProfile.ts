import type { AppThunk } from '@/core/store/AppThunk';
import { profileChanges } from '../profileChanges';
import { mapResToProfileState } from '../profileRecord';
import {
  updateLoginAPI,
  updatePhoneAPI,
  updateProfileAPI,
  updateProfileAvatarAPI,
  updateProfileMarketingAPI,
  updateProfileSettingsAPI,
  type ProfileAnswer,
} from '../requests';
import { setAuthState } from '../store';

/** A change of the profile: the service answers with the whole profile as it stands afterwards. */
const profileChange =
  <Data>(request: (data: Data) => Promise<ProfileAnswer>) =>
  (data: Data): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await request(data);
    profileChanges.noteAnswer();
    dispatch(setAuthState(mapResToProfileState(answer)));
  };

export const updateProfile = profileChange(updateProfileAPI);
export const updateProfileSettings = profileChange(updateProfileSettingsAPI);
export const updateProfileMarketing = profileChange(updateProfileMarketingAPI);
export const updateProfileAvatar = profileChange(updateProfileAvatarAPI);
export const updateLogin = profileChange(updateLoginAPI);
export const updatePhone = profileChange(updatePhoneAPI);
