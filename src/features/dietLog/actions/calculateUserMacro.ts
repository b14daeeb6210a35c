import type { AppThunk } from '@/core/store/AppThunk';
import { calculateUserMacroAPI } from '../requests';
import { setStateUserMacro, updateUserMacro } from '../store';

/** Has the service work out the daily intake targets anew, as after a change of the profile. */
export const calculateUserMacro = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().dietLog.userMacro.pending) return;
  dispatch(setStateUserMacro({ pending: true }));
  try {
    dispatch(updateUserMacro(await calculateUserMacroAPI()));
  } catch (error) {
    dispatch(setStateUserMacro({ pending: false }));
    throw error;
  }
};
