import { sendOnce } from '@/core/api/sendOnce';
import type { AppThunk } from '@/core/store/AppThunk';
import type { CalendarSlot, Guest, StudioReservation } from '../records';
import { reserveTermsAPI } from '../requests';
import { outdatedVisits, getComingVisits } from '../visits/comingVisits';
import { bookForGuest } from './bookForGuest';
import { idsOf, isAtSameTime, type Booked } from './choice';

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

/** Nobody is at two places at once, so the time tells enough. */
const isVisitOf = ({ date, timeStart }: StudioReservation, slot: CalendarSlot): boolean =>
  isAtSameTime({ date, time: timeStart }, slot);

const bookVisits =
  (key: string, slots: CalendarSlot[]): AppThunk<Promise<Booked>> =>
  (_, getState) => {
    const seen = () => getState().studio.seenVisits;
    const areAmong = (visits: StudioReservation[]) =>
      slots.every((slot) => visits.some((visit) => isVisitOf(visit, slot)));
    return sendOnce<Booked>(key, {
      send: async () => {
        await reserveTermsAPI(idsOf(slots));
        return { slots };
      },
      held: () => seen().map(({ id }) => id),
      find: async (isNew) =>
        areAmong((await getComingVisits()).filter(isNew)) ? { slots } : undefined,
      isShown: (isNew) => areAmong(seen().filter(isNew)),
      change: { values: idsOf(slots).sort(), tell: tellBooked },
    });
  };

/** What an earlier press has booked stays, whatever is chosen now: only the user cancels a visit. */
const tellBooked = ({ slots }: Booked) => ({
  slots,
  error: slots
    .map(
      ({ date, time }) =>
        `Masz już rezerwację na ${date}, ${time}, znajdziesz ją w „Twoje spotkania”`,
    )
    .join('\n'),
});
