import { dietLogAdded } from '@/core/analytics';
import { isAnswerLost } from '@/core/api/client';
import { owner } from '@/core/api/owner';
import { sendChange } from '@/core/api/sendChange';
import { isUnseen, sendOnce } from '@/core/api/sendOnce';
import { signInNumber } from '@/core/api/signInNumber';
import type { AppThunk } from '@/core/store/AppThunk';
import type { DietLogAddition, DietLogAnswer } from '../records';
import { addProductAPI, removeProductAPI } from '../requests';
import {
  changeEntry,
  entriesOf,
  findWritten,
  isAmount,
  loggedAmount,
  newAmountOf,
  removalOf,
} from './changeEntry';
import { updateMeal } from '../store';

/*
 * Who logs 150 g of apple adds them to what the slot holds, so a request that is sent twice logs 300 g. And
 * when an answer gets lost, nobody knows whether the 150 g have arrived. `sendOnce` finds out before it sends
 * again; this file tells it how: the diary is read, and if the slot holds 150 g more than before, they have.
 */

/** Additions that are being sent now. */
const underWay = new Map<string, Promise<void>>();

/** Keys of the additions whose answers got lost, by the entry they add to. */
const unanswered = new Map<string, string>();

/** Names the entry of the diary that a request adds to: one thing in one unit in one slot. */
const entryOf = ({ date, meal_lp, type, id, variant_id = 0 }: DietLogAddition) =>
  [owner.current(), date, meal_lp, type, id, variant_id].join(' ');

/** The unanswered additions that the user can't see in the diary yet, by their entries. */
export const unseenAdditions = (): ReadonlyMap<string, string> =>
  new Map([...unanswered].filter(([, key]) => isUnseen(key)));

/**
 * Adds to the amount that a slot holds, and never twice, even if answers get lost. `key` comes from the form
 * or button that adds, as for `sendOnce`.
 *
 * A user who leaves the form and opens it anew brings another key for the same addition. So:
 * - As long as a press is being sent, another one with the same values joins it.
 * - After "no connection" a second try means the addition that got lost. Once the diary on screen shows that
 *   one, the user wants another helping.
 *
 * What doesn't show the diary itself passes as `unseen` what `unseenAdditions()` said as it opened: a reading
 * since then may have brought the lost addition, but its user hasn't seen it there.
 */
export const addOnce =
  (
    key: string,
    request: DietLogAddition,
    unseen?: ReadonlyMap<string, string>,
  ): AppThunk<Promise<void>> =>
  (dispatch) => {
    const entry = entryOf(request);
    const lostKey = unseenAdditions().get(entry) ?? unseen?.get(entry);
    const isStillLost = lostKey !== undefined && lostKey === unanswered.get(entry);

    const press = `${signInNumber.current()} ${JSON.stringify(request)}`;
    const adding =
      underWay.get(press) ??
      dispatch(add(isStillLost ? lostKey : key, request)).finally(() => underWay.delete(press));
    underWay.set(press, adding);
    return adding;
  };

const add =
  (key: string, request: DietLogAddition): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const entry = entryOf(request);
    const send = async () => (await dispatch(sendAddition(key, request))).answer;
    try {
      await dispatch(changeEntry(request, send));
      unanswered.delete(entry);
    } catch (failure) {
      const isForNobody = failure === ''; // the login ended meanwhile
      if (isForNobody || isAnswerLost(failure)) unanswered.set(entry, key);
      throw failure;
    }
    dietLogAdded().catch(() => undefined);
  };

/** An addition that the service has written. */
type Written = {
  answer: DietLogAnswer;
  request: DietLogAddition;
  /** How much the slot held before it. */
  before: number;
  /** A correction was sent, which may have arrived or not: the slot's amount is unknown. */
  isCorrected?: boolean;
};

const sendAddition =
  (key: string, request: DietLogAddition): AppThunk<Promise<Written>> =>
  (dispatch, getState) => {
    const held = () => loggedAmount(getState().dietLog.items, request);
    const before = held();
    const after = before + Number(request.value);
    return sendOnce<Written>(key, {
      repeats: true,
      send: async () => ({ answer: await addProductAPI(request), request, before }),
      find: async () => {
        const answer = await findWritten(request, after);
        return answer && { answer, request, before };
      },
      isShown: () => isAmount(held(), after),
      change: (written) => dispatch(correct(key, written, request)),
    });
  };

/**
 * An addition whose answer got lost was written after all. The user, who couldn't know, has tried again, and
 * may have chosen another amount, unit or slot by then: `wanted`.
 */
const correct =
  (key: string, written: Written, wanted: DietLogAddition): AppThunk<Promise<Written>> =>
  async (dispatch) => {
    const { request, before } = written;
    const isSameEntry = entryOf(request) === entryOf(wanted);

    if (!written.isCorrected) {
      if (isSameEntry && Number(request.value) === Number(wanted.value)) return written;
      written.isCorrected = true; // from now on, since this answer may get lost too
      if (isSameEntry && before === 0) {
        return { ...written, answer: await addProductAPI(newAmountOf(wanted, wanted.value)) };
      }
    }

    // The slot gets back what it held before, and then the wanted amount is added. Setting their sum would be
    // shorter, but the service would offer that sum as the amount "last added".
    // A new meal is sent without the unit by which its entry is known from then on.
    const { variant_id } = entriesOf(written.answer.items ?? [], request).at(-1) ?? request;
    const entry = { ...request, variant_id };
    const takenBack = await sendChange({
      send: () =>
        before > 0 ? addProductAPI(newAmountOf(entry, before)) : removeProductAPI(removalOf(entry)),
      find: () => findWritten(request, before),
    });
    const { date, meal_lp: lp } = request;
    if (takenBack.items) dispatch(updateMeal({ ...takenBack, date, lp, pending: true }));
    return dispatch(sendAddition(`${key}, corrected`, wanted));
  };
