import { sendChange } from '@/core/api/sendChange';
import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import { getProfile } from '@/features/account/actions/getProfile';
import { faceNews } from '@/features/account/faceNews';
import { setAuthState, type AuthState } from '@/features/account/store';

type Answer = Partial<Pick<AuthState, 'social'>>;

/**
 * Saves the member's community profile, or makes it, and keeps what the service answers. Where no answer
 * says how the profile stands now, the account's profile tells.
 */
export const saveProfile =
  (request: () => Promise<Answer>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const readProfile = () => attempt(() => dispatch(getProfile(true)));
    const isMember = getState().auth.social !== null;
    const { social } = await sendChange<Answer>({
      send: request,
      isRefusalFinal: true,
      find: async () => {
        if (isMember) return request(); // saved once more it is the same
        await readProfile();
        const { social: joined } = getState().auth;
        return joined ? { social: joined } : undefined;
      },
    });
    faceNews.tell();
    if (!social || !('perm_login' in social)) return readProfile();
    dispatch(setAuthState({ social }));
  };
