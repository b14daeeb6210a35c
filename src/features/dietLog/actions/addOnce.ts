import { dietLogAdded } from '@/core/analytics';
import { isAnswerLost } from '@/core/api/client';
import { owner } from '@/core/api/owner';
import { isShown, sendOnce } from '@/core/api/sendOnce';
import { signInNumber } from '@/core/api/signInNumber';
import type { AppThunk } from '@/core/store/AppThunk';
import type { DietLogAnswer, DietLogEntryRequest } from '../records';
import { addProductAPI, removeProductAPI } from '../requests';
import { changeEntry, findWritten, isAmount, loggedAmount } from './changeEntry';
import { updateMeal } from '../store';

type Addition = {
  answer: DietLogAnswer;
  request: DietLogEntryRequest;
  before: number;
  /** Since it was added something else was wanted; how much of that was written nobody knows. */
  isCorrected?: boolean;
};

const underWay = new Map<string, Promise<void>>();

/** The keys of additions without an answer, by what they add to. */
const unanswered = new Map<string, string>();

/**
 * Those that the diary doesn't show as of now. A card that has the diary read when it opens takes them
 * along: its author hasn't seen them, and means them.
 */
export const unseenAdditions = (): ReadonlyMap<string, string> =>
  new Map([...unanswered].filter(([, key]) => !isShown(key)));

const entryOf = ({ date, meal_lp, type, id, variant_id = 0 }: DietLogEntryRequest) =>
  [owner.current(), date, meal_lp, type, id, variant_id].join(' ');

/**
 * Adds to what a slot holds, never twice, whatever becomes of the answers. `key` is that of the button
 * or form that adds; see `sendOnce`. Who has gone back before the answer and presses again joins the
 * press that is on its way. Who was told of a lost answer and tries again elsewhere means the same
 * addition, until the diary shows it.
 */
export const addOnce =
  (
    key: string,
    request: DietLogEntryRequest,
    unseen = unseenAdditions(),
  ): AppThunk<Promise<void>> =>
  (dispatch) => {
    const name = `${signInNumber.current()} ${JSON.stringify(request)}`;
    const lost = unseen.get(entryOf(request));
    const meant = lost !== undefined && lost === unanswered.get(entryOf(request)) ? lost : key;
    const adding =
      underWay.get(name) ?? dispatch(add(meant, request)).finally(() => underWay.delete(name));
    underWay.set(name, adding);
    return adding;
  };

const add =
  (key: string, request: DietLogEntryRequest): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const entry = entryOf(request);
    const send = async () => (await dispatch(addition(key, request))).answer;
    try {
      await dispatch(changeEntry(request, send));
      unanswered.delete(entry);
    } catch (failure) {
      if (failure === '' || isAnswerLost(failure)) unanswered.set(entry, key);
      throw failure;
    }
    dietLogAdded().catch(() => undefined);
  };

const addition =
  (key: string, request: DietLogEntryRequest): AppThunk<Promise<Addition>> =>
  (dispatch, getState) => {
    const held = () => loggedAmount(getState().dietLog.items, request);
    const before = held();
    const after = before + Number(request.value);
    return sendOnce<Addition>(key, {
      repeats: true,
      send: async () => ({ answer: await addProductAPI(request), request, before }),
      find: async () => {
        const answer = await findWritten(request, after);
        return answer && { answer, request, before };
      },
      isShown: () => isAmount(held(), after),
      change: (made) => dispatch(correct(key, made, request)),
    });
  };

/** The amount, the unit or the slot may be another one than that of the try that was found. */
const correct =
  (key: string, made: Addition, wanted: DietLogEntryRequest): AppThunk<Promise<Addition>> =>
  async (dispatch) => {
    const { request, before } = made;
    const { date, meal_lp: lp } = request;
    if (!made.isCorrected) {
      const isSameEntry =
        date === wanted.date &&
        Number(lp) === Number(wanted.meal_lp) &&
        Number(request.variant_id ?? 0) === Number(wanted.variant_id ?? 0);
      if (isSameEntry && Number(request.value) === Number(wanted.value)) return made;
      made.isCorrected = true; // before it is sent: the answer may get lost
      if (isSameEntry && before === 0) {
        return { ...made, answer: await addProductAPI({ ...wanted, mode: 'set' }) };
      }
    }
    // Setting the new total would make that the amount "last added".
    const takenBack = await (before > 0
      ? addProductAPI({ ...request, mode: 'set', value: before })
      : removeProductAPI({ ...request, value: 0 })); // all of it
    if (takenBack.items) dispatch(updateMeal({ ...takenBack, date, lp, pending: true }));
    // What is added in its place is looked for in the same way, should that answer get lost too.
    return dispatch(addition(`${key}, corrected`, wanted));
  };
