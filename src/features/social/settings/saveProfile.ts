import { sendChange } from '@/core/api/sendChange';
import type { AppThunk } from '@/core/store/AppThunk';
import { refreshProfile } from '@/features/account/actions/refreshProfile';
import { faceNews } from '@/features/account/faceNews';
import { profileChanges } from '@/features/account/profileChanges';
import { setAuthState, type AuthState } from '@/features/account/store';
import type { SocialProfileSettings } from '../records';
import { getUpdateFields } from './profileSettings';

type Answer = Partial<Pick<AuthState, 'social'>>;

/**
 * Saves the member's community profile, or makes it, and keeps what the service answers. Where no answer
 * says how the profile stands now, the account's profile tells.
 */
export const saveProfile =
  (wanted: SocialProfileSettings, request: () => Promise<Answer>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const readProfile = () => {
      profileChanges.noteUnseen();
      return dispatch(refreshProfile());
    };
    const { social } = await sendChange({
      send: request,
      find: async () => {
        await readProfile();
        const { social: stored } = getState().auth;
        return stored && isSame(stored, wanted) ? { social: stored } : undefined;
      },
    });
    faceNews.tell();
    if (!social || !('perm_login' in social)) return readProfile();
    profileChanges.noteAnswer();
    dispatch(setAuthState({ social }));
  };

/** Whether the service keeps these settings; it drops the blanks around a city. */
const isSame = (stored: object, wanted: SocialProfileSettings): boolean =>
  JSON.stringify(getUpdateFields({ ...stored })) ===
  JSON.stringify(getUpdateFields({ ...wanted, address_city: wanted.address_city?.trim() }));
