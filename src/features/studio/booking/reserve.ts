import { sendOnce } from '@/core/api/sendOnce';
import { isSameId } from '@/core/lists/isSameId';
import type { CalendarSlot, Guest, StudioReservation } from '../records';
import {
  rejectEventAPI,
  reserveTermsAPI,
  reserveTermsManagerAPI,
  trainerLoadScheduleDataAPI,
} from '../requests';
import { getComingVisits } from '../visits/comingVisits';
import { isChosen } from './choice';

export type BookingAnswer = {
  status?: string;
  warnings?: unknown;
  /** What was found booked after an answer got lost. */
  booked?: CalendarSlot[];
};

/**
 * Books the terms for the user, or for a guest of theirs. `key` belongs to the form: however often it is
 * sent, nothing is booked twice.
 */
export async function reserve(
  key: string,
  slots: CalendarSlot[],
  guest?: Guest,
): Promise<BookingAnswer> {
  const findMissing = () => (guest ? findMissingForGuest(slots, guest) : findMissingVisits(slots));
  const send = async (wanted: CalendarSlot[]): Promise<BookingAnswer> => {
    const ids = wanted.map(({ id }) => id);
    if (guest) return reserveTermsManagerAPI(ids, guest);
    await reserveTermsAPI(ids);
    return {};
  };
  return sendOnce<BookingAnswer>(key, {
    send: () => send(slots),
    find: async () => ((await findMissing()).length === 0 ? { booked: slots } : undefined),
    // After a lost answer the user may have chosen another term as well, or taken one back.
    change: async (answer) => {
      const unwanted = answer.booked?.filter((slot) => !isChosen(slots, slot)) ?? [];
      if (!guest && unwanted.length > 0) await cancelVisits(unwanted);
      const missing = await findMissing();
      return missing.length > 0 ? send(missing) : answer;
    },
  });
}

const isVisitOf = (visit: StudioReservation, { date, time, person }: CalendarSlot): boolean =>
  visit.date === date &&
  visit.timeStart === time &&
  (!person?.name || visit.staffName === person.name);

/** The terms that the user has no visit for. */
async function findMissingVisits(slots: CalendarSlot[]): Promise<CalendarSlot[]> {
  const visits = await getComingVisits();
  return slots.filter((slot) => !visits.some((visit) => isVisitOf(visit, slot)));
}

async function cancelVisits(slots: CalendarSlot[]): Promise<void> {
  for (const visit of await getComingVisits()) {
    if (slots.some((slot) => isVisitOf(visit, slot))) await rejectEventAPI(visit.id);
  }
}

/** The terms that the guest doesn't stand beside in the staff's schedules. */
async function findMissingForGuest(slots: CalendarSlot[], guest: Guest): Promise<CalendarSlot[]> {
  const missing: CalendarSlot[] = [];
  const isGuest = ({ name, surname }: { name: string; surname: string }) =>
    name === guest.name.trim() && surname === guest.surname.trim();
  for (const slot of slots) {
    const { items, person_id } = await trainerLoadScheduleDataAPI(
      slot.date,
      slot.date,
      slot.person_id,
    );
    const isThere =
      isSameId(person_id, slot.person_id) &&
      items?.some(
        ({ date, time, clients }) =>
          date === slot.date && time === slot.time && clients?.some(isGuest),
      );
    if (!isThere) missing.push(slot);
  }
  return missing;
}
