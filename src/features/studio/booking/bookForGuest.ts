import { sendOnce } from '@/core/api/sendOnce';
import { isSameId } from '@/core/lists/isSameId';
import { stringNormalize } from '@/core/searchWords';
import type { AppThunk } from '@/core/store/AppThunk';
import { fullName } from '../parts/inWords';
import type { CalendarSlot, Guest, PersonName, StudioScheduleItem } from '../records';
import { reserveTermsManagerAPI, trainerLoadScheduleDataAPI } from '../requests';
import { idsOf, isAtSameTime, type Booked } from './choice';

/** Books the terms for somebody without the app, who is looked for in the schedule if need be. */
export const bookForGuest =
  (key: string, slots: CalendarSlot[], guest: Guest): AppThunk<Promise<Booked>> =>
  (_, getState) =>
    sendOnce<Booked>(key, {
      send: async () => ({ ...(await reserveTermsManagerAPI(idsOf(slots), guest)), slots, guest }),
      // A class may have a namesake already. Without the schedule it is booked all the same.
      held: async () => (await readVisits(slots, guest).catch(() => [])).flat().map(({ id }) => id),
      find: async (isNew) =>
        (await readVisits(slots, guest)).every((visits) => visits.some(isNew))
          ? { slots, guest }
          : undefined,
      isShown: (isNew) =>
        slots.every((slot) => visitsIn(getState().studio.seenSchedule, slot, guest).some(isNew)),
      change: {
        values: [idsOf(slots), fullName(guest), guest.phone], // `skipConsultationLimit` makes no other booking
        tell: tellGuestBooked,
      },
    });

/** Only the studio can change or cancel a guest's visit. */
const tellGuestBooked = ({ slots, guest }: Booked) => ({
  slots,
  error: `${fullName(guest!)}, tel. ${guest!.phone}, ma już rezerwację: ${slots
    .map(({ date, time }) => `${date}, ${time}`)
    .join('; ')}. W aplikacji nie można jej zmienić.`,
});

/** However the service writes it. */
const nameOf = (person: PersonName) =>
  stringNormalize(fullName(person)).split(' ').filter(Boolean).join(' ');

/** The schedule tells names alone, so the guest is counted among those of the same name. */
const visitsIn = (schedule: StudioScheduleItem[], slot: CalendarSlot, guest: Guest) =>
  schedule
    .filter((item) => isAtSameTime(item, slot))
    .flatMap(({ clients }) => clients)
    .filter((client) => nameOf(client) === nameOf(guest))
    .map((_, index) => ({ id: `${slot.id} ${fullName(guest)} ${index}` }));

/** The guest's visits at each of the terms, in the staff's schedules. */
const readVisits = (slots: CalendarSlot[], guest: Guest) =>
  Promise.all(
    slots.map(async (slot) => {
      const { date, person_id } = slot;
      const schedule = await trainerLoadScheduleDataAPI(date, date, person_id);
      return isSameId(schedule.person_id, person_id) ? visitsIn(schedule.items, slot, guest) : [];
    }),
  );
