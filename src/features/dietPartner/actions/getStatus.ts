import type { AppThunk } from '@/core/store/AppThunk';
import { getStatusAPI } from '../requests';
import { dietPartnerSetState } from '../store';

/** Loads how the partnership stands. Never fails: the last known status then stays. */
export const getStatus = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    dispatch(dietPartnerSetState(await getStatusAPI()));
  } catch {
    // The screen shows what is known.
  }
};
