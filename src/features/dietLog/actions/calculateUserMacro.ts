import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import { calculateUserMacroAPI } from '../requests';
import { setStateUserMacro, updateUserMacro } from '../store';

/**
 * Has the service work out the daily intake targets anew, as after a change of the profile. A
 * calculation under way may not know of that change, so this one follows it.
 */
export const calculateUserMacro = (): AppThunk<Promise<void>> => (dispatch) =>
  inTurn('intake targets', async () => {
    dispatch(setStateUserMacro({ pending: true }));
    try {
      dispatch(updateUserMacro(await calculateUserMacroAPI()));
    } catch (error) {
      dispatch(setStateUserMacro({ pending: false }));
      throw error;
    }
  });
