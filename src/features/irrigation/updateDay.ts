import { API } from '@/core/api/client';
import type { AppThunk } from '@/core/store/AppThunk';
import { setIrrigationPending, updateIrrigation, type IrrigationUpdate } from './store';

/** Adds `value` millilitres to the water of a day; does nothing while another change is under way. */
export const updateDay =
  (date: string, value: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().irrigation.pending) return;
    dispatch(setIrrigationPending(true));
    try {
      const { data } = await API.put<IrrigationUpdate>('/irrigation', { date, value });
      dispatch(updateIrrigation(data));
    } catch (failure) {
      dispatch(setIrrigationPending(false));
      throw failure;
    }
  };
