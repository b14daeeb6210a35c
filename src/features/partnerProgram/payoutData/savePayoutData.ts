import { isAnswerLost } from '@/core/api/client';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { getProfile } from '@/features/account/actions/getProfile';
import { profileChanges } from '@/features/account/profileChanges';
import { getPpData, ppService } from '@/features/account/selectors';
import type { PpData } from '../records';
import { registerPpAPI, updatePpAPI } from '../requests';

/** The service tells a company in several forms. */
export const isCompany = (company: unknown): boolean =>
  company === true || company === 1 || company === '1' || company === 'true';

/** The payout data as the profile holds it. */
export const readPpData = (state: RootState): PpData => {
  const data = getPpData(state);
  return { ...data, company: isCompany(data.company) };
};

const isPartner = (state: RootState) => ppService(state).active === 1;

function isStored(state: RootState, data: PpData): boolean {
  const stored = readPpData(state);
  return (
    isPartner(state) &&
    (Object.keys(data) as (keyof PpData)[]).every((key) => stored[key] === data[key])
  );
}

/** The last try may have arrived although its answer, or the profile after it, didn't. */
let isUnsure = false;

/**
 * Makes the user a partner with this data, or changes a partner's data, and loads the profile that tells of
 * it. After a try whose end nobody knows, the profile is read first and only what isn't there is sent.
 */
export const savePayoutData =
  (data: PpData): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (isUnsure) {
      await dispatch(getProfile());
      isUnsure = false;
      if (isStored(getState(), data)) return;
    }
    try {
      await (isPartner(getState()) ? updatePpAPI(data) : registerPpAPI(data));
    } catch (failure) {
      isUnsure = isAnswerLost(failure);
      throw failure;
    }
    isUnsure = true;
    profileChanges.noteUnseen();
    await dispatch(getProfile());
    isUnsure = false;
  };
