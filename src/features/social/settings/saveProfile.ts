import { isAnswerLost } from '@/core/api/client';
import type { AppThunk } from '@/core/store/AppThunk';
import { refreshProfile } from '@/features/account/actions/refreshProfile';
import { profileChanges } from '@/features/account/profileChanges';
import { setAuthState } from '@/features/account/store';
import type { SocialProfileSettings } from '../records';

type Answer = { social?: SocialProfileSettings | null };

/**
 * Saves the member's community profile, or makes it, and keeps what the service answers. Where the
 * answer doesn't say how the profile stands now, the account's profile tells.
 */
export const saveProfile =
  (request: () => Promise<Answer>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const readProfile = () => {
      profileChanges.noteUnseen();
      return dispatch(refreshProfile());
    };
    try {
      const { social } = await request();
      if (!social) return await readProfile();
      profileChanges.noteAnswer();
      dispatch(setAuthState({ social }));
    } catch (failure) {
      if (isAnswerLost(failure)) void readProfile();
      throw failure;
    }
  };
