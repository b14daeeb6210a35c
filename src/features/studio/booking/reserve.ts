import { isAnswerLost } from '@/core/api/client';
import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { isSameId } from '@/core/lists/isSameId';
import type { RecordId } from '@/core/RecordId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { CalendarSlot, Guest, StudioReservation } from '../records';
import { reserveTermsAPI } from '../requests';
import { outdatedVisits, cancelVisit, getComingVisits } from '../visits/comingVisits';
import { bookForGuest } from './bookForGuest';
import { idsOf, isChosen, type Booked } from './choice';

/**
 * Books the terms for the user, or for a guest of theirs. `key` belongs to the form: however often it is
 * sent, nothing is booked twice.
 */
export const reserve =
  (key: string, slots: CalendarSlot[], guest?: Guest): AppThunk<Promise<Booked>> =>
  async (dispatch) => {
    try {
      return await dispatch(guest ? bookForGuest(key, slots, guest) : bookVisits(key, slots));
    } finally {
      outdatedVisits.tell(); // also when nobody knows
    }
  };

const hourOf = ({ date, time, person_id }: CalendarSlot) => `${date} ${time} ${person_id}`;

const isVisitOf = (visit: StudioReservation, { date, time, person }: CalendarSlot): boolean =>
  visit.date === date &&
  visit.timeStart === time &&
  (!person?.name || visit.staffName === person.name);

/**
 * By a form's key the terms that it has booked so far, or may have: the last one of each hour of
 * somebody's, since the user's visits don't tell for which of their services it is.
 */
const sentTerms = new Map<string, Map<string, CalendarSlot>>();

const bookVisits =
  (key: string, slots: CalendarSlot[]): AppThunk<Promise<Booked>> =>
  async (_, getState) => {
    const seen = () => getState().studio.seenVisits;
    const sent = sentTerms.get(key) ?? new Map<string, CalendarSlot>();
    sentTerms.set(key, sent);
    /** Its hour was last booked for another service. */
    const isReplaced = (slot: CalendarSlot) =>
      !isSameId(sent.get(hourOf(slot))?.id ?? slot.id, slot.id);
    const missingIn = (visits: StudioReservation[]) =>
      slots.filter((slot) => isReplaced(slot) || !visits.some((visit) => isVisitOf(visit, slot)));

    const book = async (terms: CalendarSlot[]) => {
      const noteSent = () => terms.forEach((term) => sent.set(hourOf(term), term));
      await reserveTermsAPI(idsOf(terms)).catch((failure) => {
        if (failure === '' || isAnswerLost(failure)) noteSent();
        throw failure;
      });
      noteSent();
    };
    const cancelled = new Set<RecordId>();
    /** After a lost answer the user may have chosen other terms. */
    const cancelOthers = async () => {
      const others = [...sent.values()].filter((slot) => !isChosen(slots, slot));
      for (const visit of others.length > 0 ? await getComingVisits() : []) {
        if (cancelled.has(visit.id) || !others.some((slot) => isVisitOf(visit, slot))) continue;
        await cancelVisit(visit.id);
        cancelled.add(visit.id);
      }
    };
    const arrange = async () => {
      await cancelOthers(); // first, or their entries would be missing
      const terms = sent.size > 0 ? missingIn(await getComingVisits()) : slots;
      if (terms.length > 0) await book(terms);
      return { slots };
    };
    const findAll = async (isNew: (visit: StudioReservation) => boolean = () => true) =>
      missingIn((await getComingVisits()).filter(isNew)).length === 0 ? { slots } : undefined;

    const booked = await sendOnce<Booked>(key, {
      held: () => seen().map(({ id }) => id),
      send: arrange,
      find: findAll,
      isShown: (isNew) => missingIn(seen().filter(isNew)).length === 0,
      change: () => sendChange({ send: arrange, find: findAll }),
    });
    await cancelOthers(); // a slow one may have come only now
    sentTerms.delete(key);
    return booked;
  };
