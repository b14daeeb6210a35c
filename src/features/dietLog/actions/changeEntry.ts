import { dietLogAdded } from '@/core/analytics';
import { isAnswerLost } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import type { DietLogAnswer, DietLogEntryRequest } from '../records';
import { addProductAPI, removeProductAPI } from '../requests';
import { loadDiary } from './getAll';
import { setState, updateMeal } from '../store';

/** `send` begins when its turn has come. */
export const changeEntry =
  (
    { date, meal_lp }: DietLogEntryRequest,
    send: () => Promise<DietLogAnswer>,
  ): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn('diary', async () => {
      dispatch(setState({ pending: true }));
      try {
        const answer = await send();
        if (answer.items) return void dispatch(updateMeal({ ...answer, date, lp: meal_lp }));
      } catch (failure) {
        // What isn't known to be as it was is read anew.
        const isUnknown = isAnswerLost(failure);
        dispatch(setState(isUnknown ? { pending: false, loaded: false } : { pending: false }));
        throw failure;
      }
      // It is saved, only nobody has told what the slot holds now.
      await dispatch(loadDiary(true)).catch(() => undefined);
    });

/**
 * Changes the amount of an entry, or logs something, by the request's `mode`. What adds to an amount
 * may not be sent again: for that there is `addOnce`.
 */
export const addProduct =
  (request: DietLogEntryRequest): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(changeEntry(request, () => addProductAPI(request)));
    dietLogAdded().catch(() => undefined);
  };

export const removeProduct = (request: DietLogEntryRequest) =>
  changeEntry(request, () => removeProductAPI(request));
