import { today } from '@/core/dates/day';
import type { AppThunk } from '@/core/store/AppThunk';
import { store } from '@/core/store/store';
import { updateDay } from '@/features/irrigation/updateDay';

const GLASS_ML = 250;

const nextStoreChange = () =>
  new Promise<void>((resolve) => {
    const stop = store.subscribe(() => {
      stop();
      resolve();
    });
  });

/** Books one glass on the day of the call, after any other change of the water under way. */
export const addGlass = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const day = today();
  // While one is under way `updateDay` would book nothing.
  while (getState().irrigation.pending) await nextStoreChange();
  await dispatch(updateDay(day, GLASS_ML));
};
