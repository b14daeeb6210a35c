import { dietLogAdded } from '@/core/analytics';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import type { DietLogAnswer, DietLogEntryRequest } from '../records';
import { addProductAPI, removeProductAPI } from '../requests';
import { setState, updateMeal } from '../store';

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
      } catch (error) {
        // Without an answer the change may have been written or not: the diary is then read anew.
        const isUnknown = error === CONNECTION_MESSAGE;
        dispatch(setState(isUnknown ? { pending: false, loaded: false } : { pending: false }));
        throw error;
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
