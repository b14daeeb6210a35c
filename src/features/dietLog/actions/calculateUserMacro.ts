import { API } from '@/core/api/client';
import type { AppThunk } from '@/core/store/AppThunk';

/** Has the service work out the daily intake targets anew, as after a change of the profile. */
export const calculateUserMacro = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().dietLog.userMacro.pending) return;
  dispatch({ type: 'USER_MACRO_SET_STATE', data: { pending: true } });
  try {
    const { data } = await API.get<{ items?: unknown[] }>('/user/macro/calc');
    dispatch({ type: 'USER_MACRO_UPDATE', data });
  } catch (failure) {
    dispatch({ type: 'USER_MACRO_SET_STATE', data: { pending: false } });
    throw failure;
  }
};
