import { sendChange } from '@/core/api/sendChange';
import { sendOnce } from '@/core/api/sendOnce';
import { isSameId } from '@/core/lists/isSameId';
import type { AppThunk } from '@/core/store/AppThunk';
import { fullName } from '../parts/inWords';
import type { CalendarSlot, Guest, StudioReservation, StudioScheduleItem } from '../records';
import { reserveTermsAPI, reserveTermsManagerAPI, trainerLoadScheduleDataAPI } from '../requests';
import { bookedVisits, cancelVisit, getComingVisits } from '../visits/comingVisits';
import { isChosen } from './choice';

export type Booked = {
  slots: CalendarSlot[];
  guest?: Guest;
  /** What the service says to a guest's booking. */
  status?: string;
  warnings?: unknown;
};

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
      bookedVisits.tell(); // also when nobody knows
    }
  };

const idsOf = (slots: CalendarSlot[]) => slots.map(({ id }) => id);

const isVisitOf = (visit: StudioReservation, { date, time, person }: CalendarSlot): boolean =>
  visit.date === date &&
  visit.timeStart === time &&
  (!person?.name || visit.staffName === person.name);

/** The terms that none of the visits is for. */
const missingIn = (visits: StudioReservation[], slots: CalendarSlot[]): CalendarSlot[] =>
  slots.filter((slot) => !visits.some((visit) => isVisitOf(visit, slot)));

const bookVisits =
  (key: string, slots: CalendarSlot[]): AppThunk<Promise<Booked>> =>
  (_, getState) => {
    const seen = () => getState().studio.seenVisits;
    const findMissing = async () => missingIn(await getComingVisits(), slots);
    return sendOnce<Booked>(key, {
      held: () => seen().map(({ id }) => id),
      send: async () => {
        await reserveTermsAPI(idsOf(slots));
        return { slots };
      },
      find: async (isNew) =>
        missingIn((await getComingVisits()).filter(isNew), slots).length === 0
          ? { slots }
          : undefined,
      isShown: (isNew) => missingIn(seen().filter(isNew), slots).length === 0,
      // After a lost answer the user may have chosen another term as well, or taken one back.
      change: async (booked) => {
        const unwanted = booked.slots.filter((slot) => !isChosen(slots, slot));
        for (const visit of unwanted.length > 0 ? await getComingVisits() : []) {
          if (unwanted.some((slot) => isVisitOf(visit, slot))) await cancelVisit(visit.id);
        }
        return sendChange({
          send: async () => {
            const missing = await findMissing();
            if (missing.length > 0) await reserveTermsAPI(idsOf(missing));
            return { slots };
          },
          find: async () => ((await findMissing()).length === 0 ? { slots } : undefined),
        });
      },
    });
  };

const bookForGuest =
  (key: string, slots: CalendarSlot[], guest: Guest): AppThunk<Promise<Booked>> =>
  (_, getState) =>
    sendOnce<Booked>(key, {
      send: async () => ({ ...(await reserveTermsManagerAPI(idsOf(slots), guest)), slots, guest }),
      find: async () => ((await isInSchedule(slots, guest)) ? { slots, guest } : undefined),
      isShown: () =>
        slots.every((slot) => isGuestThere(getState().studio.seenSchedule, slot, guest)),
      change: {
        values: [idsOf(slots), fullName(guest), guest.phone], // whatever the limit was then
        tell: tellGuestBooked,
      },
    });

/** Only the studio can change or cancel a guest's visit. */
const tellGuestBooked = ({ slots, guest }: Booked) => ({
  error: `${fullName(guest!)}, tel. ${guest!.phone}, ma już rezerwację: ${slots
    .map(({ date, time }) => `${date}, ${time}`)
    .join('; ')}. Zmienić ją może tylko studio.`,
});

/** The schedule tells no phone number. */
const isGuestThere = (
  schedule: StudioScheduleItem[],
  { date, time }: CalendarSlot,
  guest: Guest,
): boolean =>
  schedule.some(
    (item) =>
      item.date === date &&
      item.time === time &&
      item.clients.some(
        ({ name, surname }) => name === guest.name.trim() && surname === guest.surname.trim(),
      ),
  );

/** Whether the guest stands beside all the terms in the staff's schedules. */
async function isInSchedule(slots: CalendarSlot[], guest: Guest): Promise<boolean> {
  for (const slot of slots) {
    const { date, person_id } = slot;
    const schedule = await trainerLoadScheduleDataAPI(date, date, person_id);
    if (!isSameId(schedule.person_id, person_id) || !isGuestThere(schedule.items, slot, guest)) {
      return false;
    }
  }
  return true;
}
