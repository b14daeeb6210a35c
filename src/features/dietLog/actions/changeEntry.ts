import { dietLogAdded } from '@/core/analytics';
import { isAnswerLost } from '@/core/api/client';
import { inTurn } from '@/core/api/inTurn';
import { sendChange } from '@/core/api/sendChange';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { DietLogAnswer, DietLogEntryRequest, DietLogItem, DietLogNewAmount } from '../records';
import { addProductAPI, getAllAPI, removeProductAPI } from '../requests';
import { loadDiary } from './getAll';
import { isMeal } from '../selectors';
import { setState, updateMeal } from '../store';

const inSlot = (items: readonly DietLogItem[], { date, meal_lp }: DietLogEntryRequest) =>
  items.filter((item) => item.date === date && item.meal_lp === Number(meal_lp));

/**
 * The slot's entries of the same thing in the same unit: one in all, or one for each helping. A meal comes in
 * portions alone, whatever the service calls them.
 */
export const entriesOf = (items: readonly DietLogItem[], wanted: DietLogEntryRequest) =>
  inSlot(items, wanted).filter(
    ({ type, id, variant_id }) =>
      type === wanted.type &&
      isSameId(id, wanted.id) &&
      (isMeal(wanted) || Number(variant_id) === Number(wanted.variant_id ?? 0)),
  );

/** How much of the same thing in the same unit the slot holds. */
export const loggedAmount = (items: readonly DietLogItem[], wanted: DietLogEntryRequest): number =>
  entriesOf(items, wanted).reduce((sum, { value }) => sum + value, 0);

/** After a lost answer: what the answer would have been, if the diary shows the change. */
async function findChange(
  request: DietLogEntryRequest,
  isMade: (items: readonly DietLogItem[]) => boolean,
): Promise<DietLogAnswer | undefined> {
  const diary = await getAllAPI();
  const items = inSlot(diary.items ?? [], request);
  return isMade(items) ? { ...diary, items } : undefined;
}

export const findWritten = (request: DietLogEntryRequest, amount: number) =>
  findChange(request, (items) => isAmount(loggedAmount(items, request), amount));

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

const nameOf = ({ date, meal_lp, id, type, variant_id = 0 }: DietLogEntryRequest) => ({
  date,
  meal_lp,
  id,
  type,
  variant_id,
});

/** An entry keeps its title and what a portion holds, so only the amount is sent. */
export const newAmountOf = (entry: DietLogEntryRequest, value: RecordId): DietLogNewAmount => ({
  ...nameOf(entry),
  value,
  mode: 'set',
});

/** What removes an entry: the amount of a meal is taken off, while 0 stands for all of a product. */
export const removalOf = (entry: DietLogEntryRequest): DietLogEntryRequest =>
  isMeal(entry) ? newAmountOf(entry, -Number(entry.value)) : { ...nameOf(entry), value: 0 };

export const removeProduct =
  (request: DietLogEntryRequest): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      changeEntry(request, async () => {
        const { items, loaded } = getState().dietLog;
        let held = entriesOf(items, request);
        const wanted = Math.max(1, held.length) - 1;
        const find = () =>
          findChange(request, (left) => {
            held = entriesOf(left, request);
            return held.length <= wanted;
          });
        // An earlier try may have got no answer. Sent again it would take the next helping along.
        const removed = loaded ? undefined : await find();
        if (removed) return removed;

        // A new amount may have been on its way as the removal was pressed: all of it goes.
        const isWhole = isMeal(request) && held.length === 1;
        const removal = isWhole ? { ...request, value: -held[0]!.value } : request;
        return sendChange({ send: () => removeProductAPI(removal), find });
      }),
    );
