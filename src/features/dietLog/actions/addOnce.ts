import { dietLogAdded } from '@/core/analytics';
import { sendOnce } from '@/core/api/sendOnce';
import { isSameId } from '@/core/lists/isSameId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { DietLogAnswer, DietLogEntryRequest, DietLogItem } from '../records';
import { addProductAPI, getAllAPI, removeProductAPI } from '../requests';
import { changeEntry } from './changeEntry';
import { updateMeal } from '../store';

const inSlot = (items: readonly DietLogItem[], { date, meal_lp }: DietLogEntryRequest) =>
  items.filter((item) => item.date === date && Number(item.meal_lp) === Number(meal_lp));

/** How much of the same thing in the same unit the slot holds. */
const loggedAmount = (items: readonly DietLogItem[], wanted: DietLogEntryRequest): number =>
  inSlot(items, wanted).find(
    ({ type, id, variant_id }) =>
      type === wanted.type &&
      isSameId(id, wanted.id) &&
      Number(variant_id ?? 0) === Number(wanted.variant_id ?? 0),
  )?.value ?? 0;

type Addition = { answer: DietLogAnswer; request: DietLogEntryRequest; before: number };

/**
 * Adds to what a slot holds, never twice, whatever becomes of the answers. `key` is that of the button
 * or form that adds; see `sendOnce`.
 */
export const addOnce =
  (key: string, request: DietLogEntryRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const send = async () => {
      const before = loggedAmount(getState().dietLog.items, request);
      const { answer } = await sendOnce<Addition>(key, {
        repeats: true,
        send: async () => ({ answer: await addProductAPI(request), request, before }),
        find: async () => {
          const diary = await getAllAPI();
          const items = inSlot(diary.items ?? [], request);
          const added = loggedAmount(items, request) - before;
          const isWritten = Math.abs(added - Number(request.value)) < 0.01;
          return isWritten ? { answer: { ...diary, items }, request, before } : undefined;
        },
        change: async (made) => ({
          answer: await dispatch(correct(made, request)),
          request,
          before,
        }),
      });
      return answer;
    };
    await dispatch(changeEntry(request, send));
    dietLogAdded().catch(() => undefined);
  };

/** The amount, the unit or the slot may be another one than that of the try that was found. */
const correct =
  (
    { answer, request: made, before }: Addition,
    wanted: DietLogEntryRequest,
  ): AppThunk<Promise<DietLogAnswer>> =>
  async (dispatch) => {
    const { date, meal_lp: lp } = made;
    const isSameEntry =
      date === wanted.date &&
      Number(lp) === Number(wanted.meal_lp) &&
      Number(made.variant_id ?? 0) === Number(wanted.variant_id ?? 0);
    if (isSameEntry && Number(made.value) === Number(wanted.value)) return answer;
    if (isSameEntry && before === 0) return addProductAPI({ ...wanted, mode: 'set' });
    // Setting the new total would make that the amount "last added".
    const takenBack = await (before > 0
      ? addProductAPI({ ...made, mode: 'set', value: before })
      : removeProductAPI({ ...made, value: 0 })); // all of it
    dispatch(updateMeal({ ...takenBack, date, lp, pending: true }));
    return addProductAPI(wanted);
  };
