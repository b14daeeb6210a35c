import { dietLogAdded } from '@/core/analytics';
import type { ApiErrorBody } from '@/core/api/ApiErrorBody';
import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import type { DietLogAnswer, DietLogEntryRequest } from '../records';
import { addProductAPI, removeProductAPI } from '../requests';
import { setState, updateMeal } from '../store';

/**
 * The service gave no reason, be it for want of a connection or for a gateway's trouble: the change
 * may have been written or not. "" stands for a user who has signed out.
 */
export function isUnanswered(failure: unknown): boolean {
  const { errno, error } = Object(failure) as ApiErrorBody;
  return failure !== '' && !errno && !error;
}

const changeEntry =
  (
    send: (request: DietLogEntryRequest) => Promise<DietLogAnswer>,
    request: DietLogEntryRequest,
  ): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('diary', async () => {
      dispatch(setState({ pending: true }));
      try {
        const answer = await send(request);
        dispatch(updateMeal({ ...answer, date: request.date, lp: request.meal_lp }));
      } catch (failure) {
        // What isn't known to be as it was is read anew.
        const isUnknown = isUnanswered(failure);
        dispatch(setState(isUnknown ? { pending: false, loaded: false } : { pending: false }));
        throw failure;
      }
    });

/** Logs something in the diary or changes the amount of an entry, by the request's `mode`. */
export const addProduct =
  (request: DietLogEntryRequest): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(changeEntry(addProductAPI, request));
    dietLogAdded().catch(() => undefined);
  };

export const removeProduct = (request: DietLogEntryRequest) =>
  changeEntry(removeProductAPI, request);
