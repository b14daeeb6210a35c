import { dietLogAdded } from '@/core/analytics';
import { isAnswerLost } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import { sendChange } from '@/core/api/sendChange';
import { isSameId } from '@/core/lists/isSameId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { DietLogAnswer, DietLogEntryRequest, DietLogItem, DietLogNewAmount } from '../records';
import { addProductAPI, getAllAPI, removeProductAPI } from '../requests';
import { loadDiary } from './getAll';
import { setState, updateMeal } from '../store';

const inSlot = (items: readonly DietLogItem[], { date, meal_lp }: DietLogEntryRequest) =>
  items.filter((item) => item.date === date && item.meal_lp === Number(meal_lp));

/** How much of the same thing in the same unit the slot holds. */
export const loggedAmount = (items: readonly DietLogItem[], wanted: DietLogEntryRequest): number =>
  inSlot(items, wanted).find(
    ({ type, id, variant_id }) =>
      type === wanted.type &&
      isSameId(id, wanted.id) &&
      Number(variant_id) === Number(wanted.variant_id ?? 0),
  )?.value ?? 0;

/** After a lost answer: what the answer would have been, if the diary shows the change. */
export async function findWritten(
  request: DietLogEntryRequest,
  amount: number,
): Promise<DietLogAnswer | undefined> {
  const diary = await getAllAPI();
  const items = inSlot(diary.items ?? [], request);
  return isAmount(loggedAmount(items, request), amount) ? { ...diary, items } : undefined;
}

/** The service may round what it was sent. */
export const isAmount = (one: number, other: number): boolean => Math.abs(one - other) < 0.01;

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
        // After a lost answer nobody knows what the slot holds.
        const isUnknown = isAnswerLost(failure);
        dispatch(setState(isUnknown ? { pending: false, loaded: false } : { pending: false }));
        throw failure;
      }
      // The change is saved, but the answer lacks the slot's entries.
      await dispatch(loadDiary(true)).catch(() => undefined);
    });

/** Sets the amount of an entry, whatever it was before. To log something more there is `addOnce`. */
export const addProduct =
  (request: DietLogNewAmount): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const send = () =>
      sendChange({
        send: () => addProductAPI(request),
        find: () => findWritten(request, Number(request.value)),
      });
    await dispatch(changeEntry(request, send));
    dietLogAdded().catch(() => undefined);
  };

export const removeProduct = (request: DietLogEntryRequest) =>
  changeEntry(request, () =>
    sendChange({ send: () => removeProductAPI(request), find: () => findWritten(request, 0) }),
  );
