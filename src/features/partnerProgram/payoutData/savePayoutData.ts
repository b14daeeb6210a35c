import { createSelector } from 'reselect';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import type { AppThunk } from '@/core/store/AppThunk';
import { getProfile } from '@/features/account/actions/getProfile';
import { refreshProfile } from '@/features/account/actions/refreshProfile';
import { profileChanges } from '@/features/account/profileChanges';
import { getProfileAPI } from '@/features/account/requests';
import { getPpData } from '@/features/account/selectors';
import type { PpData } from '../records';
import { registerPpAPI, updatePpAPI } from '../requests';

/** The service tells a company in several forms. */
const isCompany = (company: unknown): boolean =>
  company === true || company === 1 || company === '1' || company === 'true';

/** The payout data as the profile holds it. */
export const readPpData = createSelector([getPpData], (data): PpData => ({
  ...data,
  company: isCompany(data.company),
}));

/** Makes the user a partner. It doesn't wait for the profile, which puts another screen in the form's place. */
export const becomePartner =
  (data: PpData, key: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await sendOnce(key, {
        send: async () => {
          await registerPpAPI(data);
          return true;
        },
        find: async () => Number((await getProfileAPI()).User.partner_active) === 1 || undefined,
        change: async () => {
          await updatePpAPI(data);
          return true;
        },
      });
    } finally {
      profileChanges.noteUnseen();
      void dispatch(refreshProfile()); // whoever has left the form sees it on the first screen
    }
  };

/** Changes where a partner's commission goes. */
export const updatePayoutData =
  (data: PpData): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await sendChange({
      send: async () => {
        await updatePpAPI(data);
        profileChanges.noteUnseen();
        return true;
      },
      find: async () => {
        await dispatch(getProfile());
        const stored = readPpData(getState());
        const fields = Object.keys(data) as (keyof PpData)[];
        return fields.every((field) => stored[field] === data[field]) || undefined;
      },
    });
    await dispatch(refreshProfile()); // the service has it, whatever becomes of the profile
  };
