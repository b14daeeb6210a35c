import { sendOnce } from '@/core/api/sendOnce';
import { isSameId } from '@/core/lists/isSameId';
import type { CalendarSlot, Guest } from '../records';
import { reserveTermsAPI, reserveTermsManagerAPI, trainerLoadScheduleDataAPI } from '../requests';
import { getComingVisits } from '../visits/comingVisits';

export type BookingAnswer = { status?: string; warnings?: unknown };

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
    find: async () => ((await findMissing()).length === 0 ? {} : undefined),
    // After a lost answer the user may have chosen another term as well.
    change: async (answer) => {
      const missing = await findMissing();
      return missing.length > 0 ? send(missing) : answer;
    },
  });
}

/** The terms that the user has no visit for. */
async function findMissingVisits(slots: CalendarSlot[]): Promise<CalendarSlot[]> {
  const visits = await getComingVisits();
  return slots.filter(
    ({ date, time, person }) =>
      !visits.some(
        (visit) =>
          visit.date === date &&
          visit.timeStart === time &&
          (!person?.name || visit.staffName === person.name),
      ),
  );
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
