import { createSelector } from 'reselect';
import { isKeptAs } from '@/core/api/isKeptAs';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { attempt } from '@/core/attempt';
import type { AppThunk } from '@/core/store/AppThunk';
import { getProfile } from '@/features/account/actions/getProfile';
import { getProfileAPI } from '@/features/account/requests';
import { getPpData } from '@/features/account/selectors';
import { profileOutdated } from '@/features/account/store';
import type { PpData } from '../records';
import { registerPpAPI, updatePpAPI } from '../requests';

/** The service tells a company in several forms. */
const isCompany = (company: unknown): boolean =>
  company === true || company === 1 || company === '1' || company === 'true';

/** The service may write an account's number in groups, or without them. */
const bare = (value: string | boolean) => String(value).replace(/[\s-]/g, '');

/** The payout data as the profile holds it. */
export const readPpData = createSelector([getPpData], (data): PpData => ({
  ...data,
  company: isCompany(data.company),
}));

/** `profile`: the load of the changed profile, for the form to wait for. */
type Saved = { profile: Promise<void> };

/** Makes the user a partner. The profile is loaded last, since it replaces the form by another screen. */
export const becomePartner =
  (data: PpData, key: string): AppThunk<Promise<Saved>> =>
  async (dispatch) => {
    const update = async () => {
      await updatePpAPI(data);
      return { holdsData: true };
    };
    try {
      const { holdsData } = await sendOnce(key, {
        send: async () => {
          await registerPpAPI(data);
          return { holdsData: true };
        },
        find: async () => {
          const { User } = await getProfileAPI();
          // Who joined on another phone meanwhile gave other data there.
          return Number(User.partner_active) === 1 ? { holdsData: false } : undefined;
        },
        change: update,
      });
      if (!holdsData) await update();
    } catch (failure) {
      dispatch(profileOutdated());
      throw failure;
    }
    const profile = dispatch(getProfile(true));
    profile.catch(() => undefined); // whoever has left the form hears nothing of it
    return { profile };
  };

/** Changes where a partner's commission goes. */
export const updatePayoutData =
  (data: PpData): AppThunk<Promise<Saved>> =>
  async (dispatch, getState) => {
    await sendChange({
      send: () => updatePpAPI(data).then(() => true),
      find: async () => {
        await dispatch(getProfile(true));
        const stored = readPpData(getState());
        const fields = Object.keys(data) as (keyof PpData)[];
        return (
          fields.every((field) => isKeptAs(bare(stored[field]), bare(data[field]))) || undefined
        );
      },
      onUnknown: () => dispatch(profileOutdated()),
    });
    // The service has it, whatever becomes of the profile.
    return { profile: attempt(() => dispatch(getProfile(true))) };
  };
