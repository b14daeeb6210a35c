import { attempt } from '@/core/attempt';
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
import { loadKeychain, setKeychain } from '../signInData';
import { setAuthState } from '../store';
import { refreshProfile } from './refreshProfile';

/** A change of the profile: the service answers with the whole profile as it stands afterwards. */
const profileChange =
  <Data>(request: (data: Data) => Promise<ProfileAnswer>) =>
  (data: Data): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const changesBefore = profileChanges.answered();
    const answer = await request(data);
    const isOvertaken = profileChanges.answered() !== changesBefore;
    // Another change was answered first: this profile may not know of it yet.
    if (isOvertaken) profileChanges.noteUnseen();
    else profileChanges.noteAnswer();
    dispatch(setAuthState(mapResToProfileState(answer)));
    void dispatch(refreshProfile());
  };

export const updateProfile = profileChange(updateProfileAPI);
export const updateProfileSettings = profileChange(updateProfileSettingsAPI);
export const updateProfileMarketing = profileChange(updateProfileMarketingAPI);
export const updateProfileAvatar = profileChange(updateProfileAvatarAPI);
export const updatePhone = profileChange(updatePhoneAPI);

const changeLogin = profileChange(updateLoginAPI);

export const updateLogin =
  (data: { login: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getState().auth.userDisplay.toLowerCase();
    await dispatch(changeLogin(data));
    // Or the sign-in form would go on offering a login that nobody has any more.
    await attempt(async () => {
      const { login, password } = await loadKeychain();
      if (login && login.toLowerCase() === before) await setKeychain(data.login, password);
    });
  };
