import { useRef } from 'react';
import { useStore } from 'react-redux';
import type { AppThunk } from '@/core/store/AppThunk';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { addProduct, isUnanswered, removeProduct } from './actions/changeEntry';
import { reloadDiary } from './actions/getAll';
import type { DietLogEntryRequest } from './records';
import { getItemsFromMeal } from './selectors';

/** A try, and how much of the same thing in the same unit the slot held before. */
type Try = { request: DietLogEntryRequest; before: number };

/**
 * Logs something, for a button that is pressed again when no answer came. The diary may hold the
 * first try all the same: it is then taken back, for the amount or the unit may be another one now.
 */
export function useAddProduct() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const unanswered = useRef<Try>(undefined);

  return async (request: DietLogEntryRequest): Promise<void> => {
    if (unanswered.current) await dispatch(takeBack(unanswered.current));
    const before = loggedAmount(store.getState(), request);
    try {
      await dispatch(addProduct(request));
      unanswered.current = undefined;
    } catch (failure) {
      unanswered.current = isUnanswered(failure) ? { request, before } : undefined;
      throw failure;
    }
  };
}

const takeBack =
  ({ request, before }: Try): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(reloadDiary());
    const added = Number(request.value);
    const isWritten = Math.abs(loggedAmount(getState(), request) - before - added) < 0.01;
    if (!isWritten) return;
    if (before > 0) await dispatch(addProduct({ ...request, mode: 'set', value: before }));
    else await dispatch(removeProduct({ ...request, value: -added }));
  };

const loggedAmount = (state: RootState, wanted: DietLogEntryRequest): number =>
  getItemsFromMeal(state, wanted.date, wanted.meal_lp).find(
    ({ type, id, variant_id }) =>
      type === wanted.type &&
      String(id) === String(wanted.id) &&
      Number(variant_id ?? 0) === Number(wanted.variant_id ?? 0),
  )?.value ?? 0;
