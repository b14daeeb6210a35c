import { useRef } from 'react';
import { useStore } from 'react-redux';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { addProduct } from '../actions/changeEntry';
import { reloadDiary } from '../actions/getAll';
import type { DietLogEntryRequest } from '../records';
import { getItemsFromMeal } from '../selectors';

/** How much of the same thing, in the same unit, the slot holds. */
const loggedAmount = (state: RootState, wanted: DietLogEntryRequest): number =>
  getItemsFromMeal(state, wanted.date, wanted.meal_lp).find(
    ({ type, id, variant_id }) =>
      type === wanted.type &&
      String(id) === String(wanted.id) &&
      Number(variant_id ?? 0) === Number(wanted.variant_id ?? 0),
  )?.value ?? 0;

/**
 * Logs something, for a button that is pressed again when no answer came. The diary may hold the
 * first try all the same: the second one then replaces it instead of adding as much once more.
 */
export function useAddProduct() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  /** The try without an answer: what it added, and what was there before. */
  const lost = useRef<{ before: number; added: number }>(undefined);

  return async (request: DietLogEntryRequest): Promise<void> => {
    const added = Number(request.value);
    let before = loggedAmount(store.getState(), request);
    let isWritten = false;
    if (lost.current) {
      await dispatch(reloadDiary());
      const now = loggedAmount(store.getState(), request);
      isWritten = Math.abs(now - lost.current.before - lost.current.added) < 0.01;
      before = isWritten ? lost.current.before : now;
    }
    try {
      await dispatch(
        addProduct(isWritten ? { ...request, mode: 'set', value: before + added } : request),
      );
      lost.current = undefined;
    } catch (failure) {
      lost.current = failure === CONNECTION_MESSAGE ? { before, added } : undefined;
      throw failure;
    }
  };
}
