import { put } from '@/core/api/requests';
import type { AppThunk } from '@/core/store/AppThunk';
import { setIrrigationPending, updateIrrigation, type IrrigationUpdate } from './store';

/** Adds `value` millilitres to the water of a day; does nothing while another change is under way. */
export const updateDay =
  (date: string, value: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().irrigation.pending) return;
    dispatch(setIrrigationPending(true));
    try {
      dispatch(updateIrrigation(await put<IrrigationUpdate>('/irrigation', { date, value })));
    } catch (failure) {
      dispatch(setIrrigationPending(false));
      throw failure;
    }
  };
