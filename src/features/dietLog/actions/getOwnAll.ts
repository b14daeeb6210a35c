import type { AppThunk } from '@/core/store/AppThunk';
import { getOwnAllAPI } from '../requests';
import { ActionLoadOwnAll, ActionSetStateOwn } from '../store';

/** Loads the user's own meals and products; unless forced, only when they aren't there or coming. */
export const getOwnAll =
  (force = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { loaded, status } = getState().dietLog.own;
    if (!force && (loaded || status === 'pendingLoading')) return;
    dispatch(ActionSetStateOwn({ status: 'pendingLoading' }));
    try {
      dispatch(ActionLoadOwnAll(await getOwnAllAPI()));
    } catch (error) {
      dispatch(ActionSetStateOwn({ loaded: false, status: '' }));
      throw error;
    }
  };
