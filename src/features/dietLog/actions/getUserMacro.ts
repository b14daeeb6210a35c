import type { AppThunk } from '@/core/store/AppThunk';
import { getUserMacroAPI } from '../requests';
import { loadUserMacro, setStateUserMacro } from '../store';
import { calculateUserMacro } from './calculateUserMacro';

/** Loads the daily intake targets once; the service works them out when it has none yet. */
export const getUserMacro = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { loaded, pending } = getState().dietLog.userMacro;
  if (loaded || pending) return;
  dispatch(setStateUserMacro({ loaded: false, pending: true }));
  try {
    const answer = await getUserMacroAPI();
    dispatch(loadUserMacro(answer));
    if (!answer.items?.length) dispatch(calculateUserMacro()).catch(() => undefined);
  } catch (error) {
    dispatch(setStateUserMacro({ loaded: false, pending: false }));
    throw error;
  }
};
